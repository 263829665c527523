/*
 * Checks what the content queries of `db` answer for one open museum, against rows laid in the
 * test database beforehand. A hook sets that museum up before each test, and single tests add the
 * photos, rooms, tours or change records they need. The answers depend on the selection given to
 * `freshApp`, since the queries take much of their scope from there rather than from arguments.
 * Rows in another language, age category, tour or museum stand beside the wanted ones, so a query
 * that loses a condition gives a wrong name, order or count.
 */
import { beforeEach, describe, expect, test } from 'vitest'
import { selection } from '../../../storage/selection'
import { freshApp } from '../../../testing/freshApp'
import { put, rowsOf } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider

/**
 * Museum 7 with an owl (12) in the first room and a fountain (13) outdoors, and museum 8 with a copy of the
 * owl's code. Tour 4 goes from the fountain to the owl.
 */
async function openMuseum(access: 'Public' | 'Private' = 'Public') {
  await freshApp({ mobileAccess: access, museum: '7', tour: '4', language: 'en', agecategoryid: '3' })
  // Private content lives in tables of its own, such as `PrivateExhibits`, so the same rows serve
  // both kinds of access.
  const twin = access === 'Public' ? '' : 'Private'
  await put(
    `${twin}Exhibits`,
    {
      id: 12,
      museumId: 7,
      code: 'A1',
      name: 'owl',
      latitude: 38,
      longitude: 23.5,
      accuracy: 2,
      floorId: 0,
      rowindex: 1,
    },
    {
      id: 13,
      museumId: 7,
      code: 'A2',
      latitude: 38.1,
      longitude: 23.5,
      rowindex: 2,
      qrCustom: 'q',
      nfc: 'n',
    },
    { id: 14, museumId: 8, code: 'A1', qrCustom: 'q', nfc: 'other' },
  )
  const text = { museumId: 7, language: 'en', visitorAgeCategoriesId: 3 }
  // With the selection en and age category 3 only 120 and 130 match: 118 fails by language, 119 by
  // age category. The code `own` on 120 differs from the exhibit's `A1` to show which table a code
  // is read from.
  await put(
    `${twin}EDescriptions`,
    { ...text, id: 118, exhibitId: 12, name: 'Eule', language: 'de' },
    { ...text, id: 119, exhibitId: 12, name: 'The wise owl', visitorAgeCategoriesId: 1 },
    { ...text, id: 120, exhibitId: 12, name: 'Owl', code: 'own' },
    { ...text, id: 130, exhibitId: 13, name: 'Fountain' },
  )
  // The German row puts the owl at 0, ahead of the fountain. A query that ignores the language
  // would therefore list the owl first and count three stops instead of two.
  await put(
    `${twin}TourExhibits`,
    { toursId: 4, exhibitsId: 12, rowindex: 0, language: 'de' },
    { toursId: 4, exhibitsId: 13, rowindex: 1, language: 'en' },
    { toursId: 4, exhibitsId: 12, rowindex: 2, language: 'en' },
  )
}

const names = (exhibits: readonly { name: string | null }[]) => exhibits.map(({ name }) => name)

beforeEach(() => openMuseum())

describe.each(['Public', 'Private'] as const)('with %s content', access => {
  // The hook of the whole file runs first with public content, then this one opens the museum
  // again with the access under test.
  beforeEach(() => openMuseum(access))

  test('lists stand in the order of the museum or the tour, in the open language', async () => {
    expect(names(await db.getExhibitsFromEdesc())).toEqual(['Owl', 'Fountain'])
    expect(names(await db.getListOfTourExhibitsIds())).toEqual(['Fountain', 'Owl'])
    expect(names(await db.getExhibitsFromEdescOfCityTour('4'))).toEqual(['Fountain', 'Owl'])
    expect(await db.checkIfEDescriptionsAreEmpty()).toBe(1)
    // The owl's place is the `rowindex` 2 of its English row, not 0 of the German one, and it
    // comes back as text.
    expect([await db.getAmountOfTourExhibit('4'), await db.getRowOfTourExhibit('12', '4')]).toEqual([2, '2'])
  })

  test('the visitor marks what was seen', async () => {
    await db.setExhibitAsSeen(12)
    expect([await db.getIfExhibitHasBeenSeen('12'), await db.getIfExhibitHasBeenSeen(13)]).toEqual([
      true,
      false,
    ])
    // The question whether to keep the seen marks is asked for public museums only.
    expect(await db.checkIfMarkedExhibits()).toBe(access === 'Public')
    await db.setExhibitsNotMarked()
    // Clearing the marks affects public content only, so in a private museum the owl is still
    // seen.
    expect(await db.getIfExhibitHasBeenSeen(12)).toBe(access === 'Private')
  })
})

