/*
 * Holds the data of a private walk through Chania in Greek and English. Its three stops are
 * written out once and used twice by the exported tour: whole in its content, and as a list of ids
 * that map makes from them, here 2201, 2202 and 2203. The tour's own latitude, longitude and photo
 * are typed copies of those of the first stop, so they don't follow when that stop is moved or
 * replaced.
 */
import { p } from '../html.ts'
import type { SampleCityTour, SampleExhibit } from '../types.ts'

/**
 * Array order becomes the order of the tour's ids. Stop 2201 has to stay first and 2203 last,
 * since the tour's description promises a walk from Dyers’ Lane to the door of Ariadne’s Loom.
 * Each text needs both gr and en, the languages that the tour declares, under key 3, the one entry
 * in its ages. A stop without audio or a linked museum leaves the property out.
 */
const stops: SampleExhibit[] = [
  {
    id: 2201,
    code: '1',
    name: { gr: 'Το σοκάκι των βαφέων', en: 'Dyers’ Lane' },
    description: {
      3: {
        gr: p(
          'Τα νήματα στέγνωναν από παράθυρο σε παράθυρο, και όταν έβρεχε ο δρόμος άλλαζε χρώμα. Οι γειτόνισσες ήξεραν από τα παπούτσια σας ποια μέρα είχατε περάσει.',
        ),
        en: p(
          'Yarn was dried from window to window, and when it rained the street changed colour. The neighbours could tell from your shoes on which day you had come by.',
        ),
      },
    },
    place: { latitude: 35.51652, longitude: 24.01948 },
    photos: [{ drawing: 'dyers-lane', caption: {} }],
    audio: 'stop-dyers-lane',
    accuracy: 15,
  },
  {
    id: 2202,
    code: '2',
    name: { gr: 'Ο μόλος των μαλλιών', en: 'The wool pier' },
    description: {
      3: {
        gr: p(
          'Εδώ ζύγιζαν το μαλλί πριν το φορτώσουν. Βρεγμένο ζύγιζε διπλά, γι’ αυτό έπεφτε συχνά στο νερό.',
        ),
        en: p(
          'Wool was weighed here before it was loaded. Wet wool weighs double, so it often fell into the water.',
        ),
      },
    },
    place: { latitude: 35.51808, longitude: 24.01826 },
    photos: [{ drawing: 'wool-pier', caption: {} }],
    accuracy: 20,
  },
  {
    id: 2203,
    code: '3',
    name: { gr: 'Το σπίτι των τριών αδελφών', en: 'The house of the three sisters' },
    description: {
      3: {
        gr: p(
          'Τρία παράθυρα, τρία παντζούρια, ποτέ ανοιχτά όλα μαζί. Χτυπήστε το δεύτερο κουδούνι και πείτε ότι σας στέλνει το νήμα.',
        ),
        en: p(
          'Three windows with three pairs of shutters, never all open at once. Ring the second bell and say that the thread has sent you.',
        ),
      },
    },
    place: { latitude: 35.51683, longitude: 24.02171 },
    photos: [{ drawing: 'loom-house', caption: {} }],
    accuracy: 15,
    linkedMuseum: 4,
  },
]

/** Shown to private-content accounts, like the museum that it leads to. */
export const chaniaThreads: SampleCityTour = {
  id: 41,
  code: 'CHQ',
  name: { gr: 'Ένα νήμα στα Χανιά', en: 'A thread through Chania' },
  description: {
    gr: p(
      'Τρεις στάσεις για τους καλεσμένους του Αργαλειού της Αριάδνης, από το σοκάκι των βαφέων ως την πόρτα της.',
    ),
    en: p('Three stops for the guests of Ariadne’s Loom, from Dyers’ Lane to her door.'),
  },
  estimatedTime: 40,
  rating: 5,
  countOfRatings: 4,
  exhibits: stops.map(stop => stop.id),
  latitude: 35.51652,
  longitude: 24.01948,
  city: 'Chania',
  country: 'Greece',
  author: 'The Manousaki family',
  photo: 'dyers-lane',
  languages: ['gr', 'en'],
  ages: [3],
  isPrivate: true,
  subTours: [],
  content: { floorPlans: [], rooms: [], exhibits: stops, tours: [], beacons: [] },
}
