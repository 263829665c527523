/*
 * Describes the weaving house's single floor as data: where the building stands, how it is turned,
 * and its rooms and doors in plan coordinates. The exhibits and the museum record both take their
 * positions from it.
 */
import type { Floor } from '../building.ts'

/**
 * Rooms share edges and doors sit on them: the entrance at y 14 is on the lower wall of room 1,
 * which starts at y 5 and is 9 high.
 */
export const loomFloor: Floor = {
  building: { origin: { latitude: 35.51692, longitude: 24.02166 }, bearing: 12 },
  floor: 0,
  turns: 0,
  sheet: { x: -1.5, y: -1.5, width: 13, height: 18 },
  rooms: [
    { number: 1, x: 0, y: 5, width: 10, height: 9 },
    { number: 2, x: 0, y: 0, width: 6, height: 5 },
    { use: 'terrace', x: 6, y: 0, width: 4, height: 5 },
  ],
  doors: [
    { x: 5, y: 14, width: 1.6, wall: 'horizontal', entrance: true },
    { x: 3, y: 5, width: 1.4, wall: 'horizontal' },
    { x: 8, y: 5, width: 1.4, wall: 'horizontal' },
  ],
  stairs: [],
}
