/*
 * Submits reports through the dialog's state to a test server and compares the complete record
 * that arrives, once for each kind of account.
 */
import { expect, test } from 'vitest'
import { HttpRequests } from '../../services/HttpRequests'
import { session } from '../../storage/session'
import { freshApp } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { BugReportDialogState } from './BugReportDialogState'

// All three enter the same address. For the last account `asksForEmail` is false, so the text
// 'null' is sent in its place.
test.each([
  ['guest', '12345', 'me@example.com'],
  ['member@example.com', 'member', 'me@example.com'],
  ['visitor@example.com', 'visitor', 'null'],
])('a bug report of %s describes the phone and carries the right address', async (name, password, email) => {
  const phone = await freshApp()
  phone.profile = { ...phone.profile, system: 'iOS', systemVersion: '14.2', name: 'Mine', model: 'Phone 12' }
  await HttpRequests.login(name, password)
  // Created after the login, because `asksForEmail` is fixed from the session at construction.
  const dialog = new BugReportDialogState()
  dialog.reportEmail = 'me@example.com'
  dialog.reportDescription = 'No sound'
  expect(await dialog.submit()).toBe(true)
  expect(server.state.feedback).toEqual([
    {
      path: 'bugsreport/create',
      fields: {
        userId: session.userId,
        email,
        bugtext: 'No sound',
        mobilePhone: 'Mine Phone 12',
        operatingSystem: 'iOS 14.2',
        quenVersion: '1.0.0',
      },
    },
  ])
})
