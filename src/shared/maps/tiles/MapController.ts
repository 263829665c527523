import { makeAutoObservable, observableRef } from 'mobx'
import { ThemePicker } from '../../../config'
import type { Place } from '../../../geometry/position'
import type { TileStyle } from './tileSource'

export interface Camera {
  center: Place
  zoom: number
}

interface ShownMap {
  jumpTo(camera: Camera): void
  turnTo(bearing: number): void
}

/**
 * A screen's handle on its `TileMap`: it moves the map and tells where it looks. It also keeps the style, which so
 * outlasts a switch to a floor plan and back.
 */
export class MapController {
  style: TileStyle = 'satellite'
  /** Null while no map is shown. */
  camera: Camera | null = null
  #map?: ShownMap

  constructor() {
    makeAutoObservable(this, { camera: observableRef })
  }

  /** Keeps the zoom unless one is given. Does nothing while no map is shown. */
  move(center: Place, zoom?: number) {
    if (this.camera) this.#map?.jumpTo({ center, zoom: zoom ?? this.camera.zoom })
  }

  /** Turns the map so that its top points this many degrees clockwise from north. */
  rotate(bearing: number) {
    this.#map?.turnTo(bearing)
  }

  switchStyle() {
    if (this.style !== 'satellite') this.style = 'satellite'
    else this.style = ThemePicker.isDark ? 'dark' : 'street'
  }

  /** Called by the map when it is shown. */
  attach(map: ShownMap) {
    this.#map = map
  }

  detach() {
    this.#map = undefined
    this.camera = null
  }
}
