/*
 * Runs the create, update and delete methods of each content table through the same steps, once
 * for public and once for private access. The table of operations pairs a table name with its
 * three methods, so a method bound to the wrong table shows up in the ids read back. All tables
 * share one database during a run.
 */
import { expect, test } from 'vitest'
import { SQLiteProvider } from '../SQLiteProvider'
import { freshDatabase, rowsOf } from '../testDatabase'

const { db } = SQLiteProvider

const operations = [
  ['Exhibits', db.createExhibit, db.updateExhibit, db.deleteExhibit],
  ['EDescriptions', db.createExhibitDescription, db.updateExhibitDescription, db.deleteExhibitDescription],
  ['Ephotos', db.createExhibitPhoto, db.updateExhibitPhoto, db.deleteExhibitPhoto],
  ['EAudios', db.createExhibitAudio, db.updateExhibitAudio, db.deleteExhibitAudio],
  ['EPCaptions', db.createEPCaption, db.updateEPCaption, db.deleteEPCaption],
  ['Museumphotos', db.createMuseumPhoto, db.updateMuseumPhoto, db.deleteMuseumPhoto],
  ['Images', db.createMuseumLayout, db.updateMuseumLayout, db.deleteMuseumLayout],
  ['Rooms', db.createARoom, db.updateRoom, db.deleteRoom],
  ['RoomExhibits', db.createARoomExhibit, db.updateRoomExhibit, db.deleteRoomExhibit],
  ['Tours', db.createATour, db.updateTour, db.deleteTour],
  ['TourExhibits', db.createTourExhibit, db.updateTourExhibit, db.deleteTourExhibit],
  ['TDescriptions', db.createTourDescription, db.updateTourDescription, db.deleteTourDescription],
  ['TourAudios', db.createTourAudio, db.updateTourAudio, db.deleteTourAudio],
] as const

// `own` and `other` are the prefixes of the tables that must change and of those that must stay
// empty.
test.each([
  ['Public', '', 'Private'],
  ['Private', 'Private', ''],
])('%s access: each kind of content is written in its own table', async (mobileAccess, own, other) => {
  await freshDatabase({ mobileAccess, museum: '7' })
  for (const [table, create, update, remove] of operations) {
    const ids = () => rowsOf(own + table, 'id')
    await create({ id: 1, path: 'a' })
    await create({ id: 2, path: 'b' })
    // The second argument names the row to change, and the record brings its new id: row 2 becomes
    // row 3, without a row 2 left behind.
    await update({ id: 3, path: 'b' }, 2)
    expect(await ids(), table).toEqual([{ id: 1 }, { id: 3 }])
    await remove(1)
    expect(await ids(), table).toEqual([{ id: 3 }])
    expect(await rowsOf(other + table), table).toEqual([])
  }
})
