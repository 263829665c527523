/*
 * Checks pictures by letting the browser decode them; a failure is answered with false or null,
 * not thrown.
 */
import type { Pictures } from '../platform'

export const browserPictures: Pictures = {
  async decodes(bytes) {
    try {
      const bitmap = await createImageBitmap(new Blob([bytes]))
      // Frees the decoded pixels without waiting for garbage collection.
      bitmap.close()
      return true
    } catch {
      return false
    }
  },
  sizeOf(url) {
    const image = new Image()
    return new Promise(resolve => {
      image.onload = () => resolve({ width: image.naturalWidth, height: image.naturalHeight })
      image.onerror = () => resolve(null)
      image.src = url
    })
  },
}
