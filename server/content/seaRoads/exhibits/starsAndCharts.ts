/*
 * Builds the exhibit records for room 6 as one constant array, holding visitor texts, a position
 * on the upper floor and the names of drawings and audio. All the work happens once, while the
 * module loads: p wraps the paragraph texts, and standsOn takes the floor with two numbers and
 * returns fields that are spread into the record. Because those calls run at load time, upperFloor
 * has to be initialised before this module is evaluated, so an import cycle through the building
 * module would break it. Nothing here changes the records afterwards.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { upperFloor } from '../building.ts'

/**
 * The number is kept twice and must change in both places: id 601 goes with code '601'.
 * Description key 3 is present in every record, but key 1 is missing from 602, 604 and 606, so
 * readers must allow for its absence. In 601 the heading and list sit between two p calls as raw
 * markup, so tags have to be balanced by hand in all six languages. Beacon follows position: first
 * coordinates 5, 9 and 3 go with beacon 9, while 16, 18 and 13 go with beacon 10, so moving an
 * exhibit may mean changing both. Properties written after the standsOn spread win over equal keys
 * from it.
 */
export const starsAndCharts: SampleExhibit[] = [
  {
    id: 601,
    code: '601',
    name: {
      gr: 'Ο αστρολάβος της Ζαχρά',
      en: 'Zahra’s astrolabe',
      de: 'Zahras Astrolabium',
      fr: 'L’astrolabe de Zahra',
      it: 'L’astrolabio di Zahra',
      ru: 'Астролябия Захры',
    },
    description: {
      3: {
        gr: `${p(
          'Ένας ολόκληρος ουρανός σε ένα πιάτο. Τον έφτιαξε στο Χαλέπι το 1126 η Ζαχρά, κόρη οργανοποιού, και έβαλε την υπογραφή της εκεί όπου μόνο ένας άλλος τεχνίτης θα κοίταζε: κάτω από τον πείρο.',
        )}<h3>Πώς βρίσκεις την ώρα τη νύχτα</h3><ol><li>Διάλεξε ένα άστρο που γνωρίζεις.</li><li>Μέτρησε το ύψος του με τον κανόνα στην πίσω πλευρά.</li><li>Γύρισε το δίχτυ μπροστά, ώσπου η μύτη του άστρου να δείξει αυτό το ύψος.</li><li>Διάβασε την ώρα στο χείλος.</li></ol>${p('Θέλει δύο λεπτά. Η Ζαχρά, λένε, ήθελε δεκαπέντε δευτερόλεπτα.')}`,
        en: `${p(
          'A whole sky on one plate. It was made in Aleppo in 1126 by Zahra, an instrument maker’s daughter, who signed it where only another craftsman would ever look: under the pin.',
        )}<h3>How to tell the time at night</h3><ol><li>Choose a star that you know.</li><li>Measure its height with the rule on the back.</li><li>Turn the net on the front until the star’s pointer shows that height.</li><li>Read the hour at the edge.</li></ol>${p('It takes two minutes. Zahra is said to have needed fifteen seconds.')}`,
        de: `${p(
          'Ein ganzer Himmel auf einem Teller. Zahra, die Tochter eines Instrumentenmachers, fertigte ihn 1126 in Aleppo und signierte dort, wo nur ein anderer Handwerker nachsehen würde: unter dem Stift.',
        )}<h3>So liest man nachts die Zeit ab</h3><ol><li>Wählen Sie einen Stern, den Sie kennen.</li><li>Messen Sie mit dem Lineal auf der Rückseite seine Höhe.</li><li>Drehen Sie vorn das Netz, bis die Spitze des Sterns diese Höhe zeigt.</li><li>Lesen Sie am Rand die Stunde ab.</li></ol>${p('Das dauert zwei Minuten. Zahra brauchte angeblich fünfzehn Sekunden.')}`,
        fr: `${p(
          'Un ciel entier dans une assiette. Zahra, fille d’un facteur d’instruments, le fabriqua à Alep en 1126 et le signa là où seul un autre artisan irait voir : sous la goupille.',
        )}<h3>Lire l’heure la nuit</h3><ol><li>Choisissez une étoile que vous connaissez.</li><li>Mesurez sa hauteur avec la règle du dos.</li><li>Tournez l’araignée, devant, jusqu’à ce que la pointe de l’étoile marque cette hauteur.</li><li>Lisez l’heure sur le bord.</li></ol>${p('Comptez deux minutes. Zahra, dit-on, en avait pour quinze secondes.')}`,
        it: `${p(
          'Un cielo intero in un piatto. Lo fece ad Aleppo nel 1126 Zahra, figlia di un costruttore di strumenti, e lo firmò dove solo un altro artigiano avrebbe guardato: sotto il perno.',
        )}<h3>Come leggere l’ora di notte</h3><ol><li>Scegliete una stella che conoscete.</li><li>Misuratene l’altezza con l’alidada sul dorso.</li><li>Girate la rete, sul davanti, finché la punta della stella segna quell’altezza.</li><li>Leggete l’ora sul bordo.</li></ol>${p('Ci vogliono due minuti. A Zahra, dicono, bastavano quindici secondi.')}`,
        ru: `${p(
          'Целое небо на одной тарелке. Астролябию сделала в Алеппо в 1126 году Захра, дочь мастера инструментов, и подписала там, куда заглянет лишь другой мастер: под штифтом.',
        )}<h3>Как узнать время ночью</h3><ol><li>Выберите знакомую звезду.</li><li>Измерьте её высоту линейкой на обороте.</li><li>Поверните сетку спереди, пока остриё звезды не покажет эту высоту.</li><li>Прочтите час на ободе.</li></ol>${p('На это уходит две минуты. Захре, говорят, хватало пятнадцати секунд.')}`,
      },
      1: {
        gr: p(
          'Κάθε μικρή μύτη σε αυτό το μεταλλικό δίχτυ είναι ένα άστρο. Γυρνάς το δίχτυ και γυρνάει ο ουρανός! Πόσα άστρα βρίσκεις;',
        ),
        en: p(
          'Every little point on this metal net is a star. Turn the net and the whole sky turns! How many stars can you find?',
        ),
        de: p(
          'Jede kleine Spitze an diesem Metallnetz ist ein Stern. Drehst du das Netz, dreht sich der Himmel! Wie viele Sterne findest du?',
        ),
        fr: p(
          'Chaque petite pointe de ce filet de métal est une étoile. On tourne le filet et tout le ciel tourne ! Combien d’étoiles trouves-tu ?',
        ),
        it: p(
          'Ogni puntina di questa rete di metallo è una stella. Giri la rete e gira tutto il cielo! Quante stelle trovi?',
        ),
        ru: p(
          'Каждый маленький зубчик на этой металлической сетке означает звезду. Повернёшь сетку, и повернётся всё небо! Сколько звёзд ты найдёшь?',
        ),
      },
    },
    ...standsOn(upperFloor, 5, 12),
    room: 6,
    photos: [
      {
        drawing: 'astrolabe',
        caption: {
          gr: 'Ορείχαλκος, διάμετρος 17 εκ.',
          en: 'Brass, diameter 17 cm',
          de: 'Messing, Durchmesser 17 cm',
          fr: 'Laiton, diamètre 17 cm',
          it: 'Ottone, diametro 17 cm',
          ru: 'Латунь, диаметр 17 см',
        },
      },
      {
        drawing: 'astrolabe-detail',
        caption: {
          gr: 'Οι μύτες των άστρων',
          en: 'The pointers of the stars',
          de: 'Die Spitzen der Sterne',
          fr: 'Les pointes des étoiles',
          it: 'Le punte delle stelle',
          ru: 'Острия звёзд',
        },
      },
    ],
    audio: 'astrolabe',
    accuracy: 2,
    beacon: 9,
    qrCustom: 'ZAHRA-1126',
  },
  {
    id: 602,
    code: '602',
    name: {
      gr: 'Ο χάρτης χωρίς στεριά',
      en: 'The chart without land',
      de: 'Die Karte ohne Land',
      fr: 'La carte sans terre',
      it: 'La carta senza terra',
      ru: 'Карта без суши',
    },
    description: {
      3: {
        gr: p(
          'Ο χαρτογράφος σχεδίασε μόνο ό,τι χρειάζεται ένας ναυτικός: ακτές, βράχια, λιμάνια και τριάντα δύο ανέμους. Πίσω από την ακτή δεν υπάρχει τίποτα, ούτε βουνά ούτε βασιλιάδες. «Εκεί», σημείωσε στο περιθώριο το 1487, «δεν επιπλέει κανείς».',
        ),
        en: p(
          'The mapmaker drew only what a sailor needs: shores, rocks, harbours and thirty-two winds. Behind the coast there is nothing, neither mountains nor kings. “Nothing floats there,” he noted in the margin in 1487.',
        ),
        de: p(
          'Der Kartenmacher zeichnete nur, was ein Seemann braucht: Ufer, Felsen, Häfen und zweiunddreißig Winde. Hinter der Küste ist nichts, weder Berge noch Könige. „Dort schwimmt nichts“, schrieb er 1487 an den Rand.',
        ),
        fr: p(
          'Le cartographe n’a dessiné que ce qu’il faut à un marin : des rivages, des rochers, des ports et trente-deux vents. Derrière la côte, rien, ni montagnes ni rois. « Là, rien ne flotte », nota-t-il en marge en 1487.',
        ),
        it: p(
          'Il cartografo disegnò solo ciò che serve a un marinaio: rive, scogli, porti e trentadue venti. Dietro la costa non c’è nulla, né monti né re. «Là non galleggia niente», annotò a margine nel 1487.',
        ),
        ru: p(
          'Картограф нарисовал только то, что нужно моряку: берега, скалы, гавани и тридцать два ветра. За береговой линией пусто, нет ни гор, ни королей. «Там ничего не плавает», пометил он на полях в 1487 году.',
        ),
      },
    },
    ...standsOn(upperFloor, 9, 18),
    room: 6,
    photos: [{ drawing: 'sea-chart', caption: {} }],
    accuracy: 2,
    beacon: 9,
  },
  {
    id: 603,
    code: '603',
    name: {
      gr: 'Η κλεψύδρα της μισής ώρας',
      en: 'The half-hour glass',
      de: 'Das Halbstundenglas',
      fr: 'Le sablier d’une demi-heure',
      it: 'La clessidra della mezz’ora',
      ru: 'Получасовые склянки',
    },
    description: {
      3: {
        gr: p(
          'Το πιο μικρό παιδί του πληρώματος τη γύριζε κάθε μισή ώρα και φώναζε τον αριθμό. Αν βιαζόταν λίγο, η βάρδια τελείωνε νωρίτερα και το πλοίο έπλεε, στα χαρτιά, πιο γρήγορα. Οι ναυτικοί το έλεγαν «τρώω την άμμο».',
        ),
        en: p(
          'The youngest boy on board turned it every half hour and called out the number. If he was a little early, the watch was shorter and the ship, on paper, faster. Sailors called it “eating sand”.',
        ),
        de: p(
          'Der jüngste Schiffsjunge drehte es jede halbe Stunde um und rief die Zahl aus. War er etwas zu früh, wurde die Wache kürzer und das Schiff, auf dem Papier, schneller. Die Matrosen nannten das „Sand essen“.',
        ),
        fr: p(
          'Le plus jeune mousse le retournait toutes les demi-heures et criait le compte. S’il se pressait un peu, le quart raccourcissait et le navire, sur le papier, allait plus vite. Les marins appelaient cela « manger du sable ».',
        ),
        it: p(
          'Il mozzo più giovane la girava ogni mezz’ora e gridava il numero. Se aveva un po’ di fretta, il turno si accorciava e la nave, sulla carta, andava più veloce. I marinai lo chiamavano «mangiare la sabbia».',
        ),
        ru: p(
          'Самый младший юнга переворачивал их каждые полчаса и выкрикивал счёт. Стоило поторопиться, и вахта становилась короче, а корабль, на бумаге, быстрее. Моряки называли это «есть песок».',
        ),
      },
      1: {
        gr: p(
          'Δουλειά σου είναι να γυρίζεις την κλεψύδρα κάθε μισή ώρα, μέρα και νύχτα. Θα έκλεβες λίγο, για να κοιμηθείς νωρίτερα;',
        ),
        en: p(
          'Your job is to turn the glass every half hour, day and night. Would you cheat a little to get to bed sooner?',
        ),
        de: p(
          'Deine Aufgabe: das Glas jede halbe Stunde umdrehen, Tag und Nacht. Würdest du ein bisschen schummeln, um früher ins Bett zu kommen?',
        ),
        fr: p(
          'Ton travail : retourner le sablier toutes les demi-heures, jour et nuit. Tricherais-tu un peu pour aller au lit plus tôt ?',
        ),
        it: p(
          'Il tuo lavoro è girare la clessidra ogni mezz’ora, giorno e notte. Bareresti un pochino per andare a letto prima?',
        ),
        ru: p(
          'Твоя работа: переворачивать склянки каждые полчаса, днём и ночью. Схитрил бы немножко, чтобы пораньше лечь спать?',
        ),
      },
    },
    ...standsOn(upperFloor, 3, 19),
    room: 6,
    photos: [{ drawing: 'half-hour-glass', caption: {} }],
    accuracy: 2,
    beacon: 9,
  },
  {
    id: 604,
    code: '604',
    name: {
      gr: 'Ο οκτάντας του καπετάν Ματθαίου',
      en: 'Captain Matthaios’ octant',
      de: 'Der Oktant des Kapitäns Matthaios',
      fr: 'L’octant du capitaine Matthaios',
      it: 'L’ottante del capitano Matthaios',
      ru: 'Октант капитана Маттеоса',
    },
    description: {
      3: {
        gr: p(
          'Έβενος, ορείχαλκος και ελεφαντόδοντο. Με αυτόν κατέβαζε κανείς τον ήλιο στον ορίζοντα και διάβαζε πόσο ψηλά βρισκόταν. Το χρονόμετρο του ίδιου πλοίου, η «Υπομονή», βρίσκεται στο Σπίτι των Ωρών στο Λίμπεκ. Μόνο μαζί ήξεραν πού είναι.',
        ),
        en: p(
          'Ebony, brass and ivory. With it you brought the sun down to the horizon and read how high it stood. The chronometer of the same ship, “Patience”, is in the House of Hours in Lübeck. Only together did they know where they were.',
        ),
        de: p(
          'Ebenholz, Messing und Elfenbein. Mit ihm holte man die Sonne auf den Horizont herunter und las ihre Höhe ab. Das Chronometer desselben Schiffes, „Geduld“, liegt im Haus der Stunden in Lübeck. Nur zusammen wussten sie, wo sie waren.',
        ),
        fr: p(
          'Ébène, laiton et ivoire. Avec lui, on faisait descendre le soleil sur l’horizon et on lisait sa hauteur. Le chronomètre du même navire, « Patience », est à la Maison des Heures de Lübeck. Ensemble seulement, ils savaient où ils étaient.',
        ),
        it: p(
          'Ebano, ottone e avorio. Con questo si faceva scendere il sole sull’orizzonte e se ne leggeva l’altezza. Il cronometro della stessa nave, «Pazienza», è alla Casa delle Ore di Lubecca. Solo insieme sapevano dove si trovavano.',
        ),
        ru: p(
          'Чёрное дерево, латунь и слоновая кость. С его помощью солнце опускали на горизонт и читали его высоту. Хронометр с того же корабля, «Терпение», хранится в Доме Часов в Любеке. Только вдвоём они знали, где находятся.',
        ),
      },
    },
    ...standsOn(upperFloor, 16, 13),
    room: 6,
    photos: [{ drawing: 'octant', caption: {} }],
    accuracy: 2,
    beacon: 10,
    linkedMuseum: 5,
  },
  {
    id: 605,
    code: '605',
    name: {
      gr: 'Η πυξίδα που έδειχνε την Αύρα',
      en: 'The compass that pointed to Avra',
      de: 'Der Kompass, der nach Avra zeigte',
      fr: 'La boussole qui montrait Avra',
      it: 'La bussola che indicava Avra',
      ru: 'Компас, который показывал на Авру',
    },
    description: {
      3: {
        gr: p(
          'Η βελόνα δείχνει βορρά όπως όλες. Το τριαντάφυλλο όμως είναι κολλημένο στραβά: στη θέση του βορρά βρίσκεται το νησί του καπετάνιου. Όπου κι αν ταξίδευε, αρκούσε να ακολουθήσει τον κρίνο για να γυρίσει σπίτι. Λειτουργούσε μόνο από τα νότια.',
        ),
        en: p(
          'The needle points north like any other. But the card is glued on crooked: where north should be lies the captain’s island. Wherever he went, he only had to follow the lily to get home. It worked from the south only.',
        ),
        de: p(
          'Die Nadel zeigt nach Norden wie jede andere. Doch die Rose ist schief aufgeklebt: Wo Norden stehen sollte, liegt die Insel des Kapitäns. Wo er auch war, er musste nur der Lilie folgen, um heimzukommen. Das klappte allerdings nur von Süden her.',
        ),
        fr: p(
          'L’aiguille montre le nord, comme toutes les autres. Mais la rose est collée de travers : à la place du nord se trouve l’île du capitaine. Où qu’il fût, il n’avait qu’à suivre la fleur de lys pour rentrer. Cela ne marchait que du sud.',
        ),
        it: p(
          'L’ago indica il nord come tutti gli altri. Ma la rosa è incollata storta: al posto del nord c’è l’isola del capitano. Ovunque fosse, gli bastava seguire il giglio per tornare a casa. Funzionava solo da sud.',
        ),
        ru: p(
          'Стрелка, как у всех, смотрит на север. Но картушка наклеена криво: на месте севера лежит остров капитана. Где бы он ни был, довольно было идти за лилией, чтобы вернуться домой. Правда, получалось это только с юга.',
        ),
      },
      1: {
        gr: p(
          'Αυτή η πυξίδα δείχνει πάντα το σπίτι του καπετάνιου. Κλείσε τα μάτια και δείξε: πού είναι το δικό σου σπίτι;',
        ),
        en: p(
          'This compass always shows the way to the captain’s house. Close your eyes and point: where is yours?',
        ),
        de: p('Dieser Kompass zeigt immer zum Haus des Kapitäns. Mach die Augen zu und zeig: Wo ist deins?'),
        fr: p(
          'Cette boussole montre toujours la maison du capitaine. Ferme les yeux et montre du doigt : où est la tienne ?',
        ),
        it: p(
          'Questa bussola indica sempre la casa del capitano. Chiudi gli occhi e indica col dito: dov’è la tua?',
        ),
        ru: p(
          'Этот компас всегда показывает дорогу к дому капитана. Закрой глаза и покажи рукой: где твой дом?',
        ),
      },
    },
    ...standsOn(upperFloor, 18, 21),
    room: 6,
    photos: [{ drawing: 'home-compass', caption: {} }],
    accuracy: 2,
    beacon: 10,
  },
  {
    id: 606,
    code: '606',
    name: {
      gr: 'Η ουράνια σφαίρα με το λάθος',
      en: 'The celestial globe with the mistake',
      de: 'Der Himmelsglobus mit dem Fehler',
      fr: 'Le globe céleste et son erreur',
      it: 'Il globo celeste con l’errore',
      ru: 'Небесный глобус с ошибкой',
    },
    description: {
      3: {
        gr: p(
          'Ανάμεσα στον Ωρίωνα και τον Ταύρο φέγγει ένα άστρο που δεν υπάρχει. Ο τεχνίτης το πρόσθεσε το 1702 για την κόρη του, που μόλις είχε γεννηθεί. Επί εκατό χρόνια οι καπετάνιοι το έψαχναν, και μερικοί ορκίζονταν ότι το είδαν.',
        ),
        en: p(
          'Between Orion and the Bull shines a star that does not exist. The maker added it in 1702 for his newborn daughter. For a hundred years captains looked for it, and some swore that they had seen it.',
        ),
        de: p(
          'Zwischen Orion und Stier leuchtet ein Stern, den es nicht gibt. Der Meister fügte ihn 1702 für seine neugeborene Tochter hinzu. Hundert Jahre lang suchten ihn die Kapitäne, und manche schworen, ihn gesehen zu haben.',
        ),
        fr: p(
          'Entre Orion et le Taureau brille une étoile qui n’existe pas. L’artisan l’ajouta en 1702 pour sa fille qui venait de naître. Cent ans durant, les capitaines la cherchèrent, et certains jurèrent l’avoir vue.',
        ),
        it: p(
          'Fra Orione e il Toro brilla una stella che non esiste. L’artigiano la aggiunse nel 1702 per la figlia appena nata. Per cent’anni i capitani la cercarono, e alcuni giurarono di averla vista.',
        ),
        ru: p(
          'Между Орионом и Тельцом сияет звезда, которой нет. Мастер добавил её в 1702 году в честь новорождённой дочери. Сто лет капитаны искали её на небе, и некоторые клялись, что видели.',
        ),
      },
    },
    ...standsOn(upperFloor, 13, 21),
    room: 6,
    photos: [{ drawing: 'celestial-globe', caption: {} }],
    audio: 'celestial-globe',
    accuracy: 3,
    beacon: 10,
  },
]
