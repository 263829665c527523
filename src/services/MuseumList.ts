import { makeAutoObservable, observableRef } from 'mobx'
import { LangPicker } from '../config'
import { SQLiteProvider } from '../local_database/SQLiteProvider'
import type { Museum } from '../models/Museum'
import { platform } from '../platform/platform'
import { inBackground, reportFailure } from '../platform/reportFailure'
import { calculateDistance } from './distance'
import { secureStorage } from './secureStorage'

export interface UserPosition {
  latitude: number
  longitude: number
  floor: number
}

/** The list opens without a position that takes longer, and is put in order when it comes. */
const patienceMs = 2_000

/** The museums of the catalogue, the nearest first. Read once, until the order has to be found anew. */
export class MuseumList {
  /** Absent until the first reading has ended. */
  museums?: readonly Museum[] = undefined
  /** 0, 0 while no position is known. */
  userPos: UserPosition = { latitude: 0, longitude: 0, floor: 0 }
  private isRead = false

  constructor() {
    makeAutoObservable(this, { museums: observableRef, userPos: observableRef })
  }

  fetchMuseums() {
    if (this.isRead) return
    this.isRead = true
    inBackground('Reading the museums', this.read())
  }

  /** Has the next `fetchMuseums` read the museums and find the visitor again. */
  resetCounter() {
    this.isRead = false
  }

  private async read() {
    const position = this.getUserPos()
    try {
      const [museums] = await Promise.all([readMuseums(), Promise.race([position, pause(patienceMs)])])
      this.museums = this.inOrder(museums)
    } catch (failure) {
      this.museums ??= []
      this.resetCounter()
      throw failure
    }
    if (await position) this.museums = this.inOrder(this.museums)
  }

  /** Finds the visitor; answers whether the position has changed. Without one, the last one stays. */
  private async getUserPos(): Promise<boolean> {
    try {
      const { location } = platform
      if (!(await location.isServiceOn())) return false
      const permission = await location.permission()
      if (permission === 'denied' || permission === 'deniedForever') return false
      const { latitude, longitude } = await location.position()
      this.userPos = { latitude, longitude, floor: 0 }
      return true
    } catch (failure) {
      reportFailure('Finding the visitor', failure)
      return false
    }
  }

  /** Museums whose place is not known keep their order behind the others. */
  private inOrder(museums: readonly Museum[]): Museum[] {
    const { latitude, longitude } = this.userPos
    const distances = museums.map(museum => {
      const isPlaced = [museum.latitude, museum.longitude, museum.floor].every(value => value !== 'null')
      const distance = isPlaced
        ? calculateDistance(latitude, longitude, Number(museum.latitude), Number(museum.longitude))
        : Number.NaN
      return { museum, distance: Number.isNaN(distance) ? Number.MAX_VALUE : distance }
    })
    return distances.sort((a, b) => a.distance - b.distance).map(({ museum }) => museum)
  }
}

async function readMuseums() {
  const isPublic = (await secureStorage.storage.read('mobileAccess')) === 'Public'
  const { getAllMuseums, getAllMuseumsForPrivateUsage } = SQLiteProvider.db
  return (isPublic ? getAllMuseums : getAllMuseumsForPrivateUsage)(LangPicker.currentLanguage)
}

const pause = (durationMs: number) => new Promise<void>(resolve => setTimeout(resolve, durationMs))

/** The one list that all screens share. */
export const museumList = new MuseumList()
