/*
 * Builds SVG markup for ships and anchors. The exported functions take a canvas, ask it for
 * gradients and clips, and return one joined string. In SVG y grows downwards, so what stands
 * higher has a more negative y. Later strings cover earlier ones, which makes the order inside
 * each returned list part of the drawing. The brig and the galley share squareSail, and brigModel
 * sets the whole brig into a shifted group.
 */
import type { Canvas } from '../canvas.ts'
import { metal, natural, raised } from '../materials.ts'
import { curve, ellipse, group, line, type Point, path, times } from '../shapes.ts'
import { mix } from '../stage.ts'

/** A sail that the wind fills, hanging from a yard of some width. */
function squareSail(canvas: Canvas, x: number, top: number, wide: number, tall: number, colour: string) {
  // Half widths at the yard and at the foot, so the sail spreads downwards: a width of 290 gives
  // 133.4 above and 156.6 below.
  const [a, b] = [wide * 0.46, wide * 0.54]
  // The control points of both side edges lie to the right of those edges, so the whole sail
  // bellies one way. The hem's control point sits 34 above its corners, which lifts the middle of
  // the hem by half of that, 17.
  const d = `M${x - a} ${top}Q${x} ${top + 10} ${x + a} ${top}C${x + b + 22} ${top + tall * 0.4} ${x + b + 18} ${top + tall * 0.8} ${x + b} ${top + tall}Q${x} ${top + tall - 34} ${x - b} ${top + tall}C${x - b + 14} ${top + tall * 0.7} ${x - a + 20} ${top + tall * 0.4} ${x - a} ${top}Z`
  const seams = times(4, index => {
    // Gives -0.3, -0.1, 0.1 and 0.3, so the four seams lie evenly about the middle and none falls
    // on an edge.
    const share = (index + 1) / 5 - 0.5
    return `M${x + share * wide * 0.9} ${top + 6}Q${x + share * wide + 24} ${top + tall * 0.5} ${x + share * wide * 1.04} ${top + tall - 20}`
  })
  // The yard comes last to cover the head of the sail, and reaches 14 past the cloth at both ends.
  return [
    path(
      d,
      `fill="${canvas.linear([mix(colour, '#ffffff', 0.5), colour, mix(colour, '#5a4630', 0.4)], 0, 0, 1, 0.4)}"`,
    ),
    path(
      seams.join(''),
      `fill="none" stroke="${mix(colour, '#5a4630', 0.45)}" stroke-width="2" opacity="0.6"`,
    ),
    path(`M${x - a - 14} ${top}H${x + a + 14}`, 'stroke="#4a2f1c" stroke-width="9" stroke-linecap="round"'),
  ].join('')
}

