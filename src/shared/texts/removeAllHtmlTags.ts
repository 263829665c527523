/** The beginning of a text that comes as HTML, without any markup, for the share sheet. */
export function removeAllHtmlTags(html: string | null): string {
  const parse = (text: string) => new DOMParser().parseFromString(text, 'text/html')
  const shown = parse(html ?? '').body.textContent
  // Editors paste markup that arrives escaped: the second reading takes that away too.
  const text = parse(shown).documentElement.textContent
  // Half a character would stop the text on its way to another app.
  return text.length > 100 ? `${text.slice(0, 100).replace(/[\uD800-\uDBFF]$/, '')}...` : text
}
