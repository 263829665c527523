import { NativeServices } from '@quenvalde/native-services'
import type { ByteStreamListener, ByteStreams } from '../platform'
import { inBackground } from '../reportFailure'

const toBase64 = (bytes: Uint8Array) => btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''))
const fromBase64 = (text: string) => Uint8Array.from(atob(text), letter => letter.charCodeAt(0))

export async function phoneByteStreams(): Promise<ByteStreams> {
  const listeners = new Map<string, ByteStreamListener>()
  await NativeServices.addListener('data', ({ id, bytes }) => listeners.get(id)?.onData(fromBase64(bytes)))
  await NativeServices.addListener('closed', ({ id }) => listeners.get(id)?.onClosed())

  return {
    async open({ host, port }, listener) {
      // A counter would repeat the ids of connections from before a reload, which may still be closing.
      const id = crypto.randomUUID()
      // The plugin's events may overtake its answer to `connect`, so each waits for that answer.
      const opening = NativeServices.connect({ id, host, port })
      const onceOpen = (tell: () => void) => void opening.then(tell, () => {})
      listeners.set(id, {
        onData: bytes => onceOpen(() => listener.onData(bytes)),
        onClosed() {
          listeners.delete(id)
          onceOpen(() => listener.onClosed())
        },
      })
      await opening
      const close = () => inBackground('Closing a connection', NativeServices.close({ id }))
      return { write: bytes => void NativeServices.write({ id, bytes: toBase64(bytes) }).catch(close), close }
    },
  }
}
