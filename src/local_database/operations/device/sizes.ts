import { realText } from '../../../models/realText'
import type { SqlRow, SqlStatement } from '../../../platform/platform'
import { query } from '../../database'
import { publicTable } from '../../schema/Table'
import type { TableName } from '../../schema/tables'
import { type Id, sql } from '../../sql'

/** How many bytes a museum takes in each table, estimated from a text that lists its rows. */
export const sizes = {
  getSizeOfEdescriptions: (museumId: Id) => sizeOfRows('EDescriptions', museumId),
  getSizeOfBeacons: (museumId: Id) => sizeOfRows('Beacons', museumId),
  getSizeOfEAudios: (museumId: Id) => sizeOfRows('EAudios', museumId),
  getSizeOfEPhotos: (museumId: Id) => sizeOfRows('Ephotos', museumId),
  getSizeOfExhibits: (museumId: Id) => sizeOfRows('Exhibits', museumId),
  getSizeOfImages: (museumId: Id) => sizeOfRows('Images', museumId),
  getSizeOfMuseumPhotos: (museumId: Id) => sizeOfRows('Museumphotos', museumId),
  getSizeOfTDescriptions: (museumId: Id) => sizeOfRows('TDescriptions', museumId),
  getSizeOfTours: (museumId: Id) => sizeOfRows('Tours', museumId),
  getSizeOfTourAudios: (museumId: Id) =>
    sizeOf(
      'TourAudios',
      sql`SELECT * FROM TourAudios AS ta, TDescriptions AS t WHERE t.museumId = ${museumId} AND t.tourId = ta.tourId`,
    ),
}

const sizeOfRows = (name: TableName, museumId: Id) =>
  sizeOf(name, sql`SELECT * FROM ${publicTable(name)} WHERE museumId = ${museumId}`)

async function sizeOf(name: TableName, statement: SqlStatement): Promise<number> {
  const { columns } = publicTable(name).description
  const rows = await query(statement)
  const texts = rows.map(row => rowText(valueTexts(row, columns)))
  return new TextEncoder().encode(`[${texts.join(', ')}]`).length
}

/** A number of a REAL column has a decimal place even when it is whole, which JavaScript can't tell. */
function valueTexts(row: SqlRow, columns: Readonly<Record<string, string>>): string[] {
  return Object.entries(row).map(([column, value]) =>
    typeof value === 'number' && columns[column] === 'REAL' ? realText(value) : String(value),
  )
}

const longestRow = 80
const gap = ', '.length
const ellipsis = '...'

/**
 * The values of a row in brackets. A long row shows its first values, as many as fit but at least three, and
 * its last two.
 */
export function rowText(values: readonly string[]): string {
  const whole = `(${values.join(', ')})`
  const front: string[] = []
  let length = 0
  while (length < longestRow || front.length < 3) {
    if (front.length === values.length) return whole
    const next = values[front.length]
    front.push(next)
    length += next.length + gap
  }
  const following = values.length - front.length
  if (values.length <= (following === 0 ? 5 : 4)) return whole
  const end = values.slice(-2)
  front.length = Math.min(front.length, values.length - end.length)
  for (const text of end.slice(2 - Math.min(following, 2))) length += text.length + gap

  let isShortened = values.length > front.length + end.length
  if (isShortened) length += ellipsis.length + gap
  while (length > longestRow && front.length > 3) {
    length -= (front.pop() ?? '').length + gap
    if (!isShortened) length += ellipsis.length + gap
    isShortened = true
  }
  return `(${[...front, ...(isShortened ? [ellipsis] : []), ...end].join(', ')})`
}
