/*
 * Draws the pieces of one museum, from a loom and a blanket to bales on a quay. As a rule a stage
 * supplies the canvas and the functions here return layers of SVG text, back to front; dyersLane
 * makes its own canvas and wraps the result itself. Random numbers come from generators started
 * with fixed numbers, so the order of the calls to random is part of the picture.
 */
import { loomFloor } from '../loomHouse/building.ts'
import { Canvas } from './canvas.ts'
import { drawFloorPlan } from './floorPlan.ts'
import { natural, raised } from './materials.ts'
import { rug } from './objects/flat.ts'
import { onQuay } from './seaRoadsScenes.ts'
import { blob, ellipse, group, type Point, path, randomNumbers, times } from './shapes.ts'
import { spot } from './soft.ts'
import { mix, onCloth, onPlinth, onWall } from './stage.ts'
import { lane } from './street.ts'

/**
 * The wool picks from these by position and the pattern book by fixed index (0, 1 and 3), so
 * reordering them recolours both.
 */
const REDS = [
  '#a3271f',
  '#c8402f',
  '#8f1f24',
  '#d9583a',
  '#7a1626',
  '#e07a4a',
  '#b5304a',
  '#932a1c',
  '#c2552a',
]

export const loomHouseDrawings = {
  'loom-house-plan': () => drawFloorPlan(loomFloor),
  loom: () => onPlinth('sand', loom, { scale: 1.1, width: 380 }),
  'blue-blanket': () =>
    onWall('amber', canvas =>
      rug(canvas, {
        rows: ['#23507a', '#2b5f8c', '#1d466c', '#336a94', '#27567f'],
        dark: '#10263c',
        light: '#eef0e4',
        bright: '#7fb0b8',
        heart: '#c8402f',
      }),
    ),
  'red-wool': () => onCloth('sage', wool, { height: 24 }),
  'pattern-book': () => onCloth('clay', patternBook),
  'dyers-lane': dyersLane,
  'wool-pier': () => onQuay('morning', bales, 1),
}

function loom(canvas: Canvas) {
  const wood = (d: string, seed: number) =>
    raised(canvas, natural(canvas, d, '#8a5a34', 'upright', 0.8, seed), { height: 8, shine: 0.3 })
  // Warp threads stand 12 apart from -270 to 270. The cloth painted over them hides their lower
  // part, and the same 46 places return as faint dark lines on top of it, so keep both in step.
  const threads = times(46, index => `M${-270 + index * 12} -700V-180`)
  // Stripes lie 34 apart but are 34.5 tall; the overlap of 0.5 keeps hairline gaps from showing
  // between them.
  const stripes = ['#c8402f', '#efe0c0', '#23507a', '#efe0c0', '#d9963a', '#c8402f', '#efe0c0'].map(
    (colour, index) => `<rect x="-272" y="${-400 + index * 34}" width="546" height="34.5" fill="${colour}"/>`,
  )
  // The diamonds reach from -264 to -230, inside the fifth stripe, which runs from -400 + 4 * 34 =
  // -264 to -229.5. If the stripes move, these numbers must follow.
  const diamonds = times(13, index =>
    path(`M${-252 + index * 42} -247l17 -17l17 17l-17 17Z`, 'fill="#efe0c0"'),
  )
  return [
    wood('M-400 0V-780H-340V0ZM340 0V-780H400V0Z', 3),
    wood('M-420 -800H420V-744H-420ZM-340 -200H340V-150H-340Z', 5),
    path(threads.join(''), 'stroke="#f6ecd6" stroke-width="3"'),
    ...stripes,
    ...diamonds,
    path(
      times(46, index => `M${-270 + index * 12} -400v238`).join(''),
      'stroke="#1a0c08" stroke-opacity="0.18" stroke-width="3"',
    ),
    wood('M-330 -470H330V-430H-330Z', 7),
    wood('M-120 -420C-60 -446 60 -446 120 -420C60 -394 -60 -394 -120 -420Z', 9),
    ellipse(0, -420, 46, 9, 'fill="#c8402f"'),
    wood('M-300 0V-70H300V0H270V-40H-270V0Z', 4),
  ].join('')
}

