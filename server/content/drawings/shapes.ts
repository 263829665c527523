export type Point = readonly [x: number, y: number]

/** Numbers from 0 to 1 that are the same on every run, so that a drawing never changes by itself. */
export function randomNumbers(seed: number) {
  let state = seed * 2654435761
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
}

export const times = <T>(count: number, make: (index: number) => T) =>
  Array.from({ length: count }, (_, i) => make(i))

export const round = (value: number) => Math.round(value * 10) / 10

export function line(points: readonly Point[], close = false) {
  return `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}${close ? 'Z' : ''}`
}

/** Points of a smooth curve through the given ones. */
export function curve(points: readonly Point[], steps = 12): Point[] {
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))]
  const result: Point[] = []
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)]
    for (let step = 0; step < steps; step++) {
      const t = step / steps
      const blend = (k: 0 | 1) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t * t * t)
      result.push([blend(0), blend(1)])
    }
  }
  result.push(points[points.length - 1])
  return result
}

/** A closed smooth outline through the given points. */
export function blob(points: readonly Point[], steps = 10) {
  const count = points.length
  const wrapped = [points[count - 1], ...points, points[0], points[1]]
  return line(curve(wrapped, steps).slice(steps, steps * (count + 1)), true)
}

/** Points around a centre, from the top clockwise; the radius may change with the index. */
export function around(count: number, radius: number | ((index: number) => number), cx = 0, cy = 0): Point[] {
  return times(count, index => {
    const angle = (index / count) * 2 * Math.PI
    const r = typeof radius === 'number' ? radius : radius(index)
    return [cx + r * Math.sin(angle), cy - r * Math.cos(angle)]
  })
}

export function ellipse(cx: number, cy: number, rx: number, ry: number, look: string) {
  return `<ellipse cx="${round(cx)}" cy="${round(cy)}" rx="${round(rx)}" ry="${round(ry)}" ${look}/>`
}

export function path(d: string, look: string) {
  return `<path d="${d}" ${look}/>`
}

export function group(body: string, look: string) {
  return `<g ${look}>${body}</g>`
}
