/*
 * Tests which map opens for one exhibit or several, what it draws and what the visitor is told
 * when none opens. Before each test a fresh app gets two floor plans with stored pictures, five
 * exhibits and a stack reset to the museum page. A test then sets what positioning knows, opens a
 * map through `exhibitLocation`, `mapRoundedPressed` or `locateExhibits`, and builds the page's
 * state from the props on the stack, without rendering. The expected values rest on the shared
 * coordinates, so moving an exhibit or the visitor changes distances, centres and zooms further
 * down.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { indoor } from '../../../indoor/positioning/Indoor'
import { visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import type { PlanImage } from '../../../services/content/floorPlans'
import { toasts } from '../../../services/ToastMsg'
import { selection } from '../../../storage/selection'
import { visitState } from '../../../storage/visitState'
import { freshApp, type Phone } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { propsOf } from '../../../testing/propsOf'
import { putExhibits } from '../../../testing/putExhibits'
import { put } from '../../../testing/testDatabase'
import { planPicture, testPlan } from '../../../testing/testPlan'
import { ExhibitShowOnMapState } from './ExhibitShowOnMapState'
import { exhibitLocation } from './exhibitLocation'
import { MultipleExhibitShowOnMapState } from './MultipleExhibitShowOnMapState'
import { locateExhibits, mapRoundedPressed } from './mapRoundedPressed'

let phone: Phone

/**
 * The visitor of `at` stands 0.0002 degrees further east at the same latitude. So near the equator
 * that is about 22 m, the distance expected in the lists.
 */
const indoors = (floorId: number) => ({
  latitude: 0.0005,
  longitude: 10.001,
  accuracy: 3,
  floorId,
  map: 'plan',
})
const at = (floor: number) => ({ latitude: 0.0005, longitude: 10.0012, floor, accuracy: 3, timestamp: 0 })

/** How positioning knows of the visitor. */
const visitors = {
  'by beacons': { latestBeaconPosition: at(0) },
  'by beacons, upstairs': { latestBeaconPosition: at(1) },
  'by GPS': { locationNow: at(0) },
  'by GPS, inside': { locationNow: at(0), inMuseum: true },
  'only as inside': { inMuseum: true },
  nowhere: {},
}
/**
 * Must run before the map is opened: `planImagesOf` reads `visitorPosition.isInside` while the map
 * is being prepared, and asks for plans only then.
 */
const locate = (how: keyof typeof visitors) => Object.assign(visitorPosition, visitors[how])

beforeEach(async () => {
  phone = await freshApp({ museum: '1', language: 'en', agecategoryid: '3' })
  // Floor 0 gets plan 1 and floor 1 gets plan 2, which is why the tests expect the plan ids '1'
  // and '2'.
  for (const floor of [0, 1]) {
    // The plans have the same name: only their ids tell them apart.
    const plan = {
      id: floor + 1,
      floor,
      museumId: 1,
      name: 'Plan',
      description: 'Plan',
      path: `${floor}.png`,
    }
    await put('Images', testPlan(plan).toJson())
    // With the picture already in the phone's files, a plan can be shown without a download. The
    // tests of a missing picture clear these files and cut the connection as well.
    await phone.files.write(`/media/${plan.path}`, planPicture)
  }
  // The tests refer to these by their order: 1 Anchor, 2 Vase, 3 Lost, 4 Ring, 5 Coin. Lost has a
  // longitude that is no number and so has no place; Coin has a place, but is listed without a
  // distance.
  await putExhibits({
    Anchor: { ...indoors(0), latitude: 0.002, map: 'external' },
    Vase: indoors(0),
    Lost: { ...indoors(0), longitude: 'east' },
    Ring: indoors(1),
    Coin: { ...indoors(0), accuracy: null },
  })
  stack.reset('museum')
})

function stateOfTopPage<State, Props>(StateClass: new (entry: Entry, props: Props) => State) {
  const entry = stack.top!
  return new StateClass(entry, propsOf<Props>(entry))
}

