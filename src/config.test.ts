/*
 * Runs the pickers against a platform kept in memory, where opening them twice plays two starts of
 * the app.
 */
import { expect, test } from 'vitest'
import { LangPicker, openPickers, ThemePicker } from './config'
import { memoryPlatform } from './platform/memory'
import { installPlatform } from './platform/platform'

test('the first start keeps the starting values, a later one finds the choices', async () => {
  const { platform, phone } = memoryPlatform()
  installPlatform(platform)
  await openPickers()
  // Each box holds one value, under the box's own name.
  const stored = () => Object.fromEntries([...phone.boxes].map(([name, values]) => [name, values.get(name)]))
  expect(stored()).toEqual({
    currentTheme: false,
    currentLanguage: 'en',
    currentAccess: 'Public',
    currentIsCityTour: 'false',
    currentDirectoryPath: '',
  })

  ThemePicker.switchTheme()
  LangPicker.switchLanguage('gr')
  expect(stored()).toMatchObject({ currentTheme: true, currentLanguage: 'gr' })

  // Written past the picker, so that 'de' can only come from reading the box again.
  phone.boxes.get('currentLanguage')?.set('currentLanguage', 'de')
  await openPickers()
  expect([ThemePicker.isDark, LangPicker.currentLanguage]).toEqual([true, 'de'])
})
