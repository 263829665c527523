/*
 * Shows the open museum's favourites in two tabs, both fed by the one `FavoritesListViewWidget`.
 * Each tab's content is an observer with a list state of its own, so a failed or empty list in one
 * tab leaves the other as it is. The lists never change themselves: their `onFavourite` calls back
 * into the widget, which removes the favourite.
 */
import Favorite from '@mui/icons-material/FavoriteRounded'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { ExhibitIcon, TourIcon } from '../../shared/icons'
import { EmptyList } from '../../shared/lists/EmptyList'
import { Waiting } from '../../shared/Waiting'
import { ExhibitList } from '../exhibits/list/ExhibitList'
import { TourList } from '../museums/tours/TourList'
import { FavoritesListViewWidget } from './FavoritesListViewWidget'
import { FavouriteTabs } from './FavouriteTabs'

/** The favourites tab of the open museum. */
export const Favorites = screen(FavoritesListViewWidget, ({ state }) => (
  <FavouriteTabs
    tabs={[
      { title: S.tours, Icon: TourIcon, content: <FavouriteTours state={state} /> },
      { title: S.exhibits, Icon: ExhibitIcon, content: <FavouriteExhibits state={state} /> },
    ]}
  />
))

const FavouriteTours = observer(({ state }: { state: FavoritesListViewWidget }) => {
  const { tours, hasFailed } = state.favoriteTours
  // Failure is tested before absence: a list whose read failed may still be undefined, and would
  // otherwise show the waiting sign for good.
  if (hasFailed) return <EmptyList Icon={Favorite} text={S.oupsSomethingWentWrong} />
  if (!tours) return <Waiting />
  if (tours.length === 0) return <EmptyList Icon={Favorite} text={S.notFavTours} />
  return (
    <TourList
      state={state.favoriteTours}
      tours={tours}
      onFavourite={tour => state.deleteFavoriteTour(tour)}
    />
  )
})

const FavouriteExhibits = observer(({ state }: { state: FavoritesListViewWidget }) => {
  const list = state.favoriteExhibits
  if (list.hasFailed) return <EmptyList Icon={Favorite} text={S.oupsSomethingWentWrong} />
  // Undefined means not read yet, an empty array means read but without favourites.
  if (!list.exhibits) return <Waiting />
  if (list.exhibits.length === 0) return <EmptyList Icon={Favorite} text={S.notFavExhibits} />
  return <ExhibitList list={list} onFavourite={exhibit => state.deleteFavoriteExhibit(exhibit)} />
})
