/*
 * Lays out a two-storey building as data: one origin and bearing for the whole, and for each floor
 * its rooms, doors and stairs in plan coordinates. Both floors refer to the same building object
 * and use the same axes, so a point such as (20, 29) lies directly above itself. Exhibits and
 * beacons hand a floor and a point to standsOn, which makes these numbers the base of their
 * positions. Room numbers run on from 1 to 5 below and 6 to 9 above, and exhibits refer to them.
 */
import type { Building, Floor } from '../building.ts'

/** A customs warehouse on the quay: its front, at the bottom of the ground floor's plan, looks at the sea. */
export const seaRoadsBuilding: Building = {
  origin: { latitude: 40.63532, longitude: 22.93068 },
  bearing: 38,
}

/**
 * The rooms fill a rectangle of 40 by 48 without gap or overlap: 168 + 336 + 528 + 432 + 336 + 120
 * = 1920. Change one and its neighbours must follow, as must the doors, whose x and y lie on the
 * shared walls, at the middle of the stretch they serve. The sheet leaves a margin of 2 on three
 * sides and 4 at the bottom, by the entrance: -2 + 54 = 52 against 48. The stairs have the same
 * rectangle as upstairs, and the void up there matches room 1 exactly, so the hall is open to the
 * floor above.
 */
export const groundFloor: Floor = {
  building: seaRoadsBuilding,
  floor: 0,
  turns: 0,
  sheet: { x: -2, y: -2, width: 44, height: 54 },
  rooms: [
    { number: 1, x: 14, y: 34, width: 12, height: 14 },
    { number: 2, x: 0, y: 24, width: 14, height: 24 },
    { number: 3, x: 0, y: 0, width: 22, height: 24 },
    { number: 4, x: 22, y: 0, width: 18, height: 24 },
    { number: 5, x: 26, y: 24, width: 14, height: 24 },
    { use: 'service', x: 14, y: 24, width: 12, height: 10 },
  ],
  doors: [
    { x: 20, y: 48, width: 4, wall: 'horizontal', entrance: true },
    { x: 20, y: 34, width: 5, wall: 'horizontal' },
    { x: 14, y: 41, width: 2.4, wall: 'vertical' },
    { x: 26, y: 41, width: 2.4, wall: 'vertical' },
    { x: 7, y: 24, width: 2.4, wall: 'horizontal' },
    { x: 33, y: 24, width: 2.4, wall: 'horizontal' },
    { x: 22, y: 12, width: 2.4, wall: 'vertical' },
    { x: 18, y: 24, width: 2.4, wall: 'horizontal' },
  ],
  stairs: [{ x: 16, y: 26.5, width: 8, height: 5 }],
}

/** The sheet of the upper floor is turned by a quarter: visitors come up the stairs facing its top. */
export const upperFloor: Floor = {
  building: seaRoadsBuilding,
  floor: 1,
  turns: 1,
  sheet: { x: -2, y: -2, width: 44, height: 52 },
  rooms: [
    { use: 'terrace', x: 0, y: 0, width: 40, height: 8 },
    { number: 6, x: 0, y: 8, width: 20, height: 16 },
    { number: 7, x: 20, y: 8, width: 20, height: 16 },
    { number: 8, x: 0, y: 24, width: 14, height: 24 },
    { number: 9, x: 26, y: 24, width: 14, height: 24 },
    { use: 'service', x: 14, y: 24, width: 12, height: 10 },
    { use: 'void', x: 14, y: 34, width: 12, height: 14 },
  ],
  doors: [
    { x: 14, y: 29, width: 2.4, wall: 'vertical' },
    { x: 26, y: 29, width: 2.4, wall: 'vertical' },
    { x: 7, y: 24, width: 2.4, wall: 'horizontal' },
    { x: 33, y: 24, width: 2.4, wall: 'horizontal' },
    { x: 20, y: 16, width: 2.4, wall: 'vertical' },
    { x: 10, y: 8, width: 1.8, wall: 'horizontal' },
  ],
  stairs: [{ x: 16, y: 26.5, width: 8, height: 5 }],
}
