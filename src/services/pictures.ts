import { plainFileName } from '../models/plainFileName'
import { platform } from '../platform/platform'
import { isOnline } from './isOnline'
import { savedUrl } from './mediaFiles'
import { request } from './request'

/** The sizes in which the content server has a picture, by the beginnings of their addresses. */
export const pictureAddresses = {
  normal: 'images/full/480p_',
  thumbnail: 'images/full/thumbnail_',
  full: 'images/full/',
} as const
export type PictureSize = keyof typeof pictureAddresses

/** The name under which a size is kept on the device; the full size never is. */
const savedNames = {
  normal: (name: string) => name,
  thumbnail: (name: string) => `thumbnail_${name}`,
  full: () => null,
} satisfies Record<PictureSize, (name: string) => string | null>

const keptInMemory = 200
const fetched = new Map<string, Promise<string | null>>()

/**
 * An address that an image element can show: from the device, else from the server with the session's token,
 * fetched once and kept in memory. Null when the picture can't be had now.
 */
export async function pictureUrl(name: string | null, size: PictureSize): Promise<string | null> {
  const plain = plainFileName(name)
  if (!plain) return null
  const saved = await savedUrl(savedNames[size](plain))
  if (saved) return saved
  const address = pictureAddresses[size] + encodeURIComponent(plain)
  const known = fetched.get(address)
  if (known) return known
  const fetching = fetchPicture(address)
  fetched.set(address, fetching)
  if ((await fetching) === null) fetched.delete(address)
  forgetOldest()
  return fetching
}

async function fetchPicture(address: string): Promise<string | null> {
  try {
    if (!(await isOnline())) return null
    const reply = await request(address, { withToken: true, timeLimitMs: 30_000 })
    if (!reply.ok) return null
    const bytes = new Uint8Array(await reply.arrayBuffer())
    return (await platform.pictures.decodes(bytes)) ? URL.createObjectURL(new Blob([bytes])) : null
  } catch {
    return null
  }
}

function forgetOldest() {
  const [oldest] = fetched
  if (fetched.size <= keptInMemory || !oldest) return
  const [address, url] = oldest
  fetched.delete(address)
  void url.then(old => old && URL.revokeObjectURL(old))
}
