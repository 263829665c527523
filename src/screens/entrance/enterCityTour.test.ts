/*
 * Takes a visitor from the tap on a city tour to the opened tour or to the reason for refusal.
 * arrive has to come first in a test: it sets up server, phone, language and stack, and assigns
 * the phone that the helpers read. The host pushes the loading page and begins its state, because
 * enterCityTour ends only when that page closes. What came of it is then read from the stack, the
 * phone's store, the database rows and the current toast. Refusals before the loading page leave
 * 'home' on the stack, later ones '/dwidget2'.
 */
import type { ReactElement } from 'react'
import { expect, test, vi } from 'vitest'
import type { Age } from '../../../server/content/types'
import type { Fault } from '../../../server/Faults'
import { LangPicker } from '../../config'
import { write } from '../../local_database/database'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { deleteAllCityTourData } from '../../services/content/deleteCityTourData'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import { type Question, QuestionDialogState } from '../../shared/dialogs/QuestionDialog'
import { freshApp, type Phone, storeValues } from '../../testing/freshApp'
import { openPages } from '../../testing/openPages'
import { topProps } from '../../testing/propsOf'
import { server } from '../../testing/server'
import { put, rowsOf } from '../../testing/testDatabase'
import { type CityTourLoaderProps, CityTourLoaderState } from './CityTourLoaderState'
import { enterCityTour } from './enterCityTour'
import { entering } from './entering'
import { type LanguageStepProps, LanguageStepState } from './LanguageStepState'
import type { EntryHost } from './openMuseum'
import { showVisitCityTourDialog } from './showVisitCityTourDialog'

/**
 * Each arrive replaces it, so helpers and table rows read it inside functions, when they are
 * called.
 */
let phone: Phone

/** A guest in a home, with nothing open. The test content's city tour is in English. */
async function arrive({ language = 'en', age = '3', tourAges = [3] as Age[] } = {}) {
  server.state.reset()
  server.state.changeContent(({ cityTours }) => {
    cityTours[0].ages = tourAges
  })
  phone = await freshApp()
  LangPicker.switchLanguage(language)
  await HttpRequests.login('guest', '12345')
  // staticAgecategoryid is the visitor's own category, which options.ageCategory answers; the
  // category chosen for the tour is stored apart, under agecategoryid.
  await storeValues(phone, { museum: '', museumName: '', tour: '', staticAgecategoryid: age })
  stack.reset('home')
}

/**
 * Both amounts are null, so a value that the opened page shows for them can't come from the offer.
 */
const walk = { tourId: '2', museumId: '1000002', name: 'Walk', exhibitsAmount: null, estimatedtime: null }
/**
 * Asked for before the loading page opens, whereas contentPath is asked for by that page. Which of
 * the two fails decides the page that the visitor ends on.
 */
const descriptionsPath = 'tourDescriptions/getAllByTourId/*'
const contentPath = 'checkDates/checkSyncForCityTours/*'

/** Does what the loading page's view does: makes its state, and has it begin. */
const host: EntryHost = {
  open(page) {
    const loader = stack.push(page)
    // Not awaited, as open has to hand back the entry at once for enterCityTour to wait on its
    // closing.
    void new CityTourLoaderState(loader, (page as ReactElement<CityTourLoaderProps>).props).initState()
    return loader
  },
}

/**
 * join writes a missing value as an empty one, so a key that was never stored and one that was
 * emptied look alike.
 */
const stored = (...keys: string[]) => keys.map(key => phone.store.get(key)).join()
const openTour = () => stored('tour', 'museum', 'museumName')

async function expectNothingOpen() {
  expect(openTour()).toBe(',,')
  expect(await rowsOf('TDescriptions')).toEqual([])
  expect(await rowsOf('SyncedMuseums')).toEqual([])
  // Were the way still marked as running, the next tap would do nothing.
  expect(entering.isRunning).toBe(false)
}

