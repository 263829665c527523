/**
 * A text as searches compare it: in small letters, with the Greek final sigma as the ordinary one, and without the blank
 * that phone keyboards add to a word. Accents stay.
 */
export const searchForm = (text: string) => text.trim().toLowerCase().replaceAll('ς', 'σ')
