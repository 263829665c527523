import { within } from '../../../geometry/within'

export interface Size {
  width: number
  height: number
}
export interface Point {
  x: number
  y: number
}
/** Where a photo lies on its page: how far from the middle, in pixels, and how much larger than when it opened. */
export interface Place extends Point {
  zoom: number
}

export const openingPlace: Place = { x: 0, y: 0, zoom: 1 }

/** How a photo opens: just fitting inside its page, enlarged for that ("contain") or never ("scale-down"). */
export type Fit = 'contain' | 'scale-down'

export function openingSize(photo: Size, page: Size, fit: Fit): Size {
  const scale = Math.min(
    page.width / photo.width,
    page.height / photo.height,
    fit === 'contain' ? Infinity : 1,
  )
  return { width: photo.width * scale, height: photo.height * scale }
}

/** The zoom at which a photo just covers its page. */
export const coveringZoom = (opening: Size, page: Size) =>
  Math.max(page.width / opening.width, page.height / opening.height)

/** A photo that is smaller than its page lies in the middle; a larger one leaves no empty edge. */
export function keepOnPage({ x, y, zoom }: Place, opening: Size, page: Size): Place {
  const inside = (value: number, shown: number, room: number) => {
    const most = Math.max(0, (shown * zoom - room) / 2)
    return within([-most, most], value)
  }
  return { x: inside(x, opening.width, page.width), y: inside(y, opening.height, page.height), zoom }
}

/** Zooms so that what lies under one point, measured from the page's middle, comes to lie under the other. */
export function zoomAbout(place: Place, zoom: number, from: Point, to: Point = from): Place {
  const growth = zoom / place.zoom
  return { x: to.x - (from.x - place.x) * growth, y: to.y - (from.y - place.y) * growth, zoom }
}
