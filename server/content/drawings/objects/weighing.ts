/*
 * Draws scales, geese, a chest and a copper slab as SVG strings, painted from back to front. Each
 * function takes its surfaces from the materials helpers and sets relief with raised, where the
 * height differs from part to part. Repeated parts come from small local functions or lists of
 * positions, so one number often moves several pieces together.
 */
import type { Canvas } from '../canvas.ts'
import { metal, natural, raised } from '../materials.ts'
import { ellipse, group, path, times } from '../shapes.ts'
import { spot } from '../soft.ts'

/** Scales with two pans; the left one hangs lower. */
export function scales(canvas: Canvas) {
  // In degrees, and used twice: for the places where the pans hang and for the turn of the beam.
  // Changing it here keeps both in step.
  const tilt = 4
  const brass = metal(canvas, 'brass')
  const angle = (tilt * Math.PI) / 180
  const pans = [-1, 1].map(side => {
    const x = side * 400 * Math.cos(angle)
    // The end of an arm 400 long. At 4 degrees the left pan hangs from about y -732 and the right
    // one from -788.
    const y = -760 - side * 400 * Math.sin(angle)
    // The dark inside of the pan comes before its load and the brass bowl after it, so the load
    // seems to sit in the pan. On the left the middle fruit is raised by 24. On the right the
    // three weights are 40, 56 and 72 high, each 36 wide with gaps of 8, and centred on the pan.
    return [
      path(
        `M${x} ${y}L${x - 150} ${y + 400}M${x} ${y}L${x + 150} ${y + 400}M${x} ${y}V${y + 410}`,
        `stroke="${brass}" stroke-width="5" fill="none"`,
      ),
      ellipse(x, y + 400, 164, 24, 'fill="#5a3b17"'),
      side < 0
        ? [-70, 0, 64]
            .map((shift, index) =>
              ellipse(
                x + shift,
                y + 380 - (index === 1 ? 24 : 0),
                46,
                34,
                `fill="${['#c8642f', '#d98a3a', '#a84a22'][index]}"`,
              ),
            )
            .join('')
        : raised(
            canvas,
            path(
              times(
                3,
                index => `M${x - 62 + index * 44} ${y + 396}v${-40 - index * 16}h36v${40 + index * 16}Z`,
              ).join(''),
              `fill="${metal(canvas, 'bronze')}"`,
            ),
            { height: 4 },
          ),
      raised(
        canvas,
        path(
          `M${x - 166} ${y + 400}C${x - 130} ${y + 480} ${x + 130} ${y + 480} ${x + 166} ${y + 400}C${x + 120} ${y + 426} ${x - 120} ${y + 426} ${x - 166} ${y + 400}Z`,
          `fill="${brass}"`,
        ),
        { height: 8, shine: 0.8 },
      ),
    ].join('')
  })
  // The beam is drawn level and then turned. A negative angle turns it anticlockwise in SVG, which
  // lowers the left end to match the pans. The pans were built earlier but are painted last, so
  // their cords run in front of the beam.
  return [
    raised(
      canvas,
      natural(canvas, 'M-260 0V-60Q-260 -80 -240 -80H240Q260 -80 260 -60V0Z', '#6f4228', 'wood', 0.7),
      { height: 8, shine: 0.4 },
    ),
    raised(
      canvas,
      path(
        'M-60 -80C-40 -130 -20 -150 -16 -220L-11 -790H11L16 -220C20 -150 40 -130 60 -80Z',
        `fill="${brass}"`,
      ),
      { height: 8, shine: 0.8 },
    ),
    group(
      raised(
        canvas,
        path(
          'M-420 -764C-200 -800 -60 -790 0 -822C60 -790 200 -800 420 -764C200 -768 60 -750 0 -738C-60 -750 -200 -768 -420 -764Z',
          `fill="${brass}"`,
        ),
        { height: 6, shine: 0.8 },
      ),
      `transform="rotate(${-tilt} 0 -780)"`,
    ),
    raised(canvas, ellipse(0, -784, 30, 30, `fill="${metal(canvas, 'gold')}"`), { height: 7 }),
    raised(canvas, path('M-9 -800L0 -930L9 -800Z', `fill="${metal(canvas, 'gold')}"`), { height: 3 }),
    ...pans,
  ].join('')
}

