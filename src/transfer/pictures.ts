import { Constants } from '../constants'
import { plainFileName } from '../models/plainFileName'
import { platform } from '../platform/platform'
import { waitForConnection } from './downloads'
import { isOnline } from './isOnline'
import { savedUrl } from './mediaFiles'
import { request, segments } from './request'
import { type Download, isRefusal } from './saveFile'

/** The sizes in which the content server has a picture, each with the prefix of its address. */
export const pictureAddresses = {
  normal: Constants.getIm,
  thumbnail: Constants.getImthumbnails,
  full: Constants.getFullIm,
} as const
export type PictureSize = keyof typeof pictureAddresses

/** The files on the device that show a picture in a size, the best first; the full size is never kept. */
const savedNames = {
  normal: (name: string) => [name] as const,
  thumbnail: (name: string) => [`thumbnail_${name}`, name] as const,
  full: () => [],
} satisfies Record<PictureSize, (name: string) => readonly string[]>

/** How a picture comes to the device. */
export const pictureDownload = (name: string, size: 'normal' | 'thumbnail'): Download => ({
  name: savedNames[size](name)[0],
  from: pictureAddresses[size] + segments(name),
  isPicture: true,
})

const keptInMemory = 200
const fetched = new Map<string, ReturnType<typeof fetchPicture>>()

/**
 * An address that an image element can show: from the device, else from the server with the session's token,
 * fetched once and kept in memory. Null when there is no such picture, undefined when it can't be had now.
 */
export async function pictureUrl(name: string | null, size: PictureSize) {
  const plain = plainFileName(name)
  if (!plain) return null
  for (const file of savedNames[size](plain)) {
    const saved = await savedUrl(file)
    if (saved) return saved
  }
  const address = pictureAddresses[size] + segments(plain)
  const known = fetched.get(address)
  if (known) return known
  const fetching = fetchPicture(address)
  fetched.set(address, fetching)
  if (!(await fetching)) fetched.delete(address)
  forgetOldest()
  return fetching
}

/** The pause before a picture that could not be had is looked for again. It doubles each time, up to the longest. */
const firstPauseMs = 5_000
const longestPauseMs = 300_000

/** Looks for a picture until it is clear whether there is one. `tell` gets null each time that it can't be had. */
export async function lookForPicture(
  name: string | null,
  size: PictureSize,
  signal: AbortSignal,
  tell: (url: string | null) => void,
) {
  for (let pauseMs = firstPauseMs; !signal.aborted; pauseMs = Math.min(2 * pauseMs, longestPauseMs)) {
    const found = await pictureUrl(name, size).catch(() => undefined)
    if (signal.aborted) return
    tell(found ?? null)
    if (found !== undefined) return
    await waitForConnection(signal, pauseMs)
  }
}

async function fetchPicture(address: string): Promise<string | null | undefined> {
  try {
    if (!(await isOnline())) return undefined
    const { ok, status, bytes } = await request(address, { withToken: true, isLarge: true })
    if (!ok) return isRefusal(status) ? null : undefined
    return (await platform.pictures.decodes(bytes)) ? URL.createObjectURL(new Blob([bytes])) : null
  } catch {
    return undefined
  }
}

/** For tests: empties the cache of fetched pictures. */
export const resetPictureCache = () => fetched.clear()

function forgetOldest() {
  const [oldest] = fetched
  if (fetched.size <= keptInMemory || !oldest) return
  const [address, url] = oldest
  fetched.delete(address)
  void url.then(old => old && URL.revokeObjectURL(old))
}
