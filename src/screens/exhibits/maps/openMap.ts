import type { ReactElement } from 'react'
import { chooseAppropriateMap, type ExhibitPosition } from '../../../geometry/floorPlan'
import { visitorPosition } from '../../../indoor/positioning/visitorPosition'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { stack } from '../../../navigation/stack'
import { inBackground, reportFailure } from '../../../platform/reportFailure'
import { downloadMapImages, getFiles, type PlanImage } from '../../../services/content/floorPlans'
import { tryOrTell } from '../../../services/tryOrTell'
import { selection } from '../../../storage/selection'

/**
 * Opens the map page that `prepare` answers, if it answers one. Nothing opens when another page has come to the top
 * meanwhile, as it does for the second of two quick taps.
 */
export async function openMap(prepare: () => Promise<ReactElement | undefined>) {
  const opener = stack.topPage
  const page = await tryOrTell('Opening a map', prepare)
  if (!page || stack.topPage !== opener) return
  stack.push(page)
  inBackground('Fetching floor plans', downloadMapImages())
}

/**
 * For each position the picture of the plan that holds it, or null. Answers null when a picture can't be had, which
 * the visitor has been told. Plans that can't be read count as none, which leaves the tile map.
 */
export async function planImagesOf(
  positions: readonly ExhibitPosition[],
): Promise<(PlanImage | null)[] | null> {
  // A visitor outside gets the tile map, which must not wait for a picture that it doesn't show.
  if (!visitorPosition.isInside) return positions.map(() => null)
  const plans = await SQLiteProvider.db.getAllImagesByMuseumId(selection.museum ?? '').catch(failure => {
    reportFailure('Reading the floor plans', failure)
    return []
  })
  return getFiles(positions.map(position => chooseAppropriateMap(plans, position))).catch(() => null)
}
