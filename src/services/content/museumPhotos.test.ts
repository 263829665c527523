/*
 * Covers both orders of login and catalogue: photos need a token, so without one they must wait
 * for the session. In each case a .jpg has to reach the device.
 */
import { expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import { freshApp } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { HttpRequests } from '../HttpRequests'

test.each([
  ['when it comes', true],
  ['at the latest when a session opens', false],
])('the first photo of each museum in the catalogue is fetched %s', async (_, hasSession) => {
  const { files } = await freshApp()
  const [{ email, password }] = sampleAccounts
  const logIn = () => HttpRequests.login(email, password)
  if (hasSession) await logIn()
  expect(await HttpRequests.getFirstPhotoOfMuseums()).toBe('ok')
  if (!hasSession) await logIn()
  await vi.waitFor(() => expect([...files.contents.keys()][0]).toMatch(/\.jpg$/), 10_000)
  // A photo asked for before the login would leave a 401 among the requests.
  expect(server.state.requests).not.toContainEqual(expect.objectContaining({ status: 401 }))
})
