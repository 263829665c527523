/*
 * Draws clock dials and gear wheels as SVG text. A dial lies around (0, 0) and its caller moves it
 * into place, while a gear takes its own position. Sizes are shares of the radius, so one look
 * works at radius 78 as well as 470. dial makes numerals and hands as upright shapes, turns them
 * by rotation and lays the rim over them; roman builds the letters from strokes, and glow makes
 * the filter that lights them.
 */
import type { Canvas } from '../canvas.ts'
import { type Metal, metal, natural, raised } from '../materials.ts'
import { ellipse, group, line, type Point, path, times } from '../shapes.ts'
import { softLine } from '../soft.ts'
import { mix } from '../stage.ts'

export interface DialLook {
  radius: number
  face: string
  ink: string
  rim: Metal | { wood: string }
  /**
   * Absent counts as roman: dial tests just for strokes and none.
   */
  numerals?: 'roman' | 'strokes' | 'none'
  hands?: Metal | 'black' | 'blue'
  /**
   * May be a fraction when there is no minute: 4.2 turns the hand to 126 degrees. With a minute,
   * give whole hours, because the minute is added on top.
   */
  hour: number
  /** Absent: a clock that has only the hour hand. */
  minute?: number
  /** Runs the wrong way round. */
  mirrored?: boolean
  glass?: boolean
  /** Light shines through the numerals. */
  glowing?: boolean
}

const HAND_COLOURS = { black: '#1a1a22', blue: '#23407c' }

/** A dial with its rim, around the point (0, 0). */
export function dial(canvas: Canvas, look: DialLook) {
  const { radius, ink } = look
  const rimWidth = radius * 0.13
  // Two half circles, because an arc that ends where it starts is not drawn.
  const ring = (r: number) => `M${-r} 0a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
  // The inner circle runs the other way round (sweep 1 against 0). The metal rim sets evenodd, but
  // natural sets no fill rule for the wooden one, so there only the opposite direction keeps the
  // middle open.
  const rim = `${ring(radius)}M${-radius + rimWidth} 0a${radius - rimWidth} ${radius - rimWidth} 0 1 1 ${2 * (radius - rimWidth)} 0a${radius - rimWidth} ${radius - rimWidth} 0 1 1 ${-2 * (radius - rimWidth)} 0Z`
  const marks = times(60, minute => {
    const long = minute % 5 === 0
    return `<path d="M0 ${-radius * 0.84}v${long ? radius * 0.055 : radius * 0.03}" stroke-width="${long ? radius * 0.022 : radius * 0.009}" transform="rotate(${minute * 6})"/>`
  })
  const numerals = times(12, index => {
    const hour = index + 1
    const angle = hour * 30 * (look.mirrored ? -1 : 1)
    if (look.numerals === 'strokes')
      return `<path d="M0 ${-radius * 0.72}v${radius * 0.17}" stroke-width="${radius * 0.045}" transform="rotate(${angle})"/>`
    // The numeral moves up by 0.66 of the radius first and turns after, so its foot points to the
    // centre.
    return group(roman(hour, radius * 0.17), `transform="rotate(${angle}) translate(0 ${-radius * 0.66})"`)
  })
  const side = look.mirrored ? -1 : 1
  // An hour is 30 degrees and a minute half a degree: 10:50 gives 300 + 25 = 325. The % 12 brings
  // 12 to 0.
  const hourAngle = side * ((look.hour % 12) * 30 + (look.minute ?? 0) / 2)
  const hand = (length: number, width: number, angle: number) => {
    const colour = look.hands ?? 'black'
    const fill = colour === 'black' || colour === 'blue' ? HAND_COLOURS[colour] : metal(canvas, colour)
    return path(
      `M${-width} ${radius * 0.16}L${-width * 0.7} ${-length * 0.7}L${-width * 1.5} ${-length * 0.76}L0 ${-length}L${width * 1.5} ${-length * 0.76}L${width * 0.7} ${-length * 0.7}L${width} ${radius * 0.16}Z`,
      `fill="${fill}" transform="rotate(${angle})"`,
    )
  }
  // The filter sits on the group around both hands and not on the turned paths, so that the shadow
  // falls the same way whatever the time.
  const shadow = canvas.filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${radius * 0.012}"/><feOffset dx="${radius * 0.02}" dy="${radius * 0.03}"/><feComponentTransfer><feFuncA type="linear" slope="0.5"/></feComponentTransfer><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge>`,
  )
  // The face reaches half way under the rim, so that no gap shows: at radius 400 it ends at 374
  // and the rim covers 348 to 400.
  return [
    path(
      ring(radius - rimWidth * 0.5),
      `fill="${canvas.radial([mix(look.face, '#ffffff', 0.35), look.face, mix(look.face, '#2a1a10', 0.3)], 0.4, 0.35, 0.75)}"`,
    ),
    look.numerals === 'none'
      ? ''
      : group(
          numerals.join('') + marks.join(''),
          `fill="none" stroke="${ink}" stroke-linecap="butt"${look.glowing ? ` filter="${glow(canvas, radius * 0.03)}"` : ''}`,
        ),
    group(
      [
        hand(radius * 0.52, radius * 0.032, hourAngle),
        look.minute === undefined ? '' : hand(radius * 0.78, radius * 0.022, side * look.minute * 6),
        ellipse(0, 0, radius * 0.055, radius * 0.055, `fill="${metal(canvas, 'brass')}"`),
      ].join(''),
      `filter="${shadow}"`,
    ),
    // The rim throws a shadow on the face.
    softLine(
      ring(radius - rimWidth),
      '#000000',
      radius * 0.05,
      radius * 0.025,
      0.4,
      `transform="translate(${radius * 0.015} ${radius * 0.025})"`,
    ),
    typeof look.rim === 'string'
      ? raised(canvas, path(rim, `fill="${metal(canvas, look.rim)}" fill-rule="evenodd"`), {
          height: radius * 0.03,
        })
      : raised(canvas, natural(canvas, rim, look.rim.wood, 'wood', 0.8), {
          height: radius * 0.03,
          shine: 0.3,
        }),
    look.glass
      ? path(
          `M${-radius * 0.72} ${-radius * 0.3}A${radius * 0.8} ${radius * 0.8} 0 0 1 ${radius * 0.3} ${-radius * 0.72}Q${-radius * 0.2} ${-radius * 0.4} ${-radius * 0.72} ${-radius * 0.3}Z`,
          `fill="#ffffff" opacity="0.2"`,
        )
      : '',
  ].join('')
}

