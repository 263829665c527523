/*
 * Runs the start against a server that this suite opens for itself, and names the open pages by
 * their components. The server's address is set before the pages and services are imported, which
 * is why those imports stand inside functions. Each test then makes a fresh database, arranges its
 * failures and calls start(). The server and the loaded modules outlive a single test, so
 * beforeEach resets what they share.
 */
import type { ReactElement } from 'react'
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import type { Fault } from '../../../server/Faults'
import { startServer } from '../../../server/main'
import { testContent, testDrawing } from '../../../server/testContent'
import { PrivatePublicPicker } from '../../config'
import { write } from '../../local_database/database'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { type Position, platform } from '../../platform/platform'
import { toasts } from '../../services/ToastMsg'
import type { StoreKey } from '../../storage/secureStorage'
import { freshDatabase, put, rowsOf } from '../../testing/testDatabase'

/**
 * One server serves the whole suite, whereas phone is replaced in each test by freshDatabase.
 */
let server: Awaited<ReturnType<typeof startServer>>
let phone: Awaited<ReturnType<typeof freshDatabase>>
let pages: Map<unknown, string>

beforeAll(async () => {
  // Port 0 lets the system choose a free port, so the suite can run beside others; server.url then
  // holds the chosen one.
  server = await startServer({
    port: 0,
    content: testContent,
    media: { draw: testDrawing, recordingsFolder: '' },
  })
  // Has to come before the imports below: a module that reads the address while loading would
  // otherwise miss it. Static imports at the top run earlier than this line.
  vi.stubEnv('QUENVALDE_API_URL', `${server.url}/api/`)
  const { LanguageSelectionUI, LoginScreen } = await import('../pages')
  const { ReloadMuseums } = await import('./ReloadMuseums')
  const { DWidget } = await import('../home/DWidget')
  // Keyed by the component itself, which a React element carries as its type.
  pages = new Map<unknown, string>([
    [LanguageSelectionUI, 'languages'],
    [LoginScreen, 'login'],
    [ReloadMuseums, 'retry'],
    [DWidget, 'museums'],
  ])
})
// Faults and recorded requests would otherwise reach the next test, and so would the access that a
// private login leaves behind.
beforeEach(() => {
  server.state.reset()
  PrivatePublicPicker.switchAccess('Public')
  vi.spyOn(console, 'error').mockImplementation(() => {})
})
// An open server would keep its port and could hold up the end of the run.
afterAll(() => server.close())

/** Starts the app; answers the page on which the start ends. */
async function start() {
  // The first call loads the module, after the address is set; later calls get the same module
  // from the cache.
  const { SplashState } = await import('./SplashState')
  await new SplashState(stack.reset('splash')).initState()
  // A view without a name in the map is answered as it is: the text 'splash' has no type, the
  // lookup gives undefined, and 'splash' itself remains. Two open pages would give two names with
  // a comma.
  return stack.entries.map(({ view }) => pages.get((view as ReactElement).type) ?? view).join()
}

/**
 * Bound to the store's keys, so that a misspelt key fails to compile instead of being silently
 * ignored by the start.
 */
type Stored = Partial<Record<StoreKey, string>>
/**
 * Leaves the questions of a first start out of the cases that are about something else.
 */
const startedBefore: Stored = { firstTimePermission: '1', counter: '1' }
const session: Stored = { ...startedBefore, token: 'a', mobileAccess: 'Public' }
const goOffline = () => phone.connect('none')
const storeMuseum = () => put('Museums', { id: 1, name: 'Stored' })
const fail = (fault: Fault) => server.state.faults.add(fault)
/** Pictures follow behind the catalogue. */
const requests = () =>
  server.state.requests.map(({ path }) => path).filter(path => !path.startsWith('images/'))

/**
 * Compared by position and in full. A start that stops early is described by a slice: slice(0, 1)
 * means that nothing followed the check of the server.
 */
