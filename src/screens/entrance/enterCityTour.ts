import { S } from '../../localization/S'
import { CityTourDescription } from '../../models/tours/CityTourDescription'
import { pauseAudio } from '../../services/audio'
import { type CityTourReply, cityTourRequests } from '../../services/cityTourRequests'
import { refuse } from '../../services/refuse'
import { cityTourMark, isContentId, selection } from '../../storage/selection'
import { pages } from '../pages'
import { chooseDescription } from './chooseDescription'
import { takeWayIn } from './entering'
import type { EntryHost } from './openMuseum'
import { showWaiting } from './showWaiting'

/** A city tour as the screen that offers it knows it. */
export type OfferedCityTour = Pick<
  CityTourDescription,
  'tourId' | 'museumId' | 'name' | 'exhibitsAmount' | 'estimatedtime'
>

type ReadDescriptions = (tourId: string) => Promise<CityTourReply<readonly CityTourDescription[]>>

/**
 * Leads the visitor into a city tour, whose descriptions the server is asked for unless the screen has its own way
 * to them. Whoever doesn't get in learns why, and has open what was open before.
 *
 * Ends when the way is over, in the tour or not; until then a second call does nothing. Answers whether the visitor
 * has left the host for the tour.
 */
export function enterCityTour(
  host: EntryHost,
  offered: OfferedCityTour,
  readDescriptions: ReadDescriptions = cityTourRequests.descriptions,
): Promise<boolean> {
  async function chooseAndOpen() {
    // The tour's rows could be stored under any text, but are deleted by a number.
    if (!isContentId(offered.museumId)) return refuse(S.failedtoloadTour)
    const descriptions = await showWaiting(readDescriptions(offered.tourId))
    if (descriptions === 'offline') return refuse(S.provideWifi)
    if (descriptions === 'error') return refuse(S.oupsSomethingWentWrong)
    if (descriptions.length === 0) return refuse(S.contentnotavailable)
    const chosen = await chooseDescription(offered.name ?? '', descriptions)
    if (!chosen) return false

    const { tourId, museumId, name } = offered
    const [first] = descriptions
    const tour = new CityTourDescription({
      ...chosen,
      tourId,
      museumId,
      author: chosen.author ?? first.author,
      path: chosen.path ?? first.path,
      exhibitsAmount: chosen.exhibitsAmount ?? offered.exhibitsAmount,
      estimatedtime: chosen.estimatedtime ?? offered.estimatedtime,
    })
    await selection.set({
      museumName: cityTourMark + (name ?? ''),
      tour: tourId,
      museum: museumId,
      ageCategory: tour.agecategoryId,
      language: tour.language,
      author: tour.author,
    })
    pauseAudio()
    await host.open(pages['/cityTourLoader']({ tour })).closed
    return true
  }
  return takeWayIn('The way into a city tour', chooseAndOpen, () => S.failedtoloadTour)
}
