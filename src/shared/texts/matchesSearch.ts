/**
 * A text as searches compare it: in small letters, with the Greek final sigma as the ordinary one, and without the blank
 * that phone keyboards add to a word. Accents stay, however they are stored.
 */
const searchForm = (text: string) => text.normalize().trim().toLowerCase().replaceAll('ς', 'σ')

/** Whether a search finds what has this name. The empty search finds everything. */
export const matchesSearch = (name: string | null, searchText: string) =>
  searchForm(name ?? '').includes(searchForm(searchText))
