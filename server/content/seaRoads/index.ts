/*
 * Assembles one complete museum record from pieces kept in separate modules. The exhibit modules
 * are evaluated first, each producing a finished array, and this module then joins them with
 * rooms, tours and beacons under content. Floors are the common thread: the same groundFloor and
 * upperFloor objects that exhibits use for their positions are turned into floor plans here, while
 * the museum's own position comes from placeIn with the whole building. Exhibits refer to rooms
 * and beacons by number only, and nothing here checks those numbers against the two lists, so
 * renumbering means looking at both sides.
 */
import { floorPlan, placeIn } from '../building.ts'
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'
import { beacons } from './beacons.ts'
import { groundFloor, seaRoadsBuilding, upperFloor } from './building.ts'
import { arrivalsHall } from './exhibits/arrivalsHall.ts'
import { clayHarbour } from './exhibits/clayHarbour.ts'
import { jewels } from './exhibits/jewels.ts'
import { masksAndMusic } from './exhibits/masksAndMusic.ts'
import { melissaWreck } from './exhibits/melissaWreck.ts'
import { quayGarden } from './exhibits/quayGarden.ts'
import { shipyard } from './exhibits/shipyard.ts'
import { starsAndCharts } from './exhibits/starsAndCharts.ts'
import { threadsAndDyes } from './exhibits/threadsAndDyes.ts'
import { weighingHouse } from './exhibits/weighingHouse.ts'
import { rooms } from './rooms.ts'
import { tours } from './tours.ts'

/**
 * Spreading the ten arrays gives one flat exhibit list in the order written, so the weighing house
 * records 501 to 505 come before 801 to 803, and moving a line moves its whole group. The spread
 * copies references, not records: changing an exhibit through this object changes it in its own
 * module too. A new exhibit module has to be both imported and spread here, or its records stay
 * out of the museum. The ages 1, 2 and 3 are the same numbers that serve as description keys in
 * the exhibits, though a single exhibit may lack some. The placeIn result lands before rating, so
 * later literals take precedence.
 */
export const seaRoads: SampleMuseum = {
  id: 1,
  name: {
    gr: 'Μουσείο των Θαλάσσιων Δρόμων',
    en: 'Museum of the Sea Roads',
    de: 'Museum der Seewege',
    fr: 'Musée des Routes de la mer',
    it: 'Museo delle Vie del Mare',
    ru: 'Музей морских путей',
  },
  description: {
    gr: p(
      'Κρασί, χαλκός, πορφύρα, ένα τραγούδι που άλλαξε τρεις γλώσσες: ό,τι ταξίδεψε στη Μεσόγειο κάποτε ζυγίστηκε, φορολογήθηκε και φορτώθηκε. Το μουσείο στεγάζεται στην παλιά αποθήκη του τελωνείου, ακριβώς εκεί όπου γινόταν αυτό.',
      'Στο ισόγειο βρίσκονται τα φορτία και τα πλοία. Στον όροφο, όσα χρειαζόταν ο άνθρωπος για να βρει τον δρόμο του, να γιορτάσει και να γυρίσει σπίτι.',
    ),
    en: p(
      'Wine, copper, purple, a song that changed languages three times: whatever crossed the Mediterranean was once weighed, taxed and loaded. The museum stands in the old customs warehouse, where exactly that was done.',
      'The ground floor holds cargoes and ships. Upstairs is what people needed to find their way, to celebrate and to come home.',
    ),
    de: p(
      'Wein, Kupfer, Purpur, ein Lied, das dreimal die Sprache wechselte: Was über das Mittelmeer reiste, wurde irgendwann gewogen, verzollt und verladen. Das Museum steht im alten Zollspeicher, wo genau das geschah.',
      'Im Erdgeschoss finden Sie Ladungen und Schiffe. Oben wartet, was Menschen brauchten, um ihren Weg zu finden, zu feiern und heimzukehren.',
    ),
    fr: p(
      'Du vin, du cuivre, de la pourpre, une chanson qui changea trois fois de langue : tout ce qui traversa la Méditerranée fut un jour pesé, taxé et chargé. Le musée occupe l’ancien entrepôt des douanes, là même où cela se faisait.',
      'Au rez-de-chaussée, les cargaisons et les navires. À l’étage, ce qu’il fallait aux hommes pour trouver leur route, faire la fête et rentrer chez eux.',
    ),
    it: p(
      'Vino, rame, porpora, una canzone che cambiò lingua tre volte: tutto ciò che attraversò il Mediterraneo fu un giorno pesato, tassato e caricato. Il museo è nel vecchio magazzino della dogana, proprio dove questo accadeva.',
      'Al piano terra ci sono i carichi e le navi. Di sopra, ciò che serviva per trovare la rotta, fare festa e tornare a casa.',
    ),
    ru: p(
      'Вино, медь, пурпур, песня, трижды сменившая язык: всё, что пересекало Средиземное море, когда-то взвешивали, облагали пошлиной и грузили. Музей занимает старый таможенный склад, где именно этим и занимались.',
      'Внизу собраны грузы и корабли, наверху всё то, что помогало людям найти дорогу, устроить праздник и вернуться домой.',
    ),
  },
  author: 'Eleni Varda and the harbour history group',
  address: 'Provlita Teloneiou 2',
  city: 'Thessaloniki',
  country: 'Greece',
  zipCode: '546 27',
  phone: '+30 2310 555 001',
  mobile: '+30 690 555 0001',
  email: 'welcome@sea-roads.example',
  ticketPrice: '10 €, reduced 5 €, under 12 free',
  timetable: 'Tue–Sun 9:00–19:00, Thu until 22:00',
  ...placeIn(seaRoadsBuilding, 20, 48),
  rating: 4.7,
  countOfRatings: 1284,
  photos: ['sea-roads', 'sea-roads-hall', 'brig', 'golden-wreath'],
  languages: ['gr', 'en', 'de', 'fr', 'it', 'ru'],
  ages: [1, 2, 3],
  content: {
    floorPlans: [
      floorPlan(groundFloor, {
        id: 1,
        drawing: 'sea-roads-ground-floor',
        description: 'Ground floor',
        zoom: 19,
      }),
      floorPlan(upperFloor, {
        id: 2,
        drawing: 'sea-roads-upper-floor',
        description: 'Upper floor',
        zoom: 19,
      }),
    ],
    rooms,
    exhibits: [
      ...arrivalsHall,
      ...clayHarbour,
      ...shipyard,
      ...melissaWreck,
      ...weighingHouse,
      ...starsAndCharts,
      ...masksAndMusic,
      ...threadsAndDyes,
      ...jewels,
      ...quayGarden,
    ],
    tours,
    beacons,
  },
}
