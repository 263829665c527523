/*
 * Draws four finished exhibits: a carved figurehead, a worn marble body, a lyre, and shells on
 * dyed cloth. Each is a stack of SVG pieces joined from back to front, where shapes get a
 * material, then relief, and soft lines add the folds and hollows. The three standing pieces rest
 * on y = 0 or close to it and grow upwards into negative y. Scattered or repeated details come
 * from fixed seeds or plain arithmetic on an index.
 */
import type { Canvas } from '../canvas.ts'
import { metal, natural, raised } from '../materials.ts'
import { blob, ellipse, group, path, randomNumbers, times } from '../shapes.ts'
import { softLine, spot } from '../soft.ts'
import { face } from './face.ts'

/** A carved woman that ends in a scroll, as she stood under a bowsprit. */
export function figurehead(canvas: Canvas) {
  // Height sets the relief and seed goes to the grain. The two arms pass seeds of their own, 5 and
  // 8, while the other wooden parts share 3.
  const wood = (d: string, colour: string, height = 16, seed = 3) =>
    raised(canvas, natural(canvas, d, colour, 'upright', 0.6, seed), { height, shine: 0.25 })
  // Six lines start between x = -91 and 91 at the waist and end between -75 and 55 near the hem,
  // so the folds draw together towards the scroll.
  const folds = times(6, index => {
    const x = -130 + index * 52
    return `M${x * 0.7} -440C${x * 1.25} -330 ${x * 1.1} -210 ${x * 0.5 - 10} -90`
  })
  // The joints are hidden by order: the belt covers the seam between skirt and bodice, and the
  // second arm crosses over the first. The face is last, with its chin at y = -640 on the neck. At
  // a scale of 0.4 its 740 units become 296, so the head ends near y = -936.
  return [
    wood('M-210 0V-44H210V0Z', '#4d3120', 7),
    // The skirt runs out into a scroll.
    wood(
      'M-120 -450C-200 -330 -190 -200 -120 -110C-90 -60 -130 -40 -160 -44C-90 0 110 0 120 -80C190 -190 210 -320 120 -450Z',
      '#33618c',
      20,
    ),
    softLine(folds.join(''), '#14304a', 11, 3, 0.6),
    wood(
      'M-150 -40C-240 -40 -250 -150 -170 -160C-110 -164 -90 -110 -130 -92C-150 -84 -170 -100 -160 -116C-196 -104 -190 -66 -140 -66C-60 -66 -60 -150 -70 -190C-20 -150 -30 -40 -150 -40Z',
      '#d8a24a',
      8,
    ),
    wood(
      'M-130 -440C-190 -520 -200 -600 -90 -640H90C200 -600 190 -520 130 -440C70 -420 -70 -420 -130 -440Z',
      '#2c5680',
      20,
    ),
    // Arms folded over the breast.
    wood(
      'M-186 -590C-250 -520 -220 -440 -150 -440C-60 -440 20 -480 66 -520L40 -556C-20 -520 -90 -490 -130 -500C-150 -520 -140 -560 -130 -600Z',
      '#c58d5c',
      12,
      5,
    ),
    wood(
      'M186 -590C250 -520 220 -420 150 -416C60 -416 -20 -460 -60 -500L-36 -536C20 -500 90 -466 130 -480C150 -500 140 -560 130 -600Z',
      '#c58d5c',
      12,
      8,
    ),
    raised(
      canvas,
      path(
        'M-128 -440C-60 -414 60 -414 128 -440L136 -404C60 -376 -60 -376 -136 -404Z',
        `fill="${metal(canvas, 'gold')}"`,
      ),
      { height: 6 },
    ),
    wood(
      'M-90 -632C-70 -660 -62 -680 -60 -730H60C62 -680 70 -660 90 -632C40 -596 -40 -596 -90 -632Z',
      '#c58d5c',
      12,
    ),
    group(
      face(canvas, {
        colour: '#c99263',
        grain: 'upright',
        brows: [-6, -6],
        mouth: 'closed',
        eyes: 'painted',
        lips: '#a8442f',
        hair: { colour: '#7d4a24', shape: 'long' },
      }),
      'transform="translate(0 -640) scale(0.4)"',
    ),
  ].join('')
}

