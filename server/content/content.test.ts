import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { describe, expect, it } from 'vitest'
import { draw } from './drawings/index.ts'
import { sampleContent } from './index.ts'
import type { Place, SampleContent, SampleTour, Texts } from './types.ts'

const { museums, cityTours } = sampleContent
const contents = [...museums, ...cityTours].flatMap(place =>
  place.content ? [{ ...place, content: place.content, tours: toursOf(place.content, place) }] : [],
)

function toursOf(content: SampleContent, place: object): SampleTour[] {
  const cityTour = cityTours.find(tour => tour === place)
  return cityTour ? [cityTour, ...cityTour.subTours] : content.tours
}

function isInside(corners: readonly Place[], { latitude, longitude }: Place) {
  // The same side of every edge, going round.
  const sides = corners.map((corner, index) => {
    const next = corners[(index + 1) % corners.length]
    return (
      (next.longitude - corner.longitude) * (latitude - corner.latitude) -
      (next.latitude - corner.latitude) * (longitude - corner.longitude)
    )
  })
  return sides.every(side => side < 0)
}

describe('sample content', () => {
  it.each([
    ['museums', museums],
    ['city tours and sub-tours', cityTours.flatMap(tour => [tour, ...tour.subTours])],
    ['tours', contents.flatMap(({ tours }) => tours)],
    ['exhibits', contents.flatMap(({ content }) => content.exhibits)],
    ['rooms', contents.flatMap(({ content }) => content.rooms)],
    ['floor plans', contents.flatMap(({ content }) => content.floorPlans)],
    ['beacons', contents.flatMap(({ content }) => content.beacons)],
  ])('gives each of the %s its own id', (_, things) => {
    const ids = things.map(thing => thing.id)
    expect(ids).toEqual([...new Set(ids)])
  })

  it('names only drawings that can be drawn', () => {
    const names = [
      ...museums.flatMap(museum => museum.photos),
      ...cityTours.map(tour => tour.photo),
      ...contents.flatMap(({ content }) => [
        ...content.floorPlans.map(plan => plan.drawing),
        ...content.exhibits.flatMap(exhibit => exhibit.photos.map(photo => photo.drawing)),
      ]),
    ]
    expect(names.filter(name => !draw(name)?.startsWith('<svg'))).toEqual([])
  })

  it.each(contents)('is whole in $name.en$name.de', ({ content, tours, languages, ages }) => {
    const texts: [string, Texts][] = [
      ...content.rooms.map(room => [`room ${room.id}`, room.name] as [string, Texts]),
      ...[...content.exhibits, ...tours].map(
        ({ code, name }) => [`name of ${code}`, name] as [string, Texts],
      ),
      ...tours.map(({ code, description }) => [`tour ${code}`, description] as [string, Texts]),
      ...content.exhibits.flatMap(exhibit =>
        Object.entries(exhibit.description).map(
          ([age, description]) => [`${exhibit.code} for ${age}`, description] as [string, Texts],
        ),
      ),
    ]
    const missing = texts.flatMap(([what, text]) =>
      languages.filter(language => !text[language]).map(language => `${what}: ${language}`),
    )
    expect(missing).toEqual([])
    expect(content.exhibits.filter(exhibit => !ages.some(age => exhibit.description[age]))).toEqual([])

    const recordings = [...content.exhibits, ...tours].flatMap(({ audio }) => audio ?? [])
    expect(recordings).toEqual([...new Set(recordings)])
    const files = recordings.flatMap(name => languages.map(language => `${name}.${language}.mp3`))
    expect(files.filter(file => !existsSync(join(import.meta.dirname, 'recordings', file)))).toEqual([])
  })

  it.each(contents)('agrees on its places in $name.en$name.de', ({ content, tours }) => {
    const has = (things: { id: number }[], id?: number) =>
      id === undefined || things.some(thing => thing.id === id)
    expect(tours.flatMap(tour => tour.exhibits).filter(id => !has(content.exhibits, id))).toEqual([])
    const lost = content.exhibits.filter(
      ({ room, beacon, linkedMuseum }) =>
        !has(content.rooms, room) || !has(content.beacons, beacon) || !has(museums, linkedMuseum),
    )
    expect(lost).toEqual([])

    const onFloors = [...content.exhibits, ...content.beacons.map(beacon => ({ ...beacon, place: beacon }))]
    const outside = onFloors.filter(
      ({ floor, place }) =>
        floor !== undefined &&
        !(place && content.floorPlans.some(plan => plan.floor === floor && isInside(plan.corners, place))),
    )
    expect(outside.map(thing => thing.id)).toEqual([])
  })
})
