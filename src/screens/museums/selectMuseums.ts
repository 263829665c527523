import type { Museum } from '../../models/Museum'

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
  const text = filter.searchText.toLowerCase()
  return museums.filter(
    ({ name, country, city }) =>
      (name ?? '').toLowerCase().includes(text) &&
      (selectedCountry === null ||
        (country === selectedCountry && (selectedCity === null || city === selectedCity))),
  )
}
