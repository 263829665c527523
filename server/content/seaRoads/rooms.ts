/*
 * Lists ten museum rooms, each an id with a name in six languages, as data without logic. In
 * contentRows.ts, insideRows turns a SampleRoom into one Rooms row for each offered language that
 * its name has, while an exhibit refers to its room by the number in `id`. No name has a Hebrew
 * text, so no Rooms row arises for `he`, even where a museum offers that language.
 */
import type { SampleRoom } from '../types.ts'

/**
 * A row's id is `id * 10` plus the language's id, so room 10 in English becomes 10 * 10 + 2 = 102,
 * and no two rooms of the whole library may share an `id`. The number in front of a name is typed
 * text that nothing derives from `id`; room 10 goes without one.
 */
export const rooms: SampleRoom[] = [
  {
    id: 1,
    name: {
      gr: '1 Αίθουσα υποδοχής',
      en: '1 Arrivals Hall',
      de: '1 Ankunftshalle',
      fr: '1 Hall des arrivées',
      it: '1 Sala degli arrivi',
      ru: '1 Зал прибытия',
    },
  },
  {
    id: 2,
    name: {
      gr: '2 Το πήλινο λιμάνι',
      en: '2 The Clay Harbour',
      de: '2 Der tönerne Hafen',
      fr: '2 Le port d’argile',
      it: '2 Il porto d’argilla',
      ru: '2 Глиняная гавань',
    },
  },
  {
    id: 3,
    name: {
      gr: '3 Το ναυπηγείο',
      en: '3 The Shipyard',
      de: '3 Die Werft',
      fr: '3 Le chantier naval',
      it: '3 Il cantiere',
      ru: '3 Верфь',
    },
  },
  {
    id: 4,
    name: {
      gr: '4 Το ναυάγιο της Μέλισσας',
      en: '4 The Melissa Wreck',
      de: '4 Das Wrack von Melissa',
      fr: '4 L’épave de Mélissa',
      it: '4 Il relitto di Melissa',
      ru: '4 Крушение у мыса Мелисса',
    },
  },
  {
    id: 5,
    name: {
      gr: '5 Το ζυγιστήριο',
      en: '5 The Weighing House',
      de: '5 Das Waagehaus',
      fr: '5 La maison du Poids',
      it: '5 La casa della pesa',
      ru: '5 Весовая палата',
    },
  },
  {
    id: 6,
    name: {
      gr: '6 Άστρα και χάρτες',
      en: '6 Stars and Charts',
      de: '6 Sterne und Karten',
      fr: '6 Étoiles et cartes',
      it: '6 Stelle e carte',
      ru: '6 Звёзды и карты',
    },
  },
  {
    id: 7,
    name: {
      gr: '7 Μάσκες και μουσική',
      en: '7 Masks and Music',
      de: '7 Masken und Musik',
      fr: '7 Masques et musique',
      it: '7 Maschere e musica',
      ru: '7 Маски и музыка',
    },
  },
  {
    id: 8,
    name: {
      gr: '8 Νήματα και βαφές',
      en: '8 Threads and Dyes',
      de: '8 Fäden und Farben',
      fr: '8 Fils et teintures',
      it: '8 Fili e tinture',
      ru: '8 Нити и краски',
    },
  },
  {
    id: 9,
    name: {
      gr: '9 Κοσμήματα του ταξιδιού',
      en: '9 Jewels for a Journey',
      de: '9 Schmuck für die Reise',
      fr: '9 Bijoux de voyage',
      it: '9 Gioielli da viaggio',
      ru: '9 Украшения в дорогу',
    },
  },
  {
    id: 10,
    name: {
      gr: 'Ο κήπος της προβλήτας',
      en: 'Quay Garden',
      de: 'Kaigarten',
      fr: 'Jardin du quai',
      it: 'Giardino del molo',
      ru: 'Сад на причале',
    },
  },
]
