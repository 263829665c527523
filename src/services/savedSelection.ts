import { secureStorage } from '../storage/secureStorage'

const keys = ['museum', 'museumName', 'tour', 'language', 'agecategoryid'] as const

/** What the visitor has open, to tell of it or to return to it later. */
export type SavedSelection = Readonly<Record<(typeof keys)[number], string | null>>

export async function readSelection(): Promise<SavedSelection> {
  const entries = await Promise.all(keys.map(async key => [key, await secureStorage.storage.read(key)]))
  return Object.fromEntries(entries)
}

export async function restoreSelection(selection: SavedSelection) {
  const { storage } = secureStorage
  for (const key of keys) {
    const value = selection[key]
    await (value === null ? storage.delete(key) : storage.write(key, value))
  }
}

/** What the name of the open museum begins with while a city tour is open. */
export const cityTourMark = 'CityTour-'

export const isCityTour = ({ museumName }: SavedSelection) => museumName?.startsWith(cityTourMark) ?? false

/** The id under which the content of an open city tour is stored; null when none is open. */
export function cityTourOf(selection: SavedSelection): number | null {
  if (!isCityTour(selection)) return null
  if (!/^\d+$/.test(selection.museum ?? '')) throw new TypeError('The open city tour has no id')
  return Number(selection.museum)
}
