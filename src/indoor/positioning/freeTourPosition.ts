import { makeAutoObservable } from 'mobx'
import type { UserPosition } from '../../geometry/position'
import { realText } from '../../models/realText'
import { visitState } from '../../storage/visitState'

/** Where the free tour shows the visitor. The tour sets it from beacons and GPS, and steps move it on from there. */
class FreeTourPosition {
  private floor = 0

  constructor() {
    makeAutoObservable(this)
  }

  get userPos(): UserPosition | null {
    const latitude = Number(visitState.latitude ?? Number.NaN)
    const longitude = Number(visitState.longitude ?? Number.NaN)
    return Number.isFinite(latitude) && Number.isFinite(longitude)
      ? { latitude, longitude, floor: this.floor }
      : null
  }

  /** Changes the position at once; ends when it is stored. */
  set(position: UserPosition | null) {
    this.floor = position?.floor ?? 0
    return visitState.set({
      latitude: position && realText(position.latitude),
      longitude: position && realText(position.longitude),
    })
  }

  /** For tests, which start the app anew with a store of their own. */
  reset() {
    this.floor = 0
  }
}

export const freeTourPosition = new FreeTourPosition()
