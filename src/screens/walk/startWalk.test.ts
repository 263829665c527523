/*
 * Follows a visitor from startWalk to the walk's page: what the phone must provide first, which
 * page opens, what becomes of the selected tour and when positioning starts anew. Each test begins
 * with tour '4' selected and only 'opener' on the stack, so the open pages show exactly what a
 * start has added. The state of the phone is set through its fields or through spies on the
 * platform. The last tests carry on through the countdown on a fake clock.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { indoor } from '../../indoor/positioning/Indoor'
import { visitorPosition } from '../../indoor/positioning/visitorPosition'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { AudioPlayer, audioPlayerForTours } from '../../services/audio'
import { toasts } from '../../services/ToastMsg'
import { options } from '../../storage/options'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { topProps } from '../../testing/propsOf'
import { put } from '../../testing/testDatabase'
import { pages } from '../pages'
import { type CountdownTimerProps, CountdownTimerState } from './CountdownTimerState'
import { startWalk, type Walk } from './startWalk'

let phone: Phone

const freeTour: Walk = { kind: 'freeTour' }
const museumTour: Walk = { kind: 'museumTour', name: 'One hour' }
const cityTour: Walk = { kind: 'cityTour', name: 'Harbour' }
const allOn = { beacons: true, location: true, bluetooth: true }

/**
 * Belongs to museum 1, which beforeEach selects. A test that doesn't store it has a museum without
 * beacons, where a walk needs no Bluetooth.
 */
const putBeacon = () =>
  put('Beacons', {
    id: 1,
    museumId: 1,
    UUID: 'AB',
    major: 1,
    minor: 1,
    latitude: 40,
    longitude: 22,
    floor: 0,
    accuracy: 3,
    txPower: -59,
    limitRssi: 0,
  })

// Compiling the walk's page can take longer than a test may.
beforeAll(() => pages['/freeTourStartPage'].load(), 60_000)
beforeEach(async () => {
  phone = await freshApp({ mobileAccess: 'Public', museum: '1', tour: '4' })
  stack.reset('opener')
})
// Positioning may still run after a start, and the countdown tests leave a fake clock behind;
// neither may reach the next test.
afterEach(() => {
  indoor.stopIndoorService()
  vi.useRealTimers()
})

test.each([
  [
    'location, without beacons',
    freeTour,
    { beacons: false, location: false, bluetooth: false },
    'provideGPS',
  ],
  ['location', freeTour, { beacons: true, location: false, bluetooth: true }, 'provideGPS'],
  ['both', museumTour, { beacons: true, location: false, bluetooth: false }, 'provideGPSandBluetooth'],
  ['Bluetooth', freeTour, { beacons: true, location: true, bluetooth: false }, 'providebluetooth'],
  ['nothing, without beacons', museumTour, { beacons: false, location: true, bluetooth: false }, null],
  ['nothing, on a city tour', cityTour, { beacons: true, location: true, bluetooth: false }, null],
  ['location, on a city tour', cityTour, { beacons: true, location: false, bluetooth: false }, 'provideGPS'],
  ['location, when refused', freeTour, { ...allOn, permission: 'denied' }, 'provideGPS'],
  [
    'location, when refused on a city tour',
    cityTour,
    { ...allOn, permission: 'deniedForever' },
    'provideGPS',
  ],
] as const)('the start asks for %s', async (_, walk, state, message) => {
  // The spread comes last, so a case's own permission replaces 'granted'.
  const { beacons, location, bluetooth, permission } = { permission: 'granted', ...state }
  if (beacons) await putBeacon()
  Object.assign(phone, { isLocationOn: location, isBluetoothOn: bluetooth, locationPermission: permission })
  await startWalk(walk)
  // A null message stands for a start that asks for nothing: no toast is shown, and the guide
  // opens.
  expect(toasts.current?.text ?? null).toBe(message && S[message])
  expect(openPages()).toEqual(message ? ['opener'] : ['opener', '/beforeTourGuide'])
  // The free tours in the table are all held up, so none of them may have put '0' in place of '4'
  // already.
  expect(selection.tour).toBe('4')
})

test.each([
  ['no walk by beacons', museumTour, true, false],
  ['a walk without beacons', freeTour, false, true],
  ['a city tour', cityTour, false, true],
])(
  'whoever keeps the approximate location gets %s, and is told what it lacks',
  async (_, walk, hasBeacons, goesOn) => {
    if (hasBeacons) await putBeacon()
    phone.locationPermission = 'limited'
    // Both starts wait when the dialog appears, and closing it once has to settle both, or
    // Promise.all would never finish.
    const starts = [startWalk(walk), startWalk(walk)]
    await vi.waitFor(() => expect(stack.top?.kind).toBe('dialog'))
    expect(topProps<{ message: () => string }>().message()).toBe(label('preciseLocation'))
    stack.top!.close()
    await Promise.all(starts)
    expect(openPages()).toEqual(goesOn ? ['opener', '/beforeTourGuide'] : ['opener'])

    // The second half gives the precise location after all: the same walk now opens, even where
    // beacons held it back before.
    stack.reset('opener')
    vi.spyOn(platform.location, 'requestPermission').mockResolvedValue('granted')
    await startWalk(walk)
    expect(openPages()).toEqual(['opener', '/beforeTourGuide'])
  },
)

