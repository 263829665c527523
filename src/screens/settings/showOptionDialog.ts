/*
 * Asks before an option is switched and stores the new value only on a yes.
 */
import { S } from '../../localization/S'
import { ask } from '../../shared/dialogs/QuestionDialog'
import { options } from '../../storage/options'

/**
 * The keys double as option names, since SwitchedOption is derived from them and options.set
 * receives them. The texts are functions, so S is read when they are called.
 */
const questions = {
  autoSound: { title: () => S.sound, on: () => S.soundon, off: () => S.soundoff },
  autoPlay: { title: () => S.pictures, on: () => S.carouselon, off: () => S.carouseloff },
  autoSuggest: { title: () => S.suggestions, on: () => S.enabbleSuggested, off: () => S.disableSuggested },
}

export type SwitchedOption = keyof typeof questions

/** Switches an option on or off, once the visitor has confirmed it. */
export function showOptionDialog(option: SwitchedOption, isOn: boolean) {
  const { title, on, off } = questions[option]
  void ask({ isBlue: true, title, text: isOn ? on : off, onYes: () => options.set({ [option]: isOn }) })
}
