/*
 * Draws a house front as an SVG picture by laying strings of shapes over each other, later ones
 * covering earlier ones. The scene runs from the sky to a vignette, with the house in between. The
 * house grows from a fixed ground line: the storeys stack their heights on it, and the sum gives
 * the eaves on which the roof rests. Each storey spreads windows and a door over the width, and
 * one outline routine shapes them both. A single canvas passes through to the parts that need
 * gradients, clips or filters, and its svg call comes last, around the finished content.
 */
import { Canvas } from './canvas.ts'
import { grass, paving, type Sky, sky } from './scenery.ts'
import { ellipse, group, path, randomNumbers, times } from './shapes.ts'
import { softLine, spot } from './soft.ts'
import { mix, vignette } from './stage.ts'

type Opening = 'arch' | 'plain' | 'round' | 'pointed'

interface Storey {
  height: number
  openings: number
  shape: Opening
  /** Width of an opening against the room that it has. */
  wide?: number
  shutters?: string
  balcony?: boolean
  /** The opening in the middle is the door. */
  door?: string
}

export interface FacadeLook {
  time: Sky
  ground: 'stone' | 'meadow' | { paving: string }
  wall: string
  trim: string
  width: number
  /** From the ground up. */
  storeys: readonly Storey[]
  /**
   * The colour shows in the slopes of a hipped roof and in the edge of a gable; the other three
   * shapes take theirs from wall and trim.
   */
  roof: { shape: 'hipped' | 'gable' | 'stepped' | 'flat' | 'pediment'; colour: string; height: number }
  bricks?: boolean
  /** Drawn between the sky and the house; the horizon lies at 880. */
  behind?: (canvas: Canvas) => string
  /** Drawn in front of the house. */
  before?: (canvas: Canvas) => string
  lit?: boolean
}

/**
 * The line on which the house stands, 105 below the horizon, so that some ground lies behind its
 * foot.
 */
export const GROUND = 985

/** A house seen from the street, in the light of an hour of the day. */
export function facade(look: FacadeLook) {
  const canvas = new Canvas()
  const ground =
    look.ground === 'meadow'
      ? grass(canvas, 880)
      : paving(canvas, look.ground === 'stone' ? '#cbbfa9' : look.ground.paving, 880)
  return canvas.svg(
    [
      sky(canvas, look.time, 890, look.width),
      look.behind?.(canvas) ?? '',
      ground,
      house(canvas, look),
      look.before?.(canvas) ?? '',
      vignette(canvas),
    ].join(''),
  )
}

/**
 * Heights of 200, 180 and 160 add up to 540, so the walls run from 445 down to 985. The house is
 * centred on x = 800; a width of 690 starts at 455.
 */
function house(canvas: Canvas, look: Omit<FacadeLook, 'time' | 'ground'>) {
  const { wall, trim, width, storeys } = look
  const left = 800 - width / 2
  const tall = storeys.reduce((sum, storey) => sum + storey.height, 0)
  const eaves = GROUND - tall
  const rough = canvas.clouds('0.02 0.03', [0.25, 0.17, 0.1], {
    octaves: 5,
    seed: 3,
    contrast: 1.2,
    level: -0.5,
  })

  // Lower edge of the storey being drawn: 985, 785 and 605 with the heights above. It moves during
  // the map, after the openings are placed, so the storeys must be taken in order from the ground.
  let floor = GROUND
  const rows = storeys.map((storey, index) => {
    const row = openings(canvas, storey, left, floor, look)
    floor -= storey.height
    const ledge =
      index < storeys.length - 1
        ? `<rect x="${left - 6}" y="${floor - 7}" width="${width + 12}" height="14" fill="${trim}"/><rect x="${left}" y="${floor + 7}" width="${width}" height="9" fill="#1c1420" opacity="0.22"/>`
        : ''
    return row + ledge
  })
  // Texture and corner stones come before the rows, or they would lie over the windows. The shade
  // below the eaves comes after them, so it can fall on the window heads too.
  return [
    spot(canvas, 860, GROUND + 12, width * 0.56 + 17, 43, '#120d18', 0.45),
    `<rect x="${left}" y="${eaves}" width="${width}" height="${tall}" fill="${canvas.linear([mix(wall, '#fff6e0', 0.25), wall, mix(wall, '#241624', 0.22)], 0, 0, 1, 0.35)}"/>`,
    look.bricks ? bricks(wall, left, eaves, width, tall) : '',
    `<rect x="${left}" y="${eaves}" width="${width}" height="${tall}" filter="${rough}" opacity="0.3"/>`,
    cornerStones(trim, left, eaves, width, tall),
    ...rows,
    `<rect x="${left}" y="${eaves}" width="${width}" height="42" fill="${canvas.linear([
      [0, '#140e1c', 0.5],
      [1, '#140e1c', 0],
    ])}"/>`,
    roof(canvas, look, left, eaves),
    `<rect x="${left - 8}" y="${GROUND - 26}" width="${width + 16}" height="28" fill="${mix(trim, '#3a3038', 0.3)}"/>`,
  ].join('')
}

