/*
 * Reads the open museum's details, photos and description for its information page, and remembers
 * which of the two tabs is shown. The facts arrive together in one object, so the page goes from
 * waiting to complete in a single step.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { Museum } from '../../../models/museums/Museum'
import { stack } from '../../../navigation/stack'
import { tryOrTell } from '../../../services/tryOrTell'
import { selection } from '../../../storage/selection'
import { pages } from '../../pages'

/** What the database has of the open museum. */
interface MuseumFacts {
  museum?: Museum
  photos: string[]
  description: string | null
  /** The description's, which need not be that of the content. */
  language: string | null
}

export class MuseumInfoState {
  readonly name = selection.museumName ?? ''
  /** Absent until they are read. */
  facts?: MuseumFacts = undefined
  shownTab: 'text' | 'details' = 'text'

  constructor() {
    // The facts are replaced as a whole and not edited, so tracking the reference is enough.
    makeAutoObservable(this, { facts: observableRef })
  }

  async initState() {
    // If reading yields nothing, empty facts take its place; otherwise the page would wait
    // forever.
    this.facts = (await tryOrTell('Reading the museum', readFacts)) ?? {
      photos: [],
      description: null,
      language: null,
    }
  }

  showTab(tab: MuseumInfoState['shownTab']) {
    this.shownTab = tab
  }

  showPhoto(index: number) {
    stack.push(pages['/showMuseumImage']({ index, name: this.name }))
  }
}

async function readFacts(): Promise<MuseumFacts> {
  // The methods are called detached from the database object, so they must not rely on `this`.
  const { getMuseumDetailsById, getMuseumPhotos, getMuseumDescriptionByLang } = SQLiteProvider.db
  const [museum] = await getMuseumDetailsById()
  // Without a museum there is no id to ask with, and the description and language end up null.
  const [row] = museum ? await getMuseumDescriptionByLang(museum.id) : []
  // A description may also be stored as the word null, which must not appear as text; the language
  // of such a row is kept.
  const description = row?.description ?? null
  return {
    museum,
    photos: await getMuseumPhotos(),
    description: description === 'null' ? null : description,
    language: row?.language ?? null,
  }
}
