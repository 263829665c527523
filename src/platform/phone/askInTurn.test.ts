/*
 * Checks that Bluetooth and the step counter share one queue of permission questions. Both plugins
 * are replaced by mocks that ask the same pretend visitor, so two overlapping questions would make
 * one of the requests answer false.
 */
import { expect, test, vi } from 'vitest'
import { phoneBluetooth } from './bluetooth'
import { phoneSteps } from './steps'

/** Android with a visitor who allows everything: a request that comes while another one shows is cancelled. */
const isAllowed = vi.hoisted(() => {
  let isAsking = false
  return async () => {
    if (isAsking) return false
    isAsking = true
    // Keeps the question open until a later turn of the event loop, which gives a second request
    // time to collide with it.
    await new Promise(setImmediate)
    isAsking = false
    return true
  }
})
vi.mock('@capgo/capacitor-pedometer', () => ({
  CapacitorPedometer: {
    requestPermissions: async () => ({ activityRecognition: (await isAllowed()) ? 'granted' : 'prompt' }),
  },
}))
vi.mock('@capacitor-community/bluetooth-le', () => ({
  BleClient: {
    async initialize() {
      if (!(await isAllowed())) throw new Error('Permission denied')
    },
  },
}))

test('the two permissions that a first visit wants at once are asked for one after the other', async () => {
  const steps = phoneSteps({ subscribe: () => () => {}, onBack: () => () => {} })
  expect(await Promise.all([phoneBluetooth.requestPermission(), steps.requestPermission()])).toEqual([
    true,
    true,
  ])
})
