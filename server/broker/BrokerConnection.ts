/*
 * Plays the broker's part in an AMQP conversation over a stream. `receive` checks the greeting,
 * cuts whole frames off the buffer and passes them on: methods to `answer`, headers and bodies to
 * the assembly of a published message. A complete message goes to the location service and is
 * acknowledged. In the other direction, the service calls `deliver` once the client consumes.
 * Greeting and login must come first, and an error thrown while reading destroys the stream.
 */
import type { Duplex } from 'node:stream'
import { type Account, brokerAccountOf } from '../Accounts.ts'
import type { ContentServerState } from '../ContentServerState.ts'
import {
  type Fields,
  firstFrame,
  frame,
  frameTypes,
  long,
  longLong,
  longText,
  octet,
  protocolHeader,
  short,
  shortText,
} from './frames.ts'
import type { LocationService, PublishedMessage } from './LocationService.ts'

/** A method's class in the upper half, its number in the lower. The answer to a method has the next number. */
const methods = {
  connectionStart: 0x0a_000a,
  connectionStartOk: 0x0a_000b,
  connectionTune: 0x0a_001e,
  connectionTuneOk: 0x0a_001f,
  connectionOpen: 0x0a_0028,
  connectionClose: 0x0a_0032,
  channelOpen: 0x14_000a,
  channelClose: 0x14_0028,
  channelCloseOk: 0x14_0029,
  exchangeDeclare: 0x28_000a,
  queueDeclare: 0x32_000a,
  basicConsume: 0x3c_0014,
  basicCancel: 0x3c_001e,
  basicPublish: 0x3c_0028,
  basicDeliver: 0x3c_003c,
  basicAck: 0x3c_0050,
  confirmSelect: 0x55_000a,
}
const basicClass = 0x3c
/**
 * Bits in a message header. The properties follow from the highest bit down, so the content type
 * must be read before the encoding.
 */
const propertyFlags = { contentType: 0x8000, contentEncoding: 0x4000 }
/**
 * The whole flag byte must equal this: a passive declare only asks whether something exists, and a
 * declare with other flags is refused.
 */
const passiveOnly = 1
const frameMax = 8192
const heartbeatSeconds = 60
const consumerTag = 'suggestions'
/** The app opens one channel on each connection. */
const channel = 1

/** The broker's side of one connection. It speaks just the AMQP that the app uses. */
export class BrokerConnection {
  readonly #stream: Duplex
  readonly #state: ContentServerState
  readonly #service: LocationService
  /**
   * A stream may cut a frame anywhere, so bytes of an incomplete one wait here.
   */
  #unread = Buffer.alloc(0)
  #isGreeted = false
  #account?: Account
  /**
   * The message between its header and its last body frame, with `size` as the number of bytes to
   * expect.
   */
  #incoming?: Omit<PublishedMessage, 'body'> & { size: number; body: Buffer }
  /**
   * Both counters serve as delivery tags and are raised before use, so the first tag is 1.
   */
  #confirmedCount = 0
  #deliveredCount = 0
  #heartbeats?: NodeJS.Timeout
  /**
   * Does nothing until the client consumes, so that closing can call it in any case.
   */
  #stopConsuming = () => {}

