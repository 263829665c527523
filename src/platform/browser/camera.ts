/*
 * Opens a video stream, preferably from the rear camera, and offers a torch switch only where the
 * track reports a torch.
 */
import type { OpenCamera } from '../platform'

/** Not in the standard's types, though the phones' web views have it. */
interface Torch {
  torch?: boolean
}

export async function openCamera(): Promise<OpenCamera> {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
  })
  const [track] = stream.getVideoTracks()
  // Not every browser has `getCapabilities`; without it `switchTorch` stays undefined.
  const hasTorch = (track.getCapabilities?.() as Torch | undefined)?.torch
  return {
    stream,
    switchTorch: hasTorch
      ? torch => track.applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] })
      : undefined,
    close: () => track.stop(),
  }
}
