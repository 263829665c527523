/*
 * Checks which pins and which first view the map state derives from museums and the visitor's
 * position, and when a museum's popup offers a visit. The map cases go through `open`, which
 * starts a fresh app, sets up the phone and waits for `initState`, so that `userPos` is settled
 * before a test reads the view. The popup cases need no map: they build their state straight from
 * a pin and the stored session.
 */
import { expect, test } from 'vitest'
import type { Place } from '../../../geometry/position'
import { stack } from '../../../navigation/stack'
import type { Position } from '../../../platform/platform'
import { freshApp } from '../../../testing/freshApp'
import { type MuseumOnMapProps, MuseumOnMapState } from './MuseumOnMapState'
import { MuseumPopupState } from './MuseumPopupState'

const at = (latitude: number, longitude: number) => ({ latitude, longitude })
/**
 * Coordinates are texts here, so a case can hold some that don't parse.
 */
const museum = (id: string, latitude: string, longitude: string) => ({ id, name: id, latitude, longitude })
const first = museum('first', '38.0', '23.0')
const second = museum('second', '40.0', '22.0')
const nowhere = museum('nowhere', 'null', '22.0')
const visitor = at(38, 23.1)

async function open(museums: MuseumOnMapProps['museums'], position?: Place, phoneSettings = {}) {
  const phone = await freshApp()
  // The phone must be set up before `initState`, which asks for the position once. The cast lets
  // undefined stand for a phone without a position.
  Object.assign(phone, { position: position as Position, ...phoneSettings })
  const state = new MuseumOnMapState(stack.reset('map'), { museums })
  await state.initState()
  return state
}

// Both cases with a museum and the visitor share the zoom 10.7207, since it comes from the same
// two points, (38, 23) and (38, 23.1); just the centre differs. The whole numbers are the fixed
// zooms.
test.each([
  ['several museums and the visitor', [nowhere, first, second], visitor, visitor, 10.7207],
  ['several museums alone', [first, second, nowhere], undefined, at(40, 22), 7],
  ['one museum and the visitor', [first], visitor, at(38, 23), 10.7207],
  ['one museum alone', [first], undefined, at(38, 23), 18],
  ['the visitor alone', [nowhere], visitor, visitor, 7],
  ['nothing', [nowhere], undefined, at(0, 0), 1],
])('the first view of %s', async (_, museums, position, center, zoom) => {
  expect((await open(museums, position)).firstView).toEqual({ center, zoom: expect.closeTo(zoom, 4) })
})

test('museums with unreadable coordinates have no pin, and still count as one of several', async () => {
  // In turn: the word null, a decimal comma, empty texts, and a latitude beyond 90.
  const unreadable = [nowhere, museum('a', '38,5', '23'), museum('b', '', ''), museum('c', '91', '23')]
  const { pins } = await open([...unreadable, first])
  expect(pins).toEqual([{ id: 'first', name: 'first', place: at(38, 23), showsName: true }])
})

test.each([{ isLocationOn: false }, { locationPermission: 'denied' }])(
  'with %o the map has no visitor',
  async phoneSettings => {
    expect((await open([first], visitor, phoneSettings)).userPos).toBeNull()
  },
)

// A stored museum means that the visitor is inside one already, which rules out the offer even in
// a public session.
test.each([
  [{ mobileAccess: 'Public' }, true],
  [{ mobileAccess: 'Public', museum: '1' }, false],
  [{ mobileAccess: 'Private' }, false],
] as const)('with %o a popup offers a visit: %s', async (stored, isOffered) => {
  await freshApp(stored)
  const pin = { id: '2', name: 'second', place: at(40, 22) }
  expect(new MuseumPopupState(stack.reset('popup'), { museum: pin }).offersVisit).toBe(isOffered)
})
