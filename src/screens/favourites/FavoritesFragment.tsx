/*
 * Lays out the drawer's favourites page: a title bar, two tabs with windowed lists, and the undo
 * bar beneath them. One `FavoritesFragmentListViewWidget` holds both lists and one failure flag,
 * so a failed read shows the error in both tabs. Taps, hearts and info buttons call methods of
 * that state, and the rows follow when the observed values change. The undo bar stands outside the
 * tabs, so a change of tab does not take it away.
 */
import Favorite from '@mui/icons-material/FavoriteRounded'
import MuseumIcon from '@mui/icons-material/Museum'
import Tour from '@mui/icons-material/Tour'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import type { Museum } from '../../models/museums/Museum'
import type { FavoritesTours } from '../../models/tours/FavoritesTours'
import { screen } from '../../navigation/screen'
import { descriptionOfFavourite } from '../../services/favouriteCityTours'
import { TitleBar } from '../../shared/bars/TitleBar'
import { EmptyList } from '../../shared/lists/EmptyList'
import { FavouriteHeart } from '../../shared/lists/FavouriteHeart'
import { InfoCityTourCard } from '../../shared/lists/InfoCityTourCard'
import { photoCardHeight } from '../../shared/lists/PhotoCard'
import { WindowedList } from '../../shared/lists/WindowedList'
import { Waiting } from '../../shared/Waiting'
import { CityTourCard } from '../city_tours/list/CityTourCard'
import { MuseumCard } from '../museums/list/MuseumCard'
import { FavoritesFragmentListViewWidget } from './FavoritesFragmentListViewWidget'
import { FavouriteTabs } from './FavouriteTabs'
import { UndoBar } from './UndoBar'

interface WithState {
  state: FavoritesFragmentListViewWidget
}

/**
 * The keys come from the item and not from its position, so the remaining rows keep theirs when
 * one is removed.
 */
const museumIdOf = ({ id }: Museum) => id
/**
 * This is `tourId` and not the row's `id`, because a tour that is put back by an undo may get
 * another `id`.
 */
const tourIdOf = ({ tourId }: FavoritesTours) => tourId

/** The drawer's page of favourite museums and city tours. */
export const FavoritesFragment = screen(FavoritesFragmentListViewWidget, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1, pb: 'env(safe-area-inset-bottom)' }}>
    <TitleBar title={S.favorites} icon={<Favorite />} />
    <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
      <FavouriteTabs
        tabs={[
          { title: S.museums, Icon: MuseumIcon, content: <FavouriteMuseums state={state} /> },
          { title: S.cityTours, Icon: Tour, content: <FavouriteCityTours state={state} /> },
        ]}
      />
    </Box>
    <UndoBar removals={state.removals} />
  </Box>
))

const FavouriteMuseums = observer(({ state }: WithState) => {
  // This check comes first. A first read that fails leaves `favMuseums` undefined, and a later one
  // leaves the old list in place, which stays hidden until a read succeeds.
  if (state.hasFailed) return <EmptyList Icon={Favorite} text={S.oupsSomethingWentWrong} />
  if (!state.favMuseums) return <Waiting />
  if (state.favMuseums.length === 0) {
    return (
      <EmptyList Icon={Favorite} text={S.noFavMuseums}>
        <Button onClick={() => state.exploreMuseums()}>{S.exploreMuseum}</Button>
      </EmptyList>
    )
  }
  return (
    <WindowedList
      items={state.favMuseums}
      keyOf={museumIdOf}
      rowHeight={photoCardHeight}
      row={museum => <FavouriteMuseum museum={museum} state={state} />}
      hasEndSpace
    />
  )
})

/**
 * Each row observes `openMuseumId` and `marks` itself, so a change of these renders the rows
 * without the list around them. The heart is always set, since every row here is a favourite:
 * pressing it removes the museum, and the row goes once the lists have been read again.
 */
const FavouriteMuseum = observer(({ museum, state }: WithState & { museum: Museum }) => (
  <MuseumCard
    museum={museum}
    marks={state.marks}
    showsInfo={state.openMuseumId === museum.id}
    heart={<FavouriteHeart isFavourite onChange={() => void state.deleteFavoriteMuseum(museum)} />}
    onInfo={() => state.showMuseumInfo(museum)}
    onTap={() => state.onTapMuseum(museum)}
  />
))

const FavouriteCityTours = observer(({ state }: WithState) => {
  if (state.hasFailed) return <EmptyList Icon={Favorite} text={S.oupsSomethingWentWrong} />
  if (!state.favCityTours) return <Waiting />
  if (state.favCityTours.length === 0) {
    return (
      <EmptyList Icon={Favorite} text={S.noFavCityTours}>
        <Button onClick={() => state.exploreCityTours()}>{S.exploreCityTour}</Button>
      </EmptyList>
    )
  }
  return (
    <WindowedList
      items={state.favCityTours}
      keyOf={tourIdOf}
      rowHeight={photoCardHeight}
      row={tour => <FavouriteCityTour tour={tour} state={state} />}
      hasEndSpace
    />
  )
})

const FavouriteCityTour = observer(({ tour, state }: WithState & { tour: FavoritesTours }) => {
  // The cards show the converted description, while the callbacks pass on the stored `tour`, which
  // the state needs to remove it and to put it back.
  const shown = descriptionOfFavourite(tour)
  const onTap = () => state.onTapCityTour(tour)
  // An open row is a different card, without a heart or an info button. Both cards share `onTap`,
  // but the state tells the cases apart: a tap on the open card closes it, a tap on the other
  // enters the tour.
  if (state.openCityTourId === tour.tourId) {
    return (
      <InfoCityTourCard
        name={shown.name}
        description={shown.description}
        photoPath={shown.path}
        onTap={onTap}
      />
    )
  }
  return (
    <CityTourCard
      tour={shown}
      heart={<FavouriteHeart isFavourite onChange={() => void state.deleteFavoriteCityTour(tour)} />}
      onInfo={() => state.showCityTourInfo(tour)}
      onTap={onTap}
    />
  )
})
