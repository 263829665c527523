/*
 * Builds faces, a feathered half mask and a bust as layered SVG markup. A face is put together
 * from the back to the front: long hair behind the head, then the head, its features and the dark
 * mouth, and last the beard and the hair that lies over the forehead. The order of the parts is
 * therefore what decides which one hides another. The bust reuses the whole face on top of a neck,
 * while the half mask shares only the colour of its eye holes with the rest.
 */
import type { Canvas } from '../canvas.ts'
import { type Grain, metal, natural, raised } from '../materials.ts'
import { blob, curve, ellipse, group, line, type Point, path, randomNumbers, times } from '../shapes.ts'
import { softLine, spot } from '../soft.ts'
import { mix } from '../stage.ts'

export interface FaceLook {
  colour: string
  grain: Grain
  /** How far the outer ends of the brows are raised, left and right. */
  brows: readonly [number, number]
  mouth: 'weeping' | 'grinning' | 'closed'
  /** Masks have holes for eyes; statues have eyes. */
  eyes: 'open' | 'inlaid' | 'painted'
  hair: { colour: string; shape: 'curls' | 'long' | 'cap' }
  beard?: boolean
  lips?: string
  /**
   * Left out, it counts as 0.25 for the face and its curls but as 0.3 for the neck of a bust.
   */
  shine?: number
  /**
   * Moves the middle of the nose sideways, to the viewer's right when positive; 0 leaves it
   * straight.
   */
  nose?: number
  /**
   * Goes into the material of the face and into the size, turn and tint of the curls; 1 when left
   * out.
   */
  seed?: number
}

const HOLE = '#120a08'

/**
 * Both outlines are in face coordinates, with the chin at y = 0 and negative y going up. The lips
 * are tinted and raised, and the opening is painted flat over them later, so it has to stay inside
 * the lips. For a closed mouth it is only a thin slit.
 */
const MOUTHS = {
  weeping: {
    lips: 'M-128 -78C-110 -190 -50 -196 0 -196C50 -196 110 -190 128 -78C84 -128 40 -134 0 -134C-40 -134 -84 -128 -128 -78Z',
    opening:
      'M-98 -92C-84 -172 -40 -178 0 -178C40 -178 84 -172 98 -92C60 -132 30 -136 0 -136C-30 -136 -60 -132 -98 -92Z',
  },
  grinning: {
    lips: 'M-172 -196C-90 -168 90 -168 172 -196C152 -60 70 -30 0 -30C-70 -30 -152 -60 -172 -196Z',
    opening: 'M-134 -170C-70 -148 70 -148 134 -170C112 -84 54 -62 0 -62C-54 -62 -112 -84 -134 -170Z',
  },
  closed: {
    lips: 'M-84 -140C-50 -170 -20 -166 0 -156C20 -166 50 -170 84 -140C50 -100 -50 -100 -84 -140Z',
    opening: 'M-80 -141Q-30 -148 0 -140Q30 -148 80 -141Q30 -140 0 -133Q-30 -140 -80 -141Z',
  },
}

