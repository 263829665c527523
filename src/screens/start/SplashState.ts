import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { HttpRequests } from '../../services/HttpRequests'
import { museumList } from '../../services/MuseumList'
import { ToastMsg } from '../../services/ToastMsg'
import { session } from '../../storage/session'
import { isOnline } from '../../transfer/isOnline'
import { pages } from '../pages'
import { cleanUp } from './cleanUp'
import { askForPermission, restartAfterPermission, switchLocationOn } from './locationAtStart'

export class SplashState {
  private readonly entry: Entry

  constructor(entry: Entry) {
    this.entry = entry
  }

  async initState() {
    inBackground('Loading the museums home', pages['/dwidget'].load())
    try {
      await this.startTime()
    } catch (failure) {
      reportFailure('The start', failure)
      this.reload()
    }
  }

  /** Prepares the app's data and opens the first page. */
  async startTime() {
    const permission = askForPermission()
    inBackground('Asking for the location', permission.then(switchLocationOn))
    const hasConnection = await isOnline()
    // What is stored will do then, and is read beside the rest.
    if (!hasConnection) museumList.fetchMuseums()
    const [answer, isStocked] = await Promise.all([
      hasConnection && HttpRequests.testConnectivity(),
      hasMuseums(),
      cleanUp(),
    ])
    if (answer !== 'ok') return this.actLikeOffline(isStocked)
    if (!(await refreshCatalogue())) return this.reload()
    if (await restartAfterPermission(permission)) return
    if (session.token === null) return this.route()
    await this.goToMuseums()
  }

  /** Without the server, it depends on what is stored. */
  private async actLikeOffline(isStocked: boolean) {
    if (!isStocked) this.reload()
    else if (session.token === null) this.entry.replace(pages['/login']())
    else await openMuseumsHome()
  }

  private async goToMuseums() {
    if (!session.isPublic) {
      await HttpRequests.refreshPrivateCatalogue(session.clientId)
    }
    museumList.resetCounter()
    await openMuseumsHome()
  }

  private route() {
    this.entry.replace(pages['/LanguageSelectionUI']())
  }

  private reload() {
    this.entry.replace(pages['/reloadMuseums']())
  }
}

/** Answers whether all of it came. The first request that fails is the last. */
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
    if (!(await isOnline())) ToastMsg.show(S.internetRequired)
    return false
  }
  return true
}

/** Their countries tell it too, and are read much faster than the museums. */
async function hasMuseums(): Promise<boolean> {
  return (await SQLiteProvider.db.getAllMuseumsCountries()).length > 0
}

async function openMuseumsHome() {
  // The museums are read while their page is drawn.
  museumList.fetchMuseums()
  await pages['/dwidget'].load()
  stack.reset(pages['/dwidget']())
}
