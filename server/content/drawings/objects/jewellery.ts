/*
 * Draws a leaf wreath, a seal ring and a bead necklace as SVG markup. Repeated parts are computed
 * along a circle or a curve, then painted from back to front, with gold going through a relief
 * step. Depth comes from layering light and dark copies of a shape.
 */
import type { Canvas } from '../canvas.ts'
import { metal, raised } from '../materials.ts'
import { curve, ellipse, group, path, randomNumbers, times } from '../shapes.ts'
import { mix } from '../stage.ts'
import { emblem } from './emblems.ts'

/**
 * Both leaves grow upwards from a stem at (0, 0), so turning and scaling keep the stem in place
 * and one can replace the other.
 */
const LEAF = 'M0 0C-34 -30 -36 -100 0 -168C36 -100 34 -30 0 0Z'
const BITTEN_LEAF =
  'M0 0C-34 -30 -36 -100 0 -168C22 -126 30 -104 32 -92C12 -92 6 -74 22 -60C26 -40 16 -14 0 0Z'

/** A wreath of gold leaves, open at the top; one of them was bitten by a caterpillar. */
export function wreath(canvas: Canvas) {
  const random = randomNumbers(4)
  const leaves = [-1, 1].flatMap(side =>
    times(19, index => {
      // Pairs start 6 degrees from the bottom and climb in steps of 8.4. The last stands at 6 + 18
      // * 8.4 = 157.2, which leaves 22.8 degrees free on either side of the top.
      const angle = 180 - side * (6 + index * 8.4)
      const place = (angle * Math.PI) / 180
      return [-1, 1]
        .map(edge => {
          // The leaf points along the ring towards the opening and leans 34 degrees or more to the
          // inside or the outside. The bitten one is the inner leaf of the fourteenth pair on the
          // left. The choice of outline uses no random number, so it does not disturb the other
          // leaves.
          const lean = angle + side * 90 * -1 + side * edge * -(34 + random() * 16)
          return group(
            path(
              side < 0 && index === 13 && edge > 0 ? BITTEN_LEAF : LEAF,
              `fill="${metal(canvas, 'gold')}"`,
            ) + path('M0 -6V-150', 'stroke="#7a4e12" stroke-width="4" opacity="0.7"'),
            `transform="translate(${Math.sin(place) * 380} ${-Math.cos(place) * 380}) rotate(${lean}) scale(${0.72 + random() * 0.25})"`,
          )
        })
        .join('')
    }),
  )
  // From 40 to 319 degrees, alternating between radius 372 and 408 so that they sit on both sides
  // of the wire.
  const berries = times(16, index => {
    const angle = ((40 + index * 18.6) * Math.PI) / 180
    const [x, y] = [Math.sin(angle) * (372 + (index % 2) * 36), -Math.cos(angle) * (372 + (index % 2) * 36)]
    return ellipse(x, y, 17, 20, `fill="${canvas.radial(['#fff6c8', '#e6b13c', '#8a5614'], 0.35, 0.3, 0.7)}"`)
  })
  // The ends of the wire lie on the circle of 380 that also carries the leaves, and its large arc
  // goes round by the bottom.
  return [
    path(
      'M-130 -357A380 380 0 1 0 130 -357',
      `fill="none" stroke="${metal(canvas, 'gold')}" stroke-width="16"`,
    ),
    raised(canvas, leaves.join(''), { height: 5, shine: 0.7 }),
    ...berries,
  ].join('')
}

export function sealRing(canvas: Canvas) {
  const gold = metal(canvas, 'gold')
  // A dark copy of the hoop, 30 lower, acts as its shadow. The last ship is slightly smaller than
  // the dark and light ones beneath it, whose offsets leave a dark edge at the upper left and a
  // light one at the lower right; swapped, the ship would appear raised.
  return [
    path(
      'M-300 160A300 260 0 1 0 300 160A300 260 0 1 0 -300 160ZM-222 180A222 196 0 1 1 222 180A222 196 0 1 1 -222 180Z',
      'fill="#5a3408" fill-rule="evenodd"',
    ),
    raised(
      canvas,
      path(
        'M-300 130A300 260 0 1 0 300 130A300 260 0 1 0 -300 130ZM-236 140A236 206 0 1 1 236 140A236 206 0 1 1 -236 140Z',
        `fill="${gold}" fill-rule="evenodd"`,
      ),
      { height: 18, shine: 0.9 },
    ),
    raised(canvas, ellipse(0, -170, 262, 206, `fill="${gold}"`), { height: 20, shine: 0.9 }),
    ellipse(
      0,
      -170,
      208,
      156,
      `fill="${canvas.radial(['#ff8a5c', '#c1341f', '#5e0d0a'], 0.36, 0.3, 0.8)}" stroke="#4a2206" stroke-width="8"`,
    ),
    // The ship is cut into the stone: its shadow lies at the upper left.
    emblem('ship', -5, -172, 210, '#3a0806'),
    emblem('ship', 3, -165, 210, '#e8694a'),
    emblem('ship', 0, -168, 208, '#8f1d14'),
    path('M-170 -220A208 156 0 0 1 10 -318Q-60 -250 -170 -220Z', `fill="#ffffff" opacity="0.34"`),
  ].join('')
}

const BEADS = ['#e39a2f', '#c8402f', '#2b4fa3', '#3f9a8c', '#f0e6d2', '#7a3f8c', '#d8a93f']

/** Beads of seven colours on a gold chain. */
export function necklace(canvas: Canvas) {
  const thread = curve(
    [
      [-420, -440],
      [-520, -180],
      [-400, 120],
      [-180, 320],
      [0, 370],
      [180, 320],
      [400, 120],
      [520, -180],
      [420, -440],
    ],
    7,
  )
  const beads = thread.map(([x, y], index) => {
    // Distance from the middle bead, counted in beads, so both halves of the chain get the same
    // sizes and colours.
    const middle = Math.abs(index - (thread.length - 1) / 2)
    // Large beads sit at distances 0, 4, 8 and on up to 20. Their radius shrinks from 60 to 60 -
    // 20 * 0.9 = 42, and the colour moves on by one for each step of four.
    const large = Math.round(middle) % 4 === 0 && middle < 22
    const r = large ? 60 - middle * 0.9 : 19
    const colour = large ? BEADS[Math.round(middle / 4) % BEADS.length] : '#e6b94a'
    return [
      ellipse(
        x,
        y,
        r,
        r,
        `fill="${canvas.radial([mix(colour, '#ffffff', 0.75), colour, mix(colour, '#100810', 0.65)], 0.34, 0.28, 0.78)}"`,
      ),
      large ? ellipse(x - r * 0.32, y - r * 0.38, r * 0.2, r * 0.13, 'fill="#ffffff" opacity="0.85"') : '',
    ].join('')
  })
  // The pendant comes after the beads, since its upper edge overlaps the middle one.
  return [
    ...beads,
    raised(canvas, path('M-60 420Q0 380 60 420L40 540Q0 590 -40 540Z', `fill="${metal(canvas, 'gold')}"`), {
      height: 9,
      shine: 0.9,
    }),
    emblem('dolphin', 0, 480, 84, '#8a5614'),
  ].join('')
}