test('a description has its own id and text, and the place and code of its exhibit', async () => {
  // Numbers come back as text, with 38 read as `38.0`. The id is that of the description, 120, and
  // not the exhibit's 12.
  expect(await db.getExhibitDescription(12)).toMatchObject({
    id: '120',
    name: 'Owl',
    latitude: '38.0',
    accuracy: '2.0',
    code: 'A1',
  })
})

test('exhibits that beacons announce come in the order of the announcement', async () => {
  // The museum's own order would put the owl first. The id 99 belongs to no exhibit and is left
  // out without an error.
  expect(names(await db.getIncomingExhibitsDescByMuseumId(7, ['13', '99', '12']))).toEqual([
    'Fountain',
    'Owl',
  ])
})

test('the exhibits that beacons have announced last are listed as the museum or the tour has them', async () => {
  // An exhibit that stands first in another tour.
  await put('TourExhibits', { toursId: 5, exhibitsId: 12, rowindex: 0, language: 'en' })
  await db.replaceBeaconExhibits([12])
  // Replaces the list of the call before. Ids may be numbers or text, may repeat and may be
  // unknown, yet the owl is listed once and 99 not at all.
  await db.replaceBeaconExhibits(['12', 13, '99', '12'])
  expect(names(await db.getAllBeaconExhibitFromEDesc())).toEqual(['Fountain', 'Owl'])
  for (const tour of ['0', '']) {
    await selection.set({ tour: tour })
    expect(names(await db.getAllBeaconExhibitFromEDesc())).toEqual(['Owl', 'Fountain'])
  }
  await db.replaceBeaconExhibits([13])
  expect(await rowsOf('BeaconExhibits', 'exhibitId')).toEqual([{ exhibitId: 13 }])
})

test('a code opens an exhibit of the open museum only', async () => {
  // Exhibit 14 of museum 8 has the custom code `q` too, so the answer 13 depends on the condition
  // on the open museum.
  const found = [db.getExhibitId('13'), db.getExhibitIdByCustomCode('q'), db.getExhibitIdByCustomNFC('n')]
  expect(await Promise.all(found)).toEqual([13, 13, 13])
  const strange = [
    db.getExhibitId('14'),
    db.getExhibitIdByCustomNFC('other'),
    db.getExhibitIdByCustomCode(''),
  ]
  expect(await Promise.all(strange)).toEqual([null, null, null])
})

test('an exhibit page finds photos, captions, recordings and the room', async () => {
  // The ids run against `rowindex`, so `a.jpg` comes first only if the photos are sorted by
  // `rowindex`.
  await put(
    'Ephotos',
    { id: 1, exhibitId: 12, path: 'b.jpg', rowindex: 2 },
    { id: 2, exhibitId: 12, path: 'a.jpg', rowindex: 1 },
  )
  await put(
    'EPCaptions',
    { exhibitPhotoId: 1, language: 'de', caption: 'Von hinten' },
    { exhibitPhotoId: 1, language: 'en', caption: 'From behind' },
  )
  await put(
    'EAudios',
    { exhibitDescriptionId: 120, path: 'owl.en.mp3' },
    { exhibitDescriptionId: 118, path: 'owl.de.mp3' },
  )
  // A room has one row per language, and `RoomExhibits.roomId` refers to the `id` of such a row (4
  // or 5), not to the shared `roomId` 50. The exhibit is linked to both rows, and the language
  // picks `Birds`.
  await put(
    'Rooms',
    { id: 4, roomId: 50, museumId: 7, language: 'de', name: 'Vögel' },
    { id: 5, roomId: 50, museumId: 7, language: 'en', name: 'Birds' },
  )
  await put('RoomExhibits', { exhibitId: 12, roomId: 4 }, { exhibitId: 12, roomId: 5 })

  expect((await db.getPhotosPathByExhibitId(12)).map(({ path }) => path)).toEqual(['a.jpg', 'b.jpg'])
  expect(await db.getPhotoByExhibitId(13)).toBeNull()
  expect(await db.getPhotoPathByExhibitIdForShare(13)).toBeNull()
  expect([await db.getCaptionOfExhibit('b.jpg'), await db.getCaptionOfExhibit('a.jpg')]).toEqual([
    'From behind',
    null,
  ])
  expect(await db.getAudiosPathByExhibitId('120')).toMatchObject([{ path: 'owl.en.mp3' }])
  expect([await db.getRoomOfExhibit(12), await db.getRoomOfExhibit(13)]).toEqual(['Birds', null])
})

