/*
 * Draws jars, bottles, a bell and a lamp as SVG markup. Most are described by a profile of radius
 * and height pairs from the foot upwards, from which a shared builder makes a function that takes
 * the canvas. Heights in these descriptions are positive, while in the drawing a height of 440
 * lies at y = -440. The larger scenes call such a function and add cracks, corks, soup or timber
 * around it in painting order.
 */
import type { Canvas } from '../canvas.ts'
import { natural, raised } from '../materials.ts'
import { curve, ellipse, group, line, type Point, path, times } from '../shapes.ts'
import { spot } from '../soft.ts'
import { emblem } from './emblems.ts'
import { type Surface, vessel } from './vessel.ts'

/**
 * The handle starts at radius 60, inside a wall that is about 65 wide at that height, so the joint
 * overlaps the body and shows no gap.
 */
export const wineAmphora = vessel({
  colour: '#c5784a',
  profile: [
    [34, 0],
    [40, 40],
    [80, 120],
    [165, 330],
    [185, 480],
    [150, 600],
    [78, 670],
    [62, 760],
    [66, 850],
    [84, 862],
    [84, 890],
  ],
  handles: [
    [
      [60, 840],
      [140, 826],
      [168, 730],
      [140, 606],
    ],
  ],
})

/**
 * The bands lie within the profile's 0 to 870. The second colour of the wave bands repeats that of
 * the jar and has to change with it.
 */
export const oilJar = vessel({
  colour: '#b98458',
  seed: 5,
  profile: [
    [120, 0],
    [150, 60],
    [290, 300],
    [330, 520],
    [280, 700],
    [190, 780],
    [185, 820],
    [225, 835],
    [225, 870],
  ],
  handles: [
    [
      [262, 700],
      [350, 680],
      [360, 600],
      [318, 580],
    ],
  ],
  handleWidth: 40,
  bands: [
    { from: 330, to: 350, colour: '#7c4a2c' },
    { from: 560, to: 610, colour: '#7c4a2c', motif: 'waves', on: '#b98458' },
    { from: 640, to: 690, colour: '#7c4a2c', motif: 'waves', on: '#b98458' },
  ],
})

const INK = '#5b2a1a'

/** Eight arms that find their way round the pot. */
function octopus(surface: Surface) {
  // Pairs of angle and height on the pot, from the head outwards. Angle 0 is the middle of the
  // front.
  const arms: Point[][] = [
    [
      [-0.1, 330],
      [-0.5, 380],
      [-0.9, 400],
      [-1.2, 360],
      [-1.1, 310],
      [-0.95, 330],
    ],
    [
      [-0.12, 300],
      [-0.5, 300],
      [-0.85, 270],
      [-1.2, 270],
      [-1.4, 310],
    ],
    [
      [-0.1, 280],
      [-0.35, 230],
      [-0.7, 200],
      [-1, 220],
      [-0.98, 250],
      [-0.84, 245],
    ],
    [
      [-0.05, 270],
      [-0.12, 200],
      [-0.36, 160],
      [-0.6, 150],
      [-0.62, 178],
      [-0.48, 180],
    ],
  ]
  // The right arms mirror the left by changing the sign of the angle; lifting them by 8 keeps the
  // two sides from being exact copies.
  const all = [...arms, ...arms.map(arm => arm.map(([angle, height]): Point => [-angle, height + 8]))]
  // An arm is smoothed while still in angles and heights, and then laid on the surface, so that it
  // bends with the pot.
  const drawn = all.map(arm => {
    const points = curve(arm, 8).map(([angle, height]) => surface(angle, height))
    // A stroke has one width, so the taper is built from six pieces with widths from 27 down to 8.
    // Rounding the start down and the end up makes neighbours overlap: with 41 points the first
    // piece takes 0 to 7 and the second 6 to 14.
    const parts = times(6, part => {
      const from = Math.floor((part / 6) * (points.length - 1))
      const to = Math.ceil(((part + 1) / 6) * (points.length - 1))
      return path(line(points.slice(from, to + 1)), `stroke-width="${27 - part * 3.8}"`)
    })
    // One point in three carries a sucker, each 0.25 smaller than the one before. The radius would
    // reach 0 at the twenty-first, which limits how finely an arm may be divided.
    const suckers = points
      .filter((_, index) => index % 3 === 1)
      .map(([x, y], index) => ellipse(x, y, 5 - index * 0.25, 5 - index * 0.25, ''))
    return (
      group(parts.join(''), `fill="none" stroke="${INK}" stroke-linecap="round"`) +
      group(suckers.join(''), 'fill="#e3c08c"')
    )
  })
  const head = [
    [-0.16, 300],
    [-0.26, 350],
    [-0.2, 418],
    [0, 440],
    [0.2, 418],
    [0.26, 350],
    [0.16, 300],
    [0, 270],
  ] as const
  // The first point is repeated so that the smoothing also runs through the seam.
  const outline = line(
    curve([...head, head[0]], 6).map(([angle, height]) => surface(angle, height)),
    true,
  )
  const eyes = [-0.1, 0.1].map(angle => {
    const [x, y] = surface(angle, 352)
    return ellipse(x, y, 19, 22, 'fill="#f3dcae"') + ellipse(x, y + 2, 9, 11, `fill="${INK}"`)
  })
  // The head covers the roots of the arms, and the eyes lie on the head.
  return drawn.join('') + path(outline, `fill="${INK}"`) + eyes.join('')
}

