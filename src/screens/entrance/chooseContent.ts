import { LangPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import type { Museum } from '../../models/museums/Museum'
import { lastMuseumUpdate } from '../../services/content/updateMuseum'
import { refuse } from '../../services/refuse'
import { ToastMsg } from '../../services/ToastMsg'
import { ageCategories, ageCategoryName } from '../../shared/ageCategories'
import { showNotice } from '../../shared/dialogs/showNotice'
import { options } from '../../storage/options'
import { selection } from '../../storage/selection'
import { session } from '../../storage/session'
import { isOnline } from '../../transfer/isOnline'
import { showLanguageStep } from './LanguageStep'
import { contentOnDevice, contentWhenOnline } from './offeredContent'
import { pickAgeCategory } from './pickAgeCategory'

/**
 * Settles in which language and for which age category a museum is opened, and stores it all: the visitor's own
 * where the museum has them, else a language that the visitor chooses and the nearest category. Answers false when
 * the museum can't be entered, or the visitor doesn't choose.
 */
export async function chooseContent(given: Museum | string, needsAgeCategories = false): Promise<boolean> {
  const isConnected = await isOnline()
  if (!isConnected && !session.isPublic) return refuse(S.internetRequired)
  const visitorAge = options.ageCategory
  if (!ageCategories.some(({ id }) => id === visitorAge)) return refuse(S.oupsSomethingWentWrong)

  const { currentLanguage } = LangPicker
  const { getMuseumById } = SQLiteProvider.db
  const museum = typeof given === 'string' ? await getMuseumById(given, currentLanguage) : given
  if (!museum) return refuse(S.failedtoloadMuseumData)
  const name = museum.name ?? ''
  await selection.set({ museum: museum.id, museumName: name })

  const ownAge = Number(visitorAge)
  const content = isConnected ? await contentWhenOnline(museum.id, currentLanguage, ownAge) : contentOnDevice
  const languages = await content.languages(museum.id)
  if (content === contentOnDevice && languages.length === 0) {
    if (isConnected) return refuse(S.failedtoloadMuseumData)
    await showNotice(
      () => S.firstimeOfflineMuseum,
      () => S.provideWifi,
    ).closed
    return false
  }

  const chooseAge = async (language: string): Promise<boolean> => {
    const offered = await content.ages(museum.id, language)
    const age = offered.includes(ownAge) ? ownAge : pickAgeCategory(ownAge, offered)
    await selection.set({ ageCategory: String(age ?? ownAge) })
    if (age !== ownAge) ToastMsg.show(content.lacksAge() + ageCategoryName(age))
    return age !== null
  }

  if (languages.includes(currentLanguage)) {
    if (needsAgeCategories && (await content.ages(museum.id, currentLanguage)).length === 0) {
      return refuse(S.oupsSomethingWentWrong)
    }
    await selection.set({ language: currentLanguage })
    await chooseAge(currentLanguage)
  } else {
    ToastMsg.show(content.lacksLanguage())
    if (!(await showLanguageStep({ title: name, languages, onContinue: chooseAge }))) return false
  }
  // Without the connection that was there at first, only what is on the device can be opened.
  const isOutOfReach = isConnected && !(await isOnline()) && (await lastMuseumUpdate()) === null
  return isOutOfReach ? chooseContent(given, needsAgeCategories) : true
}
