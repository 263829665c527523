/*
 * Checks the record classes by building them from small objects and comparing fields, rows and
 * error messages. Values from outside go through `fromJson`, which runs each field's reading,
 * while `new` takes values as they are. `toJson` then gives the row back under the column keys.
 * The file-name check at the end stands apart from records. The cases share no state, so their
 * order is free.
 */
import { describe, expect, test } from 'vitest'
import { ExhibitDescription } from './exhibits/ExhibitDescription'
import { ExhibitPhotos } from './exhibits/ExhibitPhotos'
import { StoredExhibitClass } from './exhibits/StoredExhibitClass'
import { AgeCategory } from './museums/AgeCategory'
import { Museum } from './museums/Museum'
import { RotatedImages } from './museums/RotatedImages'
import { StoredBeaconClass } from './museums/StoredBeaconClass'
import { SyncedMuseum } from './museums/SyncedMuseum'
import { plainFileName } from './plainFileName'

// Absence has two forms: fields read with `textForm` hold the text "null", the others a real null.
// A rating of 4 becomes "4.0", but a floor of 1 stays "1".
describe('a record reads each key in its own way', () => {
  test.each([
    ['a whole number as text', ExhibitDescription.fromJson({ id: 12 }).id, '12'],
    ['a text as itself', ExhibitDescription.fromJson({ id: '12' }).id, '12'],
    ['an absent value in text form', ExhibitPhotos.fromJson({}).hasBeenSaved, 'null'],
    ['an absent text', Museum.fromJson({ id: 1 }).name, null],
    ['an absent whole number', ExhibitDescription.fromJson({}).floorId, null],
    ['a whole number from a REAL column', Museum.fromJson({ rating: 4 }).rating, '4.0'],
    ['a fraction from a REAL column', RotatedImages.fromJson({ zoom: 18.5 }).zoom, '18.5'],
    ['a whole number from an INTEGER column', RotatedImages.fromJson({ floor: 1 }).floor, '1'],
    [
      'a whole number where a real one is expected',
      StoredExhibitClass.fromJson({ latitude: 40 }).latitude,
      40,
    ],
    ['the exhibit under its first key', StoredExhibitClass.fromJson({ exhibitsId: 7 }).exhibitsId, '7'],
    ['the exhibit under its other key', StoredExhibitClass.fromJson({ exhibitId: 9 }).exhibitsId, '9'],
    ['the exhibit under neither', StoredExhibitClass.fromJson({}).exhibitsId, 'null'],
  ])('%s', (_, value, expected) => expect(value).toBe(expected))

  // `toThrow` looks for a part of the message, so an expected text may stop early. Fields are read
  // in order: the beacon's id passes, and accuracy is the first to fail.
  test.each([
    ['a number for a text', () => Museum.fromJson({ zipCode: 54622 }), 'zipCode: expected a text, not 54622'],
    [
      'a text for a whole number',
      () => StoredExhibitClass.fromJson({ id: '12' }),
      'id: expected a whole number',
    ],
    [
      'a beacon without a position',
      () => StoredBeaconClass.fromJson({ id: 1 }),
      'accuracy: expected a number',
    ],
  ])('refuses %s', (_, read, message) => expect(read).toThrow(message))
})

test('a record becomes the row of its table', () => {
  // The id is no field of this record, so it must not reach the row.
  expect(AgeCategory.fromJson({ id: 5, agecategoryId: 2, language: 'en', name: 'Adults' }).toJson()).toEqual({
    agecategoryId: '2',
    language: 'en',
    name: 'Adults',
  })
  // Made with `new`, a left-out id is null; `fromJson` would store the text "null".
  expect(new SyncedMuseum({ museumId: '7', language: 'en' }).toJson()).toMatchObject({
    id: null,
    museumId: '7',
  })
  // Holds each field whose reading refuses an absent value; zero counts as present.
  const beacon = {
    UUID: 'A1',
    description: 'Hall',
    accuracy: 2,
    latitude: 1,
    longitude: 2,
    txPower: 0,
    limitRssi: 0,
  }
  expect(StoredBeaconClass.fromJson(beacon)).toMatchObject({ proximityUUID: 'A1', beaconName: 'Hall' })
  expect(StoredBeaconClass.fromJson(beacon).toJson()).toMatchObject(beacon)
})

test('a misspelt field does not build', () => {
  const exhibit = StoredExhibitClass.fromJson({ latitude: 40.5 })
  const latitude: number | null = exhibit.latitude
  // @ts-expect-error
  expect([latitude, exhibit.lattitude]).toEqual([40.5, undefined])
})

// Only the whole names "." and ".." are refused, so "vase..jpg" passes, while a slash or backslash
// anywhere gives null.
test.each([
  ['photo 1.jpg', true],
  ['φωτογραφία.png', true],
  ['vase..jpg', true],
  ['', false],
  ['..', false],
  ['../db.sqlite', false],
  ['a/b.jpg', false],
  ['a\\b.jpg', false],
  [null, false],
])('file name %j from outside', (name, isPlain) => expect(plainFileName(name)).toBe(isPlain ? name : null))
