/*
 * Takes codes all the way from the visitor's hand to an opened exhibit or a message, against a
 * test server, a test database and a simulated phone. `hostOf` puts a host page on the navigation
 * stack and makes its actions; `handOver` then passes a code through one of the three sources. The
 * dialog's and the NFC page's states are built by hand from the top entry and its props, so the
 * page has to be on the stack first. What came of it is read back from the toasts, the stack and
 * the server's list of requests.
 */
import { isValidElement } from 'react'
import { beforeEach, describe, expect, test, vi } from 'vitest'
import type { Fault } from '../../../../server/Faults'
import { IsCityTourPicker } from '../../../config'
import { scanPrefix } from '../../../deployment'
import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import { textRecord } from '../../../platform/textRecord'
import { AudioPlayer, audioPlayerForTours, newAudioPlayer } from '../../../services/audio'
import { downloadMuseumData } from '../../../services/content/updateMuseum'
import { HttpRequests } from '../../../services/HttpRequests'
import { toasts } from '../../../services/ToastMsg'
import { selection } from '../../../storage/selection'
import { freshApp, type Phone } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { topProps } from '../../../testing/propsOf'
import { server } from '../../../testing/server'
import { put } from '../../../testing/testDatabase'
import { takeWayIn } from '../../entrance/entering'
import type { ExhibitShowProps } from '../page/ExhibitShowState'
import { CodeActions } from './CodeActions'
import { CodeInputDialogState } from './CodeInputDialogState'
import { type CodeHost, codeHosts } from './codeHosts'
import type { CodeSourceProps, ExhibitCode } from './exhibitCode'
import { NfcState } from './NfcState'

/**
 * Replaced before each test, because tests change its connection and its system.
 */
let phone: Phone
const closeExhibit = vi.fn(async () => {})

/** The Harbour Museum is open, with the bell (11) and the anchor (12). The well (21) is a stop of a city tour. */
beforeEach(async () => {
  // The mock is shared by the whole file, and some tests count its calls.
  closeExhibit.mockClear()
  phone = await freshApp({ staticAgecategoryid: '3' })
  await HttpRequests.login('guest', '12345')
  await selection.set({ museum: '1', museumName: 'Harbour Museum', language: 'en', ageCategory: '3' })
  await downloadMuseumData()
  // The well belongs to museum 7 while museum 1 is open. A lookup in the museum has to pass it by,
  // although its row is in the same database: 100121 is id 21, and is still answered with "not
  // here".
  await put('Exhibits', { id: 21, museumId: 7, qrCustom: 'WELL' })
  // The text matches the selected language and age category, so a missing text can't be the reason
  // why the well is not found.
  await put('EDescriptions', {
    id: 1,
    exhibitId: 21,
    name: 'Well',
    language: 'en',
    visitorAgeCategoriesId: 3,
  })
})

const hostOf = (host: CodeHost) => new CodeActions(stack.push('host'), { host, closeExhibit })
/**
 * Works on whatever is on top at the moment of the call, so nothing may be opened between the page
 * and this.
 */
const stateOfTop = <State>(StateClass: new (entry: Entry, props: CodeSourceProps) => State) =>
  new StateClass(stack.top!, topProps())
const shown = () => openPages().map(view => (isValidElement(view) ? 'notice' : view))
/**
 * Keeps what follows the common start of the exhibit requests, such as "ByNFC/bell tag/en/3", or
 * "/11/en/3" for a lookup by id. Other requests, like the login, yield an empty list and drop out.
 */
const asked = () =>
  server.state.requests.flatMap(
    ({ path }) => /^exhibit\/getDescriptionsImagesAndAudios(.*)/.exec(path)?.[1] ?? [],
  )

/**
 * Relies on `codeInputDialog` putting its page on the stack before it first waits: the state is
 * taken from the top entry at once. Its promise is not awaited here, as the dialog is still to be
 * filled in.
 */
function typeCode(actions: CodeActions, text: string) {
  void actions.codeInputDialog()
  const dialog = stateOfTop(CodeInputDialogState)
  dialog.type(text)
  return dialog
}

async function openNfcPage(actions: CodeActions) {
  void actions.nfc()
  // Unlike the dialog, this page opens only after some waiting.
  await vi.waitFor(() => expect(shown()).toContain('/nfc'))
  const page = stateOfTop(NfcState)
  // The state subscribes to the reader after it has asked for the device's profile. A tag touched
  // before that would go unnoticed.
  await page.initState()
  return page
}

