import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { cityTourRequests } from '../../../services/cityTourRequests'
import { locateVisitor } from '../../../services/locateVisitor'
import { ToastMsg } from '../../../services/ToastMsg'
import { entering } from '../../entrance/entering'
import { pages } from '../../pages'

const positionLimitMs = 10_000

/**
 * Opens the map of the exhibits around the visitor, who is looked for unless the position is known. Nothing opens
 * when the visitor has gone elsewhere meanwhile. Never rejects.
 */
export async function entryToNearMePage(known: Place | null) {
  const opener = stack.top
  const position = known ?? (await locateVisitor(positionLimitMs))
  if (!position) return ToastMsg.show(S.provideGPS)
  const exhibitRows = await cityTourRequests.nearbyExhibits(position)
  if (stack.top !== opener || entering.isRunning) return
  if (typeof exhibitRows === 'string') ToastMsg.show(S.provideWifi)
  else stack.push(pages['/nearMe']({ position, exhibitRows }))
}
