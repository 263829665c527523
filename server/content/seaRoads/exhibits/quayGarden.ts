import { placeIn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { seaRoadsBuilding } from '../building.ts'

/** Outdoors, in front of the house. */
export const quayGarden: SampleExhibit[] = [
  {
    id: 951,
    code: '951',
    name: {
      gr: 'Ο φακός του φάρου της Μέλισσας',
      en: 'The lens of the Melissa lighthouse',
      de: 'Die Linse des Leuchtturms von Melissa',
      fr: 'La lentille du phare de Mélissa',
      it: 'La lente del faro di Melissa',
      ru: 'Линза маяка Мелисса',
    },
    description: {
      3: {
        gr: p(
          'Πίσω από αυτούς τους κρυστάλλινους δακτυλίους έκαιγε μια φλόγα όχι μεγαλύτερη από γροθιά, και φαινόταν από είκοσι ένα μίλια. Ο φαροφύλακας Λευτέρης Σκιάς σκούπιζε κάθε πρωί και τα 486 πρίσματα με πανί λινό και ξίδι.',
          'Στις πέντε το απόγευμα ο ήλιος περνά από μέσα και γράφει ένα ουράνιο τόξο στον τοίχο του μουσείου.',
        ),
        en: p(
          'Behind these rings of crystal burned a flame no bigger than a fist, and it could be seen for twenty-one miles. Every morning the keeper, Lefteris Skias, wiped all 486 prisms with linen and vinegar.',
          'At five in the afternoon the sun passes through and writes a rainbow on the museum’s wall.',
        ),
        de: p(
          'Hinter diesen Kristallringen brannte eine Flamme, nicht größer als eine Faust, und sie war einundzwanzig Meilen weit zu sehen. Jeden Morgen wischte der Wärter Lefteris Skias alle 486 Prismen mit Leinen und Essig.',
          'Nachmittags um fünf scheint die Sonne hindurch und schreibt einen Regenbogen an die Museumswand.',
        ),
        fr: p(
          'Derrière ces anneaux de cristal brûlait une flamme pas plus grosse que le poing, visible à vingt et un milles. Chaque matin, le gardien Lefteris Skias essuyait les 486 prismes au lin et au vinaigre.',
          'À cinq heures de l’après-midi, le soleil les traverse et trace un arc-en-ciel sur le mur du musée.',
        ),
        it: p(
          'Dietro questi anelli di cristallo ardeva una fiamma non più grande di un pugno, e si vedeva a ventuno miglia. Ogni mattina il guardiano Lefteris Skias puliva tutti i 486 prismi con lino e aceto.',
          'Alle cinque del pomeriggio il sole li attraversa e scrive un arcobaleno sul muro del museo.',
        ),
        ru: p(
          'За этими хрустальными кольцами горел огонёк не больше кулака, а видно его было за двадцать одну милю. Каждое утро смотритель Лефтерис Скьяс протирал все 486 призм льняной тряпкой с уксусом.',
          'В пять часов дня сквозь линзу проходит солнце и рисует на стене музея радугу.',
        ),
      },
      1: {
        gr: p(
          'Στάσου πίσω από τον φακό και κοίτα έναν φίλο σου. Είναι ανάποδα! Στον φάρο έκανε μια μικρή φλόγα τεράστια.',
        ),
        en: p(
          'Stand behind the lens and look at a friend. Upside down! In the lighthouse it made a tiny flame look huge.',
        ),
        de: p(
          'Stell dich hinter die Linse und schau einen Freund an. Er steht kopf! Im Leuchtturm machte sie aus einer kleinen Flamme eine riesige.',
        ),
        fr: p(
          'Place-toi derrière la lentille et regarde un ami. Il est à l’envers ! Au phare, elle rendait immense une toute petite flamme.',
        ),
        it: p(
          'Mettiti dietro la lente e guarda un amico. È a testa in giù! Nel faro faceva diventare enorme una fiammella.',
        ),
        ru: p(
          'Встань за линзой и посмотри на друга. Он вверх ногами! На маяке она делала крошечный огонёк огромным.',
        ),
      },
    },
    place: placeIn(seaRoadsBuilding, 10, 57),
    room: 10,
    photos: [{ drawing: 'lighthouse-lens', caption: {} }],
    audio: 'lighthouse-lens',
    accuracy: 8,
  },
  {
    id: 952,
    code: '952',
    name: {
      gr: 'Η άγκυρα που κανείς δεν ζήτησε',
      en: 'The anchor nobody asked for',
      de: 'Der Anker, den niemand vermisste',
      fr: 'L’ancre que personne n’a réclamée',
      it: 'L’ancora che nessuno reclamò',
      ru: 'Якорь, которого никто не хватился',
    },
    description: {
      3: {
        gr: p(
          'Πιάστηκε στα δίχτυα μιας τράτας το 1957. Ζυγίζει τρεις τόνους και ανήκε σε πλοίο πολύ μεγαλύτερο από όσα έμπαιναν ποτέ στον κόλπο. Γράψαμε σε σαράντα ναυαρχεία. Όλα απάντησαν ευγενικά ότι δεν τους λείπει τίποτα.',
        ),
        en: p(
          'A trawler caught it in its nets in 1957. It weighs three tons and belonged to a ship far larger than any that ever entered the gulf. We wrote to forty admiralties. All replied politely that nothing was missing.',
        ),
        de: p(
          'Ein Trawler hatte ihn 1957 im Netz. Er wiegt drei Tonnen und gehörte zu einem Schiff, viel größer als alle, die je in den Golf kamen. Wir schrieben an vierzig Admiralitäten. Alle antworteten höflich, es fehle nichts.',
        ),
        fr: p(
          'Un chalutier la prit dans ses filets en 1957. Elle pèse trois tonnes et vient d’un navire bien plus grand que tous ceux qui entrèrent jamais dans le golfe. Nous avons écrit à quarante amirautés. Toutes ont répondu poliment qu’il ne leur manquait rien.',
        ),
        it: p(
          'Un peschereccio la prese nelle reti nel 1957. Pesa tre tonnellate e apparteneva a una nave molto più grande di tutte quelle mai entrate nel golfo. Abbiamo scritto a quaranta ammiragliati. Tutti hanno risposto gentilmente che non mancava nulla.',
        ),
        ru: p(
          'В 1957 году он попался в сети траулера. Весит он три тонны и принадлежал кораблю куда крупнее всех, что когда-либо заходили в залив. Мы написали в сорок адмиралтейств. Все вежливо ответили, что у них ничего не пропало.',
        ),
      },
    },
    place: placeIn(seaRoadsBuilding, 31, 58),
    room: 10,
    photos: [{ drawing: 'iron-anchor', caption: {} }],
    accuracy: 8,
  },
]
