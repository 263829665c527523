/*
 * Builds the server from one state, one media source and the routes under `/api`, `/control` and
 * `/tiles`. An `/api` request first gets the state and the media, then passes `loggedAndFaulty`,
 * which may answer or drop it and records it, then `signedIn` where the route lists it, and last
 * its handler. The handlers read path parameters by name, so the names in the paths must match
 * what they ask for. `signedIn` also compares `:userId` and `:clientId` with the account.
 */
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response'
import { Hono } from 'hono'
import { createMiddleware } from 'hono/factory'
import { changePassword, deleteAccount, login, register, sendPasswordLink } from './answers/accounts.ts'
import {
  ages,
  allLanguages,
  firstMuseumPhotos,
  museumAges,
  museumLanguages,
  museums,
  museumTexts,
} from './answers/catalogue.ts'
import {
  cityTourCities,
  cityTourCountries,
  cityToursOfCity,
  nearbyCityTours,
  openTourDescriptions,
  privateCityTours,
  publicTourDescriptions,
  subTours,
} from './answers/cityTours.ts'
import { beacons, cityTour, museumChanges } from './answers/content.ts'
import { type Environment, signedIn } from './answers/context.ts'
import { exhibitByCode, exhibitById } from './answers/exhibitCodes.ts'
import { picture, recording } from './answers/files.ts'
import { nearbyExhibits } from './answers/nearbyExhibits.ts'
import { feedback, ownMuseumRating, ownTourRating, rateMuseum, rateTour } from './answers/opinions.ts'
import { ContentServerState } from './ContentServerState.ts'
import type { SampleLibrary } from './contentRows.ts'
import { controlRoutes } from './control.ts'
import { createMedia, type MediaSource } from './media.ts'
import { tileRoutes } from './tiles.ts'

export interface ContentServerOptions {
  content: SampleLibrary
  media: MediaSource
  /** The password of the account that all visitors without an own one share. */
  guestPassword?: string
}

/**
 * The museums' content server, as far as the app knows it. Whoever reaches it can change it, through `/control/`.
 */
