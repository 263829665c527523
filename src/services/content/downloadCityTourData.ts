import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { currentScope, type Scope } from '../../local_database/scope'
import { SyncedMuseum } from '../../models/museums/SyncedMuseum'
import { cityTourMark } from '../../storage/selection'
import { isObject } from '../../transfer/request'
import { HttpRequests } from '../HttpRequests'
import { deleteAllCityTourData } from './deleteCityTourData'
import { applyMuseumChanges } from './museumChanges'

const lists = ['TourExhibits', 'Exhibits', 'EPCaptions', 'EDescriptions', 'EAudios', 'EPhotos', 'TAudios']

/** What the server says of a city tour beside its content. */
interface CityTourDetails {
  rating: number
  countOfRatings: number
  /** HTML. */
  contributors: string | null
}

/** Fetches and stores the whole content of the open city tour. "noData": it has no stops in the open language. */
export async function downloadCityTourData(): Promise<CityTourDetails | 'noData' | 'error'> {
  const { db } = SQLiteProvider
  const scope = currentScope()
  const tourId = String(scope.tour)
  const reply = await HttpRequests.getCityTourUpdates(
    tourId,
    String(scope.language),
    String(scope.ageCategory),
  )
  if (reply === 'error' || !Array.isArray(reply.TourExhibits)) return 'error'
  if (reply.TourExhibits.length === 0) return 'noData'

  // The register's row comes first: if the app is killed, the next start finds the tour by it and deletes it.
  await db.replaceMuseumAtSynced(registerEntry(scope))
  await db.createTourDescForCityTour(tourId, String(scope.museum))
  const changes = Object.fromEntries(lists.map(list => [list, objectsOf(reply[list])]))
  if (!(await applyMuseumChanges(changes, scope, { isCityTour: true }))) {
    await deleteAllCityTourData(Number(scope.museum))
    return 'error'
  }

  const [{ rating, countOfRatings, contributors } = {}] = objectsOf(reply.tourRatings)
  return {
    rating: Number(rating) || 0,
    countOfRatings: Number(countOfRatings) || 0,
    contributors: typeof contributors === 'string' ? contributors : null,
  }
}

const objectsOf = (list: unknown) => (Array.isArray(list) ? list.filter(isObject) : [])

function registerEntry({ museum, museumName, language, ageCategory, isPublic }: Scope) {
  const name = museumName?.replaceAll(cityTourMark, isPublic ? '' : `Private${cityTourMark}`)
  return new SyncedMuseum({ museumId: museum, language, ageCategory, name, isCityTour: 'cityTour' })
}
