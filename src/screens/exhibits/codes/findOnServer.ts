import { LangPicker } from '../../../config'
import { Constants } from '../../../constants'
import type { JsonObject } from '../../../models/readings'
import { HttpRequests, type Reply } from '../../../services/HttpRequests'
import { options } from '../../../storage/options'
import { isOnline } from '../../../transfer/isOnline'
import { type ExhibitCode, hasScanPrefix, idOfCodeNumber, withoutScanPrefix } from './exhibitCode'

/** Addresses resolve these, however they are encoded, so that a request would reach another path. */
const noSegments = ['', '.', '..']

/** The server's reply for the exhibit with this code, in the app's language and the visitor's own age category. */
export async function findOnServer({
  source,
  text,
}: ExhibitCode): Promise<Reply<JsonObject, 'offline' | 'unknown'>> {
  if (!(await isOnline())) return 'offline'
  if (source !== 'typed' && hasScanPrefix(text)) return findByNumber(withoutScanPrefix(text))
  if (noSegments.includes(text)) return 'unknown'

  const reply = await ask(source === 'nfc' ? Constants.getExhibitByNfc : Constants.getExhibitByQrCustom, text)
  if (reply !== 'refused') return reply
  return source === 'typed' ? findByNumber(text) : 'unknown'
}

async function findByNumber(text: string) {
  const id = idOfCodeNumber(text)
  if (id === null) return 'unknown'
  const reply = await ask(Constants.getExhibitById, id)
  return reply === 'refused' ? 'error' : reply
}

async function ask(path: string, code: string | number) {
  const reply = await HttpRequests.getExhibit(path, code, LangPicker.currentLanguage, options.ageCategory)
  if (typeof reply === 'string') return reply
  if (!Array.isArray(reply.EDescriptions)) return 'error'
  return reply.EDescriptions.length > 0 ? reply : 'unknown'
}
