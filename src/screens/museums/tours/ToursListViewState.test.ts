/*
 * Checks the state behind a museum's list of tours against a database that `open` fills anew. Each
 * test calls `open`, which leaves a loaded state in the shared `tab`, then acts on it as a visitor
 * or the location service would and reads its getters. Three tours are listed, with the ids 1, 2
 * and 3, while tour 4 has only a German text and must stay out of the list. Changes that arrive
 * through the database are polled for, since they reach the state after the call that made them
 * has ended.
 */
import type { ReactElement } from 'react'
import { afterEach, expect, test, vi } from 'vitest'
import { database } from '../../../local_database/database'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { stack } from '../../../navigation/stack'
import { selection } from '../../../storage/selection'
import { freshApp, type Stored } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { put } from '../../../testing/testDatabase'
import type { ListedTour } from './listedTours'
import { setFavouriteTour } from './setFavouriteTour'
import { ToursListViewState } from './ToursListViewState'

const { db } = SQLiteProvider
/**
 * The museum and the age category equal the ones that `open` stores, so that a row differs from
 * the listed ones by its language alone. The row's own id is ten times the tour's, so mixing up
 * the two would show.
 */
const described = (tourId: number, name: string, language = 'en') => ({
  id: tourId * 10,
  tourId,
  name,
  language,
  museumId: 1,
  agecategoryId: 3,
})

let tab: ToursListViewState
afterEach(() => tab.dispose())

/**
 * What a test passes is spread last and so replaces single defaults: `{ username: 'guest' }`
 * changes the name and keeps the rest. The rows must be in before `initState`, which loads the
 * list.
 */
async function open(stored: Stored = {}) {
  await freshApp({
    mobileAccess: 'Public',
    username: 'visitor@example.com',
    museum: '1',
    language: 'en',
    agecategoryid: '3',
    ...stored,
  })
  await put(
    'TDescriptions',
    described(1, 'Birds'),
    described(2, 'Οδός των πουλιών'),
    described(3, 'Early birds'),
    described(4, 'Vögel', 'de'),
  )
  // Tour 2 has the text 'null' in its figures and tour 3 has no row at all. Both must come out
  // with the same empty figures.
  await put(
    'Tours',
    { id: 1, estimatedtime: "45'", rating: 4.5, countOfRatings: 12 },
    { id: 2, estimatedtime: 'null', rating: 'null', countOfRatings: 'null' },
  )
  // Gives tour 1 the exhibits 0, 1 and 2, the last one in German, so its count in an English list
  // is 2 and not 3.
  await put(
    'TourExhibits',
    ...['en', 'en', 'de'].map((language, exhibitsId) => ({ toursId: 1, exhibitsId, language })),
  )
  tab = new ToursListViewState()
  await tab.initState()
}

const ids = (tours: readonly ListedTour[]) => tours.map(({ tour }) => tour.tourId)

test('the tours come with their figures, also where those are missing, in two statements', async () => {
  await open()
  const unknown = { exhibitCount: 0, estimatedTime: null, rating: 0, countOfRatings: 0 }
  expect(tab.filteredTours).toMatchObject([
    { exhibitCount: 2, estimatedTime: "45'", rating: 4.5, countOfRatings: 12 },
    unknown,
    unknown,
  ])
  // Watched only after `open`, so that just this one load is counted. Three tours still take two
  // statements, which a query for each tour would break.
  const query = vi.spyOn(await database(), 'query')
  await tab.list.load()
  expect(query).toHaveBeenCalledTimes(2)
})

// The Greek case ends in a capital sigma, while the name has the small form used at a word's end;
// the search must take them for one letter. An empty text finds the whole list.
test.each([
  ['BIRD', ['1', '3']],
  ['ΟΔΌΣ', ['2']],
  ['fish', []],
  ['', ['1', '2', '3']],
])('the search for "%s" finds %j', async (text, found) => {
  await open()
  tab.onItemChanged(text)
  expect(ids(tab.filteredTours)).toEqual(found)
})

test('a heart follows a favourite that is changed elsewhere', async () => {
  await open()
  // A function, so that each poll reads the hearts again.
  const hearts = () => tab.filteredTours.map(({ isFavourite }) => isFavourite)
  const { tour } = tab.filteredTours[1]!
  await setFavouriteTour(tour, true)
  await expect.poll(hearts).toEqual([false, true, false])
  await setFavouriteTour(tour, false)
  await expect.poll(hearts).toEqual([false, false, false])
})

test('two quick taps open one tour, and close the open description', async () => {
  await open()
  const [first, second] = tab.filteredTours.map(({ tour }) => tour)
  tab.list.showInfo(second!)
  // Neither call is awaited, so the second tap comes while the first is still under way. The
  // expectation below also runs without a wait: page, selection and closed description must be
  // there at once.
  const opening = tab.list.entryIntoTourExhibitList(first!)
  void tab.list.entryIntoTourExhibitList(second!)
  expect([openPages(), selection.tour, tab.list.infoTourId]).toEqual([['/listTourExhibits'], '1', null])

  stack.top?.close()
  await opening
  // With the first page gone, the second tour opens, so the earlier tap was refused for that time
  // only.
  void tab.list.entryIntoTourExhibitList(second!)
  expect([openPages(), selection.tour]).toEqual([['/listTourExhibits'], '2'])
})

// Being a guest outweighs the switch, and a private account gets no offer even where nothing is
// switched off.
test.each<[string, Stored, boolean]>([
  ['a visitor', {}, true],
  ['a visitor who has switched them off', { autoSuggest: '0' }, false],
  ['a guest, whatever the switch says', { username: 'guest', autoSuggest: '0' }, true],
  ['a private account', { mobileAccess: 'Private' }, false],
])('suggestions for %s', async (_who, stored, isOffered) => {
  await open(stored)
  expect(tab.offersSuggestions).toBe(isOffered)
})

test('suggestions are followed, but for tours in other languages, and not by an open sheet', async () => {
  await open()
  await db.replaceTourSuggestions([1, 3, 4])
  await expect.poll(() => ids(tab.suggestedTours)).toEqual(['1', '3'])

  tab.showSuggestions()
  await db.deleteOneTourSuggestion(1)
  await expect.poll(() => ids(tab.suggestedTours)).toEqual(['3'])
  // The sheet isn't drawn here. Its props are read from the element on the stack, and still hold
  // tour 1, which the tab has already dropped.
  const sheet = stack.top!.view as ReactElement<{ tours: ListedTour[] }>
  expect(ids(sheet.props.tours)).toEqual(['1', '3'])
})

test('a guest gets no suggested tours, though the location service sends some', async () => {
  await open({ username: 'guest' })
  // A missing change can't be polled for, so another load of the list passes between the write and
  // the check.
  await db.replaceTourSuggestions([1])
  await tab.list.load()
  expect(tab.suggestedTours).toEqual([])
})