test('the tour is stored, registered and opened above its host, once for two quick taps', async () => {
  await arrive()
  // The second call starts before the first has got anywhere, and is answered false without
  // waiting for it.
  expect(await Promise.all([enterCityTour(host, walk), enterCityTour(host, walk)])).toEqual([true, false])
  expect(openPages()).toEqual(['home', '/cityTour'])
  expect(openTour()).toBe('2,1000002,CityTour-Walk')
  expect(stored('language', 'agecategoryid', 'author')).toBe('en,3,A. Walker')
  expect(topProps()).toMatchObject({
    tourId: '2',
    path: 'harbour.jpg',
    exhibitsAmount: '2',
    contributors: 'A. Walker',
  })
  expect(await rowsOf('SyncedMuseums', 'museumId, name, isCityTour, lastSync')).toEqual([
    { museumId: 1000002, name: 'Walk', isCityTour: 'cityTour', lastSync: null },
  ])
  expect(await rowsOf('EDescriptions', 'name')).toEqual([{ name: 'Well' }, { name: 'Gate' }])
  expect(toasts.current).toBeFalsy()
})

test('a tour without a number to store its content under is refused, and nothing is stored', async () => {
  await arrive()
  // The text 'null' is no content id, so the refusal comes before the descriptions are asked for.
  expect(await enterCityTour(host, { ...walk, museumId: 'null' })).toBe(false)
  expect(toasts.current?.text).toBe(S.failedtoloadTour)
  await expectNothingOpen()
})

test('a row that is on the device already stays as it is', async () => {
  await arrive()
  // The tour's first stop has the id 21 too. The stored row wins, so its name stays and only
  // 'Gate' is added.
  await put('Exhibits', { id: 21, name: 'Of a museum', museumId: 1 })
  await enterCityTour(host, walk)
  expect(await rowsOf('Exhibits', 'name')).toEqual([{ name: 'Of a museum' }, { name: 'Gate' }])
})

test("all rows of the tour go, and none of a museum that has the tour's id and is stored during the tour", async () => {
  await arrive()
  await enterCityTour(host, walk)
  // A stop leads into the museum, whose first tour text has the lowest id that the server gives.
  await put('SyncedMuseums', { museumId: 2, isCityTour: null })
  // The museum now open has the number 2, which is also the tour's tourId. The text stored next
  // names no museum, and is expected under this one.
  await storeValues(phone, { museum: '2', museumName: 'Harbour', tour: '' })
  await SQLiteProvider.db.applyChanges('TDescriptions', [{ id: 1, tourId: 5, language: 'en' }])

  // Deletes by the tour's museumId, 1000002. Going by the tour's own id, 2, would take the
  // museum's rows along.
  await deleteAllCityTourData(Number(walk.museumId))
  for (const table of ['TourExhibits', 'TourAudios', 'Exhibits', 'EDescriptions'])
    expect(await rowsOf(table)).toEqual([])
  for (const table of ['TDescriptions', 'SyncedMuseums'])
    expect(await rowsOf(table, 'museumId')).toEqual([{ museumId: 2 }])
})

test('a visitor whose age category is missing gets the nearest one, and is told', async () => {
  await arrive({ age: '3', tourAges: [1, 2] })
  await enterCityTour(host, walk)
  // Category 3 isn't among the offered 1 and 2, so pickAgeCategory settles on 2, the nearer one.
  expect(stored('agecategoryid')).toBe('2')
  expect(toasts.current?.text).toBe(S.noSupportCityTourForThisAge + S.high_school)
})

async function languageStep() {
  // The dialog comes only after the descriptions have arrived, so it can't be expected right after
  // the call.
  await vi.waitFor(() => expect(stack.top?.kind).toBe('dialog'))
  return new LanguageStepState(stack.top!, topProps<LanguageStepProps>())
}

