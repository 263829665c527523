/*
 * Tests the content server from outside, over HTTP, with one server for the whole run and its
 * state reset before each test. `ask` sends a request to the API and `json` reads its reply;
 * `login` and `guest` obtain the tokens that most protected paths need, and `sync` builds the path
 * of a visit. Some tests alter the content between two requests, either directly through
 * `server.state` or through the control routes, and then check what a visitor receives. Since the
 * tests share that state, they have to run one after another.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import sharp from 'sharp'
import { afterAll, beforeAll, beforeEach, describe, expect, test } from 'vitest'
import { sampleAccounts } from './Accounts.ts'
import { contentChanges } from './contentChanges.ts'
import { startServer } from './main.ts'
import { testContent, testDrawing } from './testContent.ts'

let folder: string
let server: Awaited<ReturnType<typeof startServer>>

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'content-server-'))
  await writeFile(join(folder, 'index.html'), '<title>App</title>')
  await writeFile(join(folder, 'app.wasm'), 'wasm')
  // Each byte is the digit of its own position, so the range tests can read from the reply which
  // bytes were sent. The name has no age part, although the tests ask for `bell.3.en.mp3`.
  await writeFile(join(folder, 'bell.en.mp3'), '0123456789')
  // Port 0 lets the system choose a free port, so addresses have to be built from `server.url`.
  server = await startServer({
    port: 0,
    staticFolder: folder,
    content: testContent,
    media: { draw: testDrawing, recordingsFolder: folder },
  })
})
// Tests delete accounts, rate museums and count logged requests. Without the reset, the visitor
// deleted in one test could not log in for the next, and the exact request log expected further
// down would hold older entries.
beforeEach(() => server.state.reset())
afterAll(async () => {
  await server.close()
  await rm(folder, { recursive: true })
})

interface Sent {
  method?: string
  token?: string
  form?: Record<string, string>
  headers?: Record<string, string>
}

/**
 * A form turns the request into a POST unless a method is given, and URLSearchParams makes fetch
 * send it URL-encoded. The token goes into a header only if there is one.
 */
function ask(path: string, { method, token, form, headers }: Sent = {}) {
  return fetch(`${server.url}/api/${path}`, {
    method: method ?? (form ? 'POST' : 'GET'),
    headers: { ...headers, ...(token && { 'x-access-token': token }) },
    body: form && new URLSearchParams(form),
  })
}

/**
 * The status is ignored here; tests that care about it use `ask`.
 */
const json = async (path: string, sent?: Sent) => (await ask(path, sent)).json()

/**
 * Taken by position, so the order of `sampleAccounts` matters.
 */
const [visitor, member, inactive] = sampleAccounts
const login = (email: string, password: string) => json('user/login', { form: { email, password } })
const guest = () => login('guest', '12345')

/**
 * The date contains a space and colons, hence the encoding. The `1` after it is the museum's id.
 */
const sync = (since: string, language: string, age: number) =>
  `checkDates/checkDates/${encodeURIComponent(since)}/1/${language}/${age}`
/**
 * Earlier than any real date, which makes a sync a first visit.
 */
const everything = '0000-00-00 00:00:00'
/**
 * UTC, cut to whole seconds: `2031-05-06T07:08:09.123Z` becomes `2031-05-06 07:08:09`.
 */
const now = () => new Date().toISOString().slice(0, 19).replace('T', ' ')

