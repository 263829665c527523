/*
 * Paints a museum room in perspective as an SVG picture, from the back to the front: ceiling and
 * walls, floor, light, the exhibits on the back wall, then those on plinths. Exhibits are
 * functions that draw around their own origin on the shared canvas, and the room only moves and
 * scales what they return.
 */
import { Canvas } from './canvas.ts'
import { group, type Point, path, times } from './shapes.ts'
import { spot } from './soft.ts'
import { type Exhibit, mix, vignette } from './stage.ts'

export interface HallLook {
  wall: string
  floor: string
  /** On plinths, from left to right; the middle one stands nearest. */
  standing: readonly { exhibit: Exhibit; scale: number }[]
  /** On the wall at the back. */
  hanging: readonly { exhibit: Exhibit; scale: number }[]
}

/**
 * Corners of the back wall. Ceiling, side walls and floor are built on them and meet without gaps;
 * the skylight and its panes have fixed numbers and do not follow a change here.
 */
const [LEFT, TOP, RIGHT, BOTTOM] = [360, 250, 1240, 800]

const CEILING = `M0 0H1600L${RIGHT} ${TOP}H${LEFT}Z`
const SKYLIGHT = 'M560 130H1040L1170 0H430Z'
const LEFT_WALL = `M0 0L${LEFT} ${TOP}V${BOTTOM}L0 1070Z`
const RIGHT_WALL = `M1600 0L${RIGHT} ${TOP}V${BOTTOM}L1600 1070Z`
const FLOOR = `M${LEFT} ${BOTTOM}H${RIGHT}L1600 1070V1200H0V1070Z`
/** Daylight from above on the floor. */
const LIGHT = `M520 ${BOTTOM}H1010L1180 1200H330Z`

/** A room of a museum under a skylight. */
export function hall({ wall, floor, standing, hanging }: HallLook) {
  const canvas = new Canvas()
  // The 15 lines spread from 880 wide at the back to 2600 at the front, and only the middle one is
  // vertical. The outer ones would run across the side walls, hence the clip to the floor.
  const boards = times(15, index => {
    const at = index / 14
    return `M${LEFT + at * (RIGHT - LEFT)} ${BOTTOM}L${-500 + at * 2600} 1200`
  })
  const panes = times(7, index => `M${560 + index * 80} 130L${430 + index * 123} 0`)
  // Hung at the centres of equal parts of the wall: two exhibits come to x = 580 and 1020.
  const hung = hanging.map(({ exhibit, scale }, index) => {
    const x = LEFT + ((RIGHT - LEFT) * (index + 0.5)) / hanging.length
    return [
      spot(canvas, x, 470, 210, 230, '#fff3d6', 0.4),
      group(exhibit(canvas), `transform="translate(${x} 500) scale(${scale})"`),
    ].join('')
  })
  const places: Point[] = [
    [330, 1010],
    [1270, 1010],
    [800, 1090],
  ]
  // Left, right, then middle, in step with `places`, so that the nearest plinth is painted over
  // the others. There must be at least three exhibits, since a missing one fails here; further
  // ones are not drawn.
  const stood = [standing[0], standing[2], standing[1]].map(({ exhibit, scale }, index) => {
    const [x, y] = places[index]
    const half = index === 2 ? 170 : 140
    return [
      spot(canvas, x + 40, y + 116, half * 1.6, 46, '#140e14', 0.6),
      path(`M${x - half} ${y}l22 -36H${x + half - 22}l22 36Z`, 'fill="#fbf7ee"'),
      `<rect x="${x - half}" y="${y}" width="${half * 2}" height="112" fill="${canvas.linear(['#e9e2d3', '#b3a896'], 0, 0, 1, 1)}"/>`,
      spot(canvas, x + 14, y - 14, half * 0.8, 16, '#140e14', 0.5),
      group(exhibit(canvas), `transform="translate(${x} ${y - 14}) scale(${scale})"`),
    ].join('')
  })
  return canvas.svg(
    [
      path(CEILING, `fill="${canvas.linear(['#f7f4ec', '#d9d2c4'])}"`),
      path(SKYLIGHT, `fill="${canvas.linear(['#dff0fa', '#a9d2ea'])}"`),
      path(panes.join(''), 'stroke="#8b959c" stroke-width="6"'),
      path(
        LEFT_WALL,
        `fill="${canvas.linear([mix(wall, '#1a1420', 0.34), mix(wall, '#1a1420', 0.12)], 0, 0, 1, 0)}"`,
      ),
      path(
        RIGHT_WALL,
        `fill="${canvas.linear([mix(wall, '#fff6e0', 0.2), mix(wall, '#fff6e0', 0.4)], 0, 0, 1, 0)}"`,
      ),
      `<rect x="${LEFT}" y="${TOP}" width="${RIGHT - LEFT}" height="${BOTTOM - TOP}" fill="${canvas.linear([mix(wall, '#fff6e0', 0.24), wall])}"/>`,
      path(
        FLOOR,
        `fill="${canvas.linear([mix(floor, '#fff0d0', 0.25), floor, mix(floor, '#140e14', 0.35)])}"`,
      ),
      group(
        path(boards.join(''), `stroke="${mix(floor, '#140e14', 0.5)}" stroke-width="3" opacity="0.6"`),
        `clip-path="${canvas.clip(path(FLOOR, ''))}"`,
      ),
      path(
        `M0 1070L${LEFT} ${BOTTOM}H${RIGHT}L1600 1070`,
        `fill="none" stroke="${mix(wall, '#ffffff', 0.6)}" stroke-width="16"`,
      ),
      path(LIGHT, 'fill="#fff6da" opacity="0.22"'),
      ...hung,
      ...stood,
      vignette(canvas),
    ].join(''),
  )
}
