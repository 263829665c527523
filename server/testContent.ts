/*
 * Builds a tiny content library by hand, together with a drawing source that needs no image files.
 * The archive is a copy of the museum and the city tour's stops are copies of its bell, each with
 * some fields overridden, so a change to either original reaches its copies too. Tours name their
 * exhibits by id, from the content beside them, and photos and floor plans name drawings that
 * testDrawing must know.
 */
import type { SampleCityTour, SampleExhibit, SampleMuseum } from './content/types.ts'
import type { SampleLibrary } from './contentRows.ts'
import type { MediaSource } from './media.ts'

/**
 * Everything here that has a position shares this one point, even the four corners of the floor
 * plan.
 */
const place = { latitude: 47.5, longitude: 9.25 }

/**
 * Texts exist for ages 1 and 3 only, and in German only for 3, so the content has gaps to fall
 * back from.
 */
const harbourBell: SampleExhibit = {
  id: 11,
  code: '1',
  name: { en: 'Harbour bell', de: 'Hafenglocke' },
  description: {
    1: { en: '<p>It rings in fog.</p>' },
    3: { en: '<p>Cast in 1802.</p>', de: '<p>Gegossen 1802.</p>' },
  },
  place,
  floor: 0,
  room: 1,
  photos: [{ drawing: 'bell', caption: { en: 'The bell', de: 'Die Glocke' } }],
  audio: 'bell',
  accuracy: 3,
  beacon: 1,
  qrCustom: 'BELL',
  nfc: 'bell tag',
}

/**
 * The tour visits 12 before 11, the reverse of the exhibits' own order, so a mix-up of the two
 * orders shows.
 */
const harbourMuseum: SampleMuseum = {
  id: 1,
  name: { en: 'Harbour Museum', de: 'Hafenmuseum' },
  description: { en: '<p>Ships.</p>', de: '<p>Schiffe.</p>' },
  author: null,
  address: 'Quay 1',
  city: 'Port',
  country: 'Quenland',
  zipCode: '1000',
  phone: null,
  mobile: null,
  email: null,
  ticketPrice: null,
  timetable: null,
  rating: 4,
  countOfRatings: 3,
  photos: ['harbour', 'bell'],
  languages: ['en', 'de'],
  ages: [1, 2, 3],
  ...place,
  content: {
    floorPlans: [
      {
        id: 1,
        drawing: 'plan',
        description: 'Ground floor',
        floor: 0,
        zoom: 19,
        bearing: 30,
        corners: [place, place, place, place],
      },
    ],
    rooms: [{ id: 1, name: { en: 'Hall', de: 'Halle' } }],
    exhibits: [
      harbourBell,
      {
        id: 12,
        code: '2',
        name: { en: 'Anchor' },
        description: { 3: { en: '<p>Heavy.</p>' } },
        photos: [],
        accuracy: 5,
      },
    ],
    tours: [
      {
        id: 1,
        code: 'T1',
        name: { en: 'Short walk', de: 'Kurzer Gang' },
        description: {},
        estimatedTime: 20,
        rating: 5,
        countOfRatings: 1,
        exhibits: [12, 11],
        audio: 'walk',
      },
    ],
    beacons: [
      {
        id: 1,
        uuid: 'f7826da6-4fa2-4e98-8024-bc5b71e0893e',
        major: 1,
        minor: 2,
        floor: 0,
        area: 'Hall',
        description: 'Door',
        accuracy: 3,
        txPower: -59,
        limitRssi: 0,
        ...place,
      },
    ],
  },
}

/**
 * The spread has to come first: the fields after it win, and the undefined content drops the
 * rooms, exhibits and tours copied from the museum.
 */
const archive: SampleMuseum = {
  ...harbourMuseum,
  id: 2,
  name: { en: 'Archive' },
  isPrivate: true,
  content: undefined,
}

/**
 * Clears what ties the bell to a room, a beacon or a tag. The code stays, so both stops have '1'.
 */
const stop = (id: number, name: string): SampleExhibit => ({
  ...harbourBell,
  id,
  name: { en: name },
  room: undefined,
  floor: undefined,
  beacon: undefined,
  qrCustom: undefined,
  nfc: undefined,
})

/**
 * The sub-tour has no content of its own: its exhibit 22 is found in the content of the whole
 * tour.
 */
const cityWalk: SampleCityTour = {
  id: 2,
  code: 'C1',
  name: { en: 'Old town' },
  description: { en: '<p>Lanes.</p>' },
  estimatedTime: 60,
  rating: 4,
  countOfRatings: 2,
  exhibits: [21, 22],
  city: 'Port',
  country: 'Quenland',
  author: 'A. Walker',
  photo: 'harbour',
  languages: ['en'],
  ages: [3],
  ...place,
  subTours: [
    {
      id: 3,
      code: 'C2',
      name: { en: 'Only the gate' },
      description: {},
      estimatedTime: 10,
      rating: 0,
      countOfRatings: 0,
      exhibits: [22],
    },
  ],
  content: {
    floorPlans: [],
    rooms: [],
    tours: [],
    beacons: [],
    exhibits: [stop(21, 'Well'), stop(22, 'Gate')],
  },
}

/** A public and a private museum and a city tour, as small as the tests allow. */
export const testContent: SampleLibrary = { museums: [harbourMuseum, archive], cityTours: [cityWalk] }

const drawings = ['harbour', 'bell', 'anchor', 'plan']

/**
 * An unknown name gives undefined, which createMedia's picture turns into no picture.
 */
export const testDrawing: MediaSource['draw'] = name =>
  drawings.includes(name)
    ? '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><rect width="40" height="30" fill="navy"/></svg>'
    : undefined
