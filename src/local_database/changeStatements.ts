import type { Table } from './schema/Table'

interface ChangeStatements {
  create: string
  /** Takes the id of the stored row after the values of the new one. */
  update: string
  createOrUpdate: string
  /** The places of two columns in a row, -1 where it has none. */
  museumId: number
  hasBeenSaved: number
}

const written = new Map<Table, ChangeStatements>()

/** The statements that store a record of a table. Their values are the record's columns in its order. */
export function changeStatements(table: Table): ChangeStatements {
  let statements = written.get(table)
  if (!statements) {
    statements = write(table)
    written.set(table, statements)
  }
  return statements
}

function write({ name, description }: Table): ChangeStatements {
  const { record, media, keeps = [], openMuseum } = description
  if (!record) throw new Error(`${name} has no record`)
  const { columns } = record
  const value = (column: string) => `?${columns.indexOf(column) + 1}`

  const taken = `EXISTS (SELECT 1 FROM ${name} WHERE museumId = ${value('museumId')} AND path = ${value('path')})`
  const stored = `EXISTS (SELECT 1 FROM ${name} WHERE id = ${value('id')})`
  const into = `INTO ${name} (${columns.join(', ')}) SELECT ${columns.map(value).join(', ')}`

  const changed = columns.filter(column => !keeps.includes(column))
  const assign = (column: string, to: string) => {
    // A new path names another file, which is still to be fetched.
    if (column === 'hasBeenSaved' && media?.isTracked) {
      return `hasBeenSaved = CASE WHEN path IS ${value('path')} THEN hasBeenSaved ELSE 'no' END`
    }
    return `${column} = ${to}`
  }
  const toUpdate = (column: string) =>
    column === 'museumId' && openMuseum === 'whenCreated'
      ? `coalesce(nullif(${value(column)}, 'null'), museumId)`
      : value(column)

  return {
    museumId: columns.indexOf('museumId'),
    hasBeenSaved: columns.indexOf('hasBeenSaved'),
    create: `INSERT OR IGNORE ${into} WHERE ${media?.isOnePerMuseum ? `NOT ${taken}` : 'true'}`,
    update: `UPDATE OR IGNORE ${name} SET ${changed.map(column => assign(column, toUpdate(column))).join(', ')}
      WHERE id = ?${columns.length + 1}`,
    createOrUpdate: `INSERT ${into} WHERE ${media?.isOnePerMuseum ? `${stored} OR NOT ${taken}` : 'true'}
      ON CONFLICT (id) DO UPDATE SET ${changed.map(column => assign(column, `excluded.${column}`)).join(', ')}`,
  }
}
