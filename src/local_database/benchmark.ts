/**
 * Prints what the operations cost above the engine itself, as the ratio of two times of the same run:
 * `sync`, applying a large museum's change lists, against inserting the same rows as they are;
 * `exhibits`, reading the museum's exhibit list as records, against the bare query.
 */
import type { JsonObject } from '../models/readings'
import type { SqlRow, SqlStatement } from '../platform/platform'
import type { ChangedTable } from './changes'
import { database, write } from './database'
import { SQLiteProvider } from './SQLiteProvider'
import { freshDatabase, rowsOf } from './testDatabase'

/**
 * An odd number of runs gives `syncs` and `inserts` one middle value each. The two lists of
 * reading times get 20 entries a run, so 300 in all.
 */
const runs = 15
const languages = ['en', 'gr', 'de']
const ages = [1, 2, 3]
/**
 * Museum 7 is the one that the made records belong to. English and age category 2 pick one of the
 * nine descriptions of each exhibit, so a measured read yields 400 rows.
 */
const selected = { mobileAccess: 'Public', museum: '7', language: 'en', agecategoryid: '2', tour: '0' }

/**
 * Made once, before any clock starts, and used again by each run.
 */
const museum = changeListsOfMuseum()
const syncs: number[] = []
const inserts: number[] = []
const lists: number[] = []
const queries: number[] = []
for (let run = 0; run < runs; run++) {
  // The connection opens at the first operation and upgrades the schema then. Asking for it here
  // keeps that out of the measured time.
  await freshDatabase(selected)
  await database()
  syncs.push(await timeOf(applyLists))
  // The stored rows are read back while they are still there. The second half of the run inserts
  // exactly these, so both sides end with the same rows.
  const rows = await Promise.all(museum.map(async ([table]) => insertOf(table, await rowsOf(table))))

  // One read is short, so each run takes twenty. The two kinds take turns, so that a slow spell of
  // the machine falls on both.
  for (let time = 0; time < 20; time++) {
    lists.push(await timeOf(() => SQLiteProvider.db.getExhibitsFromEdesc()))
    queries.push(await timeOf(queryExhibits))
  }

  await freshDatabase(selected)
  await database()
  // All eleven tables go into one transaction here, while `applyLists` has one for each table.
  // That difference is part of the `sync` ratio.
  inserts.push(await timeOf(() => write(...rows)))
}
// With medians of 300 ms and 200 ms this prints 1.50: half as much again as the plain inserts.
console.log(`sync ${(median(syncs) / median(inserts)).toFixed(2)}`)
console.log(`exhibits ${(median(lists) / median(queries)).toFixed(2)}`)

async function applyLists() {
  for (const [table, records] of museum) {
    // `applyChanges` does not reject for a record it can't read, but answers the failure. Without
    // the throw, a faulty list would store fewer rows and look faster.
    const [failure] = await SQLiteProvider.db.applyChanges(table, records)
    if (failure) throw failure
  }
}

/**
 * The rows are dropped as they come, with no record made of them. The values repeat `selected`,
 * and must change along with it.
 */
async function queryExhibits() {
  const connection = await database()
  await connection.query({
    sql: `SELECT e.map, e.accuracy, e.code, e.latitude, e.longitude, e.floorId, e.museumId,
        d.id, d.exhibitId, d.name, d.description
      FROM EDescriptions AS d JOIN Exhibits AS e ON e.id = d.exhibitId
      WHERE d.museumId = ? AND d.language = ? AND d.visitorAgeCategoriesId = ? ORDER BY e.rowindex`,
    values: ['7', 'en', '2'],
  })
}

/**
 * The first row names the columns for all, so the rows need the same columns in the same order,
 * and there must be at least one. Columns id and path give `(id,path) VALUES (?,?)`.
 */
function insertOf(table: string, rows: SqlRow[]): SqlStatement {
  const columns = Object.keys(rows[0])
  return {
    sql: `INSERT INTO ${table} (${columns}) VALUES (${columns.map(() => '?')})`,
    each: rows.map(row => Object.values(row)),
  }
}

/**
 * Milliseconds until the work has ended, not merely begun. A failure passes through and ends the
 * benchmark.
 */
async function timeOf(work: () => Promise<unknown>) {
  const start = performance.now()
  await work()
  return performance.now() - start
}

/**
 * Sorts the given list in place. The comparison is needed because a plain sort compares as text
 * and puts 10 before 9. Of 15 times it takes the eighth, of 300 the 151st.
 */
function median(times: number[]) {
  return times.sort((a, b) => a - b)[Math.floor(times.length / 2)]
}

/** 400 exhibits in three languages and for three age categories: some 12,000 rows. */
function changeListsOfMuseum(): [ChangedTable, JsonObject[]][] {
  const moment = '2024-05-01T10:00:00.000Z'
  const common = { museumId: 7, createdAt: moment, updatedAt: moment, deletedAt: null }
  // Ids count from 1. The common fields come last, so they win over what `make` gives, and their
  // null `deletedAt` makes every record one to store, not to delete.
  const some = (count: number, make: (id: number) => JsonObject) =>
    Array.from({ length: count }, (_, place) => ({ id: place + 1, ...make(place + 1), ...common }))
  /** One for each language of each of so many things, and for each age category. */
  const perLanguage = (count: number, make: (of: number) => JsonObject) =>
    some(count * languages.length, id => ({
      language: languages[id % languages.length],
      ...make(Math.ceil(id / languages.length)),
    }))
  // Nine ids in a row belong to one thing and cover each pair of language and age category once.
  // Ids 1 to 9 give thing 1: id 1 is Greek for age 1, id 3 English for age 2, id 9 English for age
  // 1. For 400 exhibits that makes 3,600 records.
  const perText = (count: number, make: (of: number) => JsonObject) =>
    some(count * languages.length * ages.length, id => ({
      language: languages[id % languages.length],
      visitorAgeCategoriesId: ages[Math.floor(id / languages.length) % ages.length],
      agecategoryId: ages[Math.floor(id / languages.length) % ages.length],
      ...make(Math.ceil(id / languages.length / ages.length)),
    }))
  // 520 characters, so that the texts have some weight in both measurements.
  const description = 'The harbour at dawn, seen from the northern wall, in oil on oak. '.repeat(8)
  return [
    [
      'Exhibits',
      some(400, id => ({
        code: `A${id}`,
        latitude: 40.5,
        longitude: 22.9,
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
 * The id makes each path unique in its table, as `12.mp3` for record 12. Where a museum may have a
 * path only once, a repeated one would leave its record unstored.
 */
function withPath(ending: string) {
  return (record: JsonObject) => ({
    ...record,
    exhibitDescriptionId: record.id,
    path: `${record.id}.${ending}`,
  })
}
