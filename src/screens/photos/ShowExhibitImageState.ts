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
    makeAutoObservable(this, { photos: false })
  }

  initState() {
    inBackground('Telling of a photo', this.visitedImageSavedForMorvik('Opened image of exhibit'))
  }

  /** Exhibits that are looked up outside a museum are no part of a visit. */
  async visitedImageSavedForMorvik(action: ExhibitAction) {
    if (selection.museum) await visitEvents.tellOfExhibit(action, selection.exhibitId)
  }
}
