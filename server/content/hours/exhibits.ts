/*
 * Holds the nine exhibits of the clock museum as plain data, built once when the module loads. The
 * texts pass through p, which wraps them in paragraphs and keeps French punctuation from starting
 * a line. The positions pass through standsOn, which takes the shared floor plan and a point on
 * it, and the result is spread into the exhibit. The museum's index takes the finished array, and
 * its tours refer to the exhibits by id, so an id changed here must be changed there too.
 */
import { standsOn } from '../building.ts'
import { p } from '../html.ts'
import type { SampleExhibit } from '../types.ts'
import { hoursFloor } from './building.ts'

/**
 * The room is written by hand beside the position, so moving an exhibit may mean changing both.
 * The point 3, 18.5 lies in plan room 1 (x 0 to 9, y 12 to 21) and goes with room id 101; 11.5,
 * 18.5 lies in plan room 3 and goes with 103. Texts reach the HTML unescaped: that lets strong and
 * em work, but a literal ampersand or less-than sign must be written as an entity. An empty
 * caption object stands for a photo without a caption, and audio is left out where an exhibit has
 * none.
 */
export const exhibits: SampleExhibit[] = [
  {
    id: 1001,
    code: '1',
    name: {
      gr: 'Το ρολόι του πύργου με τον έναν δείκτη',
      de: 'Die Turmuhr mit nur einem Zeiger',
      fr: 'L’horloge de clocher à une seule aiguille',
      it: 'L’orologio da torre con una sola lancetta',
    },
    description: {
      3: {
        gr: p(
          'Ως το 1740 κανείς στη γειτονιά δεν χρειαζόταν λεπτά. Ο μοναδικός δείκτης έδειχνε την ώρα, και όποιος αργούσε ένα τέταρτο δεν αργούσε καθόλου.',
          'Όταν το δημοτικό συμβούλιο ζήτησε δεύτερο δείκτη, ο ρολογάς Μάτις Κλοπ αρνήθηκε: «Θα σας κάνει μόνο να τρέχετε». Ο δείκτης δεν τοποθετήθηκε ποτέ. Κρέμεται στον τοίχο αριστερά σας.',
        ),
        de: p(
          'Bis 1740 brauchte in diesem Viertel niemand Minuten. Der eine Zeiger wies die Stunde, und wer eine Viertelstunde zu spät kam, kam nicht zu spät.',
          'Als der Rat einen zweiten Zeiger verlangte, weigerte sich der Uhrmacher Matthis Klopp: „Der macht euch nur Beine.“ Eingebaut wurde er nie. Er hängt links von Ihnen an der Wand.',
        ),
        fr: p(
          'Jusqu’en 1740, personne dans ce quartier n’avait besoin des minutes. L’unique aiguille montrait l’heure, et qui avait un quart d’heure de retard n’était pas en retard.',
          'Quand le conseil réclama une seconde aiguille, l’horloger Matthis Klopp refusa : « Elle ne servira qu’à vous faire courir. » Elle ne fut jamais posée. Elle est accrochée au mur, à votre gauche.',
        ),
        it: p(
          'Fino al 1740 nel quartiere nessuno aveva bisogno dei minuti. L’unica lancetta segnava l’ora, e chi tardava di un quarto non era in ritardo.',
          'Quando il consiglio chiese una seconda lancetta, l’orologiaio Matthis Klopp rifiutò: «Servirà solo a farvi correre». Non fu mai montata. È appesa al muro, alla vostra sinistra.',
        ),
      },
    },
    ...standsOn(hoursFloor, 3, 18.5),
    room: 101,
    photos: [
      {
        drawing: 'tower-clock',
        caption: {
          gr: 'Σίδερο και δρυς, διάμετρος 140 εκ.',
          de: 'Eisen und Eiche, Durchmesser 140 cm',
          fr: 'Fer et chêne, diamètre 140 cm',
          it: 'Ferro e quercia, diametro 140 cm',
        },
      },
      { drawing: 'tower-clock-wheels', caption: {} },
    ],
    audio: 'tower-clock',
    accuracy: 3,
  },
  {
    id: 1002,
    code: '2',
    name: {
      gr: 'Το κερί με τα καρφιά',
      de: 'Die Kerze mit den Nägeln',
      fr: 'La bougie aux clous',
      it: 'La candela con i chiodi',
    },
    description: {
      3: {
        gr: p(
          'Κάθε ώρα έλιωνε ένα δάχτυλο κερί και ένα καρφί έπεφτε στο μπρούντζινο πιατάκι. Με τέτοιο ξυπνητήρι σηκώνονταν οι φουρνάρηδες. Το τρίτο καρφί, το στραβό, είναι καινούργιο: το παλιό το πήρε για γούρι ένας μαθητευόμενος.',
        ),
        de: p(
          'Jede Stunde schmolz ein Fingerbreit Wachs, und ein Nagel fiel in die Messingschale. So wurden Bäcker geweckt. Der dritte, krumme Nagel ist neu: Den alten nahm ein Lehrling als Glücksbringer mit.',
        ),
        fr: p(
          'Chaque heure, un doigt de cire fondait et un clou tombait dans la coupelle de laiton. Voilà comment on réveillait les boulangers. Le troisième clou, le tordu, est neuf : un apprenti a emporté l’ancien comme porte-bonheur.',
        ),
        it: p(
          'Ogni ora si scioglieva un dito di cera e un chiodo cadeva nel piattino d’ottone. Così si svegliavano i fornai. Il terzo chiodo, quello storto, è nuovo: il vecchio se lo portò via un apprendista come portafortuna.',
        ),
      },
    },
    ...standsOn(hoursFloor, 7, 14),
    room: 101,
    photos: [{ drawing: 'nail-candle', caption: {} }],
    audio: 'nail-candle',
    accuracy: 2,
  },
  {
    id: 1003,
    code: '3',
    name: {
      gr: 'Το ηλιακό ρολόι του ταχυδρόμου',
      de: 'Die Taschensonnenuhr des Boten',
      fr: 'Le cadran solaire du messager',
      it: 'La meridiana tascabile del corriere',
    },
    description: {
      3: {
        gr: p(
          'Δεν είναι μεγαλύτερο από παξιμάδι και έχει πυξίδα, γιατί ένα ηλιακό ρολόι που δεν ξέρει πού είναι ο βορράς είναι απλώς στολίδι. Στην πίσω πλευρά ο ταχυδρόμος Γιόχεν Πρέβε χάραξε δεκατέσσερις πόλεις, με τη γωνία του ήλιου για την καθεμιά.',
          'Στη βροχή, έγραφε στη γυναίκα του, ρωτούσε τους κοκόρους.',
        ),
        de: p(
          'Sie ist nicht größer als ein Zwieback und hat einen Kompass, denn eine Sonnenuhr, die Norden nicht kennt, ist nur ein Schmuckstück. Auf die Rückseite ritzte der Bote Jochen Preve vierzehn Städte und zu jeder den Winkel der Sonne.',
          'Bei Regen, schrieb er seiner Frau, frage er die Hähne.',
        ),
        fr: p(
          'Il n’est pas plus grand qu’un biscuit et possède une boussole, car un cadran solaire qui ignore le nord n’est qu’un bijou. Au dos, le messager Jochen Preve a gravé quatorze villes et, pour chacune, l’angle du soleil.',
          'Par temps de pluie, écrivait-il à sa femme, il demandait l’heure aux coqs.',
        ),
        it: p(
          'Non è più grande di un biscotto e ha una bussola, perché una meridiana che non conosce il nord è solo un gioiello. Sul retro il corriere Jochen Preve incise quattordici città e, per ognuna, l’angolo del sole.',
          'Quando pioveva, scriveva alla moglie, chiedeva l’ora ai galli.',
        ),
      },
    },
    ...standsOn(hoursFloor, 2, 9),
    room: 102,
    photos: [{ drawing: 'pocket-sundial', caption: {} }],
    audio: 'pocket-sundial',
    accuracy: 2,
  },
  {
    id: 1004,
    code: '4',
    name: {
      gr: 'Η κλεψύδρα του άμβωνα',
      de: 'Die Sanduhr der Kanzel',
      fr: 'Le sablier de la chaire',
      it: 'La clessidra del pulpito',
    },
    description: {
      3: {
        gr: p(
          'Τέσσερα γυαλιά για ένα κήρυγμα μίας ώρας. Ο πάστορας όφειλε να σταματήσει όταν άδειαζε το τελευταίο. Στο τρίτο η άμμος τρέχει λίγο πιο αργά από όσο θα έπρεπε: κάποιος έβαλε μέσα έναν κόκκο πιπέρι. Ο πάστορας το ήξερε.',
        ),
        de: p(
          'Vier Gläser für eine Stunde Predigt. War das letzte leer, hatte der Pastor zu schweigen. Im dritten läuft der Sand ein wenig langsamer, als er sollte: Jemand hat ein Pfefferkorn hineingetan. Der Pastor wusste davon.',
        ),
        fr: p(
          'Quatre verres pour une heure de sermon. Le dernier vide, le pasteur devait se taire. Dans le troisième, le sable coule un peu moins vite qu’il ne devrait : quelqu’un y a glissé un grain de poivre. Le pasteur était au courant.',
        ),
        it: p(
          'Quattro ampolle per un’ora di predica. Vuota l’ultima, il pastore doveva tacere. Nella terza la sabbia scorre un po’ più lenta del dovuto: qualcuno ci mise un grano di pepe. Il pastore lo sapeva.',
        ),
      },
    },
    ...standsOn(hoursFloor, 6, 6),
    room: 102,
    photos: [
      {
        drawing: 'pulpit-hourglass',
        caption: {
          gr: 'Γυαλί, καρυδιά και άμμος από το Τράβεμουντε',
          de: 'Glas, Nussbaum und Sand aus Travemünde',
          fr: 'Verre, noyer et sable de Travemünde',
          it: 'Vetro, noce e sabbia di Travemünde',
        },
      },
    ],
    audio: 'pulpit-hourglass',
    accuracy: 2,
  },
  {
    id: 1005,
    code: '5',
    name: {
      gr: 'Το νυχτερινό ρολόι',
      de: 'Die Nachtuhr',
      fr: 'L’horloge de nuit',
      it: 'L’orologio notturno',
    },
    description: {
      3: {
        gr: p(
          'Πίσω από τη μεταξωτή πλάκα καίει ένα λυχνάρι και οι αριθμοί φέγγουν μέσα από τρύπες στο σχήμα τους. Η χήρα Αμάλια Ρουστ, που το παρήγγειλε, κοιμόταν άσχημα και ήθελε να ξέρει, χωρίς να σηκωθεί, πόση νύχτα έμενε.',
          '<strong>Το ρολόι δεν κάνει κανέναν ήχο.</strong> Αντί για εκκρεμές έχει ένα σωληνάκι υδράργυρο. Πλησιάστε το αυτί σας στο τζάμι: τίποτα.',
        ),
        de: p(
          'Hinter dem Seidenblatt brennt ein Öllämpchen, und die Ziffern leuchten durch Löcher in ihrer eigenen Form. Die Auftraggeberin, die Witwe Amalia Rust, schlief schlecht und wollte ohne aufzustehen wissen, wie viel Nacht noch übrig war.',
          '<strong>Die Uhr macht kein Geräusch.</strong> Statt eines Pendels hat sie ein Röhrchen mit Quecksilber. Halten Sie das Ohr ans Glas: nichts.',
        ),
        fr: p(
          'Derrière la soie brûle une petite lampe, et les chiffres luisent par des trous qui ont leur forme. Sa commanditaire, la veuve Amalia Rust, dormait mal et voulait savoir sans se lever ce qu’il restait de nuit.',
          '<strong>L’horloge ne fait aucun bruit.</strong> Au lieu d’un balancier, elle a un petit tube de mercure. Approchez l’oreille de la vitre : rien.',
        ),
        it: p(
          'Dietro la seta arde un lumino e le cifre brillano attraverso fori della loro stessa forma. La committente, la vedova Amalia Rust, dormiva male e voleva sapere, senza alzarsi, quanta notte restava.',
          '<strong>L’orologio non fa alcun rumore.</strong> Al posto del pendolo ha un tubicino di mercurio. Avvicinate l’orecchio al vetro: niente.',
        ),
      },
    },
    ...standsOn(hoursFloor, 9, 9.5),
    room: 102,
    photos: [{ drawing: 'night-clock', caption: {} }],
    audio: 'night-clock',
    accuracy: 2,
  },
  {
    id: 1006,
    code: '6',
    name: {
      gr: 'Το ρολόι του κουρέα',
      de: 'Die Uhr des Barbiers',
      fr: 'La montre du barbier',
      it: 'L’orologio del barbiere',
    },
    description: {
      3: {
        gr: p(
          'Πηγαίνει ανάποδα και δείχνει τη σωστή ώρα, αρκεί να το δεις στον καθρέφτη. Ο κουρέας Βένδελ το κρεμούσε πίσω από την πολυθρόνα, για να ξέρουν οι πελάτες την ώρα χωρίς να γυρίσουν το κεφάλι.',
        ),
        de: p(
          'Sie geht rückwärts und zeigt doch die richtige Zeit, wenn man sie im Spiegel betrachtet. Der Barbier Wendel hängte sie hinter den Stuhl, damit die Kunden die Zeit kannten, ohne den Kopf zu drehen.',
        ),
        fr: p(
          'Elle tourne à l’envers et donne pourtant l’heure juste, pourvu qu’on la regarde dans un miroir. Le barbier Wendel l’accrochait derrière le fauteuil : ses clients savaient l’heure sans bouger la tête.',
        ),
        it: p(
          'Va all’indietro eppure segna l’ora giusta, se lo si guarda allo specchio. Il barbiere Wendel lo appendeva dietro la poltrona, così i clienti sapevano l’ora senza girare la testa.',
        ),
      },
    },
    ...standsOn(hoursFloor, 3, 3),
    room: 102,
    photos: [{ drawing: 'barber-watch', caption: {} }],
    audio: 'barber-watch',
    accuracy: 2,
    qrCustom: 'SPIEGEL',
  },
  {
    id: 1007,
    code: '7',
    name: {
      gr: 'Ο κουρασμένος φύλακας',
      de: 'Der müde Türmer',
      fr: 'Le guetteur fatigué',
      it: 'Il guardiano stanco',
    },
    description: {
      3: {
        gr: p(
          'Κάθε ώρα ο ξύλινος φύλακας σηκώνει το κέρας του. Στις μία φυσά μία φορά, στις δύο δύο. Ως τις δώδεκα έχει κουραστεί τόσο, που πριν από το τελευταίο φύσημα σταματά για τρία δευτερόλεπτα και χασμουριέται.',
          'Επί έναν αιώνα το νόμιζαν βλάβη. Το 1911 ένας ρολογάς αποσυναρμολόγησε τον μηχανισμό και βρήκε ένα γρανάζι που υπάρχει μόνο για το χασμουρητό.',
        ),
        de: p(
          'Jede Stunde hebt der hölzerne Türmer sein Horn. Um eins bläst er einmal, um zwei zweimal. Bis zwölf ist er so müde, dass er vor dem letzten Ton drei Sekunden innehält und gähnt.',
          'Hundert Jahre lang hielt man das für einen Fehler. 1911 nahm ein Uhrmacher das Werk auseinander und fand ein Zahnrad, das nur für das Gähnen da ist.',
        ),
        fr: p(
          'À chaque heure, le guetteur de bois lève son cor. À une heure il souffle une fois, à deux heures deux fois. À midi il est si las qu’avant la dernière note il s’arrête trois secondes et bâille.',
          'Pendant un siècle, on crut à un défaut. En 1911, un horloger démonta le mécanisme et y trouva une roue qui ne sert qu’au bâillement.',
        ),
        it: p(
          'A ogni ora il guardiano di legno alza il corno. All’una soffia una volta, alle due due volte. Alle dodici è così stanco che prima dell’ultima nota si ferma tre secondi e sbadiglia.',
          'Per un secolo lo si credette un guasto. Nel 1911 un orologiaio smontò il meccanismo e trovò una ruota dentata che serve solo allo sbadiglio.',
        ),
      },
    },
    ...standsOn(hoursFloor, 11.5, 9),
    room: 102,
    photos: [{ drawing: 'tired-watchman', caption: {} }],
    audio: 'tired-watchman',
    accuracy: 2,
  },
  {
    id: 1008,
    code: '8',
    name: {
      gr: 'Το χρονόμετρο «Υπομονή»',
      de: 'Das Schiffschronometer „Geduld“',
      fr: 'Le chronomètre de marine « Patience »',
      it: 'Il cronometro marino «Pazienza»',
    },
    description: {
      3: {
        gr: p(
          'Έκανε τέσσερις φορές τον γύρο του κόσμου και έχασε συνολικά έντεκα δευτερόλεπτα. Η θήκη του κρέμεται σε δύο δακτυλίους, ώστε το ρολόι να μένει οριζόντιο όσο κι αν γέρνει το πλοίο.',
          'Στο <em>Μουσείο των Θαλάσσιων Δρόμων</em> στη Θεσσαλονίκη φυλάσσεται ο οκτάντας του ίδιου καραβιού.',
        ),
        de: p(
          'Viermal fuhr es um die Welt und ging am Ende elf Sekunden nach. Das Gehäuse hängt in zwei Ringen, damit die Uhr waagerecht bleibt, wie sehr das Schiff auch rollt.',
          'Der Oktant desselben Schiffes liegt im <em>Museum der Seewege</em> in Thessaloniki.',
        ),
        fr: p(
          'Il fit quatre fois le tour du monde et perdit en tout onze secondes. Son boîtier est suspendu à deux anneaux : la montre reste à plat, quel que soit le roulis.',
          'L’octant du même navire est conservé au <em>Musée des Routes de la mer</em>, à Thessalonique.',
        ),
        it: p(
          'Fece quattro volte il giro del mondo e perse in tutto undici secondi. La cassa è sospesa a due anelli, così l’orologio resta in piano per quanto la nave rolli.',
          'L’ottante della stessa nave è al <em>Museo delle Vie del Mare</em> di Salonicco.',
        ),
      },
    },
    ...standsOn(hoursFloor, 11.5, 18.5),
    room: 103,
    photos: [{ drawing: 'ship-chronometer', caption: {} }],
    audio: 'ship-chronometer',
    accuracy: 2,
    linkedMuseum: 1,
  },
  {
    id: 1009,
    code: '9',
    name: {
      gr: 'Το σταματημένο ρολόι του σχολείου',
      de: 'Die stehen gebliebene Schuluhr',
      fr: 'L’horloge d’école arrêtée',
      it: 'L’orologio fermo della scuola',
    },
    description: {
      3: {
        gr: p(
          'Σταμάτησε στις έντεκα παρά δέκα, μια Παρασκευή του Ιουνίου. Η δασκάλα απαγόρευσε να το ξανακουρδίσουν. Από τότε, είπε στα παιδιά, είναι πάντα σχεδόν διάλειμμα.',
        ),
        de: p(
          'Sie blieb an einem Freitag im Juni um zehn vor elf stehen. Die Lehrerin verbot, sie wieder aufzuziehen. Seitdem, sagte sie den Kindern, ist immer gleich Pause.',
        ),
        fr: p(
          'Elle s’est arrêtée un vendredi de juin, à onze heures moins dix. L’institutrice défendit de la remonter. Depuis, dit-elle aux enfants, c’est toujours bientôt la récréation.',
        ),
        it: p(
          'Si fermò un venerdì di giugno, alle undici meno dieci. La maestra proibì di ricaricarlo. Da allora, disse ai bambini, è sempre quasi ricreazione.',
        ),
      },
    },
    ...standsOn(hoursFloor, 12, 14),
    room: 103,
    photos: [{ drawing: 'school-clock', caption: {} }],
    accuracy: 2,
  },
]
