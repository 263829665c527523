/*
 * Holds an exhibit's photos for the viewer and reports that one was opened. The list is complete
 * after the constructor, so the viewer has no loading to wait for.
 */
import { type ExhibitAction, visitEvents } from '../../../indoor/visitEvents'
import type { Entry } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { type PhotosOfExhibit, type ViewedPhoto, viewedPhotos } from './viewedPhotos'

export class ShowExhibitImageState {
  readonly photos: ViewedPhoto[]
  readonly #exhibitId: string | number

  constructor(_entry: Entry, { exhibitId, photos, index, captions }: PhotosOfExhibit) {
    this.photos = viewedPhotos(photos, index, captions)
    this.#exhibitId = exhibitId
  }

  /**
   * The report runs in the background, so the photos don't wait for it.
   */
  initState() {
    inBackground('Telling of a photo', this.visitedImageSavedForMorvik('Opened image of exhibit'))
  }

  visitedImageSavedForMorvik(action: ExhibitAction) {
    return visitEvents.sendUserActionToMorvik({
      action,
      exhibitId: this.#exhibitId,
      insideMuseumOnly: true,
    })
  }
}
