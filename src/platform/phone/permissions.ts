/*
 * Asks for the activity permission and turns the plugin's answer into the app's own states.
 */
import { CapacitorPedometer } from '@capgo/capacitor-pedometer'
import type { Permissions } from '../platform'
import { askInTurn } from './askInTurn'

export const phonePermissions: Permissions = {
  async request() {
    const { activityRecognition } = await askInTurn(() => CapacitorPedometer.requestPermissions())
    if (activityRecognition === 'granted') return 'granted'
    // An answer such as 'prompt' becomes 'denied', not 'deniedForever'.
    return activityRecognition === 'denied' ? 'deniedForever' : 'denied'
  },
}