/**
 * The bands leave heights 115 to 470 empty, and the octopus stays within 150 to 440. A new band or
 * a taller figure has to respect that space.
 */
export const octopusJug = vessel({
  colour: '#e3c08c',
  jug: true,
  profile: [
    [110, 0],
    [120, 20],
    [190, 120],
    [250, 270],
    [240, 400],
    [160, 510],
    [90, 570],
    [80, 640],
    [110, 690],
    [118, 705],
  ],
  handles: [
    [
      [95, 670],
      [200, 690],
      [240, 600],
      [190, 470],
    ],
  ],
  bands: [
    { from: 20, to: 60, colour: INK },
    { from: 75, to: 115, colour: INK, motif: 'waves', on: '#e3c08c' },
    { from: 470, to: 512, colour: INK, motif: 'meander', on: '#e3c08c' },
    { from: 522, to: 534, colour: INK },
    { from: 590, to: 636, colour: INK, motif: 'tongues', on: '#e3c08c' },
  ],
  picture: octopus,
})

/** Seen from above and a little from the side, with its flame lit. */
export function shipLamp(canvas: Canvas) {
  const clay = (d: string, colour: string, height: number) =>
    raised(canvas, natural(canvas, d, colour, 'worn', 0.7, 3), { height, shine: 0.15 })
  // The glow goes first so that it lies behind the lamp. The round picture is drawn at the origin,
  // squeezed to half its height and then moved, which fits it to the top seen at a slant;
  // squeezing after the move would shift it as well.
  return [
    ellipse(
      -330,
      -190,
      380,
      330,
      `fill="${canvas.radial([
        [0, '#ffd27a', 0.65],
        [0.4, '#ff9f45', 0.2],
        [1, '#ff9f45', 0],
      ])}"`,
    ),
    path('M190 -150C330 -250 380 -90 200 -70', 'fill="none" stroke="#8a4f2c" stroke-width="38"'),
    path('M190 -154C320 -240 360 -96 200 -78', 'fill="none" stroke="#d99a6a" stroke-width="12"'),
    clay(
      'M-380 -150C-330 -190 -270 -190 -220 -200C-120 -260 130 -260 210 -150C240 -70 160 0 0 0C-120 0 -190 -40 -230 -90C-290 -100 -350 -100 -380 -150Z',
      '#c07a4c',
      22,
    ),
    ellipse(0, -146, 170, 66, 'fill="#a8623a"'),
    ellipse(0, -142, 158, 58, 'fill="#c98656"'),
    group(emblem('ship', 0, 0, 170, '#5a2a16'), 'transform="translate(0 -142) scale(1 0.5)"'),
    ellipse(-318, -150, 36, 15, 'fill="#1a0c08"'),
    path('M-318 -154V-180', 'stroke="#2a1a12" stroke-width="10"'),
    path(
      'M-318 -340C-270 -270 -264 -190 -318 -172C-372 -190 -366 -270 -318 -340Z',
      `fill="${canvas.linear(['#fff8d8', '#ffd766', '#ff9436'])}"`,
    ),
  ].join('')
}

const bowl = vessel({
  colour: '#c9a27a',
  seed: 9,
  profile: [
    [110, 0],
    [115, 26],
    [240, 110],
    [316, 230],
    [324, 262],
  ],
  bands: [
    { from: 196, to: 226, colour: '#3f6f78', motif: 'dots', on: '#c9a27a' },
    { from: 234, to: 242, colour: '#3f6f78' },
  ],
})

/**
 * SVG applies the last transform first, so the bowl is slanted and then tipped. The crack is
 * outside that group and its points are already those of the tipped bowl. A thin light line, 3 to
 * the right, gives it an edge.
 */
export function crookedBowl(canvas: Canvas) {
  return [
    group(bowl(canvas), 'transform="rotate(-7) skewX(-9)"'),
    path(
      'M96 -250L70 -206L92 -170L60 -120L74 -84',
      'fill="none" stroke="#3a2014" stroke-width="6" stroke-linejoin="round"',
    ),
    path('M99 -249L73 -205L95 -169L63 -119', 'fill="none" stroke="#f0cfa6" stroke-width="2.5" opacity="0.8"'),
  ].join('')
}

