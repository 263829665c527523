/*
 * Checks that reading whether Bluetooth is on never brings up the permission question. The mocked
 * plugin notes a question whenever it is initialized without permission, and each case sets the
 * state of the phone anew.
 */
import { expect, test, vi } from 'vitest'
import { phoneBluetooth } from './bluetooth'

const phone = vi.hoisted(() => ({ system: '', isAllowed: false, isOn: false, wasAsked: false }))

vi.mock('@capacitor/core', () => ({ Capacitor: { getPlatform: () => phone.system } }))
vi.mock('@quenvalde/native-services', () => ({
  NativeServices: {
    isBluetoothOn: async () => ({ value: phone.isOn }),
    isBluetoothAllowed: async () => ({ value: phone.isAllowed }),
  },
}))
vi.mock('@capacitor-community/bluetooth-le', () => ({
  BleClient: {
    async initialize() {
      if (phone.isAllowed) return
      phone.wasAsked = true
      throw new Error('Permission denied')
    },
    isEnabled: async () => phone.isOn,
  },
}))

// Without permission, iOS can't tell the state and `isOn` assumes true. With it, initializing asks
// nothing and the real state, here false, comes through.
test.each([
  { system: 'android', isAllowed: false, isOn: true },
  { system: 'android', isAllowed: false, isOn: false },
  { system: 'ios', isAllowed: false, isOn: true },
  { system: 'ios', isAllowed: true, isOn: false },
])('Bluetooth is read without a question: %o', async state => {
  Object.assign(phone, state, { wasAsked: false })
  expect(await phoneBluetooth.isOn()).toBe(state.isOn)
  expect(phone.wasAsked).toBe(false)
})