/** A face from the front, some 560 wide and 740 high, its chin on the point (0, 0). */
export function face(canvas: Canvas, look: FaceLook) {
  const { colour, seed = 1 } = look
  const shine = look.shine ?? 0.25
  const shade = mix(colour, '#1a0c08', 0.6)
  const solid = (d: string, tint = colour) => natural(canvas, d, tint, look.grain, 0.5, seed)

  // Listed clockwise from the crown, with each point on the right mirrored on the left. A change
  // on one side needs the same change on the other to keep the head even.
  const head = blob([
    [0, -740],
    [170, -700],
    [258, -560],
    [262, -390],
    [226, -200],
    [120, -40],
    [0, -4],
    [-120, -40],
    [-226, -200],
    [-262, -390],
    [-258, -560],
    [-170, -700],
  ])
  // Side -1 is the viewer's left and reads brows[0]. The inner end stays put, the middle rises by
  // 0.6 of the lift and the outer end by all of it. A lift of 20 moves the middle from -512 to
  // -524 and the outer end from -476 to -496; a negative lift lets the brow droop.
  const brow = (side: -1 | 1) => {
    const lift = look.brows[side < 0 ? 0 : 1]
    const d = line(
      curve([
        [side * 44, -474],
        [side * 120, -512 - lift * 0.6],
        [side * 218, -476 - lift],
      ]),
    )
    // The curve is the upper edge. These points run back along the lower edge, from the outer end
    // to the inner one, so the brow closes as a solid strip.
    return solid(
      `${d}L${side * 214} ${-450 - lift}L${side * 118} ${-478 - lift * 0.6}L${side * 46} -446Z`,
      mix(colour, '#2a1610', 0.25),
    )
  }
  const eye = (side: -1 | 1) => {
    // Multiplying only the x values by the side mirrors the lid, and the same path serves as the
    // hole of a mask or the white of an eye.
    const lid = `M${side * 48} -392C${side * 80} -440 ${side * 158} -440 ${side * 196} -388C${side * 158} -362 ${side * 84} -362 ${side * 48} -392Z`
    const socket = softLine(`M${side * 50} -424Q${side * 120} -456 ${side * 200} -410`, shade, 34, 14, 0.55)
    if (look.eyes === 'open')
      return `${socket}${path(lid, `fill="${HOLE}"`)}${path(`M${side * 52} -386C${side * 84} -360 ${side * 158} -360 ${side * 192} -384`, `fill="none" stroke="${mix(colour, '#ffffff', 0.5)}" stroke-width="7" opacity="0.8"`)}`
    // Only inlaid and painted eyes get this far. The small white gleam is shifted by a plain -9,
    // not by side * 9, so both eyes catch the light on the same side.
    const iris = look.eyes === 'inlaid' ? '#5b3a1c' : '#2f5f86'
    return [
      socket,
      path(lid, `fill="#f6efe0" stroke="${shade}" stroke-width="8" stroke-linejoin="round"`),
      ellipse(side * 120, -396, 26, 27, `fill="${iris}"`),
      ellipse(side * 120, -396, 12, 13, 'fill="#0c0a0a"'),
      ellipse(side * 120 - 9, -405, 6, 6, 'fill="#ffffff"'),
    ].join('')
  }
  const bend = look.nose ?? 0
  // The root at y = -440 and the nostrils are fixed; only the control points between them take the
  // bend. With a bend of 10 the pair at y = -360 goes from -20 and 20 to -10 and 30.
  const nose = `M-26 -440C${-20 + bend} -360 ${-30 + bend} -300 -58 -258C-60 -222 -24 -222 0 -212C24 -222 60 -222 58 -258C${30 + bend} -300 ${20 + bend} -360 26 -440Z`
  const lips = look.lips ?? mix(colour, '#8a2f1c', 0.35)
  const mouth = MOUTHS[look.mouth]
  const cheeks = [-1, 1].map(side =>
    softLine(`M${side * 92} -262Q${side * 150} -200 ${side * 128} -120`, shade, 16, 12, 0.4),
  )
  // Long hair is split in two: the strands go in before the head and hang behind it, while the
  // parting goes in near the end and covers the top of the forehead. Curls and cap are also laid
  // on last, after the brows and eyes.
  return [
    look.hair.shape === 'long' ? longHair(canvas, look) : '',
    raised(canvas, solid(head), { height: 34, shine }),
    ...cheeks,
    spot(canvas, -120, -290, 88, 76, '#fff2dc', 0.22),
    spot(canvas, -40, -590, 149, 79, '#fff2dc', 0.24),
    eye(-1),
    eye(1),
    softLine('M56 -430Q50 -330 74 -244', shade, 22, 12, 0.5),
    raised(canvas, brow(-1) + brow(1) + solid(nose) + solid(mouth.lips, lips), { height: 10, shine }),
    ...[-30, 30].map(x => ellipse(x, -232, 12, 7, `fill="${shade}"`)),
    path(mouth.opening, `fill="${HOLE}"`),
    look.beard
      ? curls(
          canvas,
          look,
          times(30, index => beardPlace(index)),
          38,
        )
      : '',
    look.hair.shape === 'curls'
      ? curls(
          canvas,
          look,
          times(30, index => crownPlace(index)),
          48,
        )
      : '',
    look.hair.shape === 'long' ? parting(canvas, look) : '',
    look.hair.shape === 'cap' ? cap(canvas, look) : '',
  ].join('')
}

/**
 * Even indexes form the outer row and odd ones the inner, two to each angle. The divisor 14 fits
 * exactly 30 places: indexes 0 and 1 start at -0.56 of a half turn, 28 and 29 end at +0.56. Index
 * 14 has angle 0 and lands on (0, -736), index 15 below it on (0, -680).
 */
function crownPlace(index: number): Point {
  const row = index % 2
  const angle = ((Math.floor(index / 2) / 14) * 1.12 - 0.56) * Math.PI
  return [Math.sin(angle) * (262 - row * 36), -500 - Math.cos(angle) * (236 - row * 56)]
}

/**
 * The same two rows as on the crown, but the cosine is added, so the arc hangs down round the
 * chin. Index 14 gives (0, -14) and index 15 gives (0, -60), while index 0 starts up beside the
 * cheek at about (-221, -318).
 */
