import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { LangPicker } from '../../../config'
import type { CityTourDescription } from '../../../models/tours/CityTourDescription'
import { Distance } from '../../../shared/lists/Distance'
import { InfoButton } from '../../../shared/lists/InfoButton'
import { LanguageMark } from '../../../shared/lists/LanguageMark'
import { PhotoCard } from '../../../shared/lists/PhotoCard'
import { RatingMark } from '../../../shared/lists/RatingMark'
import { TourFigures } from '../../../shared/lists/TourFigures'

interface CityTourCardProps {
  tour: CityTourDescription
  /** In the sheet of a tour's sub-tours, which names the author and is in one language. */
  inDialog?: boolean
  heart?: ReactNode
  /** Without it the card has no info button. */
  onInfo?: () => void
  onTap: () => void
}

/** A city tour in a list: its photo with what helps to choose it. It fills a row of `photoCardHeight`. */
export const CityTourCard = observer(({ tour, inDialog, heart, onInfo, onTap }: CityTourCardProps) => (
  <PhotoCard
    name={tour.name ?? ''}
    author={inDialog ? null : tour.author}
    photo={tour.path}
    onTap={onTap}
    badge={
      <TourFigures
        marks={{ exhibitCount: Number(tour.exhibitsAmount) || 0, estimatedTime: tour.estimatedtime }}
      />
    }
    corner={heart}
    bar={
      <>
        <RatingMark rating={tour.rating} countOfRatings={tour.countOfRatings} />
        {tour.distance !== null && !inDialog && <Distance text={tour.distance} />}
        <span>
          {tour.language === LangPicker.currentLanguage && !inDialog && (
            <LanguageMark language={tour.language} of="cityTour" />
          )}
          {onInfo && <InfoButton onClick={onInfo} />}
        </span>
      </>
    }
  />
))