/** A two-masted merchant ship from the side, its keel on the point (0, 0). */
export function sailingBrig(canvas: Canvas) {
  // Two runs make one closed outline: the first goes under the keel from left to right, the second
  // comes back along the deck. They share their end points, so a change to either end must be made
  // in both.
  const hull = line(
    [
      ...curve([
        [-470, -250],
        [-440, -120],
        [-330, -30],
        [-100, 0],
        [180, 0],
        [360, -40],
        [430, -150],
        [450, -270],
      ]),
      ...curve([
        [450, -270],
        [200, -212],
        [-120, -200],
        [-470, -250],
      ]),
    ],
    true,
  )
  // The x and the height of each mast. Poles, rigging and topsails follow these numbers, but the
  // two lower sails hang at fixed heights, and so does the pennant at 150, -940.
  const masts: [number, number][] = [
    [-170, 880],
    [150, 940],
  ]
  // Four lines to a mast, two on each side. The mast at -170 sends lines from -880 to x -300 and
  // -40, and from -760 to x -260 and -80.
  const rigging = masts.flatMap(([x, tall]) =>
    [-1, 1].map(side => `M${x} ${-tall}L${x + side * 130} -215M${x} ${-tall + 120}L${x + side * 90} -215`),
  )
  // Masts run down to -190, a little below the deck line, because the hull painted after them
  // hides their feet. The topsail's height is derived so that its foot lands at -630 on both
  // masts: 880 gives a top of -820 and a height of 190, 940 gives -880 and 250. That overlaps the
  // sail below by 30. Stripe, lower paint and ports run past the hull and are cut to its outline
  // by the clip. The ports rise towards the ends, from about -193 in the middle to -202 at the
  // left.
  return [
    path('M-440 -250L-720 -360', 'stroke="#5b3a22" stroke-width="15" stroke-linecap="round"'),
    path(
      'M-700 -352L-170 -790M-700 -352L-170 -620M-590 -312L-170 -480',
      'stroke="#3a2a1c" stroke-width="3" fill="none"',
    ),
    path('M-690 -346L-210 -700Q-330 -420 -560 -300Z', `fill="${canvas.linear(['#fff8e8', '#d8c49c'])}"`),
    ...masts.map(([x, tall]) =>
      path(`M${x - 9} -190L${x - 4} ${-tall}H${x + 4}L${x + 9} -190Z`, 'fill="#6a4428"'),
    ),
    path(rigging.join(''), 'stroke="#3a2a1c" stroke-width="2.5" fill="none" opacity="0.85"'),
    ...masts.flatMap(([x, tall]) => [
      squareSail(canvas, x, -470, 290, 190, '#ead9b4'),
      squareSail(canvas, x, -660, 240, 176, '#f0e2c2'),
      squareSail(canvas, x, -tall + 60, 180, tall - 740 + 50, '#f5ead0'),
    ]),
    path('M160 -300L420 -470L440 -300Q300 -250 160 -300Z', `fill="${canvas.linear(['#f7ecd2', '#cdb68a'])}"`),
    path('M150 -940q60 -22 110 6q-40 8 -110 24Z', 'fill="#b3362e"'),
    raised(canvas, natural(canvas, hull, '#7a3f26', 'wood', 0.7), { height: 14, shine: 0.35 }),
    group(
      [
        path('M-480 -250Q-120 -178 200 -190T460 -262V-226Q200 -150 -120 -160T-480 -214Z', 'fill="#f0dfb8"'),
        path('M-480 -120Q0 -40 460 -110V20H-480Z', 'fill="#3f5e54" opacity="0.9"'),
        ...times(
          7,
          index =>
            `<rect x="${-290 + index * 88}" y="${-192 + Math.abs(index - 3.4) * -3}" width="24" height="22" fill="#2a1a12"/>`,
        ),
      ].join(''),
      `clip-path="${canvas.clip(path(hull, ''))}"`,
    ),
  ].join('')
}

/** The ship as a model on its stand. */
export function brigModel(canvas: Canvas) {
  // The feet reach up to -110 while the keel is set at -62, so the hull, drawn afterwards,
  // overlaps their tops and seems to rest in them.
  const feet = [-170, 230].map(x => `M${x - 46} 0L${x - 20} -110H${x + 20}L${x + 46} 0Z`)
  return [
    raised(canvas, natural(canvas, feet.join(''), '#5a3a22', 'upright'), { height: 5 }),
    group(sailingBrig(canvas), 'transform="translate(40 -62)"'),
  ].join('')
}