describe('accounts', () => {
  // The inactive account differs from the other two: its login succeeds with 200, and only `valid`
  // and the absent token tell that it is of no use.
  test.each([
    ['a wrong password', 'guest', '54321', 401, undefined],
    ['an unknown name', 'nobody@example.com', 'x', 401, undefined],
    ['an inactive account', inactive.email, inactive.password, 200, { valid: 'no' }],
  ])('%s gets no token', async (_, email, password, status, body) => {
    const answer = await ask('user/login', { form: { email, password } })
    expect(answer.status).toBe(status)
    const reply = await answer.json()
    expect(reply.token).toBeUndefined()
    if (body) expect(reply).toEqual(body)
  })

  test('a registration can neither take a name twice nor rights of its own choice', async () => {
    const form = {
      name: 'Eve',
      email: 'eve@example.com',
      password: 'secret',
      mobileAccess: 'Private',
      valid: 'no',
    }
    expect((await ask('user/create', { form })).status).toBe(201)
    // Differs from the first address only in the case of one letter, and still counts as taken.
    const again = await ask('user/create', { form: { ...form, email: 'Eve@example.com' } })
    expect(again.status).toBe(409)
    expect(await again.json()).toEqual({ errors: [{ message: 'email_UNIQUE must be unique' }] })
    // The form asked for `Private` and `no`; the account has neither.
    expect(await login(form.email, form.password)).toMatchObject({ valid: 'yes', mobileAccess: 'Public' })
  })

  test('sessions of the seeded accounts outlive a restart, and no changed token passes for one', async () => {
    const { token, rabbitPassword } = await guest()
    // Stands in for the restart: the token was issued before it and must still work after it.
    server.state.reset()
    const statusWith = async (token: string) => (await ask(sync(everything, 'en', 3), { token })).status
    expect([await statusWith(token), await statusWith(`0${token}`)]).toEqual([200, 401])
    expect((await guest()).rabbitPassword).toBe(rabbitPassword)
  })

  test('a token opens what belongs to its account, and nothing else', async () => {
    const owner = await login(visitor.email, visitor.password)
    const { token, userId, clientId } = await login(member.email, member.password)
    const statuses = async (paths: [string, Sent][]) =>
      Promise.all(paths.map(async ([path, sent]) => (await ask(path, sent)).status))

    // In order: no token; another account's private museums; the visitor's own id and token, still
    // refused, so matching ids alone are not enough; the member's own museums; deleting someone
    // else; rating in someone else's name; reading one's own rating. Promise.all keeps the order
    // of the paths, whichever reply comes first.
    expect(
      await statuses([
        [sync(everything, 'en', 3), {}],
        [`museumLanguages/getAllForPrivateMuseums/${owner.clientId}`, { token }],
        [`museumLanguages/getAllForPrivateMuseums/${owner.clientId}`, { token: owner.token }],
        [`museumLanguages/getAllForPrivateMuseums/${clientId}`, { token }],
        [`user/delete/${owner.userId}`, { token, method: 'DELETE' }],
        [
          'museumRatings/create',
          { token, form: { userId: `${owner.userId}`, rating: '1.0', museumId: '1' } },
        ],
        [`museumRatings/getRatingOfUser/${userId}/1`, { token }],
      ]),
    ).toEqual([401, 403, 403, 200, 403, 403, 200])
  })

  test('an owner changes the password and deletes the account; nobody does so to the guests', async () => {
    const { token, userId } = await login(visitor.email, visitor.password)
    const path = `user/changePasswordFromMobile/${userId}`
    const change = (oldPassword: string) =>
      ask(path, { method: 'PUT', token, form: { oldPassword, newPassword: 'new' } })
    const wrong = await change('guessed')
    expect([wrong.status, await wrong.json()]).toEqual([401, { success: false }])
    expect((await change(visitor.password)).status).toBe(200)
    expect(await login(visitor.email, 'new')).toMatchObject({ userId })

    expect((await ask(`user/delete/${userId}`, { method: 'DELETE', token })).status).toBe(200)
    // The token was valid a moment ago, so deleting the account must also end its sessions.
    expect((await ask(sync(everything, 'en', 3), { token })).status).toBe(401)
    expect((await ask('user/login', { form: { email: visitor.email, password: 'new' } })).status).toBe(401)

    const shared = await guest()
    const attempt = await ask(`user/delete/${shared.userId}`, { method: 'DELETE', token: shared.token })
    expect(attempt.status).toBe(403)
  })
})

