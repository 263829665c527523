/*
 * Checks how the card's state finds a recording, against a test database and with one lookup that
 * fails.
 */
import { expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { Stack } from '../../navigation/stack'
import { freshApp } from '../../testing/freshApp'
import { put } from '../../testing/testDatabase'
import { InfoTourCardState } from './InfoTourCardState'

/**
 * Description 5 gets both recordings, with the ids 0 and 1, and description 6 gets none. The
 * running lookup is returned inside an object, because a bare promise would be awaited together
 * with this function and a test could not catch its failure separately.
 */
async function open(tourId: string) {
  await freshApp({ mobileAccess: 'Public', language: 'he', agecategoryid: '2' })
  await put('TDescriptions', ...[5, 6].map(id => ({ id, language: 'he', agecategoryId: 2 })))
  await put('TourAudios', ...['a.mp3', 'b.mp3'].map((path, id) => ({ id, tourDescriptionId: 5, path })))
  const card = new InfoTourCardState(new Stack().push(null), { tourId })
  return { card, opening: card.initState() }
}

test.each([
  ['5', 'a.mp3'],
  ['6', null],
])('the recording of tour %s is %s', async (tourId, audio) => {
  const { card, opening } = await open(tourId)
  await opening
  expect(card).toMatchObject({ audio, language: 'he' })
})

test('a recording that can not be looked up is not waited for', async () => {
  vi.spyOn(SQLiteProvider.db, 'getAudiosPathByTourId').mockRejectedValueOnce(new Error('no database'))
  const { card, opening } = await open('5')
  await expect(opening).rejects.toThrow('no database')
  // Null rather than undefined, or the card would go on waiting.
  expect(card.audio).toBeNull()
})
