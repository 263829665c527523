import type { Canvas } from './canvas.ts'
import { group, path } from './shapes.ts'
import { mix } from './stage.ts'

export const METALS = {
  gold: ['#fff3c0', '#e9b949', '#a8701f', '#f3cf6b', '#8a5614'],
  brass: ['#f5e3a8', '#c9973f', '#7d5520', '#dcb35f', '#65421a'],
  bronze: ['#d9b98a', '#96683b', '#4d3420', '#a87b4b', '#3a2717'],
  silver: ['#ffffff', '#b9c0c8', '#6f7883', '#d8dde2', '#59616c'],
  iron: ['#a7afb8', '#5d656f', '#2e343c', '#717a85', '#22272e'],
  patina: ['#bfe0cc', '#6aa58c', '#35614f', '#7fb79d', '#28493d'],
} as const
export type Metal = keyof typeof METALS

/** Polished metal mirrors the room in light and dark streaks. */
export function metal(canvas: Canvas, name: Metal) {
  const [shine, body, shade, second, dark] = METALS[name]
  return canvas.linear(
    [
      [0, shine],
      [0.22, body],
      [0.42, shade],
      [0.58, second],
      [0.74, body],
      [1, dark],
    ],
    0.1,
    0,
    0.9,
    1,
  )
}

/** Makes flat shapes stand out of their ground, lit from the upper left. */
export function raised(canvas: Canvas, body: string, { height = 8, shine = 0.5 } = {}) {
  const light = '<feDistantLight azimuth="230" elevation="52"/>'
  const relief = canvas.filterWithin(
    [
      `<feGaussianBlur in="SourceAlpha" stdDeviation="${height}" result="slope"/>`,
      `<feDiffuseLighting in="slope" surfaceScale="${height * 1.5}" diffuseConstant="1.18" lighting-color="#ffffff" result="light">${light}</feDiffuseLighting>`,
      // A part of the colour stays in the shade too.
      '<feComposite in="light" in2="SourceGraphic" operator="arithmetic" k1="0.86" k3="0.22" result="lit"/>',
      `<feSpecularLighting in="slope" surfaceScale="${height * 1.2}" specularConstant="${shine}" specularExponent="34" lighting-color="#fff6df" result="glint">${light}</feSpecularLighting>`,
      '<feComposite in="glint" in2="lit" operator="arithmetic" k2="1" k3="1" result="both"/>',
      '<feComposite in="both" in2="SourceAlpha" operator="in"/>',
    ].join(''),
  )
  return group(body, `filter="${relief}"`)
}

const GRAINS = {
  /** Long fibres. */
  wood: ['0.005 0.09', 4, 1.9, -0.86],
  /** Long fibres, standing. */
  upright: ['0.09 0.005', 4, 1.9, -0.86],
  /** Veins and clouds. */
  marble: ['0.006 0.012', 6, 1.5, -0.7],
  /** Pits and stains. */
  worn: ['0.045', 6, 1.1, -0.42],
  paper: ['0.008 0.01', 5, 1.3, -0.55],
} as const
export type Grain = keyof typeof GRAINS

/** A shape of a natural material: its colour, darker where the grain runs. */
export function natural(canvas: Canvas, d: string, colour: string, grain: Grain, strength = 0.6, seed = 2) {
  const [frequency, octaves, contrast, level] = GRAINS[grain]
  const dark = mix(colour, '#1c0f08', 0.7)
  const [red, green, blue] = [1, 3, 5].map(at => Number.parseInt(dark.slice(at, at + 2), 16) / 255)
  const pattern = canvas.clouds(frequency, [red, green, blue], { octaves, seed, contrast, level })
  return [
    path(
      d,
      `fill="${canvas.linear([mix(colour, '#fff4e0', 0.2), colour, mix(colour, '#1c0f08', 0.22)], 0, 0, 0.8, 1)}"`,
    ),
    path(d, `filter="${pattern}" opacity="${strength}"`),
  ].join('')
}
