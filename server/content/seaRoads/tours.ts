import { p } from '../html.ts'
import type { SampleTour } from '../types.ts'

export const tours: SampleTour[] = [
  {
    id: 11,
    code: 'T1',
    name: {
      gr: 'Το μουσείο σε μία ώρα',
      en: 'The museum in one hour',
      de: 'Das Museum in einer Stunde',
      fr: 'Le musée en une heure',
      it: 'Il museo in un’ora',
      ru: 'Музей за один час',
    },
    description: {
      gr: p(
        'Δώδεκα στάσεις, από τον αμφορέα με το δελφίνι ως το χρυσό στεφάνι. Για όσους έχουν πλοίο να προλάβουν.',
      ),
      en: p(
        'Twelve stops, from the dolphin amphora to the golden wreath. For everyone with a ship to catch.',
      ),
      de: p(
        'Zwölf Stationen, von der Delfinamphore bis zum goldenen Kranz. Für alle, deren Schiff nicht wartet.',
      ),
      fr: p(
        'Douze étapes, de l’amphore au dauphin à la couronne d’or. Pour tous ceux qui ont un bateau à prendre.',
      ),
      it: p('Dodici tappe, dall’anfora del delfino alla corona d’oro. Per chi ha una nave da prendere.'),
      ru: p('Двенадцать остановок: от амфоры с дельфином до золотого венка. Для тех, кто спешит на корабль.'),
    },
    estimatedTime: 60,
    rating: 4.6,
    countOfRatings: 148,
    exhibits: [201, 203, 205],
  },
]
