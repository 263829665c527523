import { once } from 'node:events'
import { connect } from 'node:net'
import type { ByteStream, ByteStreamListener, ByteStreams } from '../platform'

/** Real TCP that never leaves this computer: whatever address is asked for, a stream goes to `port`. */
export class LoopbackByteStreams implements ByteStreams {
  /** Until a test sets it, every connection is refused. */
  port: number | undefined

  async open(_address: unknown, listener: ByteStreamListener): Promise<ByteStream> {
    if (this.port === undefined) throw new Error('The connection was refused')
    const socket = connect({ host: '127.0.0.1', port: this.port, noDelay: true })
    await once(socket, 'connect')
    socket.on('data', bytes => listener.onData(bytes))
    // "close" follows every error.
    socket.on('error', () => {})
    socket.on('close', () => listener.onClosed())
    return { write: bytes => void socket.write(bytes), close: () => socket.destroySoon() }
  }
}
