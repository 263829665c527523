import type { Values } from './contentRows.ts'

/** The ratings that visitors have given since the start, one of each visitor for each museum or tour. */
export class Ratings {
  #given = new Map<number, Map<number, number>>()

  rate(userId: number, id: number, rating: number) {
    const ratings = this.#given.get(id) ?? new Map<number, number>()
    this.#given.set(id, ratings.set(userId, rating))
  }

  of(userId: number, id: number) {
    return this.#given.get(id)?.get(userId)
  }

  /** The sample content's average and count, with the visitors' ratings added. */
  summary({ id, rating, countOfRatings }: Values) {
    const ratings = [...(this.#given.get(id)?.values() ?? [])]
    if (ratings.length === 0) return { rating, countOfRatings }
    const count = Number(countOfRatings)
    const sum = ratings.reduce((total, one) => total + one, Number(rating) * count)
    return { rating: sum / (count + ratings.length), countOfRatings: count + ratings.length }
  }
}
