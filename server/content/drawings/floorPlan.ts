/*
 * Turns the data of one floor, measured in metres in the building, into an SVG plan in pixels.
 * Everything placed on the plan goes through one conversion that shifts it to the sheet's corner,
 * turns it by quarter turns and scales it. Stairs and room numbers are drawn from boxes that are
 * already converted, so the numbers stay upright however the sheet is turned.
 */
import type { Floor, Rectangle } from '../building.ts'

const PIXELS_PER_METRE = 40
const WALL = '#2b3f5f'
const FILLS = { exhibition: '#fdf6e6', service: '#e6ebf1', terrace: '#dfeadb', void: '#eef1f5' }
const GROUND = '#f4f6f9'
/** Pale, so that nobody takes a room's number for the numbered dot of an exhibit. */
const ROOM_NUMBER = '#e3d8bc'

/** The plan of a floor as its sheet shows it; the sheet's corners on the ground come from `floorPlan`. */
export function drawFloorPlan(floor: Floor) {
  const { sheet, turns } = floor
  const [width, height] = turns % 2 ? [sheet.height, sheet.width] : [sheet.width, sheet.height]

  /** From metres in the building to pixels of the turned sheet. */
  const toSheet = (x: number, y: number) => {
    const left = x - sheet.x
    const top = y - sheet.y
    // One entry for each number of quarter turns anticlockwise, so `turns` must be 0 to 3. On a
    // sheet of 30 by 20 metres at the origin, one turn takes the point 10, 5 to 5, 20, which is
    // pixel 200, 800.
    const turned = [
      [left, top],
      [top, sheet.width - left],
      [sheet.width - left, sheet.height - top],
      [sheet.height - top, left],
    ][turns]
    return { x: turned[0] * PIXELS_PER_METRE, y: turned[1] * PIXELS_PER_METRE }
  }
  // A turn can swap which corner is top left, hence the minimum and the absolute values. On that
  // same sheet a room at 10, 5 of 6 by 4 metres becomes a box at 200, 560 of 160 by 240 pixels.
  const box = ({ x, y, width, height }: Rectangle) => {
    const a = toSheet(x, y)
    const b = toSheet(x + width, y + height)
    return {
      x: Math.min(a.x, b.x),
      y: Math.min(a.y, b.y),
      width: Math.abs(a.x - b.x),
      height: Math.abs(a.y - b.y),
    }
  }
  const rect = (place: Rectangle, look: string) => {
    const { x, y, width, height } = box(place)
    return `<rect x="${x}" y="${y}" width="${width}" height="${height}" ${look}/>`
  }

  const rooms = floor.rooms.map(room => rect(room, `fill="${FILLS[room.use ?? 'exhibition']}"`))
  const walls = floor.rooms.map(room =>
    room.use === 'terrace'
      ? rect(room, `fill="none" stroke="${WALL}" stroke-width="6" stroke-dasharray="26 14"`)
      : rect(room, `fill="none" stroke="${WALL}" stroke-width="20" stroke-linejoin="round"`),
  )
  // A door is a patch over the wall. It is 0.6 metres deep, or 24 pixels, to cover the wall's
  // stroke of 20 completely, so doors must be painted after walls.
  const doors = floor.doors.map(door => {
    const gap =
      door.wall === 'horizontal'
        ? { x: door.x - door.width / 2, y: door.y - 0.3, width: door.width, height: 0.6 }
        : { x: door.x - 0.3, y: door.y - door.width / 2, width: 0.6, height: door.width }
    return rect(gap, `fill="${FILLS.exhibition}"`)
  })
  const entrances = floor.doors
    .filter(door => door.entrance)
    .map(door => {
      // The arrow lies on the side of greater y in the building and points towards smaller y. Its
      // tip keeps 0.5 metres from the wall's middle line, clear of the stroke.
      const tip = toSheet(door.x, door.y + 0.5)
      const left = toSheet(door.x - 1, door.y + 2)
      const right = toSheet(door.x + 1, door.y + 2)
      return `<path d="M${tip.x} ${tip.y}L${left.x} ${left.y}L${right.x} ${right.y}Z" fill="#c62828"/>`
    })
  // Compared with undefined, so a room numbered 0 still gets its number.
  const numbers = floor.rooms
    .filter(room => room.number !== undefined)
    .map(room => {
      const { x, y, width, height } = box(room)
      return drawNumber(room.number!, x + width / 2, y + height / 2)
    })

  const size = { width: width * PIXELS_PER_METRE, height: height * PIXELS_PER_METRE }
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size.width}" height="${size.height}" viewBox="0 0 ${size.width} ${size.height}">`,
    `<rect width="${size.width}" height="${size.height}" fill="${GROUND}"/>`,
    ...rooms,
    ...floor.stairs.map(stairs => drawStairs(box(stairs))),
    ...walls,
    ...doors,
    ...entrances,
    ...numbers,
    '</svg>',
  ].join('')
}

