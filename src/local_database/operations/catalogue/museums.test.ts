/*
 * Checks how museums are named, sorted and described in a language, and what the open museum's
 * details and photos give when values are missing. The tests share storeMuseums, except for the
 * photos, and fill either the public or the private tables to show which of them an operation
 * reads.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { put } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider

/**
 * Each museum covers one case of choosing a name: 1 has two Greek names, of which the lower id
 * wins; 2 has an empty Greek name, so English is used; 3 has neither Greek nor English, so its
 * first description counts; 4 has no description and is left out.
 */
async function storeMuseums(prefix: '' | 'Private' = '') {
  await put(
    `${prefix}Museums`,
    { id: 1, country: 'Greece', city: 'Volos', rating: 4, countOfRatings: 12 },
    { id: 2, country: 'Greece', city: 'Arta', rating: 'null', author: 'null' },
    { id: 3, country: 'Italy', city: 'Bari' },
    { id: 4, country: null, city: 'Bari' },
  )
  await put(
    `${prefix}MuseumDescriptions`,
    { museumId: 1, language: 'en', name: 'Harbour', description: 'Ships' },
    { museumId: 1, language: 'gr', name: 'Λιμάνι', description: 'Πλοία' },
    { museumId: 1, language: 'gr', name: 'Το λιμάνι', description: 'Πλοία' },
    { museumId: 2, language: 'gr', name: '' },
    { museumId: 2, language: 'en', name: 'Castle' },
    { museumId: 2, language: 'fr', name: 'Château' },
    { museumId: 3, language: 'ru', name: 'Маяк' },
    { museumId: 3, language: 'fr', name: 'Phare' },
  )
}

// The list is sorted by how well the name's language fits, then by id. In Russian, museum 3 has
// rank 1 and comes before 1 and 2, which both fall back to English with rank 2.
test.each([
  ['gr', ['1 Λιμάνι', '2 Castle', '3 Маяк']],
  ['en', ['1 Harbour', '2 Castle', '3 Маяк']],
  ['ru', ['3 Маяк', '1 Harbour', '2 Castle']],
])('in %s the museums are %j', async (language, expected) => {
  const named = (museums: { id: string; name: string | null }[]) =>
    museums.map(({ id, name }) => `${id} ${name}`)
  await freshApp()
  await storeMuseums()
  expect(named(await db.getAllMuseums(language))).toEqual(expected)
  expect(await db.getAllMuseumsForPrivateUsage(language)).toEqual([])
  // Museum 4 gives null and is filtered out. Both sides are sorted because the lookups follow the
  // ids, not the ranks.
  const found = await Promise.all([1, '2', 3, 4].map(id => db.getMuseumById(id, language)))
  expect(named(found.filter(museum => museum !== null)).sort()).toEqual([...expected].sort())

  // The private list is read from the private tables even in a session with public access.
  await freshApp({ mobileAccess: 'Public' })
  await storeMuseums('Private')
  expect(named(await db.getAllMuseumsForPrivateUsage(language))).toEqual(expected)
})

// Museum 2 stores its rating and author as the text 'null', which counts as absent and gives the
// default. Without an open museum no row is found, with the same result.
test.each([
  ['Public', '', '1', ['4.0', '12', '']],
  ['Private', 'Private', '2', ['0', '0', '']],
  ['Private', 'Private', undefined, ['0', '0', '']],
] as const)(
  '%s access: ratings and author of museum %3$s',
  async (mobileAccess, prefix, museum, expected) => {
    await freshApp({ mobileAccess, ...(museum && { museum }) })
    await storeMuseums(prefix)
    const { getAvgRatingOfMuseum, getCountOfRatingsOfMuseum, getAuthorAboutMuseum } = db
    expect([
      await getAvgRatingOfMuseum(),
      await getCountOfRatingsOfMuseum(),
      await getAuthorAboutMuseum(),
    ]).toEqual(expected)
    expect(await db.getMuseumDetailsById()).toHaveLength(museum ? 1 : 0)
  },
)

// The two Greek rows share one text and are merged by DISTINCT. German has no row, so the entered
// name decides: "Harbour" finds the English text, "Hafen" finds nothing.
test.each([
  ['gr', 'Harbour', ['Πλοία']],
  ['de', 'Harbour', ['Ships']],
  ['de', 'Hafen', []],
])('the description in %s of the museum entered as %s is %j', async (language, museumName, expected) => {
  await freshApp({ mobileAccess: 'Public', language, museumName })
  await storeMuseums()
  expect((await db.getMuseumDescriptionByLang(1)).map(({ description }) => description)).toEqual(expected)
})

test('photos of a museum', async () => {
  await freshApp({ museum: '1', mobileAccess: 'Private' })
  await put(
    'PrivateMuseumphotos',
    { museumId: 1, path: 'a.jpg' },
    { museumId: 1, path: 'b.jpg' },
    { museumId: 1, path: null },
  )
  // Only the photo for sharing comes from the public table, although the session is private.
  await put('Museumphotos', { museumId: 1, path: 'c.jpg' })
  expect(await db.getMuseumPhotos()).toEqual(['a.jpg', 'b.jpg'])
  expect(await db.getOnePhotoByMuseumId(1)).toEqual(['a.jpg'])
  expect(await db.getMuseumPhotoForShare(1)).toEqual(['c.jpg'])
})
