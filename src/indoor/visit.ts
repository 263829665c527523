import { inBackground } from '../platform/reportFailure'
import type { Selection } from '../storage/selection'
import { MorvikRabbit } from './link/MorvikRabbit'
import { clearDataMessage, type UserAction, userActionMessage } from './link/userActions'
import { indoor } from './positioning/Indoor'
import { visitEvents } from './visitEvents'

/**
 * What goes on beside the pages of a visit: finding the visitor, and the link that tells the location service of
 * the visit.
 */
export const visit = {
  /** Finds the visitor in the open museum or city tour from now on. */
  startPositioning: () => indoor.startIndoorService(),

  /** Takes effect at once, also over a start that still waits. */
  stopPositioning: () => indoor.stopIndoorService(),

  /** Opens the link, and tells the location service that the visitor has entered the open museum. */
  openMuseum: () => openLink({ action: 'Open Museum' }),

  /** Opens the link, and tells the location service that the visitor has begun the open city tour. */
  openCityTour: () => openLink({ action: 'Open tour' }),

  /** Tells the location service that the visitor leaves the open museum. */
  closeMuseum: () => visitEvents.sendUserActionToMorvik({ action: 'Close Museum' }),

  /** Tells the location service that the visitor has left the tour of this selection. */
  closeTour: (left: Selection) =>
    visitEvents.sendUserActionToMorvik({ action: 'Close tour', selection: left }),

  /** Tells the location service that the visitor has deleted a museum's content from the device. */
  async clearMuseumData(museumId: number, museumName: string) {
    const link = MorvikRabbit.getInstance()
    const message = clearDataMessage(museumId, museumName)
    if (link.isVisitOn) return link.publish(message)
    link.setupPublishClientConnection(message)
    await link.closePublisherChannel()
  },

  /** Nobody waits for the link to close. What has been told before still leaves, or is queued. */
  closeLink() {
    const link = MorvikRabbit.getInstance()
    inBackground('Closing the link', Promise.all([link.closeConsumerQueue(), link.closePublisherChannel()]))
  },
}

function openLink(firstAction: UserAction) {
  const link = MorvikRabbit.getInstance()
  link.setupConsumerClientConnection()
  link.setupPublishClientConnection(userActionMessage(firstAction))
}
