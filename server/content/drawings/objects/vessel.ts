/*
 * Turns a profile of radii and heights into the SVG picture of a round vessel. The profile is
 * smoothed once into an outline, and from it come the clip of the body, the shading strips and a
 * surface function that maps angle and height to picture points. Bands and pictures are drawn
 * through that function, so they bend round the body. Handles go behind, then the clipped body
 * with its paint, grain and light, then the mouth.
 */
import type { Canvas } from '../canvas.ts'
import { curve, ellipse, group, line, type Point, path, times } from '../shapes.ts'
import { type Exhibit, mix } from '../stage.ts'

export interface VesselLook {
  /** Radius and height of the outline from the foot (height 0) to the lip. */
  profile: readonly Point[]
  /**
   * The base colour, from which the rim, the dark shading and the handles are mixed.
   */
  colour: string
  /** Outlines of handles on the right side, as points; the left side mirrors them unless `jug` is set. */
  handles?: readonly (readonly Point[])[]
  handleWidth?: number
  /**
   * With this set, a handle stays on the right side alone.
   */
  jug?: boolean
  /** Painted round the body, from the bottom up. */
  bands?: readonly Band[]
  /** A painted picture, in the surface's own measures. */
  picture?: (surface: Surface) => string
  /** Glass lets the light through. */
  glass?: boolean
  /**
   * Strength of the two highlights, 0.34 when left out. It must not exceed 1, because shade takes
   * a fractional root of 1 minus this value and would get NaN.
   */
  gloss?: number
  seed?: number
}

/**
 * A ring between two heights above the foot, with `to` above `from`: a motif divides by the
 * difference to find how many repeats fit.
 */
interface Band {
  from: number
  to: number
  colour: string
  motif?: 'waves' | 'meander' | 'tongues' | 'dots' | 'leaves'
  /**
   * The ground behind the motif. Without it the ground takes `colour` as well, and a motif would
   * vanish into it.
   */
  on?: string
}

/** Turns an angle (0 in front, ±π/2 at the sides) and a height into a point of the picture. */
export type Surface = (angle: number, height: number) => Point

// The camera looks down a little, so that circles round the vessel appear as flat ellipses.
const TILT = 0.13

