import { CapacitorPedometer } from '@capgo/capacitor-pedometer'
import { browserPermissions } from '../browser/permissions'
import type { Permissions } from '../platform'
import { askInTurn } from './askInTurn'

export const phonePermissions: Permissions = {
  async request(name) {
    // The shells hand the web view's own camera request to the system.
    if (name === 'camera') return browserPermissions.request(name)
    const { activityRecognition } = await askInTurn(() => CapacitorPedometer.requestPermissions())
    if (activityRecognition === 'granted') return 'granted'
    return activityRecognition === 'denied' ? 'deniedForever' : 'denied'
  },
}
