/*
 * Builds the exhibit records 801 to 803 once, when the module loads, as plain data in six
 * languages. Visitor texts go through p, and the result is stored under a numeric key and then a
 * language code. Positions are not written as finished fields: standsOn takes the shared
 * upperFloor and two numbers, and whatever it returns is spread into the record. The museum object
 * in the parent folder's index spreads this array into its exhibit list, so a record added here
 * turns up there without another edit, at this array's place in the sequence. Nothing here runs
 * again after loading.
 */
import { standsOn } from '../../building.ts'
import { p } from '../../html.ts'
import type { SampleExhibit } from '../../types.ts'
import { upperFloor } from '../building.ts'

/**
 * Description keys vary by record: 801 and 803 have 3 and 1, while 802 has only 3, so a reader
 * asking for key 1 must cope with undefined. In 801 the h3 and ul markup stands outside the p call
 * and is joined on by the template, so a change to that list has to be made in six languages. Some
 * captions are an empty object, which gives undefined for every language code, and 802 has no
 * audio. The standsOn spread comes before room, so the literals after it would win if both held
 * the same key. Id and code repeat the same digits.
 */
export const threadsAndDyes: SampleExhibit[] = [
  {
    id: 801,
    code: '801',
    name: {
      gr: 'Ο γάμος της θάλασσας',
      en: 'The wedding of the sea',
      de: 'Die Hochzeit des Meeres',
      fr: 'Les noces de la mer',
      it: 'Le nozze del mare',
      ru: 'Свадьба моря',
    },
    description: {
      3: {
        gr: `${p(
          'Τέσσερις υφάντρες δούλεψαν δύο χειμώνες, η καθεμιά από μια γωνία, και συναντήθηκαν στη μέση. Γι’ αυτό ο ήλιος έχει δύο αποχρώσεις του χρυσού.',
          'Η σκηνή δείχνει ένα έθιμο που δεν υπήρξε ποτέ: κάθε Μάιο, λέει το υφαντό, η πόλη παντρεύει τη θάλασσα με τη στεριά, για να μη μαλώνουν τον χειμώνα.',
        )}<h3>Ψάξτε</h3><ul><li>το ψάρι που φορά στέφανα</li><li>το πλοίο που φεύγει, ενώ όλα τα άλλα έρχονται</li><li>τον κόμπο που άφησε η νεότερη υφάντρα για υπογραφή, κάτω δεξιά</li></ul>`,
        en: `${p(
          'Four weavers worked for two winters, each from one corner, and met in the middle. That is why the sun has two shades of gold.',
          'It shows a custom that never existed: every May, says the tapestry, the town marries the sea to the land, so that they won’t quarrel in winter.',
        )}<h3>Look for</h3><ul><li>the fish with a wedding crown</li><li>the ship that leaves while all the others arrive</li><li>the knot that the youngest weaver left as a signature, bottom right</li></ul>`,
        de: `${p(
          'Vier Weberinnen arbeiteten zwei Winter lang, jede von einer Ecke aus, und trafen sich in der Mitte. Deshalb hat die Sonne zwei verschiedene Goldtöne.',
          'Das Bild zeigt einen Brauch, den es nie gab: Jeden Mai, sagt der Teppich, verheiratet die Stadt das Meer mit dem Land, damit sie im Winter nicht streiten.',
        )}<h3>Suchen Sie</h3><ul><li>den Fisch mit der Hochzeitskrone</li><li>das Schiff, das ausläuft, während alle anderen einlaufen</li><li>den Knoten, den die jüngste Weberin als Unterschrift hinterließ, unten rechts</li></ul>`,
        fr: `${p(
          'Quatre tisserandes travaillèrent deux hivers, chacune depuis un coin, et se rejoignirent au milieu. Voilà pourquoi le soleil a deux nuances d’or.',
          'La scène montre une coutume qui n’a jamais existé : chaque année en mai, dit la tapisserie, la ville marie la mer et la terre, pour qu’elles ne se disputent pas l’hiver.',
        )}<h3>Cherchez</h3><ul><li>le poisson couronné</li><li>le navire qui part quand tous les autres arrivent</li><li>le nœud que la plus jeune laissa en guise de signature, en bas à droite</li></ul>`,
        it: `${p(
          'Quattro tessitrici lavorarono per due inverni, ognuna da un angolo, e si incontrarono nel mezzo. Per questo il sole ha due sfumature d’oro.',
          'La scena mostra un’usanza mai esistita: ogni maggio, dice l’arazzo, la città sposa il mare con la terra, perché d’inverno non litighino.',
        )}<h3>Cercate</h3><ul><li>il pesce con la corona nuziale</li><li>la nave che parte mentre tutte le altre arrivano</li><li>il nodo che la più giovane lasciò come firma, in basso a destra</li></ul>`,
        ru: `${p(
          'Четыре ткачихи работали две зимы, каждая от своего угла, и встретились посередине. Поэтому у солнца два оттенка золота.',
          'Здесь показан обычай, которого никогда не было: каждый май, уверяет гобелен, город венчает море с сушей, чтобы зимой они не ссорились.',
        )}<h3>Найдите</h3><ul><li>рыбу в свадебном венце</li><li>корабль, который уходит, когда все остальные приходят</li><li>узелок, оставленный младшей ткачихой вместо подписи, внизу справа</li></ul>`,
      },
      1: {
        gr: p('Σε αυτό το υφαντό κρύβεται ένα ψάρι με στέμμα. Το βρήκες; Ψιθύρισέ το μόνο σε έναν φίλο.'),
        en: p('A fish with a crown is hiding in this tapestry. Found it? Whisper it to one friend only.'),
        de: p(
          'In diesem Teppich versteckt sich ein Fisch mit Krone. Gefunden? Flüstere es nur einem Freund zu.',
        ),
        fr: p('Un poisson couronné se cache dans cette tapisserie. Trouvé ? Chuchote-le à un seul ami.'),
        it: p('In questo arazzo si nasconde un pesce con la corona. Trovato? Sussurralo a un solo amico.'),
        ru: p('В этом гобелене прячется рыба в короне. Нашёл? Шепни об этом только одному другу.'),
      },
    },
    ...standsOn(upperFloor, 3, 37),
    room: 8,
    photos: [
      {
        drawing: 'sea-wedding',
        caption: {
          gr: 'Μαλλί και μετάξι, 310 × 230 εκ., 1658',
          en: 'Wool and silk, 310 × 230 cm, 1658',
          de: 'Wolle und Seide, 310 × 230 cm, 1658',
          fr: 'Laine et soie, 310 × 230 cm, 1658',
          it: 'Lana e seta, 310 × 230 cm, 1658',
          ru: 'Шерсть и шёлк, 310 × 230 см, 1658 год',
        },
      },
      { drawing: 'sea-wedding-detail', caption: {} },
    ],
    audio: 'sea-wedding',
    accuracy: 4,
    beacon: 12,
  },
  {
    id: 802,
    code: '802',
    name: {
      gr: 'Το κιλίμι του καραβανιού',
      en: 'The caravan rug',
      de: 'Der Teppich der Karawane',
      fr: 'Le tapis de la caravane',
      it: 'Il tappeto della carovana',
      ru: 'Караванный ковёр',
    },
    description: {
      3: {
        gr: p(
          'Υφάνθηκε στον δρόμο, με τον αργαλειό στημένο κάθε βράδυ στο χώμα. Τα κόκκινα αλλάζουν κάθε λίγα εκατοστά, γιατί άλλαζε και το νερό με το οποίο έβαφαν. Ένας χάρτης της διαδρομής, για όποιον ξέρει πηγάδια.',
        ),
        en: p(
          'It was woven on the road, on a loom pegged into the ground each night. The reds change every few inches because the water for the dye did too. A map of the journey, for anyone who knows wells.',
        ),
        de: p(
          'Er wurde unterwegs gewebt, auf einem Webstuhl, den man jeden Abend in den Boden pflockte. Das Rot wechselt alle paar Zentimeter, weil auch das Wasser zum Färben wechselte. Eine Karte der Reise, für Kenner von Brunnen.',
        ),
        fr: p(
          'On le tissa en chemin, sur un métier piqué chaque soir dans le sol. Les rouges changent tous les quelques centimètres, parce que l’eau de teinture changeait aussi. Une carte du voyage, pour qui connaît les puits.',
        ),
        it: p(
          'Fu tessuto per strada, su un telaio piantato ogni sera nel terreno. I rossi cambiano ogni pochi centimetri, perché cambiava anche l’acqua per tingere. Una mappa del viaggio, per chi conosce i pozzi.',
        ),
        ru: p(
          'Его ткали в пути, каждый вечер вбивая колышки станка в землю. Красный цвет меняется через несколько сантиметров, потому что менялась и вода для краски. Карта путешествия для тех, кто знает колодцы.',
        ),
      },
    },
    ...standsOn(upperFloor, 11, 40),
    room: 8,
    photos: [{ drawing: 'caravan-rug', caption: {} }],
    accuracy: 3,
    beacon: 12,
  },
  {
    id: 803,
    code: '803',
    name: {
      gr: 'Δώδεκα χιλιάδες σαλιγκάρια',
      en: 'Twelve thousand snails',
      de: 'Zwölftausend Schnecken',
      fr: 'Douze mille escargots',
      it: 'Dodicimila lumache',
      ru: 'Двенадцать тысяч улиток',
    },
    description: {
      3: {
        gr: p(
          'Τόσα χρειάζονταν για να βαφτεί ο ποδόγυρος ενός μανδύα. Οι βαφείς ζούσαν έξω από τα τείχη, με τον άνεμο στην πλάτη: η πορφύρα μύριζε σκόρδο και χαλασμένο ψάρι. Οι αυτοκράτορες φορούσαν κι αυτή τη μυρωδιά, και κανείς δεν τους το είπε.',
        ),
        en: p(
          'That is how many it took to dye the hem of one cloak. Dyers lived outside the walls, downwind: purple smelled of garlic and bad fish. Emperors wore the smell too, and nobody told them.',
        ),
        de: p(
          'So viele brauchte man, um den Saum eines Mantels zu färben. Die Färber wohnten vor der Stadtmauer, auf der windabgewandten Seite: Purpur roch nach Knoblauch und altem Fisch. Die Kaiser trugen auch den Geruch, und niemand sagte es ihnen.',
        ),
        fr: p(
          'C’est ce qu’il fallait pour teindre l’ourlet d’un seul manteau. Les teinturiers vivaient hors les murs, sous le vent : la pourpre sentait l’ail et le vieux poisson. Les empereurs portaient aussi l’odeur, et personne ne le leur a dit.',
        ),
        it: p(
          'Tante ne servivano per tingere l’orlo di un mantello. I tintori vivevano fuori le mura, sottovento: la porpora puzzava d’aglio e di pesce vecchio. Gli imperatori indossavano anche l’odore, e nessuno glielo disse.',
        ),
        ru: p(
          'Столько требовалось, чтобы окрасить кайму одного плаща. Красильщики жили за городской стеной, с подветренной стороны: пурпур пах чесноком и лежалой рыбой. Императоры носили и этот запах, но никто им об этом не говорил.',
        ),
      },
      1: {
        gr: p(
          'Το πιο ακριβό χρώμα του κόσμου έβγαινε από σαλιγκάρια και μύριζε απαίσια! Θα το φορούσες για να γίνεις βασιλιάς;',
        ),
        en: p(
          'The most expensive colour in the world came from snails, and it stank! Would you wear it to be a king or queen?',
        ),
        de: p(
          'Die teuerste Farbe der Welt kam aus Schnecken und stank fürchterlich! Würdest du sie tragen, um König oder Königin zu sein?',
        ),
        fr: p(
          'La couleur la plus chère du monde venait d’escargots et puait terriblement ! La porterais-tu pour être roi ou reine ?',
        ),
        it: p(
          'Il colore più caro del mondo veniva dalle lumache e puzzava tantissimo! Lo indosseresti per diventare re o regina?',
        ),
        ru: p(
          'Самую дорогую краску на свете делали из улиток, и воняла она ужасно! Надел бы ты такое, чтобы стать королём?',
        ),
      },
    },
    ...standsOn(upperFloor, 5, 31),
    room: 8,
    photos: [{ drawing: 'purple-snails', caption: {} }],
    audio: 'purple-snails',
    accuracy: 3,
    beacon: 12,
  },
]
