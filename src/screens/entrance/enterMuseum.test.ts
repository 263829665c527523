/*
 * Takes a visitor into a museum through enterMuseum, with and without a connection, and with a
 * server that fails in various ways. arrive loads the catalogue while the server still works;
 * after that a test takes away the connection, adds a fault or registers content as being on the
 * device. The host pushes the loading page and begins its state, which reads the museum from the
 * stored selection. The way ends on '/bottomNav' when the museum opens and on '/dwidget' when
 * loading fails. A visitor who is turned away earlier keeps the page and the selection they had.
 */
import type { ReactElement } from 'react'
import { expect, onTestFinished, test, vi } from 'vitest'
import type { Age } from '../../../server/content/types'
import type { Fault } from '../../../server/Faults'
import { LangPicker } from '../../config'
import { database, write } from '../../local_database/database'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { AudioPlayer, audioPlayerForTours, newAudioPlayer } from '../../services/audio'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import type { Question } from '../../shared/dialogs/QuestionDialog'
import type { ExhibitPopupProps } from '../../shared/maps/popups/ExhibitPopupState'
import { answerYes } from '../../testing/answerYes'
import { freshApp, type Phone, type Stored, storeValues } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { propsOf } from '../../testing/propsOf'
import { server } from '../../testing/server'
import { testClock } from '../../testing/testClock'
import { put, rowsOf } from '../../testing/testDatabase'
import { queuedEvents, until } from '../../testing/visitingApp'
import { resetDownloads } from '../../transfer/downloads'
import { ExhibitShowOnMapState, type ExhibitsWithUserPos } from '../exhibits/maps/ExhibitShowOnMapState'
import { enterMuseum } from './enterMuseum'
import { type LanguageStepProps, LanguageStepState } from './LanguageStepState'
import { MuseumLoaderState } from './MuseumLoaderState'
import type { EntryHost } from './openMuseum'
import { showVisitMuseumDialog } from './showVisitMuseumDialog'

let phone: Phone

/**
 * Language and age category differ from arrive's 'en' and '2', so finding those in the store
 * afterwards proves that the way in has written them.
 */
const nothingOpen: Stored = { museum: '', museumName: '', tour: '', language: 'fr', agecategoryid: '1' }
/**
 * Again unlike the visitor's own values, so that a selection which was overwritten and not put
 * back shows up in opened().
 */
const cityTour: Stored = {
  museum: '900',
  museumName: 'CityTour-Old town',
  tour: '2',
  language: 'de',
  agecategoryid: '3',
}

/** A guest with the catalogue, as after a start, and with something open. */
async function arrive({
  open = nothingOpen,
  language = 'en',
  age = '2',
  museumAges = [1, 2, 3] as Age[],
} = {}) {
  server.state.reset()
  server.state.changeContent(({ museums }) => {
    museums[0].ages = museumAges
  })
  phone = await freshApp()
  LangPicker.switchLanguage(language)
  await HttpRequests.login('guest', '12345')
  // Fills the catalogue on the device, from which museums, languages and age categories can be
  // looked up later without the server. It has to happen before a test goes offline or adds a
  // fault.
  for (const refresh of [
    HttpRequests.getAllLanguages,
    HttpRequests.getLanguagesMuseums,
    HttpRequests.getAgesMuseums,
    HttpRequests.getAllAgesWithTranslations,
    HttpRequests.getAllMuseumDescriptions,
    HttpRequests.getAllMuseums,
  ]) {
    await refresh()
  }
  await storeValues(phone, { ...open, staticAgecategoryid: age })
  stack.reset('home')
}

/**
 * After arrive the view is the plain text 'home', not an element, so props can be read only once
 * something has been opened above it.
 */
const shown = () => stack.top?.view as ReactElement
/** What is open: museum, name, language and age category. */
const opened = () =>
  ['museum', 'museumName', 'language', 'agecategoryid'].map(key => phone.store.get(key)).join()

/** Does what the loading page's view does: makes its state, and has it begin. */
function load(loader: Entry) {
  // Not awaited, because the entry has to be returned while loading still goes on; callers wait
  // for it to close.
  void new MuseumLoaderState(loader, {}).initState()
  return loader
}
const host: EntryHost = { open: page => load(stack.push(page)) }

/**
 * Only for use after arrive, whose login and catalogue need the connection.
 */
const goOffline = () => phone.connect('none')
/**
 * Registers the museum as synced, one row for each age category, but stores none of its content.
 * With no age given nothing is registered.
 */
