/*
 * Checks the state behind the walk's map without drawing it: which position and map it takes, when
 * exhibits may open by themselves, how the walk ends and what is suggested. newPage() only
 * constructs a state with its stack entry, while openPage() also loads it, which includes the
 * first refresh. The tests then move the visitor through visitorPosition and run the faked clock
 * with refresh() to have the page refresh its map. The states are kept in `opened` and disposed
 * after each test.
 */
import { autorun } from 'mobx'
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import { afterStep } from '../../../geometry/position'
import { exhibitGate } from '../../../indoor/positioning/exhibitGate'
import { freeTourPosition } from '../../../indoor/positioning/freeTourPosition'
import { visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import { fetchPlan } from '../../../services/content/floorPlans'
import { showPosDialog } from '../../../shared/maps/popups/showPosDialog'
import { selection } from '../../../storage/selection'
import { visitState } from '../../../storage/visitState'
import { answerYes } from '../../../testing/answerYes'
import { freshApp, type Phone, type Stored, storeValues } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { topProps } from '../../../testing/propsOf'
import { putExhibits } from '../../../testing/putExhibits'
import { server } from '../../../testing/server'
import { put } from '../../../testing/testDatabase'
import { planPicture, testPlan } from '../../../testing/testPlan'
import { queuedEvents, until } from '../../../testing/visitingApp'
import { FreeTourStartPageState } from './FreeTourStartPageState'
import type { Suggestion } from './showSuggestedExhibits'

let phone: Phone
const opened: FreeTourStartPageState[] = []

const at = (longitude: number, timestamp = 1) => ({
  latitude: 0.0005,
  longitude,
  floor: 0,
  accuracy: 3,
  timestamp,
})
const standing = (longitude: number, map: string) => ({
  latitude: 0.0005,
  longitude,
  accuracy: 3,
  floorId: 0,
  map,
})

beforeEach(async () => {
  // The stored hasInformed keeps the information dialog away, which would otherwise cover the map
  // as soon as it has loaded.
  phone = await freshApp({
    username: 'ada',
    museum: '1',
    museumName: 'Harbour Museum',
    tour: '0',
    language: 'en',
    agecategoryid: '3',
    hasInformed: 'hasInformed',
  })
  // The plan of floor 1 has a corner that is no number, so a visitor there is shown floor 0
  // instead.
  await put('Images', testPlan({ id: 1, floor: 0, museumId: 1, path: 'plan.png' }).toJson(), {
    ...testPlan({ id: 2, floor: 1, museumId: 1, path: 'plan.png' }).toJson(),
    TLlat: 'north',
  })
  await phone.files.write('/media/plan.png', planPicture)
  // The ids run from 1 in this order. The first two have no readable position and are missing from
  // the map's rows.
  await putExhibits({
    'In the store': {},
    Smudged: { ...standing(10, 'external'), latitude: 'far' },
    Anchor: standing(10.01, 'external'),
    Bell: standing(10.001, '1'),
  })
  // Only timeouts and intervals are faked, which is what the page's refreshing and focusing run
  // on; the date stays real.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] })
})

afterEach(() => {
  // A state that a test has disposed itself is disposed again here, so dispose() must bear a
  // second call.
  for (const state of opened.splice(0)) state.dispose()
})

function newPage(isFromBeaconTour = false) {
  // The constructor already reads selection.tour and sets what going back does, so a test has to
  // store its tour before this.
  const state = new FreeTourStartPageState(stack.push('the map'), { isFromBeaconTour })
  opened.push(state)
  return state
}

async function openPage(isFromBeaconTour = false) {
  const state = newPage(isFromBeaconTour)
  await state.initState()
  return state
}

/**
 * As long as refreshMs, so the page's interval fires once.
 */
const refresh = () => vi.advanceTimersByTimeAsync(3000)
const notice = () => topProps<{ message?: () => string } | undefined>()?.message?.()

describe('the map', () => {
  test('opens without a position on the first exhibit that has one, and tells no distances', async () => {
    await storeValues(phone, { lat: '50.0', lon: '8.0' })
    const { map } = await openPage()
    expect(map.camera?.center).toEqual({ latitude: 0.0005, longitude: 10.01 })
    expect(map.rows.map(({ name, distance }) => [name, distance])).toEqual([
      ['Anchor', undefined],
      ['Bell', undefined],
    ])
    expect(map.ranking.next?.distance).toBeNull()
    expect(openPages()).toEqual(['the map'])
  })

  test.each([
    { metres: 15_020, warning: undefined },
    { metres: 15_100, warning: 'longDistance' as const },
  ])('the first known distance, of $metres m, decides on the warning', async ({ metres, warning }) => {
    await openPage()
    // One degree is about 111,195 m here near the equator, so the visitor stands `metres` east of
    // Anchor; Bell lies 1 km farther.
    visitorPosition.locationNow = at(10.01 + metres / 111_195)
    await refresh()
    expect(notice()).toBe(warning && S[warning])

    if (warning) stack.top?.close()
    // Now some 221 km from Anchor, but the first distance has used up the single run of when(), so
    // no notice comes.
    visitorPosition.locationNow = at(12)
    await refresh()
    expect(openPages()).toEqual(['the map'])
  })

  test('follows GPS, then beacons and steps, and GPS again once that is newer', async () => {
    const { map } = await openPage()
    const where = async () => {
      await refresh()
      return [map.plan?.plan.id ?? 'tiles', map.ranking.userPos?.longitude]
    }
    visitorPosition.locationNow = at(10.009, 1)
    expect(await where()).toEqual(['tiles', 10.009])
    visitorPosition.latestBeaconPosition = at(10.001, 2)
    visitorPosition.inMuseum = true
    expect(await where()).toEqual(['1', 10.001])

    // The stepped position wins over the beacon's, which is still there with time 2.
    const stepped = afterStep(freeTourPosition.userPos!, 90)
    await Promise.all([freeTourPosition.set(stepped), visitState.set({ isWalking: true })])
    expect(await where()).toEqual(['1', stepped.longitude])
    // GPS is newer now with time 3, but inMuseum is still set, so neither the plan nor the
    // position changes.
    visitorPosition.latestBeaconPosition = null
    visitorPosition.locationNow = at(10.008, 3)
    expect(await where()).toEqual(['1', stepped.longitude])
    expect(map.planController.centreCount).toBe(1)

    // Out of the museum the tiles come back at once, but a GPS position of time 1 is too old to
    // replace the stepped one; that of time 4 does.
    visitorPosition.inMuseum = false
    visitorPosition.locationNow = at(10.009, 1)
    expect(await where()).toEqual(['tiles', stepped.longitude])
    visitorPosition.locationNow = at(10.007, 4)
    expect(await where()).toEqual(['tiles', 10.007])
    visitorPosition.locationNow = null
    expect(await where()).toEqual(['tiles', 10.007])
  })

  test('a floor plan also moves to the position that follows the return from a page', async () => {
    visitorPosition.latestBeaconPosition = at(10.001)
    const { map } = await openPage()
    map.focusOnReturn()
    for (const longitude of [10.001, 10.0012, 10.0014]) {
      visitorPosition.latestBeaconPosition = at(longitude)
      await refresh()
    }
    // One centring on opening and one for the return; the other refreshes leave the plan where it
    // is.
    expect(map.planController.centreCount).toBe(2)
  })

  test("draws the visitor on no other floor's plan", async () => {
    visitorPosition.latestBeaconPosition = { ...at(10.001), floor: 1 }
    const { map } = await openPage()
    expect([map.plan?.plan.floor, map.visitorOnPlan]).toEqual(['0', null])
    visitorPosition.latestBeaconPosition = at(10.001, 2)
    await refresh()
    expect(map.visitorOnPlan).toMatchObject({ longitude: 10.001, floor: 0 })
  })

  test('stands in for a floor plan until that has come', async () => {
    vi.useRealTimers()
    const { accounts } = server.state
    await storeValues(phone, { token: accounts.openSession(accounts.find('guest')!) })
    phone.files.contents.delete('/media/plan.png')
    phone.connect('none')
    visitorPosition.latestBeaconPosition = at(10.001)
    const { map } = await openPage()
    // Both Anchor and Bell have pins as long as no plan is there; on the plan only Bell is listed.
    expect([map.plan, map.pins.length]).toEqual([null, 2])

    phone.connect('wifi')
    await vi.waitFor(() => {
      map.refresh()
      expect(map.plan?.plan.id).toBe('1')
    }, 10_000)
    expect(server.state.requests).toHaveLength(1)
  })

  test('asks only once for a floor plan that the server refuses', async () => {
    vi.useRealTimers()
    phone.files.contents.delete('/media/plan.png')
    server.state.faults.add({ path: 'images/*', status: 404 })
    visitorPosition.latestBeaconPosition = at(10.001)
    const { map } = await openPage()
    // Joins the download that the page has begun.
    await fetchPlan('plan.png')
    for (const other of ['a.png', 'b.png', 'c.png']) {
      map.refresh()
      // Gives a second request for the plan the time to reach the server.
      await fetchPlan(other)
    }
    expect(server.state.requests.filter(({ path }) => path.endsWith('_plan.png'))).toHaveLength(1)
  })

  test('is refreshed without reading a picture again or making its pins anew', async () => {
    visitorPosition.latestBeaconPosition = at(10.001)
    const sizeOf = vi.spyOn(platform.pictures, 'sizeOf')
    const { map } = await openPage()
    const drawn: unknown[] = []
    // autorun() runs at once and again whenever the pins are replaced, so one entry means that the
    // refresh has kept them.
    const stop = autorun(() => drawn.push(map.pins))
    visitorPosition.latestBeaconPosition = at(10.0012, 2)
    await refresh()
    stop()
    // From Bell at 10.001 to 10.0012 it is 0.0002 degrees, about 22 m.
    expect(map.rows).toMatchObject([{ name: 'Bell', distance: ' 22m', isPulsing: true }])
    expect(drawn).toHaveLength(1)
    expect(sizeOf).toHaveBeenCalledOnce()
  })
})

describe('exhibits that open by themselves', () => {
  test('wait for whatever covers the map, also for a page that is still loading', async () => {
    const state = await openPage()
    showPosDialog()
    expect(exhibitGate.isOpen).toBe(false)
    stack.back()
    expect(exhibitGate.isOpen).toBe(true)

    // The gate closes at once, before the exhibit's page is on the stack; nothing is awaited
    // between this and the check.
    state.open(state.map.pins.slice(0, 1))
    expect(exhibitGate.isOpen).toBe(false)
    await until(() => openPages().includes('/exhibitShow'))
    stack.back()
    await refresh()
    expect(exhibitGate.isOpen).toBe(true)
  })

  test('stay off while the visitor has paused, but not into the next walk', async () => {
    const state = await openPage()
    // Started together, so that the answer can come while the question is still waiting for it.
    const switchPause = () => Promise.all([state.askToPauseOrResume(), answerYes()])
    await switchPause()
    // The list closes the gate for itself and releases only its own hold, so the pause lasts.
    state.showSideList()
    stack.back()
    expect(exhibitGate.isOpen).toBe(false)
    await switchPause()
    expect(exhibitGate.isOpen).toBe(true)

    // Paused again: dispose() has to lift this hold, or the next page would start with a closed
    // gate.
    await switchPause()
    state.dispose()
    await openPage()
    expect(exhibitGate.isOpen).toBe(true)
  })
})

describe('the end', () => {
  test.each([
    { tour: '0', events: ['Open tour 0', 'Close tour 0'], left: null },
    { tour: '7', events: [], left: '7' },
  ])('of tour $tour is asked for, and told only for the free tour', async ({ tour, events, left }) => {
    await selection.set({ tour })
    // Offline, so that the events stay in the queue where queuedEvents() reads them.
    phone.connect('none')
    await openPage(tour !== '0')
    stack.back()
    await answerYes()
    expect(openPages()).toEqual([])
    expect((await queuedEvents()).map(({ action, tour }) => `${action} ${tour}`)).toEqual(events)
    expect(selection.tour).toBe(left)
  })

  test('is asked for while the page still loads too', async () => {
    const loading = newPage().initState()
    // The constructor has set onBack, so the question comes though initState() still waits for the
    // map.
    stack.back()
    await answerYes()
    await loading
    expect([openPages(), selection.tour]).toEqual([[], null])
  })

  test('leaves no timer and no listener, also while the page still loads', async () => {
    const state = newPage()
    const loading = state.initState()
    // initState() has marked the walk before it began to load; dispose() takes that mark off, and
    // after the load neither the interval nor the listener is started.
    state.dispose()
    await loading
    expect([vi.getTimerCount(), exhibitGate.isOpen, visitState.isOnTour]).toEqual([0, false, false])
  })

  test('of one page leaves the mark of the next walk alone', async () => {
    const first = await openPage()
    await openPage()
    // The first page is covered by the second and so holds the gate closed until it is disposed;
    // its mark belongs to its own entry.
    first.dispose()
    expect([visitState.isOnTour, exhibitGate.isOpen]).toEqual([true, true])
  })
})

describe('suggestions', () => {
  test.each<[string, Stored, boolean]>([
    ['on the free tour', {}, true],
    ['on a started tour', { tour: '7' }, false],
    ['when switched off', { autoSuggest: '0' }, false],
    ['to a guest, though switched off', { autoSuggest: '0', username: 'guest' }, true],
    ['in private access', { mobileAccess: 'Private' }, false],
  ])('are offered or not %s', async (_, stored, areOffered) => {
    await storeValues(phone, stored)
    expect(newPage().suggestions.areOffered).toBe(areOffered)
  })

  test('are listed by distance, those without a readable position last', async () => {
    const { suggestions } = await openPage()
    suggestions.show(at(10.001))
    expect(notice()).toBe(S.loadingSuggestions)

    await SQLiteProvider.db.replaceExhibitSuggestions([2, 3, 4])
    await until(() => suggestions.exhibits.length > 0)
    // From Bell's own place Anchor is 0.009 degrees away, about 1,001 m. The ids above run the
    // other way round, so the order comes from sorting.
    suggestions.show(at(10.001))
    const listed = topProps<{ suggestions: Suggestion[] }>().suggestions
    expect(listed.map(({ exhibit, distance }) => exhibit.name + distance)).toEqual([
      'Bell <5m',
      'Anchor 1.0km',
      'Smudged',
    ])
  })
})
