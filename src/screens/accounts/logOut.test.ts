/*
 * Tests what logging out removes and in which order. A fresh app gets a token and rows in a test
 * database; after `logOut` the store, the tables and the open pages are looked at. The token has
 * to go in any case, the catalogue only with private access.
 */
import { when } from 'mobx'
import { expect, test } from 'vitest'
import { type Access, PrivatePublicPicker } from '../../config'
import { write } from '../../local_database/database'
import { stack } from '../../navigation/stack'
import { session } from '../../storage/session'
import { freshApp } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { put, rowsOf } from '../../testing/testDatabase'
import { logOut } from './logOut'

const catalogue = [
  'PrivateLanguagesMuseums',
  'PrivateAgesMuseums',
  'PrivateMuseums',
  'PrivateMuseumDescriptions',
  'PrivateMuseumphotos',
  'BeaconExhibits',
]

// The number is that of filled tables out of the six in `catalogue`: private access empties them,
// public access keeps them all.
test.each<[Access, number]>([
  ['Private', 0],
  ['Public', 6],
])('after a session with the access "%s", %d tables of the account are filled', async (access, filled) => {
  const phone = await freshApp({ token: 'a', mobileAccess: access })
  PrivatePublicPicker.switchAccess(access)
  // One row for each table, so the count of rows below equals that of filled tables.
  // `BeaconExhibits` is given an `exhibitId` instead of an `id`.
  for (const table of catalogue) await put(table, table === 'BeaconExhibits' ? { exhibitId: 1 } : { id: 1 })
  await logOut()
  const rows = await Promise.all(catalogue.map(table => rowsOf(table)))
  expect(rows.flat()).toHaveLength(filled)
  expect(phone.store.has('token')).toBe(false)
  // The next start still clears away what a private session has left.
  expect(PrivatePublicPicker.currentAccess).toBe(access)
})

test('the session ends although a purge fails, and the other purges are made', async () => {
  const phone = await freshApp({ token: 'a', mobileAccess: 'Private' })
  await put('PrivateMuseums', { id: 1 })
  // Without its table the purge of the languages fails, while `PrivateMuseums` must still be
  // emptied.
  await write({ sql: 'DROP TABLE PrivateLanguagesMuseums' })
  await logOut()
  expect(phone.store.has('token')).toBe(false)
  expect(await rowsOf('PrivateMuseums')).toEqual([])
  expect(openPages()).toEqual(['/login'])
})

test('no page of the account is left to be drawn without its session', async () => {
  await freshApp({ token: 'a', mobileAccess: 'Private' })
  stack.reset('home')
  // Set up before `logOut`, so that the pages are read as soon as the token is gone. Read after
  // `logOut`, they would be those of the end, and a 'home' that outlived the session would go
  // unnoticed.
  const pagesAtTheEnd = when(() => session.token === null).then(openPages)
  await logOut()
  expect(await pagesAtTheEnd).toEqual(['/login'])
})
