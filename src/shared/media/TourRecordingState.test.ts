/*
 * Runs the lookup of a tour's recording against a test database, for both kinds of tour, and then
 * with a lookup that fails.
 */
import { expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { Stack } from '../../navigation/stack'
import { freshApp } from '../../testing/freshApp'
import { put } from '../../testing/testDatabase'
import { type RecordedTour, TourRecordingState } from './TourRecordingState'

async function open(tour: RecordedTour) {
  await freshApp({ mobileAccess: 'Public', language: 'he', agecategoryid: '2' })
  // Descriptions 5 and 6 both exist, but both recordings belong to 5, so 6 yields null; the first
  // path, a.mp3, wins.
  await put('TDescriptions', ...[5, 6].map(id => ({ id, language: 'he', agecategoryId: 2 })))
  await put(
    'TourAudios',
    ...['a.mp3', 'b.mp3'].map((path, id) => ({ id, tourId: 3, tourDescriptionId: 5, path })),
  )
  const recording = new TourRecordingState(new Stack().push(null), tour)
  // Wrapped in an object, `opening` stays a promise the test can await itself; returned bare, it
  // would be awaited here.
  return { recording, opening: recording.initState() }
}

test.each([
  [{ descriptionId: '5' }, 'a.mp3'],
  [{ descriptionId: '6' }, null],
  [{ cityTourId: '3' }, 'a.mp3'],
  [{ cityTourId: '4' }, null],
])('the recording of %j is %s', async (tour, audio) => {
  const { recording, opening } = await open(tour)
  await opening
  expect(recording).toMatchObject({ audio })
})

test('a recording that can not be looked up is not waited for', async () => {
  vi.spyOn(SQLiteProvider.db, 'getAudiosPathByTourId').mockRejectedValueOnce(new Error('no database'))
  const { recording, opening } = await open({ descriptionId: '5' })
  // The error still reaches the caller, yet `audio` has become null, which ends the waiting.
  await expect(opening).rejects.toThrow('no database')
  expect(recording.audio).toBeNull()
})