  constructor(stream: Duplex, state: ContentServerState) {
    this.#stream = stream
    this.#state = state
    // After a reset of the server, what this connection still publishes stays out of the new state.
    this.#service = state.locationService
    stream.on('data', bytes => {
      try {
        this.receive(bytes)
      } catch {
        // Uncaught, the error would end the whole process; here it costs only this connection.
        stream.destroy()
      }
    })
    stream.on('error', () => stream.destroy())
    stream.on('end', () => stream.destroy())
    stream.on('close', () => {
      // Timer and listener would outlive the stream and go on writing to it.
      clearInterval(this.#heartbeats)
      this.#stopConsuming()
    })
  }

  private receive(bytes: Buffer) {
    this.#unread = Buffer.concat([this.#unread, bytes])
    if (!this.#isGreeted) {
      if (this.#unread.length < protocolHeader.length) return
      if (!this.#unread.subarray(0, protocolHeader.length).equals(protocolHeader)) throw new Error('No AMQP')
      this.#unread = this.#unread.subarray(protocolHeader.length)
      this.#isGreeted = true
      this.send(0, methods.connectionStart, octet(0), octet(9), long(0), longText('PLAIN'), longText('en_US'))
    }
    // One chunk may hold several frames or part of one. The loop ends when no whole frame is left.
    // Frames of other types, such as heartbeats, are taken off and ignored.
    for (let next = firstFrame(this.#unread); next; next = firstFrame(this.#unread)) {
      this.#unread = this.#unread.subarray(next.size)
      if (next.type === frameTypes.method) this.answer(next.channel, next.fields)
      if (next.type === frameTypes.header) this.beginMessage(next.fields)
      if (next.type === frameTypes.body) this.continueMessage(next.fields.rest)
    }
  }

  private answer(on: number, fields: Fields) {
    // `fields` moves on with each read, so arguments must be read in the protocol's order.
    // `refuse` has replied when a check fails, and its false keeps `ok()` from running.
    const method = fields.long()
    if (method === methods.connectionStartOk) return this.logIn(fields)
    const account = this.#account
    if (!account) throw new Error('Not logged in')
    const own = brokerAccountOf(account)
    const ok = (...answer: Buffer[]) => this.send(on, method + 1, ...answer)
    const isNamed = (name: string) => {
      // AMQP reserves the two bytes in front of the name.
      fields.short()
      return fields.shortText() === name || this.refuse(on, 404, 'NOT_FOUND')
    }
    const isPassive = () => fields.take(1)[0] === passiveOnly || this.refuse(on, 403, 'ACCESS_REFUSED')

    switch (method) {
      case methods.connectionTuneOk:
        // Passes over the channel limit (2 bytes) and the frame size (4 bytes) to reach the
        // heartbeat.
        fields.take(6)
        return this.startHeartbeats(fields.short())
      case methods.connectionOpen:
        return fields.shortText() === 'morvik' ? ok(shortText('')) : this.refuse(0, 530, 'NOT_ALLOWED')
      case methods.channelOpen:
        return ok(longText(''))
      case methods.exchangeDeclare:
        return isNamed(own.rabbitExchangeNameForPublishing) && fields.shortText() && isPassive() && ok()
      case methods.queueDeclare: {
        const name = own.rabbitQueueNameForConsumption
        return isNamed(name) && isPassive() && ok(shortText(name), long(0), long(0))
      }
      case methods.confirmSelect:
        return ok()
      case methods.basicPublish:
        // The ack follows from `continueMessage`, after the header and body frames.
        return isNamed(own.rabbitExchangeNameForPublishing)
      case methods.basicConsume:
        if (!isNamed(own.rabbitQueueNameForConsumption)) return
        // Sent before listening starts, so that the client knows the consumer before its first
        // message.
        ok(shortText(consumerTag))
        this.#stopConsuming = this.#service.listen(account, text => this.deliver(text))
        return
      case methods.basicCancel:
        this.#stopConsuming()
        return ok(shortText(consumerTag))
      case methods.channelClose:
        this.#stopConsuming()
        return ok()
      case methods.channelCloseOk:
        return
      case methods.connectionClose:
        ok()
        // `end()` still sends what was written before, so the client gets its ok.
        return this.#stream.end()
      default:
        return this.refuse(0, 540, 'NOT_IMPLEMENTED')
    }
  }

  private logIn(fields: Fields) {
    const [_properties, _mechanism, response] = [fields.longText(), fields.shortText(), fields.longText()]
    // '\0anna\0pass' splits into an empty part, 'anna' and 'pass'.
    const [, username, password] = response.split('\0')
    this.#account = this.#state.accounts.ofBrokerLogin(username, password)
    if (this.#account) this.send(0, methods.connectionTune, short(1), long(frameMax), short(heartbeatSeconds))
    else this.refuse(0, 403, 'ACCESS_REFUSED')
  }

  private startHeartbeats(seconds: number) {
    const beat = () => this.#stream.write(frame(frameTypes.heartbeat, 0))
    // Beats twice in the agreed time, so 60 seconds give a beat every 30. Zero turns heartbeats
    // off.
    if (seconds > 0) this.#heartbeats = setInterval(beat, (seconds * 1000) / 2)
  }

  private beginMessage(header: Fields) {
    // Skips the class (2 bytes), the weight (2) and the upper half of the 64-bit body size (4).
    header.take(8)
    const size = header.long()
    const flags = header.short()
    const contentType = flags & propertyFlags.contentType ? header.shortText() : undefined
    const contentEncoding = flags & propertyFlags.contentEncoding ? header.shortText() : undefined
    this.#incoming = { size, body: Buffer.alloc(0), contentType, contentEncoding }
  }

  private continueMessage(part: Buffer) {
    if (!this.#incoming || !this.#account) throw new Error('A body that belongs to no message')
    this.#incoming.body = Buffer.concat([this.#incoming.body, part])
    const { size, body, ...properties } = this.#incoming
    // A body of 10000 bytes may come as 8184 and 1816: the first part waits, the second completes
    // it.
    if (body.length < size) return
    this.#incoming = undefined
    this.#service.receive(this.#account, { body: body.toString(), ...properties })
    this.send(channel, methods.basicAck, longLong(++this.#confirmedCount), octet(0))
  }

  private deliver(text: string) {
    // The header gives the length in bytes, which differs from the text's length outside ASCII.
    const body = Buffer.from(text)
    const tags = [shortText(consumerTag), longLong(++this.#deliveredCount)]
    this.send(channel, methods.basicDeliver, ...tags, octet(0), shortText(''), shortText(''))
    this.#stream.write(
      frame(frameTypes.header, channel, short(basicClass), short(0), longLong(body.length), short(0)),
    )
    // Each frame needs 8 bytes around its payload, which leaves 8184 for the body.
    const partSize = frameMax - 8
    for (let start = 0; start < body.length; start += partSize) {
      this.#stream.write(frame(frameTypes.body, channel, body.subarray(start, start + partSize)))
    }
  }

  /** Closes the channel, or on channel 0 the connection. */
  private refuse(on: number, code: number, reason: string) {
    const method = on === 0 ? methods.connectionClose : methods.channelClose
    this.send(on, method, short(code), shortText(reason), long(0))
    if (on === 0) this.#stream.end()
    return false
  }

  private send(on: number, method: number, ...fields: Buffer[]) {
    this.#stream.write(frame(frameTypes.method, on, long(method), ...fields))
  }
}