export function createContentServer(options: ContentServerOptions) {
  // Created once for each server and not for each request, so accounts, ratings and feedback last
  // from one request to the next.
  const state = new ContentServerState({
    content: options.content,
    guestPassword: options.guestPassword ?? '12345',
  })
  const media = createMedia(options.media)

  // Hono runs matching handlers in the order in which they are added. The state must be set before
  // `loggedAndFaulty` reads it, and both must come before the routes. The sized pictures must
  // stand before the plain pattern, which matches their names too: 'images/full/480p_gate.jpg'
  // needs a login, 'images/full/gate.jpg' does not. The catch-all has to stay last.
  const api = new Hono<Environment>()
    .use(async (c, next) => {
      c.set('state', state)
      c.set('media', media)
      await next()
    })
    .use(loggedAndFaulty)

    .get('user/checkconnectivity', c => c.text('ok'))
    .post('user/login', login)
    .post('user/create', register)
    .get('user/findAndSendEmailToUser/:email', sendPasswordLink)
    .put('user/changePasswordFromMobile/:userId', signedIn, changePassword)
    .delete('user/delete/:userId', signedIn, deleteAccount)

    .get('language/getAll', allLanguages)
    .get('ageCategoriesTranslations/getAllAges', ages)
    .get('museum/getAll', museums)
    .get('museumDescription/getAllMuseumDescriptions', museumTexts)
    .get('museumPhotos/getFirstMuseumPhoto', firstMuseumPhotos)
    .get('museumLanguages/getAll', museumLanguages)
    .get('museumAgeCategories/getAllMuseumAges', museumAges)

    .get('museum/getAllPrivateMuseumsAndPublicWithPrivateTours/:clientId', signedIn, museums)
    .get('museumDescription/getAllMuseumDescriptionsForPrivateMuseums/:clientId', signedIn, museumTexts)
    .get('museumPhotos/getFirstMuseumPhotoForPrivateMuseums/:clientId', signedIn, firstMuseumPhotos)
    .get('museumLanguages/getAllForPrivateMuseums/:clientId', signedIn, museumLanguages)
    .get('museumAgeCategories/getAllMuseumAgesForPrivateMuseums/:clientId', signedIn, museumAges)

    .get('tour/getAllCityToursCountries', signedIn, cityTourCountries)
    .get('tour/getAllCitiesOfToursByCountry/:country', signedIn, cityTourCities)
    .get('tour/getAllToursByUserLoacation/:latitude/:longitude', signedIn, nearbyCityTours)
    .get('tour/getAllPrivateToursOfCityTours/:clientId', signedIn, privateCityTours)
    .get('tour/getAllChildToursByParentIdForMobile/:museum/:tour/:language/:age/:access', signedIn, subTours)
    .get(
      'tourDescriptions/getAllTourDescriptionsOfCityToursByCityAndCountry/:city/:country',
      signedIn,
      cityToursOfCity,
    )
    .get('tourDescriptions/getAllByTourId/:tour', signedIn, publicTourDescriptions)
    .get('tourDescriptions/getAllByTourIdForPublicAndPrivate/:tour', signedIn, openTourDescriptions)

    .get('checkDates/checkDates/:since/:museum/:language/:age', signedIn, museumChanges)
    .get(
      'checkDates/checkDatesForPrivateContent/:since/:museum/:language/:age/:clientId',
      signedIn,
      museumChanges,
    )
    .get('checkDates/checkSyncForCityTours/:tour/:language/:age', signedIn, cityTour)
    .get('beacons/getAllEnabledBeaconsByMuseumId/:museum', signedIn, beacons)

    .get('exhibit/getDescriptionsImagesAndAudios/:code/:language/:age', signedIn, exhibitById)
    .get(
      'exhibit/getDescriptionsImagesAndAudiosByQrCustom/:code/:language/:age',
      signedIn,
      exhibitByCode('qrCustom'),
    )
    .get('exhibit/getDescriptionsImagesAndAudiosByNFC/:code/:language/:age', signedIn, exhibitByCode('nfc'))
    .get(
      'exhibit/getAllExhibitsByUserLoacation/:language/:age/:latitude/:longitude',
      signedIn,
      nearbyExhibits,
    )

    .get('images/full/:file{480p_.+}', signedIn, picture)
    .get('images/full/:file{thumbnail_.+}', signedIn, picture)
    .get('images/full/:file', picture)
    .get('images/:file', signedIn, recording)
    .get('audios/full/:file', signedIn, recording)

    .post('museumRatings/create', signedIn, rateMuseum)
    .get('museumRatings/getRatingOfUser/:userId/:museum', signedIn, ownMuseumRating)
    .post('tourRatings/create', signedIn, rateTour)
    .get('tourRatings/getRatingOfUser/:userId/:tour', signedIn, ownTourRating)
    .post('ratingapp/create', signedIn, feedback)
    .post('reports/create', signedIn, feedback)
    .post('bugsreport/create', signedIn, feedback)

    .all('*', c => c.notFound())

  // `controlRoutes` gets the same state object as the API, so what it changes there shows in later
  // API requests. `loggedAndFaulty` belongs to `api` alone, so requests to `/control` and `/tiles`
  // meet no faults and are not recorded by it.
  const app = new Hono<Environment>()
    .route('/api', api)
    .route('/control', controlRoutes(state))
    .route('/tiles', tileRoutes)
  // A 404 has no body: the app would take a text reply to mean that the museum has become private.
  app.notFound(c => c.body(null, 404))
  // The state is returned too, so that the caller can share it, for example with a
  // `BrokerConnection`.
  return { app, state }
}

/**
 * Asks `faults` what is to happen to a path: 'drop' cuts the connection, a response replaces the
 * route's own, and nothing lets the request through. The entry in `requests` is made once the
 * outcome is known, so the list follows the order of the replies and not that of arrival.
 */
const loggedAndFaulty = createMiddleware<Environment>(async (c, next) => {
  const { faults, requests } = c.var.state
  const { method } = c.req
  // '/api/museum/getAll' becomes 'museum/getAll', the form in which faults are looked up and
  // requests are recorded.
  const path = c.req.path.replace('/api/', '')
  const fault = await faults.meet(path)
  if (fault === 'drop') {
    // Status 0 stands for a request that got no reply.
    requests.push({ method, path, status: 0 })
    // `outgoing` comes from the Node server, so a drop needs a real connection and cannot be tried
    // with `app.request`.
    c.env.outgoing.destroy()
    // Tells the Node adapter to write no response of its own to the destroyed connection.
    return RESPONSE_ALREADY_SENT
  }
  // Without `next()` the route is not reached, so a rating that meets a fault is not stored.
  if (fault) c.res = fault
  else await next()
  // By now `c.res` holds the final reply, so refusals by `signedIn` are recorded as well.
  requests.push({ method, path, status: c.res.status })
})