export function glow(canvas: Canvas, size: number) {
  return canvas.filter(
    `<feGaussianBlur stdDeviation="${size * 1.6}" result="wide"/><feGaussianBlur in="SourceGraphic" stdDeviation="${size * 0.5}" result="near"/><feMerge><feMergeNode in="wide"/><feMergeNode in="near"/><feMergeNode in="SourceGraphic"/></feMerge>`,
  )
}

const ROMAN = ['I', 'II', 'III', 'IIII', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI', 'XII']

/** Roman numerals are only strokes, so that no font is needed. */
function roman(hour: number, tall: number) {
  // Shares of the height, for the letters used in ROMAN; another letter would make the total NaN.
  const widths: Record<string, number> = { I: 0.34, V: 0.7, X: 0.7 }
  const letters = [...ROMAN[hour - 1]]
  const total = letters.reduce((sum, letter) => sum + widths[letter], 0)
  // Starts half the total to the left, so that the numeral is centred: VIII is 1.72 wide and
  // starts at -0.86. Each letter moves x on, so the letters must be taken in order.
  let x = -total / 2
  const strokes = letters.map(letter => {
    const wide = widths[letter]
    const [from, middle, to] = [x + wide * 0.1, x + wide / 2, x + wide * 0.9].map(at => at * tall)
    x += wide
    const [top, bottom] = [-tall / 2, tall / 2]
    if (letter === 'I') return { thick: `M${middle} ${top}V${bottom}`, thin: '' }
    if (letter === 'V')
      return { thick: `M${from} ${top}L${middle} ${bottom}`, thin: `M${to} ${top}L${middle} ${bottom}` }
    return { thick: `M${from} ${top}L${to} ${bottom}`, thin: `M${to} ${top}L${from} ${bottom}` }
  })
  const ends = `M${(-total / 2) * tall} ${-tall / 2}h${total * tall}M${(-total / 2) * tall} ${tall / 2}h${total * tall}`
  return (
    path(strokes.map(stroke => stroke.thick).join(''), `stroke-width="${tall * 0.15}"`) +
    path(strokes.map(stroke => stroke.thin).join('') + ends, `stroke-width="${tall * 0.06}"`)
  )
}

export function gear(
  canvas: Canvas,
  x: number,
  y: number,
  radius: number,
  teeth: number,
  name: Metal,
  turn = 0,
) {
  const tooth = radius * 0.13
  // Four points make a tooth, two on the outer radius and two lower down: at radius 400 they lie
  // at 400 and 348.
  const rim = times(teeth * 4, (index): Point => {
    const angle = ((index + (index % 4 < 2 ? 0.25 : -0.25)) / (teeth * 4)) * Math.PI * 2
    const r = index % 4 < 2 ? radius : radius - tooth
    return [r * Math.sin(angle), -r * Math.cos(angle)]
  })
  const hole = (cx: number, cy: number, r: number) =>
    `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`
  const spokes = 5
  const windows = times(spokes, index => {
    const [from, to] = [(index + 0.13) / spokes, (index + 0.87) / spokes].map(share => share * Math.PI * 2)
    const at = (r: number, angle: number) =>
      `${(r * Math.sin(angle)).toFixed(1)} ${(-r * Math.cos(angle)).toFixed(1)}`
    const [inner, outer] = [radius * 0.3, radius * 0.7]
    return `M${at(inner, from)}L${at(outer, from)}A${outer} ${outer} 0 0 1 ${at(outer, to)}L${at(inner, to)}A${inner} ${inner} 0 0 0 ${at(inner, from)}Z`
  })
  // With evenodd, shapes inside the rim become holes. That works as long as they don't overlap:
  // the hole ends at 0.07, the windows lie from 0.3 to 0.7 and the gaps between teeth go down to
  // 0.87 of the radius.
  const wheel = `${line(rim, true)}${windows.join('')}${hole(0, 0, radius * 0.07)}`
  return group(
    raised(canvas, path(wheel, `fill="${metal(canvas, name)}" fill-rule="evenodd"`), {
      height: Math.max(3, radius * 0.025),
    }),
    `transform="translate(${x} ${y}) rotate(${turn})"`,
  )
}