describe('the map of one exhibit', () => {
  // An undefined plan means the tile map. The visitor is drawn on a plan only when beacons put
  // them on its floor: on floor 0 they are missing from the Ring's plan 2. GPS inside still brings
  // the plan, but without the visitor.
  test.each([
    ['by beacons', '2', '1', true],
    ['by beacons', '4', '2', false],
    ['by beacons, upstairs', '4', '2', true],
    ['by beacons', '1', undefined, true],
    ['by GPS, inside', '2', '1', false],
    ['by GPS', '2', undefined, true],
    ['by GPS', '4', undefined, false],
    ['only as inside', '2', undefined, false],
  ] as const)(
    'visitor known %s, exhibit %s: plan %s, visitor drawn: %s',
    async (how, exhibit, plan, isDrawn) => {
      locate(how)
      await exhibitLocation(exhibit)
      const state = stateOfTopPage(ExhibitShowOnMapState)
      expect([state.plan?.plan.id, state.visitor !== null]).toEqual([plan, isDrawn])
    },
  )

  // Without a visitor the view centres on the exhibit at zoom 17. With one it centres halfway,
  // (10.001 + 10.0012) / 2 = 10.0011, and the zoom comes from the bounds of both.
  test.each([
    ['nowhere', 10.001, 17],
    ['by GPS', 10.0011, 18.49],
  ] as const)(
    'the tile map of a visitor known %s starts at longitude %d, zoom %d',
    async (how, longitude, zoom) => {
      locate(how)
      await exhibitLocation('2')
      expect(stateOfTopPage(ExhibitShowOnMapState).start).toEqual({
        center: { latitude: 0.0005, longitude: expect.closeTo(longitude, 7) },
        zoom,
      })
    },
  )

  test.each([
    [true, 2],
    [false, 0],
  ])('its plan follows a visitor who stands at the exhibit: %s', async (followUser, moves) => {
    locate('by beacons')
    await exhibitLocation('2', { followUser })
    const { planController } = stateOfTopPage(ExhibitShowOnMapState)
    // The clock is faked only once the map is open, so the test steers just what the controller
    // schedules from here on.
    vi.useFakeTimers()
    const centre = vi.fn()
    for (const _ of ['when it opens', 'after a gesture']) {
      planController.request(centre)
      vi.advanceTimersByTime(1000)
      // The second request thus comes straight after a move by hand, and with `followUser` it must
      // still centre the plan within its second.
      planController.noteMoveByHand()
    }
    expect(centre).toHaveBeenCalledTimes(moves)
  })

  test('a double tap opens one map', async () => {
    // Both calls start while the museum page is on top, before either has opened a map.
    await Promise.all([exhibitLocation('2'), exhibitLocation('2')])
    expect(openPages()).toEqual(['museum', '/showExhibitOnMap'])
  })

  test('an exhibit without a place opens no map, and says so', async () => {
    await exhibitLocation('3')
    expect([openPages(), toasts.current?.text]).toEqual([['museum'], S.noLocation])
  })

  test("from outside, the tile map opens although a plan's picture can't be had", async () => {
    locate('by GPS')
    // Neither the stored picture nor a download is left. A visitor outside is not held up by this,
    // because `planImagesOf` answers nulls before it asks for a picture.
    phone.files.contents.clear()
    phone.connect('none')
    await exhibitLocation('2')
    expect([openPages(), toasts.current?.text]).toEqual([['museum', '/showExhibitOnMap'], undefined])
  })

  test("inside, a plan whose picture can't be had opens no map, and says so", async () => {
    locate('by beacons')
    phone.files.contents.clear()
    phone.connect('none')
    await exhibitLocation('2')
    expect([openPages(), toasts.current?.text]).toEqual([['museum'], S.maploading])
  })

  test("plans that can't be read leave the tile map", async () => {
    locate('by beacons')
    // Only the next read fails. `planImagesOf` takes that as having no plans, so even a visitor
    // inside gets the tile map.
    vi.spyOn(SQLiteProvider.db, 'getAllImagesByMuseumId').mockRejectedValueOnce(new Error('disk'))
    await exhibitLocation('2')
    expect(openPages()).toEqual(['museum', '/showExhibitOnMap'])
    expect(stateOfTopPage(ExhibitShowOnMapState).plan).toBeNull()
  })

  test.each([
    ['nowhere', true, true, 1],
    ['nowhere', true, false, 0],
    ['nowhere', false, true, 0],
    ['by GPS', true, true, 0],
  ] as const)(
    'visitor known %s, location on: %s, asked to: %s: %i restarts',
    async (how, isOn, restartsPositioning, times) => {
      locate(how)
      phone.isLocationOn = isOn
      // `spyOn` hands back a spy that is already in place, along with its earlier calls; clearing
      // it makes the count start with this opening.
      const start = vi.spyOn(indoor, 'startIndoorService').mockClear()
      await exhibitLocation('2', { restartsPositioning })
      expect(start).toHaveBeenCalledTimes(times)
    },
  )
})

