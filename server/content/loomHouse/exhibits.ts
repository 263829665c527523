/*
 * Holds the four exhibits of the weaving museum as data, built once when the module loads. Texts
 * become HTML through p, and standsOn turns a point on loomFloor into position fields that are
 * spread into the exhibit. The museum's index places the array in its content and lists the same
 * ids in its tour.
 */
import { standsOn } from '../building.ts'
import { p } from '../html.ts'
import type { SampleExhibit } from '../types.ts'
import { loomFloor } from './building.ts'

/**
 * Room ids follow the plan by hand: 3, 10 falls in plan room 1 (y 5 to 14) and belongs to 201,
 * while 2, 2.5 falls in plan room 2 (y 0 to 5) and belongs to 202. Moving an exhibit across y 5
 * means changing its room as well. Names and descriptions carry Greek and English, the two
 * languages the museum declares. Only the loom has audio; the others leave the field out.
 */
export const exhibits: SampleExhibit[] = [
  {
    id: 1101,
    code: '1',
    name: { gr: 'Ο αργαλειός στο παράθυρο', en: 'The loom by the window' },
    description: {
      3: {
        gr: p(
          'Ο μεσαίος πάγκος είναι φαγωμένος σε τρία σημεία: οι αδελφές κάθονταν πάντα με την ίδια σειρά, η Αριάδνη στη μέση. Όταν μάλωναν, το ύφασμα έβγαινε πιο σφιχτό. Το μετρήσαμε.',
        ),
        en: p(
          'The bench is worn down in three places: the sisters always sat in the same order, Ariadne in the middle. When they quarrelled, the cloth came out tighter. We have measured it.',
        ),
      },
    },
    ...standsOn(loomFloor, 3, 10),
    room: 201,
    photos: [
      { drawing: 'loom', caption: { gr: 'Κυπαρίσσι και ελιά, 1902', en: 'Cypress and olive wood, 1902' } },
    ],
    audio: 'loom',
    accuracy: 2,
  },
  {
    id: 1102,
    code: '2',
    name: { gr: 'Η κουβέρτα με τη λάθος κλωστή', en: 'The blanket with one wrong thread' },
    description: {
      3: {
        gr: p(
          'Σε κάθε υφαντό άφηναν επίτηδες ένα λάθος, για να έχει από πού να φύγει η γκρίνια. Εδώ το ψάχνουμε ακόμη.',
        ),
        en: p(
          'They left one mistake in every piece on purpose, so that bad temper had a way out. In this one we are still looking for it.',
        ),
      },
    },
    ...standsOn(loomFloor, 8, 11.5),
    room: 201,
    photos: [{ drawing: 'blue-blanket', caption: {} }],
    accuracy: 2,
  },
  {
    id: 1103,
    code: '3',
    name: { gr: 'Σαράντα ένα κόκκινα', en: 'Forty-one reds' },
    description: {
      3: {
        gr: p(
          'Ριζάρι, πρινοκόκκι, κρεμμύδι και μια σκουριασμένη κατσαρόλα. Κάθε κουβάρι έχει όνομα: «Κυριακή», «γείτονας», «όχι ακόμη ντομάτα».',
        ),
        en: p(
          'Madder, kermes, onion skins and one rusty saucepan. Every ball of wool has a name: “Sunday”, “neighbour”, “not yet a tomato”.',
        ),
      },
    },
    ...standsOn(loomFloor, 2, 2.5),
    room: 202,
    photos: [{ drawing: 'red-wool', caption: {} }],
    accuracy: 2,
  },
  {
    id: 1104,
    code: '4',
    name: { gr: 'Το τετράδιο χωρίς λέξεις', en: 'The notebook without words' },
    description: {
      3: {
        gr: p(
          'Καμία από τις τρεις δεν ήξερε να γράφει. Τα σχέδιά τους τα κρατούσαν σε τετράδιο αριθμητικής: ένα τετραγωνάκι, ένας κόμπος. Οι μαθηματικοί του πανεπιστημίου το μελετούν με ζήλια.',
        ),
        en: p(
          'None of the three could write. They kept their patterns in a sums book: one square, one knot. The university’s mathematicians study it with envy.',
        ),
      },
    },
    ...standsOn(loomFloor, 4.5, 2),
    room: 202,
    photos: [{ drawing: 'pattern-book', caption: {} }],
    accuracy: 2,
  },
]
