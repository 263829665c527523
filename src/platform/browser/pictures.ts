import type { Pictures } from '../platform'

export const browserPictures: Pictures = {
  async decodes(bytes) {
    try {
      const bitmap = await createImageBitmap(new Blob([bytes]))
      bitmap.close()
      return true
    } catch {
      return false
    }
  },
}
