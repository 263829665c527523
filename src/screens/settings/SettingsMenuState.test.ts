/*
 * Checks how SettingsMenuState reads location and Bluetooth and where its switches lead the
 * visitor. The phone from freshApp plays the device: its fields are what the platform reports, and
 * `asked` collects the system screens and restarts that the app went to. Fields set before
 * openSettings are found by the first check, while those set after it reach the state through a
 * later one.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { answerYes } from '../../testing/answerYes'
import { freshApp, type Phone } from '../../testing/freshApp'
import { SettingsMenuState } from './SettingsMenuState'

let phone: Phone

beforeEach(async () => {
  phone = await freshApp()
})

/**
 * Sets the system first, because the state asks the device profile whether it runs on Android, and
 * returns only after initState has awaited its first check.
 */
async function openSettings(system: 'Android' | 'iOS' = 'Android') {
  phone.profile = { ...phone.profile, system }
  const state = new SettingsMenuState(stack.reset('settings'), { isCityTours: false })
  await state.initState()
  return state
}

/**
 * The answer has to run beside the question, whose promise waits for it: awaiting the question
 * first would never end.
 */
const confirm = (question: Promise<unknown>) => Promise.all([question, answerYes()])

test("coming back from the system's settings reads the states and asks for nothing", async () => {
  const state = await openSettings()
  const request = vi.spyOn(platform.location, 'requestPermission')
  await confirm(state.disableGpsDialog())
  expect([phone.asked, state.gpsOn]).toEqual([['location settings'], true])

  Object.assign(phone, { isLocationOn: false, isBluetoothOn: false, locationPermission: 'denied' })
  phone.become('resumed')
  // The state starts this check without waiting for it, so the test polls until the values arrive.
  await vi.waitFor(() =>
    expect(state).toMatchObject({ gpsOn: false, bluetoothOn: false, permissionStatus: 'denied' }),
  )
  expect(request).not.toHaveBeenCalled()
})

// A limited permission counts as allowed and restarts like a granted one. On iOS restartOnAndroid
// returns before the restart, so nothing is asked. A first "deniedForever" opens no settings,
// because the status before the question was still "denied".
test.each([
  ['Android', 'granted', ['restart']],
  ['Android', 'limited', ['restart']],
  ['Android', 'denied', []],
  ['Android', 'deniedForever', []],
  ['iOS', 'granted', []],
] as const)('on %s the answer "%s" to the location question leads to %j', async (system, answer, asked) => {
  phone.locationPermission = 'denied'
  const state = await openSettings(system)
  // Changed only after the first check has read "denied", as if the visitor were answering the
  // system's question now.
  phone.locationPermission = answer
  // Only what the device has by the time of the restart counts.
  vi.spyOn(platform.app, 'restart').mockImplementation(async () => {
    phone.asked.push(phone.store.get('counter') === '1' ? 'restart' : 'restart without the mark')
  })
  await state.enableLocationPermissionsDialog()
  expect([state.permissionStatus, phone.asked]).toEqual([answer, asked])
})

test("a permission that the system no longer asks for is given in the app's system settings", async () => {
  phone.locationPermission = 'deniedForever'
  await (await openSettings()).enableLocationPermissionsDialog()
  expect(phone.asked).toEqual(['app settings'])
})

test('Bluetooth shows as off without its permission, which only the switch asks for', async () => {
  vi.spyOn(platform.bluetooth, 'isReadable').mockResolvedValue(false)
  const request = vi.spyOn(platform.bluetooth, 'requestPermission').mockResolvedValue(false)
  const state = await openSettings()
  expect([state.bluetoothOn, request.mock.calls]).toEqual([false, []])
  await confirm(state.switchBluetoothDialog(true))
  expect([state.bluetoothOn, phone.asked]).toEqual([false, ['app settings']])
})

test('Bluetooth that was switched on meanwhile is left alone', async () => {
  phone.isBluetoothOn = false
  const state = await openSettings()
  const switching = vi.spyOn(platform.bluetooth, 'switch')
  // The state still holds false here. The switch asks the device again, finds it on as wanted and
  // returns, and the closing check then sets bluetoothOn to true.
  phone.isBluetoothOn = true
  await confirm(state.switchBluetoothDialog(true))
  expect(switching).not.toHaveBeenCalled()
  expect(state.bluetoothOn).toBe(true)
})

// On Android a refused switch-on ends there, while a refused switch-off opens the Bluetooth
// settings. On iOS the settings open without a call to switch. The phone itself has not changed,
// so the last check brings bluetoothOn back to its old value.
test.each([
  ['Android', true, []],
  ['Android', false, ['bluetooth settings']],
  ['iOS', true, ['bluetooth settings']],
] as const)('where %s does not switch Bluetooth to %s, the switch stays', async (system, on, asked) => {
  phone.isBluetoothOn = !on
  const state = await openSettings(system)
  vi.spyOn(platform.bluetooth, 'switch').mockResolvedValue(false)
  await confirm(state.switchBluetoothDialog(on))
  expect([state.bluetoothOn, phone.asked]).toEqual([!on, asked])
})
