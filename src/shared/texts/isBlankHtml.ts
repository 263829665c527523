/** Whether a text from the server shows nothing. Editors save an emptied field as an empty paragraph. */
export const isBlankHtml = (html: string | null) => /^(\s|&nbsp;|<\/?p>|<br ?\/?>)*$/.test(html ?? '')
