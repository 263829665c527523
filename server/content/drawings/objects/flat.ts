/*
 * Draws four flat things as strings of SVG markup: a wedding tapestry, a rug, a sea chart and a
 * clay stamp. Coordinates are centred on (0, 0) with y growing downwards, and later pieces of a
 * string cover earlier ones, so the order inside the joined arrays is the order of painting. The
 * tapestry and the rug build a plain picture and hand it to one shared finish that trims, warps
 * and shades it as cloth. Gradients, clips and filters go through the canvas, and the markup
 * refers to what it gives back.
 */
import type { Canvas } from '../canvas.ts'
import { natural, raised } from '../materials.ts'
import { blob, curve, ellipse, group, line, type Point, path, randomNumbers, times } from '../shapes.ts'
import { softLine } from '../soft.ts'
import { mix } from '../stage.ts'
import { type Emblem, emblem } from './emblems.ts'
import { compassRose } from './instruments.ts'

/** Threads over everything that was drawn: it looks woven. */
function woven(canvas: Canvas, body: string, width: number, height: number) {
  // Two crossing grids in a tile of 7 units, dark lines across and pale ones down. The result
  // serves as a fill for a rectangle laid over the finished picture.
  const threads = canvas.define(
    id =>
      `<pattern id="${id}" width="7" height="7" patternUnits="userSpaceOnUse"><path d="M0 0H7M0 3.5H7" stroke="#1a0c08" stroke-opacity="0.34" stroke-width="1.3"/><path d="M0 0V7M3.5 0V7" stroke="#fff4dc" stroke-opacity="0.2" stroke-width="1.2"/></pattern>`,
  )
  // With a scale of 9 the noise moves a point by at most 4.5 units along either axis, enough to
  // make ruled edges look hand-made.
  const hand = canvas.filter(
    '<feTurbulence type="fractalNoise" baseFrequency="0.02 0.004" numOctaves="3" seed="5" result="n"/><feDisplacementMap in="SourceGraphic" in2="n" scale="9" xChannelSelector="R" yChannelSelector="G"/>',
  )
  // Strands hang 9 units apart. A width of 1180 gives 131 of them, from x = -586 to x = 584, so
  // none passes a corner. The remainder by 13 varies their length from 24 to 36 without random
  // numbers.
  const fringe = times(
    Math.floor(width / 9),
    index => `M${-width / 2 + 4 + index * 9} ${height / 2}v${24 + ((index * 7) % 13)}`,
  )
  // The clip sits on the inner group and the filter on the outer one. SVG filters an element
  // before it clips it, so with both on one group the border of the cloth would stay straight. The
  // fringe comes first so that the warped edge lies over its upper ends.
  return [
    path(fringe.join(''), 'stroke="#e0cda6" stroke-width="4"'),
    group(
      group(
        body,
        `clip-path="${canvas.clip(`<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}"/>`)}"`,
      ),
      `filter="${hand}"`,
    ),
    `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" fill="${threads}"/>`,
    `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" fill="${canvas.linear(
      [
        [0, '#fff6e0', 0.16],
        [0.5, '#000000', 0],
        [1, '#100810', 0.34],
      ],
      0,
      0,
      1,
      1,
    )}"/>`,
  ].join('')
}

/** The sun, the sea and everybody who came to the wedding. */
export function tapestry(canvas: Canvas) {
  const [width, height] = [1180, 860]
  // 24 rays of 15 degrees close the circle, and the even number keeps the two golds alternating
  // where the last ray meets the first.
  const rays = times(24, index =>
    path(
      'M-13 -128L0 -214L13 -128Z',
      `transform="rotate(${index * 15})" fill="${index % 2 ? '#e7b53c' : '#cf8a2a'}"`,
    ),
  )
  // Fills everything from a wavy line at height y down to the lower edge, so a wave painted after
  // a ship hides the lower part of its hull.
  const wave = (y: number, colour: string, shift: number) => {
    // 13 crests of 90 units run 1170 to the right from -650 + shift. The visible field spans -514
    // to 514, so a shift of 0 ends at 520, just past it; a shift below -6 would leave a gap on the
    // right.
    const crests = times(13, index => `q45 ${index % 2 ? 46 : -46} 90 0`)
    return path(
      `M${-width / 2 - 60 + shift} ${y}${crests.join('')}V${height / 2}H${-width / 2 - 60}Z`,
      `fill="${colour}" stroke="${mix(colour, '#f7e9c8', 0.6)}" stroke-width="7"`,
    )
  }
  // The first 17 flowers go along the top and the other 17 along the bottom. Steps of 68 from x =
  // -544 end at 544, so both rows are centred, and an inset of 36 puts them in the middle of the
  // 72 unit border.
  const flowers = times(34, index => {
    const along = index < 17 ? index : index - 17
    return group(
      times(5, petal =>
        ellipse(
          0,
          -13,
          8,
          12,
          `fill="${index % 2 ? '#c8483a' : '#e7b53c'}" transform="rotate(${petal * 72})"`,
        ),
      ).join('') + ellipse(0, 0, 6, 6, 'fill="#f7e9c8"'),
      `transform="translate(${-width / 2 + 46 + along * 68} ${index < 17 ? -height / 2 + 36 : height / 2 - 36})"`,
    )
  })
  // Ten emblems down either side, centred in the 76 unit border. Since ten is even, index 10
  // starts the right side with wheat again and the two sides match row by row.
  const sides = times(20, index =>
    emblem(
      index % 2 ? 'fish' : 'wheat',
      index < 10 ? -width / 2 + 38 : width / 2 - 38,
      -height / 2 + 110 + (index % 10) * 72,
      46,
      index % 2 ? '#e9dcb8' : '#d99a34',
    ),
  )
  // Placed by hand to sit on the fish at (-40, 222); moving the fish means moving this too.
  const crown = path(
    'M-24 0V-30L-12 -16L0 -36L12 -16L24 -30V0Z',
    'fill="#f0c64a" transform="translate(-40 196) rotate(-8)"',
  )
  // The scene is clipped to the same rectangle as the pale field, which keeps waves and hills off
  // the border; flowers and side emblems stand outside that clip. The three towers share a base at
  // y = 60: the second starts at -100 and is 160 high.
  return woven(
    canvas,
    [
      `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" fill="#2a3a5c"/>`,
      `<rect x="${-width / 2 + 76}" y="${-height / 2 + 72}" width="${width - 152}" height="${height - 144}" fill="#e6d3a8"/>`,
      group(
        [
          group(
            `${rays.join('')}${ellipse(0, 0, 122, 122, 'fill="#e7b53c"')}<path d="M0 -122A122 122 0 0 1 0 122Z" fill="#cf8a2a"/>${ellipse(-40, -16, 10, 14, 'fill="#6a3a1a"')}${ellipse(40, -16, 10, 14, 'fill="#6a3a1a"')}<path d="M-44 34Q0 74 44 34" fill="none" stroke="#6a3a1a" stroke-width="9"/>`,
            'transform="translate(0 -190)"',
          ),
          path('M300 40C330 -60 420 -120 520 -130V200H280Z', 'fill="#8a9a5a"'),
          ...[350, 410, 470].map(
            (x, index) =>
              `<rect x="${x}" y="${-70 - index * 30}" width="46" height="${130 + index * 30}" fill="${['#d9a07a', '#c8705a', '#e9dcb8'][index]}"/><path d="M${x - 6} ${-70 - index * 30}L${x + 23} ${-104 - index * 30}L${x + 52} ${-70 - index * 30}Z" fill="#8a3a2a"/>`,
          ),
          wave(70, '#5f93a3', 0),
          emblem('ship', -330, 20, 210, '#7a3526'),
          emblem('ship', -70, 48, 160, '#9a4a2e'),
          emblem('ship', 170, 20, 180, '#7a3526'),
          wave(150, '#3f7288', 40),
          emblem('fish', -40, 222, 150, '#e9a06a'),
          crown,
          emblem('dolphin', 250, 226, 170, '#cfe0d8'),
          emblem('dolphin', -330, 230, 150, '#cfe0d8', -12),
          wave(290, '#24506a', 10),
        ].join(''),
        `clip-path="${canvas.clip(`<rect x="${-width / 2 + 76}" y="${-height / 2 + 72}" width="${width - 152}" height="${height - 144}"/>`)}"`,
      ),
      ...flowers,
      ...sides,
    ].join(''),
    width,
    height,
  )
}

/**
 * One dye set for the rug. The ground picks its colour by the remainder of the row number, so the
 * list of rows needs at least one entry; with none the fill would read "undefined".
 */
export interface RugColours {
  /** Of the ground; they change from row to row. */
  rows: readonly string[]
  /**
   * The two borders, the outermost step of the big diamonds and the centre of the middle-sized
   * ones.
   */
  dark: string
  /**
   * The teeth along the borders, and both the second ring and the innermost spot of the big
   * diamonds.
   */
  light: string
  /**
   * The middle ring of the big diamonds, the middle-sized diamonds and the small ones in the
   * borders.
   */
  bright: string
  /**
   * Appears in one ring near the centre of the three big diamonds.
   */
  heart: string
}

/** Stepped diamonds on a ground that changes with the dye. */
export function rug(canvas: Canvas, { rows, dark, light, bright, heart }: RugColours) {
  const [width, height] = [1100, 860]
  const step = 22
  // Stacks 2 * size + 1 bars of one step each around (cx, cy). Sizes that differ by 2 can be
  // nested, and the lower one then shows as a band two steps, or 44 units, wide.
  const diamond = (cx: number, cy: number, size: number, colour: string) =>
    times(size * 2 + 1, row => {
      // The width grows towards the middle row. For size 1 the halves are 11, 33 and 11, so the
      // bars are 22, 66 and 22 wide. The extra 0.5 of height lets neighbours overlap and closes
      // hairline gaps.
      const half = (size - Math.abs(row - size) + 0.5) * step
      return `<rect x="${cx - half}" y="${cy + (row - size - 0.5) * step}" width="${half * 2}" height="${step + 0.5}" fill="${colour}"/>`
    }).join('')
  // Rounding up gives 16 bands, which cover 864 of the 860 units; the clip in the cloth finish
  // cuts off the rest.
  const bands = times(
    Math.ceil(height / 54),
    index =>
      `<rect x="${-width / 2}" y="${-height / 2 + index * 54}" width="${width}" height="54.5" fill="${rows[index % rows.length]}"/>`,
  )
  // 25 teeth of 44 units fill the width of 1100 exactly. They stand on the inner edge of the
  // borders and point outwards into the dark, so they must be painted after the borders.
  const teeth = times(25, index =>
    [-1, 1]
      .map(side =>
        path(
          `M${-width / 2 + index * 44} ${side * (height / 2 - 96)}l22 ${side * 40}l22 ${-side * 40}Z`,
          `fill="${light}"`,
        ),
      )
      .join(''),
  )
  // Diamonds are nested from large to small, since the reverse order would bury the inner ones.
  // The big dark ones are 418 wide but stand 340 apart and therefore join into a chain. Those
  // centred at x = -510 and 510 reach to 609 and are cut at the edge of 550, as if the pattern
  // went on.
  return woven(
    canvas,
    [
      ...bands,
      ...[-1, 1].map(
        side =>
          `<rect x="${-width / 2}" y="${side < 0 ? -height / 2 : height / 2 - 96}" width="${width}" height="96" fill="${dark}"/>`,
      ),
      ...teeth,
      ...[-340, 0, 340].flatMap(x => [
        diamond(x, 0, 9, dark),
        diamond(x, 0, 7, light),
        diamond(x, 0, 5, bright),
        diamond(x, 0, 3, heart),
        diamond(x, 0, 1, light),
      ]),
      ...[-170, 170, -510, 510].flatMap(x =>
        [-200, 200].map(y => diamond(x, y, 4, bright) + diamond(x, y, 2, dark)),
      ),
      ...times(12, index =>
        [-1, 1]
          .map(side => diamond(-width / 2 + 50 + index * 91, side * (height / 2 - 46), 1, bright))
          .join(''),
      ),
    ].join(''),
    width,
    height,
  )
}

/** Parchment with shores, harbours and winds. */
export function seaChart(canvas: Canvas) {
  // The outline serves twice: as the parchment itself and as the clip for everything drawn on it.
  const skin = blob(
    [
      [-660, -380],
      [-300, -420],
      [100, -400],
      [560, -420],
      [670, -330],
      [640, 0],
      [680, 330],
      [540, 410],
      [120, 390],
      [-260, 420],
      [-600, 400],
      [-690, 300],
      [-700, 130],
      [-730, 0],
      [-700, -130],
      [-690, -280],
    ],
    6,
  )
  // Both shores and the islands draw from this one sequence. Adding, removing or reordering a
  // coast changes the shape of those built after it.
  const random = randomNumbers(9)
  // Takes the coast from left to right through a few points, smooths it, and then roughens it
  // again.
  const shore = (points: readonly Point[]) => {
    // The shaken points are kept because both strokes and the harbours use them; drawing fresh
    // numbers for either would pull the marks off the coast.
    const rough = curve(points, 9).map(
      ([x, y]): Point => [x + (random() - 0.5) * 26, y + (random() - 0.5) * 26],
    )
    // Points 2, 7, 12 and so on get a short stroke up and to the left. The index in the second
    // step counts harbours, not points, so harbours 0, 4, 8 are the red ones.
    const harbours = rough
      .filter((_, index) => index % 5 === 2)
      .map(([x, y], index) =>
        path(
          `M${x} ${y}l${-14 - (index % 3) * 8} ${-16 - (index % 2) * 8}`,
          `stroke="${index % 4 ? '#3a2a1a' : '#b3261e'}" stroke-width="4"`,
        ),
      )
    return (
      path(line(rough), 'fill="none" stroke="#2f6a5c" stroke-width="13" opacity="0.5"') +
      path(line(rough), 'fill="none" stroke="#3a2414" stroke-width="5"') +
      harbours.join('')
    )
  }
  // A lumpy closed shape of about radius r around (x, y), flatter than it is wide because the
  // vertical factors are lower.
  const island = (x: number, y: number, r: number, colour: string) => {
    // Nine steps of 0.7 make 6.3, about a full turn in radians, so the gap between the last point
    // and the first is like the others.
    const coast = times(
      9,
      (index): Point => [
        x + Math.sin(index * 0.7) * r * (0.7 + random() * 0.6),
        y - Math.cos(index * 0.7) * r * (0.6 + random() * 0.5),
      ],
    )
    return path(blob(coast, 4), `fill="${colour}" stroke="#3a2414" stroke-width="4"`)
  }
  // 16 lines leave either centre, 0.3927 being a sixteenth of a turn. Brown falls on up, right,
  // down and left, red halfway between those, green on the rest. Both centres repeat the places of
  // the compass roses below and have to move with them. A length of 1400 overshoots the parchment
  // from either centre.
  const winds = [
    [-300, 40],
    [300, -60],
  ].flatMap(([x, y]) =>
    times(16, index =>
      path(
        `M${x} ${y}l${Math.sin(index * 0.3927) * 1400} ${-Math.cos(index * 0.3927) * 1400}`,
        `stroke="${['#3a2414', '#2f7a5a', '#b3261e', '#2f7a5a'][index % 4]}" stroke-width="2" opacity="0.5"`,
      ),
    ),
  )
  // Winds lie under coasts, islands and roses. The clip is what ends the long wind lines at the
  // edge of the skin.
  return [
    raised(canvas, natural(canvas, skin, '#e6cf9c', 'paper', 0.75), { height: 6, shine: 0.05 }),
    group(
      [
        ...winds,
        shore([
          [-640, -250],
          [-420, -300],
          [-260, -220],
          [-120, -300],
          [80, -240],
          [180, -150],
          [330, -280],
          [520, -240],
          [650, -290],
        ]),
        shore([
          [-640, 250],
          [-460, 290],
          [-240, 230],
          [-40, 300],
          [180, 260],
          [330, 310],
          [500, 230],
          [640, 260],
        ]),
        island(-60, 30, 74, '#c8553a'),
        island(90, 110, 38, '#5f8f6a'),
        island(130, -40, 26, '#d9a441'),
        island(20, -110, 22, '#5f8f6a'),
        island(470, 40, 58, '#4f7f9a'),
        island(-500, 60, 46, '#d9a441'),
        emblem('ship', -190, 150, 120, '#5a2e1c'),
        emblem('dolphin', 330, 150, 90, '#2f5f6a'),
        group(compassRose(canvas, 116, 0, ['#1d3f6e', '#c98f2e']), 'transform="translate(-300 40)"'),
        group(compassRose(canvas, 62, 0, ['#1d3f6e', '#b3261e']), 'transform="translate(300 -60)"'),
      ].join(''),
      `clip-path="${canvas.clip(path(skin, ''))}"`,
    ),
  ].join('')
}

/** A stamp in soft clay, pressed by a potter on a handle. */
export const stamp =
  (name: Emblem) =>
  (canvas: Canvas): string => {
    // A thick round rod from one side of the picture to the other, lit from above.
    const handle = 'M-900 -300Q0 -390 900 -280V320Q0 400 -900 300Z'
    // Thin dark at the very top, a bright strip below it, then ever deeper shade: this is what
    // makes the flat outline read as round.
    const round = canvas.linear([
      [0, '#2a0f06', 0.35],
      [0.14, '#ffe2c4', 0.3],
      [0.4, '#ffe2c4', 0.06],
      [0.7, '#2a0f06', 0.2],
      [1, '#2a0f06', 0.8],
    ])
    // The handle outline is painted twice, first as clay and then as shade. The panel looks sunk
    // because its left, top and right edges get a dark line and its lower edge a light one;
    // swapping the two would make it stand out. The emblem then rises from the panel in a lighter
    // clay.
    return [
      natural(canvas, handle, '#c5784a', 'worn', 0.9, 4),
      path(handle, `fill="${round}"`),
      path(
        'M-330 -170Q-330 -190 -310 -190H310Q330 -190 330 -170V170Q330 190 310 190H-310Q-330 190 -330 170Z',
        'fill="#8f4e2c"',
      ),
      softLine('M-330 -170Q-330 -190 -310 -190H310Q330 -190 330 -170V170', '#3f1c0e', 16, 6, 0.6),
      softLine('M330 170Q330 190 310 190H-310Q-330 190 -330 170', '#f0b48a', 10, 3, 0.8),
      raised(canvas, emblem(name, 0, 20, 420, '#c98256'), { height: 12, shine: 0.1 }),
    ].join('')
  }
