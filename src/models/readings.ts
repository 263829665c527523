import { realText } from './realText'

/** A JSON object of the server, or a row of the database. */
export type JsonObject = Readonly<Record<string, unknown>>

/** Converts the JSON or column value of a field; throws when the value has the wrong type. */
export type Reading<T> = (value: unknown, object: JsonObject) => T

export const text: Reading<string | null> = value => {
  if (typeof value === 'string') return value
  return absent(value, 'a text')
}

export const integer: Reading<number | null> = value => {
  if (Number.isInteger(value)) return value as number
  return absent(value, 'a whole number')
}

/** Takes whole numbers too: once read from JSON, 40.0 is 40. */
export const real: Reading<number | null> = value => {
  if (typeof value === 'number') return value
  return absent(value, 'a number')
}

/** The value as text, whatever its kind; an absent one is the text "null", and is stored as that. */
export const textForm: Reading<string> = value => (typeof value === 'string' ? value : written(value))

/** When the server has created, last changed and deleted a row. */
export const changeStamps = { createdAt: textForm, updatedAt: textForm, deletedAt: textForm }

/** The text form of what a REAL column holds: 4 is "4.0". */
export const realTextForm: Reading<string> = value =>
  typeof value === 'number' ? realText(value) : textForm(value, {})

/** `textForm` stores an absent value as "null", and a join can hand that to a record that reads a number there. */
function absent(value: unknown, expected: string): null {
  if (value === null || value === undefined || value === 'null') return null
  throw new TypeError(`expected ${expected}, not ${written(value)}`)
}

function written(value: unknown): string {
  if (value === null || value === undefined) return 'null'
  if (Array.isArray(value)) return `[${value.map(written).join(', ')}]`
  if (typeof value !== 'object') return String(value)
  const entries = Object.entries(value).map(([key, entry]) => `${key}: ${written(entry)}`)
  return `{${entries.join(', ')}}`
}