/** A bronze galley on a stone, as sailors gave to temples. */
export function galley(canvas: Canvas) {
  // The second run begins a little beside the end of the first, which leaves a narrow blunt tip at
  // the upper right. It ends on the starting point of the first run.
  const hull = line(
    [
      ...curve([
        [-560, -150],
        [-470, -110],
        [-430, -60],
        [-200, -24],
        [160, -24],
        [380, -60],
        [470, -170],
        [520, -330],
        [470, -400],
      ]),
      ...curve([
        [450, -390],
        [476, -320],
        [420, -210],
        [300, -150],
        [-100, -130],
        [-400, -150],
        [-470, -190],
        [-560, -150],
      ]),
    ],
    true,
  )
  // Nine oars from x -330 to 278. Each slants 96 to the left on its way down and widens into a
  // blade that ends at y 62.
  const oars = times(9, index => {
    const x = -330 + index * 76
    return path(
      `M${x} -140L${x - 96} 36L${x - 112} 62L${x - 84} 56L${x + 8} -136Z`,
      `fill="${metal(canvas, 'bronze')}"`,
    )
  })
  const bronze = (d: string, height = 12) =>
    raised(canvas, path(d, `fill="${metal(canvas, 'patina')}"`), { height, shine: 0.35 })
  // The shift of -130 puts the lowest part of the hull at -154, well clear of the stone's top at
  // -84, while the oar tips come to -68 and so reach the stone. Mast and sail go before the hull,
  // oars and shields after it.
  return [
    raised(canvas, natural(canvas, 'M-440 0V-84H440V0Z', '#cfc6b4', 'marble', 0.7), {
      height: 8,
      shine: 0.15,
    }),
    group(
      [
        bronze('M-10 -150H10V-560H-10Z', 6),
        squareSail(canvas, 0, -540, 430, 300, '#9cc2ad'),
        bronze(hull),
        ellipse(-400, -128, 24, 15, 'fill="#f4ead0" stroke="#28493d" stroke-width="5"'),
        ellipse(-402, -127, 9, 9, 'fill="#1a2a24"'),
        raised(canvas, oars.join(''), { height: 4 }),
        path('M-380 -150Q0 -116 320 -158', 'fill="none" stroke="#28493d" stroke-width="7"'),
        ...times(10, index =>
          ellipse(
            -330 + index * 70,
            -170 + Math.abs(index - 4) * -1,
            20,
            20,
            `fill="${metal(canvas, 'bronze')}" stroke="#28493d" stroke-width="4"`,
          ),
        ),
      ].join(''),
      'transform="translate(10 -130)"',
    ),
  ].join('')
}

/** A fishing boat seen from the front, with eyes on its bow. */
export function seeingBoat(canvas: Canvas) {
  // One colour for each plank, from the top edge down. The number of entries also sets how thin
  // the planks are.
  const planks = ['#e9dfc8', '#2f7fa6', '#2f7fa6', '#e0a63a', '#b8412f', '#b8412f']
  const half = (side: number) =>
    planks
      .map((colour, index) => {
        // The edge line at a share of the way down, 0 at the top and 1 at the bottom. It drops 470
        // at the bow but 200 at the far end, so six planks are about 78 high in the middle and 33
        // at the sides. A side of -1 mirrors it.
        const at = (share: number): Point[] =>
          curve([
            [0, -560 + share * 470],
            [side * 150, -500 + share * 400],
            [side * 330, -470 + share * 330],
            [side * 450, -480 + share * 200],
          ])
        const [top, bottom] = [index / planks.length, (index + 1) / planks.length]
        // The lower edge of one plank is computed from the same share as the upper edge of the
        // next, so no gap opens between them.
        const inner = at(top)
        const outer = at(bottom)
        // The right half is darkened and the left slightly lightened, as if light came from the
        // left.
        const shade = side > 0 ? mix(colour, '#101828', 0.34) : mix(colour, '#ffffff', 0.06)
        // The lower edge is walked backwards, otherwise the outline would cross itself. Reversing
        // in place does no harm, since each call to at builds its own points.
        return path(
          line([...inner, ...outer.reverse()], true),
          `fill="${canvas.linear([mix(shade, '#ffffff', 0.14), shade])}" stroke="${mix(colour, '#1a1010', 0.55)}" stroke-width="3"`,
        )
      })
      .join('')
  // Iris and pupil move 6 towards the middle on either side, but the white glint stays to the left
  // in both eyes, because it belongs to the light and is not mirrored.
  const eye = (side: number) => {
    const x = side * 165
    return [
      path(
        `M${x - 70} -372Q${x} -440 ${x + 70} -380Q${x} -318 ${x - 70} -372Z`,
        'fill="#fffdf4" stroke="#12202c" stroke-width="9"',
      ),
      ellipse(x - side * 6, -378, 28, 30, 'fill="#1f5f86"'),
      ellipse(x - side * 6, -378, 13, 15, 'fill="#0b1118"'),
      ellipse(x - side * 6 - 9, -388, 6, 6, 'fill="#ffffff"'),
      path(
        `M${x - 84} -428Q${x} -500 ${x + 84} -434`,
        'fill="none" stroke="#12202c" stroke-width="11" stroke-linecap="round"',
      ),
    ].join('')
  }
  const wood = (d: string, colour: string) =>
    raised(canvas, natural(canvas, d, colour, 'upright', 0.6), { height: 8, shine: 0.3 })
  // The post in the middle is painted after both halves to cover the seam at x 0, and the eyes
  // follow on top of the planks.
  return [
    wood('M-250 0L-290 -190H-230L-180 -34H180L230 -190H290L250 0Z', '#6f4b2e'),
    path(
      'M-450 -480Q-200 -430 0 -560Q200 -430 450 -480Q260 -520 0 -600Q-260 -520 -450 -480Z',
      'fill="#4a2f1c"',
    ),
    half(-1),
    half(1),
    wood('M-22 -640Q0 -660 22 -640L16 -90Q0 -70 -16 -90Z', '#d8a24a'),
    eye(-1),
    eye(1),
  ].join('')
}

