import type { ByteStreams } from '../platform'

/** A browser has no TCP, so the bytes travel in the binary messages of a WebSocket. */
export const browserByteStreams: ByteStreams = {
  open: ({ webSocketUrl }, listener) =>
    new Promise((resolve, reject) => {
      const socket = new WebSocket(webSocketUrl)
      socket.binaryType = 'arraybuffer'
      socket.onmessage = ({ data }) => listener.onData(new Uint8Array(data))
      socket.onclose = () => reject(new Error('The WebSocket could not be opened'))
      socket.onopen = () => {
        socket.onclose = () => listener.onClosed()
        resolve({ write: bytes => socket.send(bytes), close: () => socket.close() })
      }
    }),
}
