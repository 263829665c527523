/*
 * Exercises the page's state against a test database and a test server, without rendering
 * components. Each test starts from a fresh app, and all but the last go through `openFavourites`,
 * which logs in, loads the catalogue and stores one museum and one city tour. Work that goes on in
 * the background is awaited with `vi.waitFor`.
 */
import { expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { descriptionOfFavourite } from '../../services/favouriteCityTours'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import { ratingText } from '../../shared/texts/ratingText'
import { selection } from '../../storage/selection'
import { freshApp } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { server } from '../../testing/server'
import { downloads } from '../../transfer/downloads'
import { isSaved } from '../../transfer/mediaFiles'
import { pictureDownload } from '../../transfer/pictures'
import { FavoritesFragmentListViewWidget } from './FavoritesFragmentListViewWidget'

const { db } = SQLiteProvider
const photo = 'harbour.jpg'

/** The page with a favourite museum, whose age categories are not known, and a favourite city tour. */
async function openFavourites() {
  // Reset before the catalogue is loaded, so that nothing an earlier test left on the server gets
  // into it.
  server.state.reset()
  const phone = await freshApp({ staticAgecategoryid: '3' })
  await HttpRequests.login('guest', '12345')
  await HttpRequests.getAllLanguages()
  await HttpRequests.getLanguagesMuseums()
  await HttpRequests.getAllMuseumDescriptions()
  await HttpRequests.getAllMuseums()
  await db.createFavMuseum(1)
  await db.createFavCityTour(2, 1_000_002, 'Old town', photo, '2', '60', 'A. Walker', 'Lanes', '4.512')
  // The photo is saved beforehand, or finding it absent after the removal would prove nothing.
  await downloads.fetch(pictureDownload(photo, 'normal'))
  const state = new FavoritesFragmentListViewWidget(stack.reset('favourites'), { isCityTours: false })
  // The lists are undefined until this resolves, so the first entries can be picked only
  // afterwards.
  await state.initState()
  return { phone, state, museum: state.favMuseums![0], tour: state.favCityTours![0] }
}

test('an undo brings a city tour back as it was, with its photo', async () => {
  const { state, tour } = await openFavourites()
  await state.deleteFavoriteCityTour(tour)
  expect([state.favCityTours, await isSaved(photo)]).toEqual([[], false])

  await state.removals.undo()
  // The undo stores the tour anew, so its `id` may differ while all else must be equal.
  expect(state.favCityTours).toEqual([{ ...tour, id: expect.any(String) }])
  // The undo may resolve before the photo has been fetched again, hence the polling.
  await vi.waitFor(async () => expect(await isSaved(photo)).toBe(true))
  // The last value stored for the tour, '4.512', holds both figures: a rating of 4.5 and a count
  // of 12.
  const { rating, countOfRatings } = descriptionOfFavourite(tour)
  expect(ratingText(rating, countOfRatings)).toBe('4.5 (12)')
})

test('offline a city tour goes without an undo, and the offer for a museum stays', async () => {
  const { phone, state, museum, tour } = await openFavourites()
  phone.connect('none')
  // The museum's removal sets the offer. The tour's removal is done as well, but `canBeUndone`
  // answers no without a connection, so the undo below brings back the museum and not the tour.
  await state.deleteFavoriteMuseum(museum)
  await state.deleteFavoriteCityTour(tour)
  expect(state.favMuseums).toEqual([])
  await state.removals.undo()
  expect([state.favMuseums, state.favCityTours]).toEqual([[museum], []])
})

test('whoever comes back from a museum that is no longer a favourite finds it gone', async () => {
  const { state, museum } = await openFavourites()
  const page = stack.push('museum')
  // Written past the state, so that only the page's return to the front can bring the list up to
  // date.
  await db.deleteFavMuseum(museum.id)
  page.close()
  await vi.waitFor(() => expect(state.favMuseums).toEqual([]))
})

test('a museum without age categories is refused, and nothing stays selected', async () => {
  const { state, museum } = await openFavourites()
  state.onTapMuseum(museum)
  await vi.waitFor(() => expect(toasts.current?.text).toBe(S.oupsSomethingWentWrong))
  await vi.waitFor(() => expect([selection.museum, selection.museumName]).toEqual([null, null]))
  // No page was pushed for the refused museum.
  expect(openPages()).toEqual(['favourites'])
})

test('favourites that cannot be read end the waiting', async () => {
  await freshApp()
  // One failing query is enough, since the three are read together.
  vi.spyOn(db, 'getAllFavCityTours').mockRejectedValueOnce(new Error('The disk is gone'))
  const state = new FavoritesFragmentListViewWidget(stack.reset('favourites'), { isCityTours: false })
  await state.initState()
  expect(state.hasFailed).toBe(true)
})
