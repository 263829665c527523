/*
 * Puts the clock museum together as one record: its public details, floor plan, rooms, exhibits
 * and tours. The exhibits come ready-made from their own module, while the floor plan and the
 * museum's position are both derived from hoursFloor, so they move together when the building
 * does. Rooms and exhibits are tied by room id, tours and exhibits by exhibit id. These links are
 * bare numbers that the code here does not check. The finished record goes into the list of sample
 * museums.
 */
import { floorPlan, placeIn } from '../building.ts'
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'
import { hoursFloor } from './building.ts'
import { exhibits } from './exhibits.ts'

/**
 * The museum's position is taken at 5, 21 on the plan, the same point as the entrance door in
 * hoursFloor; if that door moves, these numbers must follow. Name and description come in six
 * languages, but rooms, exhibits and tours only in the four under languages, so adding one there
 * means translating all of those. A tour's exhibits array gives the walking order, not the code
 * order: tour A visits all nine and starts with 1002, tour B takes three. Room 101 and tour 101
 * share a number but sit in separate lists. A tour without ratings has 0 for both rating and
 * count.
 */
export const houseOfHours: SampleMuseum = {
  id: 5,
  name: {
    gr: 'Το Σπίτι των Ωρών',
    en: 'The House of Hours',
    de: 'Das Haus der Stunden',
    fr: 'La Maison des Heures',
    it: 'La Casa delle Ore',
    ru: 'Дом Часов',
  },
  description: {
    gr: p(
      'Τρία δωμάτια, εννιά τρόποι να μετράς τον χρόνο: με φωτιά, με σκιά, με άμμο και με ένα χασμουρητό. Το μικρό μουσείο ανήκε σε μια ωρολογοποιό που δεν φόρεσε ποτέ ρολόι.',
      'Στις δώδεκα το μεσημέρι χτυπούν όλα μαζί. Σχεδόν.',
    ),
    en: p(
      'Three rooms and nine ways to measure time: with fire, with shadow, with sand and with a yawn. The little museum belonged to a clockmaker who never wore a watch.',
      'At noon they all strike together. Almost.',
    ),
    de: p(
      'Drei Räume und neun Arten, die Zeit zu messen: mit Feuer, mit Schatten, mit Sand und mit einem Gähnen. Das kleine Museum gehörte einer Uhrmacherin, die nie eine Uhr trug.',
      'Um zwölf schlagen alle gleichzeitig. Fast.',
    ),
    fr: p(
      'Trois salles et neuf façons de mesurer le temps : par le feu, l’ombre, le sable et un bâillement. Ce petit musée appartenait à une horlogère qui ne porta jamais de montre.',
      'À midi, toutes sonnent ensemble. Ou presque.',
    ),
    it: p(
      'Tre stanze e nove modi di misurare il tempo: col fuoco, con l’ombra, con la sabbia e con uno sbadiglio. Il piccolo museo era di un’orologiaia che non portò mai un orologio.',
      'A mezzogiorno suonano tutti insieme. Quasi.',
    ),
    ru: p(
      'Три комнаты и девять способов мерить время: огнём, тенью, песком и зевком. Маленький музей принадлежал часовщице, которая никогда не носила часов.',
      'В полдень все они бьют одновременно. Почти.',
    ),
  },
  author: 'Nachlass Wiebke Harms',
  address: 'Stundengang 12',
  city: 'Lübeck',
  country: 'Germany',
  zipCode: '23552',
  phone: '+49 451 5550 12',
  mobile: null,
  email: 'mittags@haus-der-stunden.example',
  ticketPrice: '5 €, reduced 3 €',
  timetable: 'Wed–Sun 11:00–17:00',
  ...placeIn(hoursFloor.building, 5, 21),
  rating: 4.9,
  countOfRatings: 164,
  photos: ['house-of-hours', 'house-of-hours-workshop'],
  languages: ['gr', 'de', 'fr', 'it'],
  ages: [2, 3],
  content: {
    floorPlans: [
      floorPlan(hoursFloor, { id: 3, drawing: 'house-of-hours-plan', description: 'Erdgeschoss', zoom: 19 }),
    ],
    rooms: [
      { id: 101, name: { gr: 'Το μαγαζί', de: 'Der Laden', fr: 'La boutique', it: 'La bottega' } },
      { id: 102, name: { gr: 'Το εργαστήριο', de: 'Die Werkstatt', fr: 'L’atelier', it: 'Il laboratorio' } },
      { id: 103, name: { gr: 'Το γραφείο', de: 'Das Kontor', fr: 'Le comptoir', it: 'Lo scrittoio' } },
    ],
    exhibits,
    tours: [
      {
        id: 101,
        code: 'A',
        name: {
          gr: 'Από το ξημέρωμα ως τα μεσάνυχτα',
          de: 'Vom Morgen bis Mitternacht',
          fr: 'De l’aube à minuit',
          it: 'Dall’alba a mezzanotte',
        },
        description: {
          gr: p(
            'Όλα τα ρολόγια του σπιτιού, με τη σειρά που τα χρειάζεται μια μέρα. Φροντίστε να φτάσετε στον φύλακα ακριβώς στην ώρα: τότε χασμουριέται.',
          ),
          de: p(
            'Alle Uhren des Hauses in der Reihenfolge, in der ein Tag sie braucht. Seien Sie zur vollen Stunde beim Türmer: Dann gähnt er.',
          ),
          fr: p(
            'Toutes les horloges de la maison, dans l’ordre où une journée en a besoin. Soyez devant le guetteur à l’heure pile : c’est là qu’il bâille.',
          ),
          it: p(
            'Tutti gli orologi della casa, nell’ordine in cui servono a una giornata. Arrivate dal guardiano allo scoccare dell’ora: è allora che sbadiglia.',
          ),
        },
        estimatedTime: 45,
        rating: 4.8,
        countOfRatings: 39,
        exhibits: [1002, 1003, 1001, 1009, 1006, 1008, 1004, 1005, 1007],
        audio: 'tour-dawn-to-midnight',
      },
      {
        id: 102,
        code: 'B',
        name: {
          gr: 'Χρόνος χωρίς γρανάζια',
          de: 'Zeit ohne Zahnräder',
          fr: 'Le temps sans engrenages',
          it: 'Il tempo senza ingranaggi',
        },
        description: {
          gr: p('Φωτιά, σκιά και άμμος: τρία ρολόγια που δεν κουρδίζονται.'),
          de: p('Feuer, Schatten und Sand: drei Uhren, die niemand aufziehen muss.'),
          fr: p('Le feu, l’ombre et le sable : trois horloges que personne ne remonte.'),
          it: p('Fuoco, ombra e sabbia: tre orologi che nessuno deve caricare.'),
        },
        estimatedTime: 15,
        rating: 0,
        countOfRatings: 0,
        exhibits: [1002, 1003, 1004],
      },
    ],
    beacons: [],
  },
}