test.each([
  ['the text of no exhibit', () => db.getExhibitDescription(99)],
  ['the place of an exhibit that is not in the tour', () => db.getRowOfTourExhibit(99, 4)],
])('%s is a failure', async (_name, read) => {
  await expect(read()).rejects.toThrow(RangeError)
})

describe('tours', () => {
  beforeEach(async () => {
    const text = { tourId: 4, museumId: 7, agecategoryId: 3 }
    await put('Tours', { id: 4, museumId: 7, rating: 4, countOfRatings: 12 }, { id: 5, museumId: 7 })
    await put(
      'TDescriptions',
      { ...text, id: 40, name: 'Birds', language: 'en' },
      { ...text, id: 41, name: 'Vögel', language: 'de' },
      { ...text, id: 42, name: 'Birds for children', language: 'en', agecategoryId: 1 },
    )
    // The children's recording is English like the wanted one, so only the age category of its
    // description, 42, keeps it out of the answer.
    await put(
      'TourAudios',
      { tourDescriptionId: 41, tourId: 4, path: 'de.mp3', language: 'de' },
      { tourDescriptionId: 40, tourId: 4, path: 'en.mp3', language: 'en' },
      { tourDescriptionId: 42, tourId: 4, path: 'children.mp3', language: 'en' },
    )
  })

  test('have their texts and ratings', async () => {
    expect(await db.getAllTours()).toMatchObject([{ id: '40', name: 'Birds' }])
    const unrated = { rating: 0, countOfRatings: 0 }
    // Tour 5 has a row without ratings and tour 6 has no row at all. The left join keeps both, and
    // their missing values become 0.
    expect(Object.fromEntries(await db.getTourMarks([4, 5, 6]))).toMatchObject({
      4: { rating: 4, countOfRatings: 12 },
      5: unrated,
      6: unrated,
    })
  })

  test('have recordings in the open language and age category', async () => {
    const recordings = await Promise.all([40, 41, 42].map(db.getAudiosPathByTourId))
    expect(recordings).toMatchObject([[{ path: 'en.mp3' }], [], []])
    // Recordings in the open language sort first, then the lower id decides, so `en.mp3` wins over
    // `de.mp3` and `children.mp3`. Tour 5 has no recording, which gives null.
    expect([await db.getAudioPathCityTour('4'), await db.getAudioPathCityTour('5')]).toEqual(['en.mp3', null])
  })

  test('a city tour finds its recordings through its bare description, also after the update of a museum', async () => {
    await put('TourAudios', { tourId: 9, path: 'walk.mp3' })
    expect(await db.getFilesOfMuseum(70)).toEqual([])
    // The new row gets the id -2 - 9 = -11, which the server's 43 can't meet. It ties tour 9 to
    // museum 70, and only then is `walk.mp3` found.
    await db.createTourDescForCityTour('9', '70')
    // The next id that the server gives out must not replace that row.
    await db.applyChanges('TDescriptions', [{ id: 43, tourId: 5, museumId: 7 }])
    expect(await db.getFilesOfMuseum(70)).toEqual(['walk.mp3'])
  })
})

test('an exhibit without a position or a place in the tour stays in the lists, with the others', async () => {
  const text = { museumId: 7, language: 'en', visitorAgeCategoriesId: 3 }
  await db.applyChanges('Exhibits', [{ id: 15, museumId: 7 }])
  await db.applyChanges('EDescriptions', [{ ...text, id: 150, exhibitId: 15, name: 'Echo' }])
  await db.applyChanges('TourExhibits', [{ id: 9, toursId: 4, exhibitsId: 15, language: 'en' }])
  for (const list of [await db.getExhibitsFromEdesc(), await db.getListOfTourExhibitsIds()]) {
    // Sorting the names leaves open where an exhibit without a `rowindex` stands; what counts is
    // that it isn't dropped.
    expect(names(list).sort()).toEqual(['Echo', 'Fountain', 'Owl'])
  }
  expect(await db.getIncomingExhibitsDescByMuseumId(7, [12, 13, 15])).toHaveLength(3)
  expect(await db.getAllExhibitsByMuseumId(7)).toMatchObject([{}, {}, { latitude: null, rowindex: null }])
})

test('the code "null" finds no exhibit that has no code', async () => {
  await db.applyChanges('Exhibits', [{ id: 15, museumId: 7, code: 'null' }])
  expect(await db.getExhibitIdByCustomCode('null')).toBeNull()
  expect(await db.getExhibitIdByCustomNFC('null')).toBeNull()
})