const bell = vessel({
  colour: '#a87b3f',
  gloss: 0.55,
  seed: 12,
  profile: [
    [270, 0],
    [262, 26],
    [214, 90],
    [180, 220],
    [166, 350],
    [128, 420],
    [50, 444],
    [40, 450],
  ],
  bands: [
    { from: 60, to: 72, colour: '#6a4a1e' },
    { from: 250, to: 300, colour: '#6a4a1e', motif: 'leaves', on: '#b98a4a' },
    { from: 312, to: 320, colour: '#6a4a1e' },
  ],
})

/** Hangs in a frame of old ship's timber. */
export function fogBell(canvas: Canvas) {
  const wood = (d: string, seed: number) =>
    raised(canvas, natural(canvas, d, '#6b4428', 'upright', 0.8, seed), { height: 9, shine: 0.2 })
  // The clapper is painted before the bell, whose mouth hangs at y = -220, so just the part below
  // the rim remains visible. The beam follows the hanging loop and hides its upper end, and the
  // rope comes last.
  return [
    wood('M-400 0L-360 -780H-310L-330 0ZM400 0L360 -780H310L330 0Z', 3),
    ellipse(0, -180, 52, 52, `fill="${canvas.radial(['#9aa0a8', '#4a4f58', '#1a1d22'], 0.35, 0.3, 0.7)}"`),
    group(bell(canvas), 'transform="translate(0 -220)"'),
    path(
      'M0 -650V-720M-40 -660Q0 -740 40 -660',
      'fill="none" stroke="#6a4a1e" stroke-width="26" stroke-linecap="round"',
    ),
    raised(canvas, natural(canvas, 'M-430 -800H430V-722H-430Z', '#7a5030', 'wood', 0.8), {
      height: 9,
      shine: 0.2,
    }),
    path('M0 -140V-40', 'stroke="#d9b981" stroke-width="11" stroke-linecap="round"'),
  ].join('')
}

/**
 * The second argument stretches the three belly radii and nothing else. Foot, neck and mouth stay
 * equal, so one cork fits any of these flasks.
 */
const flask = (colour: string, round: number) =>
  vessel({
    colour,
    glass: true,
    gloss: 0.75,
    profile: [
      [46, 0],
      [100 * round, 50],
      [128 * round, 140],
      [96 * round, 240],
      [34, 300],
      [26, 380],
      [50, 410],
      [54, 420],
    ],
  })

export function blueBottles(canvas: Canvas) {
  const cork = 'M-20 0L-24 -52H24L20 0Z'
  // Painting order: the two at the sides, then the largest in front. The cork goes to index 2, so
  // reordering the list would move it to another bottle.
  return [
    { x: -250, y: -12, scale: 0.95, bottle: flask('#2f6fc0', 1) },
    { x: 250, y: -14, scale: 1.12, bottle: flask('#2a9aa8', 0.82) },
    { x: 0, y: 14, scale: 1.3, bottle: flask('#2348a8', 0.95) },
  ]
    .map(({ x, y, scale, bottle }, index) =>
      group(
        [
          spot(canvas, 70, 6, 142, 30, '#2a5fb0', 0.4),
          bottle(canvas),
          index === 2
            ? group(
                raised(canvas, natural(canvas, cork, '#b98a5a', 'worn'), { height: 4 }),
                'transform="translate(0 -410)"',
              )
            : '',
        ].join(''),
        `transform="translate(${x} ${y}) scale(${scale})"`,
      ),
    )
    .join('')
}

const pot = vessel({
  colour: '#5a4438',
  gloss: 0.16,
  seed: 21,
  profile: [
    [140, 0],
    [230, 60],
    [290, 190],
    [270, 330],
    [220, 400],
    [250, 430],
    [256, 446],
  ],
  handles: [
    [
      [250, 420],
      [350, 400],
      [350, 290],
      [276, 270],
    ],
  ],
})

export function soupPot(canvas: Canvas) {
  // A spiral like that of a sunflower: turns of 2.4 radians with a square root for the distance
  // spread the lentils evenly. Flattened to 196 by 22, it keeps their centres inside the soup of
  // 206 by 25.
  const lentils = times(60, index => {
    const angle = index * 2.4
    const reach = Math.sqrt(index / 60)
    return ellipse(
      Math.sin(angle) * reach * 196,
      -440 + Math.cos(angle) * reach * 22,
      12,
      6,
      `fill="${['#b0703a', '#c98a4a', '#8f5a2c'][index % 3]}"`,
    )
  })
  // The soup lies at -440, just under the rim at 446. The spoon handle follows it and rises out of
  // the pot, with its highlight moved 4 up and to the left.
  return [
    pot(canvas),
    ellipse(0, -440, 206, 25, 'fill="#7a4a26"'),
    ...lentils,
    ellipse(60, -442, 20, 12, 'fill="#3a4a24"'),
    path('M-70 -470L210 -760', 'stroke="#6f4a2c" stroke-width="24" stroke-linecap="round"'),
    path('M-74 -474L206 -764', 'stroke="#b98a5a" stroke-width="8" stroke-linecap="round"'),
  ].join('')
}
