import { EPCaptions } from '../../models/exhibits/EPCaptions'
import { ExhibitAudios } from '../../models/exhibits/ExhibitAudios'
import { ExhibitDescription } from '../../models/exhibits/ExhibitDescription'
import { ExhibitPhotos } from '../../models/exhibits/ExhibitPhotos'
import { StoredExhibitClass } from '../../models/exhibits/StoredExhibitClass'
import { AgeCategory } from '../../models/museums/AgeCategory'
import { AgesMuseums } from '../../models/museums/AgesMuseums'
import { Language1 } from '../../models/museums/Language1'
import { LanguagesMuseums } from '../../models/museums/LanguagesMuseums'
import { Museum } from '../../models/museums/Museum'
import { MuseumDescription } from '../../models/museums/MuseumDescription'
import { MuseumPhotos } from '../../models/museums/MuseumPhotos'
import { RoomExhibits } from '../../models/museums/RoomExhibits'
import { Rooms } from '../../models/museums/Rooms'
import { RotatedImages } from '../../models/museums/RotatedImages'
import { StoredBeaconClass } from '../../models/museums/StoredBeaconClass'
import { SyncedMuseum } from '../../models/museums/SyncedMuseum'
import type { AnyRecordClass } from '../../models/record'
import { TourAudio } from '../../models/tours/TourAudio'
import { TourDescription } from '../../models/tours/TourDescription'
import { TourExhibits } from '../../models/tours/TourExhibits'
import { Tours } from '../../models/tours/Tours'

const key = 'INTEGER PRIMARY KEY'
const countedKey = 'INTEGER PRIMARY KEY AUTOINCREMENT'
const uniqueInteger = 'INTEGER UNIQUE'
const integer = 'INTEGER'
const real = 'REAL'
const text = 'TEXT'
const date = 'DATE'
const untyped = ''
const changeStamps = { createdAt: integer, updatedAt: integer, deletedAt: integer } as const

/** Everything that creates, updates, deletes, purges, counts and reports need to know of a table. */
export interface TableDescription {
  /** The columns with their declared types, in their order. */
  columns: Readonly<Record<string, string>>
  constraint?: string
  /** Indexes, for look-ups in which a scan of the whole table would be too slow. */
  indexes?: readonly (readonly string[])[]
  /** A twin with the same columns, named "Private...", holds the content of accounts for private use. */
  hasTwin?: true
  /** The record class that the table's rows are read as and written from. */
  record?: AnyRecordClass
  /** How a row is found to belong to a museum, where it has no `museumId` of its own. */
  belongsToMuseum?: { column: string; through: 'Rooms' | 'TDescriptions'; key: string }
  /** The server's rows are stored under the museum that is open, whatever they name. */
  isOfOpenMuseum?: true
  /** The visitor's own columns, which an update from the server leaves as they are. */
  keeps?: readonly string[]
  /** Its rows name a file by `path`. */
  media?: {
    /** `hasBeenSaved` tells whether the file is on the device: an update keeps it while the path stays. */
    isTracked?: true
    /** A second row of a museum with the same path is not stored. */
    isOnePerMuseum?: true
  }
}

