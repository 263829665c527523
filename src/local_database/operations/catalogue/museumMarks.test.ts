/*
 * Fills the tables for three museums and compares all marks from one getMuseumMarks call, whose
 * ids come back as text.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { put } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

test("each museum's first photo, those with content in a language, and the favourites", async () => {
  await freshApp({ mobileAccess: 'Public' })
  // Photo 2 is stored after photo 3 but has the lower id, so hall.jpg is first. Museum 2 gets no
  // entry for its null path.
  await put(
    'Museumphotos',
    { id: 3, museumId: 1, path: 'gate.jpg' },
    { id: 2, museumId: 1, path: 'hall.jpg' },
    { id: 4, museumId: 2, path: null },
  )
  await put('Languages', { id: 8, name: 'gr' }, { id: 9, name: 'en' })
  await put('LanguagesMuseums', { museumId: 1, languageId: 8 }, { museumId: 2, languageId: 9 })
  // Must not show up, since the session's access is public.
  await put('PrivateLanguagesMuseums', { museumId: 3, languageId: 8 })
  await SQLiteProvider.db.createFavMuseum('2')

  expect(await SQLiteProvider.db.getMuseumMarks('gr')).toEqual({
    photos: new Map([['1', 'hall.jpg']]),
    inLanguage: new Set(['1']),
    favourites: new Set(['2']),
  })
})
