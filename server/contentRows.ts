import type {
  Age,
  Language,
  SampleCityTour,
  SampleContent,
  SampleExhibit,
  SampleMuseum,
  SampleTour,
  Texts,
} from './content/types.ts'

/** All the content that the server offers. */
export interface SampleLibrary {
  museums: SampleMuseum[]
  cityTours: SampleCityTour[]
}

/** The lists of a museum's change reply, by their names on the wire. */
export const changeLists = [
  'Exhibits',
  'MuseumPhotos',
  'EDescriptions',
  'EPCaptions',
  'EAudios',
  'EPhotos',
  'Tours',
  'Rooms',
  'RoomExhibits',
  'TourExhibits',
  'TDescriptions',
  'TAudios',
  'Images',
] as const

export type Table =
  | (typeof changeLists)[number]
  | 'Museums'
  | 'MuseumDescriptions'
  | 'MuseumLanguages'
  | 'MuseumAges'
  | 'Beacons'

export interface Values {
  id: number
  [column: string]: string | number | null
}

export interface Row {
  table: Table
  museumId: number
  isPrivate: boolean
  /** Absent: for every age category. */
  age?: Age
  /** A row with a `language` is only for visitors who read that. */
  values: Values
}

/** The position of a language here, counted from 1, is its id. */
export const languages: readonly Language[] = ['gr', 'en', 'de', 'fr', 'it', 'ru', 'he']
export const languageId = (language: Language) => languages.indexOf(language) + 1

/** For an age category without a text of its own: the categories to fall back on, the best first. */
const nearestAges: Record<Age, Age[]> = { 1: [1, 2, 3], 2: [2, 3, 1], 3: [3, 2, 1] }

/** A city tour's stops are stored like a museum's exhibits, under an id that no museum has. */
export const cityTourMuseumId = (cityTourId: number) => 1_000_000 + cityTourId

/**
 * The content as rows of the tables that the app keeps. An id is made of the ids of the things that the row
 * belongs to, so that it is the same at every start, whatever else is added.
 */
export function* contentRows({ museums, cityTours }: SampleLibrary): Generator<Row> {
  for (const museum of museums) yield* museumRows(museum)
  for (const cityTour of cityTours) {
    const owner = { ...cityTour, museumId: cityTourMuseumId(cityTour.id) }
    yield* insideRows(owner, cityTour.content, [cityTour, ...cityTour.subTours])
  }
}

/** The museum or city tour that rows belong to, with the languages and age categories that it offers. */
interface Owner {
  museumId: number
  isPrivate?: boolean
  languages: Language[]
  ages: Age[]
}

function* museumRows(museum: SampleMuseum): Generator<Row> {
  const museumId = museum.id
  const owner = { ...museum, museumId }
  yield row(owner, 'Museums', {
    id: museumId,
    name: anyText(museum.name),
    address: museum.address,
    phone: museum.phone,
    mobile: museum.mobile,
    email: museum.email,
    city: museum.city,
    latitude: museum.latitude,
    longitude: museum.longitude,
    floor: 0,
    author: museum.author,
    country: museum.country,
    zipCode: museum.zipCode,
    rating: museum.rating,
    countOfRatings: museum.countOfRatings,
    ticketPrice: museum.ticketPrice,
    timetable: museum.timetable,
  })
  for (const language of museum.languages) {
    const id = museumId * 10 + languageId(language)
    yield row(owner, 'MuseumLanguages', { id, languageId: languageId(language), museumId })
  }
  for (const { language, text: name } of inLanguages(owner, museum.name)) {
    const id = museumId * 10 + languageId(language)
    const description = museum.description[language] ?? null
    yield row(owner, 'MuseumDescriptions', { id, name, description, language, museumId })
  }
  for (const age of museum.ages) {
    yield row(owner, 'MuseumAges', { id: museumId * 10 + age, museumId, ageCategoryId: age })
  }
  for (const [index, drawing] of museum.photos.entries()) {
    yield row(owner, 'MuseumPhotos', { id: museumId * 100 + index, ...photoFile(drawing), museumId })
  }
  if (museum.content) yield* insideRows(owner, museum.content, museum.content.tours)
}

function* insideRows(owner: Owner, content: SampleContent, tours: SampleTour[]): Generator<Row> {
  const { museumId } = owner
  for (const [index, exhibit] of content.exhibits.entries())
    yield* exhibitRows(owner, content, exhibit, index)
  for (const tour of tours) yield* tourRows(owner, content, tour)
  for (const room of content.rooms) {
    for (const { language, text: name } of inLanguages(owner, room.name)) {
      yield row(owner, 'Rooms', {
        id: roomRowId(room.id, language),
        roomId: room.id,
        name,
        language,
        museumId,
      })
    }
  }
  for (const plan of content.floorPlans) {
    const [topLeft, topRight, bottomRight, bottomLeft] = plan.corners
    yield row(owner, 'Images', {
      id: plan.id,
      name: plan.drawing,
      type: 'image/png',
      path: `${plan.drawing}.png`,
      description: plan.description,
      floor: plan.floor,
      zoom: plan.zoom,
      bearing: plan.bearing,
      TLlat: topLeft.latitude,
      TLlon: topLeft.longitude,
      TRlat: topRight.latitude,
      TRlon: topRight.longitude,
      BRlat: bottomRight.latitude,
      BRlon: bottomRight.longitude,
      BLlat: bottomLeft.latitude,
      BLlon: bottomLeft.longitude,
      museumId,
    })
  }
  for (const { uuid, ...beacon } of content.beacons) {
    yield row(owner, 'Beacons', { ...beacon, UUID: uuid, museumId })
  }
}