/** A marble body: smooth where it lay in sand, eaten away where it didn't. */
export function swimmer(canvas: Canvas) {
  // Serves both as the marble shape and as the clip for the holes, so the two can't drift apart
  // when the outline is changed.
  const torso =
    'M-70 -860C-60 -810 -70 -790 -130 -770C-230 -750 -290 -700 -300 -620C-310 -560 -290 -500 -250 -470C-240 -520 -230 -560 -210 -580C-200 -480 -180 -400 -170 -330C-170 -260 -200 -200 -200 -110L-190 0H190L200 -110C200 -200 170 -260 170 -330C184 -400 206 -480 214 -590C240 -560 250 -500 280 -430C320 -380 360 -340 390 -300L440 -350C400 -420 360 -540 330 -640C310 -710 230 -750 130 -770C70 -790 60 -810 70 -860C30 -880 -30 -880 -70 -860Z'
  const random = randomNumbers(5)
  // The x values start at 40, which leaves the left side smooth. The random part of the radius
  // grows with x up to 190: at x = 95 a hole measures 3 to 10.5, from x = 190 on 3 to 18. Many
  // fall outside the body, and the clip cuts them off.
  const holes = times(230, () => {
    const x = 40 + random() * 400
    const y = -800 + random() * 800
    // The further to the side, the more the sea has eaten.
    const r = 3 + random() * 15 * Math.min(1, x / 190)
    return ellipse(x, y, r, r * 0.85, `fill="#5f564a" opacity="${0.35 + random() * 0.45}"`)
  })
  const shade = (d: string, width: number, opacity: number) => softLine(d, '#6a5a48', width, 9, opacity)
  // The body is moved up by 54 while the stone is 60 high, so the legs overlap it by 6 and don't
  // seem to float. The small pale shape at the neck comes last and makes the broken surface there.
  return [
    raised(canvas, natural(canvas, 'M-260 0V-60H260V0Z', '#57504a', 'marble', 0.7), {
      height: 7,
      shine: 0.2,
    }),
    group(
      [
        raised(canvas, natural(canvas, torso, '#ece4d6', 'marble', 0.45, 8), { height: 38, shine: 0.22 }),
        shade('M-200 -610C-150 -540 -50 -540 0 -590C50 -540 150 -540 200 -610', 22, 0.6),
        shade('M0 -740V-300', 18, 0.5),
        shade('M-110 -470Q0 -440 110 -470M-104 -390Q0 -364 104 -390', 15, 0.4),
        shade('M-170 -250Q-90 -150 0 -110Q90 -150 170 -250', 20, 0.5),
        shade('M-120 -770Q-50 -740 0 -752Q50 -740 120 -770', 15, 0.5),
        ellipse(0, -300, 10, 14, 'fill="#7a6a56"'),
        group(holes.join(''), `clip-path="${canvas.clip(path(torso, ''))}"`),
        raised(
          canvas,
          path(
            blob([
              [-56, -866],
              [0, -880],
              [56, -866],
              [40, -846],
              [0, -852],
              [-40, -846],
            ]),
            'fill="#c9bda8"',
          ),
          { height: 5 },
        ),
      ].join(''),
      'transform="translate(0 -54)"',
    ),
  ].join('')
}

/** A tortoise's shell with two arms, a bar and seven strings. */
export function lyre(canvas: Canvas) {
  // Side is -1 or 1 and mirrors the x values. It also changes the seed, to 3 or 5, so the two arms
  // don't share one grain.
  const horn = (side: number) =>
    natural(
      canvas,
      `M${side * 130} -330C${side * 330} -480 ${side * 300} -660 ${side * 200} -800C${side * 180} -850 ${side * 200} -900 ${side * 250} -930L${side * 210} -950C${side * 130} -900 ${side * 120} -840 ${side * 150} -780C${side * 230} -640 ${side * 240} -500 ${side * 70} -380Z`,
      '#c9a877',
      'upright',
      0.7,
      side + 4,
    )
  // Each row is a centre and a radius. Six corners, 60 degrees apart and turned by 0.5 radians,
  // make a plate a little flatter than it is wide. The seed comes from x + r, so plates to the
  // left and right differ (-56 and 180), while two in the same column get the same one.
  const plates = [
    [0, -235, 88],
    [-118, -280, 62],
    [118, -280, 62],
    [-118, -168, 62],
    [118, -168, 62],
    [0, -95, 60],
    [0, -372, 56],
  ].map(([x, y, r]) =>
    natural(
      canvas,
      blob(
        times(
          6,
          index =>
            [
              x + r * Math.sin((index * Math.PI) / 3 + 0.5),
              y - r * 0.9 * Math.cos((index * Math.PI) / 3 + 0.5),
            ] as const,
        ),
        3,
      ),
      '#8a5a2a',
      'worn',
      0.9,
      Math.round(x + r),
    ),
  )
  // The strings are 35 apart at the bar and 18 apart at the bridge, so they fan out upwards. Index
  // 3 runs straight down at x = 0. The brass pegs start at -113 and are 16 wide, which centres
  // each on its string; a change of spacing has to be made in both places.
  const strings = times(7, index => `M${-105 + index * 35} -826L${-54 + index * 18} -130`)
  // The arms go in first so that the shell covers their roots. The strings are drawn twice, first
  // as a dark shadow moved by (8, 6), then in their own pale colour. The bridge comes last and
  // hides their lower ends: it spans y = -150 to -118, and they stop at -130.
  return [
    raised(canvas, horn(-1) + horn(1), { height: 12, shine: 0.5 }),
    raised(
      canvas,
      natural(
        canvas,
        'M-210 -16C-300 -150 -250 -380 -110 -440C-50 -464 50 -464 110 -440C250 -380 300 -150 210 -16C110 10 -110 10 -210 -16Z',
        '#5d3a1c',
        'worn',
        0.8,
      ),
      { height: 24, shine: 0.5 },
    ),
    raised(canvas, plates.join(''), { height: 9, shine: 0.6 }),
    raised(canvas, natural(canvas, 'M-260 -850H260V-812H-260Z', '#8d5a34', 'wood', 0.8), {
      height: 8,
      shine: 0.4,
    }),
    raised(
      canvas,
      path(
        times(7, index => `M${-113 + index * 35} -858h16v54h-16Z`).join(''),
        `fill="${metal(canvas, 'brass')}"`,
      ),
      { height: 3 },
    ),
    path(
      strings.join(''),
      'stroke="#2a1a10" stroke-opacity="0.4" stroke-width="4" transform="translate(8 6)"',
    ),
    path(strings.join(''), 'stroke="#f6ecd2" stroke-width="4"'),
    raised(canvas, natural(canvas, 'M-76 -150H76V-118H-76Z', '#d9c6a0', 'wood', 0.5), { height: 6 }),
  ].join('')
}

