/*
 * Checks which languages and age categories a museum offers, for public and private link tables.
 * `Languages` and `Ages` are shared by both kinds of access; only the tables that link them to
 * museums have a prefix.
 */
import { expect, test } from 'vitest'
import { SQLiteProvider } from '../SQLiteProvider'
import { freshDatabase, put } from '../testDatabase'

const { db } = SQLiteProvider

test.each([
  ['Public', ''],
  [undefined, 'Private'],
])(
  'with the access mode %s a museum offers what is linked in "%sLanguagesMuseums"',
  async (access, prefix) => {
    // The key is left out altogether when there is no access mode, and the private tables are then
    // read.
    await freshDatabase({ museum: '7', ...(access && { mobileAccess: access }) })
    await put('Languages', { id: 1, name: 'en' }, { id: 2, name: 'gr' }, { id: 3, name: 'de' })
    // Linked in reverse, to show that the answer is sorted by language id.
    await put(`${prefix}LanguagesMuseums`, { museumId: 7, languageId: 2 }, { museumId: 7, languageId: 1 })
    await put(
      'Ages',
      { agecategoryId: 1, language: 'en', name: 'Children' },
      { agecategoryId: 3, language: 'en', name: 'Adults' },
      { agecategoryId: 3, language: 'gr', name: 'Ενήλικες' },
    )
    await put(`${prefix}AgesMuseums`, { museumId: 7, ageCategoryId: 3 }, { museumId: 8, ageCategoryId: 1 })

    expect((await db.getAllLanguagesForMuseum()).map(({ name }) => name)).toEqual(['en', 'gr'])
    expect((await db.getAllAges('gr')).map(({ name }) => name)).toEqual(['Ενήλικες'])
    // In turn: linked; wrong case; known but not linked; linked; linked to museum 8 only; no
    // category; one category named in English; none named in German.
    const offers = [
      db.checkIfLangUiExistsMuseum(7, 'gr'),
      db.checkIfLangUiExistsMuseum(7, 'GR'),
      db.checkIfLangUiExistsMuseum(7, 'de'),
      db.checkIfStorageAgeExistsMuseum(7, '3', 'en'),
      db.checkIfStorageAgeExistsMuseum(7, '1', 'en'),
      db.checkIfStorageAgeExistsMuseum(7, null, 'en'),
      db.takeAllStorageAgeExistsMuseum(7, 'en'),
      db.takeAllStorageAgeExistsMuseum(7, 'de'),
    ]
    expect((await Promise.all(offers)).map(({ length }) => length)).toEqual([1, 0, 0, 1, 0, 0, 1, 0])
    expect(await Promise.all([db.getLanguageById('gr'), db.getLanguageById('fr')])).toEqual([2, null])
  },
)