/** Hands a code over as the visitor does, and waits for the outcome. */
async function handOver(actions: CodeActions, source: ExhibitCode['source'], text: string) {
  if (source === 'typed') return typeCode(actions, text).submit()
  if (source === 'scanned') {
    const scanning = actions.scan()
    // Closing the page with a text is what ScannerState does with a code it has read, so no camera
    // is needed.
    stack.top!.close(text)
    return scanning
  }
  const page = await openNfcPage(actions)
  phone.touch(textRecord(text))
  // A touch starts the lookup before it returns, so "not running" means here that it has ended,
  // not that it is yet to begin.
  await vi.waitFor(() => expect(page.search.isRunning).toBe(false))
}

/** The name of the exhibit that has opened, or the key of the message. */
function outcome() {
  const messages = [
    'notHereExhibit',
    'codeNotExiststoCityTour',
    'oupsSomethingWentWrong',
    'provideWifi',
  ] as const
  // A toast counts before any page. One with an unexpected text gives undefined, which fails the
  // comparison instead of passing for another message.
  if (toasts.current) return messages.find(key => S[key] === toasts.current?.text)
  return shown().at(-1) === 'notice' ? 'notice' : topProps<ExhibitShowProps>().exhibit.name
}

const bell = 'Harbour bell'
const notHere = 'notHereExhibit'
const unknown = 'codeNotExiststoCityTour'
const oops = 'oupsSomethingWentWrong'
const printed = (number: string) => scanPrefix + number

// The source, the text, the outcome in the museum and on the server, and the requests that the server gets.
describe.for<[ExhibitCode['source'], string, string, string, string[]]>([
  ['typed', '100111', bell, bell, ['ByQrCustom/100111', '/11']],
  ['typed', ' +100112 ', 'Anchor', 'Anchor', ['ByQrCustom/%2B100112', '/12']],
  ['typed', 'BELL ', bell, bell, ['ByQrCustom/BELL']],
  ['typed', '100111abc', notHere, unknown, ['ByQrCustom/100111abc']],
  ['typed', '1.00111e5', notHere, unknown, ['ByQrCustom/1.00111e5']],
  ['typed', '100000', notHere, unknown, ['ByQrCustom/100000', '/-100']],
  ['typed', '..', notHere, unknown, []],
  ['typed', "' OR 1=1 --", notHere, unknown, ["ByQrCustom/' OR 1%3D1 --"]],
  ['scanned', printed('100111'), bell, bell, ['/11']],
  ['scanned', printed(printed('100111')), bell, bell, ['/11']],
  ['scanned', printed('100121'), notHere, 'Well', ['/21']],
  ['scanned', printed('BELL'), notHere, unknown, []],
  ['scanned', '100111', notHere, unknown, ['ByQrCustom/100111']],
  ['scanned', 'BELL', bell, bell, ['ByQrCustom/BELL']],
  ['scanned', 'WELL', notHere, unknown, ['ByQrCustom/WELL']],
  ['scanned', 'bell tag', notHere, unknown, ['ByQrCustom/bell tag']],
  ['scanned', '../x?y#z', notHere, unknown, ['ByQrCustom/..%2Fx%3Fy%23z']],
  ['nfc', 'bell tag', bell, bell, ['ByNFC/bell tag']],
  ['nfc', 'BELL', notHere, unknown, ['ByNFC/BELL']],
  ['nfc', printed('100112'), 'Anchor', 'Anchor', ['/12']],
  ['nfc', printed('100199'), notHere, 'notice', ['/99']],
  ['nfc', '', notHere, unknown, []],
])('%s "%s"', ([source, text, inMuseum, onServer, requests]) => {
  // Typed "100111" is no custom code here, so it is read as a number: 100111 - 100100 = 11, the
  // bell. "1.00111e5" is the same number to JavaScript, but is refused because it is not written
  // in digits alone. The server must get no request in this mode.
  test('in the museum', async () => {
    await handOver(hostOf(codeHosts.museumPage), source, text)
    expect([outcome(), asked(), phone.asked]).toEqual([inMuseum, [], []])
  })

  test('on the server', async () => {
    await handOver(hostOf(codeHosts.home), source, text)
    // The table leaves out the language and age category that end each request. Typed "100000"
    // shows the order: first it is asked for as a custom code, and after the refusal as id 100000
    // - 100100 = -100.
    expect([outcome(), asked(), phone.asked]).toEqual([onServer, requests.map(path => `${path}/en/3`), []])
  })
})

test('a typed number that is a custom code opens the exhibit with that code', async () => {
  // Read as a number, this code would be the bell's, id 11. The custom code is looked up first, so
  // exhibit 13 wins.
  await put('Exhibits', { id: 13, museumId: 1, qrCustom: '100111' })
  await put('EDescriptions', { id: 2, exhibitId: 13, name: 'Oar', language: 'en', visitorAgeCategoriesId: 3 })
  await handOver(hostOf(codeHosts.museumPage), 'typed', '100111')
  expect(outcome()).toBe('Oar')
})

