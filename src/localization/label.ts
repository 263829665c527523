/*
 * Looks up a short text by name in the visitor's language, from a table that is part of the
 * module. Nothing has to be loaded first, unlike the message tables behind `S`, so a label is
 * available synchronously at any time, even while a language's messages are still on their way or
 * could not be had. A name selects a row, and the place of the current language code in `columns`
 * selects the text within it. The two orders, that of the codes and that of the texts in a row,
 * must therefore stay the same.
 */
import { LangPicker } from '../config'

/**
 * What screen readers say for buttons and pictures that show no text, and a few visible texts that `S` lacks. The
 * languages are in the order Greek, English, German, French, Italian, Russian.
 */
const table = {
  back: ['Πίσω', 'Back', 'Zurück', 'Retour', 'Indietro', 'Назад'],
  loading: ['Φόρτωση', 'Loading', 'Wird geladen', 'Chargement', 'Caricamento', 'Загрузка'],
  menu: ['Μενού', 'Menu', 'Menü', 'Menu', 'Menu', 'Меню'],
  exit: ['Έξοδος', 'Exit', 'Beenden', 'Quitter', 'Esci', 'Выход'],
  more: ['Περισσότερα', 'More', 'Mehr', 'Plus', 'Altro', 'Ещё'],
  share: ['Κοινοποίηση', 'Share', 'Teilen', 'Partager', 'Condividi', 'Поделиться'],
  report: ['Αναφορά', 'Report', 'Melden', 'Signaler', 'Segnala', 'Пожаловаться'],
  favourite: ['Αγαπημένο', 'Favourite', 'Favorit', 'Favori', 'Preferito', 'Избранное'],
  information: ['Πληροφορίες', 'Information', 'Informationen', 'Informations', 'Informazioni', 'Информация'],
  delete: ['Διαγραφή', 'Delete', 'Löschen', 'Supprimer', 'Elimina', 'Удалить'],
  clear: ['Καθαρισμός', 'Clear', 'Löschen', 'Effacer', 'Cancella', 'Очистить'],
  showPassword: [
    'Εμφάνιση κωδικού',
    'Show password',
    'Passwort anzeigen',
    'Afficher le mot de passe',
    'Mostra password',
    'Показать пароль',
  ],
  play: ['Αναπαραγωγή', 'Play', 'Abspielen', 'Lire', 'Riproduci', 'Воспроизвести'],
  pause: ['Παύση', 'Pause', 'Pause', 'Pause', 'Pausa', 'Пауза'],
  position: [
    'Θέση ήχου',
    'Audio position',
    'Wiedergabeposition',
    'Position audio',
    'Posizione audio',
    'Позиция аудио',
  ],
  volume: ['Ένταση', 'Volume', 'Lautstärke', 'Volume', 'Volume', 'Громкость'],
  next: ['Επόμενο', 'Next', 'Weiter', 'Suivant', 'Avanti', 'Далее'],
  previous: ['Προηγούμενο', 'Previous', 'Zurück', 'Précédent', 'Precedente', 'Предыдущее'],
  download: ['Λήψη', 'Download', 'Herunterladen', 'Télécharger', 'Scarica', 'Скачать'],
  /** Also a visible text, followed by the number of files. */
  filesLeft: [
    'Αρχεία που απομένουν',
    'Files left to download',
    'Noch herunterzuladende Dateien',
    'Fichiers restant à télécharger',
    'File ancora da scaricare',
    'Осталось скачать файлов',
  ],
  /** Also a visible text, in the place of a list. */
  nothingFound: [
    'Δεν βρέθηκε τίποτα',
    'Nothing found',
    'Nichts gefunden',
    'Aucun résultat',
    'Nessun risultato',
    'Ничего не найдено',
  ],
  model: ['Τρισδιάστατο μοντέλο', '3D model', '3D-Modell', 'Modèle 3D', 'Modello 3D', '3D-модель'],
  rating: ['Βαθμολογία', 'Rating', 'Bewertung', 'Note', 'Valutazione', 'Оценка'],
  fullSize: [
    'Πλήρες μέγεθος',
    'Full size',
    'Volle Größe',
    'Taille réelle',
    'Dimensione intera',
    'Полный размер',
  ],
  duration: ['Διάρκεια', 'Duration', 'Dauer', 'Durée', 'Durata', 'Продолжительность'],
  recenter: [
    'Κεντράρισμα χάρτη',
    'Centre the map',
    'Karte zentrieren',
    'Centrer la carte',
    'Centra la mappa',
    'Центрировать карту',
  ],
  streetMap: ['Οδικός χάρτης', 'Street map', 'Straßenkarte', 'Plan des rues', 'Mappa stradale', 'Карта улиц'],
  satelliteMap: [
    'Δορυφορικός χάρτης',
    'Satellite map',
    'Satellitenkarte',
    'Vue satellite',
    'Mappa satellitare',
    'Спутниковая карта',
  ],
  /** Followed by their number. */
  groupedPlaces: [
    'Ομάδα σημείων',
    'Group of places',
    'Gruppe von Orten',
    'Groupe de lieux',
    'Gruppo di luoghi',
    'Группа мест',
  ],
  visitMuseum: [
    'Επίσκεψη στο μουσείο',
    'Visit the museum',
    'Museum besuchen',
    'Visiter le musée',
    'Visita il museo',
    'Посетить музей',
  ],
  openExhibit: [
    'Άνοιγμα εκθέματος',
    'Open the exhibit',
    'Exponat öffnen',
    'Ouvrir l’objet exposé',
    'Apri l’opera',
    'Открыть экспонат',
  ],
  pauseTour: [
    'Παύση περιήγησης',
    'Pause the tour',
    'Rundgang pausieren',
    'Suspendre la visite',
    'Sospendi la visita',
    'Приостановить экскурсию',
  ],
  resumeTour: [
    'Συνέχιση περιήγησης',
    'Resume the tour',
    'Rundgang fortsetzen',
    'Reprendre la visite',
    'Riprendi la visita',
    'Продолжить экскурсию',
  ],
  codeMenu: [
    'Εύρεση εκθέματος με κωδικό',
    'Find an exhibit by its code',
    'Exponat per Code finden',
    'Trouver une œuvre par son code',
    "Trova un'opera con il codice",
    'Найти экспонат по коду',
  ],
  torch: ['Φακός', 'Flash', 'Licht', 'Lampe', 'Torcia', 'Фонарик'],
  /** Also a visible text, on the scanner. */
  noCamera: [
    'Η κάμερα δεν είναι διαθέσιμη. Επιτρέψτε τη χρήση της στις ρυθμίσεις της συσκευής ή πληκτρολογήστε τον κωδικό.',
    'The camera is not available. Allow it in the settings of your device, or type the code.',
    'Die Kamera ist nicht verfügbar. Erlauben Sie sie in den Einstellungen Ihres Geräts oder tippen Sie den Code ein.',
    "La caméra n'est pas disponible. Autorisez-la dans les réglages de votre appareil ou saisissez le code.",
    'La fotocamera non è disponibile. Consentila nelle impostazioni del dispositivo o digita il codice.',
    'Камера недоступна. Разрешите доступ к ней в настройках устройства или введите код.',
  ],
  /** Also a visible text, at the start of a walk. */
  preciseLocation: [
    'Τα εκθέματα ανοίγουν αυτόματα μόνο αν οι ρυθμίσεις της συσκευής σας επιτρέπουν την ακριβή τοποθεσία.',
    'Exhibits open by themselves only if the settings of your device allow the precise location.',
    'Exponate öffnen sich nur dann von selbst, wenn die Einstellungen Ihres Geräts den genauen Standort erlauben.',
    "Les œuvres ne s'ouvrent automatiquement que si les réglages de votre appareil autorisent la position exacte.",
    'Le opere si aprono automaticamente solo se le impostazioni del dispositivo consentono la posizione esatta.',
    'Экспонаты открываются автоматически, только если в настройках устройства разрешено точное местоположение.',
  ],
  help: ['Βοήθεια', 'Help', 'Hilfe', 'Aide', 'Aiuto', 'Помощь'],
  /** Also a visible text. Only browsers need it, so it is not in the message tables. */
  otherTab: [
    'Το Quenvalde είναι ανοιχτό σε άλλη καρτέλα. Κλείστε την για να συνεχίσετε εδώ.',
    'Quenvalde is open in another tab. Close that tab to go on here.',
    'Quenvalde ist in einem anderen Tab geöffnet. Schließen Sie ihn, um hier fortzufahren.',
    'Quenvalde est ouvert dans un autre onglet. Fermez-le pour continuer ici.',
    "Quenvalde è aperto in un'altra scheda. Chiudila per continuare qui.",
    'Quenvalde открыт в другой вкладке. Закройте её, чтобы продолжить здесь.',
  ],
} as const satisfies Record<string, readonly [string, string, string, string, string, string]>

