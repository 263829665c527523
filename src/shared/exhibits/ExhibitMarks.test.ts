/*
 * Reads the marks of two exhibits once, then changes them through the database and
 * `setFavouriteExhibit`, never through `marks`, to show that its subscription picks up each
 * change.
 */
import { expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { freshApp } from '../../testing/freshApp'
import { put } from '../../testing/testDatabase'
import { ExhibitMarks } from './ExhibitMarks'
import { setFavouriteExhibit } from './exhibitActions'

test('the marks of a list follow changes that are made elsewhere', async () => {
  await freshApp({ mobileAccess: 'Public', museum: '9', language: 'en' })
  await put('Exhibits', { id: 1, museumId: 9, hasBeenSeen: 1 })
  await put('Exhibits', { id: 2, museumId: 9 })
  const marks = new ExhibitMarks()
  await marks.initState()
  // Polls, because a change only starts a new reading in the background, which may end after the
  // awaited change has returned.
  const expectMarks = (seen: string[], favourites: string[]) =>
    vi.waitFor(() => {
      expect(['1', '2'].filter(id => marks.isSeen(id))).toEqual(seen)
      expect(['1', '2'].filter(id => marks.isFavourite(id))).toEqual(favourites)
    })

  await expectMarks(['1'], [])
  await setFavouriteExhibit('2', true)
  await expectMarks(['1'], ['2'])
  await SQLiteProvider.db.setExhibitAsSeen('2')
  await expectMarks(['1', '2'], ['2'])
  // Clears what was seen for both exhibits, while the favourite has to survive.
  await SQLiteProvider.db.setExhibitsNotMarked()
  await expectMarks([], ['2'])
  await setFavouriteExhibit('2', false)
  await expectMarks([], [])
  marks.dispose()
})
