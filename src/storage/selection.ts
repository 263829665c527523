import { flag, storedValues, text } from './storedValues'

/**
 * What the visitor has open. Timers and listeners change it, so an operation of several steps takes a `snapshot()`
 * when it begins and keeps to that.
 */
export const selection = storedValues({
  /** The id of the museum, or the one that a city tour's content is stored under. */
  museum: text('museum', ''),
  museumName: text('museumName', ''),
  /** "0" is the free tour. */
  tour: text('tour', ''),
  exhibitId: text('exhibitId', ''),
  /** The language and the age category of the content, which may differ from the visitor's own. */
  language: text('language'),
  ageCategory: text('agecategoryid'),
  /** Whether a language has been picked in the open language step. */
  isLanguagePicked: flag('stepperSelector', ['yes', 'no']),
  /** The museum of the exhibit that the server has found for a code. */
  linkedMuseumId: text('linkedMuseumId', 'null'),
  /** Who wrote the open city tour. */
  author: text('author', ''),
  /** Who wrote the exhibit that the server has found for a code. */
  authorOnlineScan: text('authorOnlineScan', ''),
})

export type Selection = ReturnType<typeof selection.snapshot>

/** Forgets which museum, tour and exhibit were open. */
export const clearSelection = () =>
  selection.set({
    author: null,
    authorOnlineScan: null,
    museumName: null,
    museum: null,
    tour: null,
    exhibitId: null,
    linkedMuseumId: null,
  })

/** What the name of the open museum begins with while a city tour is open. */
export const cityTourMark = 'CityTour-'

export const isCityTour = ({ museumName }: Selection) => museumName?.startsWith(cityTourMark) ?? false

/** Whether the content of a city tour can be stored under this id. */
export const isContentId = (id: string | null) => /^\d+$/.test(id ?? '')

/** The id under which the content of an open city tour is stored; null when none is open. */
export function cityTourOf(open: Selection): number | null {
  if (!isCityTour(open)) return null
  if (!isContentId(open.museum)) throw new TypeError('The open city tour has no id')
  return Number(open.museum)
}
