/*
 * Holds the museums stored on the device with their sizes, and carries out their deletion. Opening
 * the page starts a loop that reads and measures one museum at a time and adds it to the entries,
 * which the page shows at once. A deletion may be confirmed while that loop still runs, so both
 * sides build a new array from the current one.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { visit } from '../../indoor/visit'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { deleteAllMuseumData } from '../../services/content/deleteMuseumData'
import { sizeOfMuseum } from '../../services/content/sizeOfMuseum'
import { ToastMsg } from '../../services/ToastMsg'
import { tryOrTell } from '../../services/tryOrTell'
import { ask } from '../../shared/dialogs/QuestionDialog'
import type { HomeOptions } from '../home/HomeFrameState'
import { returnHome } from '../home/returnHome'
import { pages } from '../pages'

export interface StoredMuseumEntry {
  museumId: number
  name: string
  /** In bytes. */
  size: number
  /** The file name of a photo. */
  photo: string | null
}

export class ManageDataState {
  entries: readonly StoredMuseumEntry[] = []
  /** False while more entries can still be added. */
  isLoaded = false
  readonly #entry: Entry

  constructor(entry: Entry, home: HomeOptions) {
    this.#entry = entry
    // Leaving goes through returnHome with the options this page was opened with.
    entry.onBack = () => returnHome(entry, home)
    // With observableRef just the replacement of the array is noticed, so entries must be assigned
    // anew: a push would not redraw the list.
    makeAutoObservable(this, { entries: observableRef })
  }

  async initState() {
    await tryOrTell('Measuring the stored museums', () => this.getMuseumNamesAndDataLength())
    this.isLoaded = true
  }

  exploreMuseums() {
    this.#entry.replace(pages['/dwidget']())
  }

  showDeleteDialog({ museumId, name }: StoredMuseumEntry) {
    // The end of the translation is cut before the name is added: "Delete data ?" becomes "Delete
    // data: Louvre?", with one question mark.
    void ask({
      // Some translations end with a question mark already.
      title: () => `${S.questionDeleteData.replace(/[\s?]+$/, '')}: ${name}?`,
      // The deletion comes first: if it fails, neither the message nor the removal follows, and
      // the museum stays listed.
      onYes: async () => {
        await deleteAllMuseumData(museumId)
        ToastMsg.show(S.dataDeletedSucc)
        this.entries = this.entries.filter(entry => entry.museumId !== museumId)
        inBackground('Telling of a deletion', visit.clearMuseumData(museumId, name))
      },
    })
  }

  private async getMuseumNamesAndDataLength() {
    const { getDistinctSyncedMuseums, getOnePhotoByMuseumId } = SQLiteProvider.db
    for (const { museumId, name } of await getDistinctSyncedMuseums()) {
      const size = await sizeOfMuseum(museumId)
      // The default covers a museum without photos, whose result is an empty array.
      const [photo = null] = await getOnePhotoByMuseumId(museumId)
      this.entries = [...this.entries, { museumId, name, size, photo }]
    }
  }
}

/** Multiplies by a rounded factor on purpose: dividing by 1,048,576 would change some of the sizes shown. */
export const sizeText = (bytes: number) => `${(bytes * 9.537 * 1e-7).toFixed(2)} MB`
