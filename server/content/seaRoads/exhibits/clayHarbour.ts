/*
 * Builds the five catalogue entries, 201 to 205, for the pottery in room 2, as plain data with no
 * functions of its own. Each entry is an object literal whose texts pass through p and whose
 * placement comes from spreading the result of standsOn for the ground floor. Both helpers run
 * once, while the module loads, so groundFloor has to be initialised before this array is
 * evaluated; an import cycle through the building module would break that. Importers then share
 * the one array and its objects, so a change made to an entry at run time is visible to all of
 * them.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { groundFloor } from '../building.ts'

/**
 * Description keys 3 and 1 hold separate texts, and key 1 is optional: 202 and 204 have only 3, so
 * readers must cope with its absence. Within a key, the six languages pass p the same number of
 * strings, three each for 201 under 3. Facts such as 26 litres are repeated per language and must
 * be changed together. Room and beacon follow the standsOn spread as literals, so they win over
 * equal keys from it, and new coordinates leave them unchanged: 203 stays at room 2, beacon 4
 * whatever replaces 3 and 34. A photo without a caption still carries an empty object.
 */
export const clayHarbour: SampleExhibit[] = [
  {
    id: 201,
    code: '201',
    name: {
      gr: 'Αμφορέας κρασιού με σφραγίδα δελφίνι',
      en: 'Wine amphora with a dolphin stamp',
      de: 'Weinamphore mit Delfinstempel',
      fr: 'Amphore à vin au timbre du dauphin',
      it: 'Anfora da vino con bollo a delfino',
      ru: 'Винная амфора с клеймом-дельфином',
    },
    description: {
      3: {
        gr: p(
          'Γύρω στο 320 π.Χ. αυτός ο αμφορέας ταξίδεψε από το νησί Αύρα με είκοσι έξι λίτρα κρασί. Το μυτερό του πόδι μοιάζει άβολο, ώσπου να σκεφτεί κανείς το αμπάρι: μπηγμένος στην άμμο και σφηνωμένος ανάμεσα στους γείτονές του, δεν έπεφτε με καμιά φουρτούνα.',
          'Κοιτάξτε από κοντά τη δεξιά λαβή. Όσο ο πηλός ήταν μαλακός, ο κεραμέας Μένων πάτησε πάνω του ένα δελφίνι: ο λόγος του ότι το μέτρο είναι σωστό. Σε έξι λιμάνια οι τελώνες ήξεραν αυτό το δελφίνι και δεν άνοιγαν το πώμα.',
          'Οι δύτες βρήκαν τον αμφορέα ταπωμένο. Το κρασί είχε γίνει διάφανο, πικρό νερό. Ένας από αυτούς το δοκίμασε· δεν το συνιστά.',
        ),
        en: p(
          'Around 320 BC this amphora left the island of Avra with twenty-six litres of wine. The pointed foot looks impractical until you picture the hold: pushed into sand and wedged between its neighbours, the jar could not fall over in any sea.',
          'Look closely at the right handle. While the clay was soft, the potter Menon pressed a dolphin into it, his word that the measure was full. Customs men in six harbours knew that dolphin and left the stopper alone.',
          'Divers found the amphora still sealed. The wine had turned into clear, bitter water. One of them tasted it and does not recommend it.',
        ),
        de: p(
          'Um 320 v. Chr. verließ diese Amphore die Insel Avra mit sechsundzwanzig Litern Wein. Der spitze Fuß wirkt unpraktisch, bis man sich den Laderaum vorstellt: in Sand gesteckt und zwischen die Nachbarn geklemmt, fiel sie bei keinem Seegang um.',
          'Sehen Sie sich den rechten Henkel genau an. In den weichen Ton drückte der Töpfer Menon einen Delfin, sein Wort, dass das Maß voll war. In sechs Häfen kannten die Zöllner diesen Delfin und ließen den Verschluss in Ruhe.',
          'Taucher fanden die Amphore noch versiegelt. Aus dem Wein war klares, bitteres Wasser geworden. Einer hat gekostet. Er rät davon ab.',
        ),
        fr: p(
          'Vers 320 avant notre ère, cette amphore quitta l’île d’Avra avec vingt-six litres de vin. Son pied pointu paraît absurde, jusqu’à ce qu’on imagine la cale : plantée dans le sable et calée entre ses voisines, elle ne tombait par aucun temps.',
          'Regardez de près l’anse de droite. Dans l’argile encore tendre, le potier Ménon a imprimé un dauphin : sa parole que la mesure était pleine. Dans six ports, les douaniers connaissaient ce dauphin et laissaient le bouchon en place.',
          'Les plongeurs ont trouvé l’amphore encore scellée. Le vin était devenu une eau claire et amère. L’un d’eux y a goûté ; il le déconseille.',
        ),
        it: p(
          'Intorno al 320 a.C. quest’anfora lasciò l’isola di Avra con ventisei litri di vino. Il piede a punta sembra scomodo, finché non si pensa alla stiva: piantata nella sabbia e incastrata fra le vicine, non cadeva con nessun mare.',
          'Guardate da vicino l’ansa destra. Nell’argilla ancora morbida il vasaio Menone impresse un delfino: la sua parola che la misura era piena. In sei porti i doganieri conoscevano quel delfino e non toccavano il tappo.',
          'I subacquei l’hanno trovata ancora sigillata. Il vino era diventato acqua limpida e amara. Uno di loro l’ha assaggiata; lo sconsiglia.',
        ),
        ru: p(
          'Около 320 года до н. э. эта амфора покинула остров Авра с двадцатью шестью литрами вина. Острая ножка кажется неудобной, пока не представишь себе трюм: воткнутая в песок и зажатая между соседками, амфора не падала ни в какую качку.',
          'Присмотритесь к правой ручке. По сырой глине гончар Менон оттиснул дельфина, ручаясь, что мера полна. В шести гаванях таможенники знали этого дельфина и не трогали пробку.',
          'Водолазы подняли амфору запечатанной. Вино превратилось в прозрачную горькую воду. Один из них попробовал и никому не советует.',
        ),
      },
      1: {
        gr: p(
          'Γιατί έχει τόσο μυτερό πόδι; Γιατί στο καράβι την έμπηγαν στην άμμο, σαν ομπρέλα στην παραλία! Βρες το μικρό δελφίνι στη λαβή. Ήταν η υπογραφή του τεχνίτη.',
        ),
        en: p(
          'Why such a pointy foot? Because on the ship it was stuck into sand, like a beach umbrella! Can you find the little dolphin on the handle? It was the potter’s signature.',
        ),
        de: p(
          'Warum ist der Fuß so spitz? Weil man den Krug im Schiff in den Sand steckte, wie einen Sonnenschirm am Strand! Findest du den kleinen Delfin am Henkel? So hat der Töpfer unterschrieben.',
        ),
        fr: p(
          'Pourquoi un pied si pointu ? Parce que, dans le bateau, on la plantait dans le sable, comme un parasol ! Trouves-tu le petit dauphin sur l’anse ? C’est la signature du potier.',
        ),
        it: p(
          'Perché ha il piede così appuntito? Perché sulla nave la piantavano nella sabbia, come un ombrellone! Trovi il piccolo delfino sul manico? È la firma del vasaio.',
        ),
        ru: p(
          'Почему у неё такая острая ножка? Потому что на корабле её втыкали в песок, как пляжный зонтик! Найди на ручке маленького дельфина. Так гончар ставил свою подпись.',
        ),
      },
    },
    ...standsOn(groundFloor, 4, 44),
    room: 2,
    photos: [
      {
        drawing: 'wine-amphora',
        caption: {
          gr: 'Ύψος 89 εκ., πηλός με λίγη μαρμαρυγία',
          en: 'Height 89 cm, clay with a little mica',
          de: 'Höhe 89 cm, Ton mit etwas Glimmer',
          fr: 'Hauteur 89 cm, argile micacée',
          it: 'Altezza 89 cm, argilla con un po’ di mica',
          ru: 'Высота 89 см, глина с примесью слюды',
        },
      },
      {
        drawing: 'wine-amphora-stamp',
        caption: {
          gr: 'Η σφραγίδα του Μένωνα',
          en: 'Menon’s stamp',
          de: 'Der Stempel des Menon',
          fr: 'Le timbre de Ménon',
          it: 'Il bollo di Menone',
          ru: 'Клеймо Менона',
        },
      },
    ],
    audio: 'wine-amphora',
    accuracy: 3,
    beacon: 3,
  },
  {
    id: 202,
    code: '202',
    name: {
      gr: 'Το πιθάρι του λαδέμπορου',
      en: 'The oil merchant’s great jar',
      de: 'Der große Krug des Ölhändlers',
      fr: 'La grande jarre du marchand d’huile',
      it: 'La grande giara del mercante d’olio',
      ru: 'Большой пифос торговца маслом',
    },
    description: {
      3: {
        gr: p(
          'Χωράει τετρακόσια λίτρα και χτίστηκε σε οκτώ μέρες, ένας δακτύλιος πηλού την ημέρα. Ο λαδέμπορος Φιλόξενος το έθαψε ως τον λαιμό, ώστε το λάδι να μένει δροσερό. Στα κύματα γύρω από τον ώμο μετριόταν πόσο είχε απομείνει.',
        ),
        en: p(
          'It holds four hundred litres and took eight days to build, one ring of clay a day. The merchant Philoxenos sank it into the floor up to its neck to keep the oil cool. The wavy lines round the shoulder told him how much was left.',
        ),
        de: p(
          'Er fasst vierhundert Liter und wuchs in acht Tagen, jeden Tag um einen Ring aus Ton. Der Händler Philoxenos grub ihn bis zum Hals in den Boden, damit das Öl kühl blieb. An den Wellenlinien der Schulter las er ab, wie viel noch da war.',
        ),
        fr: p(
          'Elle contient quatre cents litres et fut montée en huit jours, un anneau d’argile par jour. Le marchand Philoxène l’enterra jusqu’au col pour garder l’huile au frais. Les lignes ondulées de l’épaule lui disaient ce qu’il en restait.',
        ),
        it: p(
          'Contiene quattrocento litri e fu costruita in otto giorni, un anello d’argilla al giorno. Il mercante Filosseno la interrò fino al collo per tenere fresco l’olio. Le linee ondulate sulla spalla gli dicevano quanto ne restava.',
        ),
        ru: p(
          'Он вмещает четыреста литров, и лепили его восемь дней, по глиняному кольцу в день. Торговец Филоксен вкопал его в пол по самое горло, чтобы масло не грелось. По волнистым линиям на плечах он видел, сколько осталось.',
        ),
      },
    },
    ...standsOn(groundFloor, 9, 45),
    room: 2,
    photos: [{ drawing: 'oil-jar', caption: {} }],
    accuracy: 3,
    beacon: 3,
  },
  {
    id: 203,
    code: '203',
    name: {
      gr: 'Η κανάτα με το χταπόδι',
      en: 'The octopus jug',
      de: 'Der Krakenkrug',
      fr: 'La cruche à la pieuvre',
      it: 'La brocca del polpo',
      ru: 'Кувшин с осьминогом',
    },
    description: {
      3: {
        gr: p(
          'Πρώτα ήρθαν τα μάτια. Ο ζωγράφος αυτής της κανάτας, γύρω στο 1450 π.Χ., τα έβαλε με δύο πινελιές στη μέση της κοιλιάς και άφησε τα οκτώ πλοκάμια να βρουν μόνα τους τον δρόμο γύρω από το αγγείο. Δεν υπάρχει πλευρά που να είναι η πίσω.',
          'Ο χημικός της ανασκαφής έψαχνε ίχνη κρασιού. Βρήκε νερό με δυόσμο. Κάποιος κουβαλούσε στη θάλασσα μια κανάτα γεμάτη στεριά.',
        ),
        en: p(
          'The eyes came first. Around 1450 BC the painter of this jug set them down with two strokes in the middle of the belly, then let the eight arms find their own way round the pot. There is no back to it.',
          'The dig’s chemist was looking for traces of wine. She found mint water. Somebody took a jugful of land to sea.',
        ),
        de: p(
          'Zuerst kamen die Augen. Um 1450 v. Chr. setzte der Maler sie mit zwei Strichen mitten auf den Bauch und ließ die acht Arme ihren Weg um das Gefäß selbst suchen. Eine Rückseite gibt es nicht.',
          'Die Chemikerin der Grabung suchte nach Spuren von Wein. Sie fand Minzwasser. Jemand hat einen Krug voll Land mit aufs Meer genommen.',
        ),
        fr: p(
          'Les yeux d’abord. Vers 1450 avant notre ère, le peintre les posa en deux coups de pinceau au milieu de la panse, puis laissa les huit bras trouver leur chemin autour du vase. Il n’a pas d’envers.',
          'La chimiste de la fouille cherchait des traces de vin. Elle a trouvé de l’eau de menthe. Quelqu’un avait emporté en mer une cruche pleine de terre ferme.',
        ),
        it: p(
          'Prima vennero gli occhi. Intorno al 1450 a.C. il pittore li posò con due pennellate in mezzo al ventre, poi lasciò che le otto braccia trovassero da sole la strada intorno al vaso. Un retro non c’è.',
          'La chimica dello scavo cercava tracce di vino. Trovò acqua di menta. Qualcuno si era portato in mare una brocca piena di terraferma.',
        ),
        ru: p(
          'Сначала появились глаза. Около 1450 года до н. э. мастер поставил их двумя мазками посреди тулова, а восемь щупалец сами нашли дорогу вокруг сосуда. Обратной стороны у него нет.',
          'Химик экспедиции искала следы вина, а нашла мятную воду. Кто-то взял с собой в море полный кувшин суши.',
        ),
      },
      1: {
        gr: p(
          'Μέτρησε τα πλοκάμια. Είναι οκτώ; Για να τα βρεις όλα πρέπει να κάνεις τον γύρο της βιτρίνας! Το χταπόδι σε κοιτάζει όπου κι αν σταθείς.',
        ),
        en: p(
          'Count the arms. Are there eight? You have to walk all the way round the case to find them! And wherever you stand, the octopus is watching you.',
        ),
        de: p(
          'Zähl die Arme! Sind es acht? Um alle zu finden, musst du einmal ganz um die Vitrine laufen. Und wo du auch stehst: Der Krake schaut dich an.',
        ),
        fr: p(
          'Compte les bras. Il y en a huit ? Pour les trouver tous, il faut faire le tour de la vitrine ! Et où que tu sois, la pieuvre te regarde.',
        ),
        it: p(
          'Conta le braccia. Sono otto? Per trovarle tutte devi fare il giro della vetrina! E dovunque ti metti, il polpo ti guarda.',
        ),
        ru: p(
          'Сосчитай щупальца. Их восемь? Чтобы найти все, придётся обойти витрину кругом! А осьминог следит за тобой, где бы ты ни стоял.',
        ),
      },
    },
    ...standsOn(groundFloor, 3, 34),
    room: 2,
    photos: [
      {
        drawing: 'octopus-jug',
        caption: {
          gr: 'Ύψος 41 εκ.',
          en: 'Height 41 cm',
          de: 'Höhe 41 cm',
          fr: 'Hauteur 41 cm',
          it: 'Altezza 41 cm',
          ru: 'Высота 41 см',
        },
      },
      { drawing: 'octopus-jug-detail', caption: {} },
    ],
    audio: 'octopus-jug',
    accuracy: 3,
    beacon: 4,
    qrCustom: 'OCTOPUS',
  },
  {
    id: 204,
    code: '204',
    name: {
      gr: 'Λυχνάρι με καράβι',
      en: 'Oil lamp with a ship',
      de: 'Öllampe mit Schiff',
      fr: 'Lampe à huile au navire',
      it: 'Lucerna con nave',
      ru: 'Масляный светильник с кораблём',
    },
    description: {
      3: {
        gr: p(
          'Μια κουταλιά λάδι έδινε φως για μία βάρδια. Κάποιος έξυσε στον δίσκο, με καρφί, ένα καράβι με φουσκωμένο πανί. Το πανί φουσκώνει προς τη φλόγα: προς το σπίτι.',
        ),
        en: p(
          'One spoonful of oil burned for one watch. With a nail, somebody scratched a ship under full sail into the disc. The sail swells towards the flame: towards home.',
        ),
        de: p(
          'Ein Löffel Öl reichte für eine Wache. Mit einem Nagel ritzte jemand ein Schiff unter vollem Segel in den Spiegel. Das Segel bläht sich zur Flamme hin: nach Hause.',
        ),
        fr: p(
          'Une cuillerée d’huile brûlait le temps d’un quart. Avec un clou, quelqu’un a gravé sur le médaillon un navire toutes voiles dehors. La voile se gonfle vers la flamme : vers la maison.',
        ),
        it: p(
          'Un cucchiaio d’olio bastava per un turno di guardia. Con un chiodo qualcuno graffì sul disco una nave a vele spiegate. La vela si gonfia verso la fiamma: verso casa.',
        ),
        ru: p(
          'Ложки масла хватало на одну вахту. Кто-то нацарапал гвоздём на щитке корабль под полным парусом. Парус надут в сторону пламени, в сторону дома.',
        ),
      },
    },
    ...standsOn(groundFloor, 8, 31),
    room: 2,
    photos: [{ drawing: 'ship-lamp', caption: {} }],
    accuracy: 2,
    beacon: 4,
  },
  {
    id: 205,
    code: '205',
    name: {
      gr: 'Το στραβό μπολ',
      en: 'The crooked bowl',
      de: 'Die schiefe Schale',
      fr: 'Le bol de travers',
      it: 'La ciotola storta',
      ru: 'Кривая миска',
    },
    description: {
      3: {
        gr: p(
          'Έγειρε στον φούρνο, ράγισε κρυώνοντας και κανονικά θα έπρεπε να καταλήξει στον σωρό με τα σπασμένα. Ο μάστορας όμως έγραψε από κάτω «για μένα» και το κράτησε. Τριάντα χρόνια έτρωγε από αυτό: το μαρτυρούν οι γρατζουνιές του κουταλιού.',
        ),
        en: p(
          'It sagged in the kiln, cracked as it cooled and belonged on the heap of broken pots. But the potter wrote “for me” underneath and kept it. Scratches from a spoon show that he ate from it for some thirty years.',
        ),
        de: p(
          'Sie sackte im Ofen ab, riss beim Abkühlen und gehörte eigentlich auf den Scherbenhaufen. Doch der Töpfer schrieb „für mich“ darunter und behielt sie. Die Kratzer eines Löffels verraten: Er aß rund dreißig Jahre daraus.',
        ),
        fr: p(
          'Il s’est affaissé dans le four, s’est fendu en refroidissant et aurait dû finir au tas de tessons. Mais le potier écrivit dessous « pour moi » et le garda. Les rayures d’une cuillère racontent qu’il y mangea une trentaine d’années.',
        ),
        it: p(
          'Si afflosciò nel forno, si crepò raffreddandosi e doveva finire nel mucchio dei cocci. Ma il vasaio ci scrisse sotto «per me» e la tenne. I graffi del cucchiaio dicono che ci mangiò per una trentina d’anni.',
        ),
        ru: p(
          'Она осела в печи, треснула, остывая, и место ей было в куче черепков. Но гончар написал на донце «моя» и оставил её себе. Судя по царапинам от ложки, он ел из неё лет тридцать.',
        ),
      },
      1: {
        gr: p(
          'Βγήκε στραβό από τον φούρνο. Το πέταξαν; Όχι! Ο αγγειοπλάστης το αγάπησε και έτρωγε τη σούπα του σε αυτό κάθε μέρα. Έχεις κι εσύ κάτι στραβό που αγαπάς;',
        ),
        en: p(
          'It came out of the oven all wonky. Was it thrown away? No! The potter loved it and ate his soup from it every day. Do you have something wonky that you love?',
        ),
        de: p(
          'Sie kam ganz schief aus dem Ofen. Wurde sie weggeworfen? Nein! Der Töpfer hatte sie lieb und aß jeden Tag seine Suppe daraus. Hast du auch etwas Schiefes, das du magst?',
        ),
        fr: p(
          'Il est sorti du four tout de travers. On l’a jeté ? Non ! Le potier l’aimait et y mangeait sa soupe tous les jours. Et toi, as-tu un objet tout tordu que tu aimes ?',
        ),
        it: p(
          'È uscita dal forno tutta storta. L’hanno buttata? No! Il vasaio le voleva bene e ci mangiava la zuppa ogni giorno. Anche tu hai una cosa storta a cui vuoi bene?',
        ),
        ru: p(
          'Она вышла из печи совсем кривой. Её выбросили? Нет! Гончар её полюбил и каждый день ел из неё суп. А у тебя есть что-нибудь кривое и любимое?',
        ),
      },
    },
    ...standsOn(groundFloor, 10, 27),
    room: 2,
    photos: [{ drawing: 'crooked-bowl', caption: {} }],
    audio: 'crooked-bowl',
    accuracy: 2,
    beacon: 4,
  },
]
