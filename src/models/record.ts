import type { SqlRow, SqlValue } from '../platform/platform'
import { type JsonObject, type Reading, textForm } from './readings'

type Fields = Record<string, Reading<SqlValue> | Column<SqlValue>>
/** A field whose key, in JSON and in its table, is not its name. */
interface Column<T> {
  key: string
  reading: Reading<T>
}
type Value<Field> = Field extends Reading<infer T> ? T : Field extends Column<infer T> ? T : never
type Values<F extends Fields> = { [Name in keyof F]: Value<F[Name]> }
type MayBeAbsent<F extends Fields> = {
  [Name in keyof F]: null extends Value<F[Name]> ? Name : never
}[keyof F]
/** The constructor's argument: fields that can be null may be left out. */
type Given<F extends Fields> = Omit<Values<F>, MayBeAbsent<F>> & Partial<Pick<Values<F>, MayBeAbsent<F>>>

/** The static members that every record class has. */
export interface AnyRecordClass {
  /** The columns of a record's row, in its order. */
  readonly columns: readonly string[]
  /**
   * Converts a JSON object straight into a row's values, by column. They are stored exactly as those of `fromJson`
   * followed by `toJson`, in a third of the time, which matters for the server's long lists.
   */
  rowOf(object: JsonObject): SqlValue[]
}

/** A record class, typed by the records that it makes. */
export interface RecordType<Made> {
  new (values: never): Made
  fromJson<Other>(this: new (values: never) => Other, object: JsonObject): Other
}

export interface RecordClass<F extends Fields> extends AnyRecordClass {
  new (
    values: Given<F>,
  ): Values<F> & {
    /** The row of the record's table, keyed by column. */
    toJson(): SqlRow
  }
  /** Reads a JSON object of the server or a row of the database; throws when a value is of another kind. */
  fromJson<Made>(this: new (values: Given<F>) => Made, object: JsonObject): Made
}

export function column<T extends SqlValue>(key: string, reading: Reading<T>): Column<T> {
  return { key, reading }
}

/** The class of a record from its fields, which stand in the order in which a row lists them. */
export function record<const F extends Fields>(fields: F): RecordClass<F> {
  const names = Object.keys(fields)
  const sources = names.map(name => {
    const field = fields[name]
    return typeof field === 'function' ? column(name, field) : field
  })
  const columns = sources.map(({ key }) => key)
  const readings = sources.map(({ reading }) => reading)

  function read(place: number, object: JsonObject): SqlValue {
    try {
      return readings[place](object[columns[place]], object)
    } catch (failure) {
      throw new TypeError(`${columns[place]}: ${(failure as Error).message}`)
    }
  }

  class Made {
    [name: string]: unknown

    /**
     * Reads each value straight into its field, without an object in between: long lists of records are made often.
     */
    constructor(values: JsonObject, isFromOutside = false) {
      for (let place = 0; place < names.length; place++) {
        const name = names[place]
        this[name] = isFromOutside ? read(place, values) : (values[name] ?? null)
      }
    }

    toJson() {
      return Object.fromEntries(names.map((name, place) => [columns[place], this[name]]))
    }
  }

  return Object.assign(Made, {
    columns,
    rowOf: (object: JsonObject) =>
      columns.map((column, place) => {
        const value = object[column]
        // An integer is bound as it is: SQLite converts it to the column's type faster than it parses a text.
        const isReady = readings[place] === textForm && Number.isSafeInteger(value)
        return isReady ? (value as number) : read(place, object)
      }),
    fromJson(this: typeof Made, object: JsonObject) {
      return new this(object, true)
    },
  }) as unknown as RecordClass<F>
}
