/*
 * Generates a museum's rows in memory, table by table. The row makers build on each other: `some`
 * numbers rows from 1 and adds the shared columns, while `perLanguage` and `perText` ask it for
 * three and nine rows per thing. Ids restart in each table and tables refer to each other by these
 * computed numbers, so a changed count or formula has to fit the tables that point to it.
 */
import type { ChangedTable } from '../src/local_database/changes'
import type { JsonObject } from '../src/models/readings'

const languages = ['en', 'gr', 'de']
const ages = [1, 2, 3]

/**
 * The change lists of a first download: 400 exhibits in three languages and for three age categories, some
 * 12,000 rows.
 */
export function largeMuseum(updatedAt: string | number): [ChangedTable, JsonObject[]][] {
  // Spread last into each row, so these values win over any of the same name from `make`.
  const common = { museumId: 7, createdAt: '2024-05-01T10:00:00.000Z', updatedAt, deletedAt: null }
  const some = (count: number, make: (id: number) => JsonObject) =>
    Array.from({ length: count }, (_, place) => ({ id: place + 1, ...make(place + 1), ...common }))
  /** One for each language of each of so many things, and for each age category. */
  const perLanguage = (count: number, make: (of: number) => JsonObject) =>
    some(count * languages.length, id => ({
      language: languages[id % languages.length],
      ...make(Math.ceil(id / languages.length)),
    }))
  // The language changes with each id and the age category with each third one, so nine ids in a
  // row cover all nine pairs. Ids 1 to 9 belong to thing 1: id 1 is 'gr' for age category 1, id 3
  // is 'en' for 2, and id 9 is 'en' for 1.
  const perText = (count: number, make: (of: number) => JsonObject) =>
    some(count * languages.length * ages.length, id => ({
      language: languages[id % languages.length],
      visitorAgeCategoriesId: ages[Math.floor(id / languages.length) % ages.length],
      agecategoryId: ages[Math.floor(id / languages.length) % ages.length],
      ...make(Math.ceil(id / languages.length / ages.length)),
    }))
  const description = 'The harbour at dawn, seen from the northern wall, in oil on oak. '.repeat(8)
  return [
    [
      'Exhibits',
      some(400, id => ({
        code: `A${id}`,
        latitude: 40.5 + id / 10_000,
        longitude: 22.9 + id / 20_000,
        floorId: 1,
        beaconId: id,
        rowindex: id,
      })),
    ],
    ['EDescriptions', perText(400, exhibitId => ({ exhibitId, name: `Painting ${exhibitId}`, description }))],
    ['EPCaptions', perLanguage(800, exhibitPhotoId => ({ exhibitPhotoId, caption: 'The harbour at dawn' }))],
    ['EAudios', perText(400, exhibitId => ({ exhibitId, type: 'audio/mpeg' })).map(withPath('mp3'))],
    ['Ephotos', some(800, id => ({ exhibitId: Math.ceil(id / 2), rowindex: id % 2 })).map(withPath('jpg'))],
    ['Tours', some(10, id => ({ code: `T${id}`, rating: 4.5, countOfRatings: 12, estimatedtime: '60' }))],
    ['Rooms', perLanguage(20, roomId => ({ roomId, name: `Room ${roomId}` }))],
    ['RoomExhibits', perLanguage(400, exhibitId => ({ exhibitId, roomId: (exhibitId % 20) + 1 }))],
    [
      'TourExhibits',
      perLanguage(200, place => ({ toursId: (place % 10) + 1, exhibitsId: place, rowindex: place })),
    ],
    ['TDescriptions', perText(10, tourId => ({ tourId, name: `Tour ${tourId}`, description }))],
    ['TourAudios', perText(10, tourId => ({ tourId, type: 'audio/mpeg' })).map(withPath('mp3'))],
  ]
}

/**
 * Runs on finished rows, because it needs their ids: row 5 gets the path "5.mp3" or "5.jpg".
 */
function withPath(ending: string) {
  return (record: JsonObject) => ({
    ...record,
    exhibitDescriptionId: record.id,
    path: `${record.id}.${ending}`,
  })
}
