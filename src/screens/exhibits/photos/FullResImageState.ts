import { makeAutoObservable } from 'mobx'
import type { Entry } from '../../../navigation/stack'
import { pictureAddresses } from '../../../transfer/pictures'
import { request, segments } from '../../../transfer/request'

export class FullResImageState {
  /** Absent while it arrives; null when it can't be had. */
  url?: string | null = undefined
  /** How much of it has arrived, from 0 to 1; absent before the first of it. */
  arrived?: number = undefined
  readonly #path: string
  readonly #fetching = new AbortController()

  constructor(_entry: Entry, { path }: { path: string }) {
    this.#path = path
    makeAutoObservable(this)
  }

  async initState() {
    const { signal } = this.#fetching
    const photo = await this.fetch(signal).catch(() => null)
    this.url = photo && !signal.aborted ? URL.createObjectURL(photo) : null
  }

  /** Frees the photo: at full size it is too large to stay in memory. */
  drop() {
    if (this.url) URL.revokeObjectURL(this.url)
    this.url = null
  }

  dispose() {
    this.#fetching.abort()
    this.drop()
  }

  private async fetch(signal: AbortSignal): Promise<Blob | null> {
    const reply = await request(pictureAddresses.full + segments(this.#path), {
      isLarge: true,
      withToken: true,
      signal,
      onProgress: share => {
        this.arrived = share
      },
    })
    return reply.ok ? reply.blob() : null
  }
}
