import type { PluginListenerHandle } from '@capacitor/core'
import { CapacitorPedometer } from '@capgo/capacitor-pedometer'
import type { Steps } from '../platform'
import { sharedSensor } from './sharedSensor'

let listening: PluginListenerHandle | undefined

export const phoneSteps: Steps = {
  subscribe: sharedSensor<void>('the step counter', {
    async start(tell) {
      if (!(await CapacitorPedometer.isAvailable()).stepCounting) return
      // The plugin tells the sum of the steps since its start, often several steps at once.
      let told = 0
      listening = await CapacitorPedometer.addListener('measurement', ({ numberOfSteps = 0 }) => {
        for (; told < numberOfSteps; told++) tell()
      })
      await CapacitorPedometer.startMeasurementUpdates()
    },
    async stop() {
      await listening?.remove()
      await CapacitorPedometer.stopMeasurementUpdates()
    },
  }),
}