describe('the map of several exhibits', () => {
  async function openMap() {
    await mapRoundedPressed(SQLiteProvider.db.getExhibitsFromEdesc)
    return stateOfTopPage(MultipleExhibitShowOnMapState)
  }
  // The distance brings its own leading space, so only its end is trimmed.
  const rowsOf = ({ shownExhibits }: MultipleExhibitShowOnMapState) =>
    shownExhibits.map(
      each =>
        `${each.number}. ${each.name}${each.isIndoors ? ' indoors' : ''}${each.distance?.trimEnd() ?? ''}`,
    )

  test("inside, it shows the first exhibit's plan, and numbers each plan's exhibits from 1", async () => {
    locate('by beacons, upstairs')
    const state = await openMap()
    // The Vase's plan is shown although the visitor is upstairs. Anchor lies on no plan and is
    // left out here.
    expect(rowsOf(state)).toEqual(['1. Vase 22m', '2. Coin'])
    expect(state.plans.map(({ plan }) => plan.id)).toEqual(['1', '2'])
    state.pickLayout(state.plans[1])
    expect(rowsOf(state)).toEqual(['1. Ring 22m'])
  })

  test('beside a list, its exhibits have the numbers of their rows', async () => {
    locate('by beacons')
    // `locateExhibits` notes each row before it drops exhibits without a place, so Vase in row 1
    // becomes number 2 and Coin in row 4 number 5.
    const exhibits = (await locateExhibits(await SQLiteProvider.db.getExhibitsFromEdesc()))!
    const state = new MultipleExhibitShowOnMapState(stack.top!, { exhibits, isEmbedded: true })
    expect(rowsOf(state)).toEqual(['2. Vase 22m', '5. Coin'])
  })

  test.each([
    ['by beacons', [true, false]],
    ['by beacons, upstairs', [false, true]],
    ['by GPS, inside', [false, false]],
  ] as const)('a visitor known %s is drawn on the lower and the upper plan: %j', async (how, drawn) => {
    locate(how)
    const state = await openMap()
    // `visitorOnPlan` depends on the picked layout, so each plan is picked before it is read.
    const isDrawnOn = (image: PlanImage) => {
      state.pickLayout(image)
      return state.visitorOnPlan !== null
    }
    expect(state.plans.map(isDrawnOn)).toEqual(drawn)
  })

  // Lost is skipped without leaving a gap, so Ring is number 3. Anchor is 0.0015 degrees north and
  // 0.0002 east of the visitor, about 167 m and 22 m, which makes 168 m.
  test.each([
    ['by GPS', ['1. Anchor 168m', '2. Vase indoors 22m', '3. Ring indoors 22m', '4. Coin indoors']],
    ['nowhere', ['1. Anchor', '2. Vase indoors', '3. Ring indoors', '4. Coin indoors']],
  ] as const)(
    'outside, a visitor known %s gets all exhibits that have a place on the tile map',
    async (how, rows) => {
      locate(how)
      const state = await openMap()
      expect([state.currentLayout, rowsOf(state)]).toEqual([null, rows])
    },
  )

  // A route is drawn only when a tour is selected and the visitor is not on the free tour.
  test.each([
    ['4', false, 1],
    ['4', true, 0],
    [null, false, 0],
  ])('tour %s, on the free tour: %s: %i routes', async (tour, isOnTour, routes) => {
    await Promise.all([selection.set({ tour }), visitState.set({ isOnTour })])
    expect((await openMap()).lines).toHaveLength(routes)
  })

  test.each([
    ['provideGPS', false],
    ['noLocation', true],
  ] as const)('it does not open, and says %s', async (text, isLocationOn) => {
    phone.isLocationOn = isLocationOn
    // The list is empty in both rows, so the first one also shows that the location service is
    // checked before the exhibits.
    await mapRoundedPressed(async () => [])
    expect([openPages(), toasts.current?.text]).toEqual([['museum'], S[text]])
  })
})
