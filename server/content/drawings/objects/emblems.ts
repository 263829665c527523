/*
 * Keeps a table of pictures and places one of them by name. The drawings carry no colour
 * themselves: the group wrapped round them gives fill, place, turn and size. The names a caller
 * may use are taken from the table's own keys.
 */
import { ellipse, group, line, type Point, path, times } from '../shapes.ts'

/** Small pictures in one colour, about 200 wide around (0, 0): for coins, stamps, seals and cloth. */
const EMBLEMS = {
  dolphin: () =>
    path(
      'M-112 14C-100 -4 -84 -12 -70 -18C-44 -54 8 -60 44 -36C62 -24 74 -8 84 8C98 0 112 0 124 10C110 16 104 26 102 42C92 32 82 28 70 26C48 24 20 30 -8 26C-24 34 -40 50 -52 52C-50 38 -50 28 -46 20C-66 20 -92 22 -112 14ZM-4 -52C4 -78 24 -90 42 -90C34 -72 36 -54 42 -40Z',
      '',
    ),
  hedgehog: () => {
    // The 29 points fan from the right over the back to the left, long and short in turn. The
    // belly curve then returns to spines[0], so the outline closes without a jump.
    const spines = times(29, (index): Point => {
      const angle = Math.PI * (0.02 + (index / 28) * 0.92)
      const reach = index % 2 ? 84 : 112
      return [Math.cos(angle) * reach * 1.05 + 8, 30 - Math.sin(angle) * reach]
    })
    return (
      path(
        `${line(spines)}C-100 20 -122 36 -134 46C-120 58 -96 58 -70 58H86C104 58 112 44 ${spines[0].join(' ')}Z`,
        '',
      ) + path('M-62 56l-8 22h26l6 -22ZM50 56l-4 22h26l2 -22Z', '')
    )
  },
  ship: () =>
    path(
      'M-110 20C-70 36 70 36 112 4C104 50 74 66 40 66H-50C-84 66 -104 50 -110 20ZM-5 16V-96H5V16ZM-74 -80C-40 -60 40 -60 74 -80C86 -50 86 -26 70 0C40 -14 -40 -14 -70 0C-86 -26 -86 -50 -74 -80Z',
      '',
    ),
  // Sixteen corners, 22.5 degrees apart, alternate between radius 96 and radius 36, which makes
  // eight points. Index 0 gives (0, -96), the topmost.
  star: () =>
    path(
      line(
        times(
          16,
          index =>
            [
              Math.sin((index * Math.PI) / 8) * (index % 2 ? 36 : 96),
              -Math.cos((index * Math.PI) / 8) * (index % 2 ? 36 : 96),
            ] as Point,
        ),
        true,
      ),
      '',
    ),
  // The grains sit in pairs from y = -70 down to y = 50, each turned about its own centre.
  wheat: () =>
    path('M-4 96C0 40 0 -20 -4 -70H4C8 -20 8 40 4 96Z', '') +
    times(5, index =>
      [-1, 1]
        .map(side =>
          ellipse(
            side * 26,
            -70 + index * 30,
            12,
            28,
            `transform="rotate(${side * 34} ${side * 26} ${-70 + index * 30})"`,
          ),
        )
        .join(''),
    ).join('') +
    ellipse(0, -90, 11, 26, ''),
  fish: () =>
    path(
      'M-100 0C-60 -46 20 -50 66 -8C84 -30 100 -38 116 -40C106 -14 106 14 116 40C100 38 84 30 66 8C20 50 -60 46 -100 0Z',
      '',
    ),
  moon: () => path('M40 -88A92 92 0 1 0 40 88A72 72 0 1 1 40 -88Z', ''),
  lily: () =>
    path(
      'M0 -100C34 -60 30 -20 12 14C30 -2 48 -24 76 -18C92 6 70 34 40 30C28 28 18 32 14 40H40V56H12L18 92H-18L-12 56H-40V40H-14C-18 32 -28 28 -40 30C-70 34 -92 6 -76 -18C-48 -24 -30 -2 -12 14C-30 -20 -34 -60 0 -100Z',
      '',
    ),
} as const satisfies Record<string, () => string>
/**
 * Derived from the table, so a drawing added there becomes a valid name here.
 */
export type Emblem = keyof typeof EMBLEMS

export function emblem(name: Emblem, x: number, y: number, size: number, colour: string, turn = 0) {
  // SVG applies these transforms from right to left: the picture is scaled about (0, 0), turned,
  // and only then moved. A size of 100 gives a scale of 0.5.
  return group(
    EMBLEMS[name](),
    `fill="${colour}" transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 200})"`,
  )
}
