/*
 * Tests what the database keeps for the visitor through the public operations of `SQLiteProvider`:
 * favourites, suggestions, the register of synced museums and the queue of events. Each test
 * starts from a fresh app in which museum 7 is open in English for age category 3. Expected
 * results depend on that selection, so rows for other museums, languages or ages are put beside
 * the matching ones to show that they are left out.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { SyncedMuseum } from '../../../models/museums/SyncedMuseum'
import { selection } from '../../../storage/selection'
import { freshApp } from '../../../testing/freshApp'
import { put, rowsOf } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider
const open = { mobileAccess: 'Public', museum: '7', language: 'en', agecategoryid: '3' }

beforeEach(async () => {
  await freshApp(open)
})

describe('favourites', () => {
  test.each([
    [
      'exhibit',
      () => db.createFavExhibit('en', '7', '12'),
      () => db.deleteFavExhibit(12),
      () => db.isFavorite('12'),
    ],
    ['tour', () => db.createFavTour('12', '7'), () => db.deleteFavTour(12), () => db.isFavoriteTour('12')],
    ['museum', () => db.createFavMuseum('12'), () => db.deleteFavMuseum(12), () => db.isFavoriteMuseum('12')],
  ])('an %s is added once, however often it is asked for', async (_kind, add, remove, isFavourite) => {
    // Both calls start before either has finished, so a check made apart from the insert could let
    // two rows in.
    const ids = await Promise.all([add(), add()])
    expect(ids.filter(id => id !== null)).toHaveLength(1)
    expect(await isFavourite()).toBe(true)
    await remove()
    expect(await isFavourite()).toBe(false)
    // A favourite that is added again gets a new id, not that of the removed row.
    expect(await add()).not.toBe(ids.find(id => id !== null))
  })

  test('a museum is named in the asked language, else in English, else in any', async () => {
    // Asked for in German, museum 1 has the language itself, 2 falls back to English and 3, with
    // neither, to French. Museum 4 has a German name but is no favourite, so it must be missing.
    const names = { 1: ['de', 'en'], 2: ['en', 'fr'], 3: ['fr', 'ru'], 4: ['de'] }
    for (const [museumId, languages] of Object.entries(names)) {
      await put('Museums', { id: Number(museumId), rating: 4 })
      for (const language of languages) {
        await put('MuseumDescriptions', { museumId, language, name: `${museumId} ${language}` })
      }
      if (museumId !== '4') await db.createFavMuseum(museumId)
    }
    const museums = await db.getAllFavMuseums('de')
    expect(museums.map(({ name, rating }) => [name, rating])).toEqual([
      ['1 de', '4.0'],
      ['2 en', '4.0'],
      ['3 fr', '4.0'],
    ])
  })

  test('the open museum shows its own favourites, in the open language and age category', async () => {
    await put('Exhibits', { id: 12, latitude: 38 }, { id: 13 })
    const text = { museumId: 7, language: 'en', visitorAgeCategoriesId: 3 }
    // Only the first row fits: the second has another language, the third another age category,
    // and the fourth describes an exhibit that is no favourite.
    await put(
      'EDescriptions',
      { ...text, id: 1, exhibitId: 12, name: 'Owl' },
      { ...text, id: 2, exhibitId: 12, language: 'de' },
      { ...text, id: 3, exhibitId: 12, visitorAgeCategoriesId: 1 },
      { ...text, id: 4, exhibitId: 13, name: 'No favourite' },
    )
    const tour = { tourId: 4, museumId: 7, language: 'en', agecategoryId: 3 }
    await put(
      'TDescriptions',
      { ...tour, id: 5, name: 'Birds' },
      { ...tour, id: 6, language: 'de' },
      { ...tour, id: 7, agecategoryId: 1 },
    )
    // The favourite is made in German but must show up in English: the open language decides, not
    // the one stored with it.
    await db.createFavExhibit('de', '7', '12')
    await db.createFavTour('4', '7')
    expect(await db.getAllFavExhibitsByMuseumId()).toMatchObject([
      { exhibitId: '12', name: 'Owl', latitude: '38.0' },
    ])
    expect(await db.getAllFavToursByMuseumId()).toMatchObject([{ tourId: '4', name: 'Birds' }])
  })

  test('a city tour keeps its own texts', async () => {
    // An ordinary favourite tour, which the list of city tours must leave out.
    await db.createFavTour('1', '7')
    await db.createFavCityTour('2', '70', 'The "old" town', 'a.jpg', '8', '60', null, null, '4.0')
    expect(await db.getAllFavCityTours()).toMatchObject([
      { tourId: '2', museumId: '70', tourName: "The 'old' town", path: 'a.jpg', description: null },
    ])
  })
})

test('suggestions are stored for what the open museum has, and replaced by their kind', async () => {
  await put(
    'EDescriptions',
    { exhibitId: 12, museumId: 7 },
    { exhibitId: 13, museumId: 7 },
    { exhibitId: 14, museumId: 8 },
  )
  await put('TDescriptions', { tourId: 12, museumId: 7 })
  // The two forms of 12 give one row, and 14 is dropped because only museum 8 describes it.
  await db.replaceExhibitSuggestions([12, '12', 14])
  // The tour has the same number as the exhibit, to show that replacing or deleting one kind
  // leaves the other alone.
  await db.replaceTourSuggestions(['12'])
  expect(await db.getSuggestionsExhibits()).toEqual([{ exhibitOrTourId: 12 }])
  await db.replaceExhibitSuggestions([13, '14'])
  expect(await db.getSuggestionsExhibits()).toEqual([{ exhibitOrTourId: 13 }])
  await db.deleteOneExhibitSuggestion('13')
  expect(await rowsOf('Suggestions', 'exhibitOrTourId, type')).toEqual([
    { exhibitOrTourId: 12, type: 'tour' },
  ])
  await db.deleteSuggestions()
  expect(await db.getSuggestionsTours()).toEqual([])
})

test('the register tells when, in which languages and for whom a museum is on the device', async () => {
  const museum = { name: 'Sea Roads', museumId: '7', language: 'en', ageCategory: '3' }
  // Museum 7 is registered for two pairs, English with age 3 and `gr` with age 1. The last of
  // these four calls repeats the first pair with a later time and must take its place.
  await db.replaceMuseumAtSynced(new SyncedMuseum({ ...museum, lastSync: '2026-05-01 10:00:00' }))
  await db.replaceMuseumAtSynced(
    new SyncedMuseum({ ...museum, language: 'gr', ageCategory: '1', lastSync: '2026' }),
  )
  const cityTour = new SyncedMuseum({ ...museum, museumId: '70', name: 'Harbour', isCityTour: 'cityTour' })
  await db.replaceMuseumAtSynced(cityTour)
  await db.replaceMuseumAtSynced(new SyncedMuseum({ ...museum, lastSync: '2026-05-02 10:00:00' }))

  const lastSyncs = await Promise.all([
    db.isSyncedMuseum('7', 'en', '3'),
    db.isSyncedMuseum(7, 'en', '1'),
    db.isSyncedMuseum('70', 'en', '3'),
  ])
  // The empty string means that the museum is on the device, but not in this language for this
  // age; null means that it is not there as a museum, since 70 is so far only a city tour.
  expect(lastSyncs).toEqual(['2026-05-02 10:00:00', '', null])
  expect(await db.selectSaved_Languages_And_AgeCategories(7)).toEqual(expect.arrayContaining(['en', 'gr']))
  expect(await db.getAgesByLanguage('gr')).toEqual([1])
  // The ages are those of the open museum, so another one has to be opened to ask about 70.
  await selection.set({ museum: '70' })
  expect(await db.getAgesByLanguage('en'), 'of a city tour').toEqual([])
  expect(await db.getDistinctSyncedMuseums()).toEqual([
    { museumId: 7, name: 'Sea Roads' },
    { museumId: 70, name: 'Harbour' },
  ])
  expect(await db.getAllCityTours()).toMatchObject([{ museumId: '70' }])
  await db.deleteMuseumRows(7)
  // The museum with the id of the city tour comes to the device too.
  for (const lastSync of ['2026-05-03', '2026-05-04']) {
    // The second sync replaces the first, while the city tour's row with the same id stays beside
    // it. That leaves two rows in the register, and the museum's name is listed instead of the
    // tour's.
    await db.replaceMuseumAtSynced(new SyncedMuseum({ ...museum, museumId: '70', lastSync }))
  }
  expect(await db.isSyncedMuseum(70, 'en', 3)).toBe('2026-05-04')
  expect(await db.getDistinctSyncedMuseums()).toEqual([{ museumId: 70, name: 'Sea Roads' }])
  expect([await db.getAllCityTours(), await rowsOf('SyncedMuseums')]).toMatchObject([[{}], [{}, {}]])
})

describe('the queue of events', () => {
  const message = (name: string, timestamp: number | string) => ({ thingID: 'q', data: { timestamp, name } })
  const week = 7 * 24 * 60 * 60 * 1000

  test('gives the oldest message whole, and drops one that cannot be read', async () => {
    // The bare apostrophe inside the value turns into a quote on reading and breaks the JSON. This
    // row is the oldest, so it has to be dropped before the next message can be given.
    await put('OfflineMorvikData', { data: "{'thingID':'O'Neill'}" })
    await db.createOfflineData(message('O\'Neill\'s "bar"', 5))
    await db.createOfflineData(message('second', 6))
    const [oldest] = (await db.getOfflineData()) ?? []
    // Exchanging the apostrophes for quotes gives back the JSON; those inside the value survive as
    // Unicode escapes.
    expect(JSON.parse(oldest!.data.replaceAll("'", '"'))).toEqual(message('O\'Neill\'s "bar"', 5))
    await db.deleteSentOfflineData(oldest!.id)
    expect((await db.getOfflineData())?.[0].data).toContain('second')
  })

  // The ages lie one second to either side of the limit. Past it the new message goes too, because
  // the first one decides for the whole queue.
  test.each([
    ['a week old', week - 1000, 2],
    ['older', week + 1000, 0],
  ])('with a first message %s', async (_name, age, kept) => {
    await db.createOfflineData(message('first', String(Date.now() - age)))
    await db.createOfflineData(message('new', Date.now()))
    await db.checkOfflineDataIfAreTooOld()
    expect(await rowsOf('OfflineMorvikData')).toHaveLength(kept)
  })

  test('is as old as its first message that has a timestamp', async () => {
    // Without a timestamp this message can't tell the queue's age, so the next one does, and both
    // are deleted.
    await db.createOfflineData({ thingID: 'q', data: {} })
    await db.createOfflineData(message('old', Date.now() - week - 1000))
    await db.checkOfflineDataIfAreTooOld()
    expect(await rowsOf('OfflineMorvikData')).toEqual([])
  })
})