/** The stone and the iron anchor. */
export function stoneAnchor(canvas: Canvas) {
  // The arc's sweep flag of 0 takes it through the bottom, so the lower rim of the hole catches
  // the light.
  const hole = (x: number, y: number, r: number) =>
    ellipse(x, y, r, r, `fill="${canvas.radial(['#1a130e', '#3a2c20', '#7d6a55'], 0.4, 0.4, 0.6)}"`) +
    path(
      `M${x - r} ${y}a${r} ${r} 0 0 0 ${2 * r} 0`,
      'fill="none" stroke="#f3e6d0" stroke-opacity="0.6" stroke-width="6"',
    )
  // The rope is one path stroked twice, and both copies must stay alike. The pale dashes are 30
  // wide on a dark 40, which leaves 5 of dark at each edge and dark gaps that read as twists.
  return [
    raised(
      canvas,
      natural(
        canvas,
        'M-320 -6Q-350 -40 -300 -260Q-240 -560 -130 -700Q0 -790 130 -690Q250 -540 300 -260Q340 -30 310 -6Q0 16 -320 -6Z',
        '#a99a84',
        'worn',
        0.9,
        5,
      ),
      { height: 26, shine: 0.08 },
    ),
    hole(0, -590, 54),
    hole(-150, -150, 50),
    hole(150, -150, 50),
    path(
      'M0 -590C-40 -720 -240 -820 -420 -780',
      'fill="none" stroke="#8a6a3f" stroke-width="40" stroke-linecap="round"',
    ),
    path(
      'M0 -590C-40 -720 -240 -820 -420 -780',
      'fill="none" stroke="#d9b981" stroke-width="30" stroke-dasharray="16 7"',
    ),
  ].join('')
}

/**
 * A shank, a crossbar and curved arms, with a ring at the top. The shank ends at -60, inside the
 * arms, which are painted later and hide its end. The ring's thin light stroke is the same circle
 * moved by 4 up and to the left.
 */
export function ironAnchor(canvas: Canvas) {
  const iron = (d: string, height = 14) =>
    raised(canvas, natural(canvas, d, '#6d4636', 'worn', 0.9, 7), { height, shine: 0.2 })
  return [
    iron('M-26 -620H26L34 -60H-34Z'),
    iron('M-330 -560H330V-510H-330Z', 10),
    iron(
      'M-430 -290C-400 -90 -200 0 0 0C200 0 400 -90 430 -290L480 -250L470 -400L350 -330L392 -300C350 -160 200 -86 0 -86C-200 -86 -350 -160 -392 -300L-350 -330L-470 -400L-480 -250Z',
    ),
    ellipse(0, -668, 66, 66, `fill="none" stroke="#3f2a22" stroke-width="30"`),
    ellipse(-4, -672, 66, 66, `fill="none" stroke="#a4745c" stroke-width="9" opacity="0.8"`),
  ].join('')
}
