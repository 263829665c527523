/*
 * Checks how the recording of a tour's description is looked up: found, missing, or failing. The
 * helper hands back the state together with its unfinished reading, so each test decides how to
 * wait for it.
 */
import { expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { Stack } from '../../../navigation/stack'
import { freshApp } from '../../../testing/freshApp'
import { put } from '../../../testing/testDatabase'
import { TourRecordingState } from './TourRecordingState'

async function open(descriptionId: string) {
  await freshApp({ mobileAccess: 'Public', language: 'he', agecategoryid: '2' })
  await put('TDescriptions', ...[5, 6].map(id => ({ id, language: 'he', agecategoryId: 2 })))
  await put('TourAudios', ...['a.mp3', 'b.mp3'].map((path, id) => ({ id, tourDescriptionId: 5, path })))
  const recording = new TourRecordingState(new Stack().push(null), { descriptionId })
  // Wrapped in an object because an async function would wait for a bare promise, and a failed
  // reading would then reject open itself.
  return { recording, opening: recording.initState() }
}

// Both recordings belong to description 5, and the first is taken; description 6 has none.
test.each([
  ['5', 'a.mp3'],
  ['6', null],
])('the recording of description %s is %s', async (descriptionId, audio) => {
  const { recording, opening } = await open(descriptionId)
  await opening
  expect(recording).toMatchObject({ audio })
})

test('a recording that can not be looked up is not waited for', async () => {
  vi.spyOn(SQLiteProvider.db, 'getAudiosPathByTourId').mockRejectedValueOnce(new Error('no database'))
  const { recording, opening } = await open('5')
  await expect(opening).rejects.toThrow('no database')
  // Null and not undefined, which the player would show as still waiting.
  expect(recording.audio).toBeNull()
})
