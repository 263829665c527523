/*
 * Checks which page follows the choice of a language, and that a second tap opens no further page.
 */
import { expect, test } from 'vitest'
import { LangPicker } from '../../config'
import { stack } from '../../navigation/stack'
import { freshApp } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { LanguageSelectionStateUI } from './LanguageSelectionStateUI'

test.each([
  [undefined, 'the guide, above the languages', ['languages', '/guide']],
  ['yes', 'the guide, above the languages', ['languages', '/guide']],
  ['no', 'the login, in their place', ['/login']],
])('with "firstTimeApp" %s a language leads to %s', async (firstTimeApp, _, pages) => {
  await freshApp(firstTimeApp ? { firstTimeApp } : {})
  const state = new LanguageSelectionStateUI(stack.reset('languages'))
  state.choose('it')
  // By now the first tap has changed the top of the stack, so this one switches the language to
  // 'de' and returns.
  state.choose('de')
  expect(openPages()).toEqual(pages)
  expect(LangPicker.currentLanguage).toBe('de')
})
