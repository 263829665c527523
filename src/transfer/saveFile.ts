import { platform } from '../platform/platform'
import { temporaryPath } from './mediaFiles'
import { type FileRequestOptions, requestToFile } from './request'

export interface Download {
  /** The file's name on the device. A file that is already on its way is not fetched twice. */
  name: string
  /** Its address on the content server. */
  from: string
  isPicture: boolean
}

/**
 * "refused": the server does not have the file or does not give it.
 * "failed": the server or the connection did not work, or the download was cancelled; another try may succeed.
 */
export type Outcome = 'saved' | 'refused' | 'failed'

/** Of the client errors, only "too many requests" is worth another try. */
export const isRefusal = (status: number) => status >= 400 && status < 500 && status !== 429

/**
 * One attempt to bring a file to `path`, unless it is there. It is written under a temporary name, checked, and then
 * renamed: wherever the app is killed, a file that has its final name is whole.
 */
export async function saveFile(
  { from, isPicture }: Download,
  path: string,
  options: FileRequestOptions,
): Promise<Outcome> {
  const { files, pictures } = platform
  if ((await files.exists(path)) && (!isPicture || (await pictures.decodes(await files.read(path))))) {
    return 'saved'
  }
  const temporary = temporaryPath()
  try {
    const status = await requestToFile({ from, isPicture }, temporary, options)
    if (isRefusal(status)) return 'refused'
    if (status >= 300) return 'failed'
    const bytes = await files.read(temporary)
    const isUsable = isPicture ? await pictures.decodes(bytes) : isBinary(bytes)
    if (!isUsable) return 'refused'
    options.signal.throwIfAborted()
    await files.rename(temporary, path)
    return 'saved'
  } finally {
    await files.delete(temporary)
  }
}

const tab = 9

/**
 * Tells a recording from an error or login page that came in its place: every audio format has control bytes near its
 * start, and text has none. The content type can't serve, since the phones' file transfer doesn't report it.
 */
const isBinary = (bytes: Uint8Array) => bytes.subarray(0, 1024).some(byte => byte < tab)