test.each([
  [freeTour, { isTour: false, openedFrom: 'museum' }, '0'],
  [museumTour, { isTour: true, name: 'One hour', openedFrom: 'museum' }, '4'],
  [cityTour, { isTour: true, name: 'Harbour', openedFrom: 'citytour' }, '4'],
])("two quick taps on %j open one guide, and pause a tour's recording", async (walk, props, tour) => {
  // The flag is set by hand, so nothing has to play; it turns false only if startWalk pauses this
  // recording.
  const recording = new AudioPlayer('tour.mp3', () => {})
  recording.isPlaying = true
  audioPlayerForTours.previousAudioPlayer = recording
  await Promise.all([startWalk(walk), startWalk(walk)])
  expect(openPages()).toEqual(['opener', '/beforeTourGuide'])
  // The tour is read from the phone's store and not from the selection, which shows that startWalk
  // resolves only after the write.
  expect([topProps(), phone.store.get('tour'), recording.isPlaying]).toEqual([props, tour, false])
})

test.each([
  ['guide of the free tour', freeTour, false, null],
  ['countdown of the free tour', freeTour, true, null],
  ['guide of a museum tour', museumTour, false, '4'],
])('backing out of the %s', async (_, walk, goesOn, tour) => {
  await startWalk(walk)
  // Replacing the guide doesn't bring the opener back to the top, so the free tour must still be
  // selected after it. Only the step back ends it.
  if (goesOn) stack.top!.replace('countdown')
  expect(selection.tour).not.toBeNull()
  stack.back()
  // Polled, because the tour is forgotten in the background after the stack has changed.
  await expect.poll(() => selection.tour).toBe(tour)
})

test.each([
  ['is started anew when it has no position', null, true],
  ['runs on when it has one', { latitude: 40, longitude: 22, floor: 0, accuracy: 5, timestamp: 0 }, false],
])('positioning %s', async (_, position, restarts) => {
  visitorPosition.locationNow = position
  const start = vi.spyOn(indoor, 'startIndoorService').mockResolvedValue()
  await startWalk(freeTour)
  // Only whether the service was started counts here, not how often.
  expect(start.mock.calls.length > 0).toBe(restarts)
})

test('GPS that was off when the visit began starts with the walk, although an old fix is known', async () => {
  visitorPosition.locationNow = { latitude: 40, longitude: 22, floor: 0, accuracy: 5, timestamp: 0 }
  phone.isLocationOn = false
  const declined = vi.spyOn(platform.location, 'requestService').mockResolvedValue(false)
  await indoor.startIndoorService()
  // GPS may come on only after the request was declined; sooner, the first start could find it on
  // and the test would prove nothing.
  await vi.waitFor(() => expect(declined).toHaveBeenCalled())
  phone.isLocationOn = true
  await startWalk(cityTour)
  // A known position alone would let positioning run on, as in the test above; here the location
  // sensor wasn't running, so the walk has to start it.
  await expect.poll(() => phone.runningSensors()).toContain('location')
})

async function beginCountdown() {
  // Without the guide, startWalk pushes the countdown directly.
  await options.set({ showsTourGuide: false })
  await startWalk(museumTour)
  // Faked after startWalk, which runs in real time, and before initState, whose timers the test
  // has to control.
  vi.useFakeTimers()
  new CountdownTimerState(stack.top!, topProps<CountdownTimerProps>()).initState()
  // One millisecond short of 3500, when the walk opens: the countdown must still be on top.
  await vi.advanceTimersByTimeAsync(3499)
  expect(openPages()).toEqual(['opener', '/timer'])
}

test('the countdown opens the walk, and takes only itself off the stack when that ends', async () => {
  await beginCountdown()
  await vi.advanceTimersByTimeAsync(1)
  expect(openPages()).toEqual(['opener', '/timer', '/freeTourStartPage'])
  expect(topProps()).toEqual({ isFromBeaconTour: true, name: 'One hour' })
  // The walk's page ends by giving way to another. The countdown beneath then removes itself and
  // must leave that successor alone; advancing by 0 ms lets its pending promises run.
  stack.top!.replace('successor')
  await vi.advanceTimersByTimeAsync(0)
  expect(openPages()).toEqual(['opener', 'successor'])
})

test('a countdown that is left opens nothing', async () => {
  await beginCountdown()
  stack.back()
  // Brings the clock to 4499 ms, well past the moment at which the walk would have opened.
  await vi.advanceTimersByTimeAsync(1000)
  expect(openPages()).toEqual(['opener'])
})
