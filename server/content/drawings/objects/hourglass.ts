/*
 * Draws one hourglass as SVG markup, with its foot at y = 0 and its top at y = -tall. A quarter
 * outline of the glass is mirrored into the whole one, which is then both painted and used as a
 * clip, so the sand can be drawn as rough wide shapes. Two posts are painted before the glass and
 * two after it, which puts the glass between them.
 */
import type { Canvas } from '../canvas.ts'
import { natural, raised } from '../materials.ts'
import { curve, ellipse, group, line, type Point, path } from '../shapes.ts'
import { softLine } from '../soft.ts'
import { mix } from '../stage.ts'

/**
 * Measures and colours of one glass. Proportions follow from the height, while stroke widths and
 * the thickness of the posts stay fixed.
 */
export interface HourglassLook {
  /**
   * Full height including both boards.
   */
  tall: number
  wood: string
  sand: string
  /** Share of the sand that has run through. */
  run: number
}

/** A sand glass between two boards, standing on the point (0, 0). */
export function hourglass(canvas: Canvas, { tall, wood, sand, run }: HourglassLook) {
  // Heights are negative above the foot, so the neck lies at y = -half. For a height of 1000 the
  // boards are 55 thick and each bulb is 500 - 55 = 445 high.
  const half = tall / 2
  const board = tall * 0.055
  const reach = tall * 0.27
  const middle = -half
  // Half of the glass, from the neck to the board.
  const bulb: Point[] = [
    [tall * 0.014, 0],
    [tall * 0.03, 0.05],
    [tall * 0.13, 0.3],
    [tall * 0.19, 0.62],
    [tall * 0.16, 0.92],
    [tall * 0.12, 1],
  ].map(([r, share]) => [r, share * (half - board)])
  const side = curve(bulb)
  // Four mirrored quarters in one round trip: top right down to the neck, on to the lower right,
  // up the left side and back to the top. The first and third are reversed to keep that direction;
  // without it the outline would cross itself.
  const glass = line(
    [
      ...side.map(([x, y]): Point => [x, middle - y]).reverse(),
      ...side.map(([x, y]): Point => [x, middle + y]),
      ...side.map(([x, y]): Point => [-x, middle + y]).reverse(),
      ...side.map(([x, y]): Point => [-x, middle - y]),
    ],
    true,
  )
  const inside = canvas.clip(path(glass, ''))
  // The upper level sinks from 78% of a bulb to 0 while the lower heap grows from 20% to 72%. With
  // bulbs of 445 and a run of 0.25 they are about 260 and 147 high. Nothing limits the run, so
  // callers must keep it between 0 and 1.
  const upper = (half - board) * 0.78 * (1 - run)
  const lower = (half - board) * (0.2 + 0.52 * run)
  const floor = -board
  // A turned post around x, reaching from board to board; lit is the share of white mixed into the
  // wood.
  const post = (x: number, lit: number) =>
    raised(
      canvas,
      natural(
        canvas,
        `M${x - 9} ${-board}C${x - 22} ${-tall * 0.3} ${x - 6} ${-tall * 0.42} ${x - 12} ${middle}C${x - 6} ${-tall * 0.58} ${x - 22} ${-tall * 0.7} ${x - 9} ${-tall + board}H${x + 9}C${x + 22} ${-tall * 0.7} ${x + 6} ${-tall * 0.58} ${x + 12} ${middle}C${x + 6} ${-tall * 0.42} ${x + 22} ${-tall * 0.3} ${x + 9} ${-board}Z`,
        mix(wood, '#ffffff', lit),
        'upright',
      ),
      { height: 5 },
    )
  // Here y is the upper edge of the board, so the calls with -tall and -board fill the top and end
  // exactly at 0.
  const plate = (y: number) =>
    raised(
      canvas,
      natural(
        canvas,
        `M${-reach} ${y + board * 0.2}Q${-reach} ${y} ${-reach + 12} ${y}H${reach - 12}Q${reach} ${y} ${reach} ${y + board * 0.2}V${y + board * 0.8}Q${reach} ${y + board} ${reach - 12} ${y + board}H${-reach + 12}Q${-reach} ${y + board} ${-reach} ${y + board * 0.8}Z`,
        wood,
        'wood',
      ),
      { height: 5 },
    )
  // Sand and glints share the clip, which is why the sand may run out to the full height on both
  // sides. The curve of the upper level dips in the middle, where the sand drains. The boards come
  // last and hide the ends of posts and glass.
  return [
    post(-reach * 0.35, -0),
    post(reach * 0.35, 0),
    path(glass, 'fill="#dfeef2" fill-opacity="0.28"'),
    group(
      [
        path(
          `M${-tall} ${middle - upper}Q0 ${middle - upper + 26} ${tall} ${middle - upper}V${middle + 4}H${-tall}Z`,
          `fill="${canvas.linear([mix(sand, '#ffffff', 0.25), sand, mix(sand, '#4a2a10', 0.4)], 0.3, 0, 0.7, 1)}"`,
        ),
        path(`M0 ${middle}V${floor}`, `stroke="${sand}" stroke-width="7"`),
        path(
          `M${-tall * 0.24} ${floor}Q${-tall * 0.08} ${floor - lower * 0.5} 0 ${floor - lower}Q${tall * 0.08} ${floor - lower * 0.5} ${tall * 0.24} ${floor}Z`,
          `fill="${canvas.linear([mix(sand, '#ffffff', 0.3), sand, mix(sand, '#4a2a10', 0.45)], 0.2, 0, 0.9, 0.6)}"`,
        ),
        softLine(glass, '#23343f', 26, 11, 0.55),
        softLine(line(side.map(([x, y]): Point => [-x * 0.72, middle - y])), '#ffffff', 13, 4, 0.75),
        softLine(line(side.map(([x, y]): Point => [-x * 0.72, middle + y])), '#ffffff', 11, 4, 0.55),
      ].join(''),
      `clip-path="${inside}"`,
    ),
    path(glass, 'fill="none" stroke="#eef7fa" stroke-opacity="0.6" stroke-width="3"'),
    ellipse(0, middle, tall * 0.03, tall * 0.014, `fill="${mix(wood, '#e9c468', 0.6)}"`),
    post(-reach * 0.84, 0.08),
    post(reach * 0.84, 0),
    plate(-tall),
    plate(-board),
  ].join('')
}