/**
 * Tints about one brick per 2600 square units: a wall of 690 by 540 gets 143. All tints form one
 * path, so a brick picked twice is no darker than the others.
 */
function bricks(wall: string, left: number, top: number, width: number, tall: number) {
  const random = randomNumbers(width)
  const tones = times(Math.round((width * tall) / 2600), () => {
    // Bricks of 36 by 13 sit at steps of 38 and 15, which leaves 2 for the joints. Odd courses
    // shift by 19, half a step, to make the bond.
    const row = Math.floor((random() * tall) / 15)
    const column = Math.floor((random() * (width - 40)) / 38)
    const x = left + column * 38 + (row % 2 ? 19 : 0)
    return `M${x} ${top + row * 15}h36v13h-36Z`
  })
  const joints = times(Math.floor(tall / 15), row => `M${left} ${top + row * 15}h${width}`)
  return (
    path(tones.join(''), `fill="${mix(wall, '#2a1210', 0.35)}" opacity="0.45"`) +
    path(joints.join(''), `stroke="${mix(wall, '#fff0dc', 0.4)}" stroke-width="1.6" opacity="0.5"`)
  )
}

/**
 * Stones 40 high follow at steps of 44, wide and narrow by turns. A wall of 540 gets 12 at each
 * corner, and the last ends 524 below the eaves, behind the strip along the foot of the house.
 */
function cornerStones(trim: string, left: number, top: number, width: number, tall: number) {
  const stones = times(Math.floor(tall / 44), index => {
    const wide = index % 2 ? 26 : 40
    const y = top + index * 44
    return `M${left} ${y}h${wide}v40h${-wide}ZM${left + width} ${y}h${-wide}v40h${wide}Z`
  })
  return path(stones.join(''), `fill="${trim}" opacity="0.75"`)
}

/**
 * Keeps 45 free at each side and centres an opening in each equal part of the rest. A width of 690
 * with 5 openings gives parts of 120, windows of 55.2 by default, and centres at 105, 225 and so
 * on to 585.
 */
function openings(
  canvas: Canvas,
  storey: Storey,
  left: number,
  floor: number,
  look: Omit<FacadeLook, 'time' | 'ground'>,
) {
  const room = (look.width - 90) / storey.openings
  const wide = room * (storey.wide ?? 0.46)
  const tall = storey.height * 0.62
  // An even number of openings has no middle: 4 gives 1.5, which no index equals, and no door is
  // drawn. A storey with a door needs an odd number.
  const middle = (storey.openings - 1) / 2
  const glass = look.lit
    ? canvas.linear(['#ffe8a3', '#f6b255'])
    : canvas.linear(['#24364c', '#5c7c93', '#a9c3cd'], 0.1, 0, 0.9, 1)
  return times(storey.openings, index => {
    const x = left + 45 + room * (index + 0.5)
    if (storey.door && index === middle)
      return door(canvas, storey, x, floor, Math.max(wide * 1.25, 90), look.trim)
    // The window starts 16% up the storey and takes 62% of it: in a storey of 200 it begins at 32
    // and ends at 156.
    return opening(canvas, storey, x, floor - storey.height * 0.16, wide, tall, look, glass)
  }).join('')
}

/**
 * The head of an arch or a point is part of `tall`, not added to it: at a width of 56 the sides
 * stop 28 or 39.2 below the top, so `tall` must exceed that. A round opening takes its size from
 * `wide` alone, and `tall` only places its centre.
 */
function outline(shape: Opening, x: number, bottom: number, wide: number, tall: number) {
  const [left, right, top] = [x - wide / 2, x + wide / 2, bottom - tall]
  if (shape === 'round')
    return `M${left} ${bottom - tall / 2}a${wide / 2} ${wide / 2} 0 1 1 ${wide} 0a${wide / 2} ${wide / 2} 0 1 1 ${-wide} 0Z`
  if (shape === 'arch')
    return `M${left} ${bottom}V${top + wide / 2}a${wide / 2} ${wide / 2} 0 0 1 ${wide} 0V${bottom}Z`
  if (shape === 'pointed')
    return `M${left} ${bottom}V${top + wide * 0.7}Q${left} ${top + wide * 0.2} ${x} ${top}Q${right} ${top + wide * 0.2} ${right} ${top + wide * 0.7}V${bottom}Z`
  return `M${left} ${bottom}V${top}H${right}V${bottom}Z`
}

/**
 * The frame is a stroke of 18 centred on the outline. The glass drawn over it hides the inner
 * half, so 9 remain visible.
 */