const catalogue = [
  'user/checkconnectivity',
  'museumDescription/getAllMuseumDescriptions',
  'museumPhotos/getFirstMuseumPhoto',
  'language/getAll',
  'museumLanguages/getAll',
  'museumAgeCategories/getAllMuseumAges',
  'ageCategoriesTranslations/getAllAges',
  'museum/getAll',
]

// Each row gives the name, the stored values, the steps before the start, the page's name from the
// map and the requests. The steps are functions because they need the phone, which doesn't exist
// yet when the table is built.
test.each<[string, Stored, (() => unknown)[], string, string[]]>([
  ['online without a session', startedBefore, [], 'languages', catalogue],
  ['online with a session', session, [], 'museums', catalogue],
  ['online with an empty token', { ...session, token: '' }, [], 'museums', catalogue],
  ['offline with a session', session, [storeMuseum, goOffline], 'museums', []],
  ['offline without a session', startedBefore, [storeMuseum, goOffline], 'login', []],
  ['offline without museums', session, [goOffline], 'retry', []],
  [
    'a server that is out of order',
    session,
    [storeMuseum, () => fail({ path: 'user/checkconnectivity', status: 503 })],
    'museums',
    catalogue.slice(0, 1),
  ],
  [
    'a request that fails in the middle',
    session,
    [storeMuseum, () => fail({ path: 'museumAgeCategories/*', drop: true })],
    'retry',
    catalogue.slice(0, 6),
  ],
  [
    'a database that does not open',
    session,
    [
      goOffline,
      () => {
        // Replaced on the shared platform object after goOffline, so no request is expected
        // besides the failure to open.
        platform.databases.open = () => Promise.reject(new Error('no room'))
      },
    ],
    'retry',
    [],
  ],
])('%s', async (_, stored, arrange, page, asked) => {
  // Must come before the steps, which write to this database and change this phone.
  phone = await freshDatabase(stored)
  for (const step of arrange) await step()
  expect(await start()).toBe(page)
  expect(requests()).toEqual(asked)
})

test('a connection that is lost on the way is named', async () => {
  phone = await freshDatabase(session)
  // Depends on the requests made so far: after the first two it still answers 'wifi', after the
  // third 'none'. The fault on the fourth entry of the catalogue thus meets a phone without a
  // connection, and the message must name that cause.
  platform.connectivity.state = async () => (requests().length < 3 ? 'wifi' : 'none')
  fail({ path: 'language/getAll', drop: true })
  expect(await start()).toBe('retry')
  expect(toasts.current?.text).toBe(S.internetRequired)
})

test('museums that come with a second try are shown', async () => {
  const { museumList } = await import('../../services/MuseumList')
  phone = await freshDatabase(session)
  goOffline()
  expect(await start()).toBe('retry')
  phone.connect('wifi')
  expect(await start()).toBe('museums')
  // start() puts the page on the stack without drawing it, so the test asks for the reading
  // itself.
  museumList.fetchMuseums()
  await vi.waitFor(() => expect(museumList.museums).not.toHaveLength(0))
})

