import { autorun } from 'mobx'
import { visitorPosition } from '../src/indoor/positioning/visitorPosition'
import { WalkMap } from '../src/screens/walk/map/WalkMap'
import { selection } from '../src/storage/selection'
import { freshApp } from '../src/testing/freshApp'
import { put } from '../src/testing/testDatabase'
import { ratio, timeOf } from './ratio'

/**
 * One refresh of the free tour with 2,000 exhibits against one with 200, where it costs most: on the tile map, which
 * shows them all, with the side list open and the visitor at another exhibit each time.
 */
export async function ranking() {
  await freshApp({ mobileAccess: 'Public', language: 'en', agecategoryid: '3' })
  const large = await walkThrough(2000)
  const small = await walkThrough(200)
  return ratio(101, async () => ({ time: await large(), bare: await small() }))
}

const placeOfExhibit = (index: number) => ({ latitude: 40 + index / 20_000, longitude: 22 })

/** Opens the map of a museum with so many exhibits; answers how to time its next refresh. */
async function walkThrough(count: number) {
  const museumId = count
  const ids = Array.from({ length: count }, (_, index) => count * 10 + index)
  const located = { museumId, accuracy: 3, floorId: 0, map: 'external' }
  const described = { museumId, name: 'Painting', language: 'en', visitorAgeCategoriesId: 3 }
  await put(
    'Exhibits',
    ...ids.map((id, rowindex) => ({ id, rowindex, ...located, ...placeOfExhibit(rowindex) })),
  )
  await put('EDescriptions', ...ids.map(id => ({ id, exhibitId: id, ...described })))
  await selection.set({ museum: String(museumId) })

  const map = new WalkMap(false)
  await map.load()
  let drawn = map.rows
  autorun(() => {
    drawn = map.rows
  })
  let stop = 0
  return async () => {
    stop = (stop + 1) % count
    visitorPosition.locationNow = { ...placeOfExhibit(stop), floor: 0, accuracy: 5, timestamp: Date.now() }
    const time = await timeOf(async () => map.refresh())
    if (drawn.length !== count || !drawn[stop].isPulsing)
      throw new Error('The map has not followed the visitor')
    return time
  }
}
