/*
 * Checks that a failure to read the app's version is reported in the background and leaves the
 * page's state usable.
 */
import { expect, test, vi } from 'vitest'
import { platform } from '../../platform/platform'
import { freshApp } from '../../testing/freshApp'
import { AboutPageState } from './AboutPageState'

test('the page opens without a version when the phone cannot tell it', async () => {
  await freshApp()
  vi.spyOn(platform.device, 'appVersion').mockRejectedValue(new Error('No app information'))
  // Keeps the expected error out of the test's output and shows when the failure has been handled.
  const reported = vi.spyOn(console, 'error').mockReturnValue()
  const page = new AboutPageState()
  await page.initState()
  // initState returns before the version has been read, so awaiting it is not enough; the report
  // marks the end of the failed reading.
  await vi.waitFor(() => expect(reported).toHaveBeenCalled())
  // The assignment comes after the await in getAppVersion, so a rejection leaves the initial empty
  // text.
  expect(page.version).toBe('')
})
