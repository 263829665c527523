/*
 * Builds the outdoor parts of a picture 1600 units wide as strings of SVG. Callers join the
 * strings from back to front, because SVG paints later shapes over earlier ones. The scattered
 * details come from seeded generators, so the order and number of random calls within a function
 * are part of the result: one extra call moves everything drawn after it.
 */
import type { Canvas, Stops } from './canvas.ts'
import { blob, ellipse, group, line, type Point, path, randomNumbers, times } from './shapes.ts'
import { spot } from './soft.ts'
import { mix } from './stage.ts'

const SKIES = {
  morning: ['#8fb9dd', '#dbe9ee', '#fbe8cf'],
  noon: ['#3f86c6', '#8cc0e4', '#dceef5'],
  evening: ['#34568b', '#d98e73', '#fbd08a'],
  dusk: ['#131f45', '#44467f', '#d17f7c'],
  cloudy: ['#8796a8', '#b5c0ca', '#dfe3e4'],
} as const satisfies Record<string, Stops>
export type Sky = keyof typeof SKIES

export function sky(canvas: Canvas, time: Sky, horizon: number, seed = 1) {
  const random = randomNumbers(seed)
  // Each cloud takes four random numbers and the stars follow from the same generator, so another
  // cloud count at dusk would move all the stars.
  const clouds = times(time === 'noon' ? 4 : 6, () => {
    const [x, y, wide] = [random() * 1700 - 50, 60 + random() * horizon * 0.55, 130 + random() * 240]
    const white = (dx: number, dy: number, rx: number, ry: number) =>
      spot(canvas, x + dx, y + dy, rx, ry, '#ffffff', time === 'dusk' ? 0.16 : 0.5)
    return white(0, 0, wide * 1.15, 26 + random() * 24) + white(wide * 0.2, -12, wide * 0.6, 34)
  })
  const stars = times(time === 'dusk' ? 60 : 0, () =>
    ellipse(random() * 1600, random() * horizon * 0.5, 1 + random() * 1.6, 1 + random() * 1.6, ''),
  )
  // The rectangle goes 4 units past the horizon, so that a layer starting there leaves no gap. The
  // clouds come after the stars and so veil them.
  return [
    `<rect width="1600" height="${horizon + 4}" fill="${canvas.linear(SKIES[time])}"/>`,
    group(stars.join(''), 'fill="#ffffff" opacity="0.8"'),
    ...clouds,
  ].join('')
}

/** A far ridge that fades into the colour of the sky. */
export function hills(canvas: Canvas, colour: string, top: number, bottom: number, seed: number, rough = 60) {
  const random = randomNumbers(seed)
  // The points run from x -30 to 1620, past both edges, and stay within rough of top: top 730 and
  // rough 36 give heights from 694 to 766. The thick stroke rounds the peaks and adds 12 outside
  // the outline.
  const ridge = times(12, (index): Point => [index * 150 - 30, top + (random() - 0.5) * rough * 2])
  const fill = canvas.linear([colour, mix(colour, '#ffffff', 0.28)])
  return path(
    `${line(ridge)}V${bottom}H-30Z`,
    `fill="${fill}" stroke="${colour}" stroke-width="24" stroke-linejoin="round"`,
  )
}

export function water(canvas: Canvas, colour: string, top: number, bottom: number, seed = 3) {
  const random = randomNumbers(seed)
  const glints = times(70, () => {
    // The power crowds the glints towards the far edge, where they are also smallest. With top 660
    // and bottom 830, a random 0.25 gives depth 0.125, so y is 688 and rx is 24.
    const depth = random() ** 1.5
    const y = top + 8 + depth * (bottom - top - 10)
    return ellipse(
      random() * 1600,
      y,
      14 + depth * 80,
      1 + depth * 3.4,
      `fill="#ffffff" opacity="${0.08 + random() * 0.3}"`,
    )
  })
  return [
    `<rect y="${top}" width="1600" height="${bottom - top}" fill="${canvas.linear([mix(colour, '#ffffff', 0.42), colour, mix(colour, '#001020', 0.4)])}"/>`,
    ...glints,
  ].join('')
}

/** Paving that runs towards the horizon. */
export function paving(canvas: Canvas, colour: string, top: number) {
  const random = randomNumbers(5)
  const vanishing: Point = [800, top - 420]
  const rows = times(9, row => top + (row / 8) ** 1.7 * (1200 - top))
  const slabs = rows.slice(0, -1).flatMap((near, row) =>
    times(26, column => {
      const shift = row % 2 ? 0.5 : 0
      // Column 13 stays at x 800. With top 830 a column is 150 wide at the bottom and about 80 at
      // the far edge, so 26 columns still reach past both sides.
      const across = (x: number, y: number): Point => [
        vanishing[0] + ((x - 13) * 150 * (y - vanishing[1])) / (1200 - vanishing[1]),
        y,
      ]
      const shade = mix(colour, random() > 0.5 ? '#ffffff' : '#20180f', random() * 0.16)
      const corners = [
        across(column + shift, near),
        across(column + shift + 1, near),
        across(column + shift + 1, rows[row + 1]),
        across(column + shift, rows[row + 1]),
      ]
      return path(line(corners, true), `fill="${shade}"`)
    }),
  )
  return [
    `<rect y="${top}" width="1600" height="${1200 - top}" fill="${mix(colour, '#20180f', 0.3)}"/>`,
    group(slabs.join(''), `stroke="${mix(colour, '#20180f', 0.32)}" stroke-width="2"`),
    `<rect y="${top}" width="1600" height="${1200 - top}" fill="${canvas.linear([
      [0, '#1a1420', 0.34],
      [0.25, '#1a1420', 0.05],
      [1, '#1a1420', 0.3],
    ])}"/>`,
  ].join('')
}

