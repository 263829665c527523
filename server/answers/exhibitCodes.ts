/*
 * Finds an exhibit by its id or one of its codes and answers with what belongs to it.
 * `findExhibit` searches only what `visibleExhibits` lets through for the account, so the routes
 * need `signedIn`. `replyFor` then has `exhibitReply` gather the texts, audios, photos and tours
 * for the language and age in the path. The search for nearby exhibits builds its replies with the
 * same two exported functions.
 */
import type { Age } from '../content/types.ts'
import { cityTourMuseumId, type Table, type Values } from '../contentRows.ts'
import type { PublishedContent, PublishedRow } from '../PublishedContent.ts'
import type { Request } from './context.ts'

/**
 * Keep the same keys here as in the result of `exhibitReply`, so that a client can read both
 * alike.
 */
const noExhibit = { Exhibits: [], EDescriptions: [], EPhotos: [], EAudios: [], tourId: [], museumId: [] }

/** An unknown id is answered with empty lists. */
export function exhibitById(c: Request) {
  const exhibit = findExhibit(c, 'id')
  return c.json(exhibit ? replyFor(c, exhibit) : noExhibit)
}

/** An unknown code is refused, which tells the app to try a typed one as a number. */
export const exhibitByCode = (column: 'qrCustom' | 'nfc') => (c: Request) => {
  const exhibit = findExhibit(c, column)
  return exhibit ? c.json(replyFor(c, exhibit)) : c.notFound()
}

/** Private exhibits exist only for accounts for private use. */
export function visibleExhibits(c: Request) {
  const seesPrivate = c.var.account.mobileAccess === 'Private'
  return c.var.state.content
    .all('Exhibits')
    .filter(({ deletedAt, isPrivate }) => !deletedAt && (seesPrivate || !isPrivate))
}

/**
 * Codes in the path are text, so values are compared as text: id 12 is found by '12' but not by
 * '012'. A null or missing value becomes undefined, which no code in the path equals.
 */
const findExhibit = (c: Request, column: string) =>
  visibleExhibits(c).find(({ values }) => values[column]?.toString() === c.req.param('code'))

export const replyFor = (c: Request, exhibit: PublishedRow) =>
  exhibitReply(c.var.state.content, exhibit, c.req.param('language')!, Number(c.req.param('age')) as Age)

/** All that the app shows of an exhibit that it has not downloaded. */
function exhibitReply(content: PublishedContent, exhibit: PublishedRow, language: string, age: Age) {
  // The epoch as the moment asks for the whole content and not just for recent changes. `rowsWith`
  // then drops deleted rows.
  const lists = content.changes(exhibit.museumId, new Date(0), language, age)
  const rowsWith = (table: Table, column: string, value: Values[string]) =>
    lists[table].filter(row => !row.deletedAt && row.values[column] === value).map(row => row.values)
  const { id } = exhibit.values
  const { museums, cityTours } = content.library
  const museum = museums.find(museum => museum.id === exhibit.museumId)
  // An exhibit of a city tour lies under the museum id derived from the tour, so no museum has to
  // match.
  const cityTour = cityTours.find(tour => cityTourMuseumId(tour.id) === exhibit.museumId)
  const author = (museum ?? cityTour)?.author ?? null

  return {
    Exhibits: [exhibit.values],
    EDescriptions: rowsWith('EDescriptions', 'exhibitId', id).map(text => ({ ...text, author })),
    EAudios: rowsWith('EAudios', 'exhibitId', id),
    EPhotos: rowsWith('EPhotos', 'exhibitId', id).map(photo => ({
      ...photo,
      caption: rowsWith('EPCaptions', 'exhibitPhotoId', photo.id)[0]?.caption ?? null,
    })),
    tourId: (cityTour ? rowsWith('TourExhibits', 'exhibitsId', id) : []).map(({ toursId }) => ({
      toursId,
      museumId: exhibit.museumId,
      name: rowsWith('TDescriptions', 'tourId', toursId)[0]?.name ?? null,
      exhibitsAmount: rowsWith('TourExhibits', 'toursId', toursId).length,
      estimatedtime: rowsWith('Tours', 'id', toursId)[0]?.estimatedtime ?? null,
    })),
    museumId: [
      { id: exhibit.museumId, name: museum ? content.row('Museums', museum.id)!.values.name : 'City Tours' },
    ],
  }
}
