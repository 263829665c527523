/*
 * Follows a museum's data on the device from download to deletion, through a lost connection, a
 * page killed while writing and a file the server doesn't deliver. Server faults slow the pictures
 * down, so that each interruption falls into a running download. Both tests wait for visible
 * progress before they interrupt, and later resume from what was saved. The helpers at the end
 * break off writing inside the page and then check the stored pictures by decoding them.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../support/app'
import { cacheApp, goOffline, goOnline } from '../support/connection'
import { download, downloadedMark } from '../support/download'
import { enterMuseum } from '../support/enterMuseum'
import { answer, button, dialog, press } from '../support/page'
import { seaRoads } from '../support/sample'

// With an empty picture cache the server has some hundred pictures to draw.
test.describe.configure({ timeout: 120_000 })

const message = (page: Page, text: string) => expect(page.getByText(text).first()).toBeVisible()

/** Waits until the download has made some progress. */
const progress = (page: Page) => expect(button(page, /^Download is in progress... [1-9]/)).toBeVisible()

test('a museum is downloaded through a lost connection, used without one, and deleted', async ({
  page,
  server,
}) => {
  await enterMuseum(page, seaRoads)
  await cacheApp(page)
  server.state.faults.add({ path: 'images/*', waitMs: 50 })
  await download(page)
  await progress(page)
  await goOffline(page)
  await press(page, 'Download is in progress')
  await message(page, 'Download is in progress...')
  await expect(page.getByRole('progressbar', { name: /^\d+\/\d+ exhibit photos are saved$/ })).toBeVisible()
  await goOnline(page)
  // The download goes on by itself once the connection is back; no button is pressed for it.
  // Pressing the mark brings up a message, which is answered next.
  await downloadedMark(page).click({ timeout: 60_000 })
  await answer(page, 'Ok')

  await goOffline(page)
  await page.reload()
  await press(page, seaRoads)
  await expect(downloadedMark(page)).toBeVisible()
  await press(page, 'Back')
  await answer(page, 'Yes')

  await press(page, 'Menu')
  await press(page, 'Data management')
  // The size has to be at least one whole megabyte: "12.34 MB" matches, "0.00 MB" doesn't.
  await expect(page.getByRole('listitem')).toContainText(/[1-9]\d*\.\d\d MB/)
  await button(page, `Delete: ${seaRoads}`).click()
  await answer(page, 'Yes')
  await message(page, 'You do not have museum data stored')
  await press(page, 'Explore museums')
  // Still without a connection, so the museum could open only from stored data. The refusal shows
  // that the deletion took effect.
  await press(page, seaRoads)
  await message(page, 'Internet connection is required for the first entrance')
})

test('a download that is killed leaves whole files only, and one that lacks a file says so; both go on later', async ({
  page,
  server,
}) => {
  await enterMuseum(page, seaRoads)
  // The 404 is given once, so a later download can fetch the file that this one lacks.
  server.state.faults.add({ path: 'images/*.mp3', status: 404, times: 1 })
  server.state.faults.add({ path: 'images/*', waitMs: 50 })
  await download(page)
  await progress(page)
  // This has to come before the reload: it returns when a file is waiting to be closed, and the
  // reload then ends the page at that very point.
  await stopInMidWrite(page)
  await page.reload()
  expect(await damagedPictures(page)).toEqual([])

  await press(page, seaRoads)
  await press(page, 'Download')
  const left = await dialog(page).getByText('Files left to download').textContent()
  // Takes the digits at the end of the text: "Files left to download: 40" gives 40. Without a text
  // the result is NaN, and the comparison fails.
  expect(Number(left?.match(/\d+$/))).toBeLessThan(71)
  await answer(page, 'Yes')
  await expect(
    page.getByText('Data download failed. Something went wrong. Files left to download: 1'),
  ).toBeVisible({
    timeout: 60_000,
  })
  await download(page)
  await expect(downloadedMark(page)).toBeVisible()
})

/** Answers once a file has been created but not filled; no write is finished from then on. */
const stopInMidWrite = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(resolve => {
        // Data written to such a stream reaches the file only on `close`. The replacement reports
        // the first call to the test and returns a promise that never settles, so the app waits
        // forever.
        FileSystemWritableFileStream.prototype.close = () => new Promise(() => resolve())
      }),
  )

/** Of the files on the device that are in use, those that don't show a picture. */
const damagedPictures = (page: Page) =>
  page.evaluate(async () => {
    const documents = await (await navigator.storage.getDirectory()).getDirectoryHandle('documents')
    const damaged: string[] = []
    for await (const [name, file] of documents.entries()) {
      // Only names that end in a picture's extension are examined; "a.jpg.part" would be passed
      // over.
      if (!/\.(jpg|png)$/.test(name)) continue
      // Decoding rejects for an empty or unreadable picture, and the handler notes the name and
      // lets the loop go on.
      await createImageBitmap(await (file as FileSystemFileHandle).getFile()).catch(() => damaged.push(name))
    }
    return damaged
  })
