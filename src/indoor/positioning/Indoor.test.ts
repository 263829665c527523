/*
 * Drives the indoor service through a simulated phone and checks what comes out of it:
 * announcements at the exhibit gate, the visitor's position and the events queued for the location
 * service. Each test begins with a fresh app in museum 7 and a clock that stands still until
 * `wait` moves it, so expiries can be checked to the millisecond. `hear` and `fix` feed the
 * phone's sensors and then let pending promises run. Results are read from `announced`,
 * `getUserPos` and `told`. Tests that store more beacons or exhibits start the service again, so
 * that it works with them.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { database } from '../../local_database/database'
import { readMessage } from '../../local_database/operations/visitor/eventQueue'
import { type PermissionState, platform } from '../../platform/platform'
import { selection } from '../../storage/selection'
import { visitState } from '../../storage/visitState'
import { freshApp, type Phone } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import { arrivals } from './arrivals'
import { exhibitGate } from './exhibitGate'
import { freeTourPosition } from './freeTourPosition'
import { indoor } from './Indoor'
import { getUserPos, visitorPosition } from './visitorPosition'

let phone: Phone
/**
 * One entry for each announcement, its ids joined by commas: '21,41' is one announcement of two
 * exhibits, while '21', '31' are two.
 */
let announced: string[]

/** The places are 111 m apart, so that no circles overlap. */
const place = (number: number) => ({ latitude: 40 + number / 1000, longitude: 22 })
const beacon = (id: number) => ({
  ...{ id, museumId: 7, UUID: 'AB', major: 1, minor: id },
  ...{ ...place(id), floor: 1, accuracy: 3, txPower: -59, limitRssi: 0 },
})
const exhibit = (id: number, at: number) => ({ id, museumId: 7, ...place(at), floorId: 1, accuracy: 2 })

/**
 * Without a duration no time passes, but promises that are already pending get to run.
 */
const wait = (durationMs = 0) => vi.advanceTimersByTimeAsync(durationMs)

async function hear(minor: number, major = 1) {
  phone.hear({ uuid: 'ab', major, minor, rssi: -60 })
  await wait()
}
const hearPresence = () => hear(9, 9)

/** A beacon calls for its exhibits once it has been heard for a second. */
async function standAt(minor: number) {
  await hear(minor)
  await wait(500)
  await hear(minor)
  await wait(500)
  await hear(minor)
}

async function fix(at: number, accuracy = 5) {
  phone.move({ ...place(at), accuracy })
  await wait()
}

async function start() {
  await indoor.startIndoorService()
  await wait()
}

/** What the location service has been told: the phone is offline, so it is all in the queue. */
async function told(eventType: string, key: string) {
  // Queued messages have the type that `offlineTwin` gives them, hence the suffix below. An event
  // of this type without the key shows up as undefined.
  const rows = await rowsOf('OfflineMorvikData', 'data')
  const events = rows.map(({ data }) => readMessage(String(data))?.data ?? {})
  return events.filter(event => event.eventType === `${eventType}Offline`).map(event => event[key])
}

beforeEach(async () => {
  // A tour has to run, because `data2Morvik` reports no exhibit without one.
  phone = await freshApp({ mobileAccess: 'Public', museum: '7', ontour: 'yes' })
  phone.connectivity = 'none'
  await put('Beacons', beacon(1), beacon(2), beacon(3))
  // 11 and 12 are tied to beacon 1 but lie far outside its circle, so only the tie can find them.
  // 13 lies at beacon 1 without a tie. 21 and 31 are found by the circles of beacons 2 and 3, and
  // 81 is the outdoor one, for GPS.
  await put(
    'Exhibits',
    { ...exhibit(11, 5), beaconId: 1 },
    { ...exhibit(12, 5), beaconId: 1 },
    exhibit(13, 1),
    exhibit(21, 2),
    exhibit(31, 3),
    { ...exhibit(81, 8), floorId: 0, map: 'external' },
  )
  // From here on `Date.now` and the timers follow the fake clock; the set-up above still ran in
  // real time.
  vi.useFakeTimers()
  announced = []
  exhibitGate.listen(async ids => announced.push(ids.join()))
})
afterEach(() => {
  // Comes before the return to real timers, because the service's timers belong to the fake clock
  // and have to be cleared there.
  indoor.stopIndoorService()
  vi.useRealTimers()
})

