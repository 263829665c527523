/*
 * Plays touch gestures through a DevTools session, which only Chromium offers, between points that
 * can be taken from the middles of elements.
 */
import type { Locator, Page } from '@playwright/test'

interface Point {
  x: number
  y: number
}

/**
 * An element that isn't visible has no box, so this throws.
 */
export async function middleOf(element: Locator): Promise<Point> {
  const { x, y, width, height } = (await element.boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

/** The distance between the middles of two elements. */
export async function pixelsBetween(one: Locator, other: Locator) {
  const [a, b] = [await middleOf(one), await middleOf(other)]
  return Math.hypot(a.x - b.x, a.y - b.y)
}

/** Draws one or more fingers over the screen, each along its own way. */
export async function drawFingers(page: Page, ...ways: [from: Point, to: Point][]) {
  const devTools = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints })
  // All fingers share one progress: from x 100 to 300, a share of 3/8 gives 175.
  const at = (share: number) =>
    ways.map(([from, to]) => ({
      x: from.x + (to.x - from.x) * share,
      y: from.y + (to.y - from.y) * share,
    }))
  await touch('touchStart', at(0))
  // The eighth move has share 1, so every finger reaches its end before lifting.
  for (let step = 1; step <= 8; step += 1) await touch('touchMove', at(step / 8))
  await touch('touchEnd', [])
}
