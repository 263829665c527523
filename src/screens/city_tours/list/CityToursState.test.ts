/*
 * Tests the state of the city-tours home together with its catalogue, on a fresh app whose server
 * replies can be replaced per path. Most tests arrange a reply or a fault, open the home through
 * openHome, and then read the names or the listing that a visitor would see. They cover the order
 * and language of tours, the age category, a missing position, quick choices and lost connections.
 */
import { expect, test, vi } from 'vitest'
import { Faults } from '../../../../server/Faults'
import { LangPicker } from '../../../config'
import { stack } from '../../../navigation/stack'
import { HttpRequests } from '../../../services/HttpRequests'
import { options } from '../../../storage/options'
import { freshApp, type Phone, storeValues } from '../../../testing/freshApp'
import { server } from '../../../testing/server'
import { rowsOf } from '../../../testing/testDatabase'
import { CityToursState } from './CityToursState'

/**
 * Replaced by openHome for each test, so that a test can change the position, permission or
 * connection of the phone it runs on.
 */
let phone: Phone

const nearbyPath = 'tour/getAllToursByUserLoacation/'
const cityPath = 'tourDescriptions/getAllTourDescriptionsOfCityToursByCityAndCountry/'

/**
 * Replaces the server's reply for a path, where * stands for the rest of it. With waitMs the reply
 * comes late.
 */
const answer = (path: string, reply: unknown, waitMs?: number) =>
  server.state.faults.add({ path, body: JSON.stringify(reply), waitMs })

const text = (tourId: number, name: string, language = 'fr', agecategoryId = 3) => ({
  tourId,
  name,
  language,
  agecategoryId,
  author: 'A. Walker',
  description: `${name} for ${agecategoryId}`,
})
/**
 * One entry of the nearby reply: a distance and the descriptions of a tour. The distance is
 * untyped, so that tests can send text as well as numbers.
 */
const near = (TourDistance: unknown, ...TourDescriptions: object[]) => ({ TourDistance, TourDescriptions })

/** The home of a French-speaking high-school guest. */
async function openHome(arrange: () => unknown = () => {}) {
  server.state.reset()
  phone = await freshApp()
  LangPicker.switchLanguage('fr')
  await HttpRequests.login('guest', '12345')
  await storeValues(phone, { staticAgecategoryid: '2' })
  // Arranged after the login and before the state exists, so that the first load already meets the
  // replies and faults.
  await arrange()
  const state = new CityToursState(stack.reset('home'))
  await state.initState()
  return state
}

const names = (state: CityToursState) => state.searchResults.map(({ name }) => name)

test("nearby tours stand nearest first, each once: in the visitor's language, else in English, else in any", async () => {
  const state = await openHome(() =>
    answer(`${nearbyPath}*`, [
      near('far', text(4, 'Nowhere')),
      near(12.5, text(1, 'Hafen', 'de'), text(1, 'Harbour', 'en'), text(1, 'Port')),
      near(3, text(2, 'Burg', 'de'), text(2, 'Castello', 'it')),
      near('7.25', text(3, 'Mura', 'it'), text(3, 'Walls', 'en')),
      { TourDistance: 1 },
    ]),
  )
  // The distances 3, '7.25' and 12.5 sort as numbers, and 'far' goes last. Tour 1 has a French
  // text, tour 3 falls back to English, and tour 2, with neither, shows its German one. The entry
  // without descriptions adds no tour.
  expect(names(state)).toEqual(['Burg', 'Walls', 'Port', 'Nowhere'])
  state.onItemChanged('WAL')
  expect(names(state)).toEqual(['Walls'])
})

test("a tour's info is its text for the nearest age category, and a favourite keeps it", async () => {
  const state = await openHome(() =>
    answer(`${nearbyPath}*`, [
      near(1, text(1, 'Port', 'fr', 1), text(1, 'Port', 'fr', 3), text(1, 'Hafen', 'de', 2)),
    ]),
  )
  const [tour] = state.tourList
  // Of the two French texts, for 1 and 3, the one for 3 is chosen. The German text doesn't count,
  // because the tour is listed in French.
  expect(state.correctDescriptionOfCityTour(tour)).toBe('Port for 3')
  await state.changeFavourite(tour, true)
  expect(await rowsOf('FavoritesTours', 'author, description')).toEqual([
    { author: 'A. Walker', description: 'Port for 3' },
  ])
})

