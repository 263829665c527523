/*
 * Builds the exhibit records 501 to 505 once, at load time, following the same path as the other
 * exhibit lists: texts through p into a table keyed by number and language, position through
 * standsOn into fields spread over the record. All five pass the same groundFloor object, which
 * the museum index also hands to floorPlan, so a change to that floor reaches both the exhibits
 * and the drawn plan. They also share room 5 and beacon 8, which means the beacon number alone
 * cannot tell them apart; the two numbers given to standsOn differ for each record.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { groundFloor } from '../building.ts'

/**
 * The order of photos in 501 matters: its key 1 text sends the reader to the second photo to find
 * the hidden animal, so dolphin-coin has to stay at index 1, after hedgehog-coin. Inserting a
 * picture between them would break the riddle in all six languages. Only 501 fills keys 3, 2 and
 * 1; 504 and 505 have 3 and 1, 502 and 503 just 3, so code that reads key 2 finds undefined in
 * four of the five. Audio is set on 501 and 505 and nfc on 501 alone, so both must be treated as
 * optional.
 */
export const weighingHouse: SampleExhibit[] = [
  {
    id: 501,
    code: '501',
    name: {
      gr: 'Το νόμισμα με τον σκαντζόχοιρο',
      en: 'The hedgehog coin',
      de: 'Die Igelmünze',
      fr: 'La monnaie au hérisson',
      it: 'La moneta del riccio',
      ru: 'Монета с ежом',
    },
    description: {
      3: {
        gr: p(
          'Οι πόλεις έβαζαν στα νομίσματά τους λιοντάρια και θεούς. Η Αύρα έβαλε έναν σκαντζόχοιρο. Στην άλλη όψη, ένα δελφίνι: αγκάθια στη στεριά, χάρη στη θάλασσα.',
          'Γύρω στο 480 π.Χ. ένα τέτοιο ασημένιο νόμισμα πλήρωνε έναν κωπηλάτη για τρεις μέρες, ή δώδεκα αβγά, ή μια θέση στο θέατρο μαζί με μαξιλάρι.',
        ),
        en: p(
          'Other cities put lions and gods on their coins. Avra put a hedgehog. On the back is a dolphin: prickly on land, graceful at sea.',
          'Around 480 BC one of these silver coins paid a rower for three days, or bought a dozen eggs and a chicken, or a seat at the theatre with a cushion.',
        ),
        de: p(
          'Andere Städte prägten Löwen und Götter. Avra prägte einen Igel. Auf der Rückseite schwimmt ein Delfin: stachlig an Land, elegant auf See.',
          'Um 480 v. Chr. bezahlte eine solche Silbermünze einen Ruderer für drei Tage, ein Huhn samt einem Dutzend Eier oder einen Theaterplatz mit Kissen.',
        ),
        fr: p(
          'Les autres cités frappaient des lions et des dieux. Avra frappa un hérisson. Au revers, un dauphin : piquants sur terre, grâce en mer.',
          'Vers 480 avant notre ère, une telle pièce d’argent payait un rameur pour trois jours, une poule et une douzaine d’œufs, ou une place au théâtre avec coussin.',
        ),
        it: p(
          'Le altre città mettevano sulle monete leoni e dèi. Avra ci mise un riccio. Sul rovescio c’è un delfino: spine a terra, grazia in mare.',
          'Intorno al 480 a.C. una moneta d’argento come questa pagava un rematore per tre giorni, una gallina con una dozzina di uova o un posto a teatro con cuscino.',
        ),
        ru: p(
          'Другие города чеканили на монетах львов и богов. Авра отчеканила ежа. На обороте дельфин: колючий на суше, изящный в море.',
          'Около 480 года до н. э. такой серебряной монеты хватало, чтобы нанять гребца на три дня, купить курицу с дюжиной яиц или место в театре с подушкой.',
        ),
      },
      2: {
        gr: p(
          'Ένα νόμισμα είναι και μήνυμα: κυκλοφορεί σε ξένα χέρια και λέει ποιος είσαι. Το λιοντάρι λέει «φοβηθείτε με». Τι λέει ένας σκαντζόχοιρος; Και τι θα έβαζε η δική σου πόλη;',
        ),
        en: p(
          'A coin is also a message: it passes through foreign hands and says who you are. A lion says “fear me”. What does a hedgehog say? And what would your town put on its coins?',
        ),
        de: p(
          'Eine Münze ist auch eine Botschaft: Sie geht durch fremde Hände und sagt, wer du bist. Ein Löwe sagt „Fürchtet mich“. Was sagt ein Igel? Und was würde deine Stadt prägen?',
        ),
        fr: p(
          'Une monnaie est aussi un message : elle passe de main en main et dit qui l’on est. Le lion dit « craignez-moi ». Que dit un hérisson ? Et ta ville, que mettrait-elle sur ses pièces ?',
        ),
        it: p(
          'Una moneta è anche un messaggio: passa per mani straniere e dice chi sei. Il leone dice «temetemi». Che cosa dice un riccio? E la tua città, che cosa ci metterebbe?',
        ),
        ru: p(
          'Монета ещё и послание: она ходит по чужим рукам и рассказывает, кто ты. Лев говорит: «Бойтесь меня». А что говорит ёж? И что отчеканил бы твой город?',
        ),
      },
      1: {
        gr: p(
          'Ένας σκαντζόχοιρος πάνω σε λεφτά! Κι από πίσω κρύβεται ένα άλλο ζώο. Δες τη δεύτερη φωτογραφία: ποιο είναι;',
        ),
        en: p(
          'A hedgehog on money! And another animal is hiding on the back. Look at the second photo: which one is it?',
        ),
        de: p(
          'Ein Igel auf Geld! Und auf der Rückseite versteckt sich noch ein Tier. Schau dir das zweite Foto an: Welches ist es?',
        ),
        fr: p(
          'Un hérisson sur de l’argent ! Et un autre animal se cache derrière. Regarde la deuxième photo : lequel est-ce ?',
        ),
        it: p('Un riccio sui soldi! E dietro si nasconde un altro animale. Guarda la seconda foto: qual è?'),
        ru: p('Ёжик на деньгах! А на обороте прячется ещё один зверь. Посмотри вторую фотографию: кто это?'),
      },
    },
    ...standsOn(groundFloor, 30, 33),
    room: 5,
    photos: [
      {
        drawing: 'hedgehog-coin',
        caption: {
          gr: 'Εμπρός όψη, διάμετρος 24 χιλιοστά',
          en: 'Front, diameter 24 mm',
          de: 'Vorderseite, Durchmesser 24 mm',
          fr: 'Avers, diamètre 24 mm',
          it: 'Dritto, diametro 24 mm',
          ru: 'Лицевая сторона, диаметр 24 мм',
        },
      },
      {
        drawing: 'dolphin-coin',
        caption: {
          gr: 'Πίσω όψη',
          en: 'Reverse',
          de: 'Rückseite',
          fr: 'Revers',
          it: 'Rovescio',
          ru: 'Оборотная сторона',
        },
      },
    ],
    audio: 'hedgehog-coin',
    accuracy: 2,
    beacon: 8,
    nfc: 'HEDGEHOG',
  },
  {
    id: 502,
    code: '502',
    name: {
      gr: 'Οι οικονομίες του μάγειρα',
      en: 'The cook’s savings',
      de: 'Die Ersparnisse des Kochs',
      fr: 'Les économies du cuisinier',
      it: 'I risparmi del cuoco',
      ru: 'Сбережения кока',
    },
    description: {
      3: {
        gr: p(
          'Έντεκα χρυσά νομίσματα από επτά χώρες, ραμμένα στη φόδρα ενός γιλέκου. Ο μάγειρας έβαζε ένα στην άκρη για κάθε λιμάνι όπου του άρεσε το φαγητό. Από τη Μασσαλία υπάρχουν τρία.',
        ),
        en: p(
          'Eleven gold coins from seven countries, sewn into the lining of a waistcoat. The cook put one aside for every port whose food he liked. There are three from Marseille.',
        ),
        de: p(
          'Elf Goldmünzen aus sieben Ländern, eingenäht ins Futter einer Weste. Für jeden Hafen, dessen Essen ihm schmeckte, legte der Koch eine zurück. Aus Marseille sind es drei.',
        ),
        fr: p(
          'Onze pièces d’or de sept pays, cousues dans la doublure d’un gilet. Le cuisinier en mettait une de côté pour chaque port où l’on mangeait bien. Il y en a trois de Marseille.',
        ),
        it: p(
          'Undici monete d’oro di sette paesi, cucite nella fodera di un panciotto. Il cuoco ne metteva da parte una per ogni porto in cui si mangiava bene. Di Marsiglia ce ne sono tre.',
        ),
        ru: p(
          'Одиннадцать золотых монет из семи стран, зашитые в подкладку жилета. Кок откладывал по одной за каждый порт, где ему понравилась еда. Из Марселя их три.',
        ),
      },
    },
    ...standsOn(groundFloor, 37, 33),
    room: 5,
    photos: [{ drawing: 'cooks-savings', caption: {} }],
    accuracy: 2,
    beacon: 8,
  },
  {
    id: 503,
    code: '503',
    name: {
      gr: 'Η τρίτη ζυγαριά',
      en: 'The third scales',
      de: 'Die dritte Waage',
      fr: 'La troisième balance',
      it: 'La terza bilancia',
      ru: 'Третьи весы',
    },
    description: {
      3: {
        gr: p(
          'Οι έμποροι περίμεναν στην ουρά για την τρίτη ζυγαριά, ενώ οι άλλες έξι έμεναν άδειες. Το 1911 ένας επιθεωρητής την άνοιξε: δεν βρήκε καμία απάτη. Απλώς ο ζυγιστής, ο Ισαάκ Μπενρουμπή, καλημέριζε τον καθένα με το όνομά του.',
        ),
        en: p(
          'Merchants queued for the third scales while the other six stood idle. In 1911 an inspector took them apart and found no trick at all. It was only that the weigher, Isaac Benroubi, greeted everyone by name.',
        ),
        de: p(
          'Vor der dritten Waage standen die Händler Schlange, während die sechs anderen leer blieben. 1911 nahm ein Prüfer sie auseinander und fand keinen Trick. Nur begrüßte der Wäger Isaak Benroubi jeden mit Namen.',
        ),
        fr: p(
          'Les marchands faisaient la queue devant la troisième balance, tandis que les six autres restaient vides. En 1911, un inspecteur la démonta et ne trouva aucune tricherie. Simplement, le peseur, Isaac Benroubi, saluait chacun par son nom.',
        ),
        it: p(
          'I mercanti facevano la fila alla terza bilancia, mentre le altre sei restavano vuote. Nel 1911 un ispettore la smontò e non trovò alcun trucco. Era solo che il pesatore, Isaac Benroubi, salutava tutti per nome.',
        ),
        ru: p(
          'К третьим весам купцы стояли в очереди, а остальные шесть пустовали. В 1911 году инспектор разобрал их и не нашёл никакого обмана. Просто весовщик Исаак Бенруби здоровался с каждым по имени.',
        ),
      },
    },
    ...standsOn(groundFloor, 33, 39),
    room: 5,
    photos: [{ drawing: 'third-scales', caption: {} }],
    accuracy: 3,
    beacon: 8,
  },
  {
    id: 504,
    code: '504',
    name: {
      gr: 'Χήνες για ζύγισμα',
      en: 'Geese for weighing',
      de: 'Gänse zum Wiegen',
      fr: 'Des oies pour peser',
      it: 'Oche per pesare',
      ru: 'Гуси для взвешивания',
    },
    description: {
      3: {
        gr: p(
          'Βαρίδια από αιματίτη, λαξεμένα σαν χήνες που κοιμούνται με το κεφάλι στην πλάτη. Το σχήμα είχε λόγο: από μια χήνα δεν μπορείς να ξύσεις λίγο βάρος χωρίς να φανεί.',
        ),
        en: p(
          'Weights of haematite, carved as geese asleep with their heads on their backs. There was sense in the shape: you can’t shave a little off a goose without anyone noticing.',
        ),
        de: p(
          'Gewichte aus Hämatit, geschnitten als Gänse, die mit dem Kopf auf dem Rücken schlafen. Die Form hatte Sinn: Von einer Gans feilt man nichts ab, ohne dass es auffällt.',
        ),
        fr: p(
          'Des poids d’hématite taillés en oies endormies, la tête sur le dos. La forme avait sa raison : on ne lime pas une oie sans que cela se voie.',
        ),
        it: p(
          'Pesi di ematite scolpiti a forma di oche addormentate, con la testa sul dorso. La forma aveva un senso: da un’oca non si può limare via un po’ di peso senza che si noti.',
        ),
        ru: p(
          'Гири из гематита в виде гусей, которые спят, положив голову на спину. В такой форме был смысл: от гуся нельзя незаметно спилить лишнее.',
        ),
      },
      1: {
        gr: p(
          'Σσσς, οι χήνες κοιμούνται! Πόσες είναι; Βάλε τες στη σειρά με το μάτι: ποια είναι η πιο βαριά;',
        ),
        en: p(
          'Shh, the geese are asleep! How many are there? Put them in order with your eyes: which is the heaviest?',
        ),
        de: p(
          'Psst, die Gänse schlafen! Wie viele sind es? Ordne sie mit den Augen: Welche ist die schwerste?',
        ),
        fr: p(
          'Chut, les oies dorment ! Combien sont-elles ? Range-les avec les yeux : laquelle est la plus lourde ?',
        ),
        it: p('Sst, le oche dormono! Quante sono? Mettile in fila con gli occhi: qual è la più pesante?'),
        ru: p('Тсс, гуси спят! Сколько их? Расставь их взглядом по росту: кто самый тяжёлый?'),
      },
    },
    ...standsOn(groundFloor, 37, 40),
    room: 5,
    photos: [{ drawing: 'goose-weights', caption: {} }],
    accuracy: 2,
    beacon: 8,
  },
  {
    id: 505,
    code: '505',
    name: {
      gr: 'Το σεντούκι με τις πέντε κλειδαριές',
      en: 'The chest with five locks',
      de: 'Die Truhe mit den fünf Schlössern',
      fr: 'Le coffre aux cinq serrures',
      it: 'Il forziere dalle cinque serrature',
      ru: 'Сундук с пятью замками',
    },
    description: {
      3: {
        gr: p(
          'Πέντε συνέταιροι, πέντε κλειδιά: το ταμείο άνοιγε μόνο αν ήταν όλοι παρόντες. Το 1803 ένας από αυτούς χάθηκε στο Αιγαίο. Οι άλλοι τέσσερις περίμεναν δύο χρόνια πριν φωνάξουν κλειδαρά.',
          'Μέσα, πάνω από τα χρήματα, βρήκαν ένα σημείωμα: «Ήξερα ότι θα περιμένετε».',
        ),
        en: p(
          'Five partners, five keys: the chest opened only when all of them were there. In 1803 one of them was lost in the Aegean. The other four waited two years before they called a locksmith.',
          'Inside, on top of the money, lay a note: “I knew you would wait.”',
        ),
        de: p(
          'Fünf Teilhaber, fünf Schlüssel: Die Kasse ging nur auf, wenn alle da waren. 1803 blieb einer in der Ägäis. Die vier anderen warteten zwei Jahre, ehe sie einen Schlosser riefen.',
          'Drinnen, auf dem Geld, lag ein Zettel: „Ich wusste, dass ihr wartet.“',
        ),
        fr: p(
          'Cinq associés, cinq clés : la caisse ne s’ouvrait que si tous étaient là. En 1803, l’un d’eux disparut en mer Égée. Les quatre autres attendirent deux ans avant d’appeler un serrurier.',
          'À l’intérieur, posé sur l’argent, un billet : « Je savais que vous attendriez. »',
        ),
        it: p(
          'Cinque soci, cinque chiavi: la cassa si apriva solo se c’erano tutti. Nel 1803 uno di loro si perse nell’Egeo. Gli altri quattro aspettarono due anni prima di chiamare un fabbro.',
          'Dentro, sopra il denaro, c’era un biglietto: «Sapevo che avreste aspettato».',
        ),
        ru: p(
          'Пять компаньонов, пять ключей: казна открывалась, только когда собирались все. В 1803 году один из них пропал в Эгейском море. Остальные четверо ждали два года, прежде чем позвать слесаря.',
          'Внутри, поверх денег, лежала записка: «Я знал, что вы будете ждать».',
        ),
      },
      1: {
        gr: p(
          'Πέντε κλειδαριές και πέντε φίλοι με ένα κλειδί ο καθένας. Σε ποιους φίλους θα έδινες εσύ τα κλειδιά σου;',
        ),
        en: p('Five locks, and five friends with one key each. Which friends would you give your keys to?'),
        de: p(
          'Fünf Schlösser und fünf Freunde mit je einem Schlüssel. Welchen Freunden würdest du deine Schlüssel geben?',
        ),
        fr: p('Cinq serrures, et cinq amis avec chacun une clé. À quels amis donnerais-tu tes clés ?'),
        it: p(
          'Cinque serrature e cinque amici con una chiave ciascuno. A quali amici daresti le tue chiavi?',
        ),
        ru: p('Пять замков и пять друзей, у каждого по ключу. Кому из друзей ты отдал бы свои ключи?'),
      },
    },
    ...standsOn(groundFloor, 29, 40),
    room: 5,
    photos: [{ drawing: 'five-locks', caption: {} }],
    audio: 'five-locks',
    accuracy: 3,
    beacon: 8,
  },
]
