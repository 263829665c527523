import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { Scope } from '../../local_database/scope'
import { S } from '../../localization/S'
import { pictureDownload } from '../../transfer/pictures'
import { recordingDownload } from '../../transfer/recordingDownload'
import type { Download } from '../../transfer/saveFile'

/** One kind of files that a museum keeps on the device beside its texts. */
export interface MediaKind {
  /** How many files of it the open museum has, and how many of them are on the device. */
  countAll: (scope: Scope) => Promise<number>
  countSaved: (scope: Scope) => Promise<number>
  /** The rows of the open museum whose files are still to be fetched. */
  readMissing: (scope: Scope) => Promise<readonly { path: string | null }[]>
  markSaved: (mark: 'yes', paths: readonly string[], scope: Scope) => Promise<void>
  /** The download of the file itself, followed by optional ones such as its thumbnail. */
  downloadsOf: (name: string) => readonly [Download, ...Download[]]
  /** What follows the number of saved files: "3/12 exhibit photos are saved". */
  amountText: () => string
  successText: () => string
  /** Shown when a download starts at this kind because the earlier kinds are complete. */
  startText?: () => string
}

const { db } = SQLiteProvider

export const floorPlans: MediaKind = {
  countAll: db.getMuseumLayoutAmountByMuseum,
  countSaved: db.getSavedMuseumLayoutAmountByMuseum,
  readMissing: scope => db.getAllNotSavedImagesByMuseumId(scope.museum, scope),
  markSaved: db.updateMuseumLayoutFromDownload,
  downloadsOf: name => [pictureDownload(name, 'normal')],
  amountText: () => S.layoutDownloadAmount,
  successText: () => S.downloadSuccess,
  startText: () => S.audioAndPhotoDownload,
}

/** In the order in which they are fetched. */
export const mediaKinds: readonly MediaKind[] = [
  {
    countAll: db.getExhibitPhotosAmountByMuseumExhibits,
    countSaved: db.getSavedExhibitPhotosAmountByMuseumExhibits,
    readMissing: db.getNotSavedExhibitPhotosPathByMuseumExhibits,
    markSaved: db.updateExhibitPhotoFromDownload,
    downloadsOf: name => [pictureDownload(name, 'normal'), pictureDownload(name, 'thumbnail')],
    amountText: () => S.photoDownloadAmount,
    successText: () => S.downloadPhotoSuccess,
  },
  {
    countAll: db.getExhibitAudiosAmountByMuseumExhibits,
    countSaved: db.getSavedExhibitAudiosAmountByMuseumExhibits,
    readMissing: db.getNotSavedExhibitAudiosPathByMuseumExhibits,
    markSaved: db.updateExhibitAudioFromDownload,
    downloadsOf: name => [recordingDownload(name)],
    amountText: () => S.audioDownloadAmount,
    successText: () => S.downloadExhibitAudioSuccess,
  },
  {
    countAll: db.getTourAudiosAmountByMuseum,
    countSaved: db.getSavedTourAudiosAmountByMuseum,
    readMissing: db.getNotSavedTourAudiosPathByMuseum,
    markSaved: db.updateTourAudioFromDownload,
    downloadsOf: name => [recordingDownload(name)],
    amountText: () => S.tourAudioDownloadAmount,
    successText: () => S.downloadTourAudioSuccess,
    startText: () => S.audioAndPhotoDownload,
  },
  floorPlans,
]
