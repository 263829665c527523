/** "3.7 (12)": a rating with one decimal, and by how many it was given. Empty for an item without a rating. */
export function ratingText(rating: string | number | null, countOfRatings: string | number | null): string {
  const value = Number.parseFloat(String(rating))
  if (Number.isNaN(value) || value === 0) return ''
  const count = String(countOfRatings)
  return count === 'null' ? value.toFixed(1) : `${value.toFixed(1)} (${count})`
}

/** The same for a title bar: what nobody has rated shows noughts, whatever its average says. */
export const ratingSummary = (rating: string | number, countOfRatings: string | number) =>
  (Number(countOfRatings) > 0 && ratingText(rating, countOfRatings)) || '0 (0)'