function beardPlace(index: number): Point {
  const row = index % 2
  const angle = ((Math.floor(index / 2) / 14) * 1.24 - 0.62) * Math.PI
  return [Math.sin(angle) * (238 - row * 34), -236 + Math.cos(angle) * (222 - row * 46)]
}

function curls(canvas: Canvas, look: FaceLook, places: readonly Point[], size: number) {
  // Adding the size gives beard (38) and crown (48) different sequences for the same face, so
  // their curls don't repeat each other.
  const random = randomNumbers((look.seed ?? 1) + size)
  const colour = look.hair.colour
  // Three numbers are drawn for each curl, in the order radius, turn, tint. Another draw in
  // between would change every curl after it.
  const locks = places.map(([x, y]) => {
    const r = size * (0.8 + random() * 0.4)
    const turn = random() * 360
    return group(
      ellipse(0, 0, r, r * 0.9, `fill="${mix(colour, '#ffffff', random() * 0.12)}"`) +
        path(
          `M${r * 0.5} 0A${r * 0.5} ${r * 0.5} 0 1 1 0 ${-r * 0.5}A${r * 0.28} ${r * 0.28} 0 1 1 ${-r * 0.1} ${r * 0.1}`,
          `fill="none" stroke="${mix(colour, '#0a0604', 0.6)}" stroke-width="${r * 0.14}"`,
        ),
      `transform="translate(${x} ${y}) rotate(${turn})"`,
    )
  })
  return raised(canvas, locks.join(''), { height: 8, shine: look.shine ?? 0.25 })
}

function longHair(canvas: Canvas, look: FaceLook) {
  // Wide strands come first and narrower ones over them: the reach falls from 330 to 120 and the
  // tips climb from y = 130 to y = 32. Light and dark tints alternate so that neighbouring strands
  // stay apart to the eye.
  const strands = [-1, 1].flatMap(side =>
    times(8, index => {
      const reach = 330 - index * 30
      const tint = mix(look.hair.colour, index % 2 ? '#ffffff' : '#1a0c08', 0.12)
      return path(
        `M0 -800C${side * reach} -820 ${side * (reach + 30)} -520 ${side * (reach - 10)} -330S${side * (reach + 40)} -60 ${side * (reach - 30)} ${130 - index * 14}Q${side * (reach - 90)} -60 ${side * (reach - 70)} -260S${side * 120} -640 0 -700Z`,
        `fill="${tint}"`,
      )
    }),
  )
  return raised(canvas, strands.join(''), { height: 9, shine: 0.3 })
}

/** Parted in the middle, over the forehead. */
function parting(canvas: Canvas, look: FaceLook) {
  // The tints alternate the other way round from the strands behind, beginning with the light one.
  // Every lock starts on the middle line, x = 0, which is what forms the parting.
  const locks = [-1, 1].flatMap(side =>
    times(4, index => {
      const out = 300 - index * 22
      const tint = mix(look.hair.colour, index % 2 ? '#1a0c08' : '#ffffff', 0.12)
      return path(
        `M0 ${-800 + index * 22}C${side * out * 0.8} ${-790 + index * 24} ${side * out} -600 ${side * (out - 6)} -380C${side * (out - 50)} -540 ${side * 110} ${-640 + index * 6} 0 ${-668 + index * 10}Z`,
        `fill="${tint}"`,
      )
    }),
  )
  return raised(canvas, locks.join(''), { height: 8, shine: 0.3 })
}

function cap(canvas: Canvas, look: FaceLook) {
  const felt =
    'M-268 -560C-300 -760 -160 -860 20 -850C200 -840 300 -740 268 -560C180 -640 -180 -640 -268 -560Z'
  const brim = 'M-292 -540C-180 -650 180 -650 292 -540L284 -604C180 -706 -180 -706 -284 -604Z'
  // The brim comes second because it overlaps the lower edge of the felt and hides the seam.
  return [
    raised(canvas, natural(canvas, felt, look.hair.colour, 'paper', 0.6), { height: 20, shine: 0.1 }),
    raised(canvas, natural(canvas, brim, mix(look.hair.colour, '#ffffff', 0.25), 'paper', 0.6), {
      height: 10,
      shine: 0.1,
    }),
  ].join('')
}

