import { type ExhibitAction, visitEvents } from '../../indoor/visitEvents'
import type { LoadedExhibit } from './loadExhibit'

/** Tells the location service of this exhibit, whatever the selection names by now. Never rejects. */
export const sendExhibitEvent = ({ exhibitId, selection }: LoadedExhibit, action: ExhibitAction) =>
  visitEvents.sendUserActionToMorvik({ action, exhibitId, selection })
