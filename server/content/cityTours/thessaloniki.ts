/*
 * Builds a walk through Thessaloniki, from the quay to the upper town, with its texts in six
 * languages and, at some stops, a second text for another age. The stops come first and the tour
 * is made from them: whole in its content, and as ids in the order of the walk. The declarations
 * can't be swapped, because map runs while the module loads, and reading a const before its
 * declaration throws. The texts stand in single quotes, so the apostrophes inside them are curly;
 * a straight one would end the string.
 */
import { p } from '../html.ts'
import type { SampleCityTour, SampleExhibit } from '../types.ts'

/**
 * Descriptions are keyed by age, then by language. Key 3 is present at each stop, key 1 only at
 * 2001, 2004 and 2007, so a lookup for 1 finds nothing at the other five. Although 1 is written
 * after 3, JavaScript lists integer keys in ascending order, so a loop over a description meets 1
 * first. Greek stands under gr, not under the ISO 639-1 code el. The ends of the walk are fixed by
 * the texts: 2001 announces the climb, and 2008 recalls the ring on the quay as the place where
 * the visitor began.
 */
const stops: SampleExhibit[] = [
  {
    id: 2001,
    code: '1',
    name: {
      gr: 'Ο κρίκος στην προβλήτα',
      en: 'The ring on the quay',
      de: 'Der Ring am Kai',
      fr: 'L’anneau du quai',
      it: 'L’anello del molo',
      ru: 'Кольцо на причале',
    },
    description: {
      3: {
        gr: p(
          'Σκύψτε: ο σιδερένιος κρίκος έχει φαγωθεί από τη μία πλευρά, όσο ένας αντίχειρας. Τόσο έτριψαν τα σχοινιά μέσα σε εκατό χρόνια. Εδώ έδενε το καράβι της Καβάλας κάθε Δευτέρα, και η μισή πόλη κατέβαινε για να δει ποιος γύρισε.',
          'Από εδώ ανεβαίνουμε. Ως το τέλος της διαδρομής θα έχετε 110 μέτρα υψόμετρο και ολόκληρο τον κόλπο στα πόδια σας.',
        ),
        en: p(
          'Bend down: on one side the iron ring is worn away by the width of a thumb. That is what a hundred years of rope can do. The boat from Kavala tied up here every Monday, and half the town came down to see who was back.',
          'From here we climb. By the end of the walk you will be 110 metres higher, with the whole gulf at your feet.',
        ),
        de: p(
          'Bücken Sie sich: Auf einer Seite ist der Eisenring um eine Daumenbreite abgeschliffen. Das schaffen Taue in hundert Jahren. Jeden Montag machte hier das Schiff aus Kavala fest, und die halbe Stadt kam herunter, um zu sehen, wer zurück war.',
          'Ab hier geht es bergauf. Am Ende stehen Sie 110 Meter höher, die ganze Bucht zu Füßen.',
        ),
        fr: p(
          'Penchez-vous : d’un côté, l’anneau de fer est usé de la largeur d’un pouce. Voilà ce que font cent ans de cordages. Le bateau de Kavala s’amarrait ici tous les lundis, et la moitié de la ville descendait voir qui rentrait.',
          'À partir d’ici, on monte. Au bout du chemin, vous serez 110 mètres plus haut, tout le golfe à vos pieds.',
        ),
        it: p(
          'Chinatevi: da un lato l’anello di ferro è consumato di un pollice. È il lavoro di cent’anni di corde. Il battello di Kavala attraccava qui ogni lunedì, e mezza città scendeva a vedere chi era tornato.',
          'Da qui si sale. Alla fine del percorso sarete 110 metri più in alto, con tutto il golfo ai vostri piedi.',
        ),
        ru: p(
          'Наклонитесь: с одной стороны железное кольцо стёрто на толщину большого пальца. Вот что делают канаты за сто лет. По понедельникам здесь швартовался пароход из Кавалы, и полгорода спускалось посмотреть, кто вернулся.',
          'Отсюда начинается подъём. В конце пути вы окажетесь на 110 метров выше, и весь залив будет у ваших ног.',
        ),
      },
      1: {
        gr: p(
          'Βάλε το δάχτυλό σου εκεί όπου το σίδερο είναι λεπτό. Το έφαγαν τα σχοινιά, λίγο λίγο, σαν γλειφιτζούρι!',
        ),
        en: p('Put your finger where the iron is thin. Ropes wore it away, bit by bit, like a lollipop!'),
        de: p(
          'Leg deinen Finger an die dünne Stelle. Die Taue haben das Eisen weggeschleckt, wie einen Lutscher!',
        ),
        fr: p(
          'Pose ton doigt là où le fer est mince. Les cordes l’ont grignoté petit à petit, comme une sucette !',
        ),
        it: p(
          'Metti il dito dove il ferro è sottile. Le corde lo hanno consumato piano piano, come un lecca-lecca!',
        ),
        ru: p('Приложи палец туда, где железо тонкое. Канаты слизывали его понемножку, как леденец!'),
      },
    },
    place: { latitude: 40.63398, longitude: 22.93432 },
    photos: [{ drawing: 'quay-ring', caption: {} }],
    audio: 'stop-quay-ring',
    accuracy: 20,
  },
  {
    id: 2002,
    code: '2',
    name: {
      gr: 'Η αποθήκη του τελωνείου',
      en: 'The customs warehouse',
      de: 'Der Zollspeicher',
      fr: 'L’entrepôt des douanes',
      it: 'Il magazzino della dogana',
      ru: 'Таможенный склад',
    },
    description: {
      3: {
        gr: p(
          'Επτά τόξα, και κάτω από το καθένα μια ζυγαριά. Οι έμποροι έλεγαν ότι η τρίτη ήταν η πιο ευγενική. Σήμερα εδώ μέσα βρίσκεται το Μουσείο των Θαλάσσιων Δρόμων· η τρίτη ζυγαριά είναι στην αίθουσα 5.',
        ),
        en: p(
          'Seven arches, and under each a pair of scales. Merchants said that the third was the kindest. Today the Museum of the Sea Roads is inside; the third scales are in room 5.',
        ),
        de: p(
          'Sieben Bögen und unter jedem eine Waage. Die dritte, sagten die Händler, war die freundlichste. Heute ist hier das Museum der Seewege; die dritte Waage steht in Raum 5.',
        ),
        fr: p(
          'Sept arches et, sous chacune, une balance. La troisième, disaient les marchands, était la plus aimable. Le Musée des Routes de la mer occupe aujourd’hui les lieux ; la troisième balance est en salle 5.',
        ),
        it: p(
          'Sette archi e, sotto ciascuno, una bilancia. La terza, dicevano i mercanti, era la più gentile. Oggi qui c’è il Museo delle Vie del Mare; la terza bilancia è nella sala 5.',
        ),
        ru: p(
          'Семь арок, и под каждой стояли весы. Купцы говорили, что третьи самые добрые. Сейчас здесь Музей морских путей, а третьи весы стоят в зале 5.',
        ),
      },
    },
    place: { latitude: 40.63497, longitude: 22.93058 },
    photos: [{ drawing: 'sea-roads', caption: {} }],
    accuracy: 25,
    linkedMuseum: 1,
  },
  {
    id: 2003,
    code: '3',
    name: {
      gr: 'Το σοκάκι των λαδάδων',
      en: 'Oil Sellers’ Lane',
      de: 'Die Gasse der Ölhändler',
      fr: 'La ruelle des marchands d’huile',
      it: 'Il vicolo degli oliandoli',
      ru: 'Переулок торговцев маслом',
    },
    description: {
      3: {
        gr: p(
          'Το καλοκαίρι, όταν ζεσταίνεται το πλακόστρωτο, μυρίζει ακόμη λάδι. Τα βαρέλια κυλούσαν στο αυλάκι που βλέπετε στη μέση του δρόμου. Τον χειμώνα του 1906 κύλησε ένα μόνο του ως τη θάλασσα και η πόλη τηγάνιζε δωρεάν μια εβδομάδα.',
        ),
        en: p(
          'In summer, when the paving warms up, it still smells of oil. Barrels rolled down the groove in the middle of the lane. In the winter of 1906 one of them rolled all the way to the sea by itself, and the town fried for nothing for a week.',
        ),
        de: p(
          'Im Sommer, wenn das Pflaster warm wird, riecht es noch immer nach Öl. In der Rinne mitten in der Gasse rollten die Fässer. Im Winter 1906 rollte eines ganz allein bis ans Meer, und die Stadt briet eine Woche lang umsonst.',
        ),
        fr: p(
          'L’été, quand les pavés chauffent, cela sent encore l’huile. Les barils roulaient dans la rigole au milieu de la ruelle. À l’hiver 1906, l’un d’eux roula tout seul jusqu’à la mer, et la ville fit sa friture gratis pendant une semaine.',
        ),
        it: p(
          'D’estate, quando il selciato si scalda, sa ancora d’olio. I barili rotolavano nel solco in mezzo al vicolo. Nell’inverno del 1906 uno rotolò da solo fino al mare, e per una settimana la città frisse gratis.',
        ),
        ru: p(
          'Летом, когда мостовая нагревается, здесь до сих пор пахнет маслом. Бочки катили по жёлобу посреди переулка. Зимой 1906 года одна укатилась сама до самого моря, и город неделю жарил рыбу даром.',
        ),
      },
    },
    place: { latitude: 40.63555, longitude: 22.9382 },
    photos: [{ drawing: 'oil-lane', caption: {} }],
    accuracy: 15,
  },
  {
    id: 2004,
    code: '4',
    name: {
      gr: 'Η στοά που βρέχει μέσα',
      en: 'The arcade where it rains inside',
      de: 'Die Passage, in der es regnet',
      fr: 'Le passage où il pleut',
      it: 'La galleria dove piove',
      ru: 'Пассаж, где идёт дождь',
    },
    description: {
      3: {
        gr: p(
          'Ο αρχιτέκτονας ξέχασε τα λούκια. Όταν βρέχει, τρεις λεπτές κουρτίνες νερού πέφτουν ακριβώς ανάμεσα στα μαγαζιά, και κανείς δεν τις διόρθωσε ποτέ: οι ομπρελάδες πλήρωναν το μισό νοίκι της στοάς.',
        ),
        en: p(
          'The architect forgot the gutters. In wet weather three thin curtains of water fall exactly between the shops, and nobody ever mended them: the umbrella makers paid half the rent of the arcade.',
        ),
        de: p(
          'Der Architekt vergaß die Regenrinnen. Bei Regen fallen drei dünne Vorhänge aus Wasser genau zwischen die Läden. Repariert hat sie nie jemand: Die Schirmmacher zahlten die halbe Miete der Passage.',
        ),
        fr: p(
          'L’architecte oublia les gouttières. Par temps de pluie, trois minces rideaux d’eau tombent juste entre les boutiques. Personne ne les a jamais réparés : les marchands de parapluies payaient la moitié du loyer.',
        ),
        it: p(
          'L’architetto dimenticò le grondaie. Quando piove, tre sottili tende d’acqua cadono proprio fra i negozi. Nessuno le ha mai riparate: gli ombrellai pagavano metà dell’affitto.',
        ),
        ru: p(
          'Архитектор забыл о водостоках. В дождь три тонкие завесы воды падают точно между лавками, и никто их не чинил: мастера зонтов платили половину аренды всего пассажа.',
        ),
      },
      1: {
        gr: p(
          'Εδώ μέσα βρέχει! Αν σήμερα έχει ήλιο, ψάξε στο πάτωμα τις τρεις γραμμές που έσκαψαν οι σταγόνες.',
        ),
        en: p(
          'It rains indoors here! If it’s sunny today, look for the three lines that the drops have dug into the floor.',
        ),
        de: p(
          'Hier regnet es drinnen! Scheint heute die Sonne? Dann such am Boden die drei Linien, die die Tropfen gegraben haben.',
        ),
        fr: p(
          'Ici, il pleut dedans ! S’il fait beau aujourd’hui, cherche par terre les trois lignes creusées par les gouttes.',
        ),
        it: p('Qui piove dentro! Se oggi c’è il sole, cerca per terra le tre linee scavate dalle gocce.'),
        ru: p(
          'Здесь дождь идёт внутри! Если сегодня солнечно, найди на полу три дорожки, которые проточили капли.',
        ),
      },
    },
    place: { latitude: 40.63487, longitude: 22.94058 },
    photos: [{ drawing: 'rainy-arcade', caption: {} }],
    accuracy: 15,
  },
  {
    id: 2005,
    code: '5',
    name: {
      gr: 'Η φωνή του κουλουρά',
      en: 'The sesame-ring seller’s call',
      de: 'Der Ruf des Sesamkringelverkäufers',
      fr: 'Le cri du marchand de koulouria',
      it: 'Il richiamo del venditore di ciambelle',
      ru: 'Голос продавца бубликов',
    },
    description: {
      3: {
        gr: p(
          'Το σημάδι στον χάρτη είναι μόνο μια εικασία. Ο κυρ Σταύρος αλλάζει γωνιά κάθε πρωί και τον βρίσκει κανείς μόνο με το αυτί: τρεις νότες, η τελευταία ψηλά. Αν τον ακούσετε, ακολουθήστε τον. Η διαδρομή μπορεί να περιμένει.',
        ),
        en: p(
          'The pin on the map is only a guess. Stavros chooses a new corner every morning, and only your ears will find it: three notes, the last one high. If you hear him, follow. The walk can wait.',
        ),
        de: p(
          'Die Nadel auf der Karte ist nur geraten. Stavros sucht sich jeden Morgen eine neue Ecke, und nur die Ohren finden sie: drei Töne, der letzte hoch. Wenn Sie ihn hören, gehen Sie ihm nach. Der Rundgang kann warten.',
        ),
        fr: p(
          'Le repère sur la carte n’est qu’une supposition. Stavros change de coin tous les matins, et seule l’oreille le trouve : trois notes, la dernière en haut. Si vous l’entendez, suivez-le. La promenade peut attendre.',
        ),
        it: p(
          'Il segnaposto sulla mappa è solo un’ipotesi. Stavros cambia angolo ogni mattina e si trova solo a orecchio: tre note, l’ultima alta. Se lo sentite, seguitelo. La passeggiata può aspettare.',
        ),
        ru: p(
          'Метка на карте стоит наугад. Ставрос каждое утро выбирает новый угол, и найти его можно только на слух: три ноты, последняя высокая. Услышите, идите за ним. Прогулка подождёт.',
        ),
      },
    },
    place: { latitude: 40.63641, longitude: 22.94179 },
    photos: [{ drawing: 'sesame-rings', caption: {} }],
    audio: 'stop-sesame-rings',
    accuracy: 10,
  },
  {
    id: 2006,
    code: '6',
    name: {
      gr: 'Η βρύση των τριών αδελφών',
      en: 'The fountain of the three sisters',
      de: 'Der Brunnen der drei Schwestern',
      fr: 'La fontaine des trois sœurs',
      it: 'La fontana delle tre sorelle',
      ru: 'Фонтан трёх сестёр',
    },
    description: {
      3: {
        gr: p(
          'Τρεις αδελφές μάλωναν για το ποια θα φέρει νερό. Ο πατέρας τους έχτισε μια βρύση με τρία στόμια, ένα για την καθεμιά. Το μεσαίο τρέχει πιο δυνατά: ήταν της μικρότερης.',
        ),
        en: p(
          'Three sisters quarrelled over who should fetch the water. Their father built a fountain with three spouts, one for each. The middle one runs strongest: it belonged to the youngest.',
        ),
        de: p(
          'Drei Schwestern stritten, wer Wasser holen sollte. Da baute der Vater einen Brunnen mit drei Rohren, eines für jede. Das mittlere läuft am stärksten: Es gehörte der Jüngsten.',
        ),
        fr: p(
          'Trois sœurs se disputaient la corvée d’eau. Leur père bâtit une fontaine à trois becs, un pour chacune. Celui du milieu coule le plus fort : c’était celui de la benjamine.',
        ),
        it: p(
          'Tre sorelle litigavano su chi dovesse andare per acqua. Il padre costruì una fontana con tre bocche, una per ciascuna. Quella di mezzo butta più forte: era della più piccola.',
        ),
        ru: p(
          'Три сестры спорили, кому идти за водой. Тогда отец построил фонтан с тремя струями, каждой по одной. Средняя бьёт сильнее всех: она принадлежала младшей.',
        ),
      },
    },
    place: { latitude: 40.63712, longitude: 22.94402 },
    photos: [{ drawing: 'three-spouts', caption: {} }],
    accuracy: 15,
  },
  {
    id: 2007,
    code: '7',
    name: {
      gr: 'Τα εκατόν δεκαεννέα σκαλιά',
      en: 'The hundred and nineteen steps',
      de: 'Die hundertneunzehn Stufen',
      fr: 'Les cent dix-neuf marches',
      it: 'I centodiciannove gradini',
      ru: 'Сто девятнадцать ступеней',
    },
    description: {
      3: {
        gr: p(
          'Μετρήστε τα: όλοι βρίσκουν άλλον αριθμό. Οι γείτονες αφήνουν στα πλατύσκαλα καρέκλες για τους ξένους, με την παράκληση να τις ξαναβάλετε στη σκιά. Στο ογδοηκοστό σκαλί, γυρίστε πίσω σας.',
        ),
        en: p(
          'Count them: everyone gets a different number. The neighbours leave chairs on the landings for strangers and only ask that you put them back in the shade. On the eightieth step, turn round.',
        ),
        de: p(
          'Zählen Sie nach: Jeder kommt auf eine andere Zahl. Auf den Absätzen stellen die Nachbarn Stühle für Fremde hin und bitten nur darum, sie wieder in den Schatten zu rücken. Drehen Sie sich auf der achtzigsten Stufe um.',
        ),
        fr: p(
          'Comptez-les : chacun trouve un autre nombre. Sur les paliers, les voisins laissent des chaises aux inconnus, à charge pour eux de les remettre à l’ombre. À la quatre-vingtième marche, retournez-vous.',
        ),
        it: p(
          'Contateli: a ognuno viene un numero diverso. Sui pianerottoli i vicini lasciano sedie per i forestieri, con la preghiera di rimetterle all’ombra. All’ottantesimo gradino, voltatevi.',
        ),
        ru: p(
          'Сосчитайте: у каждого выходит своё число. На площадках соседи оставляют стулья для незнакомцев и просят только вернуть их в тень. На восьмидесятой ступени обернитесь.',
        ),
      },
      1: {
        gr: p('Ανέβα και μέτρα δυνατά! Βρήκες 119; Αν όχι, μην ανησυχείς. Κανείς δεν συμφωνεί.'),
        en: p('Climb and count out loud! Did you get 119? If not, don’t worry. Nobody agrees.'),
        de: p(
          'Steig hinauf und zähl laut mit! 119? Wenn nicht, macht das nichts. Hier ist sich keiner einig.',
        ),
        fr: p('Monte en comptant tout haut ! 119 ? Sinon, pas grave : ici, personne n’est d’accord.'),
        it: p('Sali e conta ad alta voce! Sono 119? Se no, non fa niente: qui nessuno è d’accordo.'),
        ru: p(
          'Поднимайся и считай вслух! Получилось 119? Если нет, не беда: тут никто не может договориться.',
        ),
      },
    },
    place: { latitude: 40.63985, longitude: 22.95012 },
    photos: [{ drawing: 'long-stairs', caption: {} }],
    accuracy: 20,
  },
  {
    id: 2008,
    code: '8',
    name: {
      gr: 'Ένα φανάρι για τον δρόμο του γυρισμού',
      en: 'A lantern for the way back',
      de: 'Eine Laterne für den Rückweg',
      fr: 'Une lanterne pour le retour',
      it: 'Una lanterna per il ritorno',
      ru: 'Фонарь на обратную дорогу',
    },
    description: {
      3: {
        gr: p(
          'Το ροζ σπίτι με τα φωτισμένα παράθυρα είναι το Σπίτι των Φαναριών. Όποιος έφτανε ως εδώ νύχτα έπαιρνε ένα φανάρι δανεικό και το κρεμούσε το πρωί στον κρίκο της προβλήτας, εκεί όπου ξεκινήσατε.',
        ),
        en: p(
          'The pink house with the bright windows is the Lantern House. Whoever came up here at night was lent a lantern, and in the morning hung it on the ring on the quay, where you began.',
        ),
        de: p(
          'Das rosa Haus mit den hellen Fenstern ist das Laternenhaus. Wer nachts hier oben ankam, bekam eine Laterne geliehen und hängte sie am Morgen an den Ring am Kai, dort, wo Sie losgegangen sind.',
        ),
        fr: p(
          'La maison rose aux fenêtres éclairées est la Maison des lanternes. À qui montait jusqu’ici de nuit, on prêtait une lanterne ; au matin, il l’accrochait à l’anneau du quai, là d’où vous êtes partis.',
        ),
        it: p(
          'La casa rosa con le finestre accese è la Casa delle Lanterne. A chi arrivava quassù di notte prestavano una lanterna; al mattino la si appendeva all’anello del molo, dove siete partiti voi.',
        ),
        ru: p(
          'Розовый дом со светлыми окнами и есть Дом фонарей. Тому, кто поднимался сюда ночью, давали фонарь взаймы, а утром его вешали на кольцо у причала, там, откуда вы начали путь.',
        ),
      },
    },
    place: { latitude: 40.64135, longitude: 22.95348 },
    photos: [{ drawing: 'lantern-house', caption: {} }],
    accuracy: 20,
    linkedMuseum: 2,
  },
]

