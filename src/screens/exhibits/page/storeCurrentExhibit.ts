import { inBackground } from '../../../platform/reportFailure'
import { selection } from '../../../storage/selection'
import { visitState } from '../../../storage/visitState'
import type { LoadedExhibit } from './loadExhibit'

/** Notes which exhibit is on the screen. The stored values change at once; their writing is not waited for. */
export function storeCurrentExhibit({ exhibitId, name, author, linkedMuseumId, online }: LoadedExhibit) {
  const writes = online
    ? [
        selection.set({
          authorOnlineScan: String(author),
          linkedMuseumId: linkedMuseumId?.toString() ?? null,
        }),
      ]
    : [selection.set({ exhibitId }), visitState.set({ exhibitName: name })]
  inBackground('Storing the current exhibit', Promise.all(writes))
}

/** For the way back from an exhibit of the server. */
export function forgetOnlineExhibit() {
  inBackground('Forgetting an exhibit', selection.set({ authorOnlineScan: null, linkedMuseumId: null }))
}
