/** Languages of the sample content, by the codes that the app uses. */
export type Language = 'gr' | 'en' | 'de' | 'fr' | 'it' | 'ru' | 'he'
/** 1 primary school, 2 high school, 3 adults. */
export type Age = 1 | 2 | 3

/** A text in the languages that it exists in. */
export type Texts = Partial<Record<Language, string>>

export interface Place {
  latitude: number
  longitude: number
}

export interface SampleMuseum extends Place {
  id: number
  /** Plain text. */
  name: Texts
  /** HTML. */
  description: Texts
  author: string | null
  address: string
  city: string | null
  country: string
  zipCode: string
  phone: string | null
  mobile: string | null
  email: string | null
  ticketPrice: string | null
  timetable: string | null
  /** 0 to 5. */
  rating: number
  countOfRatings: number
  /** Names of drawings, the first one for lists. */
  photos: string[]
  languages: Language[]
  ages: Age[]
  /** Only for the private-content account. */
  isPrivate?: boolean
  content?: SampleContent
}

/** What is inside a museum, or on the way of a city tour. */
export interface SampleContent {
  floorPlans: SampleFloorPlan[]
  rooms: SampleRoom[]
  exhibits: SampleExhibit[]
  tours: SampleTour[]
  beacons: SampleBeacon[]
}

export interface SampleFloorPlan {
  id: number
  /** The drawing's name. */
  drawing: string
  description: string
  floor: number
  zoom: number
  /** Degrees by which the plan is turned against north. */
  bearing: number
  /** Top left, top right, bottom right, bottom left. */
  corners: [Place, Place, Place, Place]
}

export interface SampleRoom {
  id: number
  name: Texts
}

export interface SampleExhibit {
  id: number
  code: string
  name: Texts
  /**
   * HTML, by age category. A category without a text of its own gets the nearest one's, so that every
   * offered category has content.
   */
  description: Partial<Record<Age, Texts>>
  /** Absent: a stop whose place is not known. */
  place?: Place
  /** Absent: outdoors. */
  floor?: number
  room?: number
  /** Names of drawings, in the order of display. */
  photos: { drawing: string; caption: Texts }[]
  /** The name of a recording; its files exist for each language and end in the language's code. */
  audio?: string
  /** Metres within which the exhibit counts as near. */
  accuracy: number
  beacon?: number
  qrCustom?: string
  nfc?: string
  linkedMuseum?: number
}

export interface SampleTour {
  id: number
  code: string
  name: Texts
  /** HTML. */
  description: Texts
  /** Minutes. */
  estimatedTime: number
  rating: number
  countOfRatings: number
  /** Ids of exhibits, in the order of the walk. */
  exhibits: number[]
  audio?: string
}

export interface SampleBeacon extends Place {
  id: number
  uuid: string
  major: number
  minor: number
  floor: number
  area: string
  description: string
  accuracy: number
  txPower: number
  limitRssi: number
}

export interface SampleCityTour extends SampleTour, Place {
  city: string
  country: string
  author: string | null
  photo: string
  languages: Language[]
  ages: Age[]
  isPrivate?: boolean
  /** Shorter walks within this one. */
  subTours: SampleTour[]
  content: SampleContent
}
