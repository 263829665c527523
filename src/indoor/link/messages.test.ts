/*
 * Pins down the text of the messages that user actions and positions turn into. The first table
 * compares whole bodies, once as a local broker receives them and once as the offline queue stores
 * them. The later cases need no broker: they keep the phone offline, so that a message, once
 * built, can be read back from the queue.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { selection } from '../../storage/selection'
import { visitState } from '../../storage/visitState'
import { LocalBroker } from '../../testing/brokers/LocalBroker'
import { freshApp, type Stored } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { rowsOf } from '../../testing/testDatabase'
import { isLinkOpen, queuedEvents, until, visitingApp } from '../../testing/visitingApp'
import { visit } from '../visit'
import { visitEvents } from '../visitEvents'
import { MorvikLocationService } from './MorvikLocationService'
import { MorvikRabbit } from './MorvikRabbit'
import { positionEvents } from './positionEvents'
import type { UserAction } from './userActions'

/**
 * Taken off its object, as `visit.closeMuseum` is in the table below, so neither may rely on
 * `this`.
 */
const tell = visitEvents.sendUserActionToMorvik
const beacons = { latitude: 37.5, longitude: 23, floor: 1, accuracy: 5 }
const fix = { latitude: -0.125, longitude: 23.7, accuracy: 12.5 }

const broker = new LocalBroker()
beforeEach(() => {
  // No fake timers are installed here, so this fixes the date alone and timers keep running.
  vi.setSystemTime(1700000000000)
})
afterEach(async () => {
  MorvikRabbit.reset()
  // Runs after the offline cases too, in which the broker was never started.
  await broker.kill()
  vi.useRealTimers()
})

const head = (type: string) =>
  `{"thingID":514,"data":{"eventType":"${type}","timestamp":"1700000000000","user":"guest",`
/**
 * The name is stored with double quotes and an apostrophe, and both are gone from the message.
 */
const museum = '"museumname":"Το Μουσείο dArte","museumId":"1",'
const content = '"ageCategory":"3","language":"en",'
const device = '"deviceUniqueId":"device","operatingSystem":"Android"}}'
/**
 * Whole coordinates and accuracies get a decimal, 23 becoming "23.0" and 5 "5.0", while the floor
 * stays "1".
 */
const place = '"latitude":"37.5","longitude":"23.0","floor":"1","accuracy":"5.0",'

// Tour 4 and exhibit 99 are stored, but the action decides what is told: the free tour is "0", a
// position has an empty tour, an action on the museum has none, and 99 never shows up.
test.each<[string, () => unknown, string]>([
  [
    'an action on an exhibit',
    () => tell({ action: 'Open exhibit', exhibitId: 11 }),
    `${head('userAction')}${museum}"tour":"4","action":"Open exhibit","exhibitId":"11",${content}${device}`,
  ],
  [
    'an action without the id of the museum',
    () => tell({ action: 'Close exhibit', exhibitId: 11, withoutMuseumId: true }),
    `${head('userAction')}"museumname":"Το Μουσείο dArte","tour":"4","action":"Close exhibit","exhibitId":"11",${content}${device}`,
  ],
  [
    'an action on a tour',
    () => tell({ action: 'Close tour' }),
    `${head('userAction')}${museum}"tour":"4","action":"Close tour","exhibitId":"",${content}${device}`,
  ],
  [
    'an action on the free tour',
    () => tell({ action: 'Open tour', isFreeTour: true }),
    `${head('userAction')}${museum}"tour":"0","action":"Open tour","exhibitId":"",${content}${device}`,
  ],
  [
    'an action on the museum',
    visit.closeMuseum,
    `${head('userAction')}${museum}"action":"Close Museum",${content}${device}`,
  ],
  [
    'deleted data',
    () => visit.clearMuseumData(2, "Ship's log"),
    `${head('userAction')}"museumname":"Ships log","museumId":"2","action":"Clear data Museum",${device}`,
  ],
  [
    'a near exhibit',
    () => positionEvents.data2Morvik('11', beacons),
    `${head('exhibitEvent')}${museum}"tour":"4",${place}"exhibitId":"11",${content}${device}`,
  ],
  [
    'a position',
    () => {
      // A position event takes no position as an argument, unlike a near exhibit, so the service
      // must hold one first.
      MorvikLocationService.updateBeaconLocation(beacons)
      positionEvents.sendLocationEvent2Morvik()
    },
    `${head('userLocationEvent')}${museum}"tour":"",${place}${device}`,
  ],
])('the bytes of %s, published and queued', async (_, send, bytes) => {
  await broker.start()
  const { phone } = await visitingApp(broker, {
    museumName: `Το "Μουσείο" d'Arte`,
    tour: '4',
    exhibitId: '99',
    ontour: 'yes',
  })
  const { messages } = server.state.locationService
  // Without a first message, so that the tested one is the only one to arrive.
  MorvikRabbit.getInstance().setupPublishClientConnection(null)
  await until(isLinkOpen)
  await send()
  // The close waits for messages under way, so the broker has the message before the comparison.
  await MorvikRabbit.getInstance().closePublisherChannel()
  expect(messages.map(({ body }) => body)).toEqual([bytes])

  // The publisher's close has ended the visit, so it is being offline that makes `publish` queue
  // the message now.
  phone.connect('none')
  await send()
  await until(async () => (await queuedEvents()).length > 0)
  // The row differs in two ways: "userAction" becomes "userActionOffline", and double quotes
  // become apostrophes.
  const row = bytes.replace('","timestamp', 'Offline","timestamp').replaceAll('"', "'")
  expect(await rowsOf('OfflineMorvikData', 'data')).toEqual([{ data: row }])
})

