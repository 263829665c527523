import { calculateDistance } from '../../src/geometry/distance.ts'
import type { Request } from './context.ts'
import { replyFor, visibleExhibits } from './exhibitCodes.ts'

const nearbyMetres = 10_000

/** The exhibits in the open air around a place, each as its code would find it, if it has a text for the visitor. */
export function nearbyExhibits(c: Request) {
  const [north, east] = [c.req.param('latitude'), c.req.param('longitude')].map(Number)
  const nearby = visibleExhibits(c).filter(
    ({ values: { latitude, longitude, map } }) =>
      map === 'external' &&
      typeof latitude === 'number' &&
      typeof longitude === 'number' &&
      calculateDistance({ latitude: north, longitude: east }, { latitude, longitude }) <= nearbyMetres,
  )
  return c.json(nearby.map(exhibit => replyFor(c, exhibit)).filter(reply => reply.EDescriptions.length > 0))
}
