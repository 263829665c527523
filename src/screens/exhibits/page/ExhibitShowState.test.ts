/*
 * Tests the life of an exhibit page: opening, stepping to neighbours, leaving, loading the data
 * and what the shown exhibit records. Pages are opened through `openExhibit` on the real stack,
 * while the state classes are built by hand from the entry's props. Visit events are caught in
 * `events`, so their order and number can be checked. `openPage` makes only the state of the way
 * through the list; `showExhibit` adds a `ShownExhibitState`, from which "Open exhibit" comes.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { IsCityTourPicker } from '../../../config'
import { visitEvents } from '../../../indoor/visitEvents'
import { database } from '../../../local_database/database'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { toasts } from '../../../services/ToastMsg'
import { selection } from '../../../storage/selection'
import { freshApp, type Phone, storeValues } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { propsOf } from '../../../testing/propsOf'
import { put, rowsOf } from '../../../testing/testDatabase'
import { type ExhibitShowProps, ExhibitShowState } from './ExhibitShowState'
import { mainVariant, nearestVariant, scannedVariant } from './exhibitVariants'
import { loadExhibit } from './loadExhibit'
import { openExhibit } from './openExhibit'
import { ShownExhibitState } from './ShownExhibitState'

const { db } = SQLiteProvider
let phone: Phone
/**
 * Entries read like "1: Close exhibit", in the order in which they were sent.
 */
let events: string[]

