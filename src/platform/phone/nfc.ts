import { CapacitorNfc } from '@capgo/capacitor-nfc'
import type { NfcNews, NfcReader } from '../platform'
import { sharedSensor } from './sharedSensor'

/**
 * The plugin keeps its events until somebody listens, and would hand an old tag to the next reading. So the app listens
 * from its start, and drops what comes outside a reading.
 */
export async function phoneNfc(): Promise<NfcReader> {
  let tellReading: ((news: NfcNews) => void) | undefined

  await Promise.all([
    CapacitorNfc.addListener('nfcEvent', ({ tag }) => {
      const payload = tag.ndefMessage?.[0]?.payload
      if (payload) tellReading?.(Uint8Array.from(payload))
    }),
    CapacitorNfc.addListener('nfcSessionEnd', () => tellReading?.('failed')),
    CapacitorNfc.addListener('nfcStateChange', ({ enabled }) => enabled || tellReading?.('failed')),
  ])

  return {
    isAvailable: async () => (await CapacitorNfc.getStatus()).status === 'NFC_OK',
    subscribe: sharedSensor<NfcNews>('the NFC reader', {
      async start(tell) {
        tellReading = tell
        try {
          // iOS would end the reading at a tag that the app can't use.
          await CapacitorNfc.startScanning({ invalidateAfterFirstRead: false })
        } catch (failure) {
          tell('failed')
          throw failure
        }
      },
      async stop() {
        tellReading = undefined
        await CapacitorNfc.stopScanning()
      },
    }).subscribe,
  }
}
