/*
 * Supplies three museums in Italy that differ in the cases they cover: one with many ratings, one
 * with none and one that is private. Each is a self-contained literal, and the order of the
 * exports has no effect on the others. Descriptions are run through p at import, so later changes
 * to a text need a fresh load of the module. City names are given once, in English, as Genoa and
 * Florence, while the street keeps its Italian form.
 */
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'

/**
 * The translations are free and not word for word: the Greek text calls the second wind by its
 * Greek name, and the French one writes sirocco where the English has scirocco. Compare meaning,
 * then, when checking one language against another. The number of rooms, eight, does have to agree
 * in all six. rating and countOfRatings are entered by hand and belong together: with 640 ratings
 * at 4.5, one more of 5 would move the average by less than 0.001.
 */
export const windRose: SampleMuseum = {
  id: 8,
  name: {
    gr: 'Μουσείο του Ανεμολογίου',
    en: 'Museum of the Wind Rose',
    de: 'Museum der Windrose',
    fr: 'Musée de la Rose des vents',
    it: 'Museo della Rosa dei Venti',
    ru: 'Музей розы ветров',
  },
  description: {
    gr: p(
      'Τραμουντάνα, γαρμπής, σιρόκος: οι ναυτικοί έδωσαν στους ανέμους ονόματα, γιατί ζούσαν μαζί τους. Σε οκτώ αίθουσες, μία για κάθε άνεμο, μαζέψαμε ανεμοδείκτες, χάρτες, σφυρίχτρες και ιστορίες κακοκαιρίας.',
      'Ανεβείτε στον πύργο: ο άνεμος της ημέρας διαλέγει τη διαδρομή σας.',
    ),
    en: p(
      'Tramontana, libeccio, scirocco: sailors gave the winds names because they had to live with them. Eight rooms, one for each wind, hold weathervanes, charts, whistles and stories of bad weather.',
      'Climb the tower first: the wind of the day chooses your route.',
    ),
    de: p(
      'Tramontana, Libeccio, Scirocco: Die Seeleute gaben den Winden Namen, weil sie mit ihnen leben mussten. Acht Räume, einer für jeden Wind, bergen Wetterfahnen, Karten, Pfeifen und Geschichten von schlechtem Wetter.',
      'Steigen Sie zuerst auf den Turm: Der Wind des Tages wählt Ihren Weg.',
    ),
    fr: p(
      'Tramontane, libeccio, sirocco : les marins ont donné des noms aux vents parce qu’il fallait vivre avec eux. Huit salles, une par vent, réunissent girouettes, cartes, sifflets et récits de gros temps.',
      'Montez d’abord à la tour : c’est le vent du jour qui choisit votre parcours.',
    ),
    it: p(
      'Tramontana, libeccio, scirocco: i marinai diedero un nome ai venti perché dovevano conviverci. Otto sale, una per vento, raccolgono segnavento, carte, fischietti e storie di maltempo.',
      'Salite prima sulla torre: è il vento del giorno a scegliere il vostro percorso.',
    ),
    ru: p(
      'Трамонтана, либеччо, сирокко: моряки дали ветрам имена, потому что жили с ними бок о бок. В восьми залах, по числу ветров, собраны флюгеры, карты, свистки и рассказы о непогоде.',
      'Сначала поднимитесь на башню: маршрут выбирает сегодняшний ветер.',
    ),
  },
  author: 'Ottavia Berruti',
  address: 'Salita del Grecale 5',
  city: 'Genoa',
  country: 'Italy',
  zipCode: '16126',
  phone: '+39 010 555 0188',
  mobile: null,
  email: 'torre@rosadeiventi.example',
  ticketPrice: '9 €, under 18 free',
  timetable: 'Tue–Sun 9:30–18:30',
  latitude: 44.41132,
  longitude: 8.92804,
  rating: 4.5,
  countOfRatings: 640,
  photos: ['wind-rose'],
  languages: ['it', 'en', 'fr', 'de'],
  ages: [1, 2, 3],
}

/**
 * A museum that nobody has rated yet. rating is 0 because countOfRatings is 0, so it stands for no
 * score and not for the worst one; check the count before showing or sorting by the rating.
 * Working the average out instead would divide 0 by 0 and give NaN. The second paragraph says that
 * the museum opened a few weeks ago, and as fixed text it goes on saying so however old the data
 * gets. Thu–Mon runs over the weekend and leaves Tuesday and Wednesday closed.
 */
