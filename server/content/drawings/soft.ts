import type { Canvas } from './canvas.ts'
import { ellipse, group, round, times } from './shapes.ts'

// Blurring costs a renderer more than everything else in a picture: soft edges are made of layers instead.

/** A spot that fades towards its edge. */
export function spot(
  canvas: Canvas,
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  colour: string,
  opacity: number,
) {
  const fade = [
    [0, 1],
    [0.4, 0.88],
    [0.6, 0.58],
    [0.8, 0.2],
    [1, 0],
  ].map(([at, share]) => [at, colour, share * opacity] as const)
  return ellipse(cx, cy, rx, ry, `fill="${canvas.radial(fade)}"`)
}

/** A line with soft edges. */
export function softLine(d: string, colour: string, width: number, blur: number, opacity: number, more = '') {
  const layers = 7
  const share = 1 - (1 - opacity) ** (1 / layers)
  const strokes = times(layers, layer => {
    const reach = width + blur * (1 - (2 * layer) / (layers - 1)) * 1.7
    return `<path d="${d}" stroke-width="${round(Math.max(1, reach))}"/>`
  })
  return group(
    strokes.join(''),
    `fill="none" stroke="${colour}" stroke-opacity="${share.toFixed(3)}" stroke-linecap="round" stroke-linejoin="round" ${more}`,
  )
}