/** Anything that was turned on a wheel or blown: amphorae, jugs, bowls, bottles. */
export const vessel =
  (look: VesselLook): Exhibit =>
  canvas => {
    const outline = curve(look.profile, 14)
    // Finds the first outline point at or above the height and interpolates from the one before
    // it. Between radius 80 at height 0 and 100 at height 50, a height of 25 gives 90. Below the
    // foot it returns the foot's radius, above the lip the lip's. If an outline turns back down,
    // the crossing nearest the foot in point order wins.
    const radiusAt = (height: number) => {
      const above = outline.findIndex(point => point[1] >= height)
      if (above <= 0) return outline[above === 0 ? 0 : outline.length - 1][0]
      const [a, b] = [outline[above - 1], outline[above]]
      return a[0] + ((b[0] - a[0]) * (height - a[1])) / (b[1] - a[1] || 1)
    }
    const surface: Surface = (angle, height) => {
      const radius = radiusAt(height)
      // At radius 100 and height 300 the front lies at y -292.2 and the sides at -305.2. The
      // difference of 13 is the radius times TILT, and it makes a level ring sag in front.
      return [radius * Math.sin(angle), -height + TILT * radius * (Math.cos(angle) - 0.4)]
    }
    /** The part of the body between two shares of its radius, -1 at the left edge and 1 at the right one. */
    const strip = (from: number, to: number) =>
      line(
        [
          ...outline.map(([r, h]): Point => [r * to, -h]),
          ...outline.map(([r, h]): Point => [r * from, -h]).reverse(),
        ],
        true,
      )

    const [footRadius] = outline[0]
    const [lipRadius, lipHeight] = outline[outline.length - 1]
    // The front half of the foot's ellipse, walked from right to left so that it continues the
    // right side of the outline. A foot of radius 100 dips 13 below height 0.
    const foot = times(13, (step): Point => {
      const angle = ((step - 6) / 12) * Math.PI
      return [-footRadius * Math.sin(angle), footRadius * TILT * Math.cos(angle)]
    })
    const right = outline.map(([r, h]): Point => [r, -h])
    const left = outline.map(([r, h]): Point => [-r, -h])
    // One unbroken walk: down the right side, across the foot, up the left. Reversing `right`
    // changes the array itself, so it can't be used from foot to lip after this.
    const body = canvas.clip(path(line([...right.reverse(), ...foot, ...left], true), ''))
    /** A strip with soft edges: layers that begin one after the other. */
    const shade = (from: number, to: number, colour: string, opacity: number, soft: number) => {
      const layers = 12
      // The opacity of one layer, chosen so that twelve stacked layers add up to the wanted one.
      // For 0.5 each layer gets 0.056.
      const share = (1 - (1 - opacity) ** (1 / layers)).toFixed(3)
      return times(layers, layer => {
        // Runs from minus half of `soft` to plus half. With a start of 0.27 and a softness of 0.6,
        // the left edges spread from -0.03 to 0.57, and full strength is reached from there on. A
        // right edge at 1 or more lies outside the body and stays put. For other strips `soft`
        // must be smaller than the width, or the last layers would turn inside out.
        const shift = soft * (layer / (layers - 1) - 0.5)
        return path(strip(from + shift, to < 1 ? to - shift : to), `fill="${colour}" opacity="${share}"`)
      }).join('')
    }
    const dark = mix(look.colour, '#1a0d08', 0.72)
    const rim = { rx: lipRadius, ry: lipRadius * TILT * 1.15 }

    // Handles come first so that the body covers their inner ends. The base rectangle limits a
    // vessel to a radius of 700 and a height of 1100. Shading lies over bands and picture, so flat
    // paint appears as round as the clay.
    return [
      handles(look, dark),
      group(
        [
          `<rect x="-700" y="-1100" width="1400" height="1200" fill="${look.colour}" ${look.glass ? 'fill-opacity="0.72"' : ''}/>`,
          ...(look.bands ?? []).map(band => drawBand(band, surface)),
          look.picture?.(surface) ?? '',
          grain(canvas, look),
          shade(0.27, 1.2, dark, look.glass ? 0.4 : 0.66, 0.6),
          shade(0.74, 1.2, dark, 0.5, 0.3),
          shade(-1.2, -0.84, dark, 0.45, 0.26),
          shade(-0.66, -0.18, '#fff4dc', look.gloss ?? 0.34, 0.4),
          shade(-0.53, -0.35, '#ffffff', (look.gloss ?? 0.34) * 0.9, 0.14),
          path(strip(0.94, 0.985), 'fill="#ffe9cf" opacity="0.2"'),
        ].join(''),
        `clip-path="${body}"`,
      ),
      ellipse(0, -lipHeight, rim.rx, rim.ry, `fill="${mix(look.colour, '#ffffff', 0.18)}"`),
      ellipse(
        0,
        -lipHeight + 2,
        rim.rx * 0.86,
        rim.ry * 0.78,
        `fill="${canvas.linear([mix(dark, '#000000', 0.5), mix(look.colour, dark, 0.4)], 0, 0, 1, 0.3)}"`,
      ),
    ].join('')
  }

/**
 * Each handle is one line stroked three times, from wide and dark to thin and light, with the
 * upper strokes moved up and to the left. At the default width of 34 the strokes are 34, 23.8 and
 * about 5.4 wide. The mirrored left handle gets a brighter highlight. For glass the opacity sits
 * on the group, so the strokes don't show through each other.
 */
function handles(look: VesselLook, dark: string) {
  const width = look.handleWidth ?? 34
  const opacity = look.glass ? 'opacity="0.75"' : ''
  return (look.handles ?? [])
    .flatMap(points => {
      const right = curve(points.map(([x, height]): Point => [x, -height]))
      const left = right.map(([x, y]): Point => [-x, y])
      return look.jug
        ? [{ points: right, lit: 0.1 }]
        : [
            { points: right, lit: 0.1 },
            { points: left, lit: 0.3 },
          ]
    })
    .map(({ points, lit }) => {
      const d = line(points)
      const tube = (colour: string, share: number, shift: number, more = '') =>
        path(
          d,
          `fill="none" stroke="${colour}" stroke-width="${width * share}" stroke-linecap="round" stroke-linejoin="round" transform="translate(${-shift} ${-shift})" ${more}`,
        )
      return group(
        [
          tube(mix(look.colour, dark, 0.75), 1, 0),
          tube(mix(look.colour, dark, 0.25), 0.7, width * 0.06),
          tube(mix(look.colour, '#ffffff', lit + 0.1), 0.16, width * 0.16, 'opacity="0.8"'),
        ].join(''),
        opacity,
      )
    })
    .join('')
}