/**
 * The id clash shows within this very tour: linkedMuseum 2 at stop 2008 means the museum with that
 * id, not this walk. map turns the stops into the ids 2001 to 2008, so a new stop joins the list
 * by itself, but the descriptions that promise eight stops have to be edited in six languages. The
 * latitude, longitude and photo are typed copies from stop 2001 and must be changed along with it.
 * The languages and ages have to match the keys used in the stops; 1 is listed although only three
 * stops have a text for it.
 */
export const fromTheQuay: SampleCityTour = {
  // A museum has this id too: the app must keep the two apart.
  id: 2,
  code: 'SKG',
  name: {
    gr: 'Από την προβλήτα στην Άνω Πόλη',
    en: 'From the quay to the upper town',
    de: 'Vom Kai in die Oberstadt',
    fr: 'Du quai à la ville haute',
    it: 'Dal molo alla città alta',
    ru: 'От причала к Верхнему городу',
  },
  description: {
    gr: p(
      'Τρία χιλιόμετρα, οκτώ στάσεις και καμία βιασύνη: ένας περίπατος στη Θεσσαλονίκη των σχοινιών, των λαδιών και των σκαλιών. Φορέστε καλά παπούτσια και αφήστε χώρο για ένα κουλούρι.',
    ),
    en: p(
      'Three kilometres, eight stops and no hurry: a walk through the Thessaloniki of ropes, oil and stairs. Wear good shoes and leave room for a sesame ring.',
    ),
    de: p(
      'Drei Kilometer, acht Stationen und keine Eile: ein Spaziergang durch das Thessaloniki der Taue, des Öls und der Treppen. Ziehen Sie gute Schuhe an und lassen Sie Platz für einen Sesamkringel.',
    ),
    fr: p(
      'Trois kilomètres, huit étapes et rien qui presse : une promenade dans la Thessalonique des cordages, de l’huile et des escaliers. Mettez de bonnes chaussures et gardez une place pour un koulouri.',
    ),
    it: p(
      'Tre chilometri, otto tappe e nessuna fretta: una passeggiata nella Salonicco delle corde, dell’olio e delle scale. Mettete scarpe comode e lasciate posto per una ciambella al sesamo.',
    ),
    ru: p(
      'Три километра, восемь остановок и никакой спешки: прогулка по Салоникам канатов, масла и лестниц. Наденьте удобную обувь и оставьте место для бублика с кунжутом.',
    ),
  },
  estimatedTime: 120,
  rating: 4.5,
  countOfRatings: 73,
  exhibits: stops.map(stop => stop.id),
  audio: 'tour-from-the-quay',
  latitude: 40.63398,
  longitude: 22.93432,
  city: 'Thessaloniki',
  country: 'Greece',
  author: 'Friends of the Upper Town',
  photo: 'quay-ring',
  languages: ['gr', 'en', 'de', 'fr', 'it', 'ru'],
  ages: [1, 3],
  subTours: [],
  content: { floorPlans: [], rooms: [], exhibits: stops, tours: [], beacons: [] },
}
