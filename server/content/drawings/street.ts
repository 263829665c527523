/*
 * Draws a lane in perspective from sizes in metres. A corner is x to the side, y above the ground
 * at its distance, and z away from the viewer; point turns it into a place in the picture, and
 * houses, ground and arches all go through it. Nothing compares depths, so parts that can overlap
 * are put in order from far to near. One generator serves the houses first and the slabs of a
 * level lane after them, so extra random calls for a house also change the paving.
 */
import type { Canvas } from './canvas.ts'
import { type Sky, sky } from './scenery.ts'
import { group, line, type Point, path, randomNumbers, times } from './shapes.ts'
import { mix } from './stage.ts'

/** A lane between houses, seen by someone who stands in it. Measures are metres. */
export interface LaneLook {
  time: Sky
  /** From wall to wall. */
  width: number
  /** Colours of the houses, from near to far, on either side in turn. */
  walls: readonly string[]
  /**
   * Must hold at least one colour, as must walls: both are indexed modulo their length, and mix
   * cannot read a missing colour.
   */
  shutters: readonly string[]
  paving: string
  /** Metres by which the lane climbs on every metre; it then has steps. */
  slope?: number
  seed?: number
  /** Drawn at the far end, before the houses. */
  end?: (canvas: Canvas) => string
  /** Arches over the lane at these distances. */
  arches?: readonly number[]
  arch?: string
}

/**
 * Picture units for one metre seen from one metre away; at z 10 a metre is 98 units.
 */
const FOCUS = 980
const EYE = 1.7
const HORIZON = 700
const NEAR = 2.2
const FAR = 46

type Corner = readonly [x: number, y: number, z: number]

