/** What visitors do with the open exhibit, in the words of the location service. */
export type ExhibitAction =
  | 'Auto-started audio of exhibit'
  | 'Manually started audio of exhibit'
  | 'Paused audio of exhibit'
  | 'Resumed audio of exhibit'
  | 'Audio of exhibit finished'
  | 'Audio of exhibit stopped with exit'
  | 'Opened image of exhibit'

/**
 * What the location service is told of a visit. The link to it does not exist yet, so nothing is sent; pages
 * tell it here all the same, once a thing has happened, and nobody waits for it.
 */
export const visitEvents = {
  async tellOfExhibit(_action: ExhibitAction, _exhibitId: string | null) {},
}
