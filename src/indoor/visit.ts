import type { Selection } from '../storage/selection'
/**
 * What goes on beside the pages of a visit: finding the visitor, and the link that tells the location service of
 * the visit. Neither is started by anything yet, so there is nothing to end; pages call it here all the same, so
 * that both can come without a change to them.
 */
export const visit = {
  async startPositioning() {},
  async stopPositioning() {},

  /** Opens the link, and tells the location service that the visitor has entered the open museum. */
  async openMuseum() {},

  /** Tells the location service that the visitor leaves the open museum. The visitor waits for it. */
  async closeMuseum() {},

  /** Tells the location service that the visitor has left the tour of this selection. */
  async closeTour(_left: Selection) {},

  /** Tells the location service that the visitor has deleted a museum's content from the device. */
  async clearMuseumData(_museumId: number, _museumName: string) {},

  /** Nobody waits for the link to close: without a connection that can take long. */
  closeLink() {},
}
