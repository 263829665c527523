import type { PluginListenerHandle } from '@capacitor/core'
import { CapacitorPedometer } from '@capgo/capacitor-pedometer'
import type { Lifecycle, Steps } from '../platform'
import { askInTurn } from './askInTurn'
import { sharedSensor } from './sharedSensor'

let listening: PluginListenerHandle | undefined

const pedometer = sharedSensor<void>('the step counter', {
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
})

/**
 * The pedometer is off while the app is away. It would count on, and tell all those steps on the app's return, when
 * nobody knows in which directions they were taken.
 */
export const phoneSteps = (lifecycle: Lifecycle): Steps => ({
  async requestPermission() {
    const { activityRecognition } = await askInTurn(() => CapacitorPedometer.requestPermissions())
    return activityRecognition === 'granted'
  },
  subscribe(listener) {
    let stopCounting = pedometer.subscribe(listener)
    const stopFollowingApp = lifecycle.subscribe(state => {
      stopCounting()
      if (state === 'resumed') stopCounting = pedometer.subscribe(listener)
    })
    return () => {
      stopFollowingApp()
      stopCounting()
    }
  },
})
