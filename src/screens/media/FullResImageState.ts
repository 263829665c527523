import { makeAutoObservable } from 'mobx'
import type { Entry } from '../../navigation/stack'
import { pictureAddresses } from '../../services/pictures'
import { request, segments } from '../../services/request'

const timeLimitMs = 2 * 60_000

export class FullResImageState {
  /** Absent while it arrives; null when it can't be had. */
  url?: string | null = undefined
  /** How much of it has arrived, from 0 to 1; absent before the first of it. */
  arrived?: number = undefined
  private readonly path: string
  private isClosed = false

  constructor(_entry: Entry, { path }: { path: string }) {
    this.path = path
    makeAutoObservable<this, 'path' | 'isClosed'>(this, { path: false, isClosed: false })
  }

  async initState() {
    const photo = await this.fetch().catch(() => null)
    if (!this.isClosed) this.url = photo && URL.createObjectURL(photo)
  }

  /** Photos in their full size are too large to be kept in memory. */
  dispose() {
    this.isClosed = true
    if (this.url) URL.revokeObjectURL(this.url)
  }

  private async fetch(): Promise<Blob | null> {
    const reply = await request(pictureAddresses.full + segments(this.path), { withToken: true, timeLimitMs })
    if (!reply.ok || !reply.body) return null
    const expected = Number(reply.headers.get('content-length')) || Number.POSITIVE_INFINITY
    let bytes = 0
    const counted = new TransformStream<Uint8Array, Uint8Array>({
      transform: (chunk, next) => {
        bytes += chunk.length
        this.arrived = Math.min(1, bytes / expected)
        next.enqueue(chunk)
      },
    })
    return new Response(reply.body.pipeThrough(counted)).blob()
  }
}
