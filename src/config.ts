import { makeAutoObservable } from 'mobx'
import { type Box, type BoxValue, platform } from './platform/platform'

/** A choice that survives a restart: its value is at hand at any time, and views that read it follow. */
class Picker<T extends BoxValue> {
  value: T
  #box?: Box
  readonly #name: string
  readonly #start: T

  constructor(name: string, start: T) {
    this.#name = name
    this.#start = start
    this.value = start
    makeAutoObservable(this)
  }

  async open() {
    this.#box = await platform.boxes.open(this.#name)
    const stored = this.#box.get(this.#name)
    if (typeof stored === typeof this.#start) this.value = stored as T
    else this.pick(this.#start)
  }

  pick(value: T) {
    this.value = value
    this.#box?.put(this.#name, value)
  }
}

const theme = new Picker<boolean>('currentTheme', false)
const language = new Picker<string>('currentLanguage', 'en')
const access = new Picker<string>('currentAccess', 'Public')
const cityTour = new Picker<string>('currentIsCityTour', 'false')
const directory = new Picker<string>('currentDirectoryPath', '')

/** Loads the five choices. The first screen is drawn after this, so that it never shows a wrong theme. */
export async function openPickers() {
  for (const picker of [theme, language, access, cityTour, directory]) await picker.open()
}

export const ThemePicker = {
  get isDark() {
    return theme.value
  },
  /** Turns light into dark and dark into light. */
  switchTheme: () => theme.pick(!theme.value),
}

/** The language of the app's own texts: "gr", "en", "de", "fr", "it" or "ru". */
export const LangPicker = {
  get currentLanguage() {
    return language.value
  },
  switchLanguage: (code: string) => language.pick(code),
}

export type Access = 'Public' | 'Private'
/** The access mode of the last login. What the account of this moment sees is `session.isPublic`. */
export const PrivatePublicPicker = {
  get currentAccess() {
    return access.value
  },
  switchAccess: (mode: Access) => access.pick(mode),
}

/** Whether the open content is a city tour or a museum. It is stored as "true" or "false". */
export const IsCityTourPicker = {
  get currentIsCityTour() {
    return cityTour.value === 'true'
  },
  switchCityTour: (isCityTour: boolean) => cityTour.pick(String(isCityTour)),
}

/** Where downloaded photos, audio and floor plans are kept. */
export const DirectoryPicker = {
  get currentDirectoryPath() {
    return directory.value
  },
  switchDirectoryPath: (path: string) => directory.pick(path),
}
