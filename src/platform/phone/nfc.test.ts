/*
 * Runs phoneNfc against a fake plugin whose captured listeners let the test fire tag events by
 * hand, to check which of them reach a subscriber.
 */
import { expect, test, vi } from 'vitest'
import type { NfcNews } from '../platform'
import { phoneNfc } from './nfc'

const plugin = vi.hoisted(() => {
  const listeners: Record<string, (event: unknown) => void> = {}
  return {
    listeners,
    addListener: async (name: string, listener: (event: unknown) => void) => {
      listeners[name] = listener
    },
    startScanning: vi.fn(async () => {}),
    stopScanning: vi.fn(async () => {}),
  }
})
vi.mock('@capgo/capacitor-nfc', () => ({ CapacitorNfc: plugin }))

const touch = (...payload: number[]) => plugin.listeners.nfcEvent({ tag: { ndefMessage: [{ payload }] } })

test('a reading gets its own tags and failures, and none from before it', async () => {
  const nfc = await phoneNfc()
  const told: NfcNews[] = []
  touch(1)
  const stop = nfc.subscribe(news => told.push(news))
  // The reader passes tags on only once its queued start has run, so a touch before this wait
  // would be dropped.
  await vi.waitFor(() => expect(plugin.startScanning).toHaveBeenCalled())
  plugin.listeners.nfcEvent({ tag: {} })
  touch(2)
  stop()
  await vi.waitFor(() => expect(plugin.stopScanning).toHaveBeenCalled())
  // Comes after the stop, so it must add no 'failed' to the list.
  plugin.listeners.nfcSessionEnd({ reason: 'userCancelled' })
  expect(told).toEqual([Uint8Array.of(2)])

  plugin.startScanning.mockRejectedValueOnce(new Error('NFC is switched off'))
  nfc.subscribe(news => told.push(news))
  await vi.waitFor(() => expect(told.at(-1)).toBe('failed'))
})
