import type { Museum } from '../../../models/museums/Museum'
import { searchForm } from '../../../shared/texts/searchForm'

export interface MuseumFilter {
  searchText: string
  /** Null for every country. */
  selectedCountry: string | null
  /** Of the selected country; null for every city. */
  selectedCity: string | null
}

/** The museums that pass a search and filter, in their order. Accents count, capital letters don't. */
export function selectMuseums(museums: readonly Museum[], filter: MuseumFilter): Museum[] {
  const { selectedCountry, selectedCity } = filter
  const text = searchForm(filter.searchText)
  return museums.filter(
    ({ name, country, city }) =>
      searchForm(name ?? '').includes(text) &&
      (selectedCountry === null ||
        (country === selectedCountry && (selectedCity === null || city === selectedCity))),
  )
}