test('the last visit is forgotten, and a step that fails holds up no other', async () => {
  phone = await freshDatabase({ ...session, museum: '7', ontour: 'yes', shouldShow: 'no' })
  await storeMuseum()
  await put('Beacons', { id: 1, museumId: 1 }, { id: 2, museumId: 9 })
  const cityTour = { isCityTour: 'cityTour' }
  // Both count as city tours, but only tour 3 gets a file below, and deleting files is made to
  // fail. One tour thus tests the failure and the other that the failure doesn't stop the rest.
  await put('SyncedMuseums', { museumId: 3, ...cityTour }, { museumId: 4, ...cityTour })
  await put('Ephotos', { museumId: 3, path: 'locked.jpg' })
  platform.files.delete = () => Promise.reject(new Error('locked'))
  // Without its table the deletion of suggestions must fail, while the beacons are still expected
  // to be cleaned up.
  await write({ sql: 'DROP TABLE Suggestions' })
  const { encryptedStore } = platform
  const { write: writeText } = encryptedStore
  // The original function was taken out beforehand; calling encryptedStore.write here would call
  // this replacement again without end.
  encryptedStore.write = (key, value) =>
    key === 'hasInformed' ? Promise.reject(new Error('refused')) : writeText(key, value)
  goOffline()
  expect(await start()).toBe('museums')
  expect(await rowsOf('SyncedMuseums', 'museumId')).toEqual([{ museumId: 3 }])
  // Waited for because cleanUp starts this write in the background.
  await vi.waitFor(() => expect(phone.store.get('ontour')).toBe('no'))
  expect(Object.fromEntries(phone.store)).toMatchObject({ museum: '', shouldShow: 'no' })
  expect(await rowsOf('Beacons', 'id')).toEqual([{ id: 1 }])
  expect(console.error).toHaveBeenCalledWith('Offering the information on free tours failed:', 'refused')
  expect(console.error).toHaveBeenCalledWith('Deleting the suggestions failed:', expect.anything())
})

test('an account for private use starts without its old content and with its own museums', async () => {
  const { HttpRequests } = await import('../../services/HttpRequests')
  phone = await freshDatabase(startedBefore)
  const member = sampleAccounts[1]
  // Logs in for real, so the session and the private access come from the app's own code and not
  // from prepared values.
  await HttpRequests.login(member.email, member.password)
  await write({ sql: 'DELETE FROM PrivateMuseums' })
  await put('PrivateExhibits', { id: 1 })
  await put('PrivateRooms', { id: 1 })
  expect(await start()).toBe('museums')
  // Both tables are read into one list, so a row left in either fails the check.
  expect([...(await rowsOf('PrivateExhibits')), ...(await rowsOf('PrivateRooms'))]).toEqual([])
  expect(await rowsOf('PrivateMuseums', 'id')).toContainEqual({ id: 2 })
})

// The columns after the name are the stored values, the phone's settings, the expected counter and
// the page. 'limited' is treated like a full permission: counter becomes '1' and the restart is
// asked for. After 'denied' the counter stays unset and the start goes on to 'languages'.
test.each<[string, Stored, Partial<typeof phone>, string | undefined, string]>([
  ['given', {}, {}, '1', 'splash'],
  ['given for about the place', {}, { locationPermission: 'limited' }, '1', 'splash'],
  ['refused', {}, { locationPermission: 'denied' }, undefined, 'languages'],
  ['given before', { counter: '1' }, {}, '1', 'languages'],
])('Android, the location permission %s', async (_, stored, settings, counter, page) => {
  phone = await freshDatabase(stored)
  // Applied to the phone after it is made and before the start reads it.
  Object.assign(phone, settings)
  expect(await start()).toBe(page)
  expect(phone.store.get('counter')).toBe(counter)
  expect(phone.asked).toEqual(page === 'splash' ? ['restart'] : [])
  expect(phone.store.get('firstTimePermission')).toBe('1')
})

test('who switches the location on after the museums were read sees them in a new order', async () => {
  const { museumList } = await import('../../services/MuseumList')
  phone = await freshDatabase(session)
  await storeMuseum()
  goOffline()
  phone.isLocationOn = false
  phone.position = { latitude: 40, longitude: 20 } as Position
  let switchOn = () => {}
  platform.location.requestService = () =>
    new Promise(resolve => {
      // Turns the service on before resolving, so whoever waits for the answer already finds it
      // on.
      switchOn = () => {
        phone.isLocationOn = true
        resolve(true)
      }
    })
  // The request for the service is still open here, so this also shows that the start doesn't wait
  // for it.
  expect(await start()).toBe('museums')
  await vi.waitFor(() => expect(museumList.museums).toBeDefined())
  switchOn()
  await vi.waitFor(() => expect(museumList.userPos.latitude).toBe(40))
})