export function grass(canvas: Canvas, top: number) {
  const random = randomNumbers(6)
  const blades = times(420, () => {
    // depth sets both place and length, so blades grow from 8 at the top to 42 at the bottom.
    const depth = random()
    const [x, y, tall] = [random() * 1600, top + depth * (1200 - top), 8 + depth * 34]
    return `M${x.toFixed(0)} ${y.toFixed(0)}l${(random() * 14 - 7).toFixed(0)} ${(-tall).toFixed(0)}`
  })
  return [
    `<rect y="${top}" width="1600" height="${1200 - top}" fill="${canvas.linear(['#8fae62', '#4f7a3a', '#2c4f2a'])}"/>`,
    path(blades.join(''), 'stroke="#c6d98a" stroke-width="3" opacity="0.35" stroke-linecap="round"'),
  ].join('')
}

export function tree(canvas: Canvas, x: number, ground: number, tall: number, colour = '#4c7a45', seed = 1) {
  const random = randomNumbers(seed * 31)
  const crown = (cx: number, cy: number, r: number) =>
    blob(
      times(11, (index): Point => {
        const angle = (index / 11) * Math.PI * 2
        const reach = r * (0.82 + random() * 0.36)
        return [cx + Math.sin(angle) * reach, cy - Math.cos(angle) * reach * 0.92]
      }),
    )
  // top is the centre of the largest crown, not the tip: tall 300 on ground 900 gives top 702 and
  // size 102. The lighter crowns are smaller, sit further up and left, and must come after the
  // dark one.
  const top = ground - tall * 0.66
  const size = tall * 0.34
  return [
    spot(canvas, x + size * 0.3, ground + 4, size * 0.95 + 8, size * 0.12 + 8, '#0c1420', 0.35),
    path(
      `M${x - tall * 0.028} ${ground}L${x - tall * 0.014} ${top}H${x + tall * 0.014}L${x + tall * 0.028} ${ground}Z`,
      'fill="#5b4434"',
    ),
    path(crown(x, top, size), `fill="${mix(colour, '#0f2a1c', 0.45)}"`),
    path(crown(x - size * 0.12, top - size * 0.12, size * 0.8), `fill="${colour}"`),
    path(
      crown(x - size * 0.28, top - size * 0.3, size * 0.42),
      `fill="${mix(colour, '#f3f0a8', 0.34)}" opacity="0.75"`,
    ),
  ].join('')
}

export function cypress(x: number, ground: number, tall: number) {
  const half = tall * 0.1
  // The curve reaches only about 0.79 of its control width. For tall 300 the dark shape has a
  // width of 39, which draws about 31 to either side.
  const outline = (width: number) =>
    `M${x} ${ground - tall}C${x + width} ${ground - tall * 0.6} ${x + width * 1.1} ${ground - tall * 0.1} ${x} ${ground}C${x - width * 1.1} ${ground - tall * 0.1} ${x - width} ${ground - tall * 0.6} ${x} ${ground - tall}Z`
  return (
    path(outline(half * 1.3), 'fill="#24402f"') +
    path(outline(half * 0.6), `fill="#47704c" opacity="0.7" transform="translate(${-half * 0.3} 0)"`)
  )
}

export function lampPost(canvas: Canvas, x: number, ground: number, tall: number, lit = false) {
  // Only the post stretches with tall; foot and lantern keep their size and would overlap below
  // 94. The glow comes first, to lie behind the metal.
  const top = ground - tall
  return [
    lit
      ? ellipse(
          x,
          top + 26,
          150,
          150,
          `fill="${canvas.radial([
            [0, '#ffdf8a', 0.75],
            [1, '#ffdf8a', 0],
          ])}"`,
        )
      : '',
    path(`M${x - 5} ${ground}L${x - 3} ${top + 60}H${x + 3}L${x + 5} ${ground}Z`, 'fill="#1e2630"'),
    path(`M${x - 16} ${ground}h32l-6 -34h-20Z`, 'fill="#1e2630"'),
    path(
      `M${x - 14} ${top + 60}L${x - 20} ${top + 10}H${x + 20}L${x + 14} ${top + 60}Z`,
      `fill="${lit ? '#ffe9a6' : '#cfdbe2'}" stroke="#1e2630" stroke-width="4"`,
    ),
    path(`M${x - 26} ${top + 10}L${x} ${top - 14}L${x + 26} ${top + 10}Z`, 'fill="#1e2630"'),
  ].join('')
}
