import { createHash, randomUUID } from 'node:crypto'
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises'
import { join } from 'node:path'

/**
 * The picture that was made from this recipe before, by any process, or else a new one. The recipe holds everything
 * that the picture depends on, so a changed drawing never meets an old file.
 */
export async function cachedPicture(
  folder: string,
  recipe: string,
  make: () => Promise<Buffer<ArrayBuffer>>,
): Promise<Buffer<ArrayBuffer>> {
  const file = join(folder, createHash('sha256').update(recipe).digest('hex'))
  const cached = await readFile(file).catch(() => undefined)
  if (cached) return cached
  const bytes = await make()
  // A folder that can't be written to only costs time.
  await store(folder, file, bytes).catch(() => {})
  return bytes
}

/** By way of a temporary name, since other processes may read the file at any moment. */
async function store(folder: string, file: string, bytes: Buffer) {
  const temporary = `${file}.${randomUUID()}`
  await mkdir(folder, { recursive: true })
  await writeFile(temporary, bytes)
  await rename(temporary, file)
}
