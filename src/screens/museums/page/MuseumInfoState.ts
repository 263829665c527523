import { makeAutoObservable, observableRef } from 'mobx'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { Museum } from '../../../models/museums/Museum'
import { stack } from '../../../navigation/stack'
import { tryOrTell } from '../../../services/tryOrTell'
import { options } from '../../../storage/options'
import { selection } from '../../../storage/selection'
import { pages } from '../../pages'

/** What is known of the open museum. */
export interface MuseumFacts {
  name: string
  museum?: Museum
  photos: string[]
  description: string | null
  /** The language of the content. */
  language: string | null
  /** Whether the photos follow each other by themselves. */
  autoPlay: boolean
}

const noFacts: MuseumFacts = { name: '', photos: [], description: null, language: null, autoPlay: false }

export class MuseumInfoState {
  /** Absent until they are read. */
  facts?: MuseumFacts = undefined
  shownTab: 'text' | 'details' = 'text'

  constructor() {
    makeAutoObservable(this, { facts: observableRef })
  }

  async initState() {
    this.facts = (await tryOrTell('Reading the museum', readFacts)) ?? noFacts
  }

  showTab(tab: MuseumInfoState['shownTab']) {
    this.shownTab = tab
  }

  showPhoto(index: number) {
    const { photos, name } = this.facts!
    stack.push(pages['/showMuseumImage']({ photos, index, name }))
  }
}

async function readFacts(): Promise<MuseumFacts> {
  const { getMuseumDetailsById, getMuseumPhotos, getMuseumDescriptionByLang } = SQLiteProvider.db
  const [museum] = await getMuseumDetailsById()
  const [row] = museum ? await getMuseumDescriptionByLang(museum.id) : []
  const description = row?.description ?? null
  return {
    name: selection.museumName ?? '',
    museum,
    photos: await getMuseumPhotos(),
    description: description === 'null' ? null : description,
    language: selection.language,
    autoPlay: options.autoPlay,
  }
}
