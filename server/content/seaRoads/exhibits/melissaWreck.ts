/*
 * Supplies the exhibits of room 4 as a literal array, assembled once at import from the text
 * passed through p and the positions worked out by standsOn against groundFloor. Because standsOn
 * is spread in the middle of each literal, the keys written after it, such as room, accuracy and
 * beacon, win over any of the same name in its result, while those written before it, such as id
 * and description, would lose. Keeping that order matters when fields are moved. Translations sit
 * side by side under the same language keys, so a change of fact has to be made in each of them.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { groundFloor } from '../building.ts'

/**
 * The beacon follows the position within the room: 401 to 403, with second coordinates 8.5, 5 and
 * 5, use beacon 6, while 404 and 405, at 17 and 19, use 7. Moving an exhibit may thus mean
 * changing its beacon too. Coordinates may be fractional, as 8.5 shows. Accuracy is set per entry,
 * 2 for 403 and 3 for the others. The last paragraph of 401 passes an HTML link through p,
 * repeated in all six languages, so a new target needs six edits. Apostrophes in the texts are
 * typographic; a straight one would end the single-quoted string.
 */
export const melissaWreck: SampleExhibit[] = [
  {
    id: 401,
    code: '401',
    name: {
      gr: 'Χάλκινη κεφαλή πυγμάχου',
      en: 'Bronze head of a boxer',
      de: 'Bronzekopf eines Faustkämpfers',
      fr: 'Tête de pugiliste en bronze',
      it: 'Testa di pugile in bronzo',
      ru: 'Бронзовая голова кулачного бойца',
    },
    description: {
      3: {
        gr: p(
          'Ένα πρωί του 1968 ο σφουγγαράς Μανόλης Κάρδαμος βγήκε στην επιφάνεια και είπε μόνο: «Κάτω είναι ένας και με κοιτάζει». Ήταν αυτός. Σαράντα δύο μέτρα κάτω από το ακρωτήρι Μέλισσα, ακουμπισμένος στο μάγουλο, σαν να κοιμόταν.',
          'Η μύτη είναι σπασμένη, αλλά όχι από το ναυάγιο: ο γλύπτης τον έφτιαξε έτσι. Τα φουσκωμένα αυτιά τα έδειχνε τότε κανείς με περηφάνια. Στα χείλη έβαλε χαλκό πιο κόκκινο από το υπόλοιπο πρόσωπο, και στο αριστερό ζυγωματικό μια λεπτή γραμμή, επίσης κόκκινη.',
          'Το σώμα δεν βρέθηκε ποτέ. <a href="https://www.sea-roads.example/melissa">Η έρευνα στον βυθό συνεχίζεται κάθε Σεπτέμβριο.</a>',
        ),
        en: p(
          'One morning in 1968 the sponge diver Manolis Kardamos came up and said only: “There’s a man down there, and he’s looking at me.” This was the man. He lay forty-two metres below Cape Melissa, resting on one cheek as if asleep.',
          'The nose is broken, though not by the wreck: that is how the sculptor made it. Swollen ears were something to be proud of. For the lips he chose a copper redder than the rest, and on the left cheekbone he set a thin line, red as well.',
          'The body has never been found. <a href="https://www.sea-roads.example/melissa">The search of the sea bed goes on every September.</a>',
        ),
        de: p(
          'An einem Morgen des Jahres 1968 tauchte der Schwammfischer Manolis Kardamos auf und sagte nur: „Da unten ist einer, und der schaut mich an.“ Es war dieser hier. Er lag zweiundvierzig Meter unter Kap Melissa auf der Wange, als schliefe er.',
          'Die Nase ist gebrochen, doch nicht durch den Untergang: So hat ihn der Bildhauer gemacht. Auf geschwollene Ohren war man stolz. Für die Lippen nahm er Kupfer, röter als der Rest, und auf den linken Wangenknochen setzte er eine feine Linie, ebenfalls rot.',
          'Der Körper wurde nie gefunden. <a href="https://www.sea-roads.example/melissa">Die Suche am Meeresgrund geht jeden September weiter.</a>',
        ),
        fr: p(
          'Un matin de 1968, le pêcheur d’éponges Manolis Kardamos remonta et dit seulement : « En bas, il y a quelqu’un, et il me regarde. » C’était lui. Il gisait par quarante-deux mètres de fond au cap Mélissa, couché sur la joue, comme endormi.',
          'Le nez est cassé, mais pas par le naufrage : le sculpteur l’a voulu ainsi. Des oreilles enflées, on était fier. Pour les lèvres, il choisit un cuivre plus rouge que le reste, et sur la pommette gauche il posa une fine ligne, rouge elle aussi.',
          'Le corps n’a jamais été retrouvé. <a href="https://www.sea-roads.example/melissa">Les recherches reprennent chaque année en septembre.</a>',
        ),
        it: p(
          'Una mattina del 1968 il pescatore di spugne Manolis Kardamos riemerse e disse soltanto: «Laggiù c’è uno, e mi guarda». Era lui. Giaceva a quarantadue metri sotto capo Melissa, appoggiato alla guancia, come addormentato.',
          'Il naso è rotto, ma non per il naufragio: così lo volle lo scultore. Delle orecchie gonfie si andava fieri. Per le labbra scelse un rame più rosso del resto, e sullo zigomo sinistro mise una linea sottile, rossa anch’essa.',
          'Il corpo non è mai stato trovato. <a href="https://www.sea-roads.example/melissa">Le ricerche sul fondale riprendono ogni settembre.</a>',
        ),
        ru: p(
          'Однажды утром 1968 года ловец губок Манолис Кардамос вынырнул и сказал только: «Там внизу кто-то есть, и он на меня смотрит». Это был он. Голова лежала на глубине сорока двух метров у мыса Мелисса, щекой на песке, будто спала.',
          'Нос сломан, но не при крушении: таким его сделал скульптор. Распухшими ушами тогда гордились. Губы отлиты из меди краснее остального лица, а на левой скуле проведена тонкая черта, тоже красная.',
          'Тело так и не нашли. <a href="https://www.sea-roads.example/melissa">Поиски на дне продолжаются каждый сентябрь.</a>',
        ),
      },
      1: {
        gr: p(
          'Ο πυγμάχος κοιμόταν στον βυθό δύο χιλιάδες χρόνια. Τα ψάρια τού έκαναν παρέα! Βρες την πληγή στο μάγουλό του.',
        ),
        en: p(
          'The boxer slept at the bottom of the sea for two thousand years, with fish for company! Can you find the cut on his cheek?',
        ),
        de: p(
          'Der Boxer schlief zweitausend Jahre auf dem Meeresgrund, und die Fische leisteten ihm Gesellschaft! Findest du die Schramme auf seiner Wange?',
        ),
        fr: p(
          'Le boxeur a dormi deux mille ans au fond de la mer, avec les poissons pour amis ! Trouves-tu la coupure sur sa joue ?',
        ),
        it: p(
          'Il pugile ha dormito duemila anni in fondo al mare, con i pesci per compagnia! Trovi il taglio sulla guancia?',
        ),
        ru: p('Боксёр проспал на дне моря две тысячи лет в компании рыб! Найди царапину у него на щеке.'),
      },
    },
    ...standsOn(groundFloor, 31, 8.5),
    room: 4,
    photos: [
      {
        drawing: 'bronze-boxer',
        caption: {
          gr: 'Χαλκός και κόκκινος χαλκός, 2ος αιώνας π.Χ.',
          en: 'Bronze and copper, 2nd century BC',
          de: 'Bronze und Kupfer, 2. Jahrhundert v. Chr.',
          fr: 'Bronze et cuivre, IIe siècle av. J.-C.',
          it: 'Bronzo e rame, II secolo a.C.',
          ru: 'Бронза и медь, II век до н. э.',
        },
      },
      {
        drawing: 'bronze-boxer-found',
        caption: {
          gr: 'Όπως τον βρήκε ο σφουγγαράς',
          en: 'As the sponge diver found him',
          de: 'Wie ihn der Schwammtaucher fand',
          fr: 'Tel que le pêcheur d’éponges l’a trouvé',
          it: 'Come lo trovò il pescatore di spugne',
          ru: 'Таким его увидел ловец губок',
        },
      },
    ],
    audio: 'bronze-boxer',
    accuracy: 3,
    beacon: 6,
  },
  {
    id: 402,
    code: '402',
    name: {
      gr: 'Ο μαρμάρινος κολυμβητής',
      en: 'The marble swimmer',
      de: 'Der Schwimmer aus Marmor',
      fr: 'Le nageur de marbre',
      it: 'Il nuotatore di marmo',
      ru: 'Мраморный пловец',
    },
    description: {
      3: {
        gr: p(
          'Το μισό άγαλμα, εκείνο που ήταν θαμμένο στην άμμο, έμεινε λείο. Το άλλο μισό το έφαγαν τα όστρακα, και σήμερα μοιάζει με αφρό. Ο γλύπτης ήθελε έναν άνθρωπο που βγαίνει από το νερό. Η θάλασσα τελείωσε τη δουλειά.',
        ),
        en: p(
          'The half that lay buried in sand stayed smooth. The other half was eaten by shellfish and looks like foam today. The sculptor wanted a man rising from the water. The sea finished the job.',
        ),
        de: p(
          'Die Hälfte, die im Sand lag, blieb glatt. Die andere fraßen die Bohrmuscheln an; heute sieht sie aus wie Gischt. Der Bildhauer wollte einen Mann, der aus dem Wasser steigt. Das Meer hat die Arbeit vollendet.',
        ),
        fr: p(
          'La moitié enfouie dans le sable est restée lisse. L’autre, rongée par les coquillages, ressemble aujourd’hui à de l’écume. Le sculpteur voulait un homme sortant de l’eau. La mer a terminé le travail.',
        ),
        it: p(
          'La metà sepolta nella sabbia è rimasta liscia. L’altra l’hanno mangiata i molluschi e oggi sembra schiuma. Lo scultore voleva un uomo che esce dall’acqua. Il mare ha finito il lavoro.',
        ),
        ru: p(
          'Половина, лежавшая в песке, осталась гладкой. Другую источили моллюски, и теперь она похожа на пену. Скульптор хотел показать человека, выходящего из воды. Море закончило работу за него.',
        ),
      },
    },
    ...standsOn(groundFloor, 36, 5),
    room: 4,
    photos: [{ drawing: 'marble-swimmer', caption: {} }],
    accuracy: 3,
    beacon: 6,
  },
  {
    id: 403,
    code: '403',
    name: {
      gr: 'Τα γαλάζια μπουκαλάκια',
      en: 'The blue bottles',
      de: 'Die blauen Fläschchen',
      fr: 'Les flacons bleus',
      it: 'Le boccette blu',
      ru: 'Синие флакончики',
    },
    description: {
      3: {
        gr: p(
          'Ταξίδευαν μέσα σε άχυρο, διακόσια σε κάθε καλάθι, και έσπασαν μόνο τρία. Περιείχαν άρωμα ίριδας. Το πώμα ενός άντεξε· όταν το άνοιξαν στο εργαστήριο, για μισό λεπτό μύρισε άνοιξη και ύστερα τίποτα.',
        ),
        en: p(
          'They travelled in straw, two hundred to a basket, and only three broke. They held scent of iris. One stopper had held; when it was opened in the laboratory, the room smelled of spring for half a minute, and then of nothing.',
        ),
        de: p(
          'Sie reisten in Stroh, zweihundert in jedem Korb, und nur drei zerbrachen. Darin war Irisduft. Ein Verschluss hatte gehalten; als man ihn im Labor öffnete, roch es eine halbe Minute lang nach Frühling und dann nach nichts.',
        ),
        fr: p(
          'Ils voyageaient dans la paille, deux cents par panier, et trois seulement se sont brisés. Ils contenaient un parfum d’iris. Un bouchon avait tenu ; quand on l’ouvrit au laboratoire, cela sentit le printemps une demi-minute, puis plus rien.',
        ),
        it: p(
          'Viaggiavano nella paglia, duecento per cesta, e se ne ruppero solo tre. Contenevano profumo di iris. Un tappo aveva tenuto; quando lo aprirono in laboratorio, per mezzo minuto si sentì la primavera, poi più nulla.',
        ),
        ru: p(
          'Они плыли в соломе, по двести в корзине, и разбилось только три. В них был аромат ириса. Одна пробка выдержала: когда флакон открыли в лаборатории, полминуты пахло весной, а потом уже ничем.',
        ),
      },
    },
    ...standsOn(groundFloor, 26, 5),
    room: 4,
    photos: [{ drawing: 'blue-bottles', caption: {} }],
    accuracy: 2,
    beacon: 6,
  },
  {
    id: 404,
    code: '404',
    name: {
      gr: 'Χαλκός σε σχήμα δέρματος',
      en: 'Copper in the shape of a hide',
      de: 'Kupfer in Form einer Ochsenhaut',
      fr: 'Cuivre en forme de peau de bœuf',
      it: 'Rame a forma di pelle di bue',
      ru: 'Медь в виде бычьей шкуры',
    },
    description: {
      3: {
        gr: p(
          'Είκοσι εννιά κιλά καθαρός χαλκός από την Κύπρο. Οι τέσσερις γωνίες είναι χερούλια: τον σήκωναν δύο άντρες ή ένα ανυπόμονο γαϊδούρι. Με δέκα τέτοια τάλαντα και ένα καλάθι κασσίτερο όπλιζε κανείς μια μικρή πόλη.',
        ),
        en: p(
          'Twenty-nine kilos of pure copper from Cyprus. The four corners are handles: it took two men to lift, or one impatient donkey. Ten of these and a basket of tin would arm a small town.',
        ),
        de: p(
          'Neunundzwanzig Kilo reines Kupfer aus Zypern. Die vier Ecken sind Griffe: Zwei Männer trugen den Barren oder ein ungeduldiger Esel. Mit zehn Barren und einem Korb Zinn ließ sich eine kleine Stadt bewaffnen.',
        ),
        fr: p(
          'Vingt-neuf kilos de cuivre pur, venu de Chypre. Les quatre coins sont des poignées : il fallait deux hommes pour le lever, ou un âne impatient. Dix lingots et un panier d’étain suffisaient à armer une petite ville.',
        ),
        it: p(
          'Ventinove chili di rame puro, da Cipro. I quattro angoli sono maniglie: lo sollevavano due uomini o un asino impaziente. Con dieci lingotti e una cesta di stagno si armava una piccola città.',
        ),
        ru: p(
          'Двадцать девять килограммов чистой меди с Кипра. Четыре угла служили ручками: слиток поднимали двое мужчин или один нетерпеливый осёл. Десяти таких и корзины олова хватало, чтобы вооружить городок.',
        ),
      },
    },
    ...standsOn(groundFloor, 27, 17),
    room: 4,
    photos: [{ drawing: 'copper-ingot', caption: {} }],
    accuracy: 3,
    beacon: 7,
  },
  {
    id: 405,
    code: '405',
    name: {
      gr: 'Η τελευταία σούπα',
      en: 'The last soup',
      de: 'Die letzte Suppe',
      fr: 'La dernière soupe',
      it: 'L’ultima zuppa',
      ru: 'Последний суп',
    },
    description: {
      3: {
        gr: p(
          'Στον πάτο της χύτρας κόλλησαν φακές, κρεμμύδι και ένα κουκούτσι ελιάς. Δεν πρόλαβαν να καούν, ούτε να φαγωθούν. Από αυτή τη χύτρα ξέρουμε ότι το πλοίο βυθίστηκε λίγο πριν από το μεσημεριανό.',
        ),
        en: p(
          'Lentils, onion and one olive stone stuck to the bottom of the pot. They had no time to burn, or to be eaten. Thanks to this pot we know that the ship sank shortly before lunch.',
        ),
        de: p(
          'Am Boden des Topfes klebten Linsen, Zwiebeln und ein Olivenkern. Sie kamen nicht mehr dazu, anzubrennen, und niemand mehr dazu, sie zu essen. Durch diesen Topf wissen wir: Das Schiff sank kurz vor dem Mittagessen.',
        ),
        fr: p(
          'Au fond de la marmite restaient des lentilles, de l’oignon et un noyau d’olive. Ils n’ont eu le temps ni de brûler ni d’être mangés. Grâce à cette marmite, nous savons que le navire a coulé peu avant le déjeuner.',
        ),
        it: p(
          'Sul fondo della pentola erano rimasti lenticchie, cipolla e un nocciolo d’oliva. Non fecero in tempo a bruciarsi, né a essere mangiati. Grazie a questa pentola sappiamo che la nave affondò poco prima di pranzo.',
        ),
        ru: p(
          'Ко дну горшка прилипли чечевица, лук и косточка оливки. Они не успели ни пригореть, ни попасть на стол. Благодаря этому горшку мы знаем, что корабль затонул незадолго до обеда.',
        ),
      },
      1: {
        gr: p(
          'Τι μαγείρευαν οι ναύτες; Φακές! Δεν πρόλαβαν να τις φάνε. Εσύ τι θα έβαζες στη σούπα του καραβιού;',
        ),
        en: p(
          'What were the sailors cooking? Lentils! They never got to eat them. What would you put into a ship’s soup?',
        ),
        de: p(
          'Was gab es bei den Matrosen? Linsen! Gegessen haben sie sie nicht mehr. Was würdest du in eine Schiffssuppe tun?',
        ),
        fr: p(
          'Que mijotaient les marins ? Des lentilles ! Ils n’ont pas eu le temps de les manger. Et toi, que mettrais-tu dans une soupe de bateau ?',
        ),
        it: p(
          'Che cosa cucinavano i marinai? Lenticchie! Non fecero in tempo a mangiarle. Tu che cosa metteresti in una zuppa di bordo?',
        ),
        ru: p('Что варили моряки? Чечевицу! Съесть её они не успели. А что бы ты положил в корабельный суп?'),
      },
    },
    ...standsOn(groundFloor, 35, 19),
    room: 4,
    photos: [{ drawing: 'soup-pot', caption: {} }],
    accuracy: 3,
    beacon: 7,
  },
]
