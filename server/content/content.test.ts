/*
 * Checks the sample content as a whole for mistakes that types cannot catch: repeated ids, names
 * without a drawing or recording, missing translations and references that lead nowhere. Museums
 * and city tours are first brought into one shape, so that the same tests can run over both. Most
 * tests collect the offenders in a list and expect it to be empty, so a failure prints what is
 * wrong.
 */
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { describe, expect, it } from 'vitest'
import { draw } from './drawings/index.ts'
import { sampleContent } from './index.ts'
import type { Place } from './types.ts'

const { museums, cityTours } = sampleContent
/**
 * A city tour is a place and a tour at once, so it heads its own list of tours, before its
 * sub-tours. Absent content becomes empty lists.
 */
const places = [
  ...museums.map(museum => ({ ...museum, tours: museum.content?.tours ?? [] })),
  ...cityTours.map(tour => ({ ...tour, tours: [tour, ...tour.subTours] })),
].map(place => ({
  ...place,
  label: Object.values(place.name)[0],
  exhibits: place.content?.exhibits ?? [],
  rooms: place.content?.rooms ?? [],
  floorPlans: place.content?.floorPlans ?? [],
  beacons: place.content?.beacons ?? [],
}))

/**
 * Holds for convex outlines with their corners clockwise on a map with north up. A point on an
 * edge counts as outside, because the comparison is strict. For an edge going north from 0, 0 to
 * latitude 1, a point at latitude 0.5 and longitude 1 gives 0 < 1 and passes.
 */
function isInside(corners: readonly Place[], { latitude, longitude }: Place) {
  return corners.every((corner, index) => {
    const next = corners[(index + 1) % corners.length]
    // Whoever walks along the edges clockwise has the inside on the right.
    return (
      (next.longitude - corner.longitude) * (latitude - corner.latitude) <
      (next.latitude - corner.latitude) * (longitude - corner.longitude)
    )
  })
}

describe('sample content', () => {
  it.each([
    ['museums', museums],
    ['tours', places.flatMap(place => place.tours)],
    ['exhibits', places.flatMap(place => place.exhibits)],
    ['rooms', places.flatMap(place => place.rooms)],
    ['floor plans', places.flatMap(place => place.floorPlans)],
    ['beacons', places.flatMap(place => place.beacons)],
  ])('gives each of the %s its own id', (_, things) => {
    const ids = things.map(thing => thing.id)
    // A Set drops repeats, so a duplicate id makes the right side shorter. Ids are compared within
    // one kind, but across all places.
    expect(ids).toEqual([...new Set(ids)])
  })

  it('names only drawings that can be drawn', () => {
    const names = [
      ...museums.flatMap(museum => museum.photos),
      ...cityTours.map(tour => tour.photo),
      ...places.flatMap(place => place.floorPlans.map(plan => plan.drawing)),
      ...places.flatMap(place =>
        place.exhibits.flatMap(exhibit => exhibit.photos.map(photo => photo.drawing)),
      ),
    ]
    expect(names.filter(name => !draw(name)?.startsWith('<svg'))).toEqual([])
  })

  it('has a recording of its own, in every language, wherever one is named', () => {
    const recordings = places.flatMap(({ exhibits, tours, languages }) =>
      [...exhibits, ...tours].flatMap(({ audio }) =>
        audio ? languages.map(language => `${audio}.${language}.mp3`) : [],
      ),
    )
    expect(recordings).toEqual([...new Set(recordings)])
    const missing = recordings.filter(file => !existsSync(join(import.meta.dirname, 'recordings', file)))
    expect(missing).toEqual([])
  })

  it.each(places)('has every text of $label in every language that it offers', place => {
    // An exhibit needs a description for at least one age that the place offers; with none, the
    // empty object lacks every language and is reported.
    const texts = [
      { place: place.name, description: place.description },
      ...place.rooms.map(room => ({ [`room ${room.id}`]: room.name })),
      ...place.tours.map(({ code, name, description }) => ({ [`tour ${code}`]: name, description })),
      ...place.exhibits.map(({ code, name, description }) => ({
        [`exhibit ${code}`]: name,
        ...description,
        'description for an offered age': place.ages.map(age => description[age]).find(Boolean) ?? {},
      })),
    ]
    const missing = texts.flatMap(thing =>
      Object.entries(thing).flatMap(([what, text]) =>
        place.languages.filter(language => !text[language]).map(language => ({ ...thing, what, language })),
      ),
    )
    expect(missing).toEqual([])
  })

  it.each(places)('agrees with itself about what is where in $label', place => {
    const { exhibits, tours, rooms, beacons, floorPlans } = place
    // An absent id passes, since these references are optional.
    const knows = (things: readonly { id: number }[], id?: number) =>
      id === undefined || things.some(thing => thing.id === id)
    expect(tours.flatMap(tour => tour.exhibits).filter(id => !knows(exhibits, id))).toEqual([])
    const misplaced = exhibits.filter(
      ({ room, beacon, linkedMuseum }) =>
        !knows(rooms, room) || !knows(beacons, beacon) || !knows(museums, linkedMuseum),
    )
    expect(misplaced).toEqual([])

    // A beacon has coordinates of its own and so serves as its own place. Floor 0 is kept, as only
    // undefined is left out.
    const indoors = [...exhibits, ...beacons.map(beacon => ({ ...beacon, place: beacon }))].filter(
      ({ floor }) => floor !== undefined,
    )
    // One matching plan of the floor is enough. Something with a floor but no place is reported
    // too.
    const outside = indoors.filter(
      ({ floor, place }) =>
        !floorPlans.some(plan => plan.floor === floor && place && isInside(plan.corners, place)),
    )
    expect(outside).toEqual([])
  })
})
