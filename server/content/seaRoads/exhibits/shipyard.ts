import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { groundFloor } from '../building.ts'

/** None of them is tied to a beacon: they are found by the visitor's position. */
export const shipyard: SampleExhibit[] = [
  {
    id: 301,
    code: '301',
    name: {
      gr: 'Το τάμα των είκοσι κουπιών',
      en: 'The votive galley with twenty oars',
      de: 'Die Votivgaleere mit zwanzig Rudern',
      fr: 'La galère votive aux vingt rames',
      it: 'La galea votiva a venti remi',
      ru: 'Вотивная галера о двадцати вёслах',
    },
    description: {
      3: {
        gr: p(
          'Όποιος γλίτωνε από ναυάγιο χάριζε ένα καραβάκι στον ναό. Αυτό εδώ, του 5ου αιώνα π.Χ., έχει στη δεξιά πλευρά δέκα κουπιά και στην αριστερή εννιά. Το δέκατο δεν χάθηκε: δεν φτιάχτηκε ποτέ.',
          'Ο άνθρωπος που τραβούσε εκείνο το κουπί δεν γύρισε.',
        ),
        en: p(
          'Whoever survived a shipwreck gave the temple a little ship. This one, from the 5th century BC, has ten oars on the right side and nine on the left. The tenth was not lost: it was never made.',
          'The man who pulled that oar did not come home.',
        ),
        de: p(
          'Wer einen Schiffbruch überlebte, schenkte dem Tempel ein kleines Schiff. Dieses aus dem 5. Jahrhundert v. Chr. hat rechts zehn Ruder und links neun. Das zehnte ging nicht verloren: Es wurde nie gemacht.',
          'Der Mann, der an diesem Ruder saß, kam nicht zurück.',
        ),
        fr: p(
          'Qui réchappait d’un naufrage offrait au temple un petit navire. Celui-ci, du Ve siècle avant notre ère, a dix rames à droite et neuf à gauche. La dixième n’est pas perdue : elle n’a jamais été faite.',
          'L’homme qui tirait cette rame n’est pas revenu.',
        ),
        it: p(
          'Chi scampava a un naufragio donava al tempio una piccola nave. Questa, del V secolo a.C., ha dieci remi a destra e nove a sinistra. Il decimo non è andato perduto: non fu mai fatto.',
          'L’uomo che tirava quel remo non tornò.',
        ),
        ru: p(
          'Спасшийся при кораблекрушении дарил храму маленький корабль. У этого, V века до н. э., справа десять вёсел, а слева девять. Десятое не потерялось: его и не делали.',
          'Гребец, сидевший на этом весле, не вернулся.',
        ),
      },
      1: {
        gr: p(
          'Μέτρησε τα κουπιά από τη μία πλευρά και μετά από την άλλη. Κάτι λείπει! Κάθε κουπί ήταν ένας φίλος.',
        ),
        en: p(
          'Count the oars on one side, then on the other. Something is missing! Every oar stands for a friend.',
        ),
        de: p(
          'Zähl die Ruder auf der einen Seite und dann auf der anderen. Da fehlt doch eins! Jedes Ruder steht für einen Freund.',
        ),
        fr: p('Compte les rames d’un côté, puis de l’autre. Il en manque une ! Chaque rame est un ami.'),
        it: p('Conta i remi da una parte e poi dall’altra. Ne manca uno! Ogni remo è un amico.'),
        ru: p(
          'Сосчитай вёсла с одной стороны, потом с другой. Одного не хватает! Каждое весло здесь чей-то друг.',
        ),
      },
    },
    ...standsOn(groundFloor, 4, 19),
    room: 3,
    photos: [{ drawing: 'votive-galley', caption: {} }],
    accuracy: 4,
  },
  {
    id: 302,
    code: '302',
    name: {
      gr: 'Το μπρίκι «Ευανθία», 1834',
      en: 'The brig “Evanthia”, 1834',
      de: 'Die Brigg „Evanthia“, 1834',
      fr: 'Le brick « Évanthia », 1834',
      it: 'Il brigantino «Evanthia», 1834',
      ru: 'Бриг «Эвантия», 1834 год',
    },
    description: {
      3: {
        gr: `${p(
          'Το μοντέλο είναι της ίδιας χρονιάς με το πλοίο. Ο ναυπηγός το έφτιαξε πρώτο, για να δει ο πλοιοκτήτης τι θα πληρώσει, και κάθε νομέας του αντιστοιχεί σε έναν πραγματικό. Με διαβήτη και υπομονή θα μπορούσατε να ξαναχτίσετε την «Ευανθία».',
        )}<h3>Μια ζωή σε αριθμούς</h3><ul><li>28 μέτρα μήκος, 11 άνδρες, μία γάτα</li><li>212 ταξίδια, από την Οδησσό ως το Λιβόρνο</li><li>σιτάρι προς τα δυτικά, καφές και κουμπιά προς τα ανατολικά</li></ul>${p(
          'Το 1872 ο τελευταίος καπετάνιος την έριξε επίτηδες στα ρηχά του Αξιού: το πλήρωμα αρνιόταν να αποχαιρετήσει το πλοίο σε διαλυτήριο. Το ακρόπρωρό της σάς υποδέχτηκε στην είσοδο.',
        )}`,
        en: `${p(
          'The model is as old as the ship. The shipwright built it first, to show the owner what he would be paying for, and every rib in it stands for a real one. With a pair of compasses and some patience you could build the “Evanthia” again.',
        )}<h3>A life in numbers</h3><ul><li>28 metres long, 11 men, one cat</li><li>212 voyages, from Odessa to Livorno</li><li>wheat to the west, coffee and buttons to the east</li></ul>${p(
          'In 1872 her last captain ran her aground on purpose in the shallows of the Axios: the crew refused to say goodbye to her in a breaker’s yard. Her figurehead greeted you at the entrance.',
        )}`,
        de: `${p(
          'Das Modell ist so alt wie das Schiff. Der Schiffbauer fertigte es zuerst, damit der Reeder sah, wofür er zahlen sollte, und jeder Spant darin steht für einen echten. Mit Zirkel und Geduld könnten Sie die „Evanthia“ noch einmal bauen.',
        )}<h3>Ein Leben in Zahlen</h3><ul><li>28 Meter lang, 11 Mann, eine Katze</li><li>212 Fahrten, von Odessa bis Livorno</li><li>Weizen nach Westen, Kaffee und Knöpfe nach Osten</li></ul>${p(
          '1872 setzte ihr letzter Kapitän sie absichtlich ins Flachwasser des Axios: Die Mannschaft weigerte sich, auf einer Abwrackwerft Abschied zu nehmen. Ihre Galionsfigur hat Sie am Eingang begrüßt.',
        )}`,
        fr: `${p(
          'Le modèle a l’âge du navire. Le constructeur le fit d’abord, pour montrer à l’armateur ce qu’il allait payer, et chaque membrure en représente une vraie. Avec un compas et de la patience, vous pourriez reconstruire l’« Évanthia ».',
        )}<h3>Une vie en chiffres</h3><ul><li>28 mètres de long, 11 hommes, un chat</li><li>212 voyages, d’Odessa à Livourne</li><li>du blé vers l’ouest, du café et des boutons vers l’est</li></ul>${p(
          'En 1872, son dernier capitaine l’échoua exprès sur les hauts-fonds de l’Axios : l’équipage refusait de lui dire adieu dans un chantier de démolition. Sa figure de proue vous a accueillis à l’entrée.',
        )}`,
        it: `${p(
          'Il modello ha l’età della nave. Il maestro d’ascia lo fece per primo, per mostrare all’armatore che cosa avrebbe pagato, e ogni costola ne rappresenta una vera. Con un compasso e un po’ di pazienza potreste ricostruire l’«Evanthia».',
        )}<h3>Una vita in numeri</h3><ul><li>28 metri di lunghezza, 11 uomini, un gatto</li><li>212 viaggi, da Odessa a Livorno</li><li>grano verso ovest, caffè e bottoni verso est</li></ul>${p(
          'Nel 1872 l’ultimo capitano la fece arenare apposta nelle secche dell’Axios: l’equipaggio si rifiutava di dirle addio in un cantiere di demolizione. La sua polena vi ha accolto all’ingresso.',
        )}`,
        ru: `${p(
          'Модель ровесница корабля. Мастер сделал её первой, чтобы показать судовладельцу, за что тот платит, и каждый шпангоут в ней повторяет настоящий. С циркулем и терпением «Эвантию» можно было бы построить заново.',
        )}<h3>Жизнь в цифрах</h3><ul><li>28 метров в длину, 11 человек, одна кошка</li><li>212 рейсов, от Одессы до Ливорно</li><li>на запад пшеница, на восток кофе и пуговицы</li></ul>${p(
          'В 1872 году последний капитан нарочно посадил её на мель в устье Аксьоса: команда отказалась прощаться с ним на корабельном кладбище. Её носовая фигура встретила вас у входа.',
        )}`,
      },
    },
    ...standsOn(groundFloor, 11, 13),
    room: 3,
    photos: [
      {
        drawing: 'brig',
        caption: {
          gr: 'Κλίμακα 1:24, ξύλο αχλαδιάς και λινάρι',
          en: 'Scale 1:24, pear wood and linen',
          de: 'Maßstab 1:24, Birnbaum und Leinen',
          fr: 'Échelle 1:24, poirier et lin',
          it: 'Scala 1:24, legno di pero e lino',
          ru: 'Масштаб 1:24, груша и лён',
        },
      },
      {
        drawing: 'brig-at-sea',
        caption: {
          gr: 'Το μπρίκι στον Θερμαϊκό, λάδι άγνωστου ναύτη. Στο κατάστρωμα διακρίνονται έντεκα άνδρες και η γάτα· ο ζωγράφος έβαλε τον εαυτό του στο πηδάλιο, αν και σύμφωνα με το ημερολόγιο εκείνη τη μέρα έπλενε πιάτα.',
          en: 'The brig in the Thermaic Gulf, in oils by an unknown sailor. Eleven men and the cat can be made out on deck; the painter put himself at the helm, although the log says that he was washing dishes that day.',
          de: 'Die Brigg im Thermaischen Golf, Öl, von einem unbekannten Matrosen. An Deck sind elf Mann und die Katze zu erkennen; sich selbst malte er ans Ruder, obwohl er laut Logbuch an diesem Tag Geschirr spülte.',
          fr: 'Le brick dans le golfe Thermaïque, huile d’un matelot inconnu. On distingue sur le pont onze hommes et le chat ; le peintre s’est mis à la barre, alors que selon le journal de bord il faisait ce jour-là la vaisselle.',
          it: 'Il brigantino nel golfo Termaico, olio di un marinaio ignoto. Sul ponte si distinguono undici uomini e il gatto; il pittore si mise al timone, anche se secondo il giornale di bordo quel giorno lavava i piatti.',
          ru: 'Бриг в заливе Термаикос, масло, неизвестный матрос. На палубе видны одиннадцать человек и кошка; себя художник поставил к штурвалу, хотя, судя по журналу, в тот день он мыл посуду.',
        },
      },
    ],
    audio: 'brig',
    accuracy: 4,
    qrCustom: 'EVANTHIA-1834',
  },
  {
    id: 303,
    code: '303',
    name: {
      gr: 'Πέτρινη άγκυρα με τρεις τρύπες',
      en: 'Stone anchor with three holes',
      de: 'Steinanker mit drei Löchern',
      fr: 'Ancre de pierre à trois trous',
      it: 'Ancora di pietra a tre fori',
      ru: 'Каменный якорь с тремя отверстиями',
    },
    description: {
      3: {
        gr: p(
          'Η πάνω τρύπα είναι για το σχοινί, οι δύο κάτω για ξύλινα δόντια που γαντζώνονταν στον βυθό. Ζυγίζει 120 κιλά. Τα πλοία κουβαλούσαν δέκα τέτοιες και τις έχαναν εύκολα, όπως εμείς τις ομπρέλες.',
        ),
        en: p(
          'The upper hole took the rope, the two lower ones held wooden teeth that bit into the sea bed. It weighs 120 kilos. Ships carried ten of these and lost them the way we lose umbrellas.',
        ),
        de: p(
          'Durch das obere Loch lief das Tau, in den beiden unteren steckten Holzzähne, die sich in den Grund bissen. Er wiegt 120 Kilo. Schiffe hatten zehn davon an Bord und verloren sie wie wir Regenschirme.',
        ),
        fr: p(
          'Le trou du haut recevait le câble, les deux du bas des dents de bois qui mordaient le fond. Elle pèse 120 kilos. Les navires en emportaient dix et les perdaient comme nous perdons nos parapluies.',
        ),
        it: p(
          'Nel foro in alto passava la cima, nei due in basso stavano denti di legno che mordevano il fondale. Pesa 120 chili. Le navi ne portavano dieci e le perdevano come noi perdiamo gli ombrelli.',
        ),
        ru: p(
          'В верхнее отверстие продевали канат, в два нижних вставляли деревянные зубья, которые цеплялись за дно. Весит он 120 килограммов. На корабль брали десяток таких и теряли их, как мы зонты.',
        ),
      },
    },
    ...standsOn(groundFloor, 18, 19),
    room: 3,
    photos: [{ drawing: 'stone-anchor', caption: {} }],
    accuracy: 3,
  },
  {
    id: 304,
    code: '304',
    name: {
      gr: 'Η μυρωδιά της πίσσας',
      en: 'The smell of pitch',
      de: 'Der Geruch von Pech',
      fr: 'L’odeur de la poix',
      it: 'L’odore della pece',
      ru: 'Запах смолы',
    },
    description: {
      3: {
        gr: p(
          'Εδώ δεν υπάρχει τίποτα να δείτε, γι’ αυτό λείπει και η φωτογραφία. Σηκώστε το καπάκι και μυρίστε: πεύκο, καπνός, λίγο λεμόνι. Έτσι μύριζε όλη η παραλία την άνοιξη, όταν οι καλαφάτες έκλειναν τις βάρκες.',
        ),
        en: p(
          'There is nothing to see here, which is why there is no photo. Lift the lid and smell: pine, smoke, a little lemon. The whole shore smelled like this in spring, when the caulkers sealed the boats.',
        ),
        de: p(
          'Hier gibt es nichts zu sehen, deshalb fehlt auch das Foto. Heben Sie den Deckel und riechen Sie: Kiefer, Rauch, etwas Zitrone. So roch im Frühling das ganze Ufer, wenn die Kalfaterer die Boote abdichteten.',
        ),
        fr: p(
          'Ici, il n’y a rien à voir, d’où l’absence de photo. Soulevez le couvercle et sentez : pin, fumée, un peu de citron. Au printemps, tout le rivage sentait cela, quand les calfats étanchaient les barques.',
        ),
        it: p(
          'Qui non c’è niente da vedere, perciò manca la foto. Sollevate il coperchio e annusate: pino, fumo, un po’ di limone. In primavera tutta la riva odorava così, quando i calafati sigillavano le barche.',
        ),
        ru: p(
          'Смотреть здесь не на что, поэтому нет и фотографии. Поднимите крышку и понюхайте: сосна, дым, немного лимона. Так весной пах весь берег, когда конопатчики готовили лодки.',
        ),
      },
      1: {
        gr: p(
          'Άνοιξε το κουτί και μύρισε! Σου θυμίζει δάσος, φωτιά ή γαριδάκια; Έτσι μύριζαν όλα τα καράβια.',
        ),
        en: p(
          'Open the box and sniff! Does it smell of forest, of bonfire or of crisps? All ships used to smell like this.',
        ),
        de: p(
          'Mach den Kasten auf und schnupper! Riecht es nach Wald, nach Lagerfeuer oder nach Chips? So rochen früher alle Schiffe.',
        ),
        fr: p(
          'Ouvre la boîte et renifle ! Ça sent la forêt, le feu de camp ou les chips ? Tous les bateaux sentaient comme ça.',
        ),
        it: p(
          'Apri la scatola e annusa! Sa di bosco, di falò o di patatine? Una volta tutte le navi avevano questo odore.',
        ),
        ru: p(
          'Открой коробку и понюхай! Чем пахнет: лесом, костром или чипсами? Так раньше пахли все корабли.',
        ),
      },
    },
    ...standsOn(groundFloor, 18, 5),
    room: 3,
    photos: [],
    audio: 'smell-of-pitch',
    accuracy: 3,
  },
  {
    id: 305,
    code: '305',
    name: {
      gr: 'Η βάρκα που βλέπει',
      en: 'The boat that can see',
      de: 'Das Boot, das sehen kann',
      fr: 'La barque qui voit',
      it: 'La barca che vede',
      ru: 'Зрячая лодка',
    },
    description: {
      3: {
        gr: p(
          'Τα μάτια στην πλώρη δεν είναι στολίδι. Μια βάρκα χωρίς μάτια, έλεγαν οι ψαράδες της Αύρας, πέφτει στα βράχια. Κάθε Πάσχα τα έβαφαν από την αρχή: μετρήσαμε σαράντα ένα στρώματα χρώμα.',
        ),
        en: p(
          'The eyes on the bow are no ornament. A boat without eyes, said the fishermen of Avra, runs onto the rocks. They were repainted every Easter: we counted forty-one coats.',
        ),
        de: p(
          'Die Augen am Bug sind kein Schmuck. Ein Boot ohne Augen, sagten die Fischer von Avra, läuft auf die Felsen. Jedes Jahr zu Ostern malten sie sie neu: Wir haben einundvierzig Farbschichten gezählt.',
        ),
        fr: p(
          'Les yeux de la proue ne sont pas un ornement. Une barque sans yeux, disaient les pêcheurs d’Avra, va droit sur les rochers. On les repeignait chaque année à Pâques : nous avons compté quarante et une couches.',
        ),
        it: p(
          'Gli occhi sulla prua non sono un ornamento. Una barca senza occhi, dicevano i pescatori di Avra, finisce sugli scogli. Ogni Pasqua li ridipingevano: abbiamo contato quarantuno strati di colore.',
        ),
        ru: p(
          'Глаза на носу вовсе не украшение. Лодка без глаз, говорили рыбаки с Авры, налетит на скалы. Их подновляли каждую Пасху: мы насчитали сорок один слой краски.',
        ),
      },
      1: {
        gr: p('Η βάρκα σε κοιτάζει! Χωρίς μάτια, πώς θα έβρισκε τον δρόμο για το σπίτι; Πώς θα την έλεγες;'),
        en: p(
          'The boat is looking at you! How would it find the way home without eyes? What would you call it?',
        ),
        de: p(
          'Das Boot schaut dich an! Wie sollte es ohne Augen nach Hause finden? Welchen Namen würdest du ihm geben?',
        ),
        fr: p(
          'La barque te regarde ! Sans yeux, comment rentrerait-elle à la maison ? Quel nom lui donnerais-tu ?',
        ),
        it: p('La barca ti guarda! Senza occhi, come farebbe a tornare a casa? E tu, che nome le daresti?'),
        ru: p('Лодка смотрит на тебя! Как бы она без глаз нашла дорогу домой? А как бы ты её назвал?'),
      },
    },
    ...standsOn(groundFloor, 5, 5),
    room: 3,
    photos: [{ drawing: 'seeing-boat', caption: {} }],
    accuracy: 4,
  },
]
