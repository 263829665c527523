import type { SampleContent, SampleMuseum } from './content/types.ts'
import type { SampleLibrary } from './contentRows.ts'

/** What an editor may do between two visits, each applied to a copy of the content. */
export const contentChanges = {
  /** The new name stands in every language. */
  renameExhibit(library: SampleLibrary, { exhibit, name }: { exhibit: number; name: string }) {
    const { name: names } = exhibitOf(library, exhibit).exhibit
    for (const language of Object.keys(names) as (keyof typeof names)[]) names[language] = name
  },

  /**
   * A new exhibit beside another one, with that one's text. It has no media but the drawing given: two
   * exhibits of a museum can't share a file.
   */
  addExhibit(
    library: SampleLibrary,
    { beside, id, name, drawing }: { beside: number; id: number; name: string; drawing?: string },
  ) {
    const { exhibit, content } = exhibitOf(library, beside)
    content.exhibits.push({
      ...structuredClone(exhibit),
      id,
      code: String(id),
      photos: drawing ? [{ drawing, caption: {} }] : [],
      audio: undefined,
      qrCustom: undefined,
      nfc: undefined,
    })
    contentChanges.renameExhibit(library, { exhibit: id, name })
  },

  deleteExhibit(library: SampleLibrary, { exhibit }: { exhibit: number }) {
    const { content } = exhibitOf(library, exhibit)
    content.exhibits = content.exhibits.filter(({ id }) => id !== exhibit)
  },

  /** Gives the exhibit's first photo another drawing, and with it another path. */
  changePhoto(library: SampleLibrary, { exhibit, drawing }: { exhibit: number; drawing: string }) {
    const [photo] = exhibitOf(library, exhibit).exhibit.photos
    if (!photo) throw new Error(`Exhibit ${exhibit} has no photo`)
    photo.drawing = drawing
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
    if (content && exhibit) return { exhibit, content }
  }
  throw new Error(`There is no exhibit ${id}`)
}

function museumOf({ museums }: SampleLibrary, id: number): SampleMuseum {
  const museum = museums.find(museum => museum.id === id)
  if (!museum) throw new Error(`There is no museum ${id}`)
  return museum
}
