/*
 * Builds one index of four beacons and looks up sightings that each differ in a detail from a
 * plain one of beacon 1.
 */
import { expect, test } from 'vitest'
import { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import { beaconOfSighting, indexBeacons } from './sightings'

const common = { UUID: 'AB-12', major: 1, latitude: 1, longitude: 1, floor: 0, accuracy: 3, txPower: -59 }
/**
 * Beacons 1 and 3 share a key, so 3 never gets in. Beacon 4 is indexed under 9 and 9, but the
 * lookup answers 'presence' before it reaches the index, so its limit of -50 doesn't matter to a
 * sighting at -70.
 */
const index = indexBeacons(
  StoredBeaconClass.createBeacons([
    { ...common, id: 1, minor: 1, limitRssi: 0 },
    { ...common, id: 2, minor: 2, limitRssi: -80 },
    { ...common, id: 3, minor: 1, limitRssi: 0 },
    { ...common, id: 4, major: 9, minor: 9, limitRssi: -50 },
  ]),
)

test.each([
  ['the first of two that broadcast the same', {}, 1],
  ['a UUID in capitals', { uuid: 'AB-12', minor: 2 }, 2],
  ['another UUID', { uuid: 'cd-34' }, null],
  ['no strength measured', { rssi: 0 }, null],
  ['too weak for any beacon', { rssi: -97 }, null],
  ['just strong enough', { rssi: -96 }, 1],
  ['9 and 9 has no limit of its own', { major: 9, minor: 9 }, 'presence'],
  ['9 and 9 of any UUID', { uuid: 'cd-34', major: 9, minor: 9 }, 'presence'],
])('%s', (_, changes, expected) => {
  const heard = beaconOfSighting(index, { uuid: 'ab-12', major: 1, minor: 1, rssi: -70, ...changes })
  // A position beacon is compared by its id, while 'presence' and null stand for themselves.
  expect(heard === 'presence' ? heard : (heard?.id ?? null)).toBe(expected)
})
