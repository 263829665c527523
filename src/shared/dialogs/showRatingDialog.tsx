import Star from '@mui/icons-material/Star'
import Box from '@mui/material/Box'
import { observable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { ToastMsg } from '../../services/ToastMsg'
import { session } from '../../storage/session'
import { isOnline } from '../../transfer/isOnline'
import { ratingText } from '../texts/ratingText'
import { textSize } from '../theme'
import { ask } from './QuestionDialog'
import { StarBar } from './StarBar'

/** What a visitor can rate. */
export interface RatedItem {
  id: string
  name: string
  /** What the visitor is asked to do, above the name. */
  title: () => string
  /** The average and the count of all ratings. */
  rating: string | number
  countOfRatings: string | number
  /** Where the content server keeps the ratings of such items. */
  ratings: 'museumRatings' | 'tourRatings'
}

/**
 * Has the visitor rate something, beginning with the rating that they gave it before. Ends when the dialog is
 * open, or has turned out not to be; it only opens while the page that asks for it is in front.
 */
export async function showRatingDialog(page: Entry, item: RatedItem) {
  if (!(await isOnline())) return tell(item, S.internetRequired)
  const previous = await HttpRequests.getRatingOfUser(item.ratings, session.userId, item.id)
  if (previous === 'error') return ToastMsg.show(S.internetRequired)
  if (previous === 'refused') ToastMsg.show(S.oupsSomethingWentWrong)
  if (stack.top !== page) return
  const stars = observable.box(previous === 'refused' ? null : previous)
  void ask({
    title: () => <Title {...item} />,
    text: () => (
      <Box component="span" sx={{ display: 'flex', justifyContent: 'center' }}>
        <StarBar value={stars.get() ?? 0} onChange={rating => stars.set(rating)} />
      </Box>
    ),
    onYes: async () => {
      const rating = stars.get()
      // Untouched stars must not overwrite a rating that could not be read.
      if (rating !== null) await send(item, rating)
    },
  })
}

const Title = observer(({ title, name, rating, countOfRatings }: RatedItem) => {
  const average = Number(countOfRatings) > 0 && ratingText(rating, countOfRatings)
  return (
    <Box component="span" sx={{ display: 'flex', flexWrap: 'wrap', columnGap: 2, rowGap: 1 }}>
      <Box component="span" sx={{ flex: '1 1 12em', overflowWrap: 'anywhere' }}>
        {title()}:<br />
        {name}
      </Box>
      {average && (
        <Box
          component="span"
          sx={{ display: 'flex', alignItems: 'center', gap: '5px', fontSize: textSize(15) }}
        >
          <Star aria-hidden color="secondary" />
          {average}
        </Box>
      )}
    </Box>
  )
})

async function send(item: RatedItem, rating: number) {
  const { sendMuseumRating, sendTourRating } = HttpRequests
  const sendRating = item.ratings === 'museumRatings' ? sendMuseumRating : sendTourRating
  const isSent = (await sendRating(session.userId, rating, item.id)) !== 'error'
  tell(item, isSent ? S.ratingSuccess : S.ratingFailed)
}

function tell({ ratings }: RatedItem, text: string) {
  if (ratings === 'museumRatings') ToastMsg.show(text)
  else ToastMsg.showMsg(text)
}
