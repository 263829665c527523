/*
 * Logs in, registers and asks for password links against the test server, then compares the
 * answers with what is left in the phone's store, database and files. Every test begins with a
 * fresh app, so nothing carries over between them. Failures come from faults queued for a server
 * path, or from a platform method replaced for the moment. Where two logins overlap, held replies
 * force the order of events.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../server/Accounts'
import { PrivatePublicPicker } from '../config'
import { SQLiteProvider } from '../local_database/SQLiteProvider'
import { platform } from '../platform/platform'
import { deleteAllFromStorage } from '../storage/session'
import { freshApp, type Phone, storeValues } from '../testing/freshApp'
import { server } from '../testing/server'
import { rowsOf } from '../testing/testDatabase'
import { HttpRequests } from './HttpRequests'

let phone: Phone

beforeEach(async () => {
  phone = await freshApp()
})

/**
 * The order of the sample accounts matters here: a public one, one for private use, one that is
 * not active.
 */
const [visitor, member, inactive] = sampleAccounts
const stored = () => Object.fromEntries(phone.store)
const any = expect.any(String)
const options = { textSize: '1', autoSuggest: '1', autoSound: '1', autoPlay: '1' }
const account = { token: any, clientId: any, userId: any }

test('a login keeps the session, and leaves off what the visitor has switched off', async () => {
  // The two stored values fare differently: autoSound stays '0' through the login, while textSize
  // goes from '1.3' back to '1'.
  await storeValues(phone, { autoSound: '0', textSize: '1.3' })
  await HttpRequests.login(visitor.email, visitor.password)
  const device = { operatingSystem: 'Android', deviceUniqueId: 'test-device' }
  expect(stored()).toEqual({
    ...options,
    ...account,
    ...device,
    autoSound: '0',
    username: visitor.email,
    mobileAccess: 'Public',
    morvikClientId: any,
    rabbitPassword: any,
    rabbitQueueNameForConsumption: any,
    rabbitExchangeNameForPublishing: 'visits',
  })

  // An account for private use sends no events, so it has none of the keys for them.
  await HttpRequests.login(member.email, member.password)
  // The whole store is compared, so a broker key left over from the first login would fail the
  // test. The two device entries are still those of the public login: opening a private session
  // neither writes nor deletes them.
  expect(stored()).toEqual({
    ...options,
    ...account,
    ...device,
    autoSound: '0',
    username: member.email,
    mobileAccess: 'Private',
  })
  expect(PrivatePublicPicker.currentAccess).toBe('Private')
})

test.each<[string, string, string, string, (() => void)?]>([
  ['a wrong password', 'guest', '54321', 'error'],
  ['an account that is not active', inactive.email, inactive.password, 'inactiveAccount'],
  ['a reply without a token', 'guest', '12345', 'error', () => answer({ mobileAccess: 'Public' })],
  ['a reply without an access mode', 'guest', '12345', 'error', () => answer({ token: 'secret' })],
  ['a reply that is no JSON', 'guest', '12345', 'error', () => answer('<html>')],
  ['a server that closes the connection', 'guest', '12345', 'error', () => fail({ drop: true })],
  ['a device that keeps no token', 'guest', '12345', 'error', refuseToken],
])('%s opens no session', async (_, name, password, word, prepare) => {
  // Records what goes to console.error without printing it, so that the last check can search it
  // for the passwords and the token.
  const report = vi.spyOn(console, 'error').mockReturnValue()
  prepare?.()
  expect(await HttpRequests.login(name, password)).toBe(word)
  expect(stored()).not.toHaveProperty('token')
  expect(stored()).not.toHaveProperty('username')
  expect(JSON.stringify(report.mock.calls)).not.toMatch(/secret|54321|12345/)
})

const fail = (fault: object) => server.state.faults.add({ path: 'user/login', ...fault })
/**
 * A string is sent as it stands, which lets '<html>' arrive as invalid JSON; other bodies are
 * serialized first.
 */
const answer = (body: unknown) => fail({ body: typeof body === 'string' ? body : JSON.stringify(body) })

/**
 * The table above names this function directly while the module is still loading, so it has to be
 * a hoisted declaration. `fail` and `answer` can be constants because they are reached only from
 * callbacks that run later.
 */
