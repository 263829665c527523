/*
 * Checks the page that follows a choice of language when the first-run mark is read from storage
 * asynchronously.
 */
import type { ReactElement } from 'react'
import { expect, test } from 'vitest'
import { LangPicker } from '../../config'
import { stack } from '../../navigation/stack'
import { freshDatabase } from '../../testing/testDatabase'
import { InAppGuide, LoginScreen } from '../pages'
import { LanguageSelectionStateUI } from './LanguageSelectionStateUI'

test.each([
  [undefined, 'the guide, above the languages', [undefined, InAppGuide]],
  ['yes', 'the guide, above the languages', [undefined, InAppGuide]],
  ['no', 'the login, in their place', [LoginScreen]],
])('with "firstTimeApp" %s a language leads to %s', async (firstTimeApp, _, pages) => {
  await freshDatabase(firstTimeApp ? { firstTimeApp } : {})
  const state = new LanguageSelectionStateUI(stack.reset('languages'))
  // Both calls switch the language before they wait for the storage, so 'de' wins. The first to
  // resume changes the stack, and the other then finds its entry no longer on top.
  await Promise.all([state.choose('it'), state.choose('de')])
  // The languages entry was made from a plain string, which has no component type, hence the
  // undefined.
  expect(stack.entries.map(({ view }) => (view as ReactElement).type)).toEqual(pages)
  expect(LangPicker.currentLanguage).toBe('de')
})
