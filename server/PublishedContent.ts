import { isDeepStrictEqual } from 'node:util'
import type { Age } from './content/types.ts'
import { changeLists, contentRows, type Row, type SampleLibrary, type Table } from './contentRows.ts'

export interface PublishedRow extends Row {
  createdAt: Date
  updatedAt: Date
  deletedAt: Date | null
}

/** The same at every start, so that a restart offers nobody new data. */
const firstPublished = new Date('2024-01-01T00:00:00Z')

/** The content with the moment at which each row was last changed. Deleted rows stay, marked. */
export class PublishedContent {
  library!: SampleLibrary
  #rows = new Map<string, PublishedRow>()

  constructor(library: SampleLibrary) {
    this.publish(library, firstPublished)
  }

  publish(library: SampleLibrary, moment: Date) {
    const rows = new Map<string, Row>()
    for (const row of contentRows(library)) {
      const key = keyOf(row.table, row.values.id)
      if (rows.has(key)) throw new Error(`Two rows of the content have the same id: ${key}`)
      rows.set(key, row)
    }
    for (const [key, row] of rows) {
      const before = this.#rows.get(key)
      const known = before?.deletedAt === null ? before : undefined
      const isSame = known !== undefined && isDeepStrictEqual(known.values, row.values)
      this.#rows.set(key, {
        ...row,
        createdAt: known?.createdAt ?? moment,
        updatedAt: isSame ? known.updatedAt : moment,
        deletedAt: null,
      })
    }
    for (const [key, row] of this.#rows) {
      if (!rows.has(key) && !row.deletedAt) {
        this.#rows.set(key, { ...row, updatedAt: moment, deletedAt: moment })
      }
    }
    this.library = library
  }

  row(table: Table, id: number) {
    return this.#rows.get(keyOf(table, id))
  }

  /** The rows of a table, deleted ones too. */
  all(table: Table) {
    return [...this.#rows.values()].filter(row => row.table === table)
  }

  /** A museum's rows that have changed since a moment, by change list. */
  changes(museumId: number, since: Date, language: string, age: Age) {
    const lists = Object.fromEntries(changeLists.map(list => [list, [] as PublishedRow[]]))
    for (const row of this.#rows.values()) {
      const isAsked =
        row.museumId === museumId &&
        row.updatedAt > since &&
        (row.values.language ?? language) === language &&
        (row.age ?? age) === age
      if (isAsked) lists[row.table]?.push(row)
    }
    return lists
  }
}

const keyOf = (table: Table, id: number) => `${table} ${id}`