test('a visitor whose language is missing may cancel, or chooses one and the dialog goes', async () => {
  await arrive({ language: 'fr' })
  const cancelled = enterCityTour(host, walk)
  ;(await languageStep()).cancel()
  expect(await cancelled).toBe(false)
  await expectNothingOpen()

  // The same tour can be tried again at once, since cancelling has ended the first way.
  const entered = enterCityTour(host, walk)
  const step = await languageStep()
  await step.select('en')
  await step.continue()
  expect(await entered).toBe(true)
  expect(openPages()).toEqual(['home', '/cityTour'])
  expect(stored('tour', 'language')).toBe('2,en')
})

/**
 * Gives back a function, so that the fault is added after arrive has reset the server, not while
 * the table is built.
 */
const fail = (fault: Fault) => () => server.state.faults.add(fault)
const refuseStops = () =>
  write({
    sql: "CREATE TRIGGER diskFull BEFORE INSERT ON Exhibits BEGIN SELECT RAISE(ABORT, 'Disk full'); END",
  })

// The messages are functions as well, so that S is read after the language has been switched. A
// reply of '{}' counts as a failed download, while an empty TourExhibits list is a tour without
// stops.
test.each<[string, () => unknown, () => string, string]>([
  ['no connection', () => phone.connect('none'), () => S.provideWifi, 'home'],
  ['a broken connection', fail({ path: descriptionsPath, drop: true }), () => S.provideWifi, 'home'],
  ['a refusal', fail({ path: descriptionsPath, status: 500 }), () => S.oupsSomethingWentWrong, 'home'],
  ['a withdrawn tour', fail({ path: descriptionsPath, body: '[]' }), () => S.contentnotavailable, 'home'],
  [
    'no age category',
    () => storeValues(phone, { staticAgecategoryid: 'null' }),
    () => S.oupsSomethingWentWrong,
    'home',
  ],
  ['a failed download', fail({ path: contentPath, status: 500 }), () => S.failedtoloadTour, '/dwidget2'],
  ['a reply without lists', fail({ path: contentPath, body: '{}' }), () => S.failedtoloadTour, '/dwidget2'],
  ['a device that refuses rows', refuseStops, () => S.failedtoloadTour, '/dwidget2'],
  ['no stops', fail({ path: contentPath, body: '{"TourExhibits":[]}' }), () => S.nodataCityTour, '/dwidget2'],
])('with %s the visitor is told, and nothing is open or stored', async (_, arrange, message, page) => {
  await arrive()
  await arrange()
  // The answer isn't compared, as it differs between the rows: false where the visitor stays at
  // home, true once the loading page was opened, even if loading failed.
  await enterCityTour(host, walk)
  expect(toasts.current?.text).toBe(message())
  expect(openPages()).toEqual([page])
  await expectNothingOpen()
})

test('the tour opens without a position and without ratings', async () => {
  await arrive()
  phone.locationPermission = 'deniedForever'
  const TourExhibits = [{ id: 1, toursId: 2, exhibitsId: 21, language: 'en', rowindex: 0 }]
  // The empty list of ratings has to give a rating of 0, not the result of dividing by no ratings.
  server.state.faults.add({ path: contentPath, body: JSON.stringify({ TourExhibits, tourRatings: [] }) })
  await enterCityTour(host, walk)
  expect(topProps()).toMatchObject({ position: null, rating: 0, countOfRatings: 0, contributors: null })
})

test('an invitation is refused during another tour, which stays open', async () => {
  await arrive()
  await storeValues(phone, { tour: '7', museum: '900', museumName: 'CityTour-Old town' })
  // Not awaited, since the question has to be answered first, which the next step does.
  void showVisitCityTourDialog(walk)
  await new QuestionDialogState(stack.top!, topProps<Question>()).yes()
  expect(toasts.current?.text).toBe(S.youAreIntoAcitytour)
  expect(openTour()).toBe('7,900,CityTour-Old town')
})
