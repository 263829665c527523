/*
 * Runs the two dialogs that lead to the login against a fresh app and a test server, and answers
 * them with yes. The first test follows a guest whose leaving has a failing step. The table then
 * takes the server away and checks who may still leave, which page stays open and which toast
 * explains it.
 */
import { expect, test } from 'vitest'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { toasts } from '../../services/ToastMsg'
import { selection } from '../../storage/selection'
import { session } from '../../storage/session'
import { answerYes } from '../../testing/answerYes'
import { freshApp } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { server } from '../../testing/server'
import { showGoToLoginPageDialog } from './showGoToLoginPageDialog'
import { showLogoutDialog } from './showLogoutDialog'

const guest = { token: 'a', username: 'guest', museum: '1' }

test('a guest reaches the login past a step that fails', async () => {
  const phone = await freshApp(guest)
  stack.reset('museum')
  const seen: unknown[] = []
  const prompt = showGoToLoginPageDialog({
    title: () => 'Log in to rate',
    firstSteps: [
      () => Promise.reject(new Error('no link')),
      () => seen.push(session.token, selection.museum),
    ],
  })

  await answerYes()
  await prompt
  // The first step rejects and the second still runs. It sees token 'a' and museum '1', so the
  // steps come before the session and the selection are cleared.
  expect(seen).toEqual(['a', '1'])
  expect(openPages()).toEqual(['/login'])
  expect([phone.store.get('token'), phone.store.get('museum')]).toEqual([undefined, ''])
})

const askToRate = () => showGoToLoginPageDialog({ title: () => 'Log in to rate' })

test.each([
  ['a guest who wants to rate stays', 'guest', 'none', askToRate, 'museum', S.internetRequired],
  ['a guest in the menu stays', 'guest', 'none', showLogoutDialog, 'museum', S.internetRequired],
  ['an account can be logged out', 'a@example.com', 'none', showLogoutDialog, '/login', undefined],
  ['a guest on a wifi stays', 'guest', 'wifi', showLogoutDialog, 'museum', S.makesureconnection],
] as const)('without a way to the server %s', async (_, username, connection, showDialog, page, message) => {
  const phone = await freshApp({ ...guest, username })
  phone.connect(connection)
  // The wifi row needs this: the phone is connected there, but the request that checks the server
  // gets no reply.
  server.state.faults.add({ path: 'user/checkconnectivity', drop: true })
  stack.reset('museum')
  // Not awaited, because the dialog ends only once answerYes has answered it.
  void showDialog()
  await answerYes()
  expect([openPages()[0], toasts.current?.text]).toEqual([page, message])
  expect(session.token).toBe(page === '/login' ? null : 'a')
})
