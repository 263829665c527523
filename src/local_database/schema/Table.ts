import { type TableDescription, type TableName, tables } from './tables'

/** A table of the schema as a statement names it: the public one, or the twin for private use. */
export class Table {
  readonly name: string
  readonly description: TableDescription
  readonly isPrivate: boolean

  constructor(name: TableName, isPrivate: boolean) {
    this.description = tables[name]
    this.isPrivate = isPrivate && this.description.hasTwin === true
    this.name = this.isPrivate ? `Private${name}` : name
  }
}

export type ChooseTable = (name: TableName) => Table

const names = Object.keys(tables) as TableName[]
const publicTables = new Map(names.map(name => [name, new Table(name, false)]))
const privateTables = new Map(names.map(name => [name, new Table(name, true)]))

export const publicTable: ChooseTable = name => publicTables.get(name)!
/** A table without a twin is the same for everyone. */
export const privateTable: ChooseTable = name => privateTables.get(name)!