/** A half mask for a ball, with feathers. */
export function carnivalMask(canvas: Canvas) {
  const gold = metal(canvas, 'gold')
  // No random numbers here, so the fan is the same each time. The angles run from -58 to about 58
  // degrees, and the remainder makes the heights uneven: 300, 337, 374, then 321.
  const feathers = times(15, index => {
    const angle = -58 + index * 8.3
    const colour = ['#1f6a78', '#c23b4a', '#f2e6cf'][index % 3]
    const tall = 300 + ((index * 37) % 90)
    return group(
      path(
        `M0 0C-46 -90 -40 ${-tall * 0.8} 0 ${-tall}C40 ${-tall * 0.8} 46 -90 0 0Z`,
        `fill="${canvas.linear([mix(colour, '#ffffff', 0.3), colour, mix(colour, '#0a0810', 0.4)], 0, 0, 1, 0)}"`,
      ) + path(`M0 0V${-tall * 0.96}`, `stroke="${mix(colour, '#ffffff', 0.5)}" stroke-width="5"`),
      `transform="translate(${(index - 7) * 46} ${-96 - Math.cos((index - 7) / 5) * 60}) rotate(${angle})"`,
    )
  })
  const half =
    'M0 60C-40 90 -60 170 -130 196C-280 240 -450 150 -476 -30C-486 -120 -440 -190 -330 -190C-200 -190 -100 -140 0 -130C100 -140 200 -190 330 -190C440 -190 486 -120 476 -30C450 150 280 240 130 196C60 170 40 90 0 60Z'
  // The eyes are painted dark on the mask, not cut out of it, so whatever lies behind doesn't show
  // through.
  const eyes = [-1, 1].map(
    side =>
      `M${side * 100} 4C${side * 140} -70 ${side * 270} -80 ${side * 340} -10C${side * 270} 60 ${side * 140} 60 ${side * 100} 4Z`,
  )
  const brows = [-1, 1].map(
    side =>
      `M${side * 66} -64C${side * 140} -150 ${side * 300} -170 ${side * 410} -84C${side * 300} -130 ${side * 150} -110 ${side * 84} -40Z`,
  )
  // Follows the lower edge of the mask. Each pearl is later lifted by 10, so the middle point (0,
  // 70) comes up to the edge at (0, 60).
  const pearls = curve(
    [
      [-440, 40],
      [-340, 176],
      [-180, 190],
      [-70, 118],
      [0, 70],
      [70, 118],
      [180, 190],
      [340, 176],
      [440, 40],
    ],
    4,
  )
  // The ribbons are drawn twice, a thin light stroke slightly offset over a wide dark one, which
  // makes them look round. Ribbons and feathers go in before the mask, so it covers them where
  // they meet.
  return [
    path(
      'M-470 -20C-640 40 -600 220 -720 300M470 -20C640 40 600 220 720 300',
      'fill="none" stroke="#7a1f30" stroke-width="34"',
    ),
    path(
      'M-470 -20C-640 40 -600 220 -720 300M470 -20C640 40 600 220 720 300',
      'fill="none" stroke="#c9485c" stroke-width="12" transform="translate(-4 -5)"',
    ),
    ...feathers,
    raised(canvas, natural(canvas, half, '#f3ead8', 'paper', 0.4), { height: 26, shine: 0.5 }),
    path(eyes.join(''), `fill="${HOLE}" stroke="${gold}" stroke-width="16"`),
    raised(canvas, path(brows.join(''), `fill="${gold}"`), { height: 7, shine: 0.9 }),
    ...pearls.map(([x, y]) =>
      ellipse(
        x,
        y - 10,
        12,
        12,
        `fill="${canvas.radial(['#ffffff', '#e6dccb', '#a39580'], 0.35, 0.3, 0.7)}"`,
      ),
    ),
    raised(canvas, path('M0 -150L46 -90L0 -20L-46 -90Z', 'fill="#a3182c"'), { height: 9, shine: 1 }),
  ].join('')
}

/** The head of a statue with its neck, on a stone. */
export function bust(canvas: Canvas, look: FaceLook) {
  // The face is moved up by 190, which puts the chin over the neck, and the neck reaches 2 units
  // below the top of the stone so no gap opens. Long hair hangs in front of the neck, because the
  // face comes last.
  return [
    raised(canvas, natural(canvas, 'M-190 0V-110H190V0Z', '#4a4440', 'marble', 0.7), {
      height: 8,
      shine: 0.2,
    }),
    raised(
      canvas,
      natural(
        canvas,
        'M-130 -300C-130 -200 -150 -140 -176 -108H176C150 -140 130 -200 130 -300Z',
        mix(look.colour, '#120a08', 0.2),
        look.grain,
        0.6,
      ),
      { height: 18, shine: look.shine ?? 0.3 },
    ),
    group(face(canvas, look), 'transform="translate(0 -190)"'),
  ].join('')
}
