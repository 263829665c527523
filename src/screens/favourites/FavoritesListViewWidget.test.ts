/*
 * Tests the favourites tab together with a real `Removals` over a test database. `openTab` takes
 * the `Removals` as an argument, so that a test can dispose one tab and open another which shares
 * the same offer. `expectNames` checks both lists as one row of names, tours before exhibits.
 */
import { expect, test, vi } from 'vitest'
import { visitEvents } from '../../indoor/visitEvents'
import { write } from '../../local_database/database'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { toasts } from '../../services/ToastMsg'
import { selection } from '../../storage/selection'
import { freshApp } from '../../testing/freshApp'
import { putExhibits } from '../../testing/putExhibits'
import { put, rowsOf } from '../../testing/testDatabase'
import { FavoritesListViewWidget } from './FavoritesListViewWidget'
import { Removals } from './Removals'

const { db } = SQLiteProvider

/**
 * Resets the stack each time, so the new tab's page is the only one on it.
 */
async function openTab(removals: Removals) {
  const tab = new FavoritesListViewWidget(stack.reset('museum'), { removals })
  await tab.initState()
  return tab
}

/** The tab of a museum in which the exhibits Owl and Coin and the tour Birds are favourites. */
async function openFavourites() {
  await freshApp({ museum: '1', language: 'en', agecategoryid: '3' })
  await putExhibits({ Owl: {}, Coin: {} })
  await put('TDescriptions', {
    id: 9,
    tourId: 4,
    museumId: 1,
    name: 'Birds',
    language: 'en',
    agecategoryId: 3,
  })
  // Owl has the exhibit id 1 and Coin has 2, which the events and rows expected below refer to.
  await Promise.all([
    db.createFavExhibit('en', 1, 1),
    db.createFavExhibit('en', 1, 2),
    db.createFavTour(4, 1),
  ])
  const removals = new Removals()
  const tab = await openTab(removals)
  // Relies on the list giving Owl before Coin.
  const [owl, coin] = tab.favoriteExhibits.searchResults
  return { removals, tab, owl, coin, birds: tab.favoriteTours.tours![0].tour }
}

/**
 * Polls, because the exhibits are read again in the background after a change, and a removal may
 * resolve before that is finished.
 */
const expectNames = ({ favoriteTours, favoriteExhibits }: FavoritesListViewWidget, names: string[]) =>
  expect
    .poll(() =>
      [...favoriteTours.tours!.map(({ tour }) => tour), ...favoriteExhibits.searchResults].map(
        ({ name }) => name,
      ),
    )
    .toEqual(names)

test('only the last removal can be undone, and two quick presses count as one', async () => {
  const { removals, tab, owl, coin, birds } = await openFavourites()
  const events = vi.spyOn(visitEvents, 'sendUserActionToMorvik')
  // Both calls start before either has finished, as with a double press. The task inside
  // `Removals` lets one of them through.
  await Promise.all([tab.deleteFavoriteExhibit(owl), tab.deleteFavoriteExhibit(owl)])
  await tab.deleteFavoriteTour(birds)
  await tab.deleteFavoriteExhibit(coin)
  await expectNames(tab, [])
  // The first call clears the offer before it waits for anything, so the second finds none. Coin
  // was removed last and comes back; Owl and Birds stay away.
  await Promise.all([removals.undo(), removals.undo()])
  await expectNames(tab, ['Coin'])
  // The array must match in length too: the second press on Owl leaves no event, and neither does
  // the removal of the tour.
  expect(events.mock.calls.flat()).toMatchObject([
    { action: 'Removed from favorites exhibit', exhibitId: '1' },
    { action: 'Removed from favorites exhibit', exhibitId: '2' },
    { action: 'Added to favorites exhibit', exhibitId: '2' },
  ])
})

test('an undo shows in a tab that was opened after the removal', async () => {
  const { removals, tab, birds } = await openFavourites()
  await tab.deleteFavoriteTour(birds)
  tab.dispose()
  const reopened = await openTab(removals)
  await expectNames(reopened, ['Owl', 'Coin'])
  // The offer still holds a callback made by the disposed tab, so the reopened one has to learn of
  // the change by itself.
  await removals.undo()
  await expectNames(reopened, ['Birds', 'Owl', 'Coin'])
})

test('an undo restores to the museum and language of the removal, whatever is open by then', async () => {
  const { removals, tab, owl, birds } = await openFavourites()
  // Each pass removes in museum 1 in English and undoes while museum 2 in German is selected. The
  // first line of the loop sets the selection back for the second pass.
  for (const remove of [() => tab.deleteFavoriteTour(birds), () => tab.deleteFavoriteExhibit(owl)]) {
    await selection.set({ museum: '1', language: 'en' })
    await remove()
    await selection.set({ museum: '2', language: 'de' })
    await removals.undo()
  }
  expect(await rowsOf('FavoritesTours', 'tourId, museumId')).toEqual([{ tourId: 4, museumId: 1 }])
  // Checks for one row among others, as Coin is still a favourite.
  expect(await rowsOf('FavoritesExhibits', 'exhibitId, museumId, language')).toContainEqual({
    exhibitId: 1,
    museumId: 1,
    language: 'en',
  })
})

test('a removal that fails says so, and offers no undo', async () => {
  const { removals, tab, birds } = await openFavourites()
  // Without its table the write truly fails, with no mock in between.
  await write({ sql: 'DROP TABLE FavoritesTours' })
  await tab.deleteFavoriteTour(birds)
  expect(toasts.current?.text).toBe(S.oupsSomethingWentWrong)
  // `remove` sets the offer only after `setFavourite` has answered with a true value.
  expect(removals.undoable).toBeNull()
})
