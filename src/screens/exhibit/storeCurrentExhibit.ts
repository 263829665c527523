import { inBackground } from '../../platform/reportFailure'
import { selection } from '../../storage/selection'
import { visitState } from '../../storage/visitState'
import type { LoadedExhibit } from './loadExhibit'

/** Notes which exhibit is on the screen. The stored values change at once; their writing is not waited for. */
export function storeCurrentExhibit({ exhibitId, name }: LoadedExhibit) {
  const writes = [selection.set({ exhibitId }), visitState.set({ exhibitName: name })]
  inBackground('Storing the current exhibit', Promise.all(writes))
}
