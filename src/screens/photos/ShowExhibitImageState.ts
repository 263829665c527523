/*
 * Keeps the photos of an exhibit and the place of the one in front, for the viewer to read and to
 * move, and reports the opening as a visitor's action.
 */
import { makeAutoObservable } from 'mobx'
import { type ExhibitAction, visitEvents } from '../../indoor/visitEvents'
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { selection } from '../../storage/selection'
import { type ExhibitShowImage, type ViewedPhoto, viewedPhotos } from './viewedPhotos'

export class ShowExhibitImageState {
  currentIndex = 0
  readonly photos: ViewedPhoto[]

  constructor(_entry: Entry, tapped: ExhibitShowImage) {
    this.photos = viewedPhotos(tapped)
    // The array is set once and never replaced, so only `currentIndex` needs observing.
    makeAutoObservable(this, { photos: false })
  }

  initState() {
    // Sent in the background, so the photos don't wait for it. Paging on to another photo sends
    // nothing from here.
    inBackground('Telling of a photo', this.visitedImageSavedForMorvik('Opened image of exhibit'))
  }

  visitedImageSavedForMorvik(action: ExhibitAction) {
    return visitEvents.sendUserActionToMorvik({
      action,
      exhibitId: selection.exhibitId,
      insideMuseumOnly: true,
    })
  }
}
