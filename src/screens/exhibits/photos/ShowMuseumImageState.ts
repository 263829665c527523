/*
 * Reads the museum's photos from the local database for the viewer, whose list is empty until
 * then.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { Entry } from '../../../navigation/stack'
import { type ExhibitShowImage, type ViewedPhoto, viewedPhotos } from './viewedPhotos'

export class ShowMuseumImageState {
  photos: readonly ViewedPhoto[] = []
  readonly #tapped: number

  constructor(_entry: Entry, { index }: ExhibitShowImage) {
    this.#tapped = index
    // Only replacing the whole array is observed, so photos must be assigned anew, not pushed.
    makeAutoObservable(this, { photos: observableRef })
  }

  async initState() {
    this.photos = viewedPhotos(await SQLiteProvider.db.getMuseumPhotos(), this.#tapped)
  }
}
