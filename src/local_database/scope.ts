import { secureStorage } from '../storage/secureStorage'
import { type ChooseTable, privateTable, publicTable } from './schema/Table'

/** What the visitor has open, as the operations need it. */
export interface Selection {
  /**
   * The table that the account's content is in: the public one for the stored access mode "Public", the twin
   * for any other and for none.
   */
  table: ChooseTable
  museum: string | null
  tour: string | null
  exhibitId: string | null
  language: string | null
  ageCategory: string | null
}

/** Read afresh by every operation, so that a change of museum or account takes effect at once. */
export async function selection(): Promise<Selection> {
  const { storage } = secureStorage
  const [access, museum, tour, exhibitId, language, ageCategory] = await Promise.all([
    storage.read('mobileAccess'),
    storage.read('museum'),
    storage.read('tour'),
    storage.read('exhibitId'),
    storage.read('language'),
    storage.read('agecategoryid'),
  ])
  const table = access === 'Public' ? publicTable : privateTable
  return { table, museum, tour, exhibitId, language, ageCategory }
}