describe('museums', () => {
  test('each access sees its own catalogue', async () => {
    const { token, clientId } = await login(member.email, member.password)
    const names = (museums: { name: string }[]) => museums.map(({ name }) => name)
    expect(names(await json('museum/getAll'))).toEqual(['Harbour Museum'])
    const path = `museum/getAllPrivateMuseumsAndPublicWithPrivateTours/${clientId}`
    expect(names(await json(path, { token }))).toEqual(['Archive'])
    expect(await json('museumPhotos/getFirstMuseumPhoto')).toEqual([
      { id: 100, name: 'harbour', type: 'image/jpeg', path: 'harbour.jpg', museumId: 1 },
    ])
  })

  test('a first visit brings the content in the asked language and age category', async () => {
    const { token } = await guest()
    const lists = await json(sync(everything, 'de', 1), { token })
    const counts = Object.fromEntries(
      Object.entries<unknown[]>(lists).map(([name, rows]) => [name, rows.length]),
    )
    // Both exhibits arrive, since an Exhibits row has no language, but only one has a description
    // row in German. The lists by language or age hold a single row, which shows that the other
    // languages and ages were filtered out.
    expect(counts).toEqual({
      Exhibits: 2,
      MuseumPhotos: 2,
      EDescriptions: 1,
      EPCaptions: 1,
      EAudios: 1,
      EPhotos: 1,
      Tours: 1,
      Rooms: 1,
      RoomExhibits: 1,
      TourExhibits: 1,
      TDescriptions: 1,
      TAudios: 1,
      Images: 1,
    })
    // German has no text for children: they get the next best one.
    expect(lists.EDescriptions[0]).toMatchObject({
      name: 'Hafenglocke',
      description: '<p>Gegossen 1802.</p>',
      visitorAgeCategoriesId: 1,
      map: String(lists.Images[0].id),
      deletedAt: null,
    })
    // A text and its recording share one id, made by textId, and the app joins them by it.
    expect(lists.EAudios[0].exhibitDescriptionId).toBe(lists.EDescriptions[0].id)
    // The link leads to the room's row in the same language, not to its plain number: room 1 in
    // German would be 1 * 10 + 3 = 13.
    expect(lists.RoomExhibits[0].roomId).toBe(lists.Rooms[0].id)
  })

  test('later visits bring what has changed since, once, and deletions as such', async () => {
    const { token } = await guest()
    const changes = async (since: string) => {
      const lists = await json(sync(since, 'en', 3), { token })
      return Object.entries<{ id: number; deletedAt: string | null }[]>(lists)
        .flatMap(([list, rows]) => rows.map(row => `${list} ${row.id}${row.deletedAt ? ' deleted' : ''}`))
        .sort()
    }
    const firstVisit = now()
    expect(await changes(firstVisit)).toEqual([])

    server.state.changeContent(content => {
      contentChanges.renameExhibit(content, { exhibit: 12, name: 'Old anchor' })
      contentChanges.deleteExhibit(content, { exhibit: 11 })
    })
    // The ids follow from contentRows.ts, with 2 for English and 3 for adults: text 11 * 100 + 2 *
    // 10 + 3 = 1123, photo 11 * 100 + 0 = 1100, its caption 1100 * 10 + 2 = 11002, the stop in
    // tour 1 (1 * 100000 + 11) * 10 + 2 = 1000112. Exhibit 12 comes with two rows because its name
    // stands in both.
    expect(await changes(firstVisit)).toEqual([
      'EAudios 1123 deleted',
      'EDescriptions 1123 deleted',
      'EDescriptions 1223',
      'EPCaptions 11002 deleted',
      'EPhotos 1100 deleted',
      'Exhibits 11 deleted',
      'Exhibits 12',
      'RoomExhibits 112 deleted',
      'TourExhibits 1000112 deleted',
    ])
    // Dates a visit ahead instead of waiting, since a change made within the current second could
    // otherwise be delivered again.
    const aSecondLater = new Date(Date.now() + 1000).toISOString().slice(0, 19).replace('T', ' ')
    expect(await changes(aSecondLater)).toEqual([])
  })

  test('a museum that is closed to the visitor says so; one that never was, says nothing', async () => {
    const { token } = await guest()
    const answer = async (museum: number) => {
      // `replace` changes only the first `/1/`, which is the museum's id.
      const reply = await ask(sync(everything, 'en', 3).replace('/1/', `/${museum}/`), { token })
      return [reply.status, (await reply.text()) !== '']
    }
    // Museum 2 exists but is closed to guests, and its 404 has a body; 99 is unknown and its 404
    // is empty. A deleted museum must answer like the first.
    expect(await answer(2)).toEqual([404, true])
    expect(await answer(99)).toEqual([404, false])
    server.state.changeContent(content => contentChanges.deleteMuseum(content, { museum: 1 }))
    expect(await answer(1)).toEqual([404, true])
    // The deleted museum stays in the list with its date of deletion.
    expect(await json('museum/getAll')).toEqual([
      expect.objectContaining({ id: 1, deletedAt: expect.any(String) }),
    ])
  })

  test('a rating counts in the average, one for each visitor', async () => {
    const { token, userId } = await login(visitor.email, visitor.password)
    const own = `museumRatings/getRatingOfUser/${userId}/1`
    expect(await json(own, { token })).toEqual([])
    // Sent one after the other, because the later rating has to replace the earlier.
    for (const rating of ['5.0', '2.0']) {
      await ask('museumRatings/create', { token, form: { userId, rating, museumId: '1' } })
    }
    expect(await json(own, { token })).toEqual([{ rating: 2 }])
    // Four ratings at 3.5 add up to 14, of which the visitor's 2 leaves 12 for three others. If
    // the 5 still counted as well, there would be five ratings with an average of 3.8.
    expect((await json('museum/getAll'))[0]).toMatchObject({ rating: 3.5, countOfRatings: 4 })
    const odd = await ask('museumRatings/create', { token, form: { userId, rating: 'good', museumId: '1' } })
    expect(odd.status).toBe(400)
  })

  test('a shorter walk of a city tour brings its own stops only', async () => {
    const { token } = await guest()
    const tour = await json('checkDates/checkSyncForCityTours/3/en/3', { token })
    expect(tour.Exhibits.map(({ name }: { name: string }) => name)).toEqual(['Gate'])
    expect([tour.TourExhibits, tour.EDescriptions, tour.EPhotos].map(list => list.length)).toEqual([1, 1, 1])
    expect(tour.tourRatings).toEqual([{ rating: 0, countOfRatings: 0, contributors: 'A. Walker' }])
  })
})

