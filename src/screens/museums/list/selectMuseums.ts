import type { Museum } from '../../../models/museums/Museum'
import { matchesSearch } from '../../../shared/texts/matchesSearch'

export interface MuseumFilter {
  searchText: string
  /** Null for every country. */
  selectedCountry: string | null
  /** Of the selected country; null for every city. */
  selectedCity: string | null
}

/** The museums that pass a search and filter, in their order. Accents count, capital letters don't. */
export function selectMuseums(museums: readonly Museum[], filter: MuseumFilter): Museum[] {
  const { searchText, selectedCountry, selectedCity } = filter
  return museums.filter(
    ({ name, country, city }) =>
      matchesSearch(name, searchText) &&
      (selectedCountry === null ||
        (country === selectedCountry && (selectedCity === null || city === selectedCity))),
  )
}
