/*
 * Runs `showRatingDialog` against a test server without rendering it: the tests call the props of
 * the dialog on top of the stack. What happened is then read from those props, the current toast
 * and the ratings that the server holds. Each test begins with a fresh app and a logged-in
 * visitor, whose id both the dialog and `ownRating` take from the session.
 */
import type { ReactElement } from 'react'
import { beforeEach, expect, test } from 'vitest'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { ToastMsg, toasts } from '../../services/ToastMsg'
import { session } from '../../storage/session'
import { freshApp, type Phone } from '../../testing/freshApp'
import { topProps } from '../../testing/propsOf'
import { server } from '../../testing/server'
import { type RatedItem, showRatingDialog } from './showRatingDialog'

let phone: Phone

beforeEach(async () => {
  phone = await freshApp()
  await HttpRequests.login('visitor@example.com', 'visitor')
})

const ownRating = async () => server.state.museumRatings.of(Number(session.userId), 1)

interface Question {
  text: () => ReactElement<{ children: ReactElement<{ value: number; onChange: (value: number) => void }> }>
  onYes: () => Promise<void>
}

const item = (kind: 'museum' | 'tour'): RatedItem => ({
  id: '1',
  name: 'Harbour',
  title: () => S.rateMuseum,
  rating: '4.0',
  countOfRatings: '3',
  ratings: `${kind}Ratings`,
})

/** Opens the dialog; answers how the visitor uses it, or nothing when there is none. */
async function open(kind: 'museum' | 'tour' = 'museum') {
  // This entry must be the one handed on, because the dialog opens only while its page is still on
  // top.
  const page = stack.reset(kind)
  await showRatingDialog(page, item(kind))
  // The page still being on top means that nothing was pushed, so `undefined` differs from a
  // dialog with 0 stars.
  if (stack.top === page) return
  const { text, onYes } = topProps<Question>()
  // Calls `text` anew each time, since an element built earlier keeps the value from before a
  // choice.
  const stars = () => text().props.children.props
  return { stars: () => stars().value, choose: (value: number) => stars().onChange(value), onYes }
}

test.each(['museum', 'tour'] as const)('the stars of a %s begin with the earlier rating', async kind => {
  const first = await open(kind)
  expect(first?.stars()).toBe(0)
  first?.choose(3.5)
  await first?.onYes()
  expect(toasts.current).toMatchObject({
    text: S.ratingSuccess,
    place: kind === 'museum' ? 'bottom' : 'centre',
  })
  expect((await open(kind))?.stars()).toBe(3.5)
})

test('yes on untouched stars confirms the earlier rating', async () => {
  const earlier = await open()
  earlier?.choose(3.5)
  await earlier?.onYes()
  const dialog = await open()
  // Replaces the toast of the first rating, so that the success expected below can only come from
  // the second yes.
  ToastMsg.show('Something else')
  await dialog?.onYes()
  expect([await ownRating(), toasts.current?.text]).toEqual([3.5, S.ratingSuccess])
})

test('an earlier rating that can not be read is only replaced by what the visitor chooses', async () => {
  const earlier = await open()
  earlier?.choose(4.5)
  await earlier?.onYes()

  // The fault strikes once, so it hits the lookup of the next `open` and nothing later.
  server.state.faults.add({ path: 'museumRatings/getRatingOfUser/*', status: 500, times: 1 })
  const dialog = await open()
  expect([dialog?.stars(), toasts.current?.text]).toEqual([0, S.oupsSomethingWentWrong])
  // The stars show 0 but hold null here, so yes sends nothing and 4.5 stays.
  await dialog?.onYes()
  expect(await ownRating()).toBe(4.5)
  dialog?.choose(2)
  await dialog?.onYes()
  expect(await ownRating()).toBe(2)
})

// Without a connection the toast's place depends on the kind of item. A dropped reply is told the
// same way for both kinds, which is why the last tour expects the bottom.
test.each([
  ['museum', 'connection', 'bottom'],
  ['tour', 'connection', 'centre'],
  ['tour', 'reply', 'bottom'],
] as const)('a %s has no dialog without a %s', async (kind, missing, place) => {
  if (missing === 'connection') phone.connect('none')
  else server.state.faults.add({ path: 'tourRatings/getRatingOfUser/*', drop: true, times: 1 })
  expect(await open(kind)).toBeUndefined()
  expect(toasts.current).toMatchObject({ text: S.internetRequired, place })
})

test('a visitor who has gone on meanwhile is not asked', async () => {
  const page = stack.reset('museum')
  // Not awaited yet: the exhibit has to be pushed while the dialog still waits for its lookup,
  // before it compares the top of the stack with its page.
  const opening = showRatingDialog(page, item('museum'))
  const exhibit = stack.push('exhibit')
  await opening
  expect(stack.top).toBe(exhibit)
})

test('the visitor learns when a rating does not arrive', async () => {
  const dialog = await open()
  server.state.faults.add({ path: 'museumRatings/create', status: 500, times: 1 })
  dialog?.choose(5)
  await dialog?.onYes()
  expect(toasts.current?.text).toBe(S.ratingFailed)
})