const onDevice = (language: string, ...ages: Age[]) =>
  put(
    'SyncedMuseums',
    ...ages.map(ageCategory => ({ museumId: 1, language, ageCategory, lastSync: '2024-05-01 10:00:00' })),
  )

// An own category of 2 is equally far from 1 and 3, and the higher one is taken. With no category
// at all the visitor's own stays selected, and the name added to the message is empty.
test.each<[string, Parameters<typeof arrive>[0], (() => unknown)[], string, (() => string) | undefined]>([
  ['what the museum has', {}, [], 'en,2', undefined],
  ['the nearest age category', { museumAges: [1, 3] }, [], 'en,3', () => S.noSupportForThisAge + S.adults],
  ['no age category at all', { museumAges: [] }, [], 'en,2', () => S.noSupportForThisAge],
  ['what is on the device', {}, [() => onDevice('en', 2), goOffline], 'en,2', undefined],
  [
    'the nearest age category on the device',
    { age: '3' },
    [() => onDevice('en', 1), goOffline],
    'en,1',
    () => S.noFirstDownlodByAge + S.primary_school,
  ],
])('the visitor gets %s', async (_, visitor, arrange, content, message) => {
  await arrive(visitor)
  // One after another, as the rows should be on the device before the connection goes.
  for (const step of arrange) await step()
  expect(await enterMuseum(host, '1')).toBe(true)
  expect(opened()).toBe(`1,Harbour Museum,${content}`)
  expect(openPages().at(-1)).toBe('/bottomNav')
  expect(toasts.current?.text).toBe(message?.())
})

// These refusals come before chooseContent stores the museum, so there is nothing to put back yet.
// The visitor who cancels the language step further down is the one for whom the selection must be
// restored.
test.each<[string, string, Parameters<typeof arrive>[0], () => unknown, () => string]>([
  ['a museum that the catalogue lacks', '99', {}, () => {}, () => S.failedtoloadMuseumData],
  ['no age category of their own', '1', { age: 'null' }, () => {}, () => S.oupsSomethingWentWrong],
  [
    'a private account without a connection',
    '1',
    {},
    () => {
      goOffline()
      return storeValues(phone, { mobileAccess: 'Private' })
    },
    () => S.internetRequired,
  ],
])('with %s the visitor stays, and has open what was open', async (_, museum, visitor, arrange, message) => {
  await arrive({ ...visitor, open: cityTour })
  const before = opened()
  await arrange()
  expect(await enterMuseum(host, museum)).toBe(false)
  expect(opened()).toBe(before)
  expect(shown()).toBe('home')
  expect(toasts.current?.text).toBe(message())
})

/** Waits for the language step, and does what its view does. */
async function languageStep() {
  await vi.waitFor(() => expect(stack.top?.kind).toBe('dialog'))
  return new LanguageStepState(stack.top!, shown().props as LanguageStepProps)
}

test('a visitor whose language is missing chooses another one', async () => {
  await arrive({ language: 'it', museumAges: [1, 3] })
  const way = enterMuseum(host, '1')
  const step = await languageStep()
  expect(toasts.current?.text).toBe(S.noSupportForThisLang)
  // Answered at once although the first way is still waiting in the dialog; otherwise a second
  // dialog would open above it.
  expect(await enterMuseum(host, '1'), 'a second start meanwhile').toBe(false)

  // Without a selected language the step only gives a message and stays open.
  await step.continue()
  expect(toasts.current?.text).toBe(S.youmustselectLang)
  await step.select('en')
  // A later choice replaces the earlier one: 'de' is what gets stored.
  await step.select('de')
  await step.continue()
  expect(toasts.current?.text).toBe(S.noSupportForThisAge + S.adults)
  expect(await way).toBe(true)
  expect(opened()).toBe('1,Harbour Museum,de,3')
  // Neither the dialog nor the loading page is left between home and the museum.
  expect(stack.entries.map(({ kind }) => kind)).toEqual(['page', 'page'])
})

test('a language without content for any age category asks for another one', async () => {
  await arrive({ language: 'it' })
  // The museum is still listed with 'de', but chooseAge finds no category there and answers false.
  // The step then drops the choice and stays open.
  await write({ sql: "DELETE FROM Ages WHERE language = 'de'" })
  const way = enterMuseum(host, '1')
  const step = await languageStep()
  await step.select('de')
  await step.continue()
  expect([step.selected, stack.top?.kind]).toEqual([null, 'dialog'])
  expect(toasts.current?.text).toBe(S.oupsSomethingWentWrong)
  await step.select('en')
  await step.continue()
  expect(await way).toBe(true)
  expect(opened()).toBe('1,Harbour Museum,en,2')
})

