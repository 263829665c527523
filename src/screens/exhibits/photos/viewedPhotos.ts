import { captionOf } from '../../../shared/texts/captionOf'

/** What a page hands over with the photo that was tapped. */
export interface ExhibitShowImage {
  /** File names, in the order in which the page shows them. */
  photos: readonly string[]
  /** One for each photo; the museum's photos have none. */
  captions?: readonly (string | null | undefined)[]
  /** Which photo was tapped. */
  index: number
  name: string
}

export interface PhotosOfExhibit extends ExhibitShowImage {
  /** The exhibit of the page, which the viewer's visit event names. */
  exhibitId: string | number
}

export interface ViewedPhoto {
  name: string
  caption: string | null
}

/** The viewer opens on the tapped photo; the others follow in their order. */
export function viewedPhotos({
  photos,
  captions = [],
  index,
}: Omit<ExhibitShowImage, 'name'>): ViewedPhoto[] {
  const all = photos.map((name, position) => ({ name, caption: captionOf(captions[position]) }))
  return [...all.slice(index, index + 1), ...all.filter((_, position) => position !== index)]
}