function* exhibitRows(
  owner: Owner,
  content: SampleContent,
  exhibit: SampleExhibit,
  rowindex: number,
): Generator<Row> {
  const { museumId } = owner
  const exhibitId = exhibit.id
  const plan = content.floorPlans.find(({ floor }) => floor === exhibit.floor)
  // The exhibit's position is repeated in each description row, since the app's joined queries read it from there.
  const whereabouts = {
    code: exhibit.code,
    accuracy: exhibit.accuracy,
    latitude: exhibit.place?.latitude ?? null,
    longitude: exhibit.place?.longitude ?? null,
    // Outdoors is floor 0, as in a GPS fix: the app finds only exhibits on the visitor's floor.
    floorId: exhibit.floor ?? (exhibit.place ? 0 : null),
    map: exhibit.floor === undefined ? 'external' : plan ? String(plan.id) : null,
  }

  yield row(owner, 'Exhibits', {
    id: exhibitId,
    ...whereabouts,
    name: anyText(exhibit.name),
    language: null,
    age: null,
    beaconId: exhibit.beacon ?? null,
    museumId,
    linkedMuseumId: exhibit.linkedMuseum ?? null,
    qrCustom: exhibit.qrCustom ?? null,
    nfc: exhibit.nfc ?? null,
    bearing: null,
    exhibitsId: null,
    rowindex,
  })

  for (const { language, text: name } of inLanguages(owner, exhibit.name)) {
    for (const age of owner.ages) {
      const id = textId(exhibitId, language, age)
      const description = nearestAges[age].map(near => exhibit.description[near]?.[language]).find(Boolean)
      yield row(
        owner,
        'EDescriptions',
        {
          id,
          ...whereabouts,
          name,
          description: description ?? null,
          language,
          exhibitId,
          museumId,
          visitorAgeCategoriesId: age,
          toursId: null,
        },
        age,
      )
      if (exhibit.audio) {
        const file = audioFile(exhibit.audio, language, age)
        yield row(owner, 'EAudios', { id, ...file, exhibitDescriptionId: id, exhibitId, museumId }, age)
      }
    }
    if (exhibit.room !== undefined) {
      const id = exhibitId * 10 + languageId(language)
      yield row(owner, 'RoomExhibits', { id, exhibitId, roomId: roomRowId(exhibit.room, language), language })
    }
  }

  for (const [index, photo] of exhibit.photos.entries()) {
    const photoId = exhibitId * 100 + index
    const file = photoFile(photo.drawing)
    yield row(owner, 'EPhotos', { id: photoId, ...file, exhibitId, museumId, rowindex: index })
    for (const { language, text: caption } of inLanguages(owner, photo.caption)) {
      const id = photoId * 10 + languageId(language)
      yield row(owner, 'EPCaptions', { id, exhibitPhotoId: photoId, language, caption, museumId })
    }
  }
}

function* tourRows(owner: Owner, content: SampleContent, tour: SampleTour): Generator<Row> {
  const { museumId } = owner
  const tourId = tour.id
  yield row(owner, 'Tours', {
    id: tourId,
    code: tour.code,
    museumId,
    // The app shows this text unchanged, so it includes the sign for minutes.
    estimatedtime: `${tour.estimatedTime}'`,
    rating: tour.rating,
    countOfRatings: tour.countOfRatings,
    tourExhibits: null,
  })

  const exhibits = tour.exhibits.flatMap(id => content.exhibits.filter(exhibit => exhibit.id === id))
  for (const { language, text: name } of inLanguages(owner, tour.name)) {
    for (const [rowindex, { id: exhibitsId }] of exhibits.filter(({ name }) => name[language]).entries()) {
      const id = (tourId * 100_000 + exhibitsId) * 10 + languageId(language)
      yield row(owner, 'TourExhibits', { id, toursId: tourId, exhibitsId, language, rowindex })
    }
    for (const age of owner.ages) {
      const id = textId(tourId, language, age)
      const description = tour.description[language] ?? null
      const text = { id, name, description, language, tourId, museumId, agecategoryId: age }
      yield row(owner, 'TDescriptions', text, age)
      if (tour.audio) {
        const file = audioFile(tour.audio, language, age)
        yield row(owner, 'TAudios', { id, ...file, tourDescriptionId: id, tourId }, age)
      }
    }
  }
}

function row(owner: Owner, table: Table, values: Values, age?: Age): Row {
  return { table, museumId: owner.museumId, isPrivate: owner.isPrivate ?? false, age, values }
}

/** The id of an exhibit's or a tour's text. */
function textId(id: number, language: Language, age: Age) {
  return id * 100 + languageId(language) * 10 + age
}

/** A room has a row in each language, and its exhibits belong to the one in their own. */
function roomRowId(roomId: number, language: Language) {
  return roomId * 10 + languageId(language)
}

/** A text in those of the offered languages that it exists in. */
function inLanguages(owner: Owner, texts: Texts) {
  return owner.languages.flatMap(language => {
    const text = texts[language]
    return text ? [{ language, text }] : []
  })
}

function anyText(texts: Texts) {
  return texts.en ?? Object.values(texts)[0] ?? null
}

function photoFile(drawing: string) {
  return { name: drawing, type: 'image/jpeg', path: `${drawing}.jpg` }
}

/**
 * The app keeps one row for each file name of a museum. Age categories that share a recording therefore
 * each get a name of their own for it.
 */
function audioFile(recording: string, language: Language, age: Age) {
  return { name: recording, type: 'audio/mpeg', path: `${recording}.${age}.${language}.mp3`, language }
}
