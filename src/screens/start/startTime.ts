import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { type Entry, stack } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { HttpRequests } from '../../services/HttpRequests'
import { museumList } from '../../services/MuseumList'
import { requireConnection } from '../../services/requireConnection'
import { deleteAllFromStorage, session } from '../../storage/session'
import { isOnline } from '../../transfer/isOnline'
import { pages } from '../pages'
import { cleanUp } from './cleanUp'
import { askForPermission, restartAfterPermission, switchLocationOn } from './locationAtStart'

/** Prepares the app's data, and opens the page that follows the splash. */
export async function startTime(splash: Entry) {
  // The app may have ended in the middle of a member's logout, when the token alone had gone.
  if (session.token === null && !session.isPublic)
    inBackground('Ending the last session', deleteAllFromStorage())
  const permission = askForPermission()
  inBackground('Asking for the location', permission.then(switchLocationOn))
  const hasConnection = await isOnline()
  // Offline the stored museums won't change, so they can be read during the clean-up.
  if (hasConnection) museumList.resetCounter()
  else museumList.fetchMuseums()
  const [answer, isStocked] = await Promise.all([
    hasConnection && HttpRequests.testConnectivity(),
    SQLiteProvider.db.hasMuseums(),
    cleanUp(),
  ])
  if (answer !== 'ok' || !(await refreshCatalogue())) return actLikeOffline(splash, isStocked)
  if (await restartAfterPermission(permission)) return
  if (session.token === null) splash.replace(pages['/LanguageSelectionUI']())
  else await openMuseumsHome()
}

/** Without the server, or with a part of its catalogue, the next page depends on what was stored before. */
async function actLikeOffline(splash: Entry, isStocked: boolean) {
  if (!isStocked) splash.replace(pages['/reloadMuseums']())
  else if (session.token === null) splash.replace(pages['/login']())
  else await openMuseumsHome()
}

/** Fetches the catalogue's tables, up to the first request that fails. Answers whether all of them came. */
async function refreshCatalogue(): Promise<boolean> {
  for (const fetchTable of [
    HttpRequests.getAllMuseumDescriptions,
    HttpRequests.getFirstPhotoOfMuseums,
    HttpRequests.getAllLanguages,
    HttpRequests.getLanguagesMuseums,
    HttpRequests.getAgesMuseums,
    HttpRequests.getAllAgesWithTranslations,
    HttpRequests.getAllMuseums,
  ]) {
    if ((await fetchTable()) !== 'error') continue
    await requireConnection()
    return false
  }
  return session.isPublic || (await HttpRequests.refreshPrivateCatalogue(session.clientId)) !== 'error'
}

async function openMuseumsHome() {
  // The museums are read while their page is drawn.
  museumList.fetchMuseums()
  await pages['/dwidget'].load()
  stack.reset(pages['/dwidget']())
}
