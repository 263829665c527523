import Star from '@mui/icons-material/Star'
import Box from '@mui/material/Box'
import { observable } from 'mobx'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import type { JsonObject } from '../../models/readings'
import { type Entry, stack } from '../../navigation/stack'
import { ToastMsg } from '../../services/ToastMsg'
import { tryOrTell } from '../../services/tryOrTell'
import { session } from '../../storage/session'
import { isOnline } from '../../transfer/isOnline'
import { request, segments } from '../../transfer/request'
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
  rating: string
  countOfRatings: string
  /** Where the content server keeps the ratings of such items. */
  ratings: 'museumRatings' | 'tourRatings'
  send: (userId: string | null, rating: number, id: string) => Promise<unknown>
}

/**
 * Has the visitor rate something, beginning with the rating that they gave it before. Ends when the dialog is
 * open, or has turned out not to be; it only opens while the page that asks for it is in front.
 */
export async function showRatingDialog(page: Entry, item: RatedItem) {
  if (!(await isOnline())) return tell(item, S.internetRequired)
  const previous = await tryOrTell(
    'Reading an earlier rating',
    () => readPreviousRating(item),
    () => S.internetRequired,
  )
  if (previous === undefined || stack.top !== page) return
  const stars = observable.box(previous)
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

/** 0 when the visitor has given none; null when the server doesn't tell. */
async function readPreviousRating({ ratings, id }: RatedItem): Promise<number | null> {
  const path = `${ratings}/getRatingOfUser/${segments(session.userId, id)}`
  const reply = await request(path, { withToken: true })
  if (reply.ok) return ratingOf(await reply.json())
  ToastMsg.show(S.oupsSomethingWentWrong)
  return null
}

/** For a museum the server answers a list with at most one rating, for a tour the rating alone. */
function ratingOf(reply: unknown): number {
  const [own] = [reply].flat() as [JsonObject?]
  const rating = Number(own?.rating ?? 0)
  if (Number.isNaN(rating)) throw new TypeError('A rating has to be a number')
  return rating
}

async function send(item: RatedItem, rating: number) {
  const isSent = (await item.send(session.userId, rating, item.id)) !== 'error'
  tell(item, isSent ? S.ratingSuccess : S.ratingFailed)
}

function tell({ ratings }: RatedItem, text: string) {
  if (ratings === 'museumRatings') ToastMsg.show(text)
  else ToastMsg.showMsg(text)
}
