import { startServer } from '../server/main'
import { SQLiteProvider } from '../src/local_database/SQLiteProvider'
import { downloadOfOpenMuseum } from '../src/services/content/museumDownload'
import { downloadMuseumData } from '../src/services/content/updateMuseum'
import { HttpRequests } from '../src/services/HttpRequests'
import { selection } from '../src/storage/selection'
import { freshApp } from '../src/testing/freshApp'
import { inParallel } from '../src/transfer/inParallel'
import { ratio, timeOf } from './ratio'

const largeMuseum = 1

/**
 * Fetching the files of the large sample museum, against plain requests for the same files: a few at a time, which is
 * how a browser has them run.
 */
export async function download() {
  const server = await startServer({ port: 0 })
  const { fetch: send } = globalThis
  let asked: Parameters<typeof fetch>[] = []
  globalThis.fetch = (...request) => {
    asked.push(request)
    const [address, options] = request
    return send(String(address).replace('http://localhost', server.url), options)
  }
  const { files } = await freshApp()
  await HttpRequests.login('guest', '12345')
  await selection.set({ museum: String(largeMuseum), language: 'en', ageCategory: '3' })
  await downloadMuseumData()
  const museumDownload = downloadOfOpenMuseum()
  // A first run, not measured, has the server draw its pictures.
  await museumDownload.run()

  const result = await ratio(31, async () => {
    files.contents.clear()
    await SQLiteProvider.db.withdrawMuseum(largeMuseum)
    asked = []
    const time = await timeOf(() => museumDownload.run())
    if (museumDownload.missing !== 0 || asked.length < 100) throw new Error('The download lacks files')
    const requests = [...asked]
    const bare = await timeOf(() =>
      inParallel(requests, async request => (await fetch(...request)).arrayBuffer()),
    )
    return { time, bare }
  })
  globalThis.fetch = send
  await server.close()
  return result
}