function wool(canvas: Canvas) {
  const random = randomNumbers(12)
  const ball = (x: number, y: number, r: number, colour: string) => {
    const strands = times(11, index => {
      // Strands share both end points and differ in the bend, from -1.1r to 1.1r. A quadratic
      // curve goes half way to its control point, so the outermost reach 0.55r and stay within the
      // ball.
      const bend = (index / 10 - 0.5) * r * 2.2
      return path(`M${-r} 0Q0 ${bend} ${r} 0`, 'fill="none"')
    })
    return group(
      [
        spot(canvas, 12, 20, r * 1.18, r * 1.16, '#000000', 0.6),
        ellipse(
          0,
          0,
          r,
          r,
          `fill="${canvas.radial([mix(colour, '#ffffff', 0.35), colour, mix(colour, '#14060a', 0.6)], 0.35, 0.3, 0.8)}"`,
        ),
        group(
          strands.join(''),
          `stroke="${mix(colour, '#14060a', 0.45)}" stroke-width="4" opacity="0.7" transform="rotate(${random() * 180})"`,
        ),
        group(
          strands.slice(2, 9).join(''),
          `stroke="${mix(colour, '#ffffff', 0.35)}" stroke-width="4" opacity="0.7" transform="rotate(${random() * 180})"`,
        ),
      ].join(''),
      `transform="translate(${x} ${y})"`,
    )
  }
  // Rows hold 5, 4 and 5 balls, the middle one shifted by 130, half the spacing. The radius is
  // drawn before ball takes two more numbers for its angles, so each ball uses three, and a change
  // here alters those after it.
  const rows = times(3, row =>
    times(5 - (row % 2), column =>
      ball(
        -520 + (row % 2) * 130 + column * 260,
        -270 + row * 260,
        122 + random() * 14,
        REDS[(row * 5 + column) % REDS.length],
      ),
    ).join(''),
  )
  return [
    ...rows,
    path('M520 300C640 380 700 300 760 420', 'fill="none" stroke="#a3271f" stroke-width="7"'),
  ].join('')
}

function patternBook(canvas: Canvas) {
  const page = (side: number) => {
    const x = side < 0 ? -560 : 0
    const squares = times(12, row =>
      times(9, column => {
        // Counts steps from the centre of a motif at column 4, repeated every six rows around row
        // 3. Row 1, column 2 gives 2 + 2 = 4, which is blue on the left page; the right page adds
        // the row, 4 + 1 = 5, and 5 % 5 = 0 stays bare.
        const far = Math.abs(column - 4) + Math.abs((row % 6) - 3)
        const colour =
          side < 0
            ? [REDS[0], '', REDS[3], '', '#23507a'][far % 5]
            : ['', '#23507a', '#d9963a', '', REDS[1]][(far + row) % 5]
        return colour
          ? `<rect x="${x + 62 + column * 50}" y="${-310 + row * 50}" width="47" height="47" fill="${colour}" opacity="0.85"/>`
          : ''
      }).join(''),
    )
    const grid = [
      ...times(10, column => `M${x + 60 + column * 50} -312v602`),
      ...times(13, row => `M${x + 60} ${-312 + row * 50}h450`),
    ]
    return [
      natural(canvas, `M${x} -390H${x + 560}V370H${x}Z`, '#f3ead2', 'paper', 0.5, side + 4),
      path(grid.join(''), 'stroke="#7f95a8" stroke-width="2"'),
      ...squares,
    ].join('')
  }
  return [
    raised(canvas, natural(canvas, 'M-590 -420H590V400H-590Z', '#3f4a3a', 'worn'), { height: 7, shine: 0.2 }),
    page(-1),
    page(1),
    `<rect x="-70" y="-390" width="140" height="760" fill="${canvas.linear(
      [
        [0, '#2a1a10', 0],
        [0.5, '#2a1a10', 0.45],
        [1, '#2a1a10', 0],
      ],
      0,
      0,
      1,
      0,
    )}"/>`,
    raised(canvas, path('M300 -60L640 -330L662 -302L322 -32L286 -24Z', 'fill="#d9a43a"'), { height: 5 }),
    path('M286 -24L300 -60L322 -32Z', 'fill="#2a2026"'),
  ].join('')
}

