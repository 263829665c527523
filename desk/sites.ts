import type {
  SampleCityTour,
  SampleContent,
  SampleExhibit,
  SampleMuseum,
  Texts,
} from '../server/content/types'
import type { SampleLibrary } from '../server/contentRows'
import { moved, type Place, way } from '../src/platform/browser/signals'
import type { Standpoint, Waypoint } from '../src/platform/browser/Walker'

/** Where the visitor stands to see an exhibit. */
interface Stop {
  exhibitId: number
  name: string
  place: Standpoint
}

/** A museum or a city tour of the sample content, as a place to walk through. */
export interface Site extends Pick<SampleContent, 'beacons' | 'floorPlans'> {
  id: number
  name: string
  isCityTour: boolean
  /** Outdoors: in front of the door, or at the start of the tour. */
  entrance: Place
  stops: Stop[]
}

export function sitesOf({ museums, cityTours }: SampleLibrary): Site[] {
  return [
    ...museums.map(museum => siteOf(museum, museum.content?.exhibits ?? [], false)),
    ...cityTours.flatMap(tour =>
      [tour, ...tour.subTours].map(({ id, name, exhibits }) => {
        const stops = exhibits.flatMap(stop => tour.content.exhibits.filter(exhibit => exhibit.id === stop))
        return siteOf({ ...tour, ...stops[0]?.place, id, name }, stops, true)
      }),
    ),
  ]
}

const inEnglish = (texts: Texts) => texts.en ?? Object.values(texts)[0]

function siteOf(source: SampleMuseum | SampleCityTour, exhibits: SampleExhibit[], isCityTour: boolean): Site {
  const { id, name, latitude, longitude, content } = source
  const { beacons = [], floorPlans = [] } = content ?? {}
  const stops = exhibits.flatMap(({ id, name, place, floor, beacon }) => {
    if (!place) return []
    const linked = beacons.find(({ id }) => id === beacon)
    return { exhibitId: id, name: inEnglish(name), place: inFrontOf({ ...place, floor }, linked) }
  })
  return {
    id,
    name: inEnglish(name),
    isCityTour,
    entrance: { latitude, longitude },
    stops,
    beacons,
    floorPlans,
  }
}

const viewingMetres = 1.5

/** The visitor looks at an exhibit from the side of its beacon. */
function inFrontOf(exhibit: Place, beacon?: Place): Standpoint {
  if (!beacon) return exhibit
  const place = moved(exhibit, viewingMetres, way(exhibit, beacon).heading)
  return { ...place, heading: way(place, exhibit).heading }
}

const staySeconds = 6
/** The app trusts GPS again about half a minute after the last beacon. */
const stayAfterBeaconsSeconds = 40

/** From the entrance to each stop in turn. The way in and out leads through the door. */
export function routeThrough({ entrance, stops, beacons }: Site): Waypoint[] {
  const route: Waypoint[] = [entrance]
  for (const { place } of stops) {
    const wasOutdoors = route.at(-1)!.floor === undefined
    const isOutdoors = place.floor === undefined
    if (wasOutdoors !== isOutdoors) route.push({ ...entrance, floor: 0, staySeconds: 2 })
    const leavesBeacons = isOutdoors && !wasOutdoors && beacons.length > 0
    route.push({ ...place, staySeconds: leavesBeacons ? stayAfterBeaconsSeconds : staySeconds })
  }
  return route
}
