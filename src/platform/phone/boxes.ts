/*
 * Keeps each box as JSON in the preferences, under keys such as `name/key`. Opening loads the
 * whole box into memory, so `get` answers at once and `put` shows immediately, while the saving
 * follows behind.
 */
import { Preferences } from '@capacitor/preferences'
import type { Boxes, BoxValue } from '../platform'
import { reportFailure } from '../reportFailure'

export const phoneBoxes: Boxes = {
  async open(name) {
    const prefix = `${name}/`
    const values = new Map<string, BoxValue>()
    for (const key of (await Preferences.keys()).keys) {
      if (!key.startsWith(prefix)) continue
      const { value } = await Preferences.get({ key })
      if (value !== null) values.set(key.slice(prefix.length), JSON.parse(value))
    }
    // Writes are queued: otherwise an older value could overwrite a newer one.
    let writing = Promise.resolve()
    return {
      get: key => values.get(key),
      // A failed write is reported and caught, so the writes queued after it still run.
      put(key, value) {
        values.set(key, value)
        writing = writing
          .then(() => Preferences.set({ key: prefix + key, value: JSON.stringify(value) }))
          .catch(failure => reportFailure(`Keeping ${name}`, failure))
      },
    }
  },
}
