/*
 * Puts faults into a test server and checks that a bad reply leaves the stored catalogue alone,
 * and that a stalled one delays a login only for a single timeout.
 */
import { expect, test, vi } from 'vitest'
import { freshApp } from '../testing/freshApp'
import { server } from '../testing/server'
import { testClock } from '../testing/testClock'
import { put, rowsOf } from '../testing/testDatabase'
import { HttpRequests } from './HttpRequests'

test.each([
  ['a refusal', { status: 500 }],
  ['a web page', { body: '<html>' }],
  ['one item in place of a list', { body: '{}' }],
  ['a list of something else', { body: '[1]' }],
  ['a list of other items', { body: '[{ "title": "No language" }]' }],
])('%s leaves the stored catalogue as it was', async (_, fault) => {
  await freshApp()
  await put('Languages', { id: 1, name: 'en' })
  server.state.faults.add({ path: 'language/getAll', times: 1, ...fault })
  expect(await HttpRequests.getAllLanguages()).toBe('error')
  expect(await rowsOf('Languages', 'name')).toEqual([{ name: 'en' }])
})

test('a silent server holds up the private catalogue once, and no museum comes without its languages', async () => {
  await freshApp()
  server.state.faults.add({ path: 'museumLanguages/*', waitMs: 600_000 })
  server.state.faults.add({ path: 'museumAgeCategories/*', waitMs: 600_000 })
  testClock.start()
  const login = HttpRequests.login('member@example.com', 'member')
  // Once the descriptions are stored, the requests that go out beside them are on their way too,
  // so the clock can be moved.
  await vi.waitFor(async () => expect(await rowsOf('PrivateMuseumDescriptions', 'id')).not.toEqual([]))
  // One jump of 10 seconds has to end both stalled requests; sent one after the other, the second
  // would still be waiting.
  vi.advanceTimersByTime(10_000)
  expect(await login).toBe('noMuseums')
  expect(await rowsOf('PrivateMuseums')).toEqual([])
})
