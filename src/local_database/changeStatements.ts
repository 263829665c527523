import type { AnyRecordClass } from '../models/record'
import type { Table } from './schema/Table'

interface ChangeStatements {
  create: string
  createOrUpdate: string
  type: AnyRecordClass
  /** The indexes of these columns in a row; -1 where the table lacks the column. */
  id: number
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
  const { record, media, keeps = [] } = description
  if (!record) throw new Error(`${name} has no record`)
  const { columns } = record
  const value = (column: string) => `?${columns.indexOf(column) + 1}`
  const into = `INTO ${name} (${columns.join(', ')})`
  const valuesWithId = (id: string) =>
    `VALUES (${columns.map(column => (column === 'id' ? id : value(column))).join(', ')})`

  // A record whose path the museum already has in another row gets that row's id, so that its insert is ignored.
  // Testing the path in a WHERE clause of the insert takes twice as long.
  const ownId = value('id')
  const idOfPath = `(SELECT id FROM ${name} WHERE museumId = ${value('museumId')} AND path = ${value('path')})`
  const idToCreate = media?.isOnePerMuseum ? `coalesce(${idOfPath}, ${ownId})` : ownId
  const idToCreateOrUpdate = media?.isOnePerMuseum
    ? `coalesce((SELECT id FROM ${name} WHERE id = ${ownId}), ${idOfPath}, ${ownId})`
    : ownId

  const assignments = columns
    .filter(column => !keeps.includes(column))
    .map(column => {
      // A changed path names a file that has not been downloaded, so the row's saved mark is cleared.
      const isMark = column === 'hasBeenSaved' && media?.isTracked
      return isMark
        ? `hasBeenSaved = CASE WHEN path IS excluded.path THEN hasBeenSaved ELSE 'no' END`
        : `${column} = excluded.${column}`
    })

  return {
    type: record,
    id: columns.indexOf('id'),
    museumId: columns.indexOf('museumId'),
    hasBeenSaved: columns.indexOf('hasBeenSaved'),
    create: `INSERT OR IGNORE ${into} ${valuesWithId(idToCreate)}`,
    createOrUpdate: `INSERT ${into} ${valuesWithId(idToCreateOrUpdate)} ON CONFLICT (id)
      DO UPDATE SET ${assignments.join(', ')} WHERE id = ${ownId}`,
  }
}
