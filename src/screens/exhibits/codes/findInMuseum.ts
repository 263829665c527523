import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { type ExhibitCode, hasScanPrefix, idOfCodeNumber, withoutScanPrefix } from './exhibitCode'

const { db } = SQLiteProvider

/** The id of the open museum's exhibit with this code, or null. A typed number may be an exhibit's custom code too. */
export async function findInMuseum({ source, text }: ExhibitCode): Promise<number | null> {
  if (source === 'typed') return (await db.getExhibitIdByCustomCode(text)) ?? findByNumber(text)
  if (hasScanPrefix(text)) return findByNumber(text)
  return source === 'nfc' ? db.getExhibitIdByCustomNFC(text) : db.getExhibitIdByCustomCode(text)
}

async function findByNumber(text: string) {
  const id = idOfCodeNumber(withoutScanPrefix(text))
  return id === null ? null : db.getExhibitId(id)
}