/** The tables of the app's database, in the order in which they are made. */
export const tables = {
  Museums: {
    hasTwin: true,
    record: Museum,
    columns: {
      id: key,
      name: text,
      ticketPrice: text,
      rating: real,
      countOfRatings: integer,
      timetable: text,
      phone: text,
      mobile: text,
      email: text,
      address: text,
      city: text,
      country: text,
      latitude: real,
      longitude: real,
      floor: integer,
      author: text,
      zipCode: untyped,
    },
  },
  /** The register of museums and city tours on the device. */
  SyncedMuseums: {
    record: SyncedMuseum,
    columns: {
      id: key,
      name: text,
      museumId: integer,
      language: text,
      ageCategory: integer,
      lastSync: date,
      photosAmount: integer,
      audiosAmount: integer,
      tourAudiosAmount: integer,
      museumLayoutAmount: integer,
      isCityTour: text,
    },
  },
  Languages: {
    record: Language1,
    columns: {
      id: key,
      name: text,
    },
  },
  LanguagesMuseums: {
    hasTwin: true,
    record: LanguagesMuseums,
    columns: {
      id: key,
      languageId: integer,
      museumId: integer,
    },
  },
  AgesMuseums: {
    hasTwin: true,
    record: AgesMuseums,
    columns: {
      id: key,
      museumId: integer,
      ageCategoryId: integer,
    },
  },
  /** The names of the age categories. */
  Ages: {
    record: AgeCategory,
    columns: {
      id: key,
      language: text,
      name: text,
      agecategoryId: integer,
    },
  },
  /** The audio files of exhibits' texts. */
  EAudios: {
    hasTwin: true,
    record: ExhibitAudios,
    isOfOpenMuseum: true,
    media: { isTracked: true, isOnePerMuseum: true },
    indexes: [['path'], ['exhibitDescriptionId']],
    columns: {
      id: key,
      name: text,
      language: text,
      type: text,
      exhibitDescriptionId: integer,
      path: text,
      exhibitId: integer,
      museumId: integer,
      ...changeStamps,
      hasBeenSaved: text,
    },
  },
  MuseumDescriptions: {
    hasTwin: true,
    record: MuseumDescription,
    // The index includes the names, so that the list of museums is read from it and skips the rows with their long
    // texts.
    indexes: [['museumId', 'language', 'name']],
    columns: {
      id: key,
      name: text,
      description: text,
      language: text,
      museumId: integer,
      ...changeStamps,
    },
  },
  /** The texts of exhibits. */
  EDescriptions: {
    hasTwin: true,
    record: ExhibitDescription,
    indexes: [['museumId', 'language', 'visitorAgeCategoriesId'], ['exhibitId']],
    columns: {
      id: key,
      name: text,
      description: text,
      language: text,
      exhibitId: integer,
      museumId: integer,
      visitorAgeCategoriesId: integer,
      accuracy: real,
      latitude: real,
      longitude: real,
      floorId: integer,
      toursId: integer,
      map: text,
      code: text,
      ...changeStamps,
    },
  },
  Rooms: {
    hasTwin: true,
    record: Rooms,
    columns: {
      id: key,
      name: text,
      roomId: integer,
      museumId: integer,
      language: text,
      ...changeStamps,
    },
  },
  RoomExhibits: {
    hasTwin: true,
    record: RoomExhibits,
    belongsToMuseum: { column: 'roomId', through: 'Rooms', key: 'id' },
    indexes: [['exhibitId']],
    columns: {
      id: key,
      exhibitId: integer,
      roomId: integer,
      language: text,
      ...changeStamps,
    },
  },
  /** The photos of exhibits. */
  Ephotos: {
    hasTwin: true,
    record: ExhibitPhotos,
    isOfOpenMuseum: true,
    media: { isTracked: true, isOnePerMuseum: true },
    indexes: [['path'], ['exhibitId']],
    columns: {
      id: key,
      name: text,
      type: text,
      path: text,
      exhibitId: integer,
      museumId: integer,
      ...changeStamps,
      hasBeenSaved: text,
      rowindex: integer,
    },
  },
  /** The floor plans. */
  Images: {
    hasTwin: true,
    record: RotatedImages,
    media: { isTracked: true },
    columns: {
      id: key,
      name: text,
      type: text,
      path: text,
      description: text,
      floor: integer,
      zoom: real,
      bearing: real,
      TLlat: real,
      TLlon: real,
      TRlat: real,
      TRlon: real,
      BRlat: real,
      BRlon: real,
      BLlat: real,
      BLlon: real,
      museumId: integer,
      ...changeStamps,
      hasBeenSaved: text,
    },
  },
  Museumphotos: {
    hasTwin: true,
    record: MuseumPhotos,
    media: {},
    columns: {
      id: key,
      name: text,
      type: text,
      path: text,
      museumId: integer,
      ...changeStamps,
      hasBeenSaved: text,
    },
  },
  Exhibits: {
    hasTwin: true,
    record: StoredExhibitClass,
    keeps: ['hasBeenSeen'],
    columns: {
      id: key,
      accuracy: real,
      code: text,
      name: text,
      language: text,
      age: text,
      latitude: real,
      longitude: real,
      floorId: integer,
      map: text,
      beaconId: integer,
      museumId: integer,
      linkedMuseumId: integer,
      qrCustom: text,
      nfc: text,
      ...changeStamps,
      bearing: integer,
      exhibitsId: integer,
      hasBeenSeen: integer,
      rowindex: integer,
    },
  },
  Beacons: {
    record: StoredBeaconClass,
    columns: {
      id: key,
      accuracy: real,
      area: text,
      UUID: text,
      major: integer,
      minor: integer,
      latitude: real,
      longitude: real,
      floor: integer,
      description: text,
      museumId: integer,
      txPower: real,
      limitRssi: real,
      ...changeStamps,
    },
  },
  Tours: {
    hasTwin: true,
    record: Tours,
    columns: {
      id: key,
      code: text,
      museumId: integer,
      rating: real,
      countOfRatings: integer,
      estimatedtime: text,
      ...changeStamps,
      tourExhibits: text,
    },
  },
  /** The texts of tours. */
  TDescriptions: {
    hasTwin: true,
    record: TourDescription,
    isOfOpenMuseum: true,
    columns: {
      id: key,
      name: text,
      language: text,
      description: text,
      tourId: integer,
      museumId: integer,
      agecategoryId: integer,
      ...changeStamps,
    },
  },
  /** The audio files of tours' texts. */
  TourAudios: {
    hasTwin: true,
    record: TourAudio,
    belongsToMuseum: { column: 'tourId', through: 'TDescriptions', key: 'tourId' },
    media: { isTracked: true },
    columns: {
      id: key,
      name: text,
      type: text,
      path: text,
      tourDescriptionId: integer,
      tourId: integer,
      language: text,
      ...changeStamps,
      hasBeenSaved: text,
    },
  },
  FavoritesExhibits: {
    columns: {
      id: countedKey,
      language: text,
      exhibitId: integer,
      museumId: integer,
    },
  },
  FavoritesTours: {
    columns: {
      id: countedKey,
      tourId: integer,
      tourName: text,
      museumId: integer,
      path: text,
      author: text,
      exhibitsAmount: text,
      description: text,
      estimatedtime: text,
      rating: text,
      isCityTour: text,
    },
  },
  FavoritesMuseums: {
    columns: {
      id: countedKey,
      museumId: integer,
    },
  },
  /** The exhibits that beacons near the visitor have announced. */
  BeaconExhibits: {
    columns: {
      id: countedKey,
      name: text,
      description: text,
      language: text,
      exhibitId: uniqueInteger,
      museumId: integer,
    },
  },
  TourExhibits: {
    hasTwin: true,
    record: TourExhibits,
    belongsToMuseum: { column: 'toursId', through: 'TDescriptions', key: 'tourId' },
    indexes: [['toursId', 'language', 'exhibitsId']],
    columns: {
      id: countedKey,
      toursId: integer,
      exhibitsId: integer,
      rowindex: integer,
      language: text,
    },
  },
  /** Messages to the location service that wait for a connection. */
  OfflineMorvikData: {
    columns: {
      id: key,
      data: text,
    },
  },
  /** What the location service suggests: exhibits and tours. */
  Suggestions: {
    columns: {
      id: key,
      exhibitOrTourId: integer,
      type: text,
    },
    constraint: 'UNIQUE(exhibitOrTourId, type)',
  },
  /** The captions of exhibits' photos. */
  EPCaptions: {
    hasTwin: true,
    record: EPCaptions,
    indexes: [['exhibitPhotoId']],
    columns: {
      id: key,
      exhibitPhotoId: integer,
      language: text,
      caption: text,
      museumId: integer,
      ...changeStamps,
    },
  },
  HashTags: {
    hasTwin: true,
    columns: {
      id: key,
      hashTagTitle: text,
      museumId: integer,
      ...changeStamps,
    },
  },
  HashTagsExhibits: {
    hasTwin: true,
    columns: {
      id: key,
      exhibitId: integer,
      hashTagId: integer,
      museumId: integer,
      ...changeStamps,
    },
  },
} as const satisfies Record<string, TableDescription>

export type TableName = keyof typeof tables