export function lane(canvas: Canvas, look: LaneLook) {
  const slope = look.slope ?? 0
  const half = look.width / 2
  const random = randomNumbers(look.seed ?? 1)
  /** Height y is above the lane's ground at that distance. */
  const point = ([x, y, z]: Corner): Point => [
    800 + (FOCUS * x) / z,
    HORIZON - (FOCUS * (y + slope * (z - NEAR) - EYE)) / z,
  ]
  const quad = (corners: readonly Corner[], fill: string, more = '') =>
    path(line(corners.map(point), true), `fill="${fill}" ${more}`)

  const houses: string[] = []
  // The nearest walls reach beyond the edges of the picture.
  const start = Math.min(NEAR, (FOCUS * half) / 860)
  for (const side of [-1, 1]) {
    let z = start
    const row: string[] = []
    for (let index = 0; z < FAR; index++) {
      const depth = 4.5 + random() * 3
      const to = Math.min(z + depth, FAR)
      // The left side takes the even places and the right side the odd ones: with four colours, 0,
      // 2, 0, 2 and 1, 3, 1, 3.
      const colour = look.walls[(index * 2 + (side > 0 ? 1 : 0)) % look.walls.length]
      row.push(
        houseSide(
          side * half,
          z,
          to,
          7.5 + random() * 4,
          colour,
          look.shutters[index % look.shutters.length],
          side,
        ),
      )
      z = to
    }
    // The row was made from near to far; reversed, its near houses cover the far ones.
    houses.push(...row.reverse())
  }

  function houseSide(
    x: number,
    from: number,
    to: number,
    tall: number,
    colour: string,
    shutter: string,
    side: number,
  ) {
    // The sun stands on the left: the houses on the right are lit.
    const lit = side > 0 ? mix(colour, '#fff3d6', 0.18) : mix(colour, '#1d1a33', 0.42)
    // Haze grows with distance: a share of 0.2 at 14 m, and 0.45 from 31.5 m on.
    const far = mix(lit, '#cfd6e0', Math.min(0.45, from / 70))
    // On a slope each tread falls below the climbing ground line by up to one rise. The longest
    // step is about 1.21 m, so walls that reach down by 1.4 times the slope leave no gap.
    const foot = (z: number) => (slope ? -slope * 1.4 : 0) * (z > 0 ? 1 : 0)
    const parts = [
      quad(
        [
          [x, foot(from), from],
          [x, tall, from],
          [x, tall, to],
          [x, foot(to), to],
        ],
        far,
      ),
      quad(
        [
          [x, tall - 0.35, from],
          [x, tall, from],
          [x, tall, to],
          [x, tall - 0.35, to],
        ],
        mix(far, '#5a2e22', 0.6),
      ),
      quad(
        [
          [x, 0, from],
          [x, 0.7, from],
          [x, 0.7, to],
          [x, 0, to],
        ],
        mix(far, '#30303a', 0.35),
      ),
    ]
    const windows = Math.max(1, Math.round((to - from) / 2.4))
    const room = (to - from) / windows
    const shutterColour = mix(shutter, side > 0 ? '#ffffff' : '#141428', side > 0 ? 0.1 : 0.4)
    for (let floor = 0; floor < Math.floor((tall - 1) / 2.9); floor++) {
      for (let index = 0; index < windows; index++) {
        const middle = from + room * (index + 0.5)
        // Floor 1 has its windows from 3.8 to 5.3 m. The first opening on the ground floor starts
        // at 0 because it is the door.
        const [low, high] = floor === 0 ? [index === 0 ? 0 : 1, 2.3] : [floor * 2.9 + 0.9, floor * 2.9 + 2.4]
        const pane = (a: number, b: number, colour: string) =>
          quad(
            [
              [x, low, a],
              [x, high, a],
              [x, high, b],
              [x, low, b],
            ],
            colour,
          )
        const isDoor = floor === 0 && index === 0
        parts.push(
          pane(middle - 0.5, middle + 0.5, isDoor ? mix(shutterColour, '#2a1810', 0.5) : '#22303f'),
          isDoor
            ? ''
            : pane(middle - 0.95, middle - 0.5, shutterColour) +
                pane(middle + 0.5, middle + 0.95, shutterColour),
        )
      }
    }
    return parts.join('')
  }

  // The power makes rows short near by and long far off, which evens them out in the picture. They
  // start nearer than the walls, so that the ground covers the bottom edge.
  const rows = times(slope ? 60 : 44, index => start * 0.62 + (index / (slope ? 60 : 44)) ** 1.6 * FAR)
  const ground = rows.slice(0, -1).map((from, index) => {
    const to = rows[index + 1]
    if (slope) {
      // Each step: its face, then its top.
      const rise = slope * (to - from)
      // Heights are relative to a ground that climbs, so -rise at the far edge makes the tread
      // level: with slope 0.2, a step from 10 to 11 m climbs 0.2, and -0.2 takes that back.
      return (
        quad(
          [
            [-half, -rise, from],
            [half, -rise, from],
            [half, 0, from],
            [-half, 0, from],
          ],
          mix(look.paving, '#241c24', 0.42),
        ) +
        quad(
          [
            [-half, 0, from],
            [half, 0, from],
            [half, -rise, to],
            [-half, -rise, to],
          ],
          mix(look.paving, '#fff6e4', 0.16),
        )
      )
    }
    const slabs = 5
    return times(slabs, slab => {
      const [a, b] = [slab, slab + 1].map(at => -half + (at / slabs) * look.width)
      const shade = mix(look.paving, random() > 0.5 ? '#ffffff' : '#20180f', random() * 0.18)
      return quad(
        [
          [a, 0, from],
          [b, 0, from],
          [b, 0, to],
          [a, 0, to],
        ],
        shade,
        `stroke="${mix(look.paving, '#20180f', 0.35)}" stroke-width="2"`,
      )
    }).join('')
  })

  // Sorting a copy leaves the caller's list as it was. Each distance must be above 0, since point
  // divides by it.
  const arches = [...(look.arches ?? [])]
    .sort((a, b) => b - a)
    .map(z => {
      const ring = (radius: number) =>
        times(25, step => {
          const angle = (step / 24) * Math.PI
          return point([-Math.cos(angle) * radius, 3.6 + Math.sin(angle) * half * 0.8 * (radius / half), z])
        })
      const colour = mix(look.arch ?? '#d9c7a6', '#1d1a33', Math.max(0, 0.3 - z / 60))
      const [left, right] = [point([-half, 0, z]), point([half, 0, z])]
      const outer: Point[] = [
        [left[0], point([0, 7.4, z])[1]],
        [right[0], point([0, 7.4, z])[1]],
      ]
      return path(
        `${line([...ring(half * 0.9), right, outer[1], outer[0], left], true)}`,
        `fill="${colour}" stroke="${mix(colour, '#1d1a33', 0.4)}" stroke-width="${40 / z}"`,
      )
    })

  const lit = `M${point([half, 0, NEAR])[0]} 1200L${line([point([half * 0.1, 0, 6]), point([half, 0, 14])]).slice(1)}L${point([half, 0, NEAR])[0]} 1200Z`
  // Steps are reversed so that a nearer one covers the foot of the next face. The sky reaches
  // below the horizon because a level lane ends at about y 737, not at 700.
  return [
    sky(canvas, look.time, HORIZON + 60, look.seed),
    look.end?.(canvas) ?? '',
    slope ? [...ground].reverse().join('') : ground.join(''),
    group(path(lit, `fill="#fff0c8" opacity="0.14"`), ''),
    ...houses,
    ...arches,
  ].join('')
}
