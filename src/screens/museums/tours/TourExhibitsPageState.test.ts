/*
 * Runs the state of a tour's page against a test database and a real navigation stack, without
 * drawing anything. A helper stores one tour and opens it above a museum page, and each test then
 * looks at the rating, the way back, a failed read or the favourite. Events are seen through a
 * spy, as the action followed by the tour it names.
 */
import { expect, test, vi } from 'vitest'
import { visitEvents } from '../../../indoor/visitEvents'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { toasts } from '../../../services/ToastMsg'
import { selection } from '../../../storage/selection'
import { freshApp } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { put } from '../../../testing/testDatabase'
import { TourExhibitsPageState } from './TourExhibitsPageState'

const { db } = SQLiteProvider

async function open(rated = { rating: 4.25, countOfRatings: 12 }) {
  await freshApp({ mobileAccess: 'Public', museum: '1', tour: '4', language: 'en', agecategoryid: '3' })
  await put('Museums', { id: 1, author: 'A. Keeper' })
  await put('TDescriptions', {
    id: 40,
    tourId: 4,
    name: 'Birds',
    language: 'en',
    museumId: 1,
    agecategoryId: 3,
  })
  await put('Tours', { id: 4, ...rated })
  const [tour] = await db.getAllTours()
  // Spied on before the page exists, because initState sends the opening event straight away.
  const sent = vi.spyOn(visitEvents, 'sendUserActionToMorvik')
  const events = () => sent.mock.calls.map(([{ action, selection }]) => `${action} ${selection?.tour}`)
  stack.reset('museum')
  const page = new TourExhibitsPageState(stack.push('tour'), { tour: tour! })
  await page.initState()
  return { page, events }
}

// The first tour is rounded to one decimal, 4.26 to 4.3. The second has a rating of 4 but nobody
// who gave it, so it is shown as 0.
test.each([
  [{ rating: 4.26, countOfRatings: 12 }, '4.3 (12)'],
  [{ rating: 4, countOfRatings: 0 }, '0 (0)'],
])('a tour with %j shows %s', async (rated, summary) => {
  expect((await open(rated)).page.rating.summary).toBe(summary)
})

// The second press comes while the first is still closing the tour. Were it obeyed, there would be
// a second closing event or the museum would go too.
test('two quick presses on back close the tour once, and leave the museum open', async () => {
  const { events } = await open()
  stack.back()
  stack.back()
  await expect.poll(openPages).toEqual(['museum'])
  // The closing event still names tour 4, although the selection has lost it by the end.
  expect(events()).toEqual(['Open tour 4', 'Close tour 4'])
  expect(selection.tour).toBeNull()
})

test('a tour that can not be read says so on its own page, which can be left', async () => {
  // Refused once, and before the page opens, so that initState meets the failure. It catches it,
  // which is why open still resolves.
  vi.spyOn(db, 'getTourMarks').mockRejectedValueOnce(new Error('no database'))
  const { page } = await open()
  expect(page.hasFailed).toBe(true)
  stack.back()
  await expect.poll(openPages).toEqual(['museum'])
})

test('the heart adds the tour to the favourites and takes it out again, and says which', async () => {
  const { page } = await open()
  // The order matters: the tour starts as no favourite, and the second round undoes the first.
  for (const [isFavourite, toast] of [
    [true, S.addFav],
    [false, S.removedFav],
  ]) {
    await page.createDeleteFavoriteTour()
    expect([await db.isFavoriteTour(4), page.marks?.isFavourite, toasts.current?.text]).toEqual([
      isFavourite,
      isFavourite,
      toast,
    ])
  }
})
