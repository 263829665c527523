/** A photo's caption, or null: the content has several ways of saying that there is none. */
export const captionOf = (caption: string | null | undefined) =>
  caption && caption !== ' ' && caption !== 'null' ? caption : null
