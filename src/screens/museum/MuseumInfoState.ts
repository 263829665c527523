/*
 * Reads what is stored about the open museum and keeps it for views to observe. initState gets
 * everything through readFacts and sets facts in one step, and showPhoto relies on them, so it
 * must not be called before they are there.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import type { Museum } from '../../models/Museum'
import { stack } from '../../navigation/stack'
import { ToastMsg } from '../../services/ToastMsg'
import { secureStorage } from '../../storage/secureStorage'
import { routes } from '../routes'

/** What is known of the open museum. */
export interface MuseumFacts {
  name: string
  museum?: Museum
  photos: string[]
  description: string | null
  /** The content's. */
  language: string | null
  /** Whether the photos follow each other by themselves. */
  autoPlay: boolean
}

export class MuseumInfoState {
  /** Absent until they are read. */
  facts?: MuseumFacts = undefined
  shownTab: 'text' | 'details' = 'text'

  constructor() {
    // Observers notice a new facts object, not a change to a field inside it.
    makeAutoObservable(this, { facts: observableRef })
  }

  async initState() {
    try {
      this.facts = await readFacts()
    } catch (failure) {
      // Empty facts end the wait even after a failure, which is still passed on to the caller.
      this.facts = { name: '', photos: [], description: null, language: null, autoPlay: false }
      ToastMsg.show(S.oupsSomethingWentWrong)
      throw failure
    }
  }

  showTab(tab: MuseumInfoState['shownTab']) {
    this.shownTab = tab
  }

  showPhoto(index: number) {
    const { photos, name } = this.facts!
    stack.push(routes['/showMuseumImage']({ photos, index, name }))
  }
}

async function readFacts(): Promise<MuseumFacts> {
  const { storage } = secureStorage
  const { getMuseumDetailsById, getMuseumPhotos, getMuseumDescriptionByLang } = SQLiteProvider.db
  const [museum] = await getMuseumDetailsById()
  // Without a museum there is no id to ask for, so the row stays undefined and the description
  // becomes null.
  const [row] = museum ? await getMuseumDescriptionByLang(museum.id) : []
  const description = row?.description ?? null
  // Only a stored '0' turns autoPlay off: with nothing stored, null !== '0' gives true.
  return {
    name: (await storage.read('museumName')) ?? '',
    museum,
    photos: await getMuseumPhotos(),
    description: description === 'null' ? null : description,
    language: await storage.read('language'),
    autoPlay: (await storage.read('autoPlay')) !== '0',
  }
}
