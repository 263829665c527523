/*
 * Runs the real start against a test server and a simulated phone, and checks where it ends, what
 * it asked of the server and what it left in the database and the store. Each test first calls
 * freshApp, then arranges rows, faults or phone settings, and then calls start(). The helpers
 * share the variable phone, so none that uses it may run before freshApp has answered. Work that
 * the start leaves in the background is awaited with vi.waitFor.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import type { Fault } from '../../../server/Faults'
import { write } from '../../local_database/database'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { type Position, platform } from '../../platform/platform'
import { HttpRequests } from '../../services/HttpRequests'
import { museumList } from '../../services/MuseumList'
import { toasts } from '../../services/ToastMsg'
import { freshApp, type Phone, type Stored } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { server } from '../../testing/server'
import { put, rowsOf } from '../../testing/testDatabase'
import { SplashState } from './SplashState'

/**
 * Set by each test, as the stored values differ. goOffline reads it when called, not when defined.
 */
let phone: Phone

beforeEach(() => {
  // Keeps expected failures out of the output and records them, so that a test can check which
  // were reported.
  vi.spyOn(console, 'error').mockImplementation(() => {})
})

/** Starts the app; answers the page on which the start ends. */
async function start() {
  // The plain text 'splash' stands in for the first page, so a result of 'splash' means that the
  // start opened nothing else. initState catches a failed start itself, so this line doesn't
  // reject for one.
  await new SplashState(stack.reset('splash')).initState()
  // Joined into one text, a second open page would show up after a comma and fail the comparison.
  return openPages().join()
}

/**
 * With both marks stored, the start neither stops for a restart nor counts as the first one, so
 * these cases test only the choice of page.
 */
const startedBefore: Stored = { firstTimePermission: '1', counter: '1' }
const session: Stored = { ...startedBefore, token: 'a', mobileAccess: 'Public' }
const goOffline = () => phone.connect('none')
const storeMuseum = () => put('Museums', { id: 1, name: 'Stored' })
const fail = (fault: Fault) => server.state.faults.add(fault)
/**
 * Hits the sixth request of the catalogue. The failed request is recorded too, which is why such
 * cases expect slice(0, 6).
 */
const failInTheMiddle = () => fail({ path: 'museumAgeCategories/*', drop: true })
/** Pictures follow behind the catalogue. */
const requests = () =>
  server.state.requests.map(({ path }) => path).filter(path => !path.startsWith('images/'))

