/*
 * Holds the data of a walk up through Genoa in Italian, English and German, with two shorter walks
 * inside it. The eight stops are written out once; the exported tour carries them whole in its
 * content and refers to them by id in three lists. The list of the whole walk is computed from the
 * stops, while those of the shorter walks are typed by hand and have to be kept in step with them.
 * The objects are built once, when the module is first loaded, so whoever imports the tour shares
 * the same one.
 */
import { p } from '../html.ts'
import type { SampleCityTour, SampleExhibit } from '../types.ts'

/**
 * Array order is the order of the walk: codes run from 1 to 8, ids from 2101 to 2108, and the
 * latitude rises at each stop, from 44.40853 to 44.41303, which is about 500 metres northwards.
 * Ids must stay unique, since the tour's lists name a stop by its id alone. Each name and
 * description needs it, en and de, and the texts sit under key 3, the one entry in the tour's
 * ages. Stop 2105 is the one with a linked museum, number 8, and its text announces that museum,
 * so the two change together.
 */
const stops: SampleExhibit[] = [
  {
    id: 2101,
    code: '1',
    name: {
      it: 'La scala che scende in acqua',
      en: 'The stairs into the water',
      de: 'Die Treppe ins Wasser',
    },
    description: {
      3: {
        it: p(
          'Nove gradini si vedono sempre, tre solo quando soffia la tramontana e spinge via il mare. Sul dodicesimo, dicono, è inciso il nome di chi costruì il molo. Nessuno lo ha ancora letto due volte allo stesso modo.',
        ),
        en: p(
          'Nine steps are always dry. Three more appear when the north wind pushes the sea away. The twelfth is said to bear the name of the man who built the pier. No two people have read it the same way.',
        ),
        de: p(
          'Neun Stufen sind immer trocken. Drei weitere zeigen sich, wenn der Nordwind das Meer wegschiebt. Auf der zwölften soll der Name des Baumeisters stehen. Noch keine zwei Menschen haben ihn gleich gelesen.',
        ),
      },
    },
    place: { latitude: 44.40853, longitude: 8.92893 },
    photos: [{ drawing: 'harbour-steps', caption: {} }],
    audio: 'stop-harbour-steps',
    accuracy: 20,
  },
  {
    id: 2102,
    code: '2',
    name: {
      it: 'Il vicolo largo una botte',
      en: 'The lane one barrel wide',
      de: 'Die Gasse, eine Fassbreite breit',
    },
    description: {
      3: {
        it: p(
          'Centodue centimetri: la larghezza di una botte e delle nocche di chi la spingeva. Guardate le pietre all’altezza della mano, sono lucide. Chi arriva dal basso ha la precedenza; chi scende, canti.',
        ),
        en: p(
          'A hundred and two centimetres: one barrel and the knuckles of whoever pushed it. Look at the stones at hand height, they are polished. People coming up have right of way; people going down should sing.',
        ),
        de: p(
          'Hundertzwei Zentimeter: ein Fass und die Fingerknöchel dessen, der es schob. Sehen Sie die Steine auf Handhöhe an, sie sind blank. Wer heraufkommt, hat Vorfahrt; wer hinuntergeht, soll singen.',
        ),
      },
    },
    place: { latitude: 44.40962, longitude: 8.92987 },
    photos: [{ drawing: 'barrel-lane', caption: {} }],
    accuracy: 12,
  },
  {
    id: 2103,
    code: '3',
    name: { it: 'La finestra dipinta', en: 'The painted window', de: 'Das gemalte Fenster' },
    description: {
      3: {
        it: p(
          'Delle quattordici finestre di questa facciata una è finta, persiane comprese. Il pittore la fece nel 1822 per simmetria, poi ci ripensò e aggiunse un gatto. Dopo ogni restauro il gatto guarda dall’altra parte.',
        ),
        en: p(
          'One of the fourteen windows on this front is false, shutters and all. The painter made it in 1822 for the sake of symmetry, then thought again and added a cat. After every restoration the cat looks the other way.',
        ),
        de: p(
          'Eines der vierzehn Fenster dieser Fassade ist falsch, samt Läden. Der Maler schuf es 1822 der Symmetrie zuliebe, überlegte es sich und malte eine Katze dazu. Nach jeder Restaurierung schaut sie in die andere Richtung.',
        ),
      },
    },
    place: { latitude: 44.41012, longitude: 8.93116 },
    photos: [{ drawing: 'painted-window', caption: {} }],
    accuracy: 15,
  },
  {
    id: 2104,
    code: '4',
    name: { it: 'La lampada dell’angolo', en: 'The lamp on the corner', de: 'Die Lampe an der Ecke' },
    description: {
      3: {
        it: p(
          'Arde dal 1750 e non si è mai spenta, salvo una notte di scirocco. I vicini la riempiono a turno; il calendario è dietro lo sportello verde. Agosto è sempre difficile da assegnare.',
        ),
        en: p(
          'It has burned since 1750 and went out only once, in a night of scirocco. The neighbours take turns to fill it; the list hangs behind the green hatch. August is always hard to place.',
        ),
        de: p(
          'Sie brennt seit 1750 und ging nur einmal aus, in einer Scirocco-Nacht. Die Nachbarn füllen sie reihum; die Liste hängt hinter der grünen Klappe. Für August findet sich immer schwer jemand.',
        ),
      },
    },
    place: { latitude: 44.41071, longitude: 8.93012 },
    photos: [{ drawing: 'corner-lamp', caption: {} }],
    accuracy: 12,
  },
  {
    id: 2105,
    code: '5',
    name: {
      it: 'La torre dei venti',
      en: 'The tower of the winds',
      de: 'Der Turm der Winde',
    },
    description: {
      3: {
        it: p(
          'Il galletto sul tetto indica il vento; le persiane, aperte o chiuse, quanto è serio. Dentro c’è il Museo della Rosa dei Venti, che cambia percorso ogni giorno.',
        ),
        en: p(
          'The cock on the roof shows the wind; the shutters, open or closed, how much it means it. Inside is the Museum of the Wind Rose, which changes its route every day.',
        ),
        de: p(
          'Der Hahn auf dem Dach zeigt den Wind, die Läden zeigen, wie ernst er es meint. Drinnen ist das Museum der Windrose, das seinen Rundgang täglich ändert.',
        ),
      },
    },
    place: { latitude: 44.41132, longitude: 8.92804 },
    photos: [{ drawing: 'wind-rose', caption: {} }],
    accuracy: 20,
    linkedMuseum: 8,
  },
  {
    id: 2106,
    code: '6',
    name: {
      it: 'La scalinata dei mancini',
      en: 'The left-handers’ stairs',
      de: 'Die Treppe der Linkshänder',
    },
    description: {
      3: {
        it: p(
          'Il corrimano è solo a sinistra. La fece costruire una vedova mancina, stufa di portare la spesa dalla parte sbagliata. Per i destri c’è una panchina ogni venti gradini, «perché ci riflettano».',
        ),
        en: p(
          'There is a handrail on the left only. A left-handed widow had it built, tired of carrying her shopping on the wrong side. For the right-handed there is a bench every twenty steps, “so that they may think about it”.',
        ),
        de: p(
          'Ein Geländer gibt es nur links. Eine linkshändige Witwe ließ die Treppe bauen, weil sie es leid war, die Einkäufe auf der falschen Seite zu tragen. Für Rechtshänder steht alle zwanzig Stufen eine Bank, „damit sie darüber nachdenken“.',
        ),
      },
    },
    place: { latitude: 44.41158, longitude: 8.93187 },
    photos: [{ drawing: 'left-hand-stairs', caption: {} }],
    accuracy: 15,
  },
  {
    id: 2107,
    code: '7',
    name: { it: 'Il giardino sul tetto', en: 'The garden on the roof', de: 'Der Garten auf dem Dach' },
    description: {
      3: {
        it: p(
          'Sei limoni, un fico e un tavolo per otto, a ventidue metri da terra. La terra fu portata su in secchi, tre per visita: chi veniva a cena doveva salire con i suoi. Si entra dal portone accanto, terzo campanello.',
        ),
        en: p(
          'Six lemon trees, a fig and a table for eight, twenty-two metres above the street. The soil came up in buckets, three a visit: dinner guests had to bring their own. Go in by the door beside it, third bell.',
        ),
        de: p(
          'Sechs Zitronenbäume, eine Feige und ein Tisch für acht, zweiundzwanzig Meter über der Straße. Die Erde kam in Eimern herauf, drei je Besuch: Wer zum Essen kam, musste seine mitbringen. Eingang nebenan, dritte Klingel.',
        ),
      },
    },
    place: { latitude: 44.41223, longitude: 8.93342 },
    photos: [{ drawing: 'roof-garden', caption: {} }],
    accuracy: 20,
  },
  {
    id: 2108,
    code: '8',
    name: { it: 'La terrazza dei bugiardi', en: 'The liars’ terrace', de: 'Die Terrasse der Lügner' },
    description: {
      3: {
        it: p(
          'Da qui, nei giorni limpidi, si vede la Corsica. Così dicono tutti, anche quelli che vedono solo nuvole. Sedetevi, guardate a sud e ditelo anche voi.',
        ),
        en: p(
          'On clear days you can see Corsica from here. Everybody says so, even those who see only clouds. Sit down, look south and say it too.',
        ),
        de: p(
          'An klaren Tagen sieht man von hier Korsika. Das sagen alle, auch wer nur Wolken sieht. Setzen Sie sich, schauen Sie nach Süden und sagen Sie es auch.',
        ),
      },
    },
    place: { latitude: 44.41303, longitude: 8.93262 },
    photos: [{ drawing: 'liars-terrace', caption: {} }],
    audio: 'stop-liars-terrace',
    accuracy: 25,
  },
]