/** The exhibits 1 to 3 have a text; 4 has none in the open language. */
beforeEach(async () => {
  phone = await freshApp({ mobileAccess: 'Public', museum: '9', language: 'en', agecategoryid: '3' })
  for (const [index, name] of ['Bell', 'Anchor', 'Chart'].entries()) {
    // Bell, Anchor and Chart become 1, 2 and 3, with the descriptions 11, 12 and 13.
    const id = index + 1
    await put('Exhibits', { id, museumId: 9 })
    await put('EDescriptions', {
      id: 10 + id,
      exhibitId: id,
      museumId: 9,
      name,
      description: `<p>A ${name}</p>`,
      language: 'en',
      visitorAgeCategoriesId: 3,
    })
  }
  events = []
  // Replaces the sending, so nothing leaves the test; actions that concern no exhibit are not
  // recorded.
  vi.spyOn(visitEvents, 'sendUserActionToMorvik').mockImplementation(async told => {
    if ('exhibitId' in told) events.push(`${told.exhibitId}: ${told.action}`)
  })
  // Several tests provoke failures that are reported; this keeps them out of the output, and lets
  // a test check that there were none.
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
// A faked clock left running would stall later tests that wait in real time.
afterEach(() => void vi.useRealTimers())

const listOf = (...ids: number[]) => ids.map(id => ({ exhibitId: String(id) }))

async function openPage(ids: number[], index = 0) {
  // `openExhibit` answers undefined when loading fails or another page came first, so this helper
  // is only for exhibits that open.
  const entry = (await openExhibit(listOf(...ids), index))!
  const props = propsOf<ExhibitShowProps>(entry)
  // The constructor also sets the entry's `onBack`, which is what makes `stack.back()` run `leave`
  // in these tests.
  return { entry, page: new ExhibitShowState(entry, props) }
}

async function showExhibit(id: number, variant = mainVariant) {
  const { entry, page } = await openPage([id])
  const shown = new ShownExhibitState(entry, { exhibit: page.exhibit, variant })
  // Nothing is rendered here, so the start of the shown exhibit has to be called by hand.
  shown.initState()
  return shown
}

test('previous and next lead round the list, and the opener waits until the visitor has left', async () => {
  const { entry, page } = await openPage([1, 2, 3])
  // From index 0 this wraps round: (0 - 1 + 3) % 3 = 2, which is Chart. The next step leads from 2
  // back to 0.
  await page.goToPreviousExhibit()
  expect([page.exhibit.name, selection.exhibitId]).toEqual(['Chart', '3'])
  await page.goToNextExhibit()
  await page.goToNextExhibit()
  expect([page.exhibit.name, selection.exhibitId]).toEqual(['Anchor', '2'])
  // `show` does not wait for the exhibit to be stored, so the phone's store may lag behind the
  // page.
  await vi.waitFor(() => expect(phone.store.get('exhibitName')).toBe('Anchor'))
  expect(entry.isOpen).toBe(true)

  // Back is pressed twice, yet exhibit 2 is closed once below: both calls of `leave` share one
  // sending.
  stack.back()
  stack.back()
  await entry.closed
  expect(events).toEqual([1, 3, 1, 2].map(id => `${id}: Close exhibit`))
})

test('a single exhibit has no neighbours', async () => {
  const { page } = await openPage([1])
  // Without the check for neighbours, the step would lead from the exhibit to itself and report it
  // as closed.
  await page.goToNextExhibit()
  expect([page.hasNeighbours, events]).toEqual([false, []])
})

test('two quick taps open one page, and two quick swipes make one move', async () => {
  await Promise.all([openExhibit(listOf(1)), openExhibit(listOf(2))])
  expect([openPages(), selection.exhibitId]).toEqual([['/exhibitShow'], '1'])

  const { page } = await openPage([1, 2, 3])
  // The second move finds the first still running and is dropped, not queued.
  await Promise.all([page.goToNextExhibit(), page.goToPreviousExhibit()])
  expect([page.exhibit.name, events]).toEqual(['Anchor', ['1: Close exhibit']])
})

test('back during a move leaves the page and opens no neighbour', async () => {
  const { page } = await openPage([1, 2])
  // `leave` marks the page as leaving while the neighbour still loads. When the load ends, the
  // move finds this and neither sends a second event nor stores exhibit 2.
  await Promise.all([page.goToNextExhibit(), page.leave()])
  expect([openPages(), selection.exhibitId, events]).toEqual([[], '1', ['1: Close exhibit']])
})

test('an exhibit that cannot be loaded is told of and changes nothing', async () => {
  expect(await openExhibit(listOf(4))).toBeUndefined()
  expect([openPages(), selection.exhibitId, toasts.current?.text]).toEqual([
    [],
    null,
    S.oupsSomethingWentWrong,
  ])

  // Clears the first message, so that the one checked below must come from the move.
  toasts.hide()
  const { page } = await openPage([3, 1, 4], 1)
  await page.goToNextExhibit()
  // No close event was sent, because the neighbour is loaded before the current exhibit is closed.
  expect([page.exhibit.name, selection.exhibitId, events]).toEqual(['Bell', '1', []])
  expect(toasts.current?.text).toBe(S.oupsSomethingWentWrong)
  // A failed move must not block the next one: (1 - 1 + 3) % 3 = 0 leads to Chart.
  await page.goToPreviousExhibit()
  expect(page.exhibit.name).toBe('Chart')
})

// Each row names only the fields that matter to it. On a city tour the author comes from the
// selection and the room is left out, unless the exhibit was found by its tag; then the museum's
// own author and room return.
test.for([
  {
    where: 'a museum',
    isCityTour: false,
    tour: null,
    shown: { room: 'Hall', author: 'Curator', linkedMuseumId: null, placeInTour: null },
  },
  { where: 'a tour', isCityTour: false, tour: '5', shown: { placeInTour: { number: 2, count: 2 } } },
  {
    where: 'a tour that lacks it',
    isCityTour: false,
    tour: '6',
    shown: { room: 'Hall', placeInTour: null },
  },
  {
    where: 'a city tour',
    isCityTour: true,
    tour: '5',
    shown: { room: null, author: 'Walker', linkedMuseumId: 7 },
  },
  {
    where: 'a city tour, found by its tag',
    isCityTour: true,
    tour: '5',
    variant: scannedVariant,
    shown: { room: 'Hall', author: 'Curator', linkedMuseumId: null },
  },
] as const)('what is shown of an exhibit in $where', async ({ isCityTour, tour, variant, shown }) => {
  await put('Museums', { id: 9, author: 'Curator' })
  await put('Exhibits', { id: 5, museumId: 9, linkedMuseumId: 7, hasBeenSeen: 1 })
  await put('EDescriptions', { id: 15, exhibitId: 5, language: 'en', visitorAgeCategoriesId: 3 })
  await put('EAudios', { id: 1, exhibitDescriptionId: 15, path: 'a.mp3' })
  // The photos are put in against their `rowindex`, so the expected order proves the sorting.
  // Captions run parallel to the photos, with null for the front one that has none.
  await put('Ephotos', { id: 1, exhibitId: 5, path: 'back.jpg', rowindex: 1 })
  await put('Ephotos', { id: 2, exhibitId: 5, path: 'front.jpg', rowindex: 0 })
  await put('EPCaptions', { id: 1, exhibitPhotoId: 1, language: 'en', caption: 'From behind' })
  await put('Rooms', { id: 1, museumId: 9, language: 'en', name: 'Hall' })
  await put('RoomExhibits', { id: 1, roomId: 1, exhibitId: 5 })
  await put('TourExhibits', { toursId: 5, exhibitsId: 1, rowindex: 0, language: 'en' })
  // Exhibit 5 comes second of two in tour 5, hence number 2 and count 2. Tour 6 has no exhibits at
  // all.
  await put('TourExhibits', { toursId: 5, exhibitsId: 5, rowindex: 1, language: 'en' })
  IsCityTourPicker.switchCityTour(isCityTour)
  await selection.set({ tour, author: 'Walker' })

  expect(await loadExhibit('5', variant ?? mainVariant)).toMatchObject({
    audio: 'a.mp3',
    photos: ['front.jpg', 'back.jpg'],
    captions: [null, 'From behind'],
    hasBeenSeen: true,
    ...shown,
  })
  // The console is silenced above, so a failure reported during loading would otherwise pass
  // unnoticed.
  expect(console.error).not.toHaveBeenCalled()
})

test('an account for private use is not offered the museum that a stop stands for', async () => {
  await storeValues(phone, { mobileAccess: 'Private' })
  IsCityTourPicker.switchCityTour(true)
  // Both tables carry the link, so the null below comes from the kind of account and not from
  // missing data.
  for (const table of ['Exhibits', 'PrivateExhibits']) await put(table, { id: 5, linkedMuseumId: 7 })
  await put('PrivateEDescriptions', { exhibitId: 5, language: 'en', visitorAgeCategoriesId: 3 })
  expect((await loadExhibit('5', mainVariant)).linkedMuseumId).toBeNull()
})

test('loading an exhibit scans no table that grows with the museum', async () => {
  await put('Ephotos', { id: 1, exhibitId: 1, path: 'bell.jpg' })
  await selection.set({ tour: '5' })
  const connection = await database()
  const query = vi.spyOn(connection, 'query')
  await loadExhibit('1', mainVariant)

  // The explaining queries pass through the same spy, but `map` visits only the calls that were
  // there when it began.
  const plans = await Promise.all(
    query.mock.calls.map(([{ sql, values }]) =>
      connection.query({ sql: `EXPLAIN QUERY PLAN ${sql}`, values }),
    ),
  )
  const steps = plans.flat().map(({ detail }) => String(detail))
  // AUTOMATIC means that SQLite builds a temporary index for the query, which reads the table
  // through just as a scan does.
  expect(steps.filter(step => /^SCAN (?!CONSTANT|FavoritesExhibits)|AUTOMATIC/.test(step))).toEqual([])
  // Guards against an empty pass: the list above would also be empty if no query had been
  // recorded.
  expect(steps.join()).toMatch(/SEARCH EAudios/)
})

test('an exhibit is marked as seen when it is picked from the nearest ones, but not from another list', async () => {
  await showExhibit(1)
  await showExhibit(2, nearestVariant)
  // Reads both flags from the database: 1 was opened with the main variant, 2 with the nearest
  // one.
  expect([await db.getIfExhibitHasBeenSeen(1), await db.getIfExhibitHasBeenSeen(2)]).toEqual([false, true])
})

test('opening removes the suggestion; scrolling is told once, also after leaving', async () => {
  await db.replaceExhibitSuggestions([1, 2])
  const shown = await showExhibit(1)
  expect(await db.getSuggestionsExhibits()).toHaveLength(1)

  // Faked only now, as opening the page waits for the database.
  vi.useFakeTimers()
  shown.scrollListener()
  vi.advanceTimersByTime(1999)
  // A second scroll before anything was sent must not lead to a second event, and `dispose` must
  // not cancel the one that is due.
  shown.scrollListener()
  shown.dispose()
  expect(events).toEqual(['1: Open exhibit'])
  vi.advanceTimersByTime(60_000)
  expect(events).toEqual(['1: Open exhibit', '1: Scrolling exhibit text'])
})

test('a page keeps its own exhibit below another one, and stores it again on return', async () => {
  const below = await showExhibit(1)
  const above = await openExhibit(listOf(2))
  // The language changes after exhibit 1 was loaded; the favourite must still be stored with the
  // 'en' it was loaded in.
  await selection.set({ language: 'de' })
  await below.createDeleteFavExhibit()
  expect(await rowsOf('FavoritesExhibits')).toMatchObject([{ exhibitId: 1, museumId: 9, language: 'en' }])
  expect([toasts.current?.text, selection.exhibitId]).toEqual([S.addFav, '2'])

  // Closing the upper page makes exhibit 1 the selected one again at once, with nothing awaited in
  // between.
  above?.close()
  expect(selection.exhibitId).toBe('1')
  await below.createDeleteFavExhibit()
  expect([await db.isFavorite(1), toasts.current?.text]).toEqual([false, S.removedFav])
  // The first event is the "Open exhibit" of exhibit 1. Exhibit 2 adds none, since no
  // `ShownExhibitState` was made for it.
  expect(events.slice(1)).toEqual(['1: Added to favorites exhibit', '1: Removed from favorites exhibit'])
  below.dispose()
})