/**
 * Takes a box in pixels and draws the treads across its longer side. A length of 240 gives 11
 * steps and 12 lines, 21.8 apart. The length must be at least 11, or there are no steps and the
 * division yields NaN.
 */
function drawStairs({ x, y, width, height }: Rectangle) {
  const across = width > height
  const length = across ? width : height
  const steps = Math.round(length / 22)
  const lines = Array.from({ length: steps + 1 }, (_, step) => {
    const at = (step / steps) * length
    return across ? `M${x + at} ${y}v${height}` : `M${x} ${y + at}h${width}`
  })
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="#ffffff"/><path d="${lines.join('')}" stroke="#8794a8" stroke-width="4"/>`
}

/** Strokes of the ten digits in a box of 60 by 100: drawn, since the reader of the plan may have no fonts. */
const DIGITS = [
  'M30 0C8 0 0 22 0 50S8 100 30 100S60 78 60 50S52 0 30 0Z',
  'M12 18L34 0V100',
  'M3 26C3 8 16 0 30 0S58 8 58 28C58 52 22 70 2 100H60',
  'M5 14C12 4 20 0 30 0C46 0 56 10 56 24C56 38 46 46 26 46C48 46 60 56 60 72C60 90 46 100 28 100C16 100 6 95 0 84',
  'M44 100V0L0 70H60',
  'M54 0H12L7 44C14 38 22 36 30 36C48 36 60 48 60 67C60 87 47 100 28 100C16 100 7 96 0 87',
  'M50 6C20 6 0 30 0 66C0 88 12 100 30 100S60 87 60 68S48 38 31 38S2 50 0 66',
  'M0 0H58L20 100',
  'M30 46C14 46 5 36 5 23S14 0 30 0S55 10 55 23S46 46 30 46C12 46 0 57 0 73S12 100 30 100S60 89 60 73S48 46 30 46Z',
  'M10 94C40 94 60 70 60 34C60 12 48 0 30 0S0 13 0 32S12 62 29 62S58 50 60 34',
]

/**
 * Centres the number on x and y. Transforms apply from right to left: first the middle of the
 * strokes moves to the origin, then they shrink, then they move into place. With 60 for a digit
 * and 26 between, 12 is 146 wide, or 131.4 after scaling. The number must be whole and not
 * negative, as each character picks an entry of `DIGITS`.
 */
function drawNumber(number: number, x: number, y: number) {
  const digits = [...String(number)]
  const width = digits.length * 60 + (digits.length - 1) * 26
  const strokes = digits.map(
    (digit, index) => `<path transform="translate(${index * 86} 0)" d="${DIGITS[Number(digit)]}"/>`,
  )
  return `<g transform="translate(${x} ${y}) scale(0.9) translate(${-width / 2} -50)" fill="none" stroke="${ROOM_NUMBER}" stroke-width="13" stroke-linecap="round" stroke-linejoin="round">${strokes.join('')}</g>`
}
