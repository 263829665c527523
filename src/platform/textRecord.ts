/**
 * The payload of an NFC tag's text record: a status byte, whose low six bits are the length of the language code, that
 * code, and the text in UTF-8.
 */
export const textRecord = (text: string, language = 'en') =>
  Uint8Array.of(language.length, ...new TextEncoder().encode(language + text))

/** Null for a payload that is cut short or is no UTF-8. */
export function textOfRecord(payload: Uint8Array): string | null {
  const start = 1 + (payload[0] & 0b11_1111)
  if (payload.length < start) return null
  try {
    return new TextDecoder('utf-8', { fatal: true }).decode(payload.subarray(start))
  } catch {
    return null
  }
}