test.for([
  { email: 'guest', password: '12345', found: unknown },
  { email: 'member@example.com', password: 'member', found: bell },
])('a private exhibit, looked up by $email: $found', async ({ email, password, found }) => {
  // Moves the exhibits to the second museum, which the member's account can see and the guest's
  // can't.
  server.state.changeContent(({ museums: [harbour, archive] }) => {
    archive.content = harbour.content
    harbour.content = undefined
  })
  await HttpRequests.login(email, password)
  await handOver(hostOf(codeHosts.home), 'typed', '100111')
  expect(outcome()).toBe(found)
})

test.for([
  { email: 'guest', password: '12345', offered: [1, 2] },
  { email: 'member@example.com', password: 'member', offered: [null, 0] },
])("a stop's museum and city tours, offered to $email: $offered", async ({ email, password, offered }) => {
  // Links the stop that is typed below: 100122 - 100100 = 22.
  server.state.changeContent(({ cityTours: [walk] }) => {
    walk.content.exhibits[1].linkedMuseum = 1
  })
  await HttpRequests.login(email, password)
  await handOver(hostOf(codeHosts.home), 'typed', '100122')
  const { linkedMuseumId, online } = topProps<ExhibitShowProps>().exhibit
  expect([linkedMuseumId, online?.cityTours.length]).toEqual(offered)
})

const scanned = '/scannedExhibitShow'
const online = '/exhibitShowOnline'

// The host, whether a city tour is open, the source, what is open afterwards, and whether "Close exhibit" is sent.
test.for<[keyof typeof codeHosts, boolean, ExhibitCode['source'], string[], boolean]>([
  ['mainExhibit', false, 'typed', ['host', '/codeInput', scanned], true],
  ['mainExhibit', true, 'scanned', ['host', online], false],
  ['mainExhibit', true, 'nfc', ['host', scanned], true],
  ['walkExhibit', true, 'nfc', ['host', online], true],
  ['scannedExhibit', true, 'typed', [scanned], true],
  ['scannedExhibit', false, 'nfc', [scanned], true],
  ['onlineExhibit', false, 'scanned', [online], true],
  ['onlineExhibit', false, 'typed', [online], true],
])('%s, city tour %s, %s', async ([host, isCityTour, source, open, closes]) => {
  // Hosts with the mode "both" look at this when a button is pressed, so it is switched before the
  // code is handed over.
  IsCityTourPicker.switchCityTour(isCityTour)
  // Both codes are the bell's, so the rows differ only in host, tour and source.
  await handOver(hostOf(codeHosts[host]), source, source === 'nfc' ? 'bell tag' : 'BELL')
  expect([shown(), closeExhibit.mock.calls.length]).toEqual([open, closes ? 1 : 0])
  // Only an exhibit of the open museum is recorded as the selected one.
  expect(selection.exhibitId).toBe(open.includes(scanned) ? '11' : null)
})

test("an exhibit from the server gets the host's position for its map", async () => {
  const userPos = { latitude: 40.63, longitude: 22.94 }
  const actions = new CodeActions(stack.push('host'), { host: codeHosts.home, userPos: () => userPos })
  await handOver(actions, 'scanned', 'BELL')
  expect(topProps<ExhibitShowProps>().exhibit.online?.userPos).toEqual(userPos)
})

test('the recordings play on after an unknown code, and are paused for a found exhibit', async () => {
  // Both holders get a player that is merely marked as playing. A found exhibit has to pause the
  // two of them, whichever kind of page it opens.
  const players = [newAudioPlayer, audioPlayerForTours].map(last => {
    last.previousAudioPlayer = new AudioPlayer('bell.mp3', () => {})
    last.previousAudioPlayer.isPlaying = true
    return last.previousAudioPlayer
  })
  const actions = hostOf(codeHosts.museumPage)
  await handOver(actions, 'scanned', 'nothing')
  expect(players.map(({ isPlaying }) => isPlaying)).toEqual([true, true])
  await handOver(actions, 'typed', 'BELL')
  expect(players.map(({ isPlaying }) => isPlaying)).toEqual([false, false])
})

test.each(['scan', 'codeInputDialog', 'nfc'] as const)(
  '%s opens nothing on the way into a museum',
  async way => {
    const actions = hostOf(codeHosts.home)
    // The entry's promise never settles, which keeps the way in occupied for the rest of the test.
    void takeWayIn(
      'An entry',
      () => new Promise(() => {}),
      () => '',
    )
    void actions[way]()
    // Lets the pending promise steps run first. Without this pause the check could pass before a
    // page had the chance to open.
    await new Promise(setImmediate)
    expect(shown()).toEqual(['host'])
  },
)

