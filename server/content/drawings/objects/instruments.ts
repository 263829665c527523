/*
 * Draws instruments of navigation and astronomy as SVG markup: an astrolabe, an octant, compasses,
 * a star globe and a lighthouse lens. They are layered from back to front, with brass and wood
 * passed through the same relief step. Round ones are centred on (0, 0), while the globe and the
 * lens stand on it and rise into negative y. Rings, scale marks and the compass card are shared
 * helpers, and angles in them start at the top and run clockwise.
 */
import type { Canvas } from '../canvas.ts'
import { metal, natural, raised } from '../materials.ts'
import { around, ellipse, group, line, type Point, path, times } from '../shapes.ts'
import { spot } from '../soft.ts'
import { mix } from '../stage.ts'
import { emblem } from './emblems.ts'

/**
 * Path data for a flat ring. The two circles run in opposite directions, so the hole stays open
 * under either fill rule of SVG. The second radius has to be the smaller one.
 */
const ring = (outer: number, inner: number) =>
  `M${-outer} 0a${outer} ${outer} 0 1 0 ${2 * outer} 0a${outer} ${outer} 0 1 0 ${-2 * outer} 0ZM${-inner} 0a${inner} ${inner} 0 1 1 ${2 * inner} 0a${inner} ${inner} 0 1 1 ${-2 * inner} 0Z`

/** Marks round a ring; every `long`th one is longer. */
function marks(count: number, radius: number, length: number, long: number, width: number) {
  // The first mark stands at the top. Marks grow inwards from the radius, long ones by the full
  // length and the rest by half.
  const strokes = times(count, index => {
    const angle = (index / count) * Math.PI * 2
    // With 180 marks, radius 424, length 44 and every fifth long, marks lie 2 degrees apart and
    // end at 402 or, each 10 degrees, at 380. The count should divide evenly by long, or the
    // spacing breaks where the circle closes.
    const reach = radius - length * (index % long ? 0.5 : 1)
    return `M${(Math.sin(angle) * radius).toFixed(1)} ${(-Math.cos(angle) * radius).toFixed(1)}L${(Math.sin(angle) * reach).toFixed(1)} ${(-Math.cos(angle) * reach).toFixed(1)}`
  })
  return path(strokes.join(''), `stroke="#2e1c0c" stroke-width="${width}" opacity="0.8"`)
}

/**
 * Discs shrink from 440 to 340, then the pierced net and the rule lie on top.
 */
