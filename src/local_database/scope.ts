import { type Selection, selection } from '../storage/selection'
import { session } from '../storage/session'
import { type ChooseTable, privateTable, publicTable } from './schema/Table'

/** What an operation works on: a snapshot of the selection, and the tables of the account. */
export interface Scope extends Selection {
  isPublic: boolean
  /** The public table, or its twin for an account for private use. */
  table: ChooseTable
}

/**
 * The scope of this moment. An operation of one step takes it itself. Work of several steps (a sync, a download)
 * takes it once and passes it to each operation, since the visitor may open something else meanwhile.
 */
export function currentScope(): Scope {
  const { isPublic } = session
  return { ...selection.snapshot(), isPublic, table: isPublic ? publicTable : privateTable }
}
