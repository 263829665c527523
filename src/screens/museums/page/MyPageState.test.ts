/*
 * Opens the museum page's state against a test database and checks what opening brings about: the
 * reset of the visit's flags, the question about old marks, the fetching of photos, and the text
 * of the rating. Most cases use `open`, which fills the tables first, because `initState` reads
 * them once.
 */
import { expect, test, vi } from 'vitest'
import { stack } from '../../../navigation/stack'
import type { SqlRow } from '../../../platform/platform'
import { freshApp } from '../../../testing/freshApp'
import { propsOf } from '../../../testing/propsOf'
import { server } from '../../../testing/server'
import { put, rowsOf } from '../../../testing/testDatabase'
import { isSaved } from '../../../transfer/mediaFiles'
import { MyPageState } from './MyPageState'

/** The page of museum 1, opened; `seen` is the mark of two of its exhibits and one of another museum. */
async function open({ access = 'Public' as 'Public' | 'Private', seen = 0, museum = {} as SqlRow } = {}) {
  // The tour flag starts as yes so that a test can see it being reset.
  const phone = await freshApp({ mobileAccess: access, museum: '1', ontour: 'yes' })
  await put('Museums', { id: 1, ...museum })
  // Exhibits 0 and 1 belong to museum 1, exhibit 2 to museum 2.
  await put('Exhibits', ...[1, 1, 2].map((museumId, index) => ({ id: index, museumId, hasBeenSeen: seen })))
  const page = stack.reset('museum')
  const state = new MyPageState(page)
  await state.initState()
  // Whatever lies on top of the page once `initState` is done is the question; if the page itself
  // is on top, nothing was asked.
  return { phone, state, question: stack.top === page ? undefined : stack.top }
}

test('whoever has been here before may start without the marks of that visit', async () => {
  const { phone, question } = await open({ seen: 1 })
  expect(['sub', 'ontour', 'fromSuggestions'].map(key => phone.store.get(key))).toEqual(['no', 'no', 'no'])
  await propsOf<{ onYes: () => Promise<void> }>(question!).onYes()
  // The two exhibits of museum 1 lose their mark, and that of museum 2 keeps it.
  expect(await rowsOf('Exhibits', 'hasBeenSeen')).toEqual([0, 0, 1].map(hasBeenSeen => ({ hasBeenSeen })))
})

test("the museum's photos that an earlier visit has not got are fetched", async () => {
  const { accounts } = server.state
  // The photo comes from the test server, so this visitor needs a session there.
  await freshApp({
    token: accounts.openSession(accounts.find('guest')!),
    mobileAccess: 'Public',
    museum: '1',
  })
  await put('Museumphotos', { id: 2, museumId: 1, path: 'bell.jpg' })
  await new MyPageState(stack.reset('museum')).initState()
  // `initState` doesn't wait for the photos, hence the polling, for up to ten seconds.
  await vi.waitFor(async () => expect(await isSaved('bell.jpg')).toBe(true), 10_000)
})

// Two separate reasons: newcomers have no marks to clear, while the private account has some but
// is not a public session.
test.each([
  ['newcomers', {}],
  ['accounts for private use', { seen: 1, access: 'Private' as const }],
])('%s are not asked', async (_, visitor) => {
  expect((await open(visitor)).question).toBeUndefined()
})

// 3.666 is rounded to 3.7. A count of zero, or a rating or count that is not a number, makes the
// whole summary fall back to zeros.
test.each([
  [{ rating: 3.666, countOfRatings: 3 }, '3.7 (3)'],
  [{ rating: 4.5, countOfRatings: 0 }, '0 (0)'],
  [{ rating: 'good', countOfRatings: 3 }, '0 (0)'],
  [{ rating: 4, countOfRatings: 'many' }, '0 (0)'],
  [{}, '0 (0)'],
])('the rating %o reads %s', async (museum, text) => {
  expect((await open({ museum })).state.rating.summary).toBe(text)
})