export function astrolabe(canvas: Canvas) {
  const brass = metal(canvas, 'brass')
  // Circles whose radius falls by 46.2 while the centre rises by 30. As the step in radius is
  // larger, they nest without touching, crowded at the top and wide apart below.
  const lines = [0.86, 0.72, 0.58, 0.44, 0.3].map((share, index) =>
    ellipse(0, -30 * index, 330 * share, 330 * share, 'fill="none"'),
  )
  // The net: a ring off the middle for the sun's path, and hooks for the stars.
  const hooks: [angle: number, reach: number][] = [
    [18, 250],
    [52, 190],
    [80, 262],
    [118, 176],
    [150, 240],
    [196, 150],
    [222, 252],
    [250, 186],
    [286, 258],
    [316, 170],
    [342, 226],
  ]
  // A hook is drawn pointing straight up, with its tip 22 beyond its reach, and then turned about
  // the centre. Odd and even ones curl to opposite sides.
  const pointers = hooks.map(([angle, reach], index) =>
    path(
      `M-16 ${-reach + 70}C-30 ${-reach + 40} ${index % 2 ? 22 : -26} ${-reach + 24} 0 ${-reach - 22}C${index % 2 ? 8 : -8} ${-reach + 20} 26 ${-reach + 36} 16 ${-reach + 70}Z`,
      `transform="rotate(${angle})"`,
    ),
  )
  // The parts are gathered into one group, filled and raised together, so that overlapping rings,
  // bars and hooks read as a single sheet of metal. The small ring reaches 112 + 158 = 270 upwards
  // and so just meets the inner edge of the large one at 272.
  const net = [
    path(ring(300, 272), 'fill-rule="evenodd"'),
    group(path(ring(158, 128), 'fill-rule="evenodd"'), 'transform="translate(0 -112)"'),
    path('M-290 -12H290V12H-290ZM-12 -290H12V290H-12Z', ''),
    path(ring(96, 70), 'fill-rule="evenodd"'),
    ...pointers,
  ]
  return [
    raised(canvas, path('M-70 -410C-90 -470 -40 -500 0 -540C40 -500 90 -470 70 -410Z', `fill="${brass}"`), {
      height: 9,
    }),
    ellipse(0, -560, 40, 40, `fill="none" stroke="${metal(canvas, 'gold')}" stroke-width="14"`),
    raised(canvas, ellipse(0, 0, 440, 440, `fill="${brass}"`), { height: 12, shine: 0.6 }),
    marks(180, 424, 44, 5, 3),
    ellipse(0, 0, 372, 372, 'fill="none" stroke="#2e1c0c" stroke-width="4" opacity="0.7"'),
    ellipse(0, 0, 340, 340, `fill="${canvas.radial(['#b98a3c', '#7d5520', '#4d3212'], 0.4, 0.35, 0.7)}"`),
    group(
      group(lines.join(''), 'stroke="#e8c878" stroke-width="3" opacity="0.55"'),
      `clip-path="${canvas.clip('<circle r="338"/>')}"`,
    ),
    group(
      raised(canvas, group(net.join(''), `fill="${metal(canvas, 'gold')}"`), { height: 6, shine: 0.8 }),
      'transform="rotate(-14)"',
    ),
    raised(
      canvas,
      path(
        'M-400 -15H-60Q0 -50 60 -15H400L384 15H60Q0 50 -60 15H-384Z',
        `fill="${brass}" transform="rotate(38)"`,
      ),
      { height: 5 },
    ),
    raised(canvas, ellipse(0, 0, 26, 26, `fill="${metal(canvas, 'bronze')}"`), { height: 6 }),
  ].join('')
}

/**
 * Everything is measured from a pivot at (0, -440), near the top, with the curved scale far below
 * it.
 */
