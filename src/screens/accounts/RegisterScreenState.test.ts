/*
 * Tests the order in which the registration finds fault with a form, and the rule for e-mail
 * addresses. The phone is offline throughout, so a form without any other fault ends at the
 * missing connection and no account is asked for.
 */
import { beforeEach, expect, test } from 'vitest'
import { S } from '../../localization/S'
import { Stack } from '../../navigation/stack'
import { toasts } from '../../services/ToastMsg'
import { freshApp } from '../../testing/freshApp'
import { isEmail, RegisterScreenState } from './RegisterScreenState'

beforeEach(async () => {
  const phone = await freshApp()
  phone.connectivity = 'none'
})

/**
 * Answers a state whose four texts are valid and whose boxes are unticked; `changes` replaces
 * single texts.
 */
function filledIn(changes: Partial<Record<'name' | 'email' | 'password' | 'repeatPassword', string>> = {}) {
  const state = new RegisterScreenState(new Stack().push(null))
  const texts = {
    name: 'Eve',
    email: 'eve@example.com',
    password: 'apple',
    repeatPassword: 'apple',
    ...changes,
  }
  for (const [name, text] of Object.entries(texts)) state[name as keyof typeof texts].text = text
  return state
}

test('the visitor is told one thing at a time, in the order of the form', async () => {
  // The space at the end makes the repeated password differ from 'apple'.
  const state = filledIn({ repeatPassword: 'apple ' })
  const told = []
  // Each step mends the fault told before it. The first does nothing, so that the untouched form
  // is judged too.
  const mend = [
    () => {},
    () => (state.adultConfirmed = true),
    () => (state.termsAccepted = true),
    () => (state.repeatPassword.text = 'apple'),
  ]
  for (const step of mend) {
    step()
    await state.register()
    told.push(toasts.current?.text)
  }
  expect(told).toEqual([S.yearsold, S.toastForRead, S.toastForPass, S.internetRequired])
})

test('refused fields say so together, and the rest of the form is not looked at', async () => {
  // 'eve@' has no domain and '1234' is one character short of five. The boxes are unticked and the
  // passwords differ as well, yet no toast may tell of it.
  const state = filledIn({ name: '', email: 'eve@', password: '1234' })
  await state.register()
  const { name, email, password } = state
  expect([name.error, email.error, password.error]).toEqual([
    S.validationusername,
    S.validationemailregister,
    S.validatiopass,
  ])
  expect(toasts.current).toBeNull()
})

// The last part of a domain takes two to four characters: 'info' passes and 'museum' doesn't. A
// plus sign, Greek letters and spaces at either end are refused, as nothing is trimmed.
test.each([
  ['first.last-name_1@post.museum-1.gr', true],
  ['eve@example.com', true],
  ['eve@example.info', true],
  ['eve@example.museum', false],
  ['eve+tours@example.com', false],
  ['eve@example', false],
  [' eve@example.com', false],
  ['eve@example.com ', false],
  ['εύα@example.com', false],
])('"%s" as an e-mail address: %s', (text, isTaken) => {
  expect(isEmail(text)).toBe(isTaken)
})
