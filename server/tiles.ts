/*
 * Draws map tiles as SVG text, computed from the address alone, with nothing stored. The route
 * picks a palette, drawTile lays out roads and a grid of blocks, and drawBlock fills each block by
 * numbers from noise. Equal addresses therefore give equal tiles, which is why they may be cached.
 */
import { Hono } from 'hono'

const palettes = {
  street: {
    road: '#ffffff',
    avenue: '#fbe3a1',
    block: '#ece7de',
    house: '#d9d0c3',
    park: '#c5e3b0',
    water: '#aad3df',
  },
  dark: {
    road: '#3b3f46',
    avenue: '#565b64',
    block: '#24262b',
    house: '#2e3137',
    park: '#233529',
    water: '#17232f',
  },
  satellite: {
    road: '#8d8a80',
    avenue: '#a8a394',
    block: '#626353',
    house: '#94705a',
    park: '#3f5c36',
    water: '#27485a',
  },
}
type Palette = typeof palettes.street

const blocksPerSide = 4
const blockSize = 256 / blocksPerSide

/** Map tiles of an invented town, so that the maps work without the internet. */
export const tileRoutes = new Hono().get('/:style/:z{\\d+}/:x{\\d+}/:y{\\d+\\.svg}', c => {
  const { style, z, x, y } = c.req.param()
  // An own-property check, so that a style such as "toString" isn't found on the prototype.
  if (!Object.hasOwn(palettes, style)) return c.notFound()
  // The y still ends in ".svg", which parseInt ignores: "12.svg" gives 12.
  const tile = drawTile(
    palettes[style as keyof typeof palettes],
    Number(z),
    Number(x),
    Number.parseInt(y, 10),
  )
  return c.body(tile, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' })
})

function drawTile(palette: Palette, z: number, x: number, y: number): string {
  const shapes = [box(0, 0, 256, 256, palette.road)]
  // Covers the gap between the first two columns, from 60 to 68, on every other tile.
  if (x % 2 === 0) shapes.push(box(blockSize - 4, 0, 8, 256, palette.avenue))
  if (y % 2 === 0) shapes.push(box(0, blockSize - 4, 256, 8, palette.avenue))
  for (let row = 0; row < blocksPerSide; row++) {
    for (let column = 0; column < blocksPerSide; column++) {
      // Numbers blocks across tile borders. The factor 20 keeps salts apart for zooms below 20;
      // from there on, zoom 20 with salt 0 equals zoom 0 with salt 1.
      const chance = (salt: number) =>
        noise(x * blocksPerSide + column, y * blocksPerSide + row, z + salt * 20)
      const place = `translate(${column * blockSize + 4} ${row * blockSize + 4})`
      shapes.push(`<g transform="${place}">${drawBlock(palette, chance)}</g>`)
    }
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">${shapes.join('')}</svg>`
}

/** A park, a park with a pond, or four houses. */
function drawBlock(palette: Palette, chance: (salt: number) => number): string {
  const size = blockSize - 8
  const park = box(0, 0, size, size, palette.park, 4)
  // Both checks see the same number: below 0.04 is a pond, from there to 0.15 a plain park.
  if (chance(0) < 0.04) return park + box(9, 13, 38, 28, palette.water, 14)
  if (chance(0) < 0.15) return park
  const houses = [0, 1, 2, 3].map(house => {
    // From 13 to 22, so a house at 4 ends by 26, before its neighbour at 30, and that one by 52 of
    // 56.
    const side = (salt: number) => 13 + Math.floor(chance(salt) * 10)
    return box(4 + (house % 2) * 26, house < 2 ? 4 : 30, side(house + 1), side(house + 5), palette.house, 1)
  })
  return box(0, 0, size, size, palette.block, 4) + houses.join('')
}

const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`

/** From 0 to 1, and always the same for the same numbers. */
const noise = (a: number, b: number, c: number) =>
  Math.abs(Math.sin(a * 12.9898 + b * 78.233 + c * 37.719) * 43758.5453) % 1
