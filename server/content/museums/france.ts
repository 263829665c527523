/*
 * Describes two museums in France as plain objects, built once when the module is first imported
 * and then shared by whatever imports it. Names are bare strings, while descriptions go through p,
 * one argument to a paragraph, in six languages. Neither object has content, so record.ts, which
 * falls back to empty lists of exhibits and tours, finds nothing to speak for them. The ids 11 and
 * 12 carry on from the Italian museums; ids differ across the country files, so a new one has to
 * be compared with all of them.
 */
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'

/**
 * The type annotation has the compiler check this literal key by key: a misspelt field fails here,
 * and a code such as 'fr' is checked instead of widening to string. ages is a list and not a
 * from-to pair: [1, 3] leaves out 2, which other museums write out as [1, 2, 3]. The timetable is
 * free text and may run over the end of the week, so Wed–Mon means six days, closed on Tuesday.
 */
export const imaginaryIslands: SampleMuseum = {
  id: 11,
  name: {
    gr: 'Μουσείο Φανταστικών Νησιών',
    en: 'Museum of Imaginary Islands',
    de: 'Museum der erfundenen Inseln',
    fr: 'Musée des Îles imaginaires',
    it: 'Museo delle Isole immaginarie',
    ru: 'Музей воображаемых островов',
  },
  description: {
    gr: p(
      'Τετρακόσια νησιά στους παλιούς χάρτες δεν υπήρξαν ποτέ. Άλλα ήταν σύννεφα, άλλα ψέματα, άλλα ένας λεκές από μελάνι. Εδώ έχουν σημαία, γραμματόσημα και υπουργό Εξωτερικών.',
      'Το διαβατήριό σας σφραγίζεται στην είσοδο.',
    ),
    en: p(
      'Four hundred islands on old charts never existed. Some were clouds, some were lies, one was a drop of ink. Here they have a flag, stamps and a foreign minister.',
      'Your passport will be stamped at the door.',
    ),
    de: p(
      'Vierhundert Inseln auf alten Karten hat es nie gegeben. Manche waren Wolken, manche Lügen, eine war ein Tintenfleck. Hier haben sie Flagge, Briefmarken und einen Außenminister.',
      'Ihr Pass wird am Eingang gestempelt.',
    ),
    fr: p(
      'Quatre cents îles des cartes anciennes n’ont jamais existé. Les unes étaient des nuages, d’autres des mensonges, l’une d’elles une tache d’encre. Ici, elles ont un drapeau, des timbres et un ministre des Affaires étrangères.',
      'On tamponne votre passeport à l’entrée.',
    ),
    it: p(
      'Quattrocento isole delle vecchie carte non sono mai esistite. Alcune erano nuvole, altre bugie, una era una macchia d’inchiostro. Qui hanno una bandiera, i francobolli e un ministro degli Esteri.',
      'All’ingresso vi timbrano il passaporto.',
    ),
    ru: p(
      'Четырёхсот островов со старых карт никогда не существовало. Одни были облаками, другие выдумкой, а один чернильной кляксой. Здесь у них есть флаг, почтовые марки и министр иностранных дел.',
      'На входе вам поставят штамп в паспорт.',
    ),
  },
  author: 'Société des géographes rêveurs',
  address: '18 montée des Mirages',
  city: 'Marseille',
  country: 'France',
  zipCode: '13002',
  phone: '+33 4 91 55 50 18',
  mobile: null,
  email: 'douane@iles-imaginaires.example',
  ticketPrice: '7 €, islanders free',
  timetable: 'Wed–Mon 10:00–18:00',
  latitude: 43.29874,
  longitude: 5.36671,
  rating: 4.7,
  countOfRatings: 502,
  photos: ['imaginary-islands', 'imaginary-islands-hall'],
  languages: ['fr', 'en', 'it'],
  ages: [1, 3],
}

/**
 * Shows how little a museum may hold: email and ticketPrice are null, photos is an empty list and
 * the description is one paragraph. The keys still have to be there, null or empty, to keep the
 * shape of the other museums. languages names French alone although the texts exist in six
 * languages, so the two must not be derived from each other. Coordinates are decimal degrees; the
 * fifth decimal is about 1.1 m of latitude and, this far north, about 0.8 m of longitude.
 */
export const bridgesAndFloods: SampleMuseum = {
  id: 12,
  name: {
    gr: 'Μουσείο Γεφυριών και Πλημμυρών',
    en: 'Museum of Bridges and Floods',
    de: 'Museum der Brücken und Hochwasser',
    fr: 'Musée des Ponts et des Crues',
    it: 'Museo dei Ponti e delle Piene',
    ru: 'Музей мостов и паводков',
  },
  description: {
    gr: p(
      'Δύο ποτάμια, είκοσι οκτώ γέφυρες και χαραγμένες στον τοίχο οι στάθμες όλων των μεγάλων πλημμυρών. Η ψηλότερη είναι πάνω από το κεφάλι σας.',
    ),
    en: p(
      'Two rivers, twenty-eight bridges and, cut into the wall, the level of every great flood. The highest is above your head.',
    ),
    de: p(
      'Zwei Flüsse, achtundzwanzig Brücken und, in die Wand gemeißelt, der Pegel jedes großen Hochwassers. Der höchste liegt über Ihrem Kopf.',
    ),
    fr: p(
      'Un fleuve, une rivière, vingt-huit ponts et, gravé dans le mur, le niveau de chaque grande crue. Le plus haut dépasse votre tête.',
    ),
    it: p(
      'Due fiumi, ventotto ponti e, inciso nel muro, il livello di ogni grande piena. Il più alto è sopra la vostra testa.',
    ),
    ru: p(
      'Две реки, двадцать восемь мостов и высеченные на стене отметки всех больших паводков. Самая высокая выше вашего роста.',
    ),
  },
  author: 'Les Amis du quai',
  address: '6 quai des Bateliers',
  city: 'Lyon',
  country: 'France',
  zipCode: '69005',
  phone: '+33 4 78 55 50 06',
  mobile: null,
  email: null,
  ticketPrice: null,
  timetable: 'Tue–Sat 13:00–18:00',
  latitude: 45.76018,
  longitude: 4.82752,
  rating: 3.6,
  countOfRatings: 58,
  photos: [],
  languages: ['fr'],
  ages: [2, 3],
}
