import { placeOf } from '../../../geometry/placeOf'
import { indoor } from '../../../indoor/positioning/Indoor'
import { S } from '../../../localization/S'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { platform } from '../../../platform/platform'
import { ToastMsg } from '../../../services/ToastMsg'
import { pages } from '../../pages'
import type { LocatedExhibit } from './MultipleExhibitShowOnMapState'
import { openMap, planImagesOf } from './openMap'

/** Opens the map of the exhibits that `read` answers, or tells the visitor why it can't. Never rejects. */
export const mapRoundedPressed = (read: () => Promise<readonly ListedExhibit[]>) =>
  openMap(async () => {
    if (!(await platform.location.isServiceOn())) {
      ToastMsg.showMsg(S.provideGPS)
      return
    }
    await indoor.restartIfLost()
    const exhibits = await locateExhibits(await read())
    if (!exhibits) return
    if (exhibits.length === 0) {
      ToastMsg.showMsg(S.noLocation)
      return
    }
    return pages['/showExhibitsOnMap']({ exhibits })
  })

/** Those of the exhibits that have a place, each with its floor plan. Null when a plan's picture can't be had. */
export async function locateExhibits(listed: readonly ListedExhibit[]): Promise<LocatedExhibit[] | null> {
  const located = listed.flatMap((exhibit, row) => {
    const place = placeOf(exhibit)
    return place ? [{ exhibit, row, place }] : []
  })
  const images = await planImagesOf(
    located.map(({ exhibit, place }) => ({ ...place, floor: exhibit.floorId })),
  )
  return images && located.map((each, index) => ({ ...each, mapImage: images[index] }))
}
