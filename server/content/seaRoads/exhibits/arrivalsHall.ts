/*
 * Describes the exhibits of the entrance room, each with texts nested first by level and then by
 * language. Level 3 is the longer telling and level 1 speaks to a child; level 2 is left out, so
 * readers need a fallback, as record.ts has with 3, then 2, then 1. standsOn turns the plan
 * position into place and floor, which are spread into the exhibit. The fields room and beacon are
 * typed by hand and have to agree with that position: both points lie in room 1, and 2 is the id
 * of the beacon between them.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { groundFloor } from '../building.ts'

/**
 * Only an exhibit with audio is recorded, so the fog bell is skipped. For the figurehead,
 * record.ts joins the title and whole sentences of level 3 as long as that comes closer to 172
 * characters. In English, title and two sentences make 115; the third would make 239, which is 67
 * over instead of 57 short, so it stops at 115 and writes figurehead.en.mp3. An edit to those
 * opening sentences leaves the existing file as it is until the script is run with that name. An
 * empty caption, as on the bell, is allowed.
 */
export const arrivalsHall: SampleExhibit[] = [
  {
    id: 101,
    code: '101',
    name: {
      gr: 'Το ακρόπρωρο της «Ευανθίας»',
      en: 'The figurehead of the “Evanthia”',
      de: 'Die Galionsfigur der „Evanthia“',
      fr: 'La figure de proue de l’« Évanthia »',
      it: 'La polena dell’«Evanthia»',
      ru: 'Носовая фигура «Эвантии»',
    },
    description: {
      3: {
        gr: p(
          'Κανείς δεν ξέρει ποια ήταν. Ο καπετάνιος έλεγε η γυναίκα του, η γυναίκα του έλεγε κάποια άλλη. Ο ξυλογλύπτης Πέτρος Λιβανός την έβγαλε το 1834 από έναν κορμό καρυδιάς και τη στερέωσε γερμένη μπροστά, σαν να ακούει.',
          'Τριάντα οκτώ χρόνια κοίταζε το κύμα πριν από όλους. Το αριστερό της μάγουλο είναι πιο λείο, γιατί από εκεί φυσούσε το μελτέμι.',
        ),
        en: p(
          'Nobody knows who she was. The captain said his wife; his wife said somebody else. The carver Petros Livanos cut her from one trunk of walnut in 1834 and fixed her leaning forward, as if she were listening.',
          'For thirty-eight years she saw every wave before anyone else did. Her left cheek is smoother: that is where the summer wind came from.',
        ),
        de: p(
          'Niemand weiß, wer sie war. Der Kapitän sagte: seine Frau. Seine Frau sagte: eine andere. Der Schnitzer Petros Livanos holte sie 1834 aus einem einzigen Nussbaumstamm und befestigte sie nach vorn geneigt, als lauschte sie.',
          'Achtunddreißig Jahre lang sah sie jede Welle zuerst. Ihre linke Wange ist glatter: Von dort kam der Sommerwind.',
        ),
        fr: p(
          'Personne ne sait qui elle était. Le capitaine disait : sa femme. Sa femme disait : une autre. Le sculpteur Petros Livanos la tira en 1834 d’un seul tronc de noyer et la fixa penchée en avant, comme si elle écoutait.',
          'Trente-huit ans durant, elle vit chaque vague avant tout le monde. Sa joue gauche est plus lisse : c’est de là que soufflait le vent d’été.',
        ),
        it: p(
          'Nessuno sa chi fosse. Il capitano diceva sua moglie; la moglie diceva un’altra. L’intagliatore Petros Livanos la ricavò nel 1834 da un solo tronco di noce e la fissò protesa in avanti, come se ascoltasse.',
          'Per trentotto anni vide ogni onda prima di tutti. La guancia sinistra è più liscia: da lì soffiava il vento d’estate.',
        ),
        ru: p(
          'Кто она, неизвестно. Капитан говорил, что его жена. Жена говорила, что кто-то другой. В 1834 году резчик Петрос Ливанос вырезал её из цельного ствола ореха и закрепил с наклоном вперёд, будто она прислушивается.',
          'Тридцать восемь лет она первой встречала каждую волну. Левая щека у неё глаже: с той стороны дул летний ветер.',
        ),
      },
      1: {
        gr: p(
          'Αυτή η κυρία ταξίδευε πάντα μπροστά μπροστά, κάτω από την πλώρη, και κάθε κύμα τής έκανε μπάνιο! Μπορείς να σταθείς όπως αυτή, γερμένος μπροστά, χωρίς να πέσεις;',
        ),
        en: p(
          'This lady always travelled at the very front of the ship, and every wave gave her a bath! Can you lean forward like her without falling over?',
        ),
        de: p(
          'Diese Dame fuhr immer ganz vorn am Schiff mit, und jede Welle hat sie gebadet! Kannst du dich so weit vorbeugen wie sie, ohne umzufallen?',
        ),
        fr: p(
          'Cette dame voyageait toujours tout à l’avant du bateau, et chaque vague lui donnait un bain ! Peux-tu te pencher en avant comme elle sans tomber ?',
        ),
        it: p(
          'Questa signora viaggiava sempre in punta alla nave, e ogni onda le faceva il bagno! Riesci a sporgerti in avanti come lei senza cadere?',
        ),
        ru: p(
          'Эта дама всегда плыла впереди всех, на самом носу корабля, и каждая волна её купала! Сможешь наклониться вперёд, как она, и не упасть?',
        ),
      },
    },
    ...standsOn(groundFloor, 17, 37),
    room: 1,
    photos: [
      {
        drawing: 'figurehead',
        caption: {
          gr: 'Καρυδιά, με ίχνη μπλε και χρυσού χρώματος',
          en: 'Walnut, with traces of blue and gold paint',
          de: 'Nussbaum mit Resten von Blau und Gold',
          fr: 'Noyer, traces de peinture bleue et dorée',
          it: 'Noce, con tracce di blu e oro',
          ru: 'Орех, следы синей краски и позолоты',
        },
      },
    ],
    audio: 'figurehead',
    accuracy: 3,
    beacon: 2,
    nfc: 'EVANTHIA',
  },
  {
    id: 102,
    code: '102',
    name: {
      gr: 'Η καμπάνα της ομίχλης',
      en: 'The fog bell',
      de: 'Die Nebelglocke',
      fr: 'La cloche de brume',
      it: 'La campana della nebbia',
      ru: 'Туманный колокол',
    },
    description: {
      3: {
        gr: p(
          'Χύθηκε το 1786 και είχε μία μόνο δουλειά: να χτυπά όσο δεν φαινόταν το λιμάνι. Ένα χτύπημα σήμαινε «εδώ», δύο «όχι από εκεί». Αν τη χαϊδέψετε με την παλάμη, θα σας απαντήσει. Επιτρέπεται.',
        ),
        en: p(
          'It was cast in 1786 for one task: to ring while the harbour could not be seen. One stroke meant “here”, two meant “not that way”. Stroke it with your palm and it will answer. You are allowed to.',
        ),
        de: p(
          '1786 gegossen, für eine einzige Aufgabe: zu läuten, solange man den Hafen nicht sah. Ein Schlag hieß „hier“, zwei hießen „nicht dort entlang“. Streichen Sie mit der Hand darüber, und sie antwortet. Das ist erlaubt.',
        ),
        fr: p(
          'Fondue en 1786 pour une seule tâche : sonner tant qu’on ne voyait pas le port. Un coup disait « ici », deux « pas par là ». Passez la main dessus, elle vous répondra. C’est permis.',
        ),
        it: p(
          'Fu fusa nel 1786 per un solo compito: suonare finché il porto non si vedeva. Un rintocco voleva dire «qui», due «non di là». Accarezzatela con il palmo e vi risponderà. È permesso.',
        ),
        ru: p(
          'Его отлили в 1786 году ради одной работы: звонить, пока гавань скрыта туманом. Один удар значил «здесь», два значили «не туда». Проведите по нему ладонью, и он отзовётся. Это разрешается.',
        ),
      },
      1: {
        gr: p(
          'Κλείσε τα μάτια: είσαι σε μια βάρκα μέσα στην ομίχλη. Ντιν! Από πού ακούγεται; Δείξε με το δάχτυλο!',
        ),
        en: p('Close your eyes: you are in a boat in thick fog. Dong! Where does it come from? Point to it!'),
        de: p(
          'Mach die Augen zu: Du sitzt in einem Boot, mitten im Nebel. Dong! Woher kommt der Ton? Zeig hin!',
        ),
        fr: p(
          'Ferme les yeux : tu es en barque, en plein brouillard. Dong ! D’où vient le son ? Montre du doigt !',
        ),
        it: p(
          'Chiudi gli occhi: sei in barca, nella nebbia fitta. Dong! Da dove viene il suono? Indicalo col dito!',
        ),
        ru: p('Закрой глаза: ты в лодке, а вокруг густой туман. Бом! Откуда звук? Покажи пальцем!'),
      },
    },
    ...standsOn(groundFloor, 23, 37),
    room: 1,
    photos: [{ drawing: 'fog-bell', caption: {} }],
    accuracy: 3,
    beacon: 2,
  },
]
