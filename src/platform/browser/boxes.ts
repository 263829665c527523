/*
 * Keeps named boxes of values as JSON in `localStorage`, with the box's name and a slash before
 * each key.
 */
import type { Boxes, BoxValue } from '../platform'

export const browserBoxes: Boxes = {
  async open(name) {
    const keyOf = (key: string) => `${name}/${key}`
    return {
      get: key => {
        const stored = localStorage.getItem(keyOf(key))
        return stored === null ? undefined : (JSON.parse(stored) as BoxValue)
      },
      put: (key, value) => localStorage.setItem(keyOf(key), JSON.stringify(value)),
    }
  },
}