test('a visitor who chooses no language has open what was open', async () => {
  await arrive({ language: 'it', open: cityTour })
  const before = opened()
  const way = enterMuseum(host, '1')
  const step = await languageStep()
  // By now chooseContent has stored museum 1 and its name, so the city tour's values must be
  // brought back after the cancelling.
  await step.select('de')
  step.cancel()
  expect(await way).toBe(false)
  expect(opened()).toBe(before)
})

test('without a connection only a museum that is on the device can be entered, in a language that it has there', async () => {
  await arrive({ language: 'en' })
  goOffline()
  const first = enterMuseum(host, '1')
  await vi.waitFor(() => expect(stack.top?.kind).toBe('dialog'))
  // Closes the notice about the first visit needing a connection. chooseContent waits for that
  // closing before it answers false.
  stack.back()
  expect(await first).toBe(false)

  await onDevice('de', 2)
  const second = enterMuseum(host, '1')
  await languageStep()
  // The catalogue knows more languages, but offline only the one registered on the device may be
  // offered.
  expect(shown().props).toMatchObject({ title: 'Harbour Museum', languages: ['de'] })
  expect(toasts.current?.text).toBe(S.noFirstDownlodByLang)
  stack.back()
  await second
})

// The visitor picks 'de', which isn't on the device in either case. chooseContent notices the lost
// connection after the step and starts over: with nothing stored it shows the notice, whose
// message is a function, else a new language step.
test.each<[string, () => unknown, object]>([
  ['nothing is on the device', () => {}, { message: expect.any(Function) }],
  ['another language is on the device', () => onDevice('en', 2), { languages: ['en'] }],
])(
  'who loses the connection while choosing a language is led on as without one: %s',
  async (_, arrange, dialog) => {
    await arrive({ language: 'it', open: cityTour })
    await put('SyncedMuseums', { museumId: 900, isCityTour: 'cityTour' })
    await arrange()
    const before = opened()
    const way = enterMuseum(host, '1')
    const step = await languageStep()
    await step.select('de')
    goOffline()
    await step.continue()
    // Home and the dialog of the second round; the first dialog has gone.
    await vi.waitFor(() => expect(stack.entries).toHaveLength(2))
    expect(shown().props).toMatchObject(dialog)
    stack.back()
    expect(await way).toBe(false)
    expect(opened()).toBe(before)
    // The tour was never left, so its content must stay on the device.
    expect(await rowsOf('SyncedMuseums', 'museumId')).toContainEqual({ museumId: 900 })
  },
)

test('a museum that is not on the device does not open when the connection is lost on the last step', async () => {
  await arrive({ open: { ...nothingOpen, museum: '1' } })
  goOffline()
  server.state.faults.add({ path: '*', drop: true })
  // Begins with the loading page itself, since chooseContent would already have noticed the
  // missing connection.
  await load(stack.push('loader')).closed
  expect([openPages(), toasts.current?.text]).toEqual([['/dwidget'], S.failedtoloadMuseumData])
})

test('a city tour that is stored under its id does not put a museum on the device', async () => {
  await arrive({ open: { ...cityTour, museum: '1' } })
  // Language and category are exactly the visitor's. If the row counted as a museum, no dialog
  // would appear; only isCityTour tells the two apart.
  await put('SyncedMuseums', { museumId: 1, language: 'en', ageCategory: 2, isCityTour: 'cityTour' })
  goOffline()
  const way = enterMuseum(host, '1')
  await vi.waitFor(() => expect(stack.top?.kind).toBe('dialog'))
  stack.back()
  expect(await way).toBe(false)
})

const failures: [string, Fault][] = [
  ['no server', { path: '*', drop: true }],
  ['an expired token', { path: 'checkDates/*', status: 401 }],
  ['a portal’s page', { path: '*', body: '<html>' }],
  ['missing beacons', { path: 'beacons/*', status: 500 }],
]

/** A visitor who has been in museum 1 before, and for whom the server now fails. */
async function comeBack(fault: Fault, visitor?: Parameters<typeof arrive>[0]) {
  // The first visit has to succeed, as it puts the museum on the device in the visitor's language
  // and category. Hence the fault is added last.
  await arrive(visitor)
  await enterMuseum(host, '1')
  stack.reset('home')
  server.state.faults.add(fault)
}

