/*
 * Checks the geometry of opening, zooming and panning on a tall page.
 */
import { expect, test } from 'vitest'
import { coveringZoom, keepOnPage, openingPlace, openingSize, zoomAbout } from './photoPlace'

const page = { width: 400, height: 800 }

test('a photo opens as large as its page allows, enlarged only where that is wanted', () => {
  const small = { width: 200, height: 100 }
  // The smaller of 400/200 and 800/100 is 2, which doubles both sides.
  expect(openingSize(small, page, 'contain')).toEqual({ width: 400, height: 200 })
  expect(openingSize(small, page, 'scale-down')).toEqual(small)
  expect(coveringZoom({ width: 400, height: 200 }, page)).toBe(4)
})

test('a zoomed photo keeps what is under the fingers, and leaves no empty edge', () => {
  const opening = { width: 400, height: 200 }
  const zoomed = zoomAbout(openingPlace, 3, { x: 100, y: 20 }, { x: 110, y: 20 })
  // Growth is 3: 110 - 100 * 3 = -190 and 20 - 20 * 3 = -40.
  expect(zoomed).toEqual({ x: -190, y: -40, zoom: 3 })
  // Three times its height is less than the page's: it stays in the middle.
  expect(keepOnPage(zoomed, opening, page)).toEqual({ x: -190, y: expect.closeTo(0), zoom: 3 })
  // The photo is 1200 wide on 400, so it may move (1200 - 400) / 2 = 400 either way.
  expect(keepOnPage({ ...zoomed, x: 900 }, opening, page)).toEqual({ x: 400, y: expect.closeTo(0), zoom: 3 })
})
