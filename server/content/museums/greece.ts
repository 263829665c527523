/*
 * Provides two museums in Greece as typed literals whose descriptions are put together by p while
 * the module loads. Greek texts stand under the key gr, not under the ISO code el, and the same gr
 * appears in languages. record.ts depends on that key: it looks up a voice by it and turns it into
 * el only for the sentence splitter. Renaming it in one place would break the lookup of texts by
 * language. The strings keep their typographic quotes and dashes, since they are meant for reading
 * and are not parsed here.
 */
import { p } from '../html.ts'
import type { SampleMuseum } from '../types.ts'

/**
 * The timetable states a rule and then its exception: Friday opens at 11:00 like the other days
 * but closes at 22:00 instead of 19:00. Code that took only the first range would cut off the
 * candlelight tours that the description promises for Friday evenings. zipCode has to be a string,
 * as '546 34' contains a space that belongs to the Greek way of writing it. languages begins with
 * the language of the country, as in the other museums here, and the order is worth keeping when
 * one is added.
 */
export const lanternHouse: SampleMuseum = {
  id: 2,
  name: {
    gr: 'Το Σπίτι των Φαναριών',
    en: 'The Lantern House',
    de: 'Das Laternenhaus',
    fr: 'La Maison des lanternes',
    it: 'La Casa delle Lanterne',
    ru: 'Дом фонарей',
  },
  description: {
    gr: p(
      'Πριν ανάψουν οι λάμπες του δρόμου, κάθε σπίτι της Άνω Πόλης κρεμούσε το δικό του φανάρι. Σε ένα αρχοντικό του 1868 φωτίζονται ξανά τριακόσια από αυτά: φανάρια αμαξάδων, νυχτοφυλάκων, ψαράδων και γάμων.',
      'Κάθε Παρασκευή βράδυ σβήνουμε το ηλεκτρικό και η ξενάγηση γίνεται με κεριά.',
    ),
    en: p(
      'Before there were street lamps, every house in the upper town hung out a lantern of its own. In a merchant’s house of 1868 three hundred of them burn again: lanterns of coachmen, night watchmen, fishermen and wedding guests.',
      'On Friday evenings we switch off the electricity and show you round by candlelight.',
    ),
    de: p(
      'Bevor es Straßenlampen gab, hängte in der Oberstadt jedes Haus seine eigene Laterne hinaus. In einem Kaufmannshaus von 1868 leuchten dreihundert von ihnen wieder: Laternen von Kutschern, Nachtwächtern, Fischern und Hochzeitsgästen.',
      'Freitagabends schalten wir den Strom ab und führen bei Kerzenlicht.',
    ),
    fr: p(
      'Avant les réverbères, chaque maison de la ville haute suspendait sa propre lanterne. Dans une demeure de négociant de 1868, trois cents d’entre elles brillent à nouveau : lanternes de cochers, de veilleurs de nuit, de pêcheurs, de noces.',
      'Le vendredi soir, nous coupons l’électricité et la visite se fait à la bougie.',
    ),
    it: p(
      'Prima dei lampioni, ogni casa della città alta appendeva fuori la propria lanterna. In una casa di mercanti del 1868 trecento di esse tornano ad accendersi: lanterne di cocchieri, di guardie notturne, di pescatori e di nozze.',
      'Il venerdì sera spegniamo la luce elettrica e la visita si fa a lume di candela.',
    ),
    ru: p(
      'Пока не было уличных фонарей, каждый дом Верхнего города вывешивал собственный. В купеческом доме 1868 года снова горят три сотни таких огней: фонари извозчиков, ночных сторожей, рыбаков и свадебных процессий.',
      'По пятницам вечером мы выключаем электричество и проводим экскурсию при свечах.',
    ),
  },
  author: 'Friends of the Upper Town',
  address: 'Odos Lychnon 9',
  city: 'Thessaloniki',
  country: 'Greece',
  zipCode: '546 34',
  phone: '+30 2310 555 021',
  mobile: null,
  email: 'hello@lantern-house.example',
  ticketPrice: '4 €, children free',
  timetable: 'Wed–Sun 11:00–19:00, Fri until 22:00',
  latitude: 40.64135,
  longitude: 22.95348,
  rating: 4.6,
  countOfRatings: 87,
  photos: ['lantern-house'],
  languages: ['gr', 'en'],
  ages: [1, 3],
}