// Being told that the museum is private is an answer, not a failure, so the copy on the device
// isn't used then.
test.each<[string, Fault, string]>([
  ...failures.map(([name, fault]): [string, Fault, string] => [name, fault, '/bottomNav']),
  ['the answer that it is private', { path: 'checkDates/*', status: 404, body: 'Private' }, '/dwidget'],
])('a museum on the device opens unless it is private: %s', async (_, fault, page) => {
  await comeBack(fault)
  await enterMuseum(host, '1')
  expect(openPages().at(-1)).toBe(page)
})

test('a museum on the device opens although nothing can be written', async () => {
  // A missing image doesn't keep a museum from opening, so it serves where comeBack needs a fault
  // that changes nothing.
  await comeBack({ path: 'images/*', status: 404 })
  // Only from here on, because the first visit had to write the museum.
  vi.spyOn(await database(), 'write').mockRejectedValue(new Error('The disk is full'))
  await enterMuseum(host, '1')
  expect(openPages().at(-1)).toBe('/bottomNav')
})

test.each(failures)('with %s the language step offers only what is on the device', async (_, fault) => {
  await comeBack(fault, { language: 'de' })
  // The first visit was in 'de', so 'en' is known to the catalogue but can't be delivered by the
  // failing server.
  LangPicker.switchLanguage('en')
  const way = enterMuseum(host, '1')
  const step = await languageStep()
  expect(shown().props).toMatchObject({ languages: ['de'] })
  await step.select('de')
  await step.continue()
  await way
  expect(openPages().at(-1)).toBe('/bottomNav')
})

test.each<[string, Fault, string]>([
  ['gets it from the server', { path: 'images/*', status: 404 }, '3'],
  ['gets the one on the device when the server fails', { path: '*', drop: true }, '2'],
])('a visitor of another age category %s', async (_, fault, age) => {
  await comeBack(fault)
  // The device holds category 2 from the first visit. Category 3 has to come from the server, and
  // without it the visitor falls back to 2.
  await storeValues(phone, { staticAgecategoryid: '3' })
  await enterMuseum(host, '1')
  expect([opened(), openPages().at(-1)]).toEqual([`1,Harbour Museum,en,${age}`, '/bottomNav'])
})

// Only 'de' is on the device, so 'en' leads through the language step, which brings further
// occasions to wait. sinceStart adds a connectivity test beforehand, whose waiting counts too.
test.each([
  { isIos: true, language: 'de', sinceStart: true },
  { isIos: true, language: 'de', sinceStart: false },
  { isIos: true, language: 'en', sinceStart: true },
  { isIos: true, language: 'en', sinceStart: false },
  { isIos: false, language: 'en', sinceStart: false },
])('a silent server holds up the way into a museum on the device once: %o', async visitor => {
  await comeBack({ path: '*', waitMs: 600_000 }, { language: 'de' })
  resetDownloads()
  platform.http.repliesArriveWhole = visitor.isIos
  LangPicker.switchLanguage(visitor.language)
  // Started after the first visit, which ran with a server that answered.
  testClock.start()
  let waitedMs = 0
  const letTimePass = setInterval(() => {
    // Time moves on only while a request is under way, so waitedMs adds up just the waiting for
    // the server, in steps of half a second.
    if (!testClock.isRequestOnItsWay()) return
    vi.advanceTimersByTime(500)
    waitedMs += 500
  })
  onTestFinished(() => clearInterval(letTimePass))

  if (visitor.sinceStart) await HttpRequests.testConnectivity()
  const way = enterMuseum(host, '1')
  if (visitor.language === 'en') {
    // vi.waitFor moves a fake clock on by itself, which waitedMs would miss. Waiting here first
    // means that languageStep finds the dialog at its first look.
    await until(() => stack.top?.kind === 'dialog')
    const step = await languageStep()
    await step.select('de')
    await step.continue()
  }
  await way
  expect(openPages().at(-1)).toBe('/bottomNav')
  // The replies would take ten minutes. The limit is for all requests together, so they can't each
  // wait for a timeout of their own.
  expect(waitedMs).toBeLessThanOrEqual(15_000)
})

test('a museum that is not on the device is asked for, though the server has just been silent', async () => {
  await arrive()
  server.state.faults.add({ path: 'user/*', waitMs: 600_000 })
  testClock.start()
  const connectivityTest = HttpRequests.testConnectivity()
  // The connectivity test can't end before the clock is moved, so it is awaited only afterwards.
  // Having found the server silent must not stop the requests for a museum that the device lacks.
  vi.advanceTimersByTime(10_000)
  await connectivityTest
  await enterMuseum(host, '1')
  expect(openPages().at(-1)).toBe('/bottomNav')
})