test('an exhibit without a text leaves the open one as it was', async () => {
  // Exhibit 12 has no German text. The host is one that a found exhibit replaces, so a replacement
  // made too early would show in the stack.
  await selection.set({ exhibitId: '11', language: 'de' })
  await handOver(hostOf(codeHosts.scannedExhibit), 'scanned', printed('100112'))
  expect([outcome(), shown(), selection.exhibitId]).toEqual([notHere, ['host'], '11'])
  expect(closeExhibit).not.toHaveBeenCalled()
})

test.for<[string, Omit<Fault, 'path'>]>([
  ['no answer', { drop: true }],
  ['two refusals', { status: 500 }],
  ['no JSON', { body: '<html>' }],
  ['no list of texts', { body: '{}' }],
  [
    'a missing list',
    { body: '{"EDescriptions":[{"author":"New"}],"Exhibits":[{"id":1,"linkedMuseumId":3}]}' },
  ],
])('%s from the server is told, changes nothing and frees the button', async ([, fault]) => {
  // Known values, so that a reply applied halfway would be noticed: the last fault carries another
  // author and another linked museum.
  await selection.set({ linkedMuseumId: '7', authorOnlineScan: 'Old' })
  // The pattern covers both requests of a typed number. When the custom code and then id 11 are
  // refused, the result is an error and not an unknown code.
  server.state.faults.add({ path: 'exhibit/*', ...fault })
  const dialog = typeCode(hostOf(codeHosts.onlineExhibit), '100111')
  await dialog.submit()
  expect([outcome(), shown(), dialog.search.isRunning]).toEqual([oops, ['host', '/codeInput'], false])
  expect([selection.linkedMuseumId, selection.authorOnlineScan]).toEqual(['7', 'Old'])
  expect(closeExhibit).not.toHaveBeenCalled()
})

test('without a connection the server is not asked', async () => {
  phone.connect('none')
  await handOver(hostOf(codeHosts.home), 'scanned', 'BELL')
  expect([outcome(), asked()]).toEqual(['provideWifi', []])
})

test("a dismissed dialog's lookup opens nothing, and does not hold up the next one", async () => {
  const actions = hostOf(codeHosts.home)
  const dismissed = typeCode(actions, 'BELL').submit()
  stack.back()
  // Waits for the abandoned lookup too, so that it has its chance to open something wrongly. The
  // single exhibit on the stack must be the second one's.
  await Promise.all([dismissed, typeCode(actions, '100112').submit()])
  expect([shown(), outcome()]).toEqual([['host', '/codeInput', online], 'Anchor'])
})

test('a cancelled scan says nothing', async () => {
  const scanning = hostOf(codeHosts.home).scan()
  stack.back()
  await scanning
  expect([toasts.current, asked()]).toEqual([null, []])
})

describe('the NFC page', () => {
  const isReading = () => phone.runningSensors().includes('nfc')

  test('skips unreadable tags, reads past a long language code, and takes the first of two quick tags', async () => {
    const page = await openNfcPage(hostOf(codeHosts.home))
    for (const bytes of [[], [5, 101, 110], [2, 101, 110, 0xff]]) phone.touch(Uint8Array.from(bytes))
    // Needs no waiting, since a lookup started by one of these tags would already be running.
    expect(page.search.isRunning).toBe(false)
    phone.touch(textRecord('bell tag', 'en-US'))
    // Arrives while the first tag is still being looked up, and is dropped, not queued: the server
    // sees one request.
    phone.touch(textRecord(printed('100112')))
    await vi.waitFor(() => expect(page.search.isRunning).toBe(false))
    expect([shown(), outcome(), asked()]).toEqual([['host', online], bell, ['ByNFC/bell tag/en/3']])
    page.dispose()
    expect(isReading()).toBe(false)
  })

  test.for([
    { system: 'Android', readsOn: true },
    { system: 'iOS', readsOn: false },
  ] as const)('after an unknown tag $system reads on: $readsOn', async ({ system, readsOn }) => {
    // Set before the page opens, because its state reads the system once, in `initState`.
    phone.profile.system = system
    const page = await openNfcPage(hostOf(codeHosts.museumPage))
    phone.touch(textRecord('nothing'))
    await vi.waitFor(() => expect(page.search.isRunning).toBe(false))
    // On iOS reading stops before the lookup and the page is marked as failed after it, so another
    // tag needs the page to be opened again.
    expect([shown(), isReading(), page.hasFailed]).toEqual([['host', '/nfc'], readsOn, !readsOn])
  })

  test('stops reading after an error, and says so', async () => {
    const page = await openNfcPage(hostOf(codeHosts.home))
    phone.touch('failed')
    expect([shown(), isReading(), page.hasFailed]).toEqual([['host', '/nfc', 'notice'], false, true])
  })
})
