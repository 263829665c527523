import type { Permissions } from '../platform'

/** Browsers count no steps, and ask for the camera when a picture is first wanted. */
export const browserPermissions: Permissions = {
  async request(name) {
    if (name === 'activity') return 'denied'
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true })
      for (const track of stream.getTracks()) track.stop()
      return 'granted'
    } catch {
      return 'denied'
    }
  },
}
