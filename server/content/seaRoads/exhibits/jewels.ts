/*
 * Supplies the three jewellery entries, 901 to 903, all in room 9 and all on beacon 13. The text
 * is written inline per language and run through p, while standsOn turns the upper floor and a
 * pair of numbers into properties that are merged into the entry. This happens once at import, so
 * upperFloor must already have its value by then, and an exception in either helper would stop the
 * module from loading. Nothing is computed afterwards: the exported array is the finished result,
 * in the order written here.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { upperFloor } from '../building.ts'

/**
 * The strings given to p can hold markup: the third one of 901 wraps the name in em tags in all
 * six languages, so a change to p that escaped its input would show those tags to readers.
 * Apostrophes inside the texts are typographic, because a straight one would end the single-quoted
 * literal. Audio is independent of the description keys: 903 has audio but only key 3, and 902 has
 * neither audio nor key 1. Where audio is set, it repeats the first photo's drawing name, as with
 * golden-wreath in 901, so a rename touches both. Greek is keyed gr, not the ISO code el.
 */
export const jewels: SampleExhibit[] = [
  {
    id: 901,
    code: '901',
    name: {
      gr: 'Το χρυσό στεφάνι ελιάς',
      en: 'The golden olive wreath',
      de: 'Der goldene Olivenkranz',
      fr: 'La couronne d’olivier en or',
      it: 'La corona d’ulivo in oro',
      ru: 'Золотой оливковый венок',
    },
    description: {
      3: {
        gr: p(
          'Εβδομήντα οκτώ φύλλα, και κανένα δεν είναι ίδιο με το άλλο. Ο χρυσοχόος είχε μπροστά του ένα αληθινό κλαδί ελιάς και αντέγραψε ακόμη και το φύλλο που είχε δαγκώσει μια κάμπια. Είναι το έκτο από αριστερά.',
          'Το στεφάνι είναι τόσο ελαφρύ, που τρέμει όταν κάποιος περνά δίπλα από τη βιτρίνα. Περάστε αργά και κοιτάξτε το: για μια στιγμή φυσάει.',
          'Το φόρεσε μια γυναίκα γύρω στα σαράντα, μία μόνο φορά, στο τελευταίο της ταξίδι. Το όνομά της, <em>Νικησώ</em>, ήταν γραμμένο με στιγμές στο εσωτερικό του στελέχους.',
        ),
        en: p(
          'Seventy-eight leaves, and no two are alike. The goldsmith had a real olive branch before him and copied even the leaf that a caterpillar had bitten. It is the sixth from the left.',
          'The wreath is so light that it trembles when someone passes the case. Walk by slowly and watch: for a moment there is a breeze.',
          'A woman of about forty wore it, once only, on her last journey. Her name, <em>Nikeso</em>, is dotted on the inside of the stem.',
        ),
        de: p(
          'Achtundsiebzig Blätter, und keines gleicht dem anderen. Der Goldschmied hatte einen echten Olivenzweig vor sich und bildete sogar das Blatt nach, in das eine Raupe gebissen hatte. Es ist das sechste von links.',
          'Der Kranz ist so leicht, dass er zittert, wenn jemand an der Vitrine vorbeigeht. Gehen Sie langsam vorüber und sehen Sie hin: Einen Augenblick lang weht ein Wind.',
          'Eine Frau von etwa vierzig Jahren trug ihn, ein einziges Mal, auf ihrer letzten Reise. Ihr Name, <em>Nikeso</em>, ist innen in den Stiel punktiert.',
        ),
        fr: p(
          'Soixante-dix-huit feuilles, et pas deux pareilles. L’orfèvre avait devant lui une vraie branche d’olivier et copia jusqu’à la feuille mordue par une chenille. C’est la sixième en partant de la gauche.',
          'La couronne est si légère qu’elle tremble quand on passe devant la vitrine. Avancez lentement et regardez : un instant, il y a du vent.',
          'Une femme d’une quarantaine d’années la porta une seule fois, pour son dernier voyage. Son nom, <em>Nikésô</em>, est tracé en pointillé à l’intérieur de la tige.',
        ),
        it: p(
          'Settantotto foglie, e non ce n’è una uguale all’altra. L’orafo aveva davanti un vero ramo d’ulivo e copiò perfino la foglia morsa da un bruco. È la sesta da sinistra.',
          'La corona è così leggera che trema quando qualcuno passa accanto alla vetrina. Camminate piano e guardatela: per un attimo c’è vento.',
          'La portò una donna sui quarant’anni, una volta sola, nel suo ultimo viaggio. Il nome, <em>Nikeso</em>, è punteggiato all’interno dello stelo.',
        ),
        ru: p(
          'Семьдесят восемь листьев, и ни одного одинакового. Перед ювелиром лежала настоящая ветка оливы, и он повторил даже лист, надкушенный гусеницей. Он шестой слева.',
          'Венок так лёгок, что дрожит, когда мимо витрины кто-нибудь проходит. Пройдите медленно и посмотрите: на мгновение подует ветер.',
          'Его надела женщина лет сорока, один-единственный раз, в последнюю дорогу. Имя, <em>Никесо</em>, набито точками на внутренней стороне стебля.',
        ),
      },
      1: {
        gr: p(
          'Φύσα απαλά προς το τζάμι, ή πέρνα περπατώντας στις μύτες. Είδες; Τα χρυσά φύλλα κουνιούνται! Βρες αυτό που έφαγε η κάμπια.',
        ),
        en: p(
          'Tiptoe past the glass. Did you see? The golden leaves are moving! Now find the one that a caterpillar nibbled.',
        ),
        de: p(
          'Schleich auf Zehenspitzen vorbei. Gesehen? Die goldenen Blätter bewegen sich! Und jetzt such das Blatt, an dem eine Raupe geknabbert hat.',
        ),
        fr: p(
          'Passe devant la vitre sur la pointe des pieds. Tu as vu ? Les feuilles d’or bougent ! Trouve maintenant celle qu’une chenille a grignotée.',
        ),
        it: p(
          'Passa davanti al vetro in punta di piedi. Visto? Le foglie d’oro si muovono! Ora trova quella rosicchiata da un bruco.',
        ),
        ru: p(
          'Пройди мимо стекла на цыпочках. Видишь? Золотые листья шевелятся! А теперь найди листок, который погрызла гусеница.',
        ),
      },
    },
    ...standsOn(upperFloor, 33, 42),
    room: 9,
    photos: [
      {
        drawing: 'golden-wreath',
        caption: {
          gr: 'Χρυσός, 4ος αιώνας π.Χ., βάρος 62 γραμμάρια',
          en: 'Gold, 4th century BC, weight 62 grams',
          de: 'Gold, 4. Jahrhundert v. Chr., Gewicht 62 Gramm',
          fr: 'Or, IVe siècle av. J.-C., 62 grammes',
          it: 'Oro, IV secolo a.C., peso 62 grammi',
          ru: 'Золото, IV век до н. э., вес 62 грамма',
        },
      },
      { drawing: 'golden-wreath-leaf', caption: {} },
      { drawing: 'golden-wreath-case', caption: {} },
    ],
    audio: 'golden-wreath',
    accuracy: 3,
    beacon: 13,
  },
  {
    id: 902,
    code: '902',
    name: {
      gr: 'Το δαχτυλίδι που σφράγιζε',
      en: 'The ring that sealed letters',
      de: 'Der Ring, der Briefe siegelte',
      fr: 'La bague qui scellait les lettres',
      it: 'L’anello che sigillava le lettere',
      ru: 'Перстень-печатка',
    },
    description: {
      3: {
        gr: p(
          'Στο κόκκινο πετράδι είναι χαραγμένο ένα καράβι, μικρότερο από κόκκο ρυζιού. Όταν ο έμπορος πέθανε, η χήρα του συνέχισε να υπογράφει με αυτό επί δεκαεννιά χρόνια. Κανένας πελάτης δεν το κατάλαβε, και τα κέρδη διπλασιάστηκαν.',
        ),
        en: p(
          'A ship smaller than a grain of rice is cut into the red stone. When the merchant died, his widow went on signing with it for nineteen years. No customer noticed, and profits doubled.',
        ),
        de: p(
          'In den roten Stein ist ein Schiff geschnitten, kleiner als ein Reiskorn. Als der Kaufmann starb, siegelte seine Witwe noch neunzehn Jahre lang damit. Kein Kunde merkte es, und der Gewinn verdoppelte sich.',
        ),
        fr: p(
          'Dans la pierre rouge est gravé un navire plus petit qu’un grain de riz. À la mort du marchand, sa veuve continua de signer avec elle pendant dix-neuf ans. Aucun client ne s’en aperçut, et les bénéfices doublèrent.',
        ),
        it: p(
          'Nella pietra rossa è incisa una nave più piccola di un chicco di riso. Morto il mercante, la vedova continuò a firmare con l’anello per diciannove anni. Nessun cliente se ne accorse, e i guadagni raddoppiarono.',
        ),
        ru: p(
          'На красном камне вырезан корабль меньше рисового зёрнышка. Когда купец умер, вдова ещё девятнадцать лет скрепляла письма его печатью. Никто из покупателей не заметил, а прибыль удвоилась.',
        ),
      },
    },
    ...standsOn(upperFloor, 29, 33),
    room: 9,
    photos: [{ drawing: 'seal-ring', caption: {} }],
    accuracy: 2,
    beacon: 13,
  },
  {
    id: 903,
    code: '903',
    name: {
      gr: 'Το περιδέραιο των επτά λιμανιών',
      en: 'The necklace of seven harbours',
      de: 'Die Kette der sieben Häfen',
      fr: 'Le collier des sept ports',
      it: 'La collana dei sette porti',
      ru: 'Ожерелье семи гаваней',
    },
    description: {
      3: {
        gr: p(
          'Κεχριμπάρι από τη Βαλτική, κοράλλι από τη Σαρδηνία, λάπις λάζουλι από το Αφγανιστάν, γυαλί από τη Σιδώνα. Η γυναίκα που το φορούσε δεν ταξίδεψε ποτέ. Κάθε φορά που ο γιος της έπιανε λιμάνι, της έστελνε μια χάντρα. Το κούμπωμα είναι δικό της, από τη Θεσσαλονίκη.',
        ),
        en: p(
          'Amber from the Baltic, coral from Sardinia, lapis lazuli from Afghanistan, glass from Sidon. The woman who wore it never travelled. Each time her son reached a port, he sent her a bead. The clasp is her own, from Thessaloniki.',
        ),
        de: p(
          'Bernstein von der Ostsee, Koralle aus Sardinien, Lapislazuli aus Afghanistan, Glas aus Sidon. Die Frau, die sie trug, ist nie gereist. Aus jedem Hafen schickte ihr der Sohn eine Perle. Der Verschluss ist von ihr selbst, aus Thessaloniki.',
        ),
        fr: p(
          'Ambre de la Baltique, corail de Sardaigne, lapis-lazuli d’Afghanistan, verre de Sidon. Celle qui le portait n’a jamais voyagé. De chaque port, son fils lui envoyait une perle. Le fermoir est à elle, de Thessalonique.',
        ),
        it: p(
          'Ambra del Baltico, corallo di Sardegna, lapislazzuli dell’Afghanistan, vetro di Sidone. La donna che la portava non viaggiò mai. Da ogni porto il figlio le mandava una perla. Il fermaglio è suo, di Salonicco.',
        ),
        ru: p(
          'Янтарь с Балтики, коралл с Сардинии, лазурит из Афганистана, стекло из Сидона. Хозяйка ожерелья никогда не путешествовала. Из каждого порта сын присылал ей по бусине. А застёжка её собственная, из Салоник.',
        ),
      },
    },
    ...standsOn(upperFloor, 37, 32),
    room: 9,
    photos: [{ drawing: 'harbour-necklace', caption: {} }],
    audio: 'harbour-necklace',
    accuracy: 2,
    beacon: 13,
  },
]
