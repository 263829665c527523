/*
 * Turns one museum into a card whose look depends on the state shared by the whole list. Marks
 * supply the photo, the heart and the language sign, while infoMuseumId decides whether the
 * details replace the photo. Taps go back to that state, and the row, as an observer, renders
 * again when what it has read changes.
 */
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { LangPicker } from '../../config'
import { label } from '../../localization/label'
import type { Museum } from '../../models/Museum'
import { inBackground } from '../../platform/reportFailure'
import { museumList } from '../../services/MuseumList'
import { LocationButton } from '../../shared/LocationButton'
import { Distance } from '../../shared/lists/Distance'
import { FavouriteHeart } from '../../shared/lists/FavouriteHeart'
import { InfoMuseumCard } from '../../shared/lists/InfoMuseumCard'
import { LanguageMark } from '../../shared/lists/LanguageMark'
import { PhotoCard } from '../../shared/lists/PhotoCard'
import { RatingMark } from '../../shared/lists/RatingMark'
import { getDistanceDescFromBuild } from '../../shared/texts/distanceText'
import { session } from '../../storage/session'
import type { MuseumListViewState } from './MuseumListViewState'

/** A museum of the list: its photo with what helps to choose it, or its details. */
export const MuseumRow = observer(({ museum, state }: { museum: Museum; state: MuseumListViewState }) => {
  const { marks } = state
  const { id, name, author, latitude, longitude, rating, countOfRatings } = museum
  // Has three outcomes: undefined while the marks are unread, null once they are read and hold no
  // photo for this museum, and otherwise the photo. PhotoCard receives the difference; the details
  // card below gets null for both of the first two.
  const photo = marks && (marks.photos.get(id) ?? null)
  const onTap = () => state.onTapDynamicListMuseumItem(museum)
  // The state holds a single id, so showing the details of another museum closes these.
  if (state.infoMuseumId === id) {
    return <InfoMuseumCard museum={museum} photoPath={photo ?? null} onTap={onTap} />
  }
  // Until the marks are read the heart is empty and the language sign absent. The distance is left
  // out when either coordinate is the text 'null', which is no position to measure from.
  return (
    <PhotoCard
      name={name ?? ''}
      author={author}
      photo={photo}
      onTap={onTap}
      startCorner={<LocationButton onClick={() => state.showOnMap(museum)} />}
      corner={
        session.isPublic && (
          <FavouriteHeart
            isFavourite={marks?.favourites.has(id) ?? false}
            onChange={isFavourite =>
              inBackground('Changing a favourite', state.changeFavourite(museum, isFavourite))
            }
          />
        )
      }
      bar={
        <>
          <RatingMark rating={rating} countOfRatings={countOfRatings} />
          {latitude !== 'null' && longitude !== 'null' && (
            <Distance text={getDistanceDescFromBuild(latitude, longitude, museumList.userPos, 'museums')} />
          )}
          <span>
            {marks?.inLanguage.has(id) && <LanguageMark language={LangPicker.currentLanguage} of="museum" />}
            <IconButton
              color="secondary"
              aria-label={label('information')}
              onClick={() => state.showInfo(museum)}
            >
              <InfoOutlined style={{ fontSize: 30 }} />
            </IconButton>
          </span>
        </>
      }
    />
  )
})
