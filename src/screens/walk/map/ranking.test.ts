/*
 * Checks which map and which next exhibit `rankExhibits` chooses for a visitor. Each case gives a
 * position and what the beacons say, and may replace the seen exhibits, the list or the plans that
 * can be drawn. The result is put into one string, so that map, number and name are compared
 * together.
 */
import { expect, test } from 'vitest'
import type { PlanImage } from '../../../services/content/floorPlans'
import { testPlan } from '../../../testing/testPlan'
import { rankExhibits, type Visitor, type WalkExhibit } from './ranking'

/** Everything stands on one line from south to north, in steps of about 11 m. */
const at = (steps: number, floor = 0) => ({ latitude: 40 + steps / 10_000, longitude: 22, floor })

/**
 * `place` keeps floor 0 even for an upper exhibit. The ranking compares the exhibit's own `floor`
 * with the visitor's.
 */
function exhibit(id: string, steps: number, planId: string | null, floor = 0): WalkExhibit {
  return { id, name: id, photo: null, place: at(steps), floor, planId }
}
/**
 * The order counts, as numbers follow it within the map shown: the mask is 3 on the tile map but 1
 * on plan 2.
 */
const museum = [
  exhibit('bell', 2, '1'),
  exhibit('jug', 4, '1'),
  exhibit('mask', 5, '2', 1),
  exhibit('anchor', 10, null),
]

const image = (id: number): PlanImage => ({ plan: testPlan({ id }), url: '', width: 2, height: 1 })

interface Case extends Visitor {
  name: string
  seen?: string[]
  exhibits?: WalkExhibit[]
  plans?: number[]
  /** The map, and the next exhibit with its number there. */
  shows: string
}

const outside = (steps: number) => ({ userPos: at(steps), beacons: 'silent' }) as const
const inside = (steps: number, floor = 0) => ({ userPos: at(steps, floor), beacons: 'position' }) as const

// An example is the beacon near the garden, at step 10. The anchor is right there but has no plan,
// so it is dropped; the jug, 6 steps away, is the nearest left on floor 0 and selects plan 1. On a
// plan the first exhibit not seen wins, which is the bell.
test.each<Case>([
  { name: 'outdoors, the nearest', ...outside(9), shows: 'tiles, 4. anchor' },
  { name: 'outdoors, the nearest not seen', ...outside(9), seen: ['anchor'], shows: 'tiles, 3. mask' },
  {
    name: 'outdoors, the first of two as near',
    ...outside(9),
    exhibits: [exhibit('a', 1, null), exhibit('b', 1, null)],
    shows: 'tiles, 1. a',
  },
  { name: 'on a plan, the first not seen, though another is nearer', ...inside(4), shows: '1, 1. bell' },
  { name: 'on a plan, past what has been seen', ...inside(2), seen: ['bell'], shows: '1, 2. jug' },
  {
    name: 'on a plan that is all seen, the nearest',
    ...inside(4),
    seen: ['bell', 'jug'],
    shows: '1, 2. jug',
  },
  { name: 'right under an exhibit of the upper floor', ...inside(5), shows: '1, 1. bell' },
  { name: 'right over an exhibit of the ground floor', ...inside(2, 1), shows: '2, 1. mask' },
  { name: 'on a floor without exhibits, the nearest plan', ...inside(6, 3), shows: '2, 1. mask' },
  { name: 'by a beacon near the garden', ...inside(10), shows: '1, 1. bell' },
  {
    name: 'by a beacon, where no exhibit is on a plan',
    ...inside(2),
    exhibits: museum.slice(3),
    shows: 'tiles, 1. anchor',
  },
  { name: 'on a floor whose plan is not to be had', ...inside(5, 1), plans: [1], shows: 'tiles, 3. mask' },
  { name: 'in the museum by GPS', userPos: at(4), beacons: 'presence', shows: '1, 1. bell' },
  { name: 'in its garden by GPS', userPos: at(10), beacons: 'presence', shows: 'tiles, 4. anchor' },
  { name: 'nowhere, the map of the first', userPos: null, beacons: 'silent', shows: '1, 1. bell' },
])('$name', ({ seen = [], exhibits = museum, plans = [1, 2], shows, ...visitor }) => {
  // The keys are strings because an exhibit's `planId` is one.
  const images = new Map(plans.map(id => [String(id), image(id)]))
  const { plan, next } = rankExhibits(exhibits, images, visitor, id => seen.includes(id))
  expect(`${plan?.plan.id ?? 'tiles'}, ${next?.number}. ${next?.exhibit.name}`).toBe(shows)
})