/**
 * Sub-tours carry ids only, to be looked up among this tour's own stops: 2101 to 2104 and 2105 to
 * 2108 together name each of the eight once. A new stop 2109 would enter the whole walk through
 * map, but neither half until its id is typed in, and the texts that speak of eight and four stops
 * would need changing. The latitude and longitude repeat the place of 2101, the start, while the
 * photo is the drawing of 2108, the end. content.exhibits is the stops array itself, not a copy;
 * the list of ids is a separate array.
 */
export const aboveGenoa: SampleCityTour = {
  id: 31,
  code: 'GOA',
  name: {
    it: 'Genova, dal mare ai tetti',
    en: 'Genoa, from the sea to the roofs',
    de: 'Genua, vom Meer auf die Dächer',
  },
  description: {
    it: p(
      'Genova non si attraversa, si sale. Otto soste fra il porto vecchio e il belvedere, per vicoli dove passa una botte e scalinate con un’opinione.',
    ),
    en: p(
      'You don’t cross Genoa, you climb it. Eight stops between the old port and the lookout, through lanes one barrel wide and up stairs with opinions.',
    ),
    de: p(
      'Genua durchquert man nicht, man steigt hinauf. Acht Stationen zwischen altem Hafen und Aussicht, durch fassbreite Gassen und über Treppen mit eigener Meinung.',
    ),
  },
  estimatedTime: 100,
  rating: 4.8,
  countOfRatings: 127,
  exhibits: stops.map(stop => stop.id),
  audio: 'tour-above-genoa',
  latitude: 44.40853,
  longitude: 8.92893,
  city: 'Genoa',
  country: 'Italy',
  author: 'Ottavia Berruti',
  photo: 'liars-terrace',
  languages: ['it', 'en', 'de'],
  ages: [3],
  subTours: [
    {
      id: 32,
      code: 'GOA-1',
      name: { it: 'Giù al porto', en: 'Down by the port', de: 'Unten am Hafen' },
      description: {
        it: p('Quattro soste in piano, per chi ha mezz’ora o le scarpe sbagliate.'),
        en: p('Four stops on the level, for those with half an hour or the wrong shoes.'),
        de: p('Vier ebene Stationen für alle mit einer halben Stunde oder den falschen Schuhen.'),
      },
      estimatedTime: 35,
      rating: 4.3,
      countOfRatings: 18,
      exhibits: [2101, 2102, 2103, 2104],
    },
    {
      id: 33,
      code: 'GOA-2',
      name: { it: 'Su fino alla vista', en: 'Up to the view', de: 'Hinauf zur Aussicht' },
      description: {
        it: p(
          'Solo salita, con ricompensa: in cima si vede la Corsica, o almeno così dicono tutti. Da fare verso sera.',
        ),
        en: p(
          'Nothing but climbing, with a reward: from the top you can see Corsica, or so everybody says. Best towards evening.',
        ),
        de: p(
          'Nur bergauf, mit Belohnung: Von oben sieht man Korsika, das sagen jedenfalls alle. Am schönsten gegen Abend.',
        ),
      },
      estimatedTime: 60,
      rating: 4.9,
      countOfRatings: 41,
      exhibits: [2105, 2106, 2107, 2108],
      audio: 'tour-up-to-the-view',
    },
  ],
  content: { floorPlans: [], rooms: [], exhibits: stops, tours: [], beacons: [] },
}
