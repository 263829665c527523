import type { Permissions } from '../platform'

/** Only the camera has a permission of this kind, and browsers ask for it when a picture is first wanted. */
export const browserPermissions: Permissions = {
  async request() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true })
      for (const track of stream.getTracks()) track.stop()
      return 'granted'
    } catch {
      return 'denied'
    }
  },
}