test('no language is offered that neither the server nor the device can deliver', async () => {
  await arrive({ language: 'it' })
  server.state.faults.add({ path: 'checkDates/*', status: 500 })
  // With the server's check failing, chooseContent turns to the device, finds no language there
  // and refuses, though the catalogue lists some.
  expect(await enterMuseum(host, '1')).toBe(false)
  expect(toasts.current?.text).toBe(S.failedtoloadMuseumData)
})

// The tour's row goes in both cases, as the visitor has left the tour either way. Only a museum
// that opens leaves a row of its own.
test.each<[string, Fault, string, object[]]>([
  ['opens', { path: 'images/*', status: 404 }, '/bottomNav', [{ museumId: 1 }]],
  ['fails', { path: 'beacons/*', status: 500 }, '/dwidget', []],
])(
  'a city tour goes from the device when the museum that it was left for %s',
  async (_, fault, page, stored) => {
    await arrive({ open: cityTour })
    await put('SyncedMuseums', { museumId: 900, isCityTour: 'cityTour' })
    server.state.faults.add(fault)
    await enterMuseum(host, '1')
    expect(openPages().at(-1)).toBe(page)
    expect(await rowsOf('SyncedMuseums', 'museumId')).toEqual(stored)
  },
)

test('a museum that fails to load leaves nothing open, and says so', async () => {
  await arrive()
  server.state.faults.add({ path: 'beacons/*', status: 500 })
  await enterMuseum(host, '1')
  expect(openPages()).toEqual(['/dwidget'])
  // chooseContent had stored '1' as the museum; the failed loading has to empty it again.
  expect([toasts.current?.text, phone.store.get('museum')]).toEqual([S.failedtoloadMuseumData, ''])
})

test('neither a stop nor its tour goes on sounding below the museum', async () => {
  await arrive({ open: cityTour })
  const pauses = [newAudioPlayer, audioPlayerForTours].map(last => {
    // Puts a player in both places, one for stops and one for tours, so that there is something to
    // pause.
    last.previousAudioPlayer = new AudioPlayer('a.mp3', () => {})
    return vi.spyOn(last.previousAudioPlayer, 'pause')
  })
  await enterMuseum(host, '1')
  for (const pause of pauses) expect(pause).toHaveBeenCalled()
})

// Each text is action, museum, tour and exhibit, with missing parts left empty: 'Close
// exhibit,900,,41' names no tour.
test.each([
  ['a city tour closes the tour and the exhibit', cityTour, ['Close tour,900,2,', 'Close exhibit,900,,41']],
  ['a home closes nothing', nothingOpen, []],
])("entering a museum from an exhibit's map in %s", async (_, open, events) => {
  await arrive({ open })
  await onDevice('en', 2)
  // With 'en' and category 2 on the device, no dialog comes between the answer and the loading
  // page.
  goOffline()
  new ExhibitShowOnMapState(stack.top!, { exhibit: { id: '41' } } as ExhibitsWithUserPos).showAlertDialog()
  const popup = shown().props as ExhibitPopupProps
  popup.onVisitMuseum('1')
  // Not awaited: no view begins the loading page here, so the way stops at '/museumLoader', where
  // the events are already queued.
  void answerYes()
  await vi.waitFor(() => expect(openPages().at(-1)).toBe('/museumLoader'))
  const told = await queuedEvents()
  expect(told.map(event => [event.action, event.museumId, event.tour, event.exhibitId].join())).toEqual(
    events,
  )
})

test('an invitation stays until the visitor is let in, and makes room for the museum', async () => {
  await arrive({ open: cityTour })
  for (const museumId of ['99', '1']) void showVisitMuseumDialog({ museumId })
  // Home with both invitations above it, the one for the unknown museum 99 below the other.
  await vi.waitFor(() => expect(stack.entries).toHaveLength(3))
  const [, toNowhere, toMuseum] = stack.entries
  const questionOf = propsOf<Question>
  expect(questionOf(toMuseum).text?.()).toBe(S.tapMuseum)
  expect(await questionOf(toNowhere).onYes?.(toNowhere)).toBe(false)
  expect(toNowhere.isOpen).toBe(true)

  // Settles only when loading is over, and the test itself has to begin that, so awaiting it here
  // would never end.
  const yes = questionOf(toMuseum).onYes?.(toMuseum)
  // The invitation closes before loading begins, which leaves the loading page on top for the next
  // step.
  await vi.waitFor(() => expect(toMuseum.isOpen).toBe(false))
  load(stack.top!)
  expect(await yes).toBe(true)
  expect(openPages().at(-1)).toBe('/bottomNav')
})
