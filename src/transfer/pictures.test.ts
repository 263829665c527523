/*
 * Checks what the picture lookup answers and how often it asks: null is final, undefined means
 * that the picture may still come. Two tests replace `fetch` to count requests, and the other gets
 * its status from the test server.
 */
import { expect, test, vi } from 'vitest'
import { freshApp } from '../testing/freshApp'
import { server } from '../testing/server'
import { lookForPicture, pictureUrl } from './pictures'

test.each(['https://elsewhere.example/bell.jpg', '//elsewhere.example/bell.jpg', '../../user/delete/1'])(
  "the session's token goes nowhere for a picture that is named %s",
  async name => {
    await freshApp({ token: 'secret' })
    const requests = vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No such host'))
    // Null and not undefined: the name is turned down before an address is built, so the mocked
    // failure is never met.
    expect(await pictureUrl(name, 'normal')).toBeNull()
    expect(requests).not.toHaveBeenCalled()
  },
)

test.each([
  [404, null],
  [503, undefined],
])(
  'a picture that the server answers with %i is %s: only what is undefined may still come',
  async (status, url) => {
    await freshApp()
    server.state.faults.add({ path: 'images/*', status })
    expect(await pictureUrl('bell.jpg', 'normal')).toBe(url)
  },
)

test('a picture that the server can not give is asked for again at growing pauses, and when a connection comes', async () => {
  const phone = await freshApp()
  vi.useFakeTimers()
  const refusal = async () => new Response(null, { status: 503 })
  const requests = vi.spyOn(globalThis, 'fetch').mockImplementation(refusal)
  const life = new AbortController()
  void lookForPicture('bell.jpg', 'normal', life.signal, () => {})
  await vi.advanceTimersByTimeAsync(4_999)
  expect(requests).toHaveBeenCalledTimes(1)
  // Each change of connection ends the current pause and brings one request: 1 + 24 = 25. The
  // pause doubles every round all the same, and has long reached its limit of 300 seconds. After
  // the last change 1 + 200 seconds are too few, and another 100 bring request 26.
  for (let change = 0; change < 24; change++) {
    phone.connect('wifi')
    await vi.advanceTimersByTimeAsync(1_000)
  }
  await vi.advanceTimersByTimeAsync(200_000)
  expect(requests).toHaveBeenCalledTimes(25)
  await vi.advanceTimersByTimeAsync(100_000)
  expect(requests).toHaveBeenCalledTimes(26)
  life.abort()
})
