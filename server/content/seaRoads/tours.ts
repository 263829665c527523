/*
 * Describes four walks through a museum as data: texts in six languages, a length in minutes, a
 * rating and the stops as exhibit ids. In contentRows.ts, tourRows looks up each stop among the
 * exhibits of the same content and writes one Tours row for a walk, then its stops, texts and
 * recordings for each offered language that the name has. Descriptions go through `p` because that
 * field holds HTML, while names are plain strings. An id that matches no exhibit is dropped
 * without an error, so a mistyped stop shows only as a shorter walk.
 */
import { p } from '../html.ts'
import type { SampleTour } from '../types.ts'

/**
 * The order of `exhibits` is the order of the walk, not of the ids: T2 goes from 405 back to 402
 * and ends at 502. T1's text promises twelve stops and T3's nine answers, as many as their lists
 * hold, so adding or removing a stop there calls for new text in six languages. Stop 101 of tour
 * 11 gets the English row id (11 * 100000 + 101) * 10 + 2 = 11001012; a stop listed twice would
 * produce that id twice. T4 has no `audio` and therefore gets no TAudios rows.
 */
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
        'Δώδεκα στάσεις, από τη γυναίκα της πλώρης ως το χρυσό στεφάνι. Για όσους έχουν πλοίο να προλάβουν.',
      ),
      en: p(
        'Twelve stops, from the lady of the bow to the golden wreath. For everyone with a ship to catch.',
      ),
      de: p(
        'Zwölf Stationen, von der Dame am Bug bis zum goldenen Kranz. Für alle, deren Schiff nicht wartet.',
      ),
      fr: p(
        'Douze étapes, de la dame de la proue à la couronne d’or. Pour tous ceux qui ont un bateau à prendre.',
      ),
      it: p('Dodici tappe, dalla signora di prua alla corona d’oro. Per chi ha una nave da prendere.'),
      ru: p(
        'Двенадцать остановок: от дамы на носу корабля до золотого венка. Для тех, кто спешит на корабль.',
      ),
    },
    estimatedTime: 60,
    rating: 4.6,
    countOfRatings: 148,
    exhibits: [101, 201, 203, 302, 401, 403, 501, 505, 601, 703, 801, 901],
    audio: 'tour-one-hour',
  },
  {
    id: 12,
    code: 'T2',
    name: {
      gr: 'Τι είχε το αμπάρι;',
      en: 'What was in the hold?',
      de: 'Was war im Laderaum?',
      fr: 'Qu’y avait-il dans la cale ?',
      it: 'Che cosa c’era nella stiva?',
      ru: 'Что было в трюме?',
    },
    description: {
      gr: p(
        'Ακολουθήστε ένα φορτίο από τον τροχό του κεραμέα ως τη ζυγαριά του τελώνη, με μια στάση στον βυθό. Όλα στο ισόγειο, χωρίς σκάλες.',
      ),
      en: p(
        'Follow a cargo from the potter’s wheel to the customs scales, by way of the sea bed. All on the ground floor, without stairs.',
      ),
      de: p(
        'Folgen Sie einer Ladung von der Töpferscheibe bis zur Zollwaage, mit einem Halt auf dem Meeresgrund. Alles im Erdgeschoss, ohne Treppen.',
      ),
      fr: p(
        'Suivez une cargaison du tour du potier à la balance du douanier, en passant par le fond de la mer. Tout est au rez-de-chaussée, sans escalier.',
      ),
      it: p(
        'Seguite un carico dal tornio del vasaio alla bilancia del doganiere, passando per il fondo del mare. Tutto al piano terra, senza scale.',
      ),
      ru: p(
        'Проследите путь груза от гончарного круга до таможенных весов, с остановкой на морском дне. Всё на первом этаже, без лестниц.',
      ),
    },
    estimatedTime: 45,
    rating: 4.3,
    countOfRatings: 61,
    exhibits: [201, 202, 204, 205, 303, 403, 404, 405, 402, 503, 504, 502],
    audio: 'tour-in-the-hold',
  },
  {
    id: 13,
    code: 'T3',
    name: {
      gr: 'Πού βρισκόμαστε;',
      en: 'Where are we?',
      de: 'Wo sind wir?',
      fr: 'Où sommes-nous ?',
      it: 'Dove siamo?',
      ru: 'Где мы?',
    },
    description: {
      gr: p(
        'Η ερώτηση κάθε καπετάνιου, και εννέα απαντήσεις: άστρα, άμμος, μια λοξή πυξίδα και δύο μάτια ζωγραφισμένα στην πλώρη.',
      ),
      en: p(
        'Every captain’s question and nine answers to it: stars, sand, a crooked compass and two eyes painted on a bow.',
      ),
      de: p(
        'Die Frage jedes Kapitäns und neun Antworten: Sterne, Sand, ein schiefer Kompass und zwei Augen am Bug.',
      ),
      fr: p(
        'La question de tout capitaine et neuf réponses : des étoiles, du sable, une boussole de travers et deux yeux peints sur une proue.',
      ),
      it: p(
        'La domanda di ogni capitano e nove risposte: stelle, sabbia, una bussola storta e due occhi dipinti sulla prua.',
      ),
      ru: p(
        'Вопрос каждого капитана и девять ответов: звёзды, песок, кривой компас и два глаза, нарисованные на носу лодки.',
      ),
    },
    estimatedTime: 50,
    rating: 4.8,
    countOfRatings: 92,
    exhibits: [951, 102, 305, 601, 602, 603, 604, 605, 606],
    audio: 'tour-where-are-we',
  },
  {
    id: 14,
    code: 'T4',
    name: {
      gr: 'Το κυνήγι των ζώων',
      en: 'The animal hunt',
      de: 'Die Jagd nach den Tieren',
      fr: 'La chasse aux animaux',
      it: 'La caccia agli animali',
      ru: 'Охота на зверей',
    },
    description: {
      gr: p(
        'Ένα χταπόδι, ένας σκαντζόχοιρος, κοιμισμένες χήνες και ένα ψάρι με στέμμα. Για μικρούς εξερευνητές και όποιον τους κρατά από το χέρι.',
      ),
      en: p(
        'An octopus, a hedgehog, some sleeping geese and a fish with a crown. For small explorers and whoever holds their hand.',
      ),
      de: p(
        'Ein Krake, ein Igel, schlafende Gänse und ein Fisch mit Krone. Für kleine Entdecker und alle, die sie an der Hand halten.',
      ),
      fr: p(
        'Une pieuvre, un hérisson, des oies endormies et un poisson couronné. Pour les petits explorateurs et ceux qui leur tiennent la main.',
      ),
      it: p(
        'Un polpo, un riccio, delle oche addormentate e un pesce con la corona. Per piccoli esploratori e per chi li tiene per mano.',
      ),
      ru: p(
        'Осьминог, ёжик, спящие гуси и рыба в короне. Для маленьких исследователей и тех, кто держит их за руку.',
      ),
    },
    estimatedTime: 35,
    rating: 0,
    countOfRatings: 0,
    exhibits: [203, 501, 504, 703, 803, 801],
  },
]
