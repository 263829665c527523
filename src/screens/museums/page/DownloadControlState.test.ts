/*
 * Plays through a download that finds nothing left to do: the state counts one missing file, the
 * file is then marked as saved behind its back, and the visitor still agrees to the download.
 */
import { expect, test, vi } from 'vitest'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { toasts } from '../../../services/ToastMsg'
import { answerYes } from '../../../testing/answerYes'
import { freshApp } from '../../../testing/freshApp'
import { put } from '../../../testing/testDatabase'
import { DownloadControlState } from './DownloadControlState'

test('a download whose last file has come in the background meanwhile says that it is complete', async () => {
  await freshApp({ mobileAccess: 'Public', museum: '1', language: 'en', agecategoryid: '3' })
  await put('Images', { museumId: 1, path: 'plan.png', hasBeenSaved: 'no' })
  const state = new DownloadControlState()
  await state.initState()
  expect(state.download?.missing).toBe(1)

  // Changes the database alone. The state still believes that one file is missing, so its button
  // would still offer the download.
  await SQLiteProvider.db.updateMuseumLayoutFromDownload('yes', 'plan.png')
  state.showDataChargeDialog()
  await answerYes()
  // The download runs in the background after the answer, so the toast has to be waited for.
  await vi.waitFor(() => expect(toasts.current?.text).toBe(S.downloadSuccess))
  state.dispose()
})
