/** Paragraphs of a description as HTML. */
export function p(...paragraphs: string[]) {
  return paragraphs.map(text => `<p>${text}</p>`).join('')
}
