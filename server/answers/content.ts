/*
 * Answers with the rows that the app syncs: the changes in a museum, all of one city tour, and a
 * museum's beacons. The first two take their lists from `content.changes` and pass them through
 * `recordsOf`, which turns rows into records with their dates. Content that the route or the
 * account may not see is answered with 404.
 */
import type { Age } from '../content/types.ts'
import { cityTourMuseumId } from '../contentRows.ts'
import type { PublishedRow } from '../PublishedContent.ts'
import type { Request } from './context.ts'

/** What has changed in a museum since the visitor's last visit, as thirteen lists. */
export function museumChanges(c: Request) {
  const { content } = c.var.state
  const since = momentOf(c.req.param('since')!)
  if (!since) return c.json({ message: 'The moment of the last visit is YYYY-MM-DD hh:mm:ss' }, 400)

  const museum = content.row('Museums', Number(c.req.param('museum')))
  if (!museum) return c.notFound()
  const asksForPrivate = c.req.param('clientId') !== undefined
  // The route must fit the museum: a private one is available only with a `clientId` in the path,
  // a public one only without. This 404 carries a message, while an unknown museum gets the empty
  // body of `notFound`.
  if (museum.deletedAt || museum.isPrivate !== asksForPrivate) {
    return c.json({ message: 'This museum is not available' }, 404)
  }

  const lists = content.changes(museum.museumId, since, c.req.param('language')!, ageOf(c))
  return c.json(recordsOf(c, lists))
}

/** A city tour's rows: always all of them, and none of another tour. */
export function cityTour(c: Request) {
  const { content, tourRatings } = c.var.state
  const id = Number(c.req.param('tour'))
  const owner = content.library.cityTours.find(tour => [tour, ...tour.subTours].some(tour => tour.id === id))
  if (!owner || (owner.isPrivate && c.var.account.mobileAccess !== 'Private')) return c.notFound()

  // Rows lie under the museum id derived from the owner, which a tour shares with its sub-tours.
  // The filters below cut them down to `id`.
  const lists = content.changes(cityTourMuseumId(owner.id), new Date(0), c.req.param('language')!, ageOf(c))
  // The filters build on each other: the stops give the exhibit ids, these choose the photos, and
  // the photos' ids choose the captions. With stops at exhibits 4 and 7, a photo of exhibit 5 is
  // dropped and its captions with it.
  const TourExhibits = lists.TourExhibits.filter(({ values }) => values.toursId === id)
  const stops = new Set(TourExhibits.map(({ values }) => values.exhibitsId))
  const ofStops = (rows: PublishedRow[]) => rows.filter(({ values }) => stops.has(values.exhibitId))
  const EPhotos = ofStops(lists.EPhotos)
  const photos = new Set(EPhotos.map(({ values }) => values.id))
  const tour = content.row('Tours', id)!

  return c.json({
    ...recordsOf(c, {
      TourExhibits,
      Exhibits: lists.Exhibits.filter(({ values }) => stops.has(values.id)),
      EPCaptions: lists.EPCaptions.filter(({ values }) => photos.has(values.exhibitPhotoId as number)),
      EDescriptions: ofStops(lists.EDescriptions),
      EAudios: ofStops(lists.EAudios),
      EPhotos,
      TAudios: lists.TAudios.filter(({ values }) => values.tourId === id),
    }),
    tourRatings: [{ ...tourRatings.summary(tour.values), contributors: owner.author }],
  })
}

export function beacons(c: Request) {
  const { content } = c.var.state
  const museum = content.row('Museums', Number(c.req.param('museum')))
  // The path has no client id here, so the account's access decides about a private museum.
  const isOpen =
    museum && !museum.deletedAt && (!museum.isPrivate || c.var.account.mobileAccess === 'Private')
  if (!isOpen) return c.notFound()
  return c.json(
    content
      .all('Beacons')
      .filter(row => row.museumId === museum.museumId && !row.deletedAt)
      .map(row => row.values),
  )
}

function recordsOf(c: Request, lists: Record<string, PublishedRow[]>) {
  return Object.fromEntries(
    Object.entries(lists).map(([list, rows]) => [
      list,
      rows.map(({ values, createdAt, updatedAt, deletedAt }) => ({
        ...values,
        // Ratings are added when answering, so that a new rating does not count as a change that visitors are asked
        // to download.
        ...(list === 'Tours' && c.var.state.tourRatings.summary(values)),
        createdAt,
        updatedAt,
        deletedAt,
      })),
    ]),
  )
}

const ageOf = (c: Request) => Number(c.req.param('age')) as Age

/** Parses the time of the last sync; "0000-00-00 00:00:00" means never. */
function momentOf(text: string) {
  if (text === '0000-00-00 00:00:00') return new Date(0)
  // With the T and the Z the text is read as UTC, whatever the server's time zone. Text that is no
  // date gives NaN and so undefined, which `museumChanges` answers with 400.
  const moment = new Date(`${text.replace(' ', 'T')}Z`)
  return Number.isNaN(moment.getTime()) ? undefined : moment
}