describe('beacons', () => {
  beforeEach(start)

  test('a beacon announces its own exhibits once; further sightings cost no statement', async () => {
    await hear(1)
    const connection = await database()
    const statements = [vi.spyOn(connection, 'query'), vi.spyOn(connection, 'write')]
    for (let second = 0; second < 30; second++) {
      await hear(1)
      await wait(1000)
    }
    for (const statement of statements) expect(statement).not.toHaveBeenCalled()
    // 13 is missing although it lies at the beacon: a beacon with tied exhibits does not search
    // its circle.
    expect(announced).toEqual(['11,12'])
    expect(getUserPos()).toMatchObject({ ...place(1), floor: 1 })
  })

  test('a beacon expires after 10 s, and the last position 20 s later', async () => {
    await fix(8, 40)
    await standAt(2)
    await wait(4000)
    await standAt(3)
    await wait(1000)
    await hear(2)
    // Beacon 3 was last heard at 6 s and beacon 2 at 7 s. Expiry is checked every 2.5 s, so both
    // are still live at 17,499 ms and go at the check at 17.5 s. The position then lasts until
    // 37.5 s, when the GPS fix takes over. The late sighting of beacon 2 kept it alive without
    // making its circle the newest, so the position stays at 3.
    await wait(10_499)
    expect(getUserPos()).toMatchObject(place(3))
    await wait(1)
    expect(announced).toEqual(['21', '31'])
    await wait(19_999)
    expect(getUserPos()).toMatchObject(place(3))
    await wait(1)
    expect(getUserPos()).toMatchObject({ ...place(8), floor: 0 })
  })

  test('when one has expired, the beacon where the visitor is announces again', async () => {
    await standAt(2)
    // Beacon 2 was last heard at 1 s and goes at the check at 12.5 s. That empties the set of
    // stays that have called, so the sighting of beacon 3 at 13 s calls for its exhibits a second
    // time.
    for (let second = 0; second < 15; second++) {
      await wait(1000)
      await hear(3)
    }
    expect(announced).toEqual(['21', '31', '31'])
  })

  test('a beacon gives a position only above its own limit', async () => {
    await put('Beacons', { ...beacon(4), limitRssi: -80 })
    await start()
    // Reads the position without waiting, since a sighting is handled synchronously. The limit
    // itself is not enough: -80 gives nothing, -79 does.
    const positionAt = (rssi: number) => {
      phone.hear({ uuid: 'ab', major: 1, minor: 4, rssi })
      return getUserPos()
    }
    expect([positionAt(-80), positionAt(-79)]).toEqual([null, expect.objectContaining(place(4))])
  })

  test('the presence beacon keeps the visitor inside for 30 s, and gives no position', async () => {
    await hearPresence()
    // The check at 30 s finds exactly 30 s gone, which is not yet more than the limit, so the
    // visitor counts as inside until the check at 32.5 s. Until then the fix announces nothing.
    await wait(32_499)
    await fix(8)
    expect([visitorPosition.inMuseum, visitorPosition.latestBeaconPosition]).toEqual([true, null])
    expect(announced).toEqual([])
    await wait(1)
    await fix(8)
    expect(announced).toEqual(['81'])
  })

  test('after a reset a beacon in range announces again, and keeps the position', async () => {
    await standAt(2)
    await wait(1000)
    indoor.resetAllInsidesBeacons()
    await wait(15_000)
    await standAt(2)
    // Goes past 22 s, when the timer of the reset at 2 s ends. It finds beacon 2 live again and
    // leaves the position alone.
    await wait(5000)
    expect(announced).toEqual(['21', '21'])
    expect(getUserPos()).toMatchObject(place(2))
  })

  test('when no beacon follows a reset, GPS is reported again after 20 s', async () => {
    await hearPresence()
    await standAt(2)
    indoor.resetAllInsidesBeacons()
    // The reset also forgets the presence beacon, so what holds GPS back up to this point is the
    // old beacon position. It is dropped at 21 s, between the two fixes.
    await wait(19_999)
    await fix(8)
    await wait(1)
    await fix(8)
    expect(await told('userLocationEvent', 'latitude')).toEqual(['40.002', '40.008'])
    expect(announced).toEqual(['21', '81'])
  })

  test('a beacon position that is dropped is no longer reported', async () => {
    await hear(2)
    indoor.nullLatestBeacon()
    await fix(8)
    expect(getUserPos()).toMatchObject(place(8))
    expect(await told('userLocationEvent', 'latitude')).toEqual([])
  })

  test('a stored beacon that can not be read is left out, and the others are heard', async () => {
    await put('Beacons', { ...beacon(4), accuracy: 'wide' })
    await start()
    await hear(4)
    expect(getUserPos()).toBeNull()
    await standAt(2)
    expect(announced).toEqual(['21'])
  })
})

