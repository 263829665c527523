import { realText } from '../../models/realText'
import { inBackground } from '../../platform/reportFailure'
import { selection } from '../../storage/selection'
import { session } from '../../storage/session'
import { visitState } from '../../storage/visitState'
import { MorvikLocationService, type ReportedPosition } from './MorvikLocationService'
import { MorvikRabbit } from './MorvikRabbit'
import {
  contentFields,
  type EventRecord,
  openMuseumFields,
  storedText,
  type VisitMessage,
  visitMessage,
} from './messages'

/** What positioning tells the location service. Each event is published, or queued when that can't be done. */
export const positionEvents = {
  /** The visitor has come near an exhibit, which is told only while a tour runs. */
  data2Morvik(exhibitId: string, position: ReportedPosition) {
    if (visitState.isOnTour) positionEvents.sendExhibitEvent2Morvik(exhibitId, position)
  },

  sendExhibitEvent2Morvik(exhibitId: string, position: ReportedPosition) {
    const open = selection.snapshot()
    const exhibit = { tour: storedText(open, 'tour'), exhibitId, ...contentFields(open) }
    publish(visitMessage('exhibitEvent', { ...visitorAt(position), ...exhibit }))
  },

  /** Tells the position that `MorvikLocationService` keeps, if it has one. */
  sendLocationEvent2Morvik() {
    const position = MorvikLocationService.getLocation2Morvik()
    if (position) publish(visitMessage('userLocationEvent', { ...visitorAt(position), tour: '' }))
  },
}

const publish = (message: VisitMessage) =>
  inBackground('Telling of a position', MorvikRabbit.getInstance().publish(message))

/** The service expects a point in every real number: five is "5.0". */
const visitorAt = ({ latitude, longitude, floor, accuracy }: ReportedPosition): EventRecord => ({
  user: String(session.username),
  ...openMuseumFields(selection.snapshot()),
  latitude: realText(latitude),
  longitude: realText(longitude),
  floor: String(floor),
  accuracy: realText(accuracy),
})
