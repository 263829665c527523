/*
 * Checks what replaceCatalogue leaves in the tables when the server's list is complete, partly
 * unreadable, or empty. Rows are stored directly with put after freshApp, one or more lists are
 * handed to the operation, and the tables are read back with rowsOf. Stored rows that no item
 * mentions are there to show what gets removed, and rows of the twin tables to show what stays
 * untouched.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { put, rowsOf } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider

test('a list replaces its table: the first of two with one id, without what can’t be read', async () => {
  await freshApp()
  await put('Museums', { id: 1, name: 'Closed' })
  await put('PrivateMuseums', { id: 1, name: 'Own' })
  const museums = [
    { id: 2, name: 'First' },
    { id: 2, name: 'Again' },
    { name: 'Without id' },
    { id: 3, name: 3 },
  ]
  // Museum 1 goes because no item names it. Item 3 can't be read for its numeric name, and as no
  // row 3 is stored, there is nothing to keep.
  await db.replaceCatalogue('Museums', museums)
  expect(await rowsOf('Museums', 'id, name')).toEqual([{ id: 2, name: 'First' }])
  expect(await rowsOf('PrivateMuseums', 'id, name')).toEqual([{ id: 1, name: 'Own' }])

  // Nothing here is readable and no stored row matches, so the call rejects before it writes and
  // museum 2 stays. An empty list has no failures, so it does clear the table.
  await expect(db.replaceCatalogue('Museums', [{ title: 'No museum' }])).rejects.toThrow('id')
  expect(await rowsOf('Museums', 'id')).toEqual([{ id: 2 }])
  await db.replaceCatalogue('Museums', [])
  expect(await rowsOf('Museums')).toEqual([])
})

test('a deleted museum leaves the catalogue and the favourites', async () => {
  await freshApp()
  await put('FavoritesMuseums', { museumId: 1 }, { museumId: 2 }, { museumId: 3 })
  // The text 'null' counts as not deleted, just like a real null. Only museum 1 is filtered out of
  // the list and loses its favourite.
  const museums = [
    { id: 1, deletedAt: '2024-05-01' },
    { id: 2, deletedAt: 'null' },
    { id: 3, deletedAt: null },
  ]
  await db.replaceCatalogue('Museums', museums)
  expect(await rowsOf('Museums', 'id')).toEqual([{ id: 2 }, { id: 3 }])
  expect(await rowsOf('FavoritesMuseums', 'museumId')).toEqual([{ museumId: 2 }, { museumId: 3 }])
})

test('the name of an age category may stand once in each language', async () => {
  await freshApp()
  // The second English "Adults" is removed because the lowest row id of each name and language is
  // kept. The German one forms a group of its own.
  const ages = [
    { agecategoryId: 1, language: 'en', name: 'Adults' },
    { agecategoryId: 2, language: 'en', name: 'Adults' },
    { agecategoryId: 1, language: 'de', name: 'Adults' },
  ]
  await db.replaceCatalogue('Ages', ages)
  expect(await rowsOf('Ages', 'agecategoryId, language')).toEqual([
    { agecategoryId: 1, language: 'en' },
    { agecategoryId: 1, language: 'de' },
  ])
})

test('public photos are added, private ones replaced with their files', async () => {
  const { files } = await freshApp()
  for (const name of ['old.jpg', 'kept.jpg', 'shared.jpg']) {
    await files.write(`/media/${name}`, new Uint8Array())
  }
  await put('Museumphotos', { id: 1, path: 'shared.jpg', name: 'Stored' })
  await put('PrivateMuseumphotos', { path: 'old.jpg' }, { path: 'kept.jpg' }, { path: 'shared.jpg' })

  const photos = [
    { id: 1, path: 'shared.jpg' },
    { id: 2, path: 'kept.jpg' },
  ]
  // Of the three stored files only old.jpg goes: kept.jpg and shared.jpg are named again by the
  // new list.
  await db.replaceCatalogue('PrivateMuseumphotos', photos)
  expect(await rowsOf('PrivateMuseumphotos', 'id')).toEqual([{ id: 1 }, { id: 2 }])
  expect([...files.contents.keys()]).toEqual(['/media/kept.jpg', '/media/shared.jpg'])

  // The public photos are not emptied first, so the stored row 1 wins over the sent one and only
  // photo 2 is added.
  await db.replaceCatalogue('Museumphotos', [{ id: 1, name: 'Sent' }, { id: 2 }])
  expect(await rowsOf('Museumphotos', 'id, name')).toEqual([
    { id: 1, name: 'Stored' },
    { id: 2, name: null },
  ])
})

test.each([
  ['among readable ones', [{ id: 2, name: 'New' }], ['Stored', 'New']],
  ['as the only one', [], ['Stored']],
])('an item that can’t be read keeps its stored row, %s', async (_, others, names) => {
  await freshApp()
  await put('Museums', { id: 1, name: 'Stored' }, { id: 2, name: 'Old' }, { id: 3, name: 'Closed' })
  // The numeric zipCode makes item 1 unreadable, so its stored row is spared while 2 and 3 are
  // cleared. Even as the only item it causes no rejection, because a stored row matches it.
  await db.replaceCatalogue('Museums', [{ id: 1, name: 'Sent', zipCode: 54621 }, ...others])
  expect(await rowsOf('Museums', 'name')).toEqual(names.map(name => ({ name })))
})

test('an age category that can’t be read keeps its stored name', async () => {
  await freshApp()
  const [english, german] = ['en', 'de'].map(language => ({ agecategoryId: 1, language }))
  await put('Ages', { ...english, name: 'Children' }, { ...german, name: 'Alt' })
  // Rows are matched here by category and language together: "1/en" is spared, "1/de" is replaced.
  // By category alone, "Alt" would be spared too.
  await db.replaceCatalogue('Ages', [
    { ...english, name: 1 },
    { ...german, name: 'Kinder' },
  ])
  expect(await rowsOf('Ages', 'name')).toEqual([{ name: 'Children' }, { name: 'Kinder' }])
})