describe('announcements', () => {
  beforeEach(start)

  test('within 500 ms of the last one, only the newest follows, 500 ms later', async () => {
    // All three stays begin at 0, so that each beacon can call at once later on. Beacon 3
    // announces at 1000 ms. The call of beacon 2 at 1200 is put off to 1700, but the one of beacon
    // 1 at 1400 replaces it and comes at 1900; 21 is lost.
    for (const minor of [1, 2, 3]) await hear(minor)
    await wait(1000)
    await hear(3)
    await wait(200)
    await hear(2)
    await wait(200)
    await hear(1)
    await wait(499)
    expect(announced).toEqual(['31'])
    await wait(2000)
    expect(announced).toEqual(['31', '11,12'])
  })

  test('one that was put off is dropped when the visitor has walked on', async () => {
    await fix(8)
    await fix(8)
    // Nothing is near place 7, yet the empty result still goes through `announce` and so replaces
    // the call that the second fix had put off.
    await fix(7)
    await wait(1000)
    expect(announced).toEqual(['81'])
  })

  test("a closed gate drops them; the location service still learns of a beacon's own exhibits", async () => {
    const open = exhibitGate.close('dialog')
    await standAt(1)
    await standAt(2)
    open()
    await standAt(3)
    expect(announced).toEqual(['31'])
    // 11 and 12 are reported by `reportTied`, which does not pass the gate. 21 is not tied to its
    // beacon, so its report was dropped together with its announcement.
    expect(await told('exhibitEvent', 'exhibitId')).toEqual(['11', '12', '31'])
  })

  test('the compass orders them', async () => {
    // About 0.9 m east of 21 and the beacon, so a visitor who faces 80 degrees looks almost
    // straight at it.
    await put('Exhibits', { ...exhibit(22, 2), longitude: 22.00001 })
    await start()
    phone.turn(80)
    await standAt(2)
    expect(announced).toEqual(['22,21'])
  })

  // The columns after the title are whether beacon 4 is heard, which exhibit is tied to it (0 for
  // none) and what beacon 2 announces. Exhibit 41 lies at beacon 4, some 4.4 m from beacon 2 and
  // still in its reach.
  test.each([
    ['is left to a nearer beacon that is heard', true, 0, ['21']],
    ['is announced while the nearer beacon is silent', false, 0, ['21,41']],
    ['is left to a beacon that it is tied to', true, 41, ['21']],
    ['is announced where the nearer beacon has another exhibit', true, 42, ['21,41']],
  ])('an exhibit in range %s', async (_, isHeard, tied, expected) => {
    await put('Beacons', { ...beacon(4), ...place(2.04) })
    for (const [id, at] of [
      [41, 2.04],
      [42, 5],
    ]) {
      await put('Exhibits', { ...exhibit(id, at), beaconId: id === tied ? 4 : null })
    }
    await start()
    if (isHeard) await hear(4)
    await standAt(2)
    expect(announced).toEqual(expected)
  })

  // Beacon 4 is 5 m from beacon 2. In the first case 41 lies 3.9 m away on the other side, where
  // only a search around the beacon itself, not around the computed position, finds it. In the
  // second it is 2.8 m from beacon 2 and 2.2 m from beacon 4, whose radius of 1 m and the
  // exhibit's own 1 m do not bridge that.
  test.each([
    ['behind the beacon, away from what two circles have in common,', 3, 1.965],
    ["nearer to another beacon, but out of that one's circle,", 1, 2.025],
  ])('an exhibit %s is announced', async (_, radius, at) => {
    await put('Beacons', { ...beacon(4), ...place(2.045), accuracy: radius })
    await put('Exhibits', { ...exhibit(41, at), accuracy: 1 })
    await start()
    await hear(4)
    await standAt(2)
    expect(announced).toEqual(['21,41'])
  })

  // At 8.045 the new exhibit is 5 m off while the seen one is at 0 m, well within the 15 m that
  // count as beside it. At the same place neither is nearer, so nothing holds the new one back.
  test.each([
    ['that is farther waits until the visitor is nearer to it', 8.045, []],
    ['at the same place follows at once', 8, ['82']],
  ])('outdoors, after an exhibit that has been on the screen, one %s', async (_, at, expected) => {
    await put('Exhibits', { ...exhibit(82, at), floorId: 0, map: 'external' })
    await start()
    arrivals.markAsShown('81')
    await fix(8)
    expect(announced).toEqual(expected)
    // Lets the debounce end, so that the next fix is announced at once.
    await wait(500)
    await fix(at)
    expect(announced).toContain('82')
  })

  test.each([
    ['opens', false, ['82']],
    ['waits if it has opened by itself before', true, []],
  ])('outdoors, 15 m away from a nearer exhibit that was seen, one %s', async (_, wasOffered, expected) => {
    await put('Exhibits', { ...exhibit(82, 8.33), floorId: 0, map: 'external' })
    await start()
    if (wasOffered) arrivals.markAsOffered('82')
    else arrivals.markAsShown('82')
    // Long enough for 82 to count as new again after it was shown; having been offered is
    // remembered longer. 81 is marked after the wait, so it still counts as seen.
    await wait(31_000)
    arrivals.markAsShown('81')
    // 15.6 m from 81, just beyond the 15 m, and 21 m from 82. The visitor is no longer beside 81,
    // but it is still the nearer one, which holds back an exhibit that was offered before.
    await fix(8.14, 20)
    expect(announced).toEqual(expected)
  })
})

