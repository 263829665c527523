/** Paragraphs of a description as HTML. */
export function p(...paragraphs: string[]) {
  return paragraphs.map(text => `<p>${unbroken(text)}</p>`).join('')
}

/** French puts a space before some signs; none of them may begin a line. */
function unbroken(text: string) {
  return text.replace(/ (?=[;:!?»])/g, '\u00a0').replaceAll('« ', '«\u00a0')
}
