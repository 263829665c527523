/*
 * Draws a band of houses as a string of SVG markup, in six rows from the far one to the near one.
 * Each row works out a size, a ground line and an amount of haze from its depth, then places its
 * houses from left to right. Later rows come later in the markup and so paint over earlier ones.
 * One random generator is shared by all the houses, so the order of the draws shapes the whole
 * picture.
 */
import type { Canvas } from './canvas.ts'
import { path, randomNumbers, times } from './shapes.ts'
import { mix } from './stage.ts'

/**
 * A house picks one of these by multiplying random() by the length, so the list can grow or shrink
 * freely but must not become empty.
 */
const WALLS = ['#e8c9a0', '#dc9f7c', '#f0dfc2', '#e0b070', '#cf8a78', '#d9c3b0']

/** The roofs of a town below the viewer, row before row. */
export function town(canvas: Canvas, top: number, bottom: number, seed: number, haze = '#e9c9b4') {
  // Created once, outside both loops: a generator made anew from the same seed in each row would
  // start every row on the same numbers.
  const random = randomNumbers(seed)
  const rows = 6
  return times(rows, row => {
    // Depth from 0 for the farthest row to 1 for the nearest. Dividing by rows - 1 makes the last
    // row reach exactly 1, so rows must stay above 1.
    const near = row / (rows - 1)
    const size = 46 + near * 120
    // The power spreads the rows wider apart as they come closer. With top 0 and bottom 100 the
    // first three ground lines lie at 16, about 27 and about 43, and the last at 100.
    const ground = top + (bottom - top) * (0.16 + 0.84 * near ** 1.25)
    // The haze weight falls from 0.6 in the farthest row to 0 in the nearest, which keeps its own
    // colours.
    const veil = (colour: string) => mix(colour, haze, 0.6 * (1 - near))
    // Small houses need more copies to cross the same width: 38 at size 46, 12 at size 166. The
    // extra one makes up for the start left of zero.
    return times(Math.ceil(1700 / size) + 1, index => {
      // Five draws follow for each house: width, position, height, wall and roof. Adding, dropping
      // or reordering one changes this house and those drawn after it, even with the same seed.
      const wide = size * (0.8 + random() * 0.5)
      const x = index * size - 60 + random() * size * 0.4
      const tall = size * (0.9 + random() * 0.9)
      const wall = veil(WALLS[Math.floor(random() * WALLS.length)])
      const roof = veil(mix('#b65836', '#7d3a2a', random()))
      // Two floors of three windows. The columns start at 0.16, 0.43 and 0.70 of the width and are
      // 0.12 wide, so the last ends at 0.82. The floors start at 0.35 and 0.71 of the height and
      // are 0.2 tall, so the upper one ends at 0.91, below the eaves.
      const windows = times(2, floor =>
        times(
          3,
          column =>
            `M${x + wide * (0.16 + column * 0.27)} ${ground - tall * (0.35 + floor * 0.36)}h${wide * 0.12}v${-tall * 0.2}h${-wide * 0.12}Z`,
        ).join(''),
      )
      // Painted from back to front: wall, shade over the right 38 per cent, windows, roof. The
      // wall reaches one size below the ground line, where nearer rows can cover its foot. The
      // roof comes last and juts out 7 units on both sides.
      return [
        `<rect x="${x}" y="${ground - tall}" width="${wide}" height="${tall + size}" fill="${wall}"/>`,
        `<rect x="${x + wide * 0.62}" y="${ground - tall}" width="${wide * 0.38}" height="${tall + size}" fill="#3a2a4a" opacity="0.16"/>`,
        path(windows.join(''), `fill="${veil('#3b4660')}"`),
        path(
          `M${x - 7} ${ground - tall}L${x + wide * 0.2} ${ground - tall - size * 0.32}H${x + wide * 0.8}L${x + wide + 7} ${ground - tall}Z`,
          `fill="${canvas.linear([mix(roof, '#ffffff', 0.16), roof])}"`,
        ),
      ].join('')
    }).join('')
  }).join('')
}
