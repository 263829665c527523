/*
 * Holds two museums in Germany as constant data, with nothing computed except the descriptions,
 * which p assembles from their paragraphs at import. Visitor facts such as price, hours and
 * address are single strings shared by all languages; only name and description are translated. A
 * fact told in a description therefore stands in six texts, and often once more in a field beside
 * them. Nothing links these copies, so they have to be changed together.
 */
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'

/**
 * The noon ropemaking is such a repeated fact: it is in all six descriptions and again in the
 * timetable, so moving it to 13:00 takes seven edits. The apostrophes in the French and Italian
 * texts are the curly ’ for a practical reason too: a straight one would end the single-quoted
 * string. author is null here, so code that shows it must cope with a museum that names nobody.
 * ticketPrice packs three prices into one string, which makes it text to display and no number to
 * calculate with.
 */
export const knots: SampleMuseum = {
  id: 6,
  name: {
    gr: 'Μουσείο Κόμπων και Σχοινιών',
    en: 'Museum of Knots and Ropes',
    de: 'Museum der Knoten und Taue',
    fr: 'Musée des Nœuds et des Cordages',
    it: 'Museo dei Nodi e delle Corde',
    ru: 'Музей узлов и канатов',
  },
  description: {
    gr: p(
      'Χωρίς κόμπο δεν υπάρχει πανί, ούτε γέφυρα, ούτε δεμένο κορδόνι. Στο παλιό σχοινοποιείο, μήκους διακοσίων μέτρων, στρίβουμε κάθε μεσημέρι καινούργιο σχοινί με μηχανές του 1891.',
      'Πάρτε μαζί σας τον κόμπο που θα μάθετε να δένετε.',
    ),
    en: p(
      'No knot, no sail, no bridge and no shoelace. In the old ropewalk, two hundred metres long, we twist new rope every day at noon on machines of 1891.',
      'You may keep the knot that you learn to tie.',
    ),
    de: p(
      'Ohne Knoten kein Segel, keine Brücke und kein Schnürsenkel. In der alten, zweihundert Meter langen Seilerbahn drehen wir jeden Mittag neues Tauwerk auf Maschinen von 1891.',
      'Den Knoten, den Sie dabei lernen, dürfen Sie behalten.',
    ),
    fr: p(
      'Sans nœud, pas de voile, pas de pont, pas de lacet. Dans l’ancienne corderie, longue de deux cents mètres, nous commettons chaque jour à midi un cordage neuf sur des machines de 1891.',
      'Le nœud que vous apprendrez est à vous.',
    ),
    it: p(
      'Senza nodi non ci sono vele, né ponti, né lacci di scarpe. Nella vecchia corderia, lunga duecento metri, ogni giorno a mezzogiorno torciamo una corda nuova con macchine del 1891.',
      'Il nodo che imparerete a fare è vostro.',
    ),
    ru: p(
      'Не будь узлов, не было бы ни парусов, ни мостов, ни шнурков. В старой канатной мастерской длиной двести метров каждый день в полдень мы вьём новый канат на машинах 1891 года.',
      'Узел, который вы научитесь вязать, остаётся вам.',
    ),
  },
  author: null,
  address: 'Taustieg 14',
  city: 'Hamburg',
  country: 'Germany',
  zipCode: '20457',
  phone: '+49 40 5550 1440',
  mobile: null,
  email: 'ahoi@knotenmuseum.example',
  ticketPrice: '7 €, reduced 4 €, families 15 €',
  timetable: 'Daily 10:00–17:00, ropemaking at 12:00',
  latitude: 53.54388,
  longitude: 9.99604,
  rating: 4.4,
  countOfRatings: 356,
  photos: ['knots'],
  languages: ['de', 'en'],
  ages: [1, 3],
}

/**
 * A place outside a town: city is null, and the address carries the directions instead. The
 * contact fields are the reverse of most museums here, with phone null and mobile filled, so
 * neither may be taken for granted. 'Free, donations welcome' says outright that entry is free,
 * whereas a null ticketPrice, as at the Museum of Bridges and Floods, says nothing about the
 * price. The season from May to October is in the timetable and in each description. Four decimals
 * in the coordinates place it to about 11 m, enough for a site in the woods.
 */
export const forestGlass: SampleMuseum = {
  id: 7,
  name: {
    gr: 'Το Υαλουργείο του Δάσους',
    en: 'The Forest Glassworks',
    de: 'Die Waldglashütte',
    fr: 'La Verrerie de la forêt',
    it: 'La Vetreria del bosco',
    ru: 'Лесная стекольня',
  },
  description: {
    gr: p(
      'Οι υαλουργοί ακολουθούσαν τα ξύλα: όταν τελείωνε το δάσος γύρω από τον φούρνο, μετακόμιζαν. Αυτός εδώ ο φούρνος είναι ο τελευταίος τους, και ανάβει ακόμη από τον Μάιο ως τον Οκτώβριο.',
      'Το τελευταίο χιλιόμετρο γίνεται με τα πόδια, μέσα από οξιές.',
    ),
    en: p(
      'Glassmakers followed the wood: when the forest around the furnace was used up, they moved on. This furnace was their last, and it is still lit from May to October.',
      'The last kilometre is a walk under beech trees.',
    ),
    de: p(
      'Die Glasmacher zogen dem Holz nach: War der Wald um den Ofen verheizt, brachen sie auf. Dieser Ofen war ihr letzter, und er brennt noch immer von Mai bis Oktober.',
      'Den letzten Kilometer gehen Sie zu Fuß unter Buchen.',
    ),
    fr: p(
      'Les verriers suivaient le bois : une fois la forêt épuisée autour du four, ils partaient plus loin. Ce four fut leur dernier ; il brûle encore de mai à octobre.',
      'Le dernier kilomètre se fait à pied, sous les hêtres.',
    ),
    it: p(
      'I vetrai seguivano la legna: consumato il bosco intorno al forno, si spostavano. Questo fu il loro ultimo forno, e si accende ancora da maggio a ottobre.',
      'L’ultimo chilometro si fa a piedi, sotto i faggi.',
    ),
    ru: p(
      'Стеклодувы шли за дровами: вырубив лес вокруг печи, они перебирались дальше. Эта печь стала последней, и с мая по октябрь её разжигают до сих пор.',
      'Последний километр нужно пройти пешком под буками.',
    ),
  },
  author: 'Forest Glassworks Trust',
  address: 'Am Hüttengrund, forest car park 2',
  city: null,
  country: 'Germany',
  zipCode: '98711',
  phone: null,
  mobile: '+49 151 5550 7711',
  email: 'ofen@waldglashuette.example',
  ticketPrice: 'Free, donations welcome',
  timetable: 'May–Oct, Sat and Sun 10:00–16:00',
  latitude: 50.6121,
  longitude: 10.8484,
  rating: 4.8,
  countOfRatings: 42,
  photos: ['forest-glass'],
  languages: ['de'],
  ages: [1, 2, 3],
}
