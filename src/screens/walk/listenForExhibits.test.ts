/*
 * Announces exhibit ids at the gate and checks what opens above the walk's page, what is recorded
 * and what is held back. Each test starts on a fresh app with a listener for the free tour, which
 * startTour() replaces by one for a stored tour. Timers are faked, so the helpers settle after
 * each act to let the listener's asynchronous work go on. announce() leaves the opened page
 * standing, while passBy() also closes it and so lets the listener finish.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { IsCityTourPicker } from '../../config'
import { exhibitGate } from '../../indoor/positioning/exhibitGate'
import { freeTourPosition } from '../../indoor/positioning/freeTourPosition'
import { indoor } from '../../indoor/positioning/Indoor'
import { visitorPosition } from '../../indoor/positioning/visitorPosition'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { type Entry, stack } from '../../navigation/stack'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { putExhibits } from '../../testing/putExhibits'
import { put } from '../../testing/testDatabase'
import { BeaconExhibitListView } from './BeaconExhibitListView'
import { listenForExhibits } from './listenForExhibits'

/**
 * The ids follow the order of the names in beforeEach, from Bell as 1 to Foreign as 6; 7 is put
 * there by itself.
 */
const [bell, anchor, chart, fountain, statue, foreign, withoutText] = [1, 2, 3, 4, 5, 6, 7]
const beaconPosition = { latitude: 40, longitude: 22, floor: 1, accuracy: 3, timestamp: 0 }

let phone: Phone
let walkPage: Entry
let stop: () => void
const onReturn = vi.fn()

beforeEach(async () => {
  phone = await freshApp({
    mobileAccess: 'Public',
    museum: '1',
    tour: '0',
    language: 'en',
    agecategoryid: '3',
  })
  const outdoors = { map: 'external' }
  await putExhibits({
    Bell: {},
    Anchor: { latitude: 40.0001, longitude: 22 },
    Chart: {},
    Fountain: outdoors,
    Statue: outdoors,
    Foreign: { museumId: 2 },
  })
  // Gets a row in Exhibits but no text, so readExhibits() leaves it out.
  await put('Exhibits', { id: withoutText, museumId: 1 })
  onReturn.mockReset()
  vi.useFakeTimers()
  walkPage = stack.reset('walk')
  stop = listenForExhibits(walkPage, { isFromBeaconTour: false, onReturn })
})
// Reads `stop` only now, so that it ends the listener of startTour() where a test has replaced the
// first.
afterEach(() => stop())

const settle = () => vi.advanceTimersByTimeAsync(0)

function announce(...ids: number[]) {
  exhibitGate.announce(ids.map(String))
  return settle()
}

function goBack() {
  stack.top!.close()
  return settle()
}

/** Announces, and comes back from what has opened. Answers the exhibit's id, the list's names, or null. */
async function passBy(...ids: number[]) {
  await announce(...ids)
  const [, route] = openPages()
  if (!route) return null
  const listed = await SQLiteProvider.db.getAllBeaconExhibitFromEDesc()
  await goBack()
  return route === '/exhibit' ? Number(selection.exhibitId) : listed.map(({ name }) => name)
}

async function startTour(...ids: number[]) {
  // The rows and the selection must stand before listenForExhibits() is called, as its listener
  // reads the tour at once and only once.
  await put(
    'TourExhibits',
    ...ids.map((exhibitsId, rowindex) => ({ toursId: 4, exhibitsId, rowindex, language: 'en' })),
  )
  await selection.set({ tour: '4' })
  stop()
  stop = listenForExhibits(walkPage, { isFromBeaconTour: true, onReturn })
}

test('an exhibit opens with a vibration, holds others back, and re-arms the beacons when it is left', async () => {
  // Spied on only now, after the call that listening itself makes at its start, so the one call
  // counted below comes from the return to the walk.
  const rearm = vi.spyOn(indoor, 'resetAllInsidesBeacons')
  visitorPosition.latestBeaconPosition = beaconPosition
  await announce(bell)
  await announce(anchor)
  expect([openPages(), selection.exhibitId]).toEqual([['walk', '/exhibit'], '1'])
  expect(phone.asked).toEqual(['vibrate 300'])
  expect(freeTourPosition.userPos).toEqual({ latitude: 40, longitude: 22, floor: 1 })
  expect(onReturn).not.toHaveBeenCalled()
  await goBack()
  expect([onReturn.mock.calls.length, rearm.mock.calls.length, exhibitGate.isOpen]).toEqual([1, 1, true])
})

