import type { Files } from './platform'

/** The device couldn't write a file: as a rule its disk is full. */
export class WriteFailure extends Error {}

/** Writes a whole file, or rejects with a `WriteFailure`. */
export async function writeFile(files: Files, path: string, bytes: Uint8Array<ArrayBuffer>) {
  await files.write(path, bytes).catch(cause => {
    throw new WriteFailure('The file could not be written', { cause })
  })
}
