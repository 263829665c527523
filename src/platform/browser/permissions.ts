import type { PermissionState, Permissions } from '../platform'

async function cameraState(): Promise<PermissionState> {
  try {
    const { state } = await navigator.permissions.query({ name: 'camera' })
    if (state === 'granted') return 'granted'
    return state === 'denied' ? 'deniedForever' : 'denied'
  } catch {
    // Some browsers have no such query: the answer comes with the request.
    return 'denied'
  }
}

async function requestCamera(): Promise<PermissionState> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    for (const track of stream.getTracks()) track.stop()
    return 'granted'
  } catch {
    return 'denied'
  }
}

export const browserPermissions: Permissions = {
  state: cameraState,
  request: requestCamera,
}