function opening(
  canvas: Canvas,
  storey: Storey,
  x: number,
  bottom: number,
  wide: number,
  tall: number,
  look: Omit<FacadeLook, 'time' | 'ground'>,
  glass: string,
) {
  const shape = outline(storey.shape, x, bottom, wide, tall)
  const bars =
    storey.shape === 'round'
      ? `M${x} ${bottom - tall / 2 - wide / 2}v${wide}M${x - wide / 2} ${bottom - tall / 2}h${wide}`
      : `M${x} ${bottom}v${-tall}M${x - wide / 2} ${bottom - tall * 0.36}h${wide}M${x - wide / 2} ${bottom - tall * 0.68}h${wide}`
  // The gleam starts outside the opening and the soft line is shifted, so without this clip both
  // would spill over the frame.
  const clip = canvas.clip(path(shape, ''))
  // With both shutters a window takes 1.92 times its width. At the default share that is 0.88 of
  // its room; above a share of about 0.52 the shutters of neighbours overlap.
  const shutter = (side: number) => {
    const start = side < 0 ? x - wide / 2 - wide * 0.46 : x + wide / 2
    const slats = times(
      Math.floor(tall / 13),
      row => `M${start + 5} ${bottom - tall + 8 + row * 13}h${wide * 0.46 - 10}`,
    )
    return [
      `<rect x="${start}" y="${bottom - tall}" width="${wide * 0.46}" height="${tall}" fill="${storey.shutters}"/>`,
      path(slats.join(''), `stroke="#0d1622" stroke-opacity="0.35" stroke-width="4"`),
    ].join('')
  }
  const sill = bottom + 4
  return [
    path(shape, `fill="none" stroke="${look.trim}" stroke-width="18" stroke-linejoin="round"`),
    group(
      [
        path(shape, `fill="${glass}"`),
        path(
          `M${x - wide} ${bottom}L${x + wide * 0.1} ${bottom - tall}H${x + wide * 0.4}L${x - wide * 0.6} ${bottom}Z`,
          'fill="#ffffff" opacity="0.16"',
        ),
        path(bars, `stroke="${mix(look.trim, '#ffffff', 0.4)}" stroke-width="6"`),
        softLine(shape, '#0a0d18', 16, 5, 0.45, 'transform="translate(5 7)"'),
      ].join(''),
      `clip-path="${clip}"`,
    ),
    storey.shutters ? shutter(-1) + shutter(1) : '',
    storey.shape === 'round'
      ? ''
      : `<rect x="${x - wide * 0.62}" y="${sill}" width="${wide * 1.24}" height="12" fill="${mix(look.trim, '#ffffff', 0.2)}"/><rect x="${x - wide * 0.58}" y="${sill + 12}" width="${wide * 1.16}" height="8" fill="#140e1c" opacity="0.3"/>`,
    storey.balcony ? balcony(x, sill + 4, wide * 1.7, tall * 0.34) : '',
  ].join('')
}

/**
 * Comes last in its window, so that the railing stands in front of the glass. A width of 94 gets 7
 * posts, from 6 to 84.
 */
function balcony(x: number, floor: number, wide: number, tall: number) {
  const posts = times(Math.floor(wide / 13), index => `M${x - wide / 2 + 6 + index * 13} ${floor}v${-tall}`)
  return [
    `<rect x="${x - wide / 2 - 6}" y="${floor}" width="${wide + 12}" height="14" fill="#d8ccb8"/>`,
    `<rect x="${x - wide / 2}" y="${floor + 14}" width="${wide}" height="14" fill="#140e1c" opacity="0.32"/>`,
    path(
      `${posts.join('')}M${x - wide / 2} ${floor - tall}h${wide}`,
      'stroke="#1d2430" stroke-width="4" fill="none"',
    ),
  ].join('')
}

/**
 * Reached only when the storey's `door` is set, hence the assertions on it. A round shape becomes
 * an arch, because a circle would not stand on the floor.
 */
