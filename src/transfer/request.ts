import { Constants } from '../constants'
import { session } from '../storage/session'

export interface RequestOptions {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE'
  /** Sent as form fields. */
  form?: Record<string, string>
  /** Whether the session's token goes along. */
  withToken?: boolean
  timeLimitMs?: number
  /** Ends the request, in place of a time limit. */
  signal?: AbortSignal
}

const jsonTimeLimitMs = 10_000

/**
 * One request to the content server, by an address of `Constants`. Rejects when no reply comes, also when the whole
 * reply takes longer than the time limit.
 */
export async function request(address: string, options: RequestOptions = {}): Promise<Response> {
  const { method = 'GET', form, withToken = false, timeLimitMs = jsonTimeLimitMs } = options
  const headers = new Headers()
  const token = withToken ? session.token : null
  if (token !== null) headers.set('x-access-token', token)
  const signal = options.signal ?? AbortSignal.timeout(timeLimitMs)
  const reply = fetch(new URL(address, Constants.apiUrl), {
    method,
    headers,
    body: form && new URLSearchParams(form),
    signal,
  })
  // In the phone shells a request that changes something goes on after its signal.
  return Promise.race([reply, endOf(signal)])
}

const endOf = (signal: AbortSignal) =>
  new Promise<never>((_, reject) => signal.addEventListener('abort', () => reject(signal.reason)))

/** Values that become segments of an address. Colons, which a path may hold, stay: the server's moments have them. */
export const segments = (...values: readonly (string | number | null)[]) =>
  // encodeURIComponent throws on half a surrogate pair.
  values.map(value => encodeURIComponent(String(value).toWellFormed()).replaceAll('%3A', ':')).join('/')

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
