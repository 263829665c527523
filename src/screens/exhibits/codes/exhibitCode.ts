import { scanPrefix } from '../../../deployment'
import type { Entry } from '../../../navigation/stack'

/** A code as the visitor has handed it over. It is outside input: only ever compared, or sent as one path segment. */
export interface ExhibitCode {
  source: 'scanned' | 'typed' | 'nfc'
  text: string
}

/** What the typed-code dialog and the NFC page are opened with. */
export interface CodeSourceProps {
  /** Opens the exhibit or tells why not, unless the visitor has left `from` by then. Never rejects. */
  lookUp: (text: string, from: Entry) => Promise<void>
}

/** The number of an exhibit's code is its id plus this. */
const codeOffset = 100100

export const hasScanPrefix = (text: string) => scanPrefix !== '' && text.startsWith(scanPrefix)

export const withoutScanPrefix = (text: string) => text.replaceAll(scanPrefix, '')

/** The exhibit id that a code number stands for; null for any text but a whole decimal number. */
export function idOfCodeNumber(text: string): number | null {
  const number = /^\s*[+-]?\d+\s*$/.test(text) ? Number(text) : Number.NaN
  return Number.isSafeInteger(number) ? number - codeOffset : null
}
