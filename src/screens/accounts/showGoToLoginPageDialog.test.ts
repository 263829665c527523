import { expect, test } from 'vitest'
import { stack } from '../../navigation/stack'
import type { Question } from '../../shared/dialogs/QuestionDialog'
import { selection } from '../../storage/selection'
import { session } from '../../storage/session'
import { freshApp } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { propsOf } from '../../testing/propsOf'
import { showGoToLoginPageDialog } from './showGoToLoginPageDialog'

test('a guest reaches the login without a connection and past a step that fails', async () => {
  const phone = await freshApp({ token: 'a', username: 'guest', museum: '1' })
  phone.connect('none')
  stack.reset('museum')
  const seen: unknown[] = []
  const prompt = showGoToLoginPageDialog({
    title: () => 'Log in to rate',
    firstSteps: [
      () => Promise.reject(new Error('no link')),
      () => seen.push(session.token, selection.museum),
    ],
  })

  const dialog = stack.top!
  await propsOf<Question>(dialog).onYes?.(dialog)
  await prompt
  expect(seen).toEqual(['a', '1'])
  expect(openPages()).toEqual(['/login'])
  expect([phone.store.get('token'), phone.store.get('museum')]).toEqual([undefined, ''])
})
