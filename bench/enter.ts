import { setImmediate } from 'node:timers/promises'
import { SQLiteProvider } from '../src/local_database/SQLiteProvider'
import { Museum } from '../src/models/museums/Museum'
import { stack } from '../src/navigation/stack'
import { enterMuseum } from '../src/screens/entrance/enterMuseum'
import { MuseumLoaderState } from '../src/screens/entrance/MuseumLoaderState'
import type { EntryHost } from '../src/screens/entrance/openMuseum'
import { changeLists } from '../src/services/content/museumChanges'
import { options } from '../src/storage/options'
import { put } from '../src/testing/testDatabase'
import { ratio, timeOf } from './ratio'
import { museum, startVisit, timeOfInserts } from './visit'

const { db } = SQLiteProvider

/** The first way into a large museum, from the tap to the open museum, against inserting its rows. */
export function enter() {
  const rows = new Map(museum)
  const text = JSON.stringify(
    Object.fromEntries(Object.entries(changeLists).map(([list, table]) => [list, rows.get(table) ?? []])),
  )
  const reply = new TextEncoder().encode(text)
  // The stand-in server answers at once. Files get a 404 a moment later: they are background downloads and not
  // measured.
  globalThis.fetch = async address => {
    const { pathname } = new URL(String(address))
    if (pathname.includes('/images/')) {
      await setImmediate()
      return new Response(null, { status: 404 })
    }
    return new Response(pathname.includes('/checkDates/') ? inPieces(reply) : '[]')
  }

  return ratio(15, async () => {
    await startVisit()
    await options.set({ ageCategory: '2' })
    await put('Languages', { id: 1, name: 'en' })
    await put('LanguagesMuseums', { id: 1, languageId: 1, museumId: 7 })
    await put('Ages', { id: 1, language: 'en', name: 'High school', agecategoryId: 2 })
    await put('AgesMuseums', { id: 1, ageCategoryId: 2, museumId: 7 })
    const record = Museum.fromJson({ id: 7, name: 'Museum' })
    const time = await timeOf(() => enterMuseum(host, record))
    if ((await db.isSyncedMuseum('7', 'en', '2')) === '') throw new Error('The museum did not open')
    return { time, bare: await timeOfInserts() }
  })
}

/** The body as a connection hands it over. Given the bytes themselves, a `Response` would first copy them. */
function inPieces(bytes: Uint8Array) {
  const pieceLength = 65_536
  return new ReadableStream({
    start(stream) {
      for (let place = 0; place < bytes.length; place += pieceLength) {
        stream.enqueue(bytes.subarray(place, place + pieceLength))
      }
      stream.close()
    },
  })
}

/** Stands in for the loading page's view: creates its state and calls `initState`. */
const host: EntryHost = {
  open(page) {
    const entry = stack.push(page)
    void new MuseumLoaderState(entry, {}).initState()
    return entry
  },
}