/**
 * In the order of asking: the comparison is by position, so a reordered request fails the tests as
 * a missing one does.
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

// The columns are the name, the stored values, the steps of preparation, the page at the end and
// the requests. An empty token still counts as a session: with token '' the start ends at
// '/dwidget', with no token at '/LanguageSelectionUI'. Stored museums decide whether a failed or
// offline start can go on: the same dropped request leads to '/dwidget' with one and to
// '/reloadMuseums' without.
test.each<[string, Stored, (() => unknown)[], string, string[]]>([
  ['online without a session', startedBefore, [], '/LanguageSelectionUI', catalogue],
  ['online with a session', session, [], '/dwidget', catalogue],
  ['online with an empty token', { ...session, token: '' }, [], '/dwidget', catalogue],
  ['offline with a session', session, [storeMuseum, goOffline], '/dwidget', []],
  ['offline without a session', startedBefore, [storeMuseum, goOffline], '/login', []],
  [
    'offline after a logout that was cut off',
    { ...startedBefore, mobileAccess: 'Private' },
    [storeMuseum, goOffline],
    '/login',
    [],
  ],
  ['offline without museums', session, [goOffline], '/reloadMuseums', []],
  [
    'a server that is out of order',
    session,
    [storeMuseum, () => fail({ path: 'user/checkconnectivity', status: 503 })],
    '/dwidget',
    catalogue.slice(0, 1),
  ],
  ['a request that fails in the middle', session, [failInTheMiddle], '/reloadMuseums', catalogue.slice(0, 6)],
  [
    'a request that fails while museums are stored',
    session,
    [storeMuseum, failInTheMiddle],
    '/dwidget',
    catalogue.slice(0, 6),
  ],
  [
    'a database that does not open',
    session,
    [
      goOffline,
      () => {
        platform.databases.open = () => Promise.reject(new Error('no room'))
      },
    ],
    '/reloadMuseums',
    [],
  ],
])('%s', async (_, stored, arrange, page, asked) => {
  phone = await freshApp(stored)
  // One after the other, so that a row is written before the next step changes the phone or the
  // server.
  for (const step of arrange) await step()
  expect(await start()).toBe(page)
  expect(requests()).toEqual(asked)
})

test('a connection that is lost on the way is named', async () => {
  phone = await freshApp(session)
  // Answers 'wifi' until three requests are recorded and 'none' from then on, so the connection is
  // already gone when the fourth, 'language/getAll', is dropped. Pictures aren't counted, or their
  // timing would move this point.
  platform.connectivity.state = async () => (requests().length < 3 ? 'wifi' : 'none')
  fail({ path: 'language/getAll', drop: true })
  expect(await start()).toBe('/reloadMuseums')
  expect(toasts.current?.text).toBe(S.internetRequired)
})

test('museums that come with a second try are shown', async () => {
  phone = await freshApp(session)
  goOffline()
  expect(await start()).toBe('/reloadMuseums')
  // The empty list has to be read before the second start. Only then does a filled list at the end
  // prove that it was read again.
  await vi.waitFor(() => expect(museumList.museums).toEqual([]))
  phone.connect('wifi')
  expect(await start()).toBe('/dwidget')
  await vi.waitFor(() => expect(museumList.museums?.length).toBeGreaterThan(0))
})

test('the last visit is forgotten, and a step that fails holds up no other', async () => {
  phone = await freshApp({ ...session, museum: '7', ontour: 'yes', shouldShow: 'no' })
  await storeMuseum()
  // Museum 1 is stored and museum 9 is not, so only the second beacon should go.
  await put('Beacons', { id: 1, museumId: 1 }, { id: 2, museumId: 9 })
  const cityTour = { isCityTour: 'cityTour' }
  await put('SyncedMuseums', { museumId: 3, ...cityTour }, { museumId: 4, ...cityTour })
  // Tour 3 has a file that can't be deleted and tour 4 has none. Tour 3 therefore stays
  // registered, while tour 4 must still go.
  await put('Ephotos', { museumId: 3, path: 'locked.jpg' })
  platform.files.delete = () => Promise.reject(new Error('locked'))
  await write({ sql: 'DROP TABLE Suggestions' })
  const { encryptedStore } = platform
  const { write: writeText } = encryptedStore
  // Refuses a single key and passes the others on, so that the store's remaining writes can be
  // seen to succeed.
  encryptedStore.write = (key, value) =>
    key === 'hasInformed' ? Promise.reject(new Error('refused')) : writeText(key, value)
  goOffline()
  expect(await start()).toBe('/dwidget')
  expect(await rowsOf('SyncedMuseums', 'museumId')).toEqual([{ museumId: 3 }])
  // cleanUp doesn't wait for this write, so it may come after the page has opened.
  await vi.waitFor(() => expect(phone.store.get('ontour')).toBe('no'))
  expect(Object.fromEntries(phone.store)).toMatchObject({ museum: '', shouldShow: 'no' })
  expect(await rowsOf('Beacons', 'id')).toEqual([{ id: 1 }])
  expect(console.error).toHaveBeenCalledWith('Storing the first options failed:', 'refused')
  expect(console.error).toHaveBeenCalledWith('Deleting the suggestions failed:', expect.anything())
})

test('an account for private use starts without its old content and with its own museums', async () => {
  phone = await freshApp(startedBefore)
  const member = sampleAccounts[1]
  await HttpRequests.login(member.email, member.password)
  // Emptied after the login, so that museum 2 can only have come from the start that follows.
  await write({ sql: 'DELETE FROM PrivateMuseums' })
  await put('PrivateExhibits', { id: 1 })
  await put('PrivateRooms', { id: 1 })
  expect(await start()).toBe('/dwidget')
  expect([...(await rowsOf('PrivateExhibits')), ...(await rowsOf('PrivateRooms'))]).toEqual([])
  expect(await rowsOf('PrivateMuseums', 'id')).toContainEqual({ id: 2 })
})

// The same row 1 is put into one table or the other: a public museum doesn't let a member's start
// go on, one in PrivateMuseums does.
test.each([
  ['without museums of their own', 'Museums', '/reloadMuseums'],
  ['with museums of their own', 'PrivateMuseums', '/dwidget'],
] as const)('a member %s, whose catalogue fails', async (_, table, page) => {
  phone = await freshApp({ ...session, mobileAccess: 'Private' })
  await put(table, { id: 1 })
  fail({ path: 'museumLanguages/getAllForPrivateMuseums/*', status: 500 })
  expect(await start()).toBe(page)
  // The failed catalogue must neither remove the stored row nor leave part of a new one.
  expect(await rowsOf('PrivateMuseums', 'id')).toEqual(page === '/dwidget' ? [{ id: 1 }] : [])
})

// A permission newly given stores counter '1' and asks for a restart, so the page stays 'splash'.
// With counter '1' already stored there is no restart. The last check holds in all four cases:
// firstTimePermission records that the question was put, not its answer.
test.each<[string, Stored, Partial<typeof phone>, string | undefined, string]>([
  ['given', {}, {}, '1', 'splash'],
  ['given for about the place', {}, { locationPermission: 'limited' }, '1', 'splash'],
  ['refused', {}, { locationPermission: 'denied' }, undefined, '/LanguageSelectionUI'],
  ['given before', { counter: '1' }, {}, '1', '/LanguageSelectionUI'],
])('Android, the location permission %s', async (_, stored, settings, counter, page) => {
  phone = await freshApp(stored)
  Object.assign(phone, settings)
  expect(await start()).toBe(page)
  expect(phone.store.get('counter')).toBe(counter)
  expect(phone.asked).toEqual(page === 'splash' ? ['restart'] : [])
  expect(phone.store.get('firstTimePermission')).toBe('1')
})

test.each([
  ['stays off', false, undefined],
  ['is switched on', true, '1'],
])('the permission counts as asked for only with the location service on: it %s', async (_, isOn, mark) => {
  phone = await freshApp({ counter: '1' })
  phone.isLocationOn = false
  // Changes the phone as well as answering, so both ways of learning the service's state agree.
  platform.location.requestService = async () => {
    phone.isLocationOn = isOn
    return isOn
  }
  await start()
  expect(phone.store.get('firstTimePermission')).toBe(mark)
})

test('who switches the location on after the museums were read sees them in a new order', async () => {
  phone = await freshApp(session)
  await storeMuseum()
  goOffline()
  phone.isLocationOn = false
  phone.position = { latitude: 40, longitude: 20 } as Position
  // Filled in once the service is requested, which leaves the moment of the answer to the test.
  let switchOn = () => {}
  platform.location.requestService = () =>
    new Promise(resolve => {
      switchOn = () => {
        phone.isLocationOn = true
        resolve(true)
      }
    })
  expect(await start()).toBe('/dwidget')
  // Without this wait the position could be known at the first reading, and the test would not
  // show that a later one reaches the list.
  await vi.waitFor(() => expect(museumList.museums).toBeDefined())
  switchOn()
  await vi.waitFor(() => expect(museumList.userPos?.latitude).toBe(40))
})
