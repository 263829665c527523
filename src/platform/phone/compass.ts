import type { PluginListenerHandle } from '@capacitor/core'
import { NativeServices } from '@quenvalde/native-services'
import type { Compass } from '../platform'
import { sharedSensor } from './sharedSensor'

let listening: PluginListenerHandle | undefined

export const phoneCompass: Compass = {
  isAvailable: async () => (await NativeServices.hasCompass()).value,
  subscribe: sharedSensor<number>('the compass', {
    async start(tell) {
      // The phone measures along its long side, which lies across the screen of a turned one.
      listening = await NativeServices.addListener('heading', ({ heading }) =>
        tell((heading + screen.orientation.angle) % 360),
      )
      await NativeServices.startCompass()
    },
    async stop() {
      await listening?.remove()
      await NativeServices.stopCompass()
    },
  }).subscribe,
}
