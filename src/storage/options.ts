import { flag, storedValues, text } from './storedValues'

/** What the visitor has chosen, and what the app has shown or asked once. All but the text size outlive a session. */
export const options = storedValues({
  /** The visitor's own age category: "1", "2" or "3". */
  ageCategory: text('staticAgecategoryid'),
  ageCategoryName: text('staticAgecategory'),
  /** The factor by which texts are scaled. */
  textSize: {
    key: 'textSize',
    parse(stored: string | null) {
      const factor = Number.parseFloat(stored ?? '')
      return Number.isFinite(factor) && factor > 0 ? factor : 1
    },
    spell: (factor: number) => String(factor),
  },
  /** Photos follow each other by themselves. */
  autoPlay: flag('autoPlay', ['1', '0'], true),
  /** Recordings start by themselves. */
  autoSound: flag('autoSound', ['1', '0'], true),
  /** Suggestions are offered. */
  autoSuggest: flag('autoSuggest', ['1', '0'], true),
  /** The guide comes before a tour starts. */
  showsTourGuide: flag('shouldShow', ['yes', 'no'], true),
  /** The free tour has shown its information. */
  hasInformed: flag('hasInformed', ['hasInformed', 'no']),
  /** The first-run guide follows the choice of the language. */
  isFirstRun: flag('firstTimeApp', ['yes', 'no'], true),
  hasAskedForLocation: flag('firstTimePermission', ['1', null]),
  /** The app no longer restarts itself when the location permission is given. */
  isPastRestart: flag('counter', ['1', null]),
})
