/*
 * Takes ratings of museums and tours, reads back an account's own ones and collects feedback. Both
 * kinds of rating go through `rate`, which needs the id of an existing row and stores the number
 * under the account's user id.
 */
import type { Ratings } from '../Ratings.ts'
import type { Request } from './context.ts'

export async function rateMuseum(c: Request) {
  const { museumId } = await c.req.parseBody()
  const museum = c.var.state.content.row('Museums', Number(museumId))
  return rate(c, c.var.state.museumRatings, museum?.values.id)
}

export async function rateTour(c: Request) {
  const { tourId } = await c.req.parseBody()
  const tour = c.var.state.content.row('Tours', Number(tourId))
  return rate(c, c.var.state.tourRatings, tour?.values.id)
}

async function rate(c: Request, ratings: Ratings, id?: number) {
  if (id === undefined) return c.notFound()
  const { rating: text } = await c.req.parseBody()
  const rating = Number(text)
  // `text` is tested as well, because `Number('')` is 0 and would pass as a rating. The text '0'
  // is truthy and stays valid, while 'abc' gives NaN and fails the comparison.
  if (!text || !(rating >= 0 && rating <= 5)) return c.json({ message: 'A rating goes from 0 to 5' }, 400)
  ratings.rate(c.var.account.userId, id, rating)
  return c.json({ rating }, 201)
}

export function ownMuseumRating(c: Request) {
  const rating = c.var.state.museumRatings.of(c.var.account.userId, Number(c.req.param('museum')))
  return c.json(rating === undefined ? [] : [{ rating }])
}

/** Answers one object, where a museum's rating comes as a list. */
export function ownTourRating(c: Request) {
  const rating = c.var.state.tourRatings.of(c.var.account.userId, Number(c.req.param('tour')))
  // JSON leaves out undefined, so without a rating the reply is `{}`.
  return c.json({ rating })
}

/** Stores the feedback in the server's state, where tests can read it. */
export async function feedback(c: Request) {
  c.var.state.feedback.push({ path: c.req.path.replace('/api/', ''), fields: await c.req.parseBody() })
  return c.json({}, 201)
}
