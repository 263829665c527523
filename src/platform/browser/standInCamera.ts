import type { OpenCamera } from '../platform'

const side = 720
const pictureSide = 200
const frameMs = 100

/** A camera that looks at a wall, and at the picture that is held before it, which is given by its address. */
export function standInCamera(heldPicture: () => string | null | undefined, onClose: () => void): OpenCamera {
  const canvas = Object.assign(document.createElement('canvas'), { width: side, height: side })
  const context = canvas.getContext('2d')!
  const picture = new Image()
  const film = setInterval(() => {
    context.fillStyle = 'slategrey'
    context.fillRect(0, 0, side, side)
    const address = heldPicture()
    if (!address) return
    if (picture.src !== address) picture.src = address
    const corner = (side - pictureSide) / 2
    if (picture.naturalWidth > 0) context.drawImage(picture, corner, corner, pictureSide, pictureSide)
  }, frameMs)
  const stream = canvas.captureStream()
  return {
    stream,
    close() {
      clearInterval(film)
      for (const track of stream.getTracks()) track.stop()
      onClose()
    },
  }
}
