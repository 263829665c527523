import { expect, test } from 'vitest'
import { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import { beaconOfSighting, indexBeacons } from './sightings'

const common = { UUID: 'AB-12', major: 1, latitude: 1, longitude: 1, floor: 0, accuracy: 3, txPower: -59 }
const index = indexBeacons(
  StoredBeaconClass.createBeacons([
    { ...common, id: 1, minor: 1, limitRssi: 0 },
    { ...common, id: 2, minor: 2, limitRssi: -80 },
    { ...common, id: 3, minor: 1, limitRssi: 0 },
    { ...common, id: 4, major: 9, minor: 9, limitRssi: -50 },
  ]),
)
const sighting = (changes: object) =>
  JSON.stringify({ uuid: 'ab-12', major: 1, minor: 1, rssi: '-70', ...changes })

test.each([
  ['the first of two that broadcast the same', sighting({}), 1],
  ['capitals, and numbers as texts', sighting({ uuid: 'AB-12', major: '1', minor: '2' }), 2],
  ['another UUID', sighting({ uuid: 'cd-34' }), null],
  ['no strength measured', sighting({ rssi: '0' }), null],
  ['too weak for any beacon', sighting({ rssi: '-97' }), null],
  ['just strong enough', sighting({ rssi: '-96' }), 1],
  ['9 and 9 has no limit of its own', sighting({ major: 9, minor: 9 }), 'presence'],
  ['9 and 9 of any UUID', sighting({ uuid: 'cd-34', major: 9, minor: 9 }), 'presence'],
  ['a strength that is no number', sighting({ rssi: 'strong' }), null],
  ['no UUID', sighting({ uuid: undefined }), null],
  ['no JSON', '{"uuid', null],
  ['no object', 'null', null],
])('%s', (_, text, expected) => {
  const heard = beaconOfSighting(index, text)
  expect(heard === 'presence' ? heard : (heard?.beacon.id ?? null)).toBe(expected)
})
