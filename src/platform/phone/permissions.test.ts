/*
 * Requests two permissions at once from mocks that share one dialog, and expects both to be
 * granted.
 */
import { expect, test, vi } from 'vitest'
import { phoneBluetooth } from './bluetooth'
import { phonePermissions } from './permissions'

/** Android with a visitor who allows everything: a request that comes while another one shows is cancelled. */
const isAllowed = vi.hoisted(() => {
  let isAsking = false
  return async () => {
    // An overlapping request gets false at once, which the mocks below turn into 'prompt' or a
    // rejected initialize.
    if (isAsking) return false
    isAsking = true
    // Keeps the request open past the current turn, so that a second one made meanwhile collides
    // with it.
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
  const answers = await Promise.all([
    phoneBluetooth.requestPermission(),
    phonePermissions.request('activity'),
  ])
  expect(answers).toEqual([true, 'granted'])
})
