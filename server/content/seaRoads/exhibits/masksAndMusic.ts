/*
 * Holds the display data for the exhibits of room 7 as one typed array, with no logic beyond the
 * calls that build its values. Those calls run once, when the module is first imported: p turns
 * one or more strings per language into the description value, and standsOn turns upperFloor and
 * two coordinates into properties spread into the exhibit. Importers therefore share the same
 * array and objects, so a change made to an entry at run time is seen by all of them. upperFloor
 * must already be initialised at that point, which an import cycle back from the building module
 * could break.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { upperFloor } from '../building.ts'

/**
 * In each entry the numeric id and the string code carry the same number, 701 and '701', so change
 * both together. Description key 3 is present throughout, while key 1, a shorter text that speaks
 * to the reader informally, exists only for 701 and 703, as does audio; readers must cope without
 * them. Integer-like keys enumerate in ascending order, so Object.keys gives '1' before '3'
 * although 3 is written first. An empty caption object has no text for any language, so looking up
 * en yields undefined. Greek is keyed gr, not el.
 */
export const masksAndMusic: SampleExhibit[] = [
  {
    id: 701,
    code: '701',
    name: {
      gr: 'Η μάσκα που κλαίει',
      en: 'The weeping mask',
      de: 'Die weinende Maske',
      fr: 'Le masque qui pleure',
      it: 'La maschera che piange',
      ru: 'Плачущая маска',
    },
    description: {
      3: {
        gr: p(
          'Οι θίασοι ταξίδευαν με τα ίδια πλοία που κουβαλούσαν κρασί, και συχνά πλήρωναν το ναύλο με μια παράσταση στο κατάστρωμα. Αυτή η πήλινη μάσκα, του 3ου αιώνα π.Χ., ήταν πολύ βαριά για να φορεθεί. Κρεμόταν στο κατάρτι όσο έπαιζαν τραγωδία, για να μη γελούν οι ναύτες.',
          'Σταθείτε χαμηλά και κοιτάξτε την από κάτω: το στόμα αλλάζει, και για μια στιγμή μοιάζει να γελά η ίδια.',
        ),
        en: p(
          'Theatre troupes travelled on the same ships as the wine and often paid their fare with a play on deck. This clay mask of the 3rd century BC was too heavy to wear. It hung on the mast during tragedies, to keep the sailors from laughing.',
          'Crouch and look at it from below: the mouth changes, and for a moment the mask itself seems to laugh.',
        ),
        de: p(
          'Schauspieltruppen reisten auf denselben Schiffen wie der Wein und zahlten die Überfahrt oft mit einem Stück an Deck. Diese Tonmaske aus dem 3. Jahrhundert v. Chr. war zum Tragen zu schwer. Bei Tragödien hing sie am Mast, damit die Matrosen nicht lachten.',
          'Gehen Sie in die Hocke und sehen Sie von unten hinauf: Der Mund verändert sich, und einen Augenblick lang lacht die Maske selbst.',
        ),
        fr: p(
          'Les troupes voyageaient sur les mêmes navires que le vin et payaient souvent leur passage d’une pièce jouée sur le pont. Ce masque d’argile du IIIe siècle avant notre ère était trop lourd pour être porté. On l’accrochait au mât pendant les tragédies, pour empêcher les matelots de rire.',
          'Accroupissez-vous et regardez-le d’en bas : la bouche change, et un instant c’est le masque lui-même qui semble rire.',
        ),
        it: p(
          'Le compagnie viaggiavano sulle stesse navi del vino e spesso pagavano il passaggio con uno spettacolo sul ponte. Questa maschera d’argilla del III secolo a.C. era troppo pesante da indossare. Durante le tragedie la appendevano all’albero, perché i marinai non ridessero.',
          'Accovacciatevi e guardatela dal basso: la bocca cambia, e per un attimo sembra ridere lei.',
        ),
        ru: p(
          'Актёры плавали на тех же кораблях, что и вино, и часто платили за проезд представлением на палубе. Эта глиняная маска III века до н. э. слишком тяжела, чтобы её носить. На трагедиях её вешали на мачту, чтобы матросы не смеялись.',
          'Присядьте и взгляните снизу: рот изменится, и на миг покажется, что смеётся сама маска.',
        ),
      },
      1: {
        gr: p(
          'Κλαίει; Κάνε ένα βήμα πίσω και σκύψε χαμηλά. Τώρα; Δοκίμασε κι εσύ ένα πρόσωπο που κλαίει και γελάει μαζί!',
        ),
        en: p(
          'Is it crying? Take a step back and crouch right down. And now? Try to make a face that cries and laughs at once!',
        ),
        de: p(
          'Weint sie? Geh einen Schritt zurück und mach dich ganz klein. Und jetzt? Versuch mal ein Gesicht, das gleichzeitig weint und lacht!',
        ),
        fr: p(
          'Il pleure ? Recule d’un pas et baisse-toi tout en bas. Et maintenant ? Essaie de faire une tête qui pleure et qui rit en même temps !',
        ),
        it: p(
          'Piange? Fai un passo indietro e abbassati tutto. E adesso? Prova a fare una faccia che piange e ride insieme!',
        ),
        ru: p(
          'Она плачет? Отойди на шаг и присядь пониже. А теперь? Попробуй сделать лицо, которое плачет и смеётся сразу!',
        ),
      },
    },
    ...standsOn(upperFloor, 27, 12),
    room: 7,
    photos: [
      {
        drawing: 'weeping-mask',
        caption: {
          gr: 'Πηλός με ίχνη λευκού, 3ος αιώνας π.Χ.',
          en: 'Clay with traces of white, 3rd century BC',
          de: 'Ton mit Resten von Weiß, 3. Jahrhundert v. Chr.',
          fr: 'Argile, traces de blanc, IIIe siècle av. J.-C.',
          it: 'Argilla con tracce di bianco, III secolo a.C.',
          ru: 'Глина, следы белил, III век до н. э.',
        },
      },
    ],
    audio: 'weeping-mask',
    accuracy: 3,
    beacon: 11,
  },
  {
    id: 702,
    code: '702',
    name: {
      gr: 'Ο δούλος που ξέρει τα πάντα',
      en: 'The servant who knows everything',
      de: 'Der Diener, der alles weiß',
      fr: 'Le valet qui sait tout',
      it: 'Il servo che sa tutto',
      ru: 'Слуга, который всё знает',
    },
    description: {
      3: {
        gr: p(
          'Σε κάθε κωμωδία υπήρχε ένας υπηρέτης που τα είχε καταλάβει όλα από την πρώτη σκηνή και δεν έλεγε τίποτα ως την τελευταία. Το ένα φρύδι είναι σηκωμένο, το άλλο όχι: από αριστερά φαίνεται αθώος, από δεξιά όχι πια.',
        ),
        en: p(
          'Every comedy had a servant who understood everything in the first scene and said nothing until the last. One eyebrow is raised, the other isn’t: from the left he looks innocent, from the right not any more.',
        ),
        de: p(
          'In jeder Komödie gab es einen Diener, der in der ersten Szene alles begriff und bis zur letzten schwieg. Eine Braue ist hochgezogen, die andere nicht: Von links wirkt er unschuldig, von rechts nicht mehr.',
        ),
        fr: p(
          'Dans chaque comédie, un valet comprenait tout dès la première scène et ne disait rien avant la dernière. Un sourcil est levé, l’autre non : de gauche, il a l’air innocent ; de droite, plus du tout.',
        ),
        it: p(
          'In ogni commedia c’era un servo che capiva tutto alla prima scena e taceva fino all’ultima. Un sopracciglio è alzato, l’altro no: da sinistra pare innocente, da destra non più.',
        ),
        ru: p(
          'В каждой комедии был слуга, который всё понимал в первой сцене и молчал до последней. Одна бровь у него поднята, другая нет: слева он кажется невинным, справа уже не очень.',
        ),
      },
    },
    ...standsOn(upperFloor, 33, 12),
    room: 7,
    photos: [{ drawing: 'knowing-servant', caption: {} }],
    accuracy: 3,
    beacon: 11,
  },
  {
    id: 703,
    code: '703',
    name: {
      gr: 'Λύρα από καβούκι χελώνας',
      en: 'Tortoiseshell lyre',
      de: 'Leier aus einem Schildkrötenpanzer',
      fr: 'Lyre en carapace de tortue',
      it: 'Lira in guscio di tartaruga',
      ru: 'Лира из панциря черепахи',
    },
    description: {
      3: {
        gr: p(
          'Ένα τραγούδι από τη Σμύρνη ακουγόταν στην Παλέρμο σε έντεκα μέρες, όσο ήθελε και το σιτάρι. Στον δρόμο άλλαζε λόγια, ποτέ σκοπό. Στο εσωτερικό του καβουκιού είναι χαραγμένες επτά μικρές γραμμές: ίσως οι επτά χορδές, ίσως τα επτά λιμάνια του μουσικού.',
          'Πατήστε το κουμπί για να την ακούσετε. Το αντίγραφο το έφτιαξε μια οργανοποιός από τη Λέσβο· οι χορδές είναι από έντερο, και κουρδίζονται κάθε πρωί.',
        ),
        en: p(
          'A song from Smyrna could be heard in Palermo eleven days later, as fast as the wheat. On the way it changed its words, never its tune. Seven little lines are scratched inside the shell: perhaps the seven strings, perhaps the player’s seven harbours.',
          'Press the button to hear it. The copy was built by an instrument maker from Lesbos; its strings are of gut and are tuned every morning.',
        ),
        de: p(
          'Ein Lied aus Smyrna war elf Tage später in Palermo zu hören, so schnell wie der Weizen. Unterwegs wechselte es die Worte, nie die Melodie. Innen im Panzer sind sieben kleine Striche eingeritzt: vielleicht die sieben Saiten, vielleicht die sieben Häfen des Spielers.',
          'Drücken Sie den Knopf, dann hören Sie sie. Den Nachbau schuf eine Instrumentenmacherin aus Lesbos; die Saiten sind aus Darm und werden jeden Morgen gestimmt.',
        ),
        fr: p(
          'Une chanson de Smyrne s’entendait à Palerme onze jours plus tard, aussi vite que le blé. En route, elle changeait de paroles, jamais d’air. À l’intérieur de la carapace, sept petits traits sont gravés : peut-être les sept cordes, peut-être les sept ports du musicien.',
          'Appuyez sur le bouton pour l’entendre. La copie est l’œuvre d’une luthière de Lesbos ; ses cordes de boyau sont accordées chaque matin.',
        ),
        it: p(
          'Una canzone di Smirne si sentiva a Palermo undici giorni dopo, veloce come il grano. Per strada cambiava le parole, mai la melodia. Dentro il guscio sono graffiate sette piccole linee: forse le sette corde, forse i sette porti del suonatore.',
          'Premete il pulsante per ascoltarla. La copia è di una liutaia di Lesbo; le corde sono di budello e si accordano ogni mattina.',
        ),
        ru: p(
          'Песню из Смирны через одиннадцать дней пели в Палермо: она плыла не медленнее пшеницы. В пути у неё менялись слова, но не мелодия. Внутри панциря нацарапаны семь чёрточек: то ли семь струн, то ли семь гаваней музыканта.',
          'Нажмите кнопку, и она зазвучит. Копию сделала мастерица с Лесбоса; струны жильные, их настраивают каждое утро.',
        ),
      },
      1: {
        gr: p('Μια χελώνα που έγινε μουσική! Μέτρησε τις χορδές και πες ένα τραγούδι με τόσες λέξεις.'),
        en: p(
          'A tortoise that turned into music! Count the strings, then sing a line with just as many words.',
        ),
        de: p(
          'Eine Schildkröte, die zu Musik wurde! Zähl die Saiten und sing eine Zeile mit genauso vielen Wörtern.',
        ),
        fr: p('Une tortue devenue musique ! Compte les cordes, puis chante une phrase d’autant de mots.'),
        it: p('Una tartaruga diventata musica! Conta le corde e canta un verso con altrettante parole.'),
        ru: p('Черепаха, которая стала музыкой! Сосчитай струны и спой строчку, где слов столько же.'),
      },
    },
    ...standsOn(upperFloor, 34, 18),
    room: 7,
    photos: [{ drawing: 'lyre', caption: {} }],
    audio: 'lyre',
    accuracy: 3,
    beacon: 11,
  },
  {
    id: 704,
    code: '704',
    name: {
      gr: 'Αποκριάτικη μάσκα με χρυσά φρύδια',
      en: 'Carnival mask with golden eyebrows',
      de: 'Karnevalsmaske mit goldenen Brauen',
      fr: 'Masque de carnaval aux sourcils d’or',
      it: 'Maschera di carnevale con sopracciglia d’oro',
      ru: 'Карнавальная маска с золотыми бровями',
    },
    description: {
      3: {
        gr: p(
          'Ήρθε από τη Βενετία το 1760, τυλιγμένη σε ένα τιμολόγιο για γυαλί. Ο παραλήπτης δεν την είχε παραγγείλει. Την φόρεσε παρ’ όλα αυτά, και η γυναίκα του τον ερωτεύτηκε για δεύτερη φορά.',
        ),
        en: p(
          'It came from Venice in 1760, wrapped in an invoice for glass. The man who received it had not ordered it. He wore it all the same, and his wife fell in love with him a second time.',
        ),
        de: p(
          'Sie kam 1760 aus Venedig, eingewickelt in eine Rechnung über Glas. Bestellt hatte der Empfänger sie nicht. Er trug sie trotzdem, und seine Frau verliebte sich ein zweites Mal in ihn.',
        ),
        fr: p(
          'Il arriva de Venise en 1760, enveloppé dans une facture de verrerie. Le destinataire ne l’avait pas commandé. Il le porta quand même, et sa femme tomba amoureuse de lui une seconde fois.',
        ),
        it: p(
          'Arrivò da Venezia nel 1760, avvolta in una fattura per vetri. Il destinatario non l’aveva ordinata. La indossò lo stesso, e sua moglie si innamorò di lui una seconda volta.',
        ),
        ru: p(
          'Она прибыла из Венеции в 1760 году, завёрнутая в счёт за стекло. Получатель её не заказывал, но всё равно надел, и жена влюбилась в него во второй раз.',
        ),
      },
    },
    ...standsOn(upperFloor, 26, 19),
    room: 7,
    photos: [{ drawing: 'carnival-mask', caption: {} }],
    accuracy: 3,
    beacon: 11,
  },
]
