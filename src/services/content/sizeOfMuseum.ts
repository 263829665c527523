import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { platform } from '../../platform/platform'
import { inParallel } from '../../transfer/inParallel'
import { mediaPath } from '../../transfer/mediaFiles'

const { db } = SQLiteProvider

const rowSizes = [
  db.getSizeOfEdescriptions,
  db.getSizeOfBeacons,
  db.getSizeOfEAudios,
  db.getSizeOfEPhotos,
  db.getSizeOfExhibits,
  db.getSizeOfImages,
  db.getSizeOfMuseumPhotos,
  db.getSizeOfTDescriptions,
  db.getSizeOfTours,
  db.getSizeOfTourAudios,
]

/** The bytes that a museum takes on the device: its files, and its rows in the database. */
export async function sizeOfMuseum(museumId: number): Promise<number> {
  const photos = await db.getMuseumPhotosPathByMuseum(museumId)
  const names = new Set([
    ...(await db.getFilesOfMuseum(museumId)),
    ...photos.flatMap(({ path }) => path ?? []),
  ])
  let bytes = 0
  await inParallel([...names], async name => {
    const length = (await lengthOf(name)) + (await lengthOf(`thumbnail_${name}`))
    bytes += length
  })
  for (const sizeOfRows of rowSizes) bytes += await sizeOfRows(museumId)
  return bytes
}

/** A file's size in bytes; 0 when it is not on the device. */
async function lengthOf(name: string): Promise<number> {
  const path = mediaPath(name)
  return path ? platform.files.length(path).catch(() => 0) : 0
}
