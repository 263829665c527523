import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { deleteMediaFiles } from '../../transfer/deleteMediaFiles'
import { inParallel } from '../../transfer/inParallel'
import { stopDownloads } from './museumDownload'

/**
 * Deletes what the download of a museum has brought, for every account. The museum itself stays in the catalogue,
 * with its first photo. An interrupted deletion leaves all rows and counts all files as missing: the museum can be
 * deleted again, or entered and fetched again.
 */
export async function deleteAllMuseumData(museumId: number) {
  const { db } = SQLiteProvider
  stopDownloads(museumId)
  await db.withdrawMuseum(museumId)
  await inParallel(await db.getFilesToDelete(museumId), deleteMediaFiles)
  await db.deleteMuseumRows(museumId)
}