function door(canvas: Canvas, storey: Storey, x: number, floor: number, wide: number, trim: string) {
  const tall = storey.height * 0.8
  const shape = outline(storey.shape === 'round' ? 'arch' : storey.shape, x, floor, wide, tall)
  // Two panels to each leaf. They stop 0.11 of the width short of the centre line, which leaves
  // room for the handle at 0.07.
  const panels = [-1, 1].flatMap(side =>
    [0.12, 0.5].map(
      at =>
        `M${x + side * wide * 0.26 - wide * 0.15} ${floor - tall * at}v${-tall * 0.28}h${wide * 0.3}v${tall * 0.28}Z`,
    ),
  )
  // The door's fill hides the inner half of both strokes: 15 of trim remain, the 3 nearest the
  // door in the darker tone.
  return [
    path(shape, `fill="none" stroke="${trim}" stroke-width="30" stroke-linejoin="round"`),
    path(shape, `fill="none" stroke="${mix(trim, '#2a2030', 0.4)}" stroke-width="6" stroke-linejoin="round"`),
    path(shape, `fill="${canvas.linear([mix(storey.door!, '#0c0a14', 0.5), storey.door!])}"`),
    path(
      `${panels.join('')}M${x} ${floor}v${-tall}`,
      `fill="none" stroke="${mix(storey.door!, '#0c0a14', 0.5)}" stroke-width="5"`,
    ),
    ellipse(x + wide * 0.07, floor - tall * 0.42, 6, 6, 'fill="#e9c468"'),
    `<rect x="${x - wide * 0.8}" y="${floor}" width="${wide * 1.6}" height="14" fill="#d9d2c4"/><rect x="${x - wide * 0.95}" y="${floor + 14}" width="${wide * 1.9}" height="14" fill="#bdb5a6"/>`,
  ].join('')
}

/**
 * Flat and hipped roofs return early; the others share the gable path below, filled in tones of
 * the wall so that it seems to go on upwards.
 */
function roof(canvas: Canvas, look: Omit<FacadeLook, 'time' | 'ground'>, left: number, eaves: number) {
  const { width, trim } = look
  const { shape, colour, height } = look.roof
  const right = left + width
  const middle = left + width / 2
  const fill = canvas.linear([mix(colour, '#ffffff', 0.14), mix(colour, '#180c18', 0.25)], 0, 0, 0.6, 1)
  const cornice = `<rect x="${left - 18}" y="${eaves - 16}" width="${width + 36}" height="24" fill="${trim}"/><rect x="${left - 18}" y="${eaves - 16}" width="${width + 36}" height="6" fill="#ffffff" opacity="0.35"/>`
  if (shape === 'flat') {
    const posts = times(
      Math.floor(width / 34),
      index => `M${left + 17 + index * 34} ${eaves - 16}v${-height}`,
    )
    return `${path(`${posts.join('')}`, `stroke="${trim}" stroke-width="12"`)}<rect x="${left - 8}" y="${eaves - 28 - height}" width="${width + 16}" height="16" fill="${trim}"/>${cornice}`
  }
  if (shape === 'hipped') {
    const top = eaves - height
    // The ridge loses 0.9 of the height at both ends: 690 wide and 150 high leaves 420. The width
    // must exceed 1.8 times the height, or the ends cross. The foot is hidden behind the cornice.
    const slope = `M${left - 26} ${eaves - 10}L${left + height * 0.9} ${top}H${right - height * 0.9}L${right + 26} ${eaves - 10}Z`
    const tiles = times(Math.floor(height / 16), row => `M${left - 40} ${top + 8 + row * 16}h${width + 80}`)
    const ribs = times(Math.floor(width / 22) + 4, column => `M${left - 40 + column * 22} ${top}v${height}`)
    return [
      path(slope, `fill="${fill}"`),
      group(
        path(tiles.join(''), 'stroke="#1a0c14" stroke-opacity="0.28" stroke-width="4"') +
          path(ribs.join(''), 'stroke="#ffffff" stroke-opacity="0.12" stroke-width="7"'),
        `clip-path="${canvas.clip(path(slope, ''))}"`,
      ),
      cornice,
    ].join('')
  }
  const top = eaves - height
  // A pediment reaches 18 past the walls to line up with the ends of its cornice.
  const gable =
    shape === 'stepped'
      ? `M${left} ${eaves}${times(5, step => `V${eaves - (height * (step + 1)) / 5}H${left + ((width / 2) * (step + 0.82)) / 5}`).join('')}H${right - ((width / 2) * 4.82) / 5}${times(5, step => `H${right - ((width / 2) * (4 - step + 0.82)) / 5}V${eaves - (height * (4 - step)) / 5}`).join('')}H${right}V${eaves}Z`
      : `M${left - (shape === 'pediment' ? 18 : 0)} ${eaves}L${middle} ${top}L${right + (shape === 'pediment' ? 18 : 0)} ${eaves}Z`
  // Grows with the height of the gable: at 150 the circle is 39 across, its centre 54 above the
  // eaves.
  const round = outline('round', middle, eaves - height * 0.16, height * 0.26, height * 0.4)
  return [
    path(
      gable,
      `fill="${canvas.linear([mix(look.wall, '#ffffff', 0.2), mix(look.wall, '#241624', 0.08)], 0, 0, 1, 0.4)}"`,
    ),
    path(
      gable,
      `fill="none" stroke="${shape === 'gable' ? colour : trim}" stroke-width="${shape === 'gable' ? 30 : 20}" stroke-linejoin="round"`,
    ),
    path(round, `fill="#31465c" stroke="${trim}" stroke-width="12"`),
    shape === 'pediment' ? cornice : '',
  ].join('')
}
