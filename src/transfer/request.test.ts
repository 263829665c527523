/*
 * Checks when a transfer is given up as silent, with replies that the tests write by hand to a
 * local server. The connection is real and only the timeouts are faked, so a test first waits for
 * a piece to arrive and then moves the clock. The last test puts a stub in the place of a phone's
 * own transfer and reports its progress itself.
 */
import { once } from 'node:events'
import { createServer, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type FileDownload, platform } from '../platform/platform'
import { freshApp } from '../testing/freshApp'
import { request, requestToFile } from './request'

/** A server whose replies the test writes piece by piece. */
const slowServer = createServer().listen(0, '127.0.0.1')
await once(slowServer, 'listening')
const address = `http://127.0.0.1:${(slowServer.address() as AddressInfo).port}/`
const nextReply = async () => (await once(slowServer, 'request'))[1] as ServerResponse

beforeEach(async () => {
  await freshApp({ token: 'secret' })
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
})
afterEach(() => {
  vi.useRealTimers()
  // Requests that were given up leave replies without an end, and open connections would keep the
  // server from closing.
  slowServer.closeAllConnections()
})
afterAll(() => void slowServer.close())

/** Begins a request, and answers how to send it one piece and let some time pass after its arrival. */
async function slowRequest(isLarge = false) {
  let arrived = () => {}
  const answer = request(address, { isLarge, onProgress: () => arrived() })
  const reply = await nextReply()
  const send = async (piece: string, pauseMs: number) => {
    // Waits until the request has read the piece, which restarts its silence timer before
    // `onProgress` is called. The pause thus counts from the arrival. If the request fails
    // instead, the rejection ends this wait.
    await new Promise<void>((resolve, reject) => {
      arrived = resolve
      answer.catch(reject)
      reply.write(piece)
    })
    vi.advanceTimersByTime(pauseMs)
  }
  return { answer, reply, send }
}

test('a reply that keeps arriving is never cut off', async () => {
  const { answer, reply, send } = await slowRequest()
  // Eleven pieces at 9,999 ms make about 110 seconds in all, yet no single gap reaches the limit
  // of 10.
  for (const piece of '[1,2,3,4,5]') await send(piece, 9_999)
  reply.end()
  expect(await (await answer).json()).toEqual([1, 2, 3, 4, 5])
})

test.each([
  ['before the reply', ''],
  ['in the middle of the reply', '[1,'],
])('10 seconds of silence %s end the request', async (_, beginning) => {
  const { answer, send } = await slowRequest()
  if (beginning) await send(beginning, 0)
  vi.advanceTimersByTime(10_000)
  await expect(answer).rejects.toThrow('silent')
})

test('where replies only arrive whole, large ones get a minute', async () => {
  platform.http.repliesArriveWhole = true
  const small = await slowRequest()
  vi.advanceTimersByTime(10_000)
  await expect(small.answer).rejects.toThrow('silent')

  const slow = await slowRequest(true)
  // Nothing has arrived for 59 seconds, one less than a large reply is allowed here. The small
  // request above had only the usual 10.
  vi.advanceTimersByTime(59_000)
  slow.reply.end('whole')
  expect(await (await slow.answer).text()).toBe('whole')

  const never = await slowRequest(true)
  vi.advanceTimersByTime(60_000)
  await expect(never.answer).rejects.toThrow('silent')
})

test("a phone's own file transfer lasts as long as it reports progress", async () => {
  let native!: FileDownload
  platform.http.downloadRecording = download => {
    native = download
    // The transfer never settles, not even after its signal, so the rejection at the end must come
    // from the silence limit itself.
    return new Promise(() => {})
  }
  const { signal } = new AbortController()
  const status = requestToFile({ from: address, isPicture: false }, '/file', { signal, onProgress() {} })
  // `requestToFile` reaches the native call without awaiting anything, so `native` is already set.
  expect(native).toMatchObject({ url: address, path: '/file', headers: { 'x-access-token': 'secret' } })
  // About 200 seconds pass in steps just below the limit, and each report of progress starts the
  // 10 seconds anew.
  for (let piece = 0; piece < 20; piece++) {
    vi.advanceTimersByTime(9_999)
    native.onProgress()
  }
  expect(native.signal.aborted).toBe(false)
  vi.advanceTimersByTime(10_000)
  await expect(status).rejects.toThrow('silent')
})
