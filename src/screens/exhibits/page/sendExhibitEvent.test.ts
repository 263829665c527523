/*
 * Checks how the page variants differ in the events they send on opening and closing, by loading
 * one exhibit, sending both events and reading them from the queue.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { putExhibits } from '../../../testing/putExhibits'
import { queuedEvents } from '../../../testing/visitingApp'
import { announcedVariant, mainVariant, nearestVariant, scannedVariant } from './exhibitVariants'
import { loadExhibit } from './loadExhibit'
import { sendCloseExhibit, sendOpenExhibit } from './sendExhibitEvent'

// The last two columns are the `user` of the opening, where the text 'null' differs from null, and
// the `museumId` of the closing.
test.each([
  ['main', mainVariant, null, '1'],
  ['announced', announcedVariant, 'null', '1'],
  ['nearest', nearestVariant, null, '1'],
  ['scanned', scannedVariant, null, undefined],
])('the %s page opens and closes with its own keys and spellings', async (_, variant, user, museumId) => {
  const phone = await freshApp({ museum: '1', museumName: 'Harbour', language: 'en', agecategoryid: '3' })
  // Without a connection the events stay queued, where the test can read them.
  phone.connectivity = 'none'
  await putExhibits({ Owl: {} })
  const exhibit = await loadExhibit('1', variant)
  await sendOpenExhibit(exhibit, variant)
  await sendCloseExhibit(exhibit, variant)
  const [opened, closed] = await queuedEvents()
  expect([opened.action, opened.user, opened.museumId]).toEqual(['Open exhibit', user, '1'])
  expect([closed.action, closed.user, closed.museumId]).toEqual(['Close exhibit', null, museumId])
})
