import { Canvas } from './canvas.ts'
import { group, path } from './shapes.ts'
import { spot } from './soft.ts'

/** Colours behind an exhibit: in the light, in the shade, and of what it stands or lies on. */
const BACKDROPS = {
  ink: ['#50698f', '#121d33', '#3a4a66'],
  sand: ['#f0dfc0', '#a98b5f', '#d8c19a'],
  clay: ['#d98f6a', '#6e2f1f', '#b86c4c'],
  sage: ['#b9c6ae', '#51634f', '#93a48b'],
  mist: ['#e4e9ee', '#8593a3', '#c3ccd5'],
  plum: ['#8d6584', '#2b1630', '#67455f'],
  sea: ['#7fb8bd', '#144450', '#4f8d95'],
  amber: ['#f5cf7d', '#9c6315', '#d7a24a'],
  night: ['#3b4154', '#0a0c14', '#272c3b'],
} as const
export type Backdrop = keyof typeof BACKDROPS

/** Draws an exhibit; it stands on the point (0, 0), or lies around it. */
export type Exhibit = (canvas: Canvas) => string

/** A photo of an exhibit on a plinth. */
export function onPlinth(backdrop: Backdrop, exhibit: Exhibit, { scale = 1, width = 330 } = {}) {
  const canvas = new Canvas()
  const [light, dark, stone] = BACKDROPS[backdrop]
  const base = 1010
  return canvas.svg(
    [
      wall(canvas, light, dark),
      // The plinth: its top, then its front, which the light hardly reaches.
      path(
        `M${800 - width * 1.5} ${base + 42}L${800 - width * 1.32} ${base - 42}H${800 + width * 1.32}L${800 + width * 1.5} ${base + 42}Z`,
        `fill="${canvas.linear([mix(light, '#ffffff', 0.45), stone], 0.1, 0, 0.9, 1)}"`,
      ),
      path(
        `M${800 - width * 1.5} ${base + 42}H${800 + width * 1.5}V1200H${800 - width * 1.5}Z`,
        `fill="${canvas.linear([mix(stone, '#ffffff', 0.12), mix(dark, stone, 0.4)], 0.1, 0, 0.9, 1)}"`,
      ),
      path(
        `M${800 - width * 1.5} ${base + 43}H${800 + width * 1.5}`,
        'stroke="#ffffff" stroke-opacity="0.4" stroke-width="3"',
      ),
      spot(canvas, 850, base + 8, width * 0.95 + 26, 52, '#000000', 0.38),
      spot(canvas, 806, base + 4, width * 0.55 + 10, 23, '#000000', 0.5),
      group(exhibit(canvas), `transform="translate(800 ${base}) scale(${scale})"`),
      vignette(canvas),
    ].join(''),
  )
}

/** A photo from above of something small that lies on cloth. */
export function onCloth(backdrop: Backdrop, exhibit: Exhibit, { scale = 1, height = 14 } = {}) {
  const canvas = new Canvas()
  const [light, dark, cloth] = BACKDROPS[backdrop]
  const weave = canvas.clouds('0.9 0.35', [0, 0, 0], { octaves: 2, seed: 4, contrast: 0.9, level: -0.32 })
  return canvas.svg(
    [
      `<rect width="1600" height="1200" fill="${canvas.radial([mix(light, cloth, 0.55), cloth, dark], 0.36, 0.3, 0.95)}"/>`,
      `<rect width="1600" height="1200" filter="${weave}" opacity="0.5"/>`,
      lying(canvas, exhibit, scale, height),
      vignette(canvas),
    ].join(''),
  )
}

/** A photo of something that hangs on a wall. */
export function onWall(backdrop: Backdrop, exhibit: Exhibit) {
  const canvas = new Canvas()
  const [light, dark] = BACKDROPS[backdrop]
  return canvas.svg(wall(canvas, light, dark) + lying(canvas, exhibit, 1, 22) + vignette(canvas))
}

/** The same photo from nearer: the part from (x, y) on, as wide as told. */
export function closeUp(photo: string, x: number, y: number, width: number) {
  // Light and shadow go wrong along the edge of a picture, where shapes are cut off. So the part is drawn a
  // little larger, as a picture of its own, and the edge is left outside.
  const [edge, outer] = [width * 0.04, width * 1.08]
  const larger = photo.replace(
    /viewBox="[^"]*"/,
    `viewBox="${x - edge} ${y - edge * 0.75} ${outer} ${outer * 0.75}"`,
  )
  const source = `data:image/svg+xml;base64,${Buffer.from(larger).toString('base64')}`
  return new Canvas().svg(`<image x="-64" y="-48" width="1728" height="1296" href="${source}"/>`)
}

function lying(canvas: Canvas, exhibit: Exhibit, scale: number, height: number) {
  const shadow = canvas.filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${height * 0.9}"/><feOffset dx="${height}" dy="${height * 1.4}"/><feComponentTransfer><feFuncA type="linear" slope="0.62"/></feComponentTransfer><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge>`,
  )
  return group(group(exhibit(canvas), `transform="translate(800 600) scale(${scale})"`), `filter="${shadow}"`)
}

function wall(canvas: Canvas, light: string, dark: string) {
  const plaster = canvas.clouds('0.012 0.02', [1, 1, 1], { octaves: 5, seed: 9, contrast: 0.7, level: -0.28 })
  return [
    `<rect width="1600" height="1200" fill="${canvas.radial([light, [0.45, mix(light, dark, 0.42)], dark], 0.4, 0.34, 0.82)}"/>`,
    `<rect width="1600" height="1200" filter="${plaster}" opacity="0.22"/>`,
  ].join('')
}

/** Darker corners, as a lens makes them. */
export function vignette(canvas: Canvas) {
  const shade = canvas.radial(
    [
      [0.6, '#000000', 0],
      [1, '#000000', 0.34],
    ],
    0.46,
    0.45,
    0.78,
  )
  return `<rect width="1600" height="1200" fill="${shade}"/>`
}

/** A colour between two others, given as #rrggbb. */
export function mix(from: string, to: string, share: number) {
  const channel = (colour: string, index: number) =>
    Number.parseInt(colour.slice(1 + index * 2, 3 + index * 2), 16)
  const mixed = [0, 1, 2].map(index =>
    Math.round(channel(from, index) * (1 - share) + channel(to, index) * share)
      .toString(16)
      .padStart(2, '0'),
  )
  return `#${mixed.join('')}`
}
