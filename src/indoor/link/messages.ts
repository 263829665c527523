import { locationService } from '../../deployment'
import { type Selection, selection } from '../../storage/selection'
import { deviceIdentity, session } from '../../storage/session'

/** The order that the location service expects. Each kind of event has some of these keys. */
const keyOrder = [
  'eventType',
  'timestamp',
  'user',
  'museumname',
  'museumId',
  'tour',
  'latitude',
  'longitude',
  'floor',
  'accuracy',
  'action',
  'exhibitId',
  'ageCategory',
  'language',
  'deviceUniqueId',
  'operatingSystem',
] as const

/** A key whose value is undefined is left out. */
export type EventRecord = Partial<Record<(typeof keyOrder)[number], string | null>>

export type VisitMessage = { thingID: number; data: EventRecord }

/** The message of an event that happens now, for this user on this device. */
export function visitMessage(
  eventType: 'userAction' | 'exhibitEvent' | 'userLocationEvent',
  fields: EventRecord,
): VisitMessage {
  const record: EventRecord = {
    eventType,
    timestamp: String(Date.now()),
    user: session.username,
    deviceUniqueId: String(deviceIdentity.deviceUniqueId),
    operatingSystem: String(deviceIdentity.operatingSystem),
    ...fields,
  }
  const entries = keyOrder.filter(key => record[key] !== undefined).map(key => [key, record[key]])
  return { thingID: locationService.thingId, data: Object.fromEntries(entries) }
}

/** The message as it waits in the queue: its type tells the service that it comes late. */
export const offlineTwin = ({ thingID, data }: VisitMessage): VisitMessage => ({
  thingID,
  data: { ...data, eventType: `${data.eventType}Offline` },
})

/** The service gets a value of the selection as the store spells it; one that was never stored is "null". */
export const storedText = (open: Selection, name: keyof Selection) =>
  String(selection.spelling(name, open[name]))

export const museumFields = (museumId: string, museumName: string): EventRecord => ({
  museumname: museumName.replace(/["']/g, ''),
  museumId,
})

export const openMuseumFields = (open: Selection) =>
  museumFields(storedText(open, 'museum'), storedText(open, 'museumName'))

export const contentFields = (open: Selection): EventRecord => ({
  ageCategory: storedText(open, 'ageCategory'),
  language: storedText(open, 'language'),
})
