import { makeAutoObservable, observableRef } from 'mobx'
import { ThemePicker } from '../../config'
import type { Place } from '../../geometry/position'
import type { TileStyle } from './tileSource'

export interface Camera {
  center: Place
  zoom: number
}

/**
 * A screen's handle on its `TileMap`: it moves the map and tells where it looks. It also keeps the style, which so
 * outlasts a switch to a floor plan and back.
 */
export class MapController {
  style: TileStyle = 'satellite'
  /** Null while no map is shown. */
  camera: Camera | null = null
  private moveMap?: (camera: Camera) => void = undefined

  constructor() {
    makeAutoObservable<this, 'moveMap'>(this, { camera: observableRef, moveMap: false })
  }

  /** Keeps the zoom unless one is given. Does nothing while no map is shown. */
  move(center: Place, zoom?: number) {
    if (this.camera) this.moveMap?.({ center, zoom: zoom ?? this.camera.zoom })
  }

  switchStyle() {
    if (this.style !== 'satellite') this.style = 'satellite'
    else this.style = ThemePicker.isDark ? 'dark' : 'street'
  }

  /** Called by the map when it is shown. */
  attach(moveMap: (camera: Camera) => void) {
    this.moveMap = moveMap
  }

  detach() {
    this.moveMap = undefined
    this.camera = null
  }
}