/** Fired clay is never of one colour: large clouds from the kiln, and fine grain. */
function grain(canvas: Canvas, look: VesselLook) {
  if (look.glass) return ''
  const seed = look.seed ?? 1
  const clouds = canvas.clouds('0.006 0.011', [0.16, 0.07, 0.03], {
    octaves: 5,
    seed,
    contrast: 1.5,
    level: -0.62,
  })
  // A different seed keeps the fine specks from repeating the pattern of the clouds.
  const specks = canvas.clouds(0.35, [1, 0.9, 0.78], {
    octaves: 2,
    seed: seed + 7,
    contrast: 1.8,
    level: -0.95,
  })
  const reach = Math.max(...look.profile.map(([radius]) => radius))
  const tall = look.profile[look.profile.length - 1][1]
  // Covers the widest profile point on both sides and goes 60 below height 0, because the foot's
  // curve hangs down there.
  const everywhere = `x="${-reach}" y="${-tall}" width="${reach * 2}" height="${tall + 60}"`
  return `<rect ${everywhere} filter="${clouds}" opacity="0.75"/><rect ${everywhere} filter="${specks}" opacity="0.4"/>`
}

function drawBand({ from, to, colour, motif, on }: Band, surface: Surface) {
  // Follows the visible half from the left edge to the right one in 25 points.
  const sweep = (height: number) => times(25, step => surface(((step - 12) / 12) * (Math.PI / 2), height))
  const ground = path(line([...sweep(to), ...sweep(from).reverse()], true), `fill="${on ?? colour}"`)
  if (!motif) return ground

  const tall = to - from
  // Maps a motif drawn in a unit square onto the body: x is a share of one repeat, y a share of
  // the band's height. With 5 repeats, x 0.5 of index 2 falls on angle 0, the very front.
  const wrap = (points: readonly Point[], index: number, count: number) =>
    points.map(([x, y]) => surface(((index + x) / count - 0.5) * Math.PI, from + y * tall))
  const radius = Math.max(1, surface(Math.PI / 2, (from + to) / 2)[0])
  // Half the circumference divided by the band's height, so that a repeat is about as wide as it
  // is tall. Radius 150 and height 40 give 12 repeats, or 9 for the wider meander. There are at
  // least 5.
  const count = Math.max(5, Math.round((radius * Math.PI) / (tall * (motif === 'meander' ? 1.25 : 1))))
  const filled = (points: readonly Point[], index: number) =>
    path(line(wrap(points, index, count), true), `fill="${colour}"`)
  const stroked = (points: readonly Point[], index: number, width = 0.13) =>
    path(
      line(wrap(points, index, count)),
      `fill="none" stroke="${colour}" stroke-width="${tall * width}" stroke-linejoin="round" stroke-linecap="round"`,
    )
  // Points that must meet the next repeat lie at x 0 and x 1 with the same y, which is why waves,
  // meander and leaves add a straight line across the full width.
  const motifs = {
    waves: (index: number) =>
      stroked(
        curve(
          [
            [0, 0.15],
            [0.3, 0.3],
            [0.5, 0.8],
            [0.8, 0.8],
            [0.82, 0.45],
            [0.62, 0.45],
          ],
          5,
        ),
        index,
        0.15,
      ) +
      stroked(
        [
          [0, 0.15],
          [1, 0.15],
        ],
        index,
        0.15,
      ),
    meander: (index: number) =>
      stroked(
        [
          [0, 0.12],
          [0, 0.88],
          [0.8, 0.88],
          [0.8, 0.36],
          [0.4, 0.36],
          [0.4, 0.6],
          [0.56, 0.6],
        ],
        index,
      ) +
      stroked(
        [
          [0, 0.12],
          [1, 0.12],
        ],
        index,
      ),
    tongues: (index: number) =>
      filled(
        curve(
          [
            [0.15, 1],
            [0.15, 0.3],
            [0.5, 0],
            [0.85, 0.3],
            [0.85, 1],
          ],
          5,
        ),
        index,
      ),
    // Twelve steps of 1/1.91 make almost exactly one full turn, so the closed outline is an even
    // ring.
    dots: (index: number) =>
      filled(
        times(12, step => [0.5 + 0.28 * Math.cos(step / 1.91), 0.5 + 0.28 * Math.sin(step / 1.91)] as Point),
        index,
      ),
    leaves: (index: number) =>
      filled(
        curve(
          [
            [0.05, 0.5],
            [0.4, 0.95],
            [0.95, 0.85],
            [0.6, 0.4],
            [0.05, 0.5],
          ],
          5,
        ),
        index,
      ) +
      stroked(
        [
          [0, 0.5],
          [1, 0.5],
        ],
        index,
        0.07,
      ),
  }
  return ground + times(count, motifs[motif]).join('')
}