/** Offline, the queue shows every message that is built. */
async function offlineApp(stored: Stored) {
  const phone = await freshApp({ museumName: 'Museum', ...stored })
  phone.connect('none')
}

const openExhibit = { action: 'Open exhibit', exhibitId: 11 } as const

// A value never stored comes out as a real null or as the text "null", depending on the field and
// the action: the tour is null for an exhibit but "null" for "Close tour". A tour that was left
// stays empty.
test.each<[string, Stored, UserAction, object[]]>([
  ['values never stored', {}, openExhibit, [{ user: null, tour: null, museumId: 'null', language: 'null' }]],
  ['a user as text', {}, { ...openExhibit, userAsText: true }, [{ user: 'null' }]],
  ['a tour never stored', {}, { action: 'Close tour' }, [{ tour: 'null' }]],
  ['a tour that was left', { tour: '' }, openExhibit, [{ tour: '' }]],
  [
    'a user with an apostrophe',
    { username: "o'hara@example.com" },
    openExhibit,
    [{ user: "o'hara@example.com" }],
  ],
  ['no museum name', { museumName: '' }, openExhibit, []],
  ['inside a museum only, outside', { museum: '' }, { ...openExhibit, insideMuseumOnly: true }, []],
  [
    'inside a museum only, inside',
    { museum: '1' },
    { ...openExhibit, insideMuseumOnly: true },
    [{ museumId: '1' }],
  ],
])('user actions: %s', async (_, stored, action, events) => {
  await offlineApp(stored)
  await tell(action)
  // Arrays must also match in length here, so an empty list means that nothing was queued.
  expect(await queuedEvents()).toMatchObject(events)
})

test("an action names the page's selection, whatever is open by then", async () => {
  await offlineApp({ museum: '70', museumName: 'CityTour-Old town', tour: '2' })
  // Taken before the selection moves on. `closeTour` must name museum 70 and tour 2 from it, not
  // the museum open by then.
  const left = selection.snapshot()
  await selection.set({ museum: '1', museumName: 'Harbour Museum', tour: null })
  await visit.closeTour(left)
  expect(await queuedEvents()).toMatchObject([{ museumId: '70', museumname: 'CityTour-Old town', tour: '2' }])
})

test('positions follow the beacons before GPS, and near exhibits are told only during a tour', async () => {
  await offlineApp({})
  const { updateBeaconLocation, updategpsLoc, resetDataByBeacon } = MorvikLocationService
  // Six reports give four events. The first and fifth find no position; the second and sixth tell
  // GPS; the third and fourth tell the beacons, since a GPS fix is ignored while they hold the
  // visitor.
  for (const change of [
    () => {},
    () => updategpsLoc(fix),
    () => updateBeaconLocation(beacons),
    () => updategpsLoc(fix),
    resetDataByBeacon,
    () => updategpsLoc(fix),
  ]) {
    change()
    positionEvents.sendLocationEvent2Morvik()
  }
  // No tour is on yet, so exhibit 11 must leave no row.
  positionEvents.data2Morvik('11', beacons)
  await visitState.set({ isOnTour: true })
  positionEvents.data2Morvik('12', beacons)

  // Exhibit 12 is told last, so once its row is there the earlier ones are expected too.
  await until(async () => (await queuedEvents()).some(event => event.exhibitId === '12'))
  const byGps = { user: 'null', latitude: '-0.125', floor: '0', accuracy: '12.5' }
  const byBeacons = { latitude: '37.5', floor: '1' }
  expect(await queuedEvents()).toMatchObject([byGps, byBeacons, byBeacons, byGps, { exhibitId: '12' }])
})
