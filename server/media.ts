import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { cachedPicture } from './pictureCache.ts'

/** Where pictures and recordings come from. */
export interface MediaSource {
  /** The SVG text of a drawing. */
  draw(name: string): string | undefined
  /** Holds `<name>.<language>.mp3`. */
  recordingsFolder: string
  /** Keeps drawn pictures for other servers and later runs: each takes up to a third of a second to draw. */
  cacheFolder?: string
}

/** Heights in pixels. */
const pictureSizes = { thumbnail: 240, '480p': 480, full: 960 }
/** Of floor plans, the only PNGs, at every size: visitors enlarge them five times. */
const planHeight = 1920
export type PictureSize = keyof typeof pictureSizes

export interface MediaFile {
  type: string
  bytes: Buffer<ArrayBuffer>
}

export type Media = ReturnType<typeof createMedia>

/** The files that the content names; none for a name that it doesn't have. */
export function createMedia({ draw, recordingsFolder, cacheFolder }: MediaSource) {
  const pictures = new Map<string, Promise<MediaFile>>()

  function picture(path: string, size: PictureSize): Promise<MediaFile> | undefined {
    const key = `${size} ${path}`
    const known = pictures.get(key)
    if (known) return known
    const [, name, extension] = /^([\w-]+)\.(jpg|png)$/.exec(path) ?? []
    const svg = name && draw(name)
    if (!svg) return

    const isPng = extension === 'png'
    const height = isPng ? planHeight : pictureSizes[size]
    const make = async () => {
      // Shrinking the larger picture, which the app asks for anyway, is much faster than drawing again.
      const source = size === 'thumbnail' ? (await picture(path, '480p')!).bytes : Buffer.from(svg)
      return render(source, height, isPng)
    }
    const making = cacheFolder ? cachedPicture(cacheFolder, `${height} ${extension} ${svg}`, make) : make()
    const rendered = making.then(bytes => ({ type: isPng ? 'image/png' : 'image/jpeg', bytes }))
    pictures.set(key, rendered)
    return rendered
  }

  async function recording(path: string): Promise<MediaFile | undefined> {
    // The age category in a file's name tells apart rows of the app's tables; the recording is the same.
    const [, name, language] = /^([\w-]+)(?:\.[123])?\.([a-z]{2})\.mp3$/.exec(path) ?? []
    if (!name) return
    try {
      return { type: 'audio/mpeg', bytes: await readFile(join(recordingsFolder, `${name}.${language}.mp3`)) }
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code === 'ENOENT') return
      throw error
    }
  }

  return { picture, recording }
}

async function render(image: Buffer, height: number, isPng: boolean) {
  const own = await sharp(image).metadata()
  // A drawing is drawn at the wanted size, rather than drawn small and blown up.
  const density = own.format === 'svg' ? (72 * height) / own.height : undefined
  const picture = sharp(image, { density }).resize({ height })
  return (isPng ? picture.png({ palette: true }) : picture.flatten({ background: 'white' }).jpeg()).toBuffer()
}

/** The answer to a request for a file or for a part of it, as audio elements send when they seek. */
export function fileResponse({ type, bytes }: MediaFile, range?: string) {
  const headers = { 'content-type': type, 'accept-ranges': 'bytes' }
  const [, first, last] = /^bytes=(\d*)-(\d*)$/.exec(range ?? '') ?? []
  if (!first && !last) return new Response(bytes, { headers })

  const size = bytes.length
  const start = first ? Number(first) : Math.max(0, size - Number(last))
  const end = first && last ? Math.min(Number(last), size - 1) : size - 1
  if (start > end) {
    return new Response(null, { status: 416, headers: { ...headers, 'content-range': `bytes */${size}` } })
  }
  return new Response(bytes.subarray(start, end + 1), {
    status: 206,
    headers: { ...headers, 'content-range': `bytes ${start}-${end}/${size}` },
  })
}