function dyersLane() {
  const canvas = new Canvas()
  const random = randomNumbers(7)
  const colours = ['#c8402f', '#23507a', '#e0a63a', '#7a1f5c', '#3f8f7a', '#d9734a']
  // Height, half the width and number of skeins, from the smallest line to the largest, so that
  // the larger ones are painted over the smaller.
  const lines = [
    [330, 500, 12],
    [240, 640, 14],
    [120, 860, 16],
  ].map(([y, half, skeins]) => {
    const size = half / 500
    const hanging = times(skeins, index => {
      const x = 800 - half + ((index + 0.5) / skeins) * half * 2
      // This parabola is 0 at the ends and 1 in the middle, and 40 * size matches the rope: its
      // control point hangs 80 * size down and the curve reaches half of that. Change one number
      // alone and the skeins leave the rope.
      const sag = 1 - ((x - 800) / half) ** 2
      const colour = colours[Math.floor(random() * colours.length)]
      const top = y + sag * 40 * size
      const long = (110 + random() * 70) * size
      return path(
        `M${x - 16 * size} ${top}C${x - 34 * size} ${top + long * 0.6} ${x - 24 * size} ${top + long} ${x} ${top + long}S${x + 34 * size} ${top + long * 0.6} ${x + 16 * size} ${top}Z`,
        `fill="${canvas.linear([mix(colour, '#ffffff', 0.22), colour, mix(colour, '#100a14', 0.35)], 0, 0, 1, 0.5)}"`,
      )
    })
    return (
      path(
        `M${800 - half} ${y}Q800 ${y + 80 * size} ${800 + half} ${y}`,
        `fill="none" stroke="#4a3a2c" stroke-width="${5 * size}"`,
      ) + hanging.join('')
    )
  })
  return canvas.svg(
    [
      lane(canvas, {
        time: 'noon',
        width: 4,
        walls: ['#f0e0c2', '#dca27a', '#e9cf9c', '#cfd6cc'],
        shutters: ['#3f7d8c', '#8a4a34'],
        paving: '#b5a48e',
        seed: 21,
      }),
      ...lines,
      ...['#c8402f', '#23507a'].map((colour, index) =>
        spot(canvas, 640 + index * 330, 1090, 200, 34, colour, 0.45),
      ),
    ].join(''),
  )
}

function bales(canvas: Canvas) {
  const bale = (x: number, y: number, wide: number, seed: number) => {
    const random = randomNumbers(seed)
    const corners: Point[] = [
      [-1, -0.62],
      [-0.3, -0.78],
      [0.4, -0.7],
      [1, -0.58],
      [1.05, 0],
      [0.96, 0.02],
      [-0.96, 0.02],
      [-1.06, -0.1],
    ]
    // Only x is jittered, by a factor from 0.96 to 1.04, so that the sack keeps its flat bottom.
    const sack = corners.map(([cx, cy]): Point => [x + cx * wide * (0.96 + random() * 0.08), y + cy * wide])
    return [
      raised(canvas, natural(canvas, blob(sack, 5), '#e6dcc4', 'paper', 0.8, seed), {
        height: 24,
        shine: 0.08,
      }),
      path(
        `M${x - wide * 0.4} ${y - wide * 0.74}V${y}M${x + wide * 0.4} ${y - wide * 0.68}V${y}M${x - wide} ${y - wide * 0.34}H${x + wide}`,
        'stroke="#8a6a3f" stroke-width="9" fill="none"',
      ),
    ].join('')
  }
  // The third bale stands 150 higher and comes last, in front of the two it rests on.
  return [bale(-300, -10, 210, 3), bale(170, 0, 230, 5), bale(-90, -150, 190, 7)].join('')
}