test('a position that fails counts as none', async () => {
  const state = await openHome(() => {
    phone.position = undefined
  })
  // The request is still made, with zeros for the coordinates, while the catalogue keeps null as
  // its position.
  expect(server.state.requests.map(({ path }) => path)).toContain(`${nearbyPath}0.0/0.0`)
  expect(state.catalogue).toMatchObject({ listing: [], position: null })
})

test('a visitor who comes back from switching the location on gets the nearby tours', async () => {
  const state = await openHome(() => {
    phone.locationPermission = 'denied'
  })
  expect(names(state)).toEqual([])
  // Arranged before the app resumes, because resuming is what sends the new request.
  answer(`${nearbyPath}*`, [near(1, text(7, 'Near'))])
  phone.locationPermission = 'granted'
  phone.become('resumed')
  await vi.waitFor(() => expect(names(state)).toEqual(['Near']))
})

test('a visitor without an age category is asked for one while the tours load', async () => {
  await openHome(() => answer(`${nearbyPath}*`, [near(1, text(7, 'Near'))]))
  // openHome has stored a category, so it is taken away again and a second state is started on a
  // new home.
  await options.set({ ageCategory: null })
  const home = stack.reset('home')
  const state = new CityToursState(home)
  // Not awaited yet: initState ends only after the age dialog has closed, which the test does
  // itself further down.
  const started = state.initState()
  await vi.waitFor(() => expect(names(state)).toEqual(['Near']))
  expect(stack.top).not.toBe(home)
  stack.top!.close('1')
  await started
})

test('countries stand once each, capitalised and in order', async () => {
  const countries = ['italy', 'Italy', 'Greece', '', null, { en: 'Spain' }].map(country => ({ country }))
  const state = await openHome(() => answer('tour/getAllCityToursCountries', countries))
  // The two spellings of Italy become one, and the empty, null and object values are left out.
  expect(state.countries).toEqual(['Greece', 'Italy'])
})

test('of two quick choices the last one wins', async () => {
  const state = await openHome()
  const { catalogue } = state
  await catalogue.changeDataByCountry('Quenland')
  expect(state.cities).toEqual(['Port'])
  answer(`${cityPath}Slow/*`, [text(8, 'Slow')], 100)
  answer(`${cityPath}Quick/*`, [text(9, 'Quick')])
  // Slow is choice 2 and Quick is choice 3, after the country's own choice 1. The reply for Slow
  // arrives 100 ms late, finds 3 as the last choice and is dropped.
  await Promise.all([catalogue.changeDataByCity('Slow'), catalogue.changeDataByCity('Quick')])
  expect(names(state)).toEqual(['Quick'])
})

test('after a choice without a connection the nearby tours come back, and a later choice shows its own', async () => {
  const state = await openHome(() => answer(`${nearbyPath}*`, [near(1, text(7, 'Near'))]))
  const { catalogue } = state
  phone.connectivity = 'none'
  await catalogue.changeDataByCountry('Quenland')
  expect(catalogue.listing).toBe('offline')
  // The nearby listing is kept apart from that of a country, so it comes back even without a
  // connection.
  await catalogue.changeDataByCountry(null)
  expect(names(state)).toEqual(['Near'])
  phone.connectivity = 'wifi'
  await catalogue.changeDataByCountry('Quenland')
  expect(state.tourList.map(({ tourId }) => tourId)).toEqual(['2'])
})

test.each<[string, () => unknown, string]>([
  ['no connection', () => phone.connect('none'), 'offline'],
  ['a refusal', () => server.state.faults.add({ path: 'tour/*', status: 500 }), 'error'],
  ['a reply that is no list', () => answer('tour/*', {}), 'error'],
])('a first load with %s ends, and is made again when a connection comes', async (_, arrange, ending) => {
  const state = await openHome(arrange)
  expect(state.catalogue.listing).toBe(ending)
  // Takes the fault away, so that the repeated requests get the server's ordinary replies.
  server.state.faults = new Faults()
  phone.connect('wifi')
  // Nothing here can be awaited, as the reload is started by the connection event. Both the failed
  // listing and the missing countries have to be fetched again.
  await vi.waitFor(() => expect(state.catalogue).toMatchObject({ listing: [], countries: ['Quenland'] }))
})
