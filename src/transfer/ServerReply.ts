/**
 * A reply that has arrived whole. It is not wrapped in a `Response` again, which would copy its bytes twice more: the
 * changes of a large museum are several megabytes.
 */
export class ServerReply {
  readonly status: number
  readonly ok: boolean
  readonly headers: Headers
  readonly bytes: Uint8Array<ArrayBuffer>

  constructor({ status, ok, headers }: Response, pieces: readonly Uint8Array[]) {
    this.status = status
    this.ok = ok
    this.headers = headers
    this.bytes = joined(pieces)
  }

  async text(): Promise<string> {
    return new TextDecoder().decode(this.bytes)
  }

  async json(): Promise<unknown> {
    return JSON.parse(await this.text())
  }

  blob(): Blob {
    return new Blob([this.bytes], { type: this.headers.get('content-type') ?? '' })
  }
}

function joined(pieces: readonly Uint8Array[]) {
  const bytes = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0))
  let place = 0
  for (const piece of pieces) {
    bytes.set(piece, place)
    place += piece.length
  }
  return bytes
}
