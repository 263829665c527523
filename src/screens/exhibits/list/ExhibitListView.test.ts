/*
 * Checks the exhibits tab through its state alone, without rendering: order, distances, search,
 * photos, reading cost and failure. Each test calls openTab first, which starts a fresh app, fills
 * the museum and loads the list.
 */
import { expect, test, vi } from 'vitest'
import { visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { database } from '../../../local_database/database'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { stack } from '../../../navigation/stack'
import type { SqlRow } from '../../../platform/platform'
import { freshApp } from '../../../testing/freshApp'
import { putExhibits } from '../../../testing/putExhibits'
import { put } from '../../../testing/testDatabase'
import { ExhibitListView } from './ExhibitListView'

/**
 * Turns metres into degrees of latitude: 1240 becomes about 0.01115. The longitude equals the
 * visitor's, so the distance runs straight north.
 */
const metresNorth = (metres: number) => ({
  latitude: 40 + metres / 111_190,
  longitude: 23,
  floorId: 1,
  accuracy: 3,
})

/**
 * The three rows with an unusable position lie 1 metre away, so they would come right after Here
 * if their coordinates still counted.
 */
const exhibits: Record<string, SqlRow> = {
  'No floor': { ...metresNorth(1), floorId: null },
  Upstairs: { ...metresNorth(2), floorId: 2 },
  Far: metresNorth(1240),
  Unreadable: { ...metresNorth(1), latitude: 'north' },
  'No accuracy': { ...metresNorth(1), accuracy: null },
  Near: metresNorth(30),
  Here: metresNorth(0),
}

async function openTab(museum = exhibits, isPlaced = true) {
  await freshApp({ museum: '1', language: 'en', agecategoryid: '3' })
  await putExhibits(museum)
  // Has to come before the view is built, as the list takes the visitor's position once, in its
  // constructor.
  if (isPlaced)
    visitorPosition.locationNow = { latitude: 40, longitude: 23, floor: 1, accuracy: 5, timestamp: 0 }
  stack.reset('museum')
  const tab = new ExhibitListView()
  await tab.initState()
  return tab.list
}

test.each([
  [
    'the nearest of this floor first, then other floors',
    true,
    ['Here <5m', 'Near 30m', 'Far 1.2km', 'Upstairs <5m'],
  ],
  [
    "the museum's order while the visitor's position is unknown",
    false,
    ['Upstairs ', 'Far ', 'Near ', 'Here '],
  ],
])('%s, and those without a position last', async (_, isPlaced, first) => {
  const list = await openTab(exhibits, isPlaced)
  const rows = list.searchResults.map(exhibit => exhibit.name + list.distanceText(exhibit))
  expect(rows).toEqual([...first, 'No floor ', 'Unreadable ', 'No accuracy '])
})

test('a tap opens one page, which leads through what the search has left', async () => {
  const list = await openTab()
  // Leaves Near at index 0 and Far at index 1, whatever the case of the letters. Of the two taps
  // made at once, the first wins, hence index 1.
  list.onItemChanged('AR')
  await Promise.all([list.entryIntoExhibitShow(1), list.entryIntoExhibitShow(0)])
  expect(stack.entries.slice(1).map(({ view }) => view)).toMatchObject([
    { props: { index: 1, exhibits: [{ name: 'Near' }, { name: 'Far' }] } },
  ])
})

test('a row has the first of its photos', async () => {
  const list = await openTab({ Owl: {}, Coin: {} })
  // The photo with the higher id has the lower rowindex, so sorting by id would give b.jpg.
  await put(
    'Ephotos',
    { id: 1, exhibitId: 1, rowindex: 2, path: 'b.jpg' },
    { id: 2, exhibitId: 1, rowindex: 1, path: 'a.jpg' },
  )
  await list.load()
  expect(list.searchResults.map(({ photo }) => photo)).toEqual(['a.jpg', null])
})

test('the whole list costs two statements', async () => {
  await openTab()
  // Watches only after openTab has done its own reading. With seven exhibits, a statement per row
  // would exceed the two.
  const query = vi.spyOn(await database(), 'query')
  await new ExhibitListView().initState()
  expect(query).toHaveBeenCalledTimes(2)
})

test('a list that cannot be read stops waiting', async () => {
  await openTab()
  // Only the next read fails, so openTab must have finished its own before this.
  vi.spyOn(SQLiteProvider.db, 'getExhibitsFromEdesc').mockRejectedValueOnce(new Error('disk'))
  const tab = new ExhibitListView()
  await expect(tab.initState()).rejects.toThrow('disk')
  expect(tab.list.hasFailed).toBe(true)
})
