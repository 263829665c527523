/*
 * Connects the general MuseumCard to the state of the home's list. A changed favourite is stored
 * first and the marks are then read again, so the heart follows the database and not the tap. A
 * tap enters the museum, unless its details are showing: then it only closes them.
 */
import { observer } from 'mobx-react-lite'
import type { Museum } from '../../../models/museums/Museum'
import { museumList } from '../../../services/MuseumList'
import { Distance } from '../../../shared/lists/Distance'
import { FavouriteHeart } from '../../../shared/lists/FavouriteHeart'
import { getDistanceDescFromBuild } from '../../../shared/texts/distanceText'
import { session } from '../../../storage/session'
import { MuseumCard } from './MuseumCard'
import type { MuseumListViewState } from './MuseumListViewState'

/** A museum of the home's list, with its distance from the visitor. */
export const MuseumRow = observer(({ museum, state }: { museum: Museum; state: MuseumListViewState }) => {
  const { id, latitude, longitude } = museum
  // The heart is false outside a public session, and the distance is false when a coordinate is
  // the text 'null'; the card then leaves that place empty.
  return (
    <MuseumCard
      museum={museum}
      marks={state.marks}
      showsInfo={state.infoMuseumId === id}
      heart={
        session.isPublic && (
          <FavouriteHeart
            isFavourite={state.marks?.favourites.has(id) ?? false}
            onChange={isFavourite => void state.changeFavourite(museum, isFavourite)}
          />
        )
      }
      distance={
        latitude !== 'null' &&
        longitude !== 'null' && (
          <Distance text={getDistanceDescFromBuild(latitude, longitude, museumList.userPos, 'museums')} />
        )
      }
      onInfo={() => state.showInfo(museum)}
      onTap={() => state.onTapDynamicListMuseumItem(museum)}
    />
  )
})
