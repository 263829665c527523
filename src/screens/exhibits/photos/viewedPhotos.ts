import { captionOf } from '../../../shared/texts/captionOf'

/** What a page hands over with the photo that was tapped. */
export interface ExhibitShowImage {
  /** Which photo was tapped. */
  index: number
  /** What the photos show. */
  name: string
}

export interface PhotosOfExhibit extends ExhibitShowImage {
  /** File names, in the order in which the page shows them. */
  photos: readonly string[]
  /** One for each photo. */
  captions: readonly (string | null)[]
  /** The exhibit of the page, which the viewer's visit event names. */
  exhibitId: string | number
}

export interface ViewedPhoto {
  name: string
  caption: string | null
}

/** The viewer opens on the tapped photo; the others follow in their order. The museum's photos have no captions. */
export function viewedPhotos(
  photos: readonly string[],
  index: number,
  captions: PhotosOfExhibit['captions'] = [],
): ViewedPhoto[] {
  const all = photos.map((name, position) => ({ name, caption: captionOf(captions[position]) }))
  return [...all.slice(index, index + 1), ...all.filter((_, position) => position !== index)]
}