describe('GPS', () => {
  // A fix that is too coarse to announce or report is still the visitor's position for the
  // screens.
  test.each([
    [30.9, ['81'], ['30.9']],
    [31, [], []],
  ])('a fix of %d m is kept, announces %j and is reported as %j', async (accuracy, exhibits, reported) => {
    await start()
    await fix(8, accuracy)
    expect(getUserPos()).toEqual({ ...place(8), floor: 0, accuracy, timestamp: Date.now() })
    expect(announced).toEqual(exhibits)
    expect(await told('userLocationEvent', 'accuracy')).toEqual(reported)
  })

  // The last row shows that a willing answer about the service does not make up for the missing
  // permission.
  test.each<[PermissionState, string, boolean]>([
    ['limited', 'on', true],
    ['denied', 'on', false],
    ['granted', 'switched on when asked', true],
    ['granted', 'left off', false],
    ['deniedForever', 'switched on when asked', false],
  ])('permission %s, service %s: runs %s', async (locationPermission, service, runs) => {
    Object.assign(phone, { locationPermission, isLocationOn: service === 'on' })
    platform.location.requestService = async () => service !== 'left off'
    await start()
    expect(phone.runningSensors().includes('location')).toBe(runs)
  })
})

describe('steps', () => {
  test('each moves the stored position along the compass, on its floor', async () => {
    await start()
    // Without a stored position there is nothing to move, so this step does not count as walking
    // either.
    phone.step()
    expect([freeTourPosition.userPos, visitState.isWalking]).toEqual([null, false])
    await freeTourPosition.set({ latitude: 40, longitude: 22, floor: 1 })
    phone.turn(90)
    // Ten steps east change the longitude and the one after the turn lowers the latitude, which
    // shows that a step goes by the heading of its own moment.
    for (let step = 0; step < 10; step++) phone.step()
    phone.turn(180)
    phone.step()
    await wait()
    expect(Number(phone.store.get('lat'))).toBeCloseTo(40 - 0.000006749, 9)
    expect(Number(phone.store.get('lon'))).toBeCloseTo(22 + 0.00006749, 8)
    expect([freeTourPosition.userPos?.floor, phone.store.get('walking')]).toEqual([1, 'true'])
  })

  test.each([
    ['without a compass', { hasCompass: false }, {}, false],
    ['without the permission', { mayCountSteps: false }, { sdk: 29 }, false],
    ['on an Android that needs none', { mayCountSteps: false }, { sdk: 28 }, true],
    ['on iOS, which asks by itself', { mayCountSteps: false }, { system: 'iOS' }, true],
  ])('%s', async (_, settings, profile, areCounted) => {
    Object.assign(phone, settings)
    Object.assign(phone.profile, profile)
    await start()
    expect(phone.runningSensors().includes('steps')).toBe(areCounted)
  })
})

