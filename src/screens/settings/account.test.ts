/*
 * Runs the password change and the account deletion against the test server, from a logged-in
 * session with the settings page on the stack. The tests compare what the visitor sees, a toast
 * and the pages left open, with what the server and the session hold afterwards.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import { session } from '../../storage/session'
import { answerYes } from '../../testing/answerYes'
import { freshApp, type Phone } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { server } from '../../testing/server'
import { ChangePasswordDialogState } from './ChangePasswordDialogState'
import { showDeleteAccountDialog } from './showDeleteAccountDialog'

let phone: Phone
const logged = vi.fn()

beforeEach(async () => {
  phone = await freshApp()
  await HttpRequests.login('visitor@example.com', 'visitor')
  // mockClear returns the mock itself, so one call drops what earlier tests logged and keeps
  // console.error quiet.
  vi.spyOn(console, 'error').mockImplementation(logged.mockClear())
  stack.reset('settings')
})

/**
 * Gives back whether the dialog may close and the text of the toast then showing.
 */
async function changePassword(oldPassword: string, newPassword: string, confirmPassword: string) {
  const dialog = Object.assign(new ChangePasswordDialogState(), { oldPassword, newPassword, confirmPassword })
  return [await dialog.submit(), toasts.current?.text]
}

// The passwords are compared as typed, so "x" and "x " differ. One character is enough for a new
// password.
test.each([
  ['an empty field', ['', 'x', 'x'], false, S.emptyValues],
  ['a blank too many', ['visitor', 'x', 'x '], false, S.toastForPass],
  ['a wrong old password', ['wrong', 'x', 'x'], false, S.oldPassNotTheSame],
  ['one character', ['visitor', 'x', 'x'], true, S.passChanged],
] as const)('a new password with %s', async (_, [old, wanted, again], closes, message) => {
  expect(await changePassword(old, wanted, again)).toEqual([closes, message])
  // The server accepts "x" in just the one case where the dialog closes.
  expect(Boolean(await server.state.accounts.check('visitor@example.com', 'x'))).toBe(closes)
})

// Only a 400 whose body says that success is false blames the old password and keeps the dialog
// open. An empty object, a body that is no JSON, a 503 with the same kind of body and a dropped
// connection all close it with the general message.
test.each([
  [{ status: 400, body: '{"success":"false"}' }, false, S.oldPassNotTheSame],
  [{ status: 400, body: '{}' }, true, S.oupsSomethingWentWrong],
  [{ status: 400, body: 'secret is bad' }, true, S.oupsSomethingWentWrong],
  [{ status: 503, body: '{"success":false}' }, true, S.oupsSomethingWentWrong],
  [{ drop: true }, true, S.oupsSomethingWentWrong],
])('a password change that meets %j', async (fault, closes, message) => {
  server.state.faults.add({ path: 'user/changePasswordFromMobile/*', ...fault })
  expect(await changePassword('visitor', 'secret', 'secret')).toEqual([closes, message])
  // The new password may show up neither in the log nor in the requests that the server recorded.
  // One of the bodies above contains the word too, so an answer must not be logged as it came.
  expect(JSON.stringify([logged.mock.calls, server.state.requests])).not.toContain('secret')
})

// The number counts the entries on the stack: 1 is the settings page alone, 2 means that one more
// stays above it. Both cases return before logOut, which is why the token remains.
test.each([
  ['without a connection', () => phone.connect('none'), 2, S.internetRequired],
  [
    'when the server refuses',
    () => server.state.faults.add({ path: 'user/delete/*', status: 500 }),
    1,
    S.oupsSomethingWentWrong,
  ],
])('%s the account and the session stay', async (_, arrange, entries, message) => {
  arrange()
  // Not awaited, because the promise waits for the answer that the next line gives.
  void showDeleteAccountDialog()
  await answerYes()
  expect([stack.entries.length, toasts.current?.text]).toEqual([entries, message])
  expect(session.token).not.toBeNull()
})

test('a confirmed deletion ends at the login, even when the device fails to forget the session', async () => {
  // By the time this fails the server has already deleted the account, so the session in memory
  // must end all the same.
  vi.spyOn(platform.encryptedStore, 'delete').mockRejectedValue(new Error('Locked'))
  void showDeleteAccountDialog()
  await answerYes()
  expect(server.state.accounts.find('visitor@example.com')).toBeUndefined()
  expect([openPages(), session.token]).toEqual([['/login'], null])
})