/**
 * The fullest of the simple entries: phone and mobile are both given, there are two photos, four
 * languages and all three ages. photos holds bare names without folder or extension, and a second
 * picture adds a suffix to the first name, 'stage-masks' and 'stage-masks-hall'. Italian and
 * Russian texts exist although languages stops at gr, en, de and fr. The reverse would be worse:
 * where record.ts speaks a text, a listed language without one makes textIn throw and ends the
 * run.
 */
export const stageMasks: SampleMuseum = {
  id: 3,
  name: {
    gr: 'Μουσείο του Θεατρικού Προσωπείου',
    en: 'Museum of the Stage Mask',
    de: 'Museum der Theatermaske',
    fr: 'Musée du Masque de scène',
    it: 'Museo della Maschera di scena',
    ru: 'Музей театральной маски',
  },
  description: {
    gr: p(
      'Ένας ηθοποιός που φορά προσωπείο παύει να είναι ο εαυτός του. Το μουσείο ακολουθεί αυτή τη μικρή μαγεία από τα πήλινα αναθήματα των αρχαίων θιάσων ως τις χάρτινες μάσκες των περιοδευόντων μπουλουκιών.',
      'Στην τελευταία αίθουσα θα βρείτε καθρέφτες, φως ράμπας και είκοσι αντίγραφα. Δοκιμάστε τα.',
    ),
    en: p(
      'An actor who puts on a mask stops being himself. The museum follows this small piece of magic from the clay offerings of ancient troupes to the paper faces of travelling players.',
      'In the last room there are mirrors, footlights and twenty copies. Try them on.',
    ),
    de: p(
      'Wer eine Maske aufsetzt, hört auf, er selbst zu sein. Das Museum folgt diesem kleinen Zauber von den tönernen Weihgaben antiker Truppen bis zu den Papiergesichtern der Wanderbühnen.',
      'Im letzten Raum warten Spiegel, Rampenlicht und zwanzig Nachbildungen. Probieren Sie sie an.',
    ),
    fr: p(
      'L’acteur qui met un masque cesse d’être lui-même. Le musée suit ce petit prodige, des offrandes d’argile des troupes antiques aux visages de papier des comédiens ambulants.',
      'Dans la dernière salle vous attendent des miroirs, une rampe et vingt copies. Essayez-les.',
    ),
    it: p(
      'L’attore che indossa una maschera smette di essere se stesso. Il museo segue questa piccola magia dalle offerte in terracotta delle compagnie antiche ai volti di carta dei teatranti girovaghi.',
      'Nell’ultima sala ci sono specchi, luci di ribalta e venti copie. Provatele.',
    ),
    ru: p(
      'Надев маску, актёр перестаёт быть собой. Музей прослеживает это маленькое волшебство от глиняных приношений античных трупп до бумажных лиц бродячих комедиантов.',
      'В последнем зале вас ждут зеркала, огни рампы и двадцать копий. Примерьте их.',
    ),
  },
  author: 'Irini Kastrinaki',
  address: 'Odos Skinis 22',
  city: 'Athens',
  country: 'Greece',
  zipCode: '105 53',
  phone: '+30 210 555 0142',
  mobile: '+30 690 555 0142',
  email: 'info@stage-mask.example',
  ticketPrice: '6 €, reduced 3 €',
  timetable: 'Tue–Sun 10:00–18:00',
  latitude: 37.97772,
  longitude: 23.72118,
  rating: 4.2,
  countOfRatings: 213,
  photos: ['stage-masks', 'stage-masks-hall'],
  languages: ['gr', 'en', 'de', 'fr'],
  ages: [1, 2, 3],
}