describe('start and stop', () => {
  test('a stop ends every sensor and timer, and keeps only the last fix', async () => {
    await start()
    await fix(8)
    await hearPresence()
    await hear(3)
    await standAt(2)
    // Falls within the debounce after 21, so the announcement of 31 is still waiting when the
    // service stops. It must not follow: 31 is absent from the events below.
    await hear(3)
    indoor.resetAllInsidesBeacons()
    indoor.stopIndoorService()
    await wait()
    expect([phone.runningSensors(), vi.getTimerCount(), visitorPosition.isInside]).toEqual([[], 0, false])
    expect(getUserPos()).toMatchObject(place(8))
    expect(await told('exhibitEvent', 'exhibitId')).toEqual(['81', '21'])
  })

  test('a stop wins over a start that still reads the museum', async () => {
    // Not awaited, so that the stop comes while the start is still under way.
    const started = start()
    indoor.stopIndoorService()
    await started
    expect(phone.runningSensors()).toEqual([])
  })

  test('a stop wins over a start that waits for the visitor to answer', async () => {
    let agree = () => {}
    // Both questions wait for this one answer, which comes after the stop. The sensors must look
    // again at whether they were stopped before they subscribe.
    const answer = new Promise<void>(resolve => {
      agree = resolve
    })
    phone.isLocationOn = false
    platform.location.requestService = () => answer.then(() => true)
    platform.steps.requestPermission = () => answer.then(() => true)
    await start()
    indoor.stopIndoorService()
    agree()
    await wait()
    expect(phone.runningSensors()).toEqual([])
  })

  test('after restarts and second starts everything runs once', async () => {
    void start()
    indoor.stopIndoorService()
    await start()
    await start()
    await freeTourPosition.set({ latitude: 0, longitude: 22, floor: 0 })
    phone.step()
    await standAt(1)
    await fix(8)
    await wait(1000)
    // The length of a single step: a second listener left by another start would have doubled it.
    expect(freeTourPosition.userPos?.latitude).toBeCloseTo(0.000006749, 9)
    expect(announced).toEqual(['11,12'])
    expect(await told('userLocationEvent', 'floor')).toEqual(['1'])
  })

  test('a start in a museum without beacons leaves nothing of the one before', async () => {
    await start()
    await standAt(2)
    await wait(1000)
    await selection.set({ museum: '8' })
    await start()
    // 81 belongs to museum 7, so an announcement here would come from exhibits of the earlier
    // start. The wait before has ended the debounce, which could otherwise hide it.
    await fix(8)
    expect(phone.runningSensors()).toEqual(['compass', 'location'])
    expect([announced, visitorPosition.isInside]).toEqual([['21'], false])
  })
})
