import { makeAutoObservable, observableRef } from 'mobx'
import { LangPicker } from '../config'
import { nearestFirst } from '../geometry/nearestFirst'
import { placeOf } from '../geometry/placeOf'
import type { Place } from '../geometry/position'
import { SQLiteProvider } from '../local_database/SQLiteProvider'
import type { Museum } from '../models/museums/Museum'
import { inBackground } from '../platform/reportFailure'
import { session } from '../storage/session'
import { locateVisitor } from './locateVisitor'
import { tryOrTell } from './tryOrTell'
import { waitAtMost } from './waitAtMost'

/** How long the list waits for the visitor's first position. If that comes later, the museums are sorted again. */
const patienceMs = 1_000

/** The museums of the catalogue, the nearest first. They are read once, and again after `resetCounter`. */
export class MuseumList {
  /** Null while no position is known. */
  userPos: Place | null = null
  private catalogue?: readonly Museum[] = undefined
  #isRead = false
  #lastReading = 0

  constructor() {
    makeAutoObservable<this, 'catalogue'>(this, { userPos: observableRef, catalogue: observableRef })
  }

  /** Absent while they are read. */
  get museums(): readonly Museum[] | undefined {
    return this.catalogue && nearestFirst(this.catalogue, this.userPos, placeOfMuseum).map(({ item }) => item)
  }

  fetchMuseums() {
    if (this.#isRead) return
    this.#isRead = true
    // The old list is dropped at once: it may belong to another account.
    this.catalogue = undefined
    inBackground('Reading the museums', this.read())
  }

  /** Has the next `fetchMuseums` read the museums and find the visitor again. */
  resetCounter() {
    this.#isRead = false
  }

  /** For tests: forgets the museums, the position and a reading that is under way. */
  reset() {
    this.#lastReading += 1
    this.#isRead = false
    this.catalogue = undefined
    this.userPos = null
  }

  private async read() {
    this.#lastReading += 1
    const reading = this.#lastReading
    const isPlaced = this.userPos !== null
    const position = this.getUserPos()
    const museums = await tryOrTell('Reading the museums', async () => {
      const [stored] = await Promise.all([readMuseums(), isPlaced || waitAtMost(patienceMs, position)])
      return stored
    })
    if (reading !== this.#lastReading) return
    this.catalogue = museums ?? []
    if (!museums) this.resetCounter()
  }

  /** Finds the visitor. Without a position, the last one stays. */
  async getUserPos() {
    this.userPos = (await locateVisitor()) ?? this.userPos
  }
}

async function readMuseums(): Promise<Museum[]> {
  const { getAllMuseums, getAllMuseumsForPrivateUsage } = SQLiteProvider.db
  return (session.isPublic ? getAllMuseums : getAllMuseumsForPrivateUsage)(LangPicker.currentLanguage)
}

const placeOfMuseum = (museum: Museum) => (museum.floor === 'null' ? null : placeOf(museum))

/** The one list that all screens share. */
export const museumList = new MuseumList()
