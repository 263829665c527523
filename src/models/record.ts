import type { SqlRow, SqlValue } from '../platform/platform'
import type { JsonObject, Reading } from './readings'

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
/** What makes a record directly: fields that can be without a value may be left out. */
type Given<F extends Fields> = Omit<Values<F>, MayBeAbsent<F>> & Partial<Pick<Values<F>, MayBeAbsent<F>>>

/** What holds for every record class. */
export interface AnyRecordClass {
  /** The columns of a record's row, in its order. */
  readonly columns: readonly string[]
  /**
   * The values of the row that a JSON object becomes, by column. The same as `fromJson` and then `toJson`, in a
   * third of the time: whole lists from the server go this way.
   */
  rowOf(object: JsonObject): SqlValue[]
}

/** A record class by what it makes. */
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
  const columns = names.map(name => {
    const field = fields[name]
    return typeof field === 'function' ? { key: name, reading: field } : field
  })

  function read(recordName: string, object: JsonObject): SqlValue[] {
    const row: SqlValue[] = []
    try {
      for (const { key, reading } of columns) row.push(reading(object[key], object))
    } catch (failure) {
      throw new TypeError(`${recordName}.${names[row.length]}: ${(failure as Error).message}`)
    }
    return row
  }

  class Made {
    [name: string]: unknown

    /** From a row that was read, a list of records is made in one pass. */
    constructor(values: JsonObject, row?: SqlValue[]) {
      for (let place = 0; place < names.length; place++) {
        this[names[place]] = row ? row[place] : (values[names[place]] ?? null)
      }
    }

    toJson() {
      const row: SqlRow = {}
      for (let place = 0; place < names.length; place++) {
        row[columns[place].key] = this[names[place]] as SqlValue
      }
      return row
    }
  }

  return Object.assign(Made, {
    columns: columns.map(({ key }) => key),
    rowOf(this: typeof Made, object: JsonObject) {
      return read(this.name, object)
    },
    fromJson(this: typeof Made, object: JsonObject) {
      return new this(object, read(this.name, object))
    },
  }) as unknown as RecordClass<F>
}