export function octant(canvas: Canvas) {
  const ebony = '#3a2519'
  // Turns degrees and a distance into a point. Here 0 points straight down and positive angles go
  // to the right: angle 0 at 900 gives (0, 460). A negative distance lands beyond the pivot, which
  // the brass arm uses to reach past it.
  const at = (angle: number, radius: number): Point => [
    Math.sin((angle * Math.PI) / 180) * radius,
    -440 + Math.cos((angle * Math.PI) / 180) * radius,
  ]
  // 21 points in 20 equal steps. The start may be the larger angle, and the points then run
  // backwards.
  const arc = (radius: number, from: number, to: number) =>
    times(21, step => at(from + ((to - from) * step) / 20, radius))
  // Out along the rim and back along the inner edge, so that closing the line yields a curved band
  // rather than a crossed shape.
  const limb = line([...arc(900, -27, 27), ...arc(800, 27, -27)], true)
  // The width is in degrees, so a leg spreads with its distance: 2.6 degrees is about 39 units to
  // either side at 850. It ends there to lie within the limb, which covers 800 to 900.
  const leg = (angle: number, width: number) =>
    line([at(angle - 1, 20), at(angle + 1, 20), at(angle + width, 850), at(angle - width, 850)], true)
  // 61 marks over 48 degrees stand 0.8 degrees apart, and each fifth is longer, which makes 4
  // degrees between long ones. They start at 892, the outer edge of the ivory strip, and stay
  // inside its inner edge at 846.
  const scale = times(61, index => {
    const angle = -24 + (index / 60) * 48
    const [a, b] = [at(angle, 892), at(angle, index % 5 ? 872 : 850)]
    return `M${a[0].toFixed(1)} ${a[1].toFixed(1)}L${b[0].toFixed(1)} ${b[1].toFixed(1)}`
  })
  const brass = metal(canvas, 'brass')
  const frame = [
    leg(-24, 2.6),
    leg(24, 2.6),
    line([at(-22, 470), at(22, 470), at(22, 520), at(-22, 520)], true),
    limb,
  ]
  // Wood first, then ivory with its marks, then brass over both. The arm crosses the scale around
  // 9 degrees, and the mirror with its glass is turned by -9 about the pivot to match; these
  // angles belong together. The three coloured shades turn about one common point, which keeps
  // them in line.
  return [
    raised(canvas, frame.map(d => natural(canvas, d, ebony, 'upright', 0.7)).join(''), {
      height: 7,
      shine: 0.5,
    }),
    path(
      line([...arc(892, -25, 25), ...arc(846, 25, -25)], true),
      `fill="${canvas.linear(['#fffaf0', '#e6d8b8'])}"`,
    ),
    path(scale.join(''), 'stroke="#2a1a10" stroke-width="3.5"'),
    raised(
      canvas,
      [
        path(line([at(8, -40), at(14, -40), at(10.6, 900), at(7.4, 900)], true), ''),
        path('M-34 -500H62V-404H-34Z', 'transform="rotate(-9 0 -440)"'),
        path('M-330 -60H-180V-24H-330Z', 'transform="rotate(20 -250 -40)"'),
      ]
        .map(part => group(part, `fill="${brass}"`))
        .join(''),
      { height: 6 },
    ),
    path(
      'M-22 -484H50V-420H-22Z',
      `fill="${canvas.linear(['#dff1f7', '#7ea6b8'], 0, 0, 1, 1)}" transform="rotate(-9 0 -440)"`,
    ),
    ...['#c8553a', '#d9a93a', '#4f8f6a'].map((colour, index) =>
      path(
        `M${190 + index * 30} -130h22v76h-22Z`,
        `fill="${colour}" fill-opacity="0.8" stroke="${brass}" stroke-width="7" transform="rotate(-22 220 -90)"`,
      ),
    ),
  ].join('')
}

/** The card of a compass. Turned cards point elsewhere than north. */
export function compassRose(
  canvas: Canvas,
  radius: number,
  turn: number,
  colours: readonly [string, string],
) {
  // Lengths depend on the position: the four main points reach 0.76 of the radius, the four
  // between them 0.58, and the remaining eight 0.36.
  const rays = times(16, index => ({
    angle: index * 22.5,
    reach: radius * (index % 4 === 0 ? 0.76 : index % 2 === 0 ? 0.58 : 0.36),
  }))
  // Shortest first, so that the long points cover the roots of the short ones. The angle travels
  // with each ray because its place in the list no longer tells it.
  const all = rays.sort((a, b) => a.reach - b.reach)
  // Two slim triangles meet along the middle line, one per colour, which gives the point a lit and
  // a shaded half.
  const points = all.map(({ angle, reach }) =>
    group(
      path(`M0 0L${-radius * 0.085} ${-radius * 0.15}L0 ${-reach}Z`, `fill="${colours[0]}"`) +
        path(`M0 0L${radius * 0.085} ${-radius * 0.15}L0 ${-reach}Z`, `fill="${colours[1]}"`),
      `transform="rotate(${angle})"`,
    ),
  )
  // The turn applies to the whole card, lily included, so with 38 the lily sits 38 degrees
  // clockwise from the top. Sizes scale with the radius, but the stroke widths are fixed.
  return group(
    [
      ellipse(
        0,
        0,
        radius,
        radius,
        `fill="${canvas.radial(['#fffaf0', '#f0e0bd', '#d3b884'], 0.4, 0.35, 0.75)}"`,
      ),
      ellipse(0, 0, radius * 0.93, radius * 0.93, `fill="none" stroke="${colours[0]}" stroke-width="4"`),
      marks(72, radius * 0.93, radius * 0.06, 6, 3),
      ...points,
      emblem('lily', 0, -radius * 0.84, radius * 0.16, '#b3261e'),
      ellipse(0, 0, radius * 0.06, radius * 0.06, 'fill="#d9a441"'),
    ].join(''),
    `transform="rotate(${turn})"`,
  )
}

