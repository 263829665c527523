import type { Floor } from '../building.ts'

/** A narrow merchant's house; its gable, at the bottom of the plan, looks at the street. */
export const hoursFloor: Floor = {
  building: { origin: { latitude: 53.86742, longitude: 10.68436 }, bearing: 285 },
  floor: 0,
  turns: 0,
  sheet: { x: -1.5, y: -1.5, width: 17, height: 25 },
  rooms: [
    { number: 1, x: 0, y: 12, width: 9, height: 9 },
    { number: 2, x: 0, y: 0, width: 14, height: 12 },
    { number: 3, x: 9, y: 12, width: 5, height: 9 },
  ],
  doors: [
    { x: 5, y: 21, width: 1.6, wall: 'horizontal', entrance: true },
    { x: 4, y: 12, width: 1.6, wall: 'horizontal' },
    { x: 9, y: 17, width: 1.4, wall: 'vertical' },
    { x: 11.5, y: 12, width: 1.4, wall: 'horizontal' },
  ],
  stairs: [{ x: 10.5, y: 1, width: 2.8, height: 5 }],
}
