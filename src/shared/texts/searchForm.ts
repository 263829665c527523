/** A text as searches compare it: in small letters, with the Greek final sigma as the ordinary one. Accents stay. */
export const searchForm = (text: string) => text.toLowerCase().replaceAll('ς', 'σ')