/**
 * The card is turned by 38 while the needle, painted after it and outside its group, still points
 * straight up. A dark well of 424 shows as a thin line around the brass ring, and again between
 * the ring's inner edge at 372 and the card at 366.
 */
export function boxCompass(canvas: Canvas) {
  const box =
    'M-480 -460Q-480 -480 -460 -480H460Q480 -480 480 -460V460Q480 480 460 480H-460Q-480 480 -480 460Z'
  return [
    raised(canvas, natural(canvas, box, '#8a532c', 'wood', 0.8, 6), { height: 10, shine: 0.5 }),
    ellipse(0, 0, 424, 424, 'fill="#22130b"'),
    raised(canvas, path(ring(420, 372), `fill="${metal(canvas, 'brass')}" fill-rule="evenodd"`), {
      height: 9,
      shine: 0.8,
    }),
    compassRose(canvas, 366, 38, ['#1d3f6e', '#c98f2e']),
    path('M0 -300L20 0H-20Z', 'fill="#27384f"'),
    path('M0 300L20 0H-20Z', 'fill="#d8dde2"'),
    raised(canvas, ellipse(0, 0, 24, 24, `fill="${metal(canvas, 'gold')}"`), { height: 5 }),
    path('M-290 -120A310 310 0 0 1 120 -290Q-100 -160 -290 -120Z', `fill="#ffffff" opacity="0.2"`),
  ].join('')
}

/** Stars and their figures on a dark sphere, in a wooden stand. */
export function celestialGlobe(canvas: Canvas) {
  const radius = 300
  // Stars follow a spiral with a fixed turn of 2.399963 radians, about 137.5 degrees. The square
  // root spreads them evenly over the disc instead of crowding the centre, and 0.94 keeps them off
  // the rim. No random numbers are involved, so a given index is a given star.
  const stars = times(90, (index): [number, number, number] => {
    const angle = index * 2.399963
    const reach = Math.sqrt(index / 90) * radius * 0.94
    return [Math.sin(angle) * reach, Math.cos(angle) * reach, 2.5 + ((index * 7) % 5)]
  })
  // The numbers are indices into the stars, so lines end on stars even if the radius changes. The
  // highest is 70; fewer than 71 stars would make the lookup fail. The first figure closes by
  // naming star 3 again.
  const figures = [
    [3, 8, 16, 29, 24, 11, 3],
    [40, 53, 66, 58, 45],
    [36, 49, 70, 62],
    [20, 33, 54, 46],
  ].map(indices => line(indices.map((index): Point => [stars[index][0], stars[index][1]])))
  const meridians = [0.35, 0.72].map(share => ellipse(0, 0, radius * share, radius, 'fill="none"'))
  const wood = (d: string, seed: number) =>
    raised(canvas, natural(canvas, d, '#7b4826', 'upright', 0.7, seed), { height: 9, shine: 0.4 })
  // The stand is painted first, and the globe, centred 470 above the ground, overlaps its neck:
  // the globe ends at -170 and the neck at -180. Shading is laid over the stars so that they dim
  // towards the rim too. The wooden band comes last, as it passes in front.
  return [
    wood('M-34 -60C-60 -110 -20 -130 -30 -180H30C20 -130 60 -110 34 -60Z', 3),
    wood('M-230 0C-220 -44 -120 -40 -60 -70H60C120 -40 220 -44 230 0Z', 4),
    group(
      [
        ellipse(
          0,
          0,
          radius,
          radius,
          `fill="${canvas.radial(['#4f7fae', '#1f4272', '#0b1a38'], 0.34, 0.3, 0.8)}"`,
        ),
        group(
          meridians.join('') + ellipse(0, 0, radius, radius * 0.3, 'fill="none"'),
          'stroke="#d9b765" stroke-width="3" opacity="0.5"',
        ),
        path(figures.join(''), 'fill="none" stroke="#f0d48a" stroke-width="4" opacity="0.8"'),
        ...stars.map(([x, y, size]) => ellipse(x, y, size, size, 'fill="#fff2c4"')),
        emblem('star', 92, -64, 62, '#ffd65a'),
        ellipse(
          0,
          0,
          radius,
          radius,
          `fill="${canvas.radial(
            [
              [0.5, '#000000', 0],
              [1, '#000010', 0.6],
            ],
            0.4,
            0.38,
            0.62,
          )}"`,
        ),
        spot(canvas, -110, -130, 130, 100, '#ffffff', 0.4),
      ].join(''),
      'transform="translate(0 -470) rotate(-18)"',
    ),
    group(
      raised(
        canvas,
        path(ring(radius + 36, radius + 8), `fill="${metal(canvas, 'brass')}" fill-rule="evenodd"`),
        { height: 6, shine: 0.7 },
      ),
      'transform="translate(0 -470)"',
    ),
    group(
      raised(
        canvas,
        path(
          'M-370 0C-370 70 370 70 370 0L350 -6C340 46 -340 46 -350 -6Z',
          `fill="${mix('#7b4826', '#ffffff', 0.1)}"`,
        ),
        { height: 7 },
      ),
      'transform="translate(0 -470)"',
    ),
  ].join('')
}