describe('files', () => {
  test.each([
    ['images/full/480p_bell.jpg', 'jpeg', 640, 480],
    ['images/full/thumbnail_bell.jpg', 'jpeg', 320, 240],
    ['images/full/480p_plan.png', 'png', 2560, 1920],
  ])('%s is a picture of that size', async (path, format, width, height) => {
    const { token } = await guest()
    const answer = await ask(path, { token })
    expect(answer.headers.get('content-type')).toBe(`image/${format}`)
    // Reads the size and format from the bytes themselves, so a correct header alone does not
    // pass.
    expect(await sharp(await answer.arrayBuffer()).metadata()).toMatchObject({ format, width, height })
  })

  // The end of a range is inclusive, so 2-4 is three bytes. An end beyond the file is cut to its
  // last byte, 9, and `-3` means the last three. A start at 10, the length, lies outside and gives
  // 416 with the length alone.
  test.each([
    [undefined, 200, '0123456789', null],
    ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
    ['bytes=7-99', 206, '789', 'bytes 7-9/10'],
    ['bytes=-3', 206, '789', 'bytes 7-9/10'],
    ['bytes=10-', 416, '', 'bytes */10'],
  ])('a recording asked for with the range %s', async (range, status, text, contentRange) => {
    const { token } = await guest()
    const path = `audios/full/bell.3.en.mp3?x-access-token=${token}`
    const answer = await ask(path, { headers: range ? { range } : {} })
    expect([answer.status, await answer.text()]).toEqual([status, text])
    expect(answer.headers.get('content-range')).toBe(contentRange)
  })

  // A path of the app without a file of its own gets the start page, but a missing asset or API
  // path must be a 404 rather than HTML. Browsers compile WebAssembly while it streams only if it
  // has exactly this content type.
  test.each([
    ['/', 200, /^text\/html/],
    ['/museums/1', 200, /^text\/html/],
    ['/app.wasm', 200, /^application\/wasm$/],
    ['/assets/old-name.js', 404, null],
    ['/api/unknown', 404, null],
  ])("the app's address %s", async (path, status, type) => {
    const answer = await fetch(server.url + path)
    expect(answer.status).toBe(status)
    if (type) expect(answer.headers.get('content-type')).toMatch(type)
  })
})

describe('control', () => {
  const control = (path: string, body?: object) =>
    fetch(`${server.url}/control/${path}`, { method: 'POST', body: body && JSON.stringify(body) })

  test('requests fail as ordered, in turn, and are logged without secrets', async () => {
    // Three faults for the same pattern, each good for one request, are used up in the order in
    // which they were added; the fourth request gets the real reply.
    await control('faults', { path: 'museum/*', times: 1, status: 500 })
    await control('faults', { path: 'museum/*', times: 1, drop: true })
    await control('faults', { path: 'museum/*', times: 1, body: 'not JSON' })
    expect((await ask('museum/getAll')).status).toBe(500)
    await expect(ask('museum/getAll')).rejects.toThrow()
    expect(await (await ask('museum/getAll')).text()).toBe('not JSON')
    expect(await json('museum/getAll')).toHaveLength(1)

    const { token } = await guest()
    await ask(`audios/full/none.en.mp3?x-access-token=${token}`)
    // A dropped connection is logged with status 0 and a replaced body with 200. The token in the
    // audio request's query is left out of the path, and the calls to the control routes do not
    // appear.
    expect(await (await fetch(`${server.url}/control/requests`)).json()).toEqual([
      ...[500, 0, 200, 200].map(status => ({ method: 'GET', path: 'museum/getAll', status })),
      { method: 'POST', path: 'user/login', status: 200 },
      { method: 'GET', path: 'audios/full/none.en.mp3', status: 404 },
    ])
  })

  test('the content changes by name, and a reset takes it back', async () => {
    // museumOf throws for the unknown id, and the control routes' error handler turns that into
    // 400.
    expect((await control('content/makeMuseumPrivate', { museum: 99 })).status).toBe(400)
    expect((await control('content/makeMuseumPrivate', { museum: 1 })).status).toBe(204)
    // Unlike a deleted museum, one made private leaves no entry behind here.
    expect(await json('museum/getAll')).toEqual([])
    await control('reset')
    expect(await json('museum/getAll')).toHaveLength(1)
  })
})