test.each([
  ['of another museum', foreign],
  ['without a text in the language', withoutText],
])('an exhibit %s is turned away, and the next one opens', async (_, id) => {
  expect(await passBy(id)).toBeNull()
  expect([selection.exhibitId, phone.asked]).toEqual([null, []])
  // The ids are filtered before they are counted: of the two announced one is left, so the
  // exhibit's page opens and not the list.
  expect(await passBy(id, bell)).toBe(bell)
})

test('an exhibit that fails to load leaves the gate open, and opens at its next announcement', async () => {
  const load = vi.spyOn(await import('../exhibits/page/loadExhibit'), 'loadExhibit')
  // The failure comes before arrivals.markAsShown(), so bell does not count as shown and can open
  // the next time.
  load.mockRejectedValueOnce(new Error('The database is busy'))
  expect(await passBy(bell)).toBeNull()
  expect(await passBy(bell)).toBe(bell)
})

test.each([
  ['opened a dialog', () => stack.pushDialog('dialog')],
  ['paused', () => exhibitGate.close('button')],
  ['left the walk', () => stop()],
])('nothing opens when the visitor has %s while the exhibit was read', async (_, act) => {
  // Not awaited before act(), which thus comes while the listener still reads; each row makes
  // another condition of mayOpen() fail.
  const announcing = announce(bell)
  act()
  await announcing
  expect([openPages().includes('/exhibit'), selection.exhibitId]).toEqual([false, null])
})

test("a pause outlasts the nearest exhibits, and an exhibit's page leaves no hold of its own", async () => {
  await announce(bell, anchor)
  const resume = exhibitGate.close('button')
  const { list } = new BeaconExhibitListView()
  await list.load()
  await list.entryIntoExhibitShow(1)
  expect(openPages()).toEqual(['walk', '/beaconExhibits', '/exhibitMultipleShow'])
  await goBack()
  await goBack()
  // With both pages gone only the pause still holds the gate. Chart is dropped now and has to be
  // announced again after resume().
  expect(await passBy(chart)).toBeNull()
  resume()
  expect(await passBy(chart)).toBe(chart)
})

test('the nearest list gives the distance of an exhibit that has coordinates, but no floor or accuracy', async () => {
  visitorPosition.latestBeaconPosition = beaconPosition
  await announce(bell, anchor)
  const { list } = new BeaconExhibitListView()
  await list.load()
  // Bell has no coordinates. Anchor lies 0.0001 degrees north of the visitor, about 11.1 m.
  expect(list.searchResults.map(exhibit => list.distanceText(exhibit))).toEqual([' ', ' 11m'])
})

test('on a tour only its own exhibits open, listed in its order', async () => {
  await startTour(chart, bell, statue)
  expect(await passBy(anchor)).toBeNull()
  expect(await passBy(anchor, statue)).toBe(statue)
  // Chart has rowindex 0 and Bell 1, whatever the order of the announcement.
  expect(await passBy(bell, anchor, chart)).toEqual(['Chart', 'Bell'])
})

test.each([
  [[fountain], null],
  [[fountain, statue], null],
  [[fountain, bell], beaconPosition],
])('at the exhibits %j the position by beacons is %j', async (ids, position) => {
  visitorPosition.latestBeaconPosition = beaconPosition
  // The page stays open, so this sees what happens on arrival: one exhibit indoors is enough to
  // keep the beacon's position.
  await announce(...ids)
  expect(visitorPosition.latestBeaconPosition).toEqual(position)
})

test.each([
  ['a city tour outdoors', true, [fountain, statue], true],
  ['a city tour that leads indoors', true, [fountain, bell], false],
  ['a museum tour', false, [fountain, statue], false],
] as const)('the end of %s', async (_, isCityTour, [first, last], isTold) => {
  IsCityTourPicker.switchCityTour(isCityTour)
  await startTour(first, last)
  await passBy(first)
  expect(stack.top).toBe(walkPage)
  await passBy(last)
  // The notice lies over the walk's page and so closes the gate; without it the gate is open
  // again.
  expect([stack.top?.kind === 'dialog', exhibitGate.isOpen]).toEqual([isTold, !isTold])
})
