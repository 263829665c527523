import type { CityTourDescription } from '../../../models/tours/CityTourDescription'

/** Each tour once, by its first description in a language, else in English, else in any; in that order too. */
export function oneDescriptionPerTour(descriptions: readonly CityTourDescription[], language: string) {
  const inLanguage = (code: string) => descriptions.filter(description => description.language === code)
  const listed = new Map<string, CityTourDescription>()
  for (const description of [...inLanguage(language), ...inLanguage('en'), ...descriptions]) {
    if (!listed.has(description.tourId)) listed.set(description.tourId, description)
  }
  return [...listed.values()]
}