export const lostColours: SampleMuseum = {
  id: 9,
  name: {
    gr: 'Μουσείο Χαμένων Χρωμάτων',
    en: 'Museum of Lost Colours',
    de: 'Museum der verlorenen Farben',
    fr: 'Musée des Couleurs perdues',
    it: 'Museo dei Colori Perduti',
    ru: 'Музей утраченных красок',
  },
  description: {
    gr: p(
      'Υπήρχε ένα κίτρινο που το έφτιαχναν από μαραμένα φύλλα και ένα πράσινο που δηλητηρίαζε όποιον κοιμόταν δίπλα του. Το νέο μουσείο ξαναφτιάχνει χρώματα που κανείς δεν πουλά πια.',
      'Άνοιξε πριν από λίγες εβδομάδες: πείτε μας τη γνώμη σας.',
    ),
    en: p(
      'There was a yellow made from withered leaves, and a green that poisoned whoever slept beside it. The new museum makes colours again that nobody sells any more.',
      'It opened a few weeks ago: tell us what you think.',
    ),
    de: p(
      'Es gab ein Gelb aus welken Blättern und ein Grün, das jeden vergiftete, der neben ihm schlief. Das neue Museum stellt Farben wieder her, die niemand mehr verkauft.',
      'Es ist seit wenigen Wochen geöffnet: Sagen Sie uns Ihre Meinung.',
    ),
    fr: p(
      'Il y eut un jaune tiré de feuilles fanées, et un vert qui empoisonnait ceux qui dormaient à côté. Ce nouveau musée refait des couleurs que plus personne ne vend.',
      'Il a ouvert il y a quelques semaines : dites-nous ce que vous en pensez.',
    ),
    it: p(
      'C’era un giallo fatto di foglie appassite e un verde che avvelenava chi gli dormiva accanto. Il nuovo museo rifà i colori che nessuno vende più.',
      'Ha aperto da poche settimane: diteci che cosa ne pensate.',
    ),
    ru: p(
      'Был жёлтый, который варили из увядших листьев, и зелёный, отравлявший всякого, кто спал рядом. Новый музей возрождает краски, которых никто больше не продаёт.',
      'Он открылся несколько недель назад: расскажите нам о впечатлениях.',
    ),
  },
  author: 'Bottega Vermigli',
  address: 'Via dei Macinatori 31',
  city: 'Florence',
  country: 'Italy',
  zipCode: '50125',
  phone: '+39 055 555 0131',
  mobile: null,
  email: 'bottega@coloriperduti.example',
  ticketPrice: '8 €',
  timetable: 'Thu–Mon 10:00–19:00',
  latitude: 43.76712,
  longitude: 11.24655,
  rating: 0,
  countOfRatings: 0,
  photos: ['lost-colours'],
  languages: ['it', 'en'],
  ages: [2, 3],
}

/**
 * The one museum in these country files that sets isPrivate. The others leave the key out, so
 * reading it there gives undefined, which counts as false in a condition but is not equal to
 * false. The flag doesn't stand alone: ticketPrice reads 'By invitation' and each description says
 * that visits need an invitation, so opening the archive to the public means changing all of
 * these. ages has a single entry, 3, and is still a list. With only 3 ratings at 4, one more of 5
 * would lift the average to 4.25.
 */
export const stageMachines: SampleMuseum = {
  id: 10,
  name: {
    gr: 'Αρχείο Σκηνικών Μηχανών',
    en: 'Archive of Stage Machines',
    de: 'Archiv der Bühnenmaschinen',
    fr: 'Archives des machines de scène',
    it: 'Archivio delle Macchine di scena',
    ru: 'Архив театральных машин',
  },
  description: {
    gr: p(
      'Κύματα που γυρίζουν με μανιβέλα, βροντές από λαμαρίνα και ένας ήλιος με βαρίδια: οι αποθήκες ενός θεάτρου που δεν υπάρχει πια. Επίσκεψη μόνο με πρόσκληση του αρχείου.',
    ),
    en: p(
      'Waves on a crank, thunder from sheet iron and a sun that rises on counterweights: the stores of a theatre that is no longer there. Visits by invitation of the archive only.',
    ),
    de: p(
      'Wellen an der Kurbel, Donner aus Blech und eine Sonne, die an Gegengewichten aufgeht: das Lager eines Theaters, das es nicht mehr gibt. Besuch nur auf Einladung des Archivs.',
    ),
    fr: p(
      'Des vagues à manivelle, un tonnerre de tôle et un soleil qui se lève à contrepoids : les réserves d’un théâtre disparu. Visite sur invitation des archives uniquement.',
    ),
    it: p(
      'Onde a manovella, tuoni di lamiera e un sole che sorge coi contrappesi: i depositi di un teatro che non c’è più. Si visita solo su invito dell’archivio.',
    ),
    ru: p(
      'Волны на рукоятке, гром из листового железа и солнце, восходящее на противовесах: склады театра, которого больше нет. Посещение только по приглашению архива.',
    ),
  },
  author: 'Archivio Spinardi',
  address: 'Vico della Quinta 2',
  city: 'Genoa',
  country: 'Italy',
  zipCode: '16121',
  phone: '+39 010 555 0102',
  mobile: null,
  email: 'archivio@macchinediscena.example',
  ticketPrice: 'By invitation',
  timetable: 'First Monday of the month, 15:00–18:00',
  latitude: 44.40688,
  longitude: 8.93421,
  rating: 4,
  countOfRatings: 3,
  photos: ['stage-machines'],
  languages: ['it', 'en'],
  ages: [3],
  isPrivate: true,
}
