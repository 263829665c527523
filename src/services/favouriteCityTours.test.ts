/*
 * Makes city tours favourites and takes them off again, checking row and photo apart because they
 * fare differently: the row is written or deleted at once, while the photo is fetched in the
 * background and goes only when no row names it any more.
 */
import { expect, test, vi } from 'vitest'
import { S } from '../localization/S'
import { freshApp } from '../testing/freshApp'
import { server } from '../testing/server'
import { rowsOf } from '../testing/testDatabase'
import { setFavouriteCityTour } from './favouriteCityTours'
import { HttpRequests } from './HttpRequests'
import { toasts } from './ToastMsg'

const photo = '/media/harbour.jpg'
const walk = {
  tourId: '2',
  museumId: '1000002',
  name: 'Walk',
  description: 'Past the old quay',
  path: 'harbour.jpg',
  author: 'A. Walker',
  exhibitsAmount: '2',
  estimatedtime: null,
  rating: '4.5',
  countOfRatings: '12',
}

async function signIn() {
  server.state.reset()
  const phone = await freshApp()
  await HttpRequests.login('guest', '12345')
  return phone
}

// The stored text is the average with one decimal and the count right behind it: 4 from 7 gives
// "4.0" and "7", so "4.07". The first three characters are read back as the average. With either
// number at zero there is no rating.
test.each([
  ['4.5', '12', '4.512'],
  [4, 7, '4.07'],
  [null, null, '0'],
  [0, 3, '0'],
  [4, 0, '0'],
])('a rating of %s from %s is stored as %s', async (rating, countOfRatings, stored) => {
  await signIn()
  await setFavouriteCityTour({ ...walk, path: null, rating, countOfRatings }, true)
  expect(await rowsOf('FavoritesTours', 'rating')).toEqual([{ rating: stored }])
})

test('a photo that two favourites share goes with the last of them', async () => {
  const { files } = await signIn()
  const subTour = { ...walk, tourId: '3' }
  for (const tour of [walk, subTour]) await setFavouriteCityTour(tour, true)
  await vi.waitFor(async () => expect(await files.exists(photo)).toBe(true))
  await setFavouriteCityTour(walk, false)
  // The row of subTour still names the same file.
  expect(await files.exists(photo)).toBe(true)
  await setFavouriteCityTour(subTour, false)
  expect(await files.exists(photo)).toBe(false)
})

test("the row goes even when its photo can't be deleted", async () => {
  const { files } = await signIn()
  await files.write(photo, new Uint8Array([1]))
  await setFavouriteCityTour(walk, true)
  // The row is deleted before the file, and a failure with the file is reported instead of thrown.
  vi.spyOn(files, 'delete').mockRejectedValue(new Error('Locked'))
  await setFavouriteCityTour(walk, false)
  expect(await rowsOf('FavoritesTours')).toEqual([])
})

test('without a connection the row is stored, and the photo follows later', async () => {
  const phone = await signIn()
  phone.connect('none')
  await setFavouriteCityTour(walk, true)
  expect(await rowsOf('FavoritesTours', 'tourName, author, description')).toEqual([
    { tourName: 'Walk', author: 'A. Walker', description: 'Past the old quay' },
  ])
  // The toast comes after the row is stored; the download keeps waiting until there is wifi.
  expect(toasts.current?.text).toBe(S.internetRequired)
  phone.connect('wifi')
  await vi.waitFor(async () => expect(await phone.files.exists(photo)).toBe(true))
})
