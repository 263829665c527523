/*
 * Checks the wording of distances at the points where it changes: within reach, metres, kilometres
 * and unknown places.
 */
import { expect, test } from 'vitest'
import { getDistanceDescFromBuild } from './distanceText'

/** Metres of latitude, by the measure that `calculateDistance` uses. */
const north = (metres: number) => String(metres / 111_189.57696)
/**
 * Shares its longitude with the museums below, so the metres of latitude are the whole distance.
 */
const equator = { latitude: 0, longitude: 10 }

// The unit is chosen before rounding: 999.6 is still below 1000, so it stays in metres and reads
// "1000m".
test.each([
  [0, ' <50m'],
  [49.9, ' <50m'],
  [51, ' 51m'],
  [999.4, ' 999m'],
  [999.6, ' 1000m'],
  [1000.1, ' 1.0km'],
  [1240, ' 1.2km'],
  [13_460, ' 13.5km'],
])('a museum %d m away is "%s"', (metres, text) => {
  expect(getDistanceDescFromBuild(north(metres), '10', equator, 'museums')).toBe(text)
})

test('a visitor whose position is not known is at no distance', () => {
  expect(getDistanceDescFromBuild('1', '1', null, 'museums')).toBe(' ')
})

test.each([
  ['null', '10'],
  ['10', null],
  ['north', '10'],
])('from %s, %s there is no distance', (latitude, longitude) => {
  expect(getDistanceDescFromBuild(latitude, longitude, { latitude: 1, longitude: 1 }, 'exhibits')).toBe(' ')
})

// Just beyond the 5 m reach the figure is rounded, so 5.6 reads "6m".
test('an exhibit is within reach at 5 m', () => {
  const visitor = { latitude: 10, longitude: 10 }
  const at = (metres: number) =>
    getDistanceDescFromBuild(String(10 + Number(north(metres))), '10', visitor, 'exhibits')
  expect([at(4.9), at(5.6)]).toEqual([' <5m', ' 6m'])
})
