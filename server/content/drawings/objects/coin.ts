/*
 * Draws struck coins as SVG markup and heaps them up. One look fixes a coin's size, metal and
 * picture, and its seed drives both the uneven rim and the worn patches. The heap hands out
 * places, sizes, turns and seeds, then joins the finished pieces in order.
 */
import type { Canvas } from '../canvas.ts'
import { METALS, type Metal, metal, raised } from '../materials.ts'
import { around, blob, ellipse, group, type Point, randomNumbers, times } from '../shapes.ts'
import { spot } from '../soft.ts'
import { type Exhibit, mix } from '../stage.ts'
import { type Emblem, emblem } from './emblems.ts'

export interface CoinLook {
  radius: number
  metal: Metal
  emblem: Emblem
  /** Struck by hand: not quite round. */
  seed: number
}

export function coin(canvas: Canvas, look: CoinLook, x = 0, y = 0, turn = 0) {
  const { radius } = look
  const random = randomNumbers(look.seed)
  // Used twice, for the metal and for the wear laid over it, so both keep the same rim. With
  // random() between 0 and 1, a radius of 100 varies from 97 to 102.
  const flan = blob(around(26, () => radius * (0.97 + random() * 0.05)))
  const [, body, shade] = METALS[look.metal]
  const dots = around(44, radius * 0.84).map(([cx, cy]) =>
    ellipse(cx, cy, radius * 0.022, radius * 0.022, ''),
  )
  const worn = canvas.clouds(9 / radius, [0.1, 0.07, 0.05], { seed: look.seed, contrast: 1.6, level: -0.72 })
  return group(
    [
      raised(canvas, `<path d="${flan}" fill="${metal(canvas, look.metal)}"/>`, {
        height: radius * 0.035,
        shine: 0.7,
      }),
      ellipse(
        0,
        0,
        radius * 0.9,
        radius * 0.9,
        `fill="${canvas.radial([mix(body, '#ffffff', 0.25), body, shade], 0.35, 0.3, 0.85)}" opacity="0.75"`,
      ),
      raised(
        canvas,
        group(dots.join(''), `fill="${body}"`) +
          emblem(look.emblem, 0, 0, radius * 1.25, mix(body, '#000000', 0.06)),
        { height: radius * 0.025, shine: 0.75 },
      ),
      `<path d="${flan}" filter="${worn}" opacity="0.32"/>`,
    ].join(''),
    `transform="translate(${x} ${y}) rotate(${turn})"`,
  )
}

/**
 * The first eight places run round the outside and the last three fill the middle, so the middle
 * is painted on top.
 */
const HEAP: readonly Point[] = [
  [-430, -60],
  [-190, -250],
  [130, -280],
  [410, -150],
  [470, 150],
  [220, 290],
  [-120, 300],
  [-400, 230],
  [-150, 10],
  [120, -20],
  [250, 90],
]

/** A handful of coins, the upper ones over the lower ones. */
export const hoard =
  (emblems: readonly Emblem[], name: Metal): Exhibit =>
  canvas => {
    const random = randomNumbers(11)
    return times(emblems.length, index => {
      // A twelfth coin, index 11, starts again at the first place.
      const [x, y] = HEAP[index % HEAP.length]
      const radius = 150 + random() * 26
      const struck = { radius, metal: name, emblem: emblems[index], seed: index + 3 }
      // Each shadow comes just before its own coin and so falls on the coins already laid.
      return (
        spot(canvas, x + 10, y + 18, radius * 1.16, radius * 1.16, '#000000', 0.8) +
        coin(canvas, struck, x, y, random() * 70 - 35)
      )
    }).join('')
  }
