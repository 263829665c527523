/** Colours of a gradient: evenly spread, or each with its place from 0 to 1. */
export type Stops = readonly (string | readonly [at: number, colour: string, opacity?: number])[]

/** The definitions of one drawing, shared by the parts that it is made of. */
export class Canvas {
  readonly #definitions: string[] = []

  /** Keeps a definition and answers the text by which an attribute refers to it. */
  define(make: (id: string) => string) {
    const id = `d${this.#definitions.length}`
    this.#definitions.push(make(id))
    return `url(#${id})`
  }

  /** Across the shape, from one point of its box (0 to 1) to another. */
  linear(stops: Stops, x1 = 0, y1 = 0, x2 = 0, y2 = 1) {
    return this.define(
      id =>
        `<linearGradient id="${id}" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}">${stopTags(stops)}</linearGradient>`,
    )
  }

  /** Around a point of the shape's box (0 to 1). */
  radial(stops: Stops, cx = 0.5, cy = 0.5, r = 0.5) {
    return this.define(
      id => `<radialGradient id="${id}" cx="${cx}" cy="${cy}" r="${r}">${stopTags(stops)}</radialGradient>`,
    )
  }

  clip(shapes: string) {
    return this.define(id => `<clipPath id="${id}">${shapes}</clipPath>`)
  }

  /** A filter over the whole picture, so that no soft edge is cut off. */
  filter(steps: string) {
    return this.define(
      id =>
        `<filter id="${id}" filterUnits="userSpaceOnUse" x="-1600" y="-1300" width="3300" height="2600" color-interpolation-filters="sRGB">${steps}</filter>`,
    )
  }

  /** A filter that changes nothing outside the shape, and therefore takes a fraction of the time. */
  filterWithin(steps: string) {
    return this.define(
      id =>
        `<filter id="${id}" x="-0.02" y="-0.02" width="1.04" height="1.04" color-interpolation-filters="sRGB">${steps}</filter>`,
    )
  }

  /** Fills a shape with clouds of a colour (red, green and blue from 0 to 1). */
  clouds(
    frequency: string | number,
    colour: readonly [number, number, number],
    { octaves = 4, seed = 1, contrast = 1.5, level = -0.7 } = {},
  ) {
    const channels = colour.map(value => `0 0 0 0 ${value.toFixed(2)}`).join(' ')
    return this.filterWithin(
      [
        `<feTurbulence type="fractalNoise" baseFrequency="${frequency}" numOctaves="${octaves}" seed="${seed}"/>`,
        `<feColorMatrix values="${channels} ${contrast} 0 0 0 ${level}"/>`,
        '<feComposite in2="SourceAlpha" operator="in"/>',
      ].join(''),
    )
  }

  svg(body: string) {
    return `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="1200" viewBox="0 0 1600 1200"><defs>${this.#definitions.join('')}</defs>${body}</svg>`
  }
}

function stopTags(stops: Stops) {
  return stops
    .map((stop, index) => {
      const [at, colour, opacity] = typeof stop === 'string' ? [index / (stops.length - 1), stop] : stop
      return `<stop offset="${at}" stop-color="${colour}"${opacity === undefined ? '' : ` stop-opacity="${opacity}"`}/>`
    })
    .join('')
}
