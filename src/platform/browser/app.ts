import type { AppControl } from '../platform'

/** A tab that the visitor opened can't close itself: an empty page takes the app's place. */
async function leave() {
  window.close()
  location.replace('about:blank')
}

export const browserApp: AppControl = {
  restart: async () => location.reload(),
  close: leave,
}
