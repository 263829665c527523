/*
 * Draws one tour of a list as a card that can be pressed as a whole, with smaller buttons on top
 * of it. The card holds no state: it shows the listed tour it is given and hands each press to a
 * callback of its owner.
 */
import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { FavouriteHeart } from '../../../shared/lists/FavouriteHeart'
import { InfoButton } from '../../../shared/lists/InfoButton'
import { aboveTapArea, ListCard, TapArea } from '../../../shared/lists/ListCard'
import { RatingMark } from '../../../shared/lists/RatingMark'
import { TourFigures } from '../../../shared/lists/TourFigures'
import { atMostTwoLines, onTurnedPhones, textSize } from '../../../shared/theme'
import { session } from '../../../storage/session'
import type { ListedTour } from './listedTours'

/**
 * Buttons in a bar are lifted above the tap area that covers the card; without that, a press on
 * the heart or the info button would open the tour.
 */
const Bar = styled('div')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  padding: '0 6px 0 10px',
  color: theme.palette.primary.contrastText,
  backgroundColor: theme.palette.primary.main,
  '& button': { ...aboveTapArea, padding: 6 },
}))

/**
 * The clamp has to follow the spread: it replaces that style's own limit, so a name here may take
 * three lines.
 */
const Name = styled('h2')(({ theme }) => ({
  ...atMostTwoLines,
  WebkitLineClamp: 3,
  margin: '26px 16px',
  [onTurnedPhones]: { marginBlock: 12 },
  fontSize: textSize(20),
  fontWeight: 500,
  textAlign: 'center',
  color: theme.palette.text.label,
}))

interface TourCardProps {
  listed: ListedTour
  onTap: () => void
  onInfo: () => void
  /**
   * Gets the wanted state, not the present one. The heart itself keeps showing the listed value
   * until the owner passes a changed one.
   */
  onFavourite: (isFavourite: boolean) => void
}

/** A tour's name, between two bars with what helps to choose it. */
export const TourCard = observer(({ listed, onTap, onInfo, onFavourite }: TourCardProps) => (
  <ListCard>
    <TapArea aria-label={listed.tour.name ?? ''} onClick={onTap} style={{ zIndex: 1 }} />
    <Bar>
      <TourFigures marks={listed} />
      {session.isPublic && <FavouriteHeart isFavourite={listed.isFavourite} onChange={onFavourite} />}
    </Bar>
    <Name>{listed.tour.name}</Name>
    <Bar>
      <RatingMark rating={listed.rating} countOfRatings={listed.countOfRatings} />
      <InfoButton onClick={onInfo} />
    </Bar>
  </ListCard>
))
