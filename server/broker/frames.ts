/** The wire format of AMQP 0-9-1, as far as the local broker needs it. */
export const frameTypes = { method: 1, header: 2, body: 3, heartbeat: 8 } as const

export const protocolHeader = Buffer.from('AMQP\0\0\x09\x01', 'latin1')

/** A frame is its type, channel and payload size, the payload, and an end mark. */
const headSize = 7
const endMark = 0xce

export const octet = (value: number) => Buffer.from([value])
export const short = (value: number) => Buffer.from([value >> 8, value])
export const long = (value: number) => Buffer.concat([short(value >>> 16), short(value & 0xffff)])
export const longLong = (value: number) => Buffer.concat([long(0), long(value)])
export const shortText = (text: string) => Buffer.concat([octet(Buffer.byteLength(text)), Buffer.from(text)])
export const longText = (text: string) => Buffer.concat([long(Buffer.byteLength(text)), Buffer.from(text)])

export function frame(type: number, channel: number, ...fields: Buffer[]) {
  const payload = Buffer.concat(fields)
  return Buffer.concat([octet(type), short(channel), long(payload.length), payload, octet(endMark)])
}

/** The first frame of these bytes; null while a part of it is missing. */
export function firstFrame(bytes: Buffer) {
  if (bytes.length < headSize) return null
  const end = headSize + bytes.readUInt32BE(3)
  if (bytes.length <= end) return null
  if (bytes[end] !== endMark) throw new Error('A frame has no end mark')
  const fields = new Fields(bytes.subarray(headSize, end))
  return { type: bytes[0], channel: bytes.readUInt16BE(1), fields, size: end + 1 }
}

/** Reads the fields of a payload, one after the other. */
export class Fields {
  rest: Buffer

  constructor(payload: Buffer) {
    this.rest = payload
  }

  take(count: number) {
    const taken = this.rest.subarray(0, count)
    this.rest = this.rest.subarray(count)
    return taken
  }

  short = () => this.take(2).readUInt16BE()
  long = () => this.take(4).readUInt32BE()
  shortText = () => this.take(this.take(1).readUInt8()).toString()
  /** Also skips a field table, which has the same length prefix. */
  longText = () => this.take(this.long()).toString()
}
