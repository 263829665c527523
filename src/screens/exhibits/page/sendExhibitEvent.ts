import { type ExhibitAction, visitEvents } from '../../../indoor/visitEvents'
import type { ExhibitVariant } from './exhibitVariants'
import type { LoadedExhibit } from './loadExhibit'

/** An exhibit from the server also opens outside a museum, where it is no part of a visit. */
const subjectOf = ({ exhibitId, selection, online }: LoadedExhibit) => ({
  exhibitId,
  selection,
  insideMuseumOnly: online !== undefined,
})

/** Tells the location service of this exhibit, whatever the selection names by now. Never rejects. */
export const sendExhibitEvent = (exhibit: LoadedExhibit, action: ExhibitAction) =>
  visitEvents.sendUserActionToMorvik({ action, ...subjectOf(exhibit) })

export const sendOpenExhibit = (exhibit: LoadedExhibit, variant: ExhibitVariant) =>
  visitEvents.sendUserActionToMorvik({
    action: 'Open exhibit',
    ...subjectOf(exhibit),
    userAsText: variant.opensWithUserAsText,
  })

export const sendCloseExhibit = (exhibit: LoadedExhibit, variant: ExhibitVariant) =>
  visitEvents.sendUserActionToMorvik({
    action: 'Close exhibit',
    ...subjectOf(exhibit),
    withoutMuseumId: variant.closesWithoutMuseumId,
  })
