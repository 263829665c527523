import type { Place } from '../geometry/position'
import { allowsLocation } from '../platform/allowsLocation'
import { platform } from '../platform/platform'
import { reportFailure } from '../platform/reportFailure'

/** One reading of the location service, for pages outside a visit. Never asks for the permission; null without it. */
export async function locateVisitor(timeLimitMs?: number): Promise<Place | null> {
  try {
    const { location } = platform
    if (!(await location.isServiceOn()) || !allowsLocation(await location.permission())) return null
    const { latitude, longitude } = await location.position(timeLimitMs)
    return { latitude, longitude }
  } catch (failure) {
    reportFailure('Finding the visitor', failure)
    return null
  }
}
