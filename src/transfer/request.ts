import { Constants } from '../constants'
import { type FileDownload, platform } from '../platform/platform'
import { writeFile } from '../platform/writeFile'
import { session } from '../storage/session'
import { ServerReply } from './ServerReply'
import { watchSilence } from './silence'

export interface RequestOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE'
  /** Sent as form fields. */
  form?: Record<string, string>
  /** Whether the session's token goes along. */
  withToken?: boolean
  /** Whether the reply grows with the content, and may take long on a slow connection. */
  isLarge?: boolean
  /** Cancels the request. */
  signal?: AbortSignal
  /** Called for each piece of a successful reply, with the share that has arrived: 0 to 1, or 0 when not known. */
  onProgress?: (share: number) => void
}

/** A request is given up when the server has been silent for so long. */
const silenceMs = 10_000
/** Where the system hands over whole replies only, a slow reply can't be told from silence: a large one gets longer. */
const largeReplyMs = 60_000
/** For so long after its silence, the server is not asked where the device can stand in for it. */
const silenceRememberedMs = 60_000

/** When a request was last given up as silent, unless something has arrived since. */
let silentAt: number | undefined

export const wasServerJustSilent = () => silentAt !== undefined && Date.now() - silentAt < silenceRememberedMs

export function forgetServerSilence() {
  silentAt = undefined
}

/**
 * One request to the content server, by an address of `Constants`. Answers once the whole reply is there. Rejects when
 * the connection breaks or the server falls silent, which it isn't while a reply is seen to arrive.
 */
export function request(address: string, options: RequestOptions = {}): Promise<ServerReply> {
  const { method = 'GET', form, isLarge, onProgress } = options
  const limitMs = isLarge && platform.http.repliesArriveWhole ? largeReplyMs : silenceMs
  return untilSilent(limitMs, options.signal, async (signal, noteArrival) => {
    const response = await fetch(urlOf(address), {
      method,
      headers: headersOf(options),
      body: form && new URLSearchParams(form),
      signal,
    })
    noteArrival()
    const expected = lengthOf(response.headers) || Number.POSITIVE_INFINITY
    const pieces: Uint8Array[] = []
    let length = 0
    const reader = response.body?.getReader()
    for (let piece = await reader?.read(); piece && !piece.done; piece = await reader?.read()) {
      noteArrival()
      pieces.push(piece.value)
      length += piece.value.length
      if (response.ok) onProgress?.(Math.min(1, length / expected))
    }
    return new ServerReply(response, pieces)
  })
}

export type FileRequestOptions = Pick<FileDownload, 'signal' | 'onProgress'>

/** Like `request` with the token, but writes the body of a successful reply to a file. Answers the status. */
export async function requestToFile(
  { from: address, isPicture }: { from: string; isPicture: boolean },
  path: string,
  { signal: cancelled, onProgress }: FileRequestOptions,
): Promise<number> {
  const { files, http } = platform
  const downloadFile = isPicture ? http.downloadPicture : http.downloadRecording
  if (downloadFile) {
    return untilSilent(silenceMs, cancelled, (signal, noteArrival) =>
      downloadFile({
        url: urlOf(address),
        headers: headersOf({ withToken: true }),
        path,
        signal,
        onProgress() {
          noteArrival()
          onProgress()
        },
      }),
    )
  }
  const options = { withToken: true, isLarge: true, signal: cancelled, onProgress }
  const { status, ok, headers, bytes } = await request(address, options)
  if (!ok) return status
  if (bytes.length < lengthOf(headers)) throw new Error('The reply was cut off')
  await writeFile(files, path, bytes)
  return status
}

/** Runs a transfer, and rejects as soon as it is cancelled or nothing of it has arrived for `limitMs`. */
async function untilSilent<Result>(
  limitMs: number,
  cancelled: AbortSignal | undefined,
  transfer: (signal: AbortSignal, noteArrival: () => void) => Promise<Result>,
): Promise<Result> {
  cancelled?.throwIfAborted()
  const ending = new AbortController()
  const { signal } = ending
  const cancel = () => ending.abort()
  cancelled?.addEventListener('abort', cancel)
  const silence = watchSilence(limitMs, () => {
    silentAt = Date.now()
    ending.abort(new Error('The server is silent'))
  })
  const noteArrival = () => {
    forgetServerSilence()
    silence.noteArrival()
  }
  // The phones' native transfers go on after their signal, so the result is not left to them.
  const aborted = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(signal.reason))
  })
  try {
    return await Promise.race([transfer(signal, noteArrival), aborted])
  } finally {
    silence.stop()
    cancelled?.removeEventListener('abort', cancel)
  }
}

const urlOf = (address: string) => new URL(address, Constants.apiUrl).href

const headersOf = ({ withToken }: RequestOptions): Record<string, string> =>
  withToken && session.token !== null ? { 'x-access-token': session.token } : {}

const lengthOf = (headers: Headers) => Number(headers.get('content-length'))

/** Values that become segments of an address. Colons, which a path may hold, stay: the server's moments have them. */
export const segments = (...values: readonly (string | number | null)[]) =>
  // encodeURIComponent throws on half a surrogate pair.
  values.map(value => encodeURIComponent(String(value).toWellFormed()).replaceAll('%3A', ':')).join('/')

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