/**
 * Derived from the table, so a new row is at once a valid name and a mistyped name does not
 * compile. The `satisfies` above demands exactly six strings a row, which catches a forgotten
 * translation but not two that are swapped.
 */
export type Label = keyof typeof table
/**
 * The app's own language codes, in the order of the texts in each row; Greek is 'gr', as in
 * `localeOf`. The compiler does not tie this list to the rows: reordering it would silently show
 * the wrong language. A seventh language needs its code here, a seventh text in every row and a
 * longer tuple type.
 */
const columns = ['gr', 'en', 'de', 'fr', 'it', 'ru']

/**
 * Reads the language anew at each call and returns a plain string, so a caller that stores the
 * result keeps the old language after a change. Call it where the text is used, not once when a
 * module loads. With 'de' as the current language, `label('menu')` finds column 2 and returns
 * 'Menü'.
 */
export function label(name: Label): string {
  // An exact match on the code: a standard code such as 'el' for Greek, or a locale such as
  // 'de_DE', is not found and gives -1.
  const column = columns.indexOf(LangPicker.currentLanguage)
  // A code that is not in the list gets column 1, English, just as `localeOf` answers 'en_EN' for
  // it, so labels and messages agree. With 'es', `label('back')` is 'Back'. Without this case the
  // index would be -1, which no row has, and the label would be empty. After it the column lies
  // between 0 and 5, so each row has a text there; the empty string would only appear if `columns`
  // grew longer than the rows.
  return table[name][column === -1 ? 1 : column] ?? ''
}
