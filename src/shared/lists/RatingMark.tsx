import Star from '@mui/icons-material/Star'
import { styled } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { ratingText } from '../texts/ratingText'
import { textSize } from '../theme'

const Frame = styled('span')(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 4,
  fontSize: textSize(15),
  // On a narrow card the count moves under the rating, and both lines fit the bar.
  lineHeight: 1.05,
  color: theme.palette.secondary.main,
}))

interface RatingMarkProps {
  rating: string | number | null
  countOfRatings: string | number | null
}

/** One star with the rating beside it, for dark rows; a pale star alone when nobody has rated the item. */
export const RatingMark = observer(({ rating, countOfRatings }: RatingMarkProps) => {
  const text = ratingText(rating, countOfRatings)
  return (
    <Frame
      role={text ? 'img' : undefined}
      aria-label={text ? `${label('rating')} ${text}` : undefined}
      style={text ? undefined : { opacity: 0.4 }}
    >
      <Star aria-hidden style={{ fontSize: 25 }} />
      {text}
    </Frame>
  )
})
