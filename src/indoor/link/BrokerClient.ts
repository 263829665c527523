import { AMQPBaseClient, MIN_FRAME_SIZE } from '@cloudamqp/amqp-client/amqp-base-client'
import { AMQPView } from '@cloudamqp/amqp-client/amqp-view'
import { locationService } from '../../deployment'
import { type ByteStream, platform } from '../../platform/platform'

export interface BrokerLogin {
  username: string
  password: string
}

const virtualHost = 'morvik'
const channelLimit = 1
const heartbeatSeconds = 10
/** After so many heartbeat intervals without a byte from the broker, the connection counts as dead. */
const silentIntervals = 2.5

const protocolHeader = new Uint8Array([65, 77, 81, 80, 0, 0, 9, 1])
const heartbeatFrame = new Uint8Array([8, 0, 0, 0, 0, 0, 0, 206])
/** A frame is its type, channel and payload size (7 bytes), the payload, and an end mark. */
const frameOverhead = 8

/**
 * One AMQP connection over a byte stream of the platform. The library's own WebSocket client never notices a dead
 * link and hangs on frames that arrive in pieces. A client is used once: when it has ended, it stays so.
 */
export class BrokerClient extends AMQPBaseClient {
  /** Answers why the connection has ended, whoever ended it. */
  readonly ended: Promise<Error>
  #tellEnd!: (reason: Error) => void
  #hasEnded = false
  #stream?: ByteStream
  /** The beginning of a frame whose rest is still on its way. */
  #unread = new Uint8Array()
  #heartbeatTimer?: ReturnType<typeof setTimeout>
  #silenceTimer?: ReturnType<typeof setTimeout>

  constructor({ username, password }: BrokerLogin) {
    super(
      virtualHost,
      username,
      password,
      undefined,
      undefined,
      MIN_FRAME_SIZE,
      heartbeatSeconds,
      channelLimit,
    )
    // The library would take over a shorter interval of the broker's, or none from one that has heartbeats off. RabbitMQ
    // keeps to the client's.
    Object.defineProperty(this, 'heartbeat', { get: () => heartbeatSeconds, set() {} })
    this.ended = new Promise(resolve => {
      this.#tellEnd = resolve
    })
    // Without its one channel the connection is of no use. The library first answers the broker's close.
    this.onerror = failure => queueMicrotask(() => this.end(failure))
  }

  override async connect() {
    await this.whileOpen(this.logIn())
    this.sendHeartbeats()
    return this
  }

  /** Waits for the work, and rejects when the connection ends first. */
  whileOpen<T>(work: Promise<T>): Promise<T> {
    return Promise.race([work, this.ended.then(reason => Promise.reject(reason))])
  }

  /** Ends the connection at once, without a word to the broker. Unconfirmed messages are rejected. */
  end(reason: Error) {
    if (this.#hasEnded) return
    this.#hasEnded = true
    this.closed = true
    clearTimeout(this.#heartbeatTimer)
    clearTimeout(this.#silenceTimer)
    this.#stream?.close()
    for (const channel of this.channels) channel?.setClosed(reason)
    this.#tellEnd(reason)
  }

  override async send(bytes: Uint8Array) {
    // A copy, since the library uses its buffers again.
    if (!this.#hasEnded) this.#stream?.write(bytes.slice())
  }

  protected override closeSocket() {
    queueMicrotask(() => this.end(new Error('The connection was closed')))
  }

  private async logIn() {
    this.#stream = await platform.byteStreams.open(locationService.broker, {
      onData: bytes => this.receive(bytes),
      onClosed: () => this.end(new Error('The connection was lost')),
    })
    if (this.#hasEnded) return this.#stream.close()
    const accepted = new Promise<AMQPBaseClient>((resolve, reject) => {
      this.connectPromise = [resolve, reject]
    })
    this.#stream.write(protocolHeader)
    await accepted
  }

  private receive(bytes: Uint8Array) {
    if (this.#hasEnded) return
    const joined = new Uint8Array(this.#unread.length + bytes.length)
    joined.set(this.#unread)
    joined.set(bytes, this.#unread.length)
    try {
      this.#unread = joined.subarray(this.parseWholeFrames(joined.buffer))
      this.watchForSilence()
    } catch (failure) {
      this.end(failure as Error)
    }
  }

  /** Parses the complete frames at the start of the buffer, and answers how many bytes they took. */
  private parseWholeFrames(buffer: ArrayBuffer) {
    const view = new DataView(buffer)
    let start = 0
    while (start + frameOverhead <= buffer.byteLength) {
      const size = view.getUint32(start + 3) + frameOverhead
      if (size > MIN_FRAME_SIZE + frameOverhead) throw new Error('What the broker sends is no AMQP frame')
      if (start + size > buffer.byteLength) break
      this.parseFrames(new AMQPView(buffer, start, size))
      start += size
    }
    return start
  }

  private sendHeartbeats() {
    if (this.#hasEnded) return
    this.#stream?.write(heartbeatFrame)
    this.#heartbeatTimer = setTimeout(() => this.sendHeartbeats(), (heartbeatSeconds * 1000) / 2)
  }

  private watchForSilence() {
    clearTimeout(this.#silenceTimer)
    const limitMs = heartbeatSeconds * 1000 * silentIntervals
    this.#silenceTimer = setTimeout(() => this.end(new Error('The broker has gone silent')), limitMs)
  }
}