function refuseToken() {
  const { write } = platform.encryptedStore
  platform.encryptedStore.write = async (key, value) => {
    // Only the token fails. The username is written before it and succeeds, so the login has to
    // delete it again for the test to pass.
    if (key === 'token') throw new Error('The device is full')
    await write(key, value)
  }
}

test('whoever signs in after a member finds nothing of the private catalogue', async () => {
  await HttpRequests.login(member.email, member.password)
  const photos = () => [...phone.files.contents.keys()]
  // The photos arrive in the background after the login has answered, hence the wait.
  await vi.waitFor(() => expect(photos()).not.toEqual([]))
  expect(await rowsOf('PrivateMuseums')).not.toEqual([])
  await HttpRequests.login('guest', '12345')
  // No wait here: the private rows and files must be gone by the time the guest's login resolves.
  expect([await rowsOf('PrivateMuseums'), photos()]).toEqual([[], []])
})

test('whoever signs in while the museums of a member are on their way gets none of them', async () => {
  const { fetch } = globalThis
  let deliver = () => {}
  // A gate for the private replies: they stay held until `deliver` is called.
  const delivery = new Promise<void>(resolve => {
    deliver = resolve
  })
  vi.stubGlobal('fetch', async (address: string, options: RequestInit) => {
    const reply = await fetch(address, options)
    if (address.includes('Private')) await delivery
    return reply
  })
  const first = HttpRequests.login(member.email, member.password)
  // A stored token shows that the member's session is open while the museums are still held back.
  await vi.waitFor(() => expect(phone.store.has('token')).toBe(true))
  // The museums come while the next login deletes what the member has left.
  const { db } = SQLiteProvider
  // Taken before the spy replaces it; calling it through `db` inside the mock would call the mock
  // again.
  const { deleteAllPrivateMuseumPhoto } = db
  // Forces the worst order: the guest's login reaches its deletion, the held replies are let go,
  // the member's login runs to its end, and only then does the real deletion start.
  vi.spyOn(db, 'deleteAllPrivateMuseumPhoto').mockImplementation(async () => {
    deliver()
    await first
    return deleteAllPrivateMuseumPhoto()
  })
  await HttpRequests.login('guest', '12345')
  const names = ['Museums', 'MuseumDescriptions', 'LanguagesMuseums', 'Museumphotos'] as const
  expect((await Promise.all(names.map(name => rowsOf(`Private${name}`)))).flat()).toEqual([])
})

test('a reply that comes when the visitor has gone elsewhere opens no session', async () => {
  // The callback stands for a visitor who has left the page. The store stays wholly empty, without
  // even a username.
  await HttpRequests.login('guest', '12345', () => false)
  expect(stored()).toEqual({})
})

test('the end of the session leaves the options of the device, and nothing open', async () => {
  await HttpRequests.login('guest', '12345')
  const kept = {
    staticAgecategoryid: '2',
    firstTimeApp: 'no',
    autoPlay: '0',
    autoSuggest: '1',
    autoSound: '1',
  }
  await storeValues(phone, { ...kept, museum: '7', tour: '0', language: 'en' })
  await deleteAllFromStorage()
  // Selection keys are emptied, not deleted: museum '7' and tour '0' become ''. The language is
  // neither a kept option nor part of that list, so it disappears with the session's keys.
  expect(stored()).toEqual({
    ...kept,
    author: '',
    authorOnlineScan: '',
    museumName: '',
    museum: '',
    tour: '',
    exhibitId: '',
    linkedMuseumId: 'null',
  })
})

const registration = ['Eve', 'eve@example.com', 'secret'] as const

test('a registration tells whether the address has an account already', async () => {
  expect(await HttpRequests.register(...registration)).toMatchObject({ email: 'eve@example.com' })
  // The same address again: this answer depends on the registration just before it.
  expect(await HttpRequests.register(...registration)).toBe('emailExists')
  server.state.faults.add({ path: 'user/create', status: 500, body: '{}' })
  expect(await HttpRequests.register(...registration)).toBe('error')
})

test('an address with signs of its own reaches the server whole', async () => {
  expect(await HttpRequests.sendPasswordLink(visitor.email)).toBe('sent')
  // Put raw into a URL, the slash would start a new path segment and the question mark a query.
  expect(await HttpRequests.sendPasswordLink('a/b?c')).toBe('ok')
})
