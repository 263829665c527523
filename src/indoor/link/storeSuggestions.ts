import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { Id } from '../../local_database/sql'

/**
 * Stores a message of the location service in place of the last one of its kind. A message that can't be read is
 * rejected and changes nothing. Each message is one write, and the database keeps the order of its calls, so the
 * handling of two messages never overlaps.
 */
export async function storeSuggestions(messageText: string) {
  const { suggestion_type: type, list } = parse(messageText)?.data ?? {}
  if (type === 'suggested_exhibits') await SQLiteProvider.db.replaceExhibitSuggestions(idsIn(list))
  if (type === 'suggested_tours') await SQLiteProvider.db.replaceTourSuggestions(idsIn(list))
}

/** The list is a text that itself holds JSON. */
function idsIn(list: unknown): Id[] {
  const ids = typeof list === 'string' ? parse(list) : null
  if (!Array.isArray(ids)) throw new TypeError('The suggestions are no list')
  return ids.map(String)
}

function parse(text: string) {
  try {
    return JSON.parse(text)
  } catch {
    // The parser's own error quotes the message, which must stay out of the console.
    throw new SyntaxError('The suggestions are no JSON')
  }
}
