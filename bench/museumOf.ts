/*
 * Generates the rows of a museum whose size the caller picks. Exhibits, their texts, audios,
 * photos, captions and links to rooms and tours grow with that number, while the 10 tours and 20
 * rooms stay as they are. That makes 31.5 rows per exhibit and 250 besides: 40 exhibits give 1,510
 * rows, 400 give 12,850. Rows are tied together by arithmetic on their ids, not by lookups.
 */
import type { ChangedTable } from '../src/local_database/changes'
import type { JsonObject } from '../src/models/readings'

const languages = ['en', 'gr', 'de']
const ages = [1, 2, 3]

/**
 * The change lists of a first download, in three languages and for three age categories. 400 exhibits make about
 * 12,000 rows.
 */
export function museumOf(exhibits: number, updatedAt: string | number): [ChangedTable, JsonObject[]][] {
  // The same for each row of each table, so a single `updatedAt` dates the whole museum, and no
  // row counts as deleted.
  const common = { museumId: 7, createdAt: '2024-05-01T10:00:00.000Z', updatedAt, deletedAt: null }
  const some = (count: number, make: (id: number) => JsonObject) =>
    Array.from({ length: count }, (_, place) => ({ id: place + 1, ...make(place + 1), ...common }))
  /** `count` items with a row for each language; `perText` makes one for each language and age category. */
  const perLanguage = (count: number, make: (of: number) => JsonObject) =>
    some(count * languages.length, id => ({
      language: languages[id % languages.length],
      ...make(Math.ceil(id / languages.length)),
    }))
  // Dividing the id by nine and rounding up gives the thing, and the remainders pick language and
  // age category. Id 14 is thing 2, in 'de' (14 % 3 = 2), for age category 2 (4 % 3 = 1, the
  // second entry).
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
      some(exhibits, id => ({
        code: `A${id}`,
        latitude: 40.5 + id / 10_000,
        longitude: 22.9 + id / 20_000,
        floorId: 1,
        beaconId: id,
        rowindex: id,
      })),
    ],
    [
      'EDescriptions',
      perText(exhibits, exhibitId => ({ exhibitId, name: `Painting ${exhibitId}`, description })),
    ],
    [
      'EPCaptions',
      perLanguage(exhibits * 2, exhibitPhotoId => ({ exhibitPhotoId, caption: 'The harbour at dawn' })),
    ],
    ['EAudios', perText(exhibits, exhibitId => ({ exhibitId, type: 'audio/mpeg' })).map(withPath('mp3'))],
    [
      'Ephotos',
      some(exhibits * 2, id => ({ exhibitId: Math.ceil(id / 2), rowindex: id % 2 })).map(withPath('jpg')),
    ],
    ['Tours', some(10, id => ({ code: `T${id}`, rating: 4.5, countOfRatings: 12, estimatedtime: '60' }))],
    ['Rooms', perLanguage(20, roomId => ({ roomId, name: `Room ${roomId}` }))],
    ['RoomExhibits', perLanguage(exhibits, exhibitId => ({ exhibitId, roomId: (exhibitId % 20) + 1 }))],
    [
      'TourExhibits',
      perLanguage(exhibits / 2, place => ({ toursId: (place % 10) + 1, exhibitsId: place, rowindex: place })),
    ],
    ['TDescriptions', perText(10, tourId => ({ tourId, name: `Tour ${tourId}`, description }))],
    ['TourAudios', perText(10, tourId => ({ tourId, type: 'audio/mpeg' })).map(withPath('mp3'))],
  ]
}

/**
 * The row's own id also serves as `exhibitDescriptionId`. This fits 'EAudios' because
 * 'EDescriptions' comes from `perText` with the same count: row 14 of both has the same exhibit,
 * language and age category. Changing the order or count of one alone would break that match.
 */
function withPath(ending: string) {
  return (record: JsonObject) => ({
    ...record,
    exhibitDescriptionId: record.id,
    path: `${record.id}.${ending}`,
  })
}
