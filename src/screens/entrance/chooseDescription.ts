import { LangPicker } from '../../config'
import { S } from '../../localization/S'
import type { CityTourDescription } from '../../models/tours/CityTourDescription'
import { ToastMsg } from '../../services/ToastMsg'
import { ageCategoryName } from '../../shared/ageCategories'
import { options } from '../../storage/options'
import { showLanguageStep } from './LanguageStep'
import { pickAgeCategory } from './pickAgeCategory'

/** Of a city tour's descriptions in a language, the one for the visitor's age category, else for the nearest one. */
export function descriptionForVisitor(descriptions: readonly CityTourDescription[], language: string) {
  const inLanguage = descriptions.filter(description => description.language === language)
  const offered = inLanguage.map(({ agecategoryId }) => Number(agecategoryId))
  const ownAge = Number(options.ageCategory)
  const age = offered.includes(ownAge) ? ownAge : pickAgeCategory(ownAge, offered)
  return inLanguage.find(({ agecategoryId }) => agecategoryId === String(age))
}

/**
 * Settles with which of its descriptions a city tour is entered: in the visitor's language, else in one that the
 * visitor chooses. Null when none suits, or the visitor doesn't choose.
 */
export async function chooseDescription(title: string, descriptions: readonly CityTourDescription[]) {
  let chosen = null as CityTourDescription | null
  async function chooseIn(language: string) {
    chosen = descriptionForVisitor(descriptions, language) ?? null
    if (!chosen) ToastMsg.show(S.oupsSomethingWentWrong)
    else if (chosen.agecategoryId !== options.ageCategory) {
      ToastMsg.show(S.noSupportCityTourForThisAge + ageCategoryName(chosen.agecategoryId))
    }
    return chosen !== null
  }

  const languages = [...new Set(descriptions.map(({ language }) => language))]
  if (languages.includes(LangPicker.currentLanguage)) await chooseIn(LangPicker.currentLanguage)
  else {
    ToastMsg.show(S.noSupportCityTouForThisLang)
    await showLanguageStep({ title, languages, onContinue: chooseIn })
  }
  return chosen
}
