/*
 * Edits a SampleLibrary in place, by looking up a museum or an exhibit by its id and then changing
 * or removing it. controlRoutes picks a change by its name in the URL, and tests also call the
 * changes directly, both inside changeContent. An unknown id throws before anything is altered.
 */
import type { SampleContent, SampleMuseum } from './content/types.ts'
import type { SampleLibrary } from './contentRows.ts'

/** What an editor may do between two visits, each applied to a copy of the content. */
export const contentChanges = {
  /** The new name stands in every language. */
  renameExhibit(library: SampleLibrary, { exhibit, name }: { exhibit: number; name: string }) {
    const { name: names } = exhibitOf(library, exhibit).exhibit
    // Only languages that the exhibit already has are overwritten, so it gains no rows in a
    // further one.
    for (const language of Object.keys(names) as (keyof typeof names)[]) names[language] = name
  },

  // Tours keep the deleted id in their lists; tourRows skips an id that has no exhibit.
  deleteExhibit(library: SampleLibrary, { exhibit }: { exhibit: number }) {
    const { content } = exhibitOf(library, exhibit)
    content.exhibits = content.exhibits.filter(({ id }) => id !== exhibit)
  },

  makeMuseumPrivate(library: SampleLibrary, { museum }: { museum: number }) {
    museumOf(library, museum).isPrivate = true
  },

  deleteMuseum(library: SampleLibrary, { museum }: { museum: number }) {
    library.museums.splice(library.museums.indexOf(museumOf(library, museum)), 1)
  },
}

function exhibitOf({ museums, cityTours }: SampleLibrary, id: number) {
  for (const { content } of [...museums, ...cityTours] as { content?: SampleContent }[]) {
    const exhibit = content?.exhibits.find(exhibit => exhibit.id === id)
    // A museum may lack `content`, and the search then goes on to the next one.
    if (content && exhibit) return { exhibit, content }
  }
  throw new Error(`There is no exhibit ${id}`)
}

function museumOf({ museums }: SampleLibrary, id: number): SampleMuseum {
  const museum = museums.find(museum => museum.id === id)
  if (!museum) throw new Error(`There is no museum ${id}`)
  return museum
}
