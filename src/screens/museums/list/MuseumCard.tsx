/*
 * Draws a museum's card from its props alone: it neither knows the list's state nor changes it.
 * The caller supplies the heart and the distance ready-made and decides through showsInfo which
 * side is visible, so different lists can use the card with their own behaviour.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { LangPicker } from '../../../config'
import type { MuseumMarks } from '../../../local_database/operations/catalogue/museumMarks'
import type { Museum } from '../../../models/museums/Museum'
import { stack } from '../../../navigation/stack'
import { LocationButton } from '../../../shared/LocationButton'
import { InfoButton } from '../../../shared/lists/InfoButton'
import { LanguageMark } from '../../../shared/lists/LanguageMark'
import { PhotoCard } from '../../../shared/lists/PhotoCard'
import { RatingMark } from '../../../shared/lists/RatingMark'
import { pages } from '../../pages'
import { InfoMuseumCard } from './InfoMuseumCard'

interface MuseumCardProps {
  museum: Museum
  /** Absent until they are read. */
  marks?: MuseumMarks
  /** Whether the details stand in the place of the photo. */
  showsInfo: boolean
  /**
   * May be false, as when a caller writes a condition before the element; React then renders
   * nothing in the corner.
   */
  heart: ReactNode
  distance?: ReactNode
  /**
   * The card doesn't turn itself over: the caller has to answer by passing showsInfo as true.
   */
  onInfo: () => void
  onTap: () => void
}

/** A museum in a list: its photo with what helps to choose it, or its details. */
export const MuseumCard = observer((props: MuseumCardProps) => {
  const { museum, marks, showsInfo, heart, distance, onInfo, onTap } = props
  const { id, name, author, rating, countOfRatings } = museum
  // With marks read but no entry for the id this is null; with marks still absent it is undefined,
  // so the photo card can tell "none" from "not yet known".
  const photo = marks && (marks.photos.get(id) ?? null)
  if (showsInfo) return <InfoMuseumCard museum={museum} photoPath={photo ?? null} onTap={onTap} />
  return (
    <PhotoCard
      name={name ?? ''}
      author={author}
      photo={photo}
      onTap={onTap}
      startCorner={
        <LocationButton onClick={() => stack.push(pages['/museumOnMap']({ museums: [museum] }))} />
      }
      corner={heart}
      bar={
        <>
          <RatingMark rating={rating} countOfRatings={countOfRatings} />
          {distance}
          <span>
            {marks?.inLanguage.has(id) && <LanguageMark language={LangPicker.currentLanguage} of="museum" />}
            <InfoButton onClick={onInfo} />
          </span>
        </>
      }
    />
  )
})
