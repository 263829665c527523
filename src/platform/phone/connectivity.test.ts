/*
 * Checks that a lost connection's return is noticed without an event from the plugin: by polling
 * in the background, or by a reading when the app resumes.
 */
import { expect, test, vi } from 'vitest'
import { memoryPlatform } from '../memory'
import type { ConnectivityState } from '../platform'
import { phoneConnectivity } from './connectivity'

/** The plugin of an Android app in the background: it answers, but sends no events. */
const status = vi.hoisted(() => ({ connected: true, connectionType: 'wifi' }))
vi.mock('@capacitor/network', () => ({
  Network: { getStatus: async () => status, addListener: async () => {} },
}))

test.each([
  ['in the background', 5_000, false],
  ["on the app's return", 0, true],
])('whoever has read that there is no connection learns of its end %s', async (_, waitMs, returns) => {
  // The clock must be faked before the pause starts the polling interval.
  vi.useFakeTimers()
  const { platform, phone } = memoryPlatform()
  const connectivity = await phoneConnectivity(platform.lifecycle)
  phone.become('paused')
  status.connected = false
  // This reading makes "none" the known state, so the later "wifi" counts as a change and is told
  // once.
  expect(await connectivity.state()).toBe('none')
  const told: ConnectivityState[] = []
  connectivity.subscribe(state => told.push(state))

  status.connected = true
  if (returns) phone.become('resumed')
  await vi.advanceTimersByTimeAsync(waitMs)
  expect(told).toEqual(['wifi'])
})
