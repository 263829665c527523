import type { ByteStream, ByteStreamAddress, ByteStreamListener, ByteStreams } from '../../platform/platform'

/** Stands between the app and its byte streams, and does to them what a bad network does. */
export class FaultyNetwork implements ByteStreams {
  /** No byte gets through, either way, and nobody is told. */
  isSilent = false
  /** The app gets the server's bytes in pieces of at most this size. */
  pieceSize = Number.POSITIVE_INFINITY
  attemptCount = 0
  readonly #streams = new Set<ByteStream>()
  readonly #real: ByteStreams

  constructor(real: ByteStreams) {
    this.#real = real
  }

  get openCount() {
    return this.#streams.size
  }

  /** Cuts every connection. */
  drop() {
    for (const stream of this.#streams) stream.close()
  }

  async open(address: ByteStreamAddress, listener: ByteStreamListener): Promise<ByteStream> {
    this.attemptCount++
    // A stream that has lost bytes never recovers.
    let isDead = false
    const passes = () => {
      isDead ||= this.isSilent
      return !isDead
    }
    const stream: ByteStream = await this.#real.open(address, {
      onData: bytes => {
        for (let start = 0; start < bytes.length && passes(); start += this.pieceSize) {
          listener.onData(bytes.subarray(start, start + this.pieceSize))
        }
      },
      onClosed: () => {
        this.#streams.delete(stream)
        listener.onClosed()
      },
    })
    this.#streams.add(stream)
    return { write: bytes => passes() && stream.write(bytes), close: () => stream.close() }
  }
}
