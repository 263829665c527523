/*
 * Interrupts three kinds of deletion at each of their steps and checks that what remains is
 * consistent and can still be removed. For each run, arrange builds the content anew, work is the
 * deletion, and check looks at the rows and files left behind. The functions share phone, which
 * download() replaces, so arrange has to call it before touching any file.
 */
import { expect, test } from 'vitest'
import { PrivatePublicPicker } from '../../config'
import { write } from '../../local_database/database'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { allTables } from '../../local_database/schema/upgrade'
import { deleteAllMuseumData } from '../../services/content/deleteMuseumData'
import { deletePrivateContent } from '../../services/content/deletePrivateContent'
import { downloadMuseumData, lastMuseumUpdate } from '../../services/content/updateMuseum'
import { HttpRequests } from '../../services/HttpRequests'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { killAtEachStep } from '../../testing/killAtEachStep'
import { server } from '../../testing/server'
import { put, rowsOf } from '../../testing/testDatabase'
import { cleanUp } from './cleanUp'

let phone: Phone

/** The tables of exhibits, tours, rooms and plans, which have their twins but are not the catalogue's. */
const contentTables = allTables.filter(({ name, description }) => description.hasTwin && !/Museum/.test(name))
/**
 * The tables whose rows name a file by path and say in hasBeenSaved whether it is there.
 */
const mediaTables = contentTables.filter(({ description }) => description.media)

/** Museum 1 of the test server, with all its files. */
async function download() {
  phone = await freshApp()
  // Pictures that come in the background would come at any step.
  server.state.faults.add({ path: 'images/*', status: 404 })
  await HttpRequests.login('guest', '12345')
  // downloadMuseumData takes no arguments, so the museum and the language have to be selected
  // first.
  await selection.set({ museum: '1', museumName: 'Museum', language: 'en', ageCategory: '3' })
  await downloadMuseumData()
  await write({ sql: 'DELETE FROM Museumphotos' })
  for (const { name } of mediaTables) {
    // Writes a one-byte file for each path before the rows are marked as saved, so that each run
    // begins with marks that are true.
    for (const { path } of await rowsOf(name)) await phone.files.write(`/media/${path}`, new Uint8Array(1))
    await write({ sql: `UPDATE ${name} SET hasBeenSaved = 'yes'` })
  }
  // Without files, the later checks that none are left would prove nothing.
  expect(phone.files.contents.size).toBeGreaterThan(1)
}

/** The ids of all content rows, each after its table's name. */
async function content() {
  // The table's name keeps equal ids of different tables apart, and Promise.all keeps the order of
  // the tables, so two lists can be compared directly.
  const rows = contentTables.map(async ({ name }) => (await rowsOf(name)).map(({ id }) => `${name} ${id}`))
  return (await Promise.all(rows)).flat()
}

async function filesWronglyCalledSaved() {
  const rows = await Promise.all(mediaTables.map(({ name }) => rowsOf(name)))
  // Finds marks without a file. Files without a row are found by the checks on phone.files
  // instead.
  return rows
    .flat()
    .filter(row => row.hasBeenSaved === 'yes' && !phone.files.contents.has(`/media/${row.path}`))
}

test('a museum whose deletion is killed is whole or gone, and what has lost files is fetched anew', async () => {
  let whole: string[] = []
  let files = 0
  await killAtEachStep({
    async arrange() {
      await download()
      await put('Museumphotos', { id: 1, museumId: 1 }, { id: 2, museumId: 1, path: 'second.jpg' })
      await phone.files.write('/media/second.jpg', new Uint8Array(1))
      whole = await content()
      // Counted after second.jpg is written, so the loss of that file is noticed as well.
      files = phone.files.contents.size
    },
    work: () => deleteAllMuseumData(1),
    async check(step) {
      // null means that the museum is no longer registered. Then all its rows and files must be
      // gone, as nothing would find them again. While it is registered, the rows must be complete.
      const since = await lastMuseumUpdate()
      expect(await content(), `step ${step}`).toEqual(since === null ? [] : whole)
      expect(await filesWronglyCalledSaved(), `step ${step}`).toEqual([])
      // With any file lost, the zero date has to stand in place of the last update, so that the
      // museum is fetched anew.
      if (since !== null && phone.files.contents.size < files) expect(since).toBe('0000-00-00 00:00:00')
      // A second deletion must be able to finish what the first one left.
      if (since !== null) await deleteAllMuseumData(1)
      expect([...phone.files.contents.keys()], `step ${step}`).toEqual([])
    },
  })
})

test('a city tour whose deletion is killed is whole or gone, and goes at the next start', async () => {
  let whole: string[] = []
  await killAtEachStep({
    async arrange() {
      await download()
      // A city tour has no rooms and no plans.
      for (const { path } of await rowsOf('Images')) await phone.files.delete(`/media/${path}`)
      // Comes after the files are deleted, as their paths are read from the rows of Images.
      await write(...['Rooms', 'RoomExhibits', 'Images'].map(name => ({ sql: `DELETE FROM ${name}` })))
      await write({ sql: "UPDATE SyncedMuseums SET isCityTour = 'cityTour', lastSync = NULL" })
      whole = await content()
    },
    work: cleanUp,
    async check(step) {
      // Read before expectNothingAfterNextStart, whose cleanUp would remove the tour and hide the
      // state after the kill.
      const isRegistered = (await SQLiteProvider.db.getAllCityTours()).length > 0
      expect(await content(), `step ${step}`).toEqual(isRegistered ? whole : [])
      await expectNothingAfterNextStart(step)
    },
  })
})

test('private content whose deletion is killed goes at the next start', async () => {
  await killAtEachStep({
    async arrange() {
      await download()
      // Moves the downloaded rows into their private twins: each table is copied first and emptied
      // after.
      for (const { name } of contentTables.filter(({ isPrivate }) => !isPrivate)) {
        await write(
          { sql: `INSERT INTO Private${name} SELECT * FROM ${name}` },
          { sql: `DELETE FROM ${name}` },
        )
      }
      // Only after the download, which fills the public tables.
      PrivatePublicPicker.switchAccess('Private')
    },
    work: deletePrivateContent,
    check: expectNothingAfterNextStart,
  })
})

async function expectNothingAfterNextStart(step: number) {
  // Checked before cleanUp, which would remove the very rows in question.
  expect(await filesWronglyCalledSaved(), `step ${step}`).toEqual([])
  await cleanUp()
  expect([...(await content()), ...phone.files.contents.keys()], `step ${step}`).toEqual([])
}
