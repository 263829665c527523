/*
 * Builds the record of the weaving museum from its public details, the floor plan, the rooms, the
 * exhibits and one tour. Position and floor plan both come from loomFloor, so a change to the
 * building reaches them together. Exhibits name their room by id and the tour names its exhibits
 * by id, so these numbers have to agree across the two modules.
 */
import { floorPlan, placeIn } from '../building.ts'
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'
import { loomFloor } from './building.ts'
import { exhibits } from './exhibits.ts'

/**
 * The position uses 5, 14, the point of the entrance door in loomFloor, and has to follow if the
 * door moves. The terrace on the plan has no number and no entry among the rooms, which list just
 * 201 and 202. The tour visits all four exhibits in its own order, 1103, 1101, 1104, 1102, so a
 * new exhibit joins the walk only when its id is added there. Name and description have six
 * languages, the content only the two under languages. This museum is marked private, in keeping
 * with its visits by invitation.
 */
export const loomHouse: SampleMuseum = {
  id: 4,
  name: {
    gr: 'Ο Αργαλειός της Αριάδνης',
    en: 'Ariadne’s Loom',
    de: 'Ariadnes Webstuhl',
    fr: 'Le Métier d’Ariane',
    it: 'Il Telaio di Arianna',
    ru: 'Станок Ариадны',
  },
  description: {
    gr: p(
      'Τρεις αδελφές ύφαιναν σε αυτό το σπίτι επί εξήντα χρόνια και δεν πούλησαν ποτέ δύο ίδια υφαντά. Η συλλογή ανοίγει για ερευνητές και προσκεκλημένους, όσο καταγράφονται τα σχέδιά τους.',
    ),
    en: p(
      'Three sisters wove in this house for sixty years and never sold the same cloth twice. While their patterns are being recorded, the collection is open to researchers and invited guests.',
    ),
    de: p(
      'Sechzig Jahre lang webten drei Schwestern in diesem Haus und verkauften nie zweimal das gleiche Tuch. Solange ihre Muster aufgenommen werden, steht die Sammlung Forschenden und geladenen Gästen offen.',
    ),
    fr: p(
      'Soixante ans durant, trois sœurs ont tissé dans cette maison sans jamais vendre deux fois la même étoffe. Pendant le relevé de leurs motifs, la collection est ouverte aux chercheurs et aux invités.',
    ),
    it: p(
      'Per sessant’anni tre sorelle tessero in questa casa e non vendettero mai due volte la stessa stoffa. Finché dura la catalogazione dei motivi, la collezione è aperta a studiosi e invitati.',
    ),
    ru: p(
      'Шестьдесят лет три сестры ткали в этом доме и ни разу не продали двух одинаковых полотен. Пока их узоры описывают, собрание открыто для исследователей и приглашённых гостей.',
    ),
  },
  author: 'The Manousaki family',
  address: 'Parodos Yfantron 3',
  city: 'Chania',
  country: 'Greece',
  zipCode: '731 32',
  phone: '+30 28210 555 18',
  mobile: null,
  email: 'visit@ariadnes-loom.example',
  ticketPrice: 'By invitation',
  timetable: 'Mon and Thu 9:00–13:00, by appointment',
  ...placeIn(loomFloor.building, 5, 14),
  rating: 4.9,
  countOfRatings: 11,
  photos: ['loom-house'],
  languages: ['gr', 'en'],
  ages: [3],
  isPrivate: true,
  content: {
    floorPlans: [
      floorPlan(loomFloor, { id: 4, drawing: 'loom-house-plan', description: 'Ground floor', zoom: 19 }),
    ],
    rooms: [
      { id: 201, name: { gr: 'Το εργαστήριο', en: 'The workshop' } },
      { id: 202, name: { gr: 'Η αποθήκη', en: 'The store' } },
    ],
    exhibits,
    tours: [
      {
        id: 201,
        code: 'A',
        name: { gr: 'Από το νήμα στο ύφασμα', en: 'From thread to cloth' },
        description: {
          gr: p('Όλη η διαδρομή ενός υφαντού, σε τέσσερις στάσεις. Παρακαλούμε μην αγγίζετε τα κόκκινα.'),
          en: p('The whole way of a piece of cloth in four stops. Please don’t touch the reds.'),
        },
        estimatedTime: 25,
        rating: 0,
        countOfRatings: 0,
        exhibits: [1103, 1101, 1104, 1102],
      },
    ],
    beacons: [],
  },
}
