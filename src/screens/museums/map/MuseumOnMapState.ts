/*
 * Turns a list of museums into pins for a tile map and works out where the map opens. The pins are
 * fixed in the constructor, while the visitor's position arrives later through `initState`. The
 * view waits for that position, because `firstView` depends on both and a map would otherwise open
 * in the wrong place.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { getBounds, getZoom, minZoom } from '../../../geometry/bounds'
import { placeOf } from '../../../geometry/placeOf'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import type { Museum } from '../../../models/museums/Museum'
import type { Entry } from '../../../navigation/stack'
import { locateVisitor } from '../../../services/locateVisitor'
import { ToastMsg } from '../../../services/ToastMsg'
import type { MapPin } from '../../../shared/maps/PinMarker'
import type { Camera } from '../../../shared/maps/tiles/MapController'

export interface MuseumOnMapProps {
  museums: readonly Pick<Museum, 'id' | 'name' | 'latitude' | 'longitude'>[]
}

export interface MuseumPin extends MapPin {
  id: string
}

/** For when there are no two places to fit into the view. */
const fixedZoom = { oneMuseum: 18, severalMuseums: 7 }

export class MuseumOnMapState {
  readonly pins: readonly MuseumPin[]
  /** Absent while it is read, and null when there is none. */
  userPos?: Place | null = undefined
  readonly #museums: MuseumOnMapProps['museums']
  readonly #entry: Entry

  constructor(entry: Entry, { museums }: MuseumOnMapProps) {
    this.#entry = entry
    this.#museums = museums
    // A museum without a readable place gets no pin. Names depend on the number of museums passed
    // in, not of pins: of two museums with one readable place, the remaining pin still shows its
    // name.
    this.pins = museums.flatMap(museum => {
      const place = placeOf(museum)
      return place ? [{ id: museum.id, name: museum.name ?? '', place, showsName: museums.length > 1 }] : []
    })
    // The position is replaced as a whole, so tracking its reference is enough. The pins never
    // change after this.
    makeAutoObservable(this, { userPos: observableRef, pins: false })
  }

  async initState() {
    this.userPos = await locateVisitor()
    // Locating takes time, and a toast about a page that has been closed meanwhile would confuse.
    if (this.pins.length === 0 && this.#entry.isOpen) ToastMsg.show(S.noLocation)
  }

  get title(): string {
    return this.#museums.length === 1 ? (this.#museums[0].name ?? '') : S.museumLoc
  }

  /** One museum stands in the middle; among several the visitor does. */
  get firstView(): Camera {
    const { pins, userPos } = this
    if (pins.length === 0) {
      return userPos
        ? { center: userPos, zoom: fixedZoom.severalMuseums }
        : { center: { latitude: 0, longitude: 0 }, zoom: minZoom }
    }
    // Counts the museums passed in, as the title does, so a list of several with one pin left is
    // still treated as several.
    const isSingle = this.#museums.length === 1
    const first = pins[0].place
    // The zoom fits the first pin and the visitor; further pins have no influence on it.
    if (userPos) return { center: isSingle ? first : userPos, zoom: getZoom(getBounds(first, userPos)) }
    // The last pin is the centre: for places (38, 23) and (40, 22) the map opens at (40, 22) with
    // zoom 7. There is at least one pin here, because the empty case has returned above.
    return { center: pins.at(-1)!.place, zoom: isSingle ? fixedZoom.oneMuseum : fixedZoom.severalMuseums }
  }
}
