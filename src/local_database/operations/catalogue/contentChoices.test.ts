/*
 * Checks that a museum's languages and age categories come from the link tables of the current
 * access mode, while the names come from Languages and Ages, which both modes share.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { put } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider

test.each([
  ['Public', ''],
  ['Private', 'Private'],
])(
  'with the access mode %s a museum offers what is linked in "%sLanguagesMuseums"',
  async (access, prefix) => {
    await freshApp({ museum: '7', mobileAccess: access })
    await put('Languages', { id: 1, name: 'en' }, { id: 2, name: 'gr' }, { id: 3, name: 'de' })
    // Linked in the order 2, 1 to show that the result is sorted by language id. German is stored
    // but not linked, so it is not offered.
    await put(`${prefix}LanguagesMuseums`, { museumId: 7, languageId: 2 }, { museumId: 7, languageId: 1 })
    await put(
      'Ages',
      { agecategoryId: 1, language: 'en', name: 'Children' },
      { agecategoryId: 3, language: 'en', name: 'Adults' },
      { agecategoryId: 3, language: 'gr', name: 'Ενήλικες' },
    )
    await put(`${prefix}AgesMuseums`, { museumId: 7, ageCategoryId: 3 }, { museumId: 8, ageCategoryId: 1 })

    expect((await db.getAllLanguagesForMuseum()).map(({ name }) => name)).toEqual(['en', 'gr'])
    const ages = async (language: string) =>
      (await db.takeAllStorageAgeExistsMuseum(7, language)).map(({ name }) => name)
    // Category 3 has no German name, which gives an empty list and no fallback to another
    // language. "Children" is linked to museum 8 alone.
    expect([await ages('gr'), await ages('en'), await ages('de')]).toEqual([['Ενήλικες'], ['Adults'], []])
  },
)
