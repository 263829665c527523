import type { JsonObject } from '../readings'

/** A city tour that leads past an exhibit. */
export interface CityTourOfExhibit {
  toursId: string | null
  museumId: string | null
  name: string | null
  exhibitsAmount: string | null
  estimatedtime: string | null
}

/** The museum row of this name stands for the city tours. */
const cityToursName = 'City Tours'

/**
 * What the server tells of an exhibit that is not downloaded. Throws when a list is missing or holds anything but rows,
 * and when it names no exhibit, text or museum. A missing value of a row is none.
 */
export function readExhibitReply(reply: JsonObject) {
  const exhibit = firstRow(reply, 'Exhibits')
  const text = firstRow(reply, 'EDescriptions')
  const museum = firstRow(reply, 'museumId')
  const photos = rowsOf(reply, 'EPhotos').filter(photo => textOf(photo.path))
  const tours = new Map(rowsOf(reply, 'tourId').map(tour => [JSON.stringify(tour), tour]))
  const exhibitId = textOf(exhibit.id)
  if (!exhibitId) throw new TypeError('The exhibit has no id')

  return {
    exhibitId,
    name: textOf(text.name) ?? '',
    description: textOf(text.description),
    author: textOf(text.author),
    audio: textOf(rowsOf(reply, 'EAudios')[0]?.path),
    photos: photos.map(photo => String(photo.path)),
    captions: photos.map(photo => textOf(photo.caption)),
    latitude: numberOf(exhibit.latitude),
    longitude: numberOf(exhibit.longitude),
    linkedMuseumId: idOf(exhibit.linkedMuseumId),
    /** Null for a stop of a city tour. */
    museumId: museum.name === cityToursName ? null : idOf(museum.id),
    cityTours: [...tours.values()].map(cityTourOf),
  }
}

const cityTourOf = (row: JsonObject): CityTourOfExhibit => ({
  toursId: textOf(row.toursId),
  museumId: textOf(row.museumId),
  name: textOf(row.name),
  exhibitsAmount: textOf(row.exhibitsAmount),
  estimatedtime: textOf(row.estimatedtime),
})

function rowsOf(reply: JsonObject, list: string): JsonObject[] {
  const rows = reply[list]
  if (Array.isArray(rows) && rows.every(row => typeof row === 'object' && row !== null)) return rows
  throw new TypeError(`${list} is no list of rows`)
}

function firstRow(reply: JsonObject, list: string) {
  const [row] = rowsOf(reply, list)
  if (!row) throw new TypeError(`${list} is empty`)
  return row
}

const textOf = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : null

function numberOf(value: unknown) {
  const text = textOf(value)?.trim()
  return text && Number.isFinite(Number(text)) ? Number(text) : null
}

const idOf = (value: unknown) => (/^\d+$/.test(textOf(value) ?? '') ? Number(value) : null)