/** The great lens of a lighthouse, on its iron foot. */
export function lighthouseLens(canvas: Canvas) {
  // Nine curved panes at steps of 74. They are 66 high at the sides, which leaves a gap of 8.
  const panes = times(9, index => {
    const y = -730 + index * 74
    // Half the width falls with the square of the distance from the middle pane: 250 at index 4,
    // 241 beside it and 106 at both ends.
    const bulge = 250 - Math.abs(index - 4) ** 2 * 9
    const glass = canvas.linear(
      [
        [0, '#3f7f86'],
        [0.18, '#bfe6e4'],
        [0.34, '#ffffff'],
        [0.5, '#8fcac9'],
        [0.72, '#e4f7f3'],
        [1, '#2f6a74'],
      ],
      0,
      0,
      1,
      0.15,
    )
    // Panes above the middle widen by 14 towards their lower edge and the others narrow by 14, so
    // the stack follows the outline of a barrel.
    return path(
      `M${-bulge} ${y}Q0 ${y + 24} ${bulge} ${y}L${bulge + (index < 4 ? 14 : -14)} ${y + 66}Q0 ${y + 92} ${-bulge - (index < 4 ? 14 : -14)} ${y + 66}Z`,
      `fill="${glass}" stroke="#f4fffd" stroke-width="4"`,
    )
  })
  const iron = (d: string) => raised(canvas, path(d, `fill="${metal(canvas, 'iron')}"`), { height: 7 })
  // Concentric discs at (0, -396) with radii 104, 78, 52 and so on in steps of 26, largest first
  // so that the smaller ones stay visible.
  const bull = around(4, 70, 0, -396).map(([x, y], index) =>
    ellipse(
      x * 0,
      y * 0 - 396,
      104 - index * 26,
      104 - index * 26,
      `fill="${index % 2 ? '#ffffff' : '#9fd6d4'}" opacity="0.8"`,
    ),
  )
  // The foot goes behind the glass and the collar in front of it. The brass ribs bend outwards
  // with the panes, except the middle one, whose share of 0 makes it straight.
  return [
    iron('M-60 0V-70H60V0ZM-200 0H200V24H-200Z'),
    ...panes,
    ...bull,
    ...[-0.62, 0, 0.62].map(share =>
      path(
        `M${share * 200} -740Q${share * 420} -400 ${share * 200} -60`,
        `fill="none" stroke="${metal(canvas, 'brass')}" stroke-width="13"`,
      ),
    ),
    raised(canvas, path('M-120 -740Q0 -800 120 -740L100 -728H-100Z', `fill="${metal(canvas, 'brass')}"`), {
      height: 7,
    }),
    iron('M-190 -70H190L160 -44H-160Z'),
  ].join('')
}