/** Spiny shells, and the cloth that was dyed with them. */
export function purpleShells(canvas: Canvas) {
  const cloth =
    'M-640 -60C-420 -200 -260 60 -40 -80S380 -160 660 -20C640 180 600 330 520 420C240 340 40 460 -180 400S-520 380 -600 300C-660 200 -660 60 -640 -60Z'
  // Used for two passes: a broad dark line for the hollow and a narrow light one, moved 28 to the
  // left, for the ridge beside it.
  const folds = [
    'M-560 0C-300 120 -200 260 -160 380',
    'M-120 -60C0 100 60 260 60 410',
    'M240 -120C320 60 360 220 330 390',
    'M500 -70C520 100 520 260 470 390',
  ]
  // Everything is drawn about the shell's own (0, 0), then scaled, turned and moved as one, the
  // shadow included. The seed changes only the material of the body, not its outline or spines.
  const shell = (x: number, y: number, scale: number, turn: number, seed: number) => {
    // Read from right to left, the transform first pushes a spine out by 112, then turns it, then
    // moves it to its pivot. Without that first push the spines would all start at the pivot,
    // under the body. The angles go from -64 to 168 degrees while the pivot slides from (10, -30)
    // to (-30, 34).
    const spines = times(9, index => {
      const angle = -64 + index * 29
      return path(
        `M-14 0L0 -132L14 0Z`,
        `transform="translate(${10 - index * 5} ${-30 + index * 8}) rotate(${angle}) translate(0 -112)" fill="#e2cfae"`,
      )
    })
    // The spines come before the body, which covers their feet and leaves the points showing.
    return group(
      [
        spot(canvas, 30, 60, 202, 132, '#100818', 0.45),
        raised(canvas, spines.join(''), { height: 6, shine: 0.4 }),
        raised(
          canvas,
          natural(
            canvas,
            'M-120 -90C-60 -170 90 -160 130 -50C160 40 90 110 20 130C-10 200 -30 280 -54 330C-70 280 -84 190 -90 120C-150 60 -170 -30 -120 -90Z',
            '#dcc49c',
            'worn',
            0.8,
            seed,
          ),
          { height: 24, shine: 0.6 },
        ),
        path(
          'M-20 -20C40 -70 110 -20 90 40C70 100 0 110 -36 200C-60 120 -70 30 -20 -20Z',
          `fill="${canvas.linear(['#5a1a4a', '#b8608a', '#f0c6c0'], 0, 0, 1, 0.4)}"`,
        ),
        path(
          'M-120 -88C-80 -120 -20 -120 20 -100M-100 -50C-70 -76 -30 -76 -6 -62',
          'fill="none" stroke="#8a6a48" stroke-width="9" opacity="0.7" stroke-linecap="round"',
        ),
      ].join(''),
      `transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})"`,
    )
  }
  // The cloth and its folds must be down before the shells, whose soft shadows then fall on the
  // dyed surface. Different scales, turns and seeds keep the three shells from looking like
  // copies.
  return [
    raised(canvas, natural(canvas, cloth, '#7a1f5c', 'paper', 0.6), { height: 16, shine: 0.3 }),
    softLine(folds.join(''), '#2f0826', 34, 16, 0.6),
    softLine(folds.join(''), '#d678ae', 12, 8, 0.6, 'transform="translate(-28 0)"'),
    shell(-280, -140, 1.1, -24, 2),
    shell(150, -220, 0.9, 32, 5),
    shell(390, 60, 0.7, 88, 8),
  ].join('')
}
