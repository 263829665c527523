import { FileTransfer, type FileTransferError } from '@capacitor/file-transfer'
import type { FileDownload, Http } from '../platform'
import { writeFile } from '../writeFile'
import { phoneDevice } from './device'
import { fileAddress, phoneFiles } from './files'

const android11 = 30
/** A device without room for so many bytes counts as full: most pictures are smaller. */
const leastRoom = 1_000_000

export async function phoneHttp(): Promise<Http> {
  const { system, sdk } = await phoneDevice.profile()
  // On iOS the plugin opens a URLSession for each file and never ends it, and a museum has hundreds of pictures.
  if (system === 'iOS') return { repliesArriveWhole: true, downloadRecording: downloadFile }
  // Before Android 11 the plugin asks for access to the shared storage, even for the app's own files. Android's web
  // view streams its replies, so there the app fetches and writes them itself.
  if (sdk < android11) return { repliesArriveWhole: false }
  return { repliesArriveWhole: false, downloadPicture: downloadFile, downloadRecording: downloadFile }
}

async function downloadFile({ url, headers, path, signal, onProgress }: FileDownload): Promise<number> {
  const listener = await FileTransfer.addListener('progress', ({ url: of }) => {
    if (of === url && !signal.aborted) onProgress()
  })
  try {
    await FileTransfer.downloadFile({ url, headers, path: await fileAddress(path), progress: true })
    return 200
  } catch (failure) {
    const status = (failure as { data?: FileTransferError }).data?.httpStatus
    if (status && status >= 300) return status
    // The plugin doesn't tell a full disk from a lost connection, so a write is tried: beside the half file, since
    // overwriting that would free its room.
    await tryDisk(`${path}.probe`)
    throw failure
  } finally {
    await listener.remove()
    // The plugin can't cancel a transfer, so the file of one that was given up is deleted when it ends.
    if (signal.aborted) await phoneFiles.delete(path)
  }
}

/** Writes a file and deletes it again. Rejects with a `WriteFailure` when the disk is full. */
async function tryDisk(path: string) {
  try {
    await writeFile(phoneFiles, path, new Uint8Array(leastRoom))
  } finally {
    await phoneFiles.delete(path)
  }
}