/** Sleeping geese of stone, from small to large. */
export function geese(canvas: Canvas) {
  // Drawn round its own origin, then scaled and moved, so x and y are picture positions that the
  // scale doesn't touch. The shadow goes first, and the neck takes another seed than the body so
  // that their veins differ.
  const goose = (x: number, y: number, scale: number, seed: number) =>
    group(
      [
        spot(canvas, 30, 96, 237, 43, '#000000', 0.4),
        raised(
          canvas,
          natural(
            canvas,
            'M-230 60C-240 -40 -150 -110 -20 -116C120 -120 200 -60 262 -70C240 20 170 100 20 104C-120 108 -222 110 -230 60Z',
            '#5d5560',
            'marble',
            0.8,
            seed,
          ),
          { height: 26, shine: 0.9 },
        ),
        // The neck lies on the back, the head at its end.
        raised(
          canvas,
          natural(
            canvas,
            'M-206 10C-240 -90 -160 -170 -60 -160C10 -156 60 -140 96 -108C124 -110 150 -92 176 -78C140 -66 108 -62 80 -72C30 -84 -20 -108 -70 -108C-130 -104 -160 -60 -150 -4Z',
            '#6d6470',
            'marble',
            0.8,
            seed + 3,
          ),
          { height: 16, shine: 0.9 },
        ),
        path('M70 -100q14 8 28 2', 'fill="none" stroke="#1a1620" stroke-width="7" stroke-linecap="round"'),
      ].join(''),
      `transform="translate(${x} ${y}) scale(${scale})"`,
    )
  // The seeds are 3, 5, 7 and 9, and the necks use 6, 8, 10 and 12, so no two pieces of stone
  // share one. Smaller geese come later and lie over larger ones where they meet.
  return [
    goose(230, -200, 1.15, 3),
    goose(-280, 20, 0.86, 5),
    goose(200, 240, 0.6, 7),
    goose(-160, 300, 0.42, 9),
  ].join('')
}

/** An iron-bound chest with five locks. */
export function chest(canvas: Canvas) {
  const wood = (d: string, seed: number) =>
    raised(canvas, natural(canvas, d, '#84512c', 'wood', 0.85, seed), { height: 10, shine: 0.25 })
  const iron = (d: string, height = 6) =>
    raised(canvas, path(d, `fill="${metal(canvas, 'iron')}"`), { height, shine: 0.5 })
  // The middles of the five straps. Lock plates, keyholes and studs use the same list, so a lock
  // always sits on its strap.
  const straps = [-400, -200, 0, 200, 400]
  // Box and lid meet at -330, and the lock plates, from -380 downwards, bridge that joint. The
  // straps and the bottom band form one path and overlap. They run in the same direction, so under
  // SVG's default fill rule the crossings stay filled instead of becoming holes.
  return [
    wood('M-480 0V-330H480V0Z', 3),
    wood('M-500 -330C-500 -470 -470 -560 -420 -580H420C470 -560 500 -470 500 -330Z', 5),
    path('M-490 -330H490', 'stroke="#1a0f08" stroke-width="11"'),
    iron(`${straps.map(x => `M${x - 28} 0V-574H${x + 28}V0Z`).join('')}M-486 0V-40H486V0Z`),
    iron(straps.map(x => `M${x - 52} -380H${x + 52}V-236Q${x} -190 ${x - 52} -236Z`).join(''), 8),
    ...straps.map(
      x =>
        ellipse(x, -290, 15, 15, 'fill="#0e0a08"') +
        path(`M${x - 8} -288H${x + 8}L${x + 13} -242H${x - 13}Z`, 'fill="#0e0a08"'),
    ),
    ...straps.flatMap(x =>
      [-540, -450, -120, -70].map(y => ellipse(x, y, 9, 9, `fill="${metal(canvas, 'silver')}"`)),
    ),
    path(
      'M-480 -180C-560 -180 -560 -90 -480 -90M480 -180C560 -180 560 -90 480 -90',
      `fill="none" stroke="${metal(canvas, 'iron')}" stroke-width="20"`,
    ),
  ].join('')
}

/** Copper as it was traded: a slab with four corners to hold it by. */
export function oxhideIngot(canvas: Canvas) {
  // Centred on the origin, unlike the chest, which stands on y 0. Copper and crust both use this
  // outline, so they stay aligned when its shape changes.
  const slab =
    'M-470 -330C-440 -370 -380 -350 -320 -290C-160 -250 160 -250 320 -290C380 -350 440 -370 470 -330C480 -270 400 -230 380 -170C350 -60 350 60 380 170C400 230 480 270 470 330C440 370 380 350 320 290C160 250 -160 250 -320 290C-380 350 -440 370 -470 330C-480 270 -400 230 -380 170C-350 60 -350 -60 -380 -170C-400 -230 -480 -270 -470 -330Z'
  const crust = canvas.clouds(0.012, [0.3, 0.58, 0.46], { octaves: 5, seed: 12, contrast: 3.4, level: -1.75 })
  // The crust goes over the copper at 0.75 opacity, so the metal shows through, and the mark is
  // painted above both.
  return [
    raised(canvas, natural(canvas, slab, '#bd6a40', 'worn', 0.8, 4), { height: 22, shine: 0.4 }),
    path(slab, `filter="${crust}" opacity="0.75"`),
    path(
      'M-60 -40L60 40M60 -40L-60 40M0 -70V70',
      'stroke="#4a2416" stroke-width="13" stroke-linecap="round" opacity="0.7"',
    ),
  ].join('')
}
