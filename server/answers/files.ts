/*
 * Serves pictures and recordings from the media source, or 404 where it has none.
 */
import { fileResponse, type MediaFile, type PictureSize } from '../media.ts'
import type { Request } from './context.ts'

export async function picture(c: Request) {
  // '480p_gate.jpg' gives size '480p' and path 'gate.jpg'; without a prefix the size is 'full'.
  const [, size = 'full', path] = /^(?:(480p|thumbnail)_)?(.*)$/.exec(c.req.param('file')!)!
  return answer(c, await c.var.media.picture(path, size as PictureSize))
}

export async function recording(c: Request) {
  return answer(c, await c.var.media.recording(c.req.param('file')!))
}

const answer = (c: Request, file?: MediaFile) =>
  file ? fileResponse(file, c.req.header('range')) : c.notFound()
