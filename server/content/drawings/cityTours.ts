/*
 * Draws the pictures of the city tours as SVG text on a sheet of 1600 by 1200. Most entries go
 * through one wrapper that makes a fresh Canvas, lets the entry paint on it and puts the collected
 * definitions in front of the result; two hand that work to a cloth or a facade instead. The
 * helpers return markup, and those that need gradients or filters also add them to the canvas they
 * are given, so text and canvas belong together. Pieces are joined from back to front, as later
 * markup covers earlier markup.
 */
import { Canvas } from './canvas.ts'
import { facade, GROUND } from './facade.ts'
import { metal, natural, raised } from './materials.ts'
import { glow } from './objects/clock.ts'
import { vessel } from './objects/vessel.ts'
import { hills, lampPost, paving, sky, tree, water } from './scenery.ts'
import { around, blob, ellipse, group, type Point, path, randomNumbers, times } from './shapes.ts'
import { softLine, spot } from './soft.ts'
import { mix, onCloth, vignette } from './stage.ts'
import { lane } from './street.ts'
import { town } from './view.ts'

/**
 * Returns a function, so nothing is painted until a drawing is asked for. Each call has its own
 * canvas, and the ids of its definitions start again at d0.
 */
const scene = (paint: (canvas: Canvas) => string) => () => {
  const canvas = new Canvas()
  // The argument is worked out before svg runs, so everything that paint and vignette define is
  // already on the canvas when the definitions are written out. Painting after this call would
  // leave references without a target. The vignette comes last and so lies over the whole scene.
  return canvas.svg(paint(canvas) + vignette(canvas))
}

/**
 * The keys are the names by which a drawing is asked for, so a renamed key must be renamed in the
 * content as well. Within an entry, the order of the list is the order of painting: moving a line
 * can hide a thing behind its background.
 */
export const cityTourDrawings = {
  'quay-ring': scene(canvas =>
    [
      sky(canvas, 'morning', 420),
      hills(canvas, '#8fa3b5', 380, 430, 21, 26),
      water(canvas, '#2c7d95', 420, 800),
      sailingBoat(1180, 600, 1.1),
      sailingBoat(420, 500, 0.6),
      natural(canvas, 'M-40 760H1640V1260H-40Z', '#c9b99d', 'worn', 0.7),
      path('M0 768H1600', 'stroke="#f6ead2" stroke-width="16"'),
      path(
        'M-20 776H1620M520 776V1200M1130 776V1200',
        'stroke="#6d604e" stroke-width="7" fill="none" opacity="0.7"',
      ),
      spot(canvas, 850, 1080, 227, 57, '#1a1410', 0.45),
      raised(
        canvas,
        path(
          'M800 820a150 130 0 1 0 1 0ZM800 868a104 84 0 1 1 -1 0Z',
          `fill="${metal(canvas, 'iron')}" fill-rule="evenodd"`,
        ),
        { height: 12, shine: 0.4 },
      ),
      raised(canvas, path('M752 800q48 -36 96 0v62q-48 26 -96 0Z', `fill="${metal(canvas, 'iron')}"`), {
        height: 9,
      }),
      rope('M860 1050C980 1010 1090 1120 1240 1060S1500 1100 1640 1010', 30),
    ].join(''),
  ),
  'oil-lane': scene(canvas =>
    [
      lane(canvas, {
        time: 'noon',
        width: 4.6,
        walls: ['#e2b074', '#efe0c4', '#cf8f6b', '#e9cfa0', '#d8a27d'],
        shutters: ['#3d7080', '#7b4632', '#4c7a58'],
        paving: '#b9a892',
        seed: 3,
        // The water is painted on the same canvas as the lane, so that its definitions end up in
        // the same picture.
        end: () => water(canvas, '#2f86a3', 700, 770),
      }),
      barrel(canvas, 330, 1130, 300),
      barrel(canvas, 560, 1010, 190),
      barrel(canvas, 1220, 1060, 230),
    ].join(''),
  ),
  'rainy-arcade': scene(canvas => {
    // One generator serves all the drops, and each drop takes four numbers from it: column,
    // height, sideways shift and length. Adding or reordering a call changes every drop after it.
    const random = randomNumbers(8)
    // With 0.5 for each number, a drop falls in the middle column at 800, starts at 525, is not
    // shifted and is 60 long: M800 525v60. The three columns are the same as those of the pale
    // ellipses on the ground below.
    const drops = times(240, () => {
      const column = [520, 800, 1080][Math.floor(random() * 3)]
      const y = random() * 1050
      return `M${column + random() * 60 - 30} ${y}v${30 + random() * 60}`
    })
    // All drops are joined into a single path, so its opacity applies to them together and
    // crossing drops do not add up to brighter spots.
    return [
      lane(canvas, {
        time: 'cloudy',
        width: 6,
        walls: ['#cdb99a', '#b9a58c', '#d8c8ae'],
        shutters: ['#6c4433', '#3e5866'],
        paving: '#8f8d92',
        seed: 12,
        arches: [5, 9, 14, 21, 30],
        arch: '#cdbda1',
      }),
      path(drops.join(''), 'stroke="#eaf3f8" stroke-width="3" opacity="0.55" stroke-linecap="round"'),
      ...[520, 800, 1080].map(x => ellipse(x, 1090, 130, 22, 'fill="#dfeaf0" opacity="0.4"')),
      umbrella(canvas, 400, 880, 0.9, '#c8403a'),
      umbrella(canvas, 1190, 840, 0.7, '#e2a93b'),
    ].join('')
  }),
  'sesame-rings': () => onCloth('sand', sesameRings, { height: 20 }),
  'three-spouts': scene(canvas =>
    [
      `<rect width="1600" height="1200" fill="${canvas.radial(['#f0d9b0', '#c79f6d', '#7d5a3d'], 0.35, 0.3, 0.9)}"/>`,
      paving(canvas, '#b7a78f', 960),
      raised(
        canvas,
        natural(canvas, 'M330 980V420Q330 160 800 130Q1270 160 1270 420V980Z', '#e4d8c0', 'marble', 0.55),
        { height: 12, shine: 0.15 },
      ),
      raised(
        canvas,
        natural(canvas, 'M400 900V450Q420 250 800 220Q1180 250 1200 450V900Z', '#cbbda2', 'worn', 0.5),
        { height: 6, shine: 0.1 },
      ),
      raised(
        canvas,
        path(
          [560, 800, 1040].map(x => blob(around(8, index => (index % 2 ? 60 : 78), x, 500))).join(''),
          `fill="${metal(canvas, 'bronze')}"`,
        ),
        { height: 8 },
      ),
      path('M545 500h30v52h-30ZM785 500h30v52h-30ZM1025 500h30v52h-30Z', `fill="${metal(canvas, 'brass')}"`),
      ...[560, 800, 1040].map((x, index) =>
        [
          path(
            `M${x - (index === 1 ? 20 : 10)} 550Q${x} 700 ${x - (index === 1 ? 32 : 14)} 880H${x + (index === 1 ? 32 : 14)}Q${x} 700 ${x + (index === 1 ? 20 : 10)} 550Z`,
            `fill="${canvas.linear([
              [0, '#eaf7fb', 0.9],
              [1, '#bfe3ee', 0.55],
            ])}"`,
          ),
        ].join(''),
      ),
      raised(canvas, natural(canvas, 'M300 880H1300L1250 1090H350Z', '#d7c9ad', 'marble', 0.6), {
        height: 14,
        shine: 0.15,
      }),
      ellipse(800, 888, 470, 32, `fill="${canvas.linear(['#3f7f8d', '#a8d8e0'], 0, 0, 1, 0.4)}"`),
      ...[560, 800, 1040].map(x =>
        ellipse(x, 890, 64, 9, 'fill="none" stroke="#ffffff" stroke-width="4" opacity="0.8"'),
      ),
    ].join(''),
  ),
  'long-stairs': scene(
    canvas =>
      lane(canvas, {
        time: 'noon',
        width: 5.4,
        walls: ['#efe4cf', '#e0a98c', '#f3d9a4', '#b9c9c4', '#e6c3a8'],
        shutters: ['#2f6b86', '#8a3f34', '#4f7b50'],
        paving: '#cbbca4',
        slope: 0.3,
        seed: 5,
      }) +
      chair(canvas, 480, 1010, 1.1) +
      cat(660, 860, 0.5, '#3a3036'),
  ),
  'harbour-steps': scene(canvas => {
    // Each step is a light tread above a dark riser. The list runs from the farthest step to the
    // nearest, so that each one covers the lower edge of the step behind it.
    const steps = times(12, index => {
      // The square term makes the steps deeper as they come nearer: they start at 560, 605.6 and
      // 654.4, so the first is 45.6 deep and the second 48.8. The last starts at 1237.6, below the
      // edge of the picture.
      const y = 560 + index * 44 + index * index * 1.6
      // This must stay the same formula as for y, one index further on, or the steps would no
      // longer meet.
      const next = 560 + (index + 1) * 44 + (index + 1) * (index + 1) * 1.6
      const half = 380 + index * 38
      // Steps 9 to 11, from 1085.6 downwards, get the darker, greenish stone.
      const wet = index > 8
      const stone = wet ? '#6f7f72' : '#d2c2a4'
      // The tread takes 55 % of the depth and the riser 50 %, so they reach a little into the next
      // step and leave no gap. For the first step the riser ends at 607.88, while the next begins
      // at 605.6. The tread widens by 30 on each side to match the riser.
      return [
        path(
          `M${800 - half} ${y}H${800 + half}L${800 + half + 30} ${y + (next - y) * 0.55}H${800 - half - 30}Z`,
          `fill="${mix(stone, '#ffffff', 0.18)}"`,
        ),
        `<rect x="${800 - half - 30}" y="${y + (next - y) * 0.55}" width="${half * 2 + 60}" height="${(next - y) * 0.5}" fill="${mix(stone, '#2a1f24', 0.35)}"/>`,
      ].join('')
    })
    // The water follows the steps and is slightly transparent, so the lower ones show through it.
    // The lamp posts come last, to stand in front of both.
    return [
      sky(canvas, 'evening', 470),
      group(town(canvas, 250, 520, 4), ''),
      natural(canvas, 'M0 500H1600V1200H0Z', '#b49f82', 'worn', 0.7),
      path('M0 500H1600V528H0Z', 'fill="#efe0c4"'),
      ...steps,
      group(water(canvas, '#2a6f80', 1010, 1200), 'opacity="0.86"'),
      lampPost(canvas, 250, 560, 330, true),
      lampPost(canvas, 1350, 560, 330, true),
    ].join('')
  }),
  'barrel-lane': scene(
    canvas =>
      lane(canvas, {
        time: 'noon',
        width: 2.3,
        walls: ['#d98f66', '#e7c48f', '#c97b5d', '#dcae84'],
        shutters: ['#3f6f55', '#4c6f7f'],
        paving: '#9c9188',
        seed: 9,
        arches: [13],
        arch: '#d9b48a',
      }) + barrel(canvas, 790, 1110, 330),
  ),
  'painted-window': () =>
    facade({
      time: 'morning',
      ground: 'stone',
      wall: '#e49a78',
      trim: '#f6ead6',
      width: 1280,
      storeys: [
        { height: 250, openings: 5, shape: 'arch', door: '#2f5d4f', wide: 0.42 },
        { height: 250, openings: 5, shape: 'plain', shutters: '#3f6f55', wide: 0.34 },
        { height: 250, openings: 5, shape: 'plain', shutters: '#3f6f55', wide: 0.34 },
      ],
      roof: { shape: 'hipped', colour: '#8a8f96', height: 90 },
      // The cat uses plain colours only and needs no canvas, so it can be drawn here, where none
      // is at hand. Its feet are 294 above GROUND and move along with that constant.
      before: () => cat(1030, GROUND - 294, 0.5, '#33282e'),
    }),
  'corner-lamp': scene(canvas =>
    [
      natural(canvas, 'M0 0H980V1200H0Z', '#7d6a78', 'worn', 0.8, 4),
      natural(canvas, 'M980 0H1600V1200H980Z', '#453a58', 'worn', 0.8, 8),
      ellipse(
        800,
        560,
        760,
        700,
        `fill="${canvas.radial([
          [0, '#ffcf7a', 0.85],
          [0.35, '#ff9d4a', 0.35],
          [1, '#ff9d4a', 0],
        ])}"`,
      ),
      raised(
        canvas,
        natural(canvas, 'M600 900V420Q600 220 800 220Q1000 220 1000 420V900Z', '#e8d6b8', 'marble', 0.5),
        { height: 10, shine: 0.2 },
      ),
      path(
        'M650 860V430Q650 275 800 275Q950 275 950 430V860Z',
        `fill="${canvas.linear(['#1e3d5c', '#3a6d8c'])}"`,
      ),
      ...times(14, index => {
        // The remainders scatter the dots without a random generator: index 3 gives 249 % 240 = 9
        // and 141, so the dot sits at 689, 461. The multipliers share no divisor with 240 and 190,
        // so no two of the 14 dots have the same x or y.
        const [x, y] = [680 + ((index * 83) % 240), 320 + ((index * 47) % 190)]
        return ellipse(x, y, 4, 4, 'fill="#f7e3a4"')
      }),
      path('M800 275V470', 'stroke="#c9973f" stroke-width="6"'),
      raised(
        canvas,
        path('M735 520Q800 470 865 520L845 650Q800 690 755 650Z', `fill="${metal(canvas, 'brass')}"`),
        { height: 9 },
      ),
      path(
        'M765 540Q800 505 835 540L824 635Q800 655 776 635Z',
        `fill="#ffe9a6" filter="${glow(canvas, 26)}"`,
      ),
      raised(canvas, natural(canvas, 'M560 900H1040L1000 960H600Z', '#e8d6b8', 'marble', 0.5), {
        height: 8,
        shine: 0.2,
      }),
      ...[660, 730, 880, 950].map((x, index) => flower(x, 880, index % 2 ? '#e2574c' : '#f4c3d0')),
    ].join(''),
  ),
  'left-hand-stairs': scene(canvas =>
    [
      lane(canvas, {
        time: 'morning',
        width: 6.4,
        walls: ['#e7b48c', '#d78a6c', '#f0dbb5', '#c9a58c'],
        shutters: ['#3f6f55', '#5c6f86'],
        paving: '#b8aca0',
        slope: 0.26,
        seed: 14,
      }),
      // The handrail of the steps.
      path('M300 1160L705 640', 'stroke="#1f2a33" stroke-width="16" stroke-linecap="round"'),
      ...times(7, index => {
        // Runs from 1 at the front post down to 1/7 at the last. It never reaches 0, so no post
        // stands at the very end of the rail.
        const near = 1 - index / 7
        // x and y use the same power of near, which keeps every post on the straight rail from
        // 300, 1160 to 705, 640; if the rail moves, these numbers must move too. The exponent
        // crowds the posts together in the distance: the first two are about 93 apart sideways,
        // the last two about 33.
        const x = 705 - 405 * near ** 1.7
        const y = 640 + 520 * near ** 1.7
        // Posts hang down from the rail, and shrink with distance from 220 long and 13 wide to
        // about 47 and 5.
        return path(`M${x} ${y}v${40 + 180 * near ** 1.7}`, `stroke="#1f2a33" stroke-width="${4 + 9 * near}"`)
      }),
      bench(canvas, 1130, 1050, 1),
    ].join(''),
  ),
  'roof-garden': scene(canvas =>
    [
      sky(canvas, 'noon', 420),
      water(canvas, '#2b86a8', 380, 480),
      town(canvas, 420, 760, 9, '#d5dde2'),
      paving(canvas, '#d08a64', 770),
      `<rect y="690" width="1600" height="90" fill="${canvas.linear(['#f7ecd8', '#cdb898'])}"/><rect y="680" width="1600" height="18" fill="#fff8ea"/>`,
      ...[170, 430, 1240, 1470].map((x, index) =>
        lemonTree(canvas, x, 960 + (index % 2) * 60, 470 - (index % 2) * 50, index + 2),
      ),
      table(canvas, 800, 1060),
    ].join(''),
  ),
  'liars-terrace': scene(canvas =>
    [
      sky(canvas, 'evening', 560),
      ellipse(1080, 470, 62, 62, `fill="#fff0c0" filter="${glow(canvas, 34)}"`),
      water(canvas, '#7a6f92', 520, 680),
      spot(canvas, 1080, 600, 100, 90, '#ffd99a', 0.5),
      town(canvas, 600, 960, 17),
      paving(canvas, '#b9a48f', 980),
      `<rect y="820" width="1600" height="24" fill="#f0dfc6"/><rect y="980" width="1600" height="22" fill="#d9c3a4"/>`,
      ...times(22, index =>
        path(
          `M${20 + index * 75} 844q-16 30 4 50q22 30 0 86h30q-22 -56 0 -86q20 -20 4 -50Z`,
          `fill="${canvas.linear(['#f3e3ca', '#a98e78'], 0, 0, 1, 0)}"`,
        ),
      ),
      bench(canvas, 480, 1120, 1.25),
      tree(canvas, 1460, 1090, 760, '#5f7d4a', 7),
    ].join(''),
  ),
}

/**
 * Drawn around the middle of the hull's upper edge, which is where x and y put it. The scale is
 * applied before the shift, so it leaves that point in place: at y 500 and scale 0.6 the mast
 * reaches up to 386.
 */
function sailingBoat(x: number, y: number, scale: number) {
  return group(
    [
      path('M-90 0H90L62 34H-66Z', 'fill="#8a3f2c"'),
      path('M-90 0H90L86 9H-86Z', 'fill="#f3e6cc"'),
      path('M0 0V-190', 'stroke="#4a3524" stroke-width="7"'),
      path('M8 -184Q100 -90 84 -14H8Z', 'fill="#fdf6e6"'),
      path('M-8 -160Q-70 -70 -72 -14H-8Z', 'fill="#e9d9b8"'),
      ellipse(0, 40, 96, 8, 'fill="#0f3a48" opacity="0.4"'),
    ].join(''),
    `transform="translate(${x} ${y}) scale(${scale})"`,
  )
}

/**
 * Lays three strokes along the same line: a soft shadow, a brown cord and a lighter, narrower
 * dashed line. The brown shows through the gaps as the twist of the rope. At width 30 the dashes
 * are 15 long, 6 apart and 21.6 wide.
 */
function rope(d: string, width: number) {
  return [
    softLine(d, '#1a1410', width, 8, 0.4, 'transform="translate(8 16)"'),
    path(d, `fill="none" stroke="#8a6a3f" stroke-width="${width}" stroke-linecap="round"`),
    path(
      d,
      `fill="none" stroke="#d9b981" stroke-width="${width * 0.72}" stroke-dasharray="${width * 0.5} ${width * 0.2}" transform="translate(-2 -3)"`,
    ),
  ].join('')
}

/**
 * The barrel is modelled at a fixed height of 600 and then scaled to the wanted one, so profile
 * and bands keep their proportions. At 190 tall, the widest radius of 228 becomes about 72.
 */
function barrel(canvas: Canvas, x: number, ground: number, tall: number) {
  const wood = vessel({
    colour: '#a8713f',
    gloss: 0.25,
    profile: [
      [0.28, 0],
      [0.36, 0.3],
      [0.38, 0.5],
      [0.36, 0.7],
      [0.28, 1],
    ].map(([r, h]): Point => [r * 600, h * 600]),
    bands: [0.08, 0.26, 0.7, 0.88].map(at => ({ from: at * 600, to: at * 600 + 30, colour: '#3c4148' })),
  })
  // The shadow stays outside the scaled group, because its sizes are already in units of the
  // picture. It comes first, so that the barrel stands on it.
  return [
    spot(canvas, x + tall * 0.1, ground + 2, tall * 0.42 + 11, tall * 0.08 + 11, '#0f0a10', 0.5),
    group(wood(canvas), `transform="translate(${x} ${ground}) scale(${tall / 600})"`),
  ].join('')
}

/**
 * Here y is the rim of the umbrella, not the ground: the feet are 250 times the scale lower, so y
 * 880 at scale 0.9 puts them at 1105. The canopy is painted after the head and covers its top.
 */
function umbrella(canvas: Canvas, x: number, y: number, scale: number, colour: string) {
  // Each rib starts at the tip, bends out to 0.8 of this value and ends at 0.68 of it. So 170 ends
  // at 115.6, next to the point at 115 where two scallops of the rim meet.
  const ribs = [-170, -60, 60, 170]
  return group(
    [
      spot(canvas, 0, 250, 130, 26, '#0f0a10', 0.4),
      path('M0 -140V230', 'stroke="#2a1f1a" stroke-width="9"'),
      path('M-48 40Q0 -10 48 40L62 250H-62Z', 'fill="#2b3646"'),
      ellipse(0, 6, 30, 36, 'fill="#d8a98a"'),
      path(
        'M-230 0Q-200 -160 0 -170Q200 -160 230 0Q172 -34 115 0Q58 -34 0 0Q-58 -34 -115 0Q-172 -34 -230 0Z',
        `fill="${canvas.linear([mix(colour, '#ffffff', 0.3), colour, mix(colour, '#200a14', 0.4)], 0, 0, 1, 0.6)}"`,
      ),
      path(
        ribs.map(rib => `M0 -170Q${rib * 0.8} -120 ${rib * 0.68} -12`).join(''),
        'fill="none" stroke="#000000" stroke-opacity="0.2" stroke-width="4"',
      ),
    ].join(''),
    `transform="translate(${x} ${y}) scale(${scale})"`,
  )
}

function sesameRings(canvas: Canvas) {
  // The three rings share this generator, so a change to the seeds of one ring, or to the order of
  // the rings, also changes those that follow.
  const random = randomNumbers(3)
  const ring = (x: number, y: number, radius: number) => {
    // Both circles are arcs that end 1 unit beside their start, because an arc that ends exactly
    // where it began is not drawn. The inner circle, at 0.52 of the radius, becomes the hole.
    const crust = `M${x} ${y - radius}a${radius} ${radius} 0 1 0 1 0ZM${x} ${y - radius * 0.52}a${radius * 0.52} ${radius * 0.52} 0 1 1 -1 0Z`
    const seeds = times(190, () => {
      const angle = random() * Math.PI * 2
      // Keeps the seeds between 0.57 and 0.95 of the radius, on the crust. In the ring of 300 they
      // lie from 171 to 285, so even a seed 9 long to each side clears the hole at 156 and the
      // edge at 300.
      const reach = radius * (0.57 + random() * 0.38)
      const [cx, cy] = [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach]
      return ellipse(
        cx,
        cy,
        9,
        5,
        `fill="${mix('#fbeecb', '#d9a960', random() * 0.6)}" transform="rotate(${random() * 180} ${cx} ${cy})"`,
      )
    })
    // The replacement touches only the first match, so a single element gets the even-odd rule. It
    // relies on natural writing its fill as a url; without that text, the markup would pass
    // through unchanged. The seeds are raised together, in one call for all 190.
    return (
      raised(
        canvas,
        natural(canvas, crust, '#c57a35', 'worn', 0.6).replace('fill="url', 'fill-rule="evenodd" fill="url'),
        { height: 26, shine: 0.25 },
      ) + raised(canvas, seeds.join(''), { height: 2, shine: 0.2 })
    )
  }
  // The third ring lies partly on the other two. Its centre is about 439 from that of the second,
  // less than their radii of 290 and 270 together.
  return [ring(-290, 60, 300), ring(300, -130, 290), ring(210, 300, 270)].join('')
}

/**
 * The feet are at y 0, so ground is where they touch the floor, at any scale. The seat is painted
 * after the frame and covers the tops of the legs.
 */
function chair(canvas: Canvas, x: number, ground: number, scale: number) {
  return group(
    [
      spot(canvas, 10, 4, 97, 19, '#0f0a10', 0.4),
      path(
        'M-60 0L-52 -120M60 0L52 -120M-50 -120V-270M50 -120V-270M-50 -260H50M-50 -210H50M-50 -165H50',
        'stroke="#2f6f9a" stroke-width="13" stroke-linecap="round" fill="none"',
      ),
      path('M-72 -112L-50 -140H50L72 -112Z', 'fill="#e2c176" stroke="#a9853d" stroke-width="5"'),
    ].join(''),
    `transform="translate(${x} ${ground}) scale(${scale})"`,
  )
}

/**
 * Measured upwards from the feet, the cat is 236 high before scaling, or 118 at scale 0.5. The
 * tail is an open stroke in the same colour, so it merges with the body.
 */
function cat(x: number, ground: number, scale: number, colour: string) {
  return group(
    [
      path(
        'M-50 0C-70 -80 -40 -130 -10 -150C-20 -190 -16 -220 -8 -236L16 -208H40L64 -236C74 -214 74 -180 56 -156C84 -110 84 -50 70 0Z',
        `fill="${colour}"`,
      ),
      path(
        'M66 -8C130 0 150 -50 120 -84',
        `fill="none" stroke="${colour}" stroke-width="20" stroke-linecap="round"`,
      ),
      ellipse(14, -188, 6, 8, 'fill="#f0cf4a"'),
      ellipse(44, -188, 6, 8, 'fill="#f0cf4a"'),
    ].join(''),
    `transform="translate(${x} ${ground}) scale(${scale})"`,
  )
}

function bench(canvas: Canvas, x: number, ground: number, scale: number) {
  // The two slats above -100 form the back, 20 high and darker; the other two form the seat, 12
  // high. Moving a slat across -100 changes its height and colour as well.
  const slats = [-150, -122, -80, -62].map(
    y =>
      `<rect x="-190" y="${y}" width="380" height="${y < -100 ? 20 : 12}" rx="5" fill="${y < -100 ? '#8f5f38' : '#b27c4b'}"/>`,
  )
  return group(
    [
      spot(canvas, 20, 4, 220, 26, '#0f0a10', 0.45),
      path(
        'M-160 0V-160M160 0V-160M-170 -60H-140M140 -60H170',
        'stroke="#20262e" stroke-width="14" stroke-linecap="round"',
      ),
      ...slats,
    ].join(''),
    `transform="translate(${x} ${ground}) scale(${scale})"`,
  )
}

/**
 * The point given is the foot of the stem, and the blossom sits 40 above it. The yellow middle is
 * painted last, over the inner ends of the petals.
 */
function flower(x: number, y: number, colour: string) {
  const petals = around(5, 17, x, y - 40).map(([cx, cy]) => ellipse(cx, cy, 13, 13, `fill="${colour}"`))
  return `${path(`M${x} ${y}V${y - 40}`, 'stroke="#4f7a3a" stroke-width="7"')}${petals.join('')}${ellipse(x, y - 40, 9, 9, 'fill="#f6d35c"')}`
}

function lemonTree(canvas: Canvas, x: number, ground: number, tall: number, seed: number) {
  // The lemons have their own generator, apart from the seed handed to the tree, so changing their
  // number leaves the tree as it is.
  const random = randomNumbers(seed * 7)
  const pot = vessel({
    colour: '#c26e45',
    profile: [
      [52, 0],
      [74, 90],
      [84, 100],
      [84, 124],
    ],
  })
  const lemons = times(9, () => {
    // Spreads the lemons over the crown in proportion to the tree. For a height of 470 on ground
    // 960, they lie up to 108 to either side and between about 512 and 653 from the top of the
    // picture.
    const [cx, cy] = [x + (random() - 0.5) * tall * 0.46, ground - 110 - tall * (0.42 + random() * 0.3)]
    return ellipse(
      cx,
      cy,
      15,
      18,
      `fill="${canvas.radial(['#fff3a0', '#f2c21e', '#b9860c'], 0.35, 0.3, 0.7)}"`,
    )
  })
  // The tree starts 100 above the ground while the pot is 124 high, so the pot has to come last to
  // hide the foot of the trunk.
  return [
    spot(canvas, x + 14, ground + 4, 110, 24, '#1a0c10', 0.4),
    tree(canvas, x, ground - 100, tall, '#4f8448', seed),
    ...lemons,
    group(pot(canvas), `transform="translate(${x} ${ground})"`),
  ].join('')
}

/**
 * The top of the table reaches from 250 above the ground at the back to 180 at the front, and
 * everything on it must be placed between those heights. The jug stands at 205.
 */
function table(canvas: Canvas, x: number, ground: number) {
  const jug = vessel({
    colour: '#3f78a0',
    jug: true,
    gloss: 0.6,
    profile: [
      [34, 0],
      [56, 40],
      [48, 90],
      [30, 120],
      [36, 140],
    ],
    handles: [
      [
        [32, 128],
        [80, 120],
        [54, 56],
      ],
    ],
    handleWidth: 12,
  })
  // The hem of the cloth is made of eight waves of 80, exactly the width of 640 from one corner to
  // the other, so another width needs another number of waves. The third lemon is 15 higher and
  // between the first two, so it seems to rest on them.
  return [
    spot(canvas, x, ground + 8, 344, 44, '#1a0c10', 0.4),
    path(
      `M${x - 240} ${ground}L${x - 210} ${ground - 190}M${x + 240} ${ground}L${x + 210} ${ground - 190}`,
      'stroke="#6f4a2c" stroke-width="20"',
    ),
    path(
      `M${x - 320} ${ground - 180}L${x - 250} ${ground - 250}H${x + 250}L${x + 320} ${ground - 180}Z`,
      `fill="${canvas.linear(['#fffaf0', '#e9dcc4'])}"`,
    ),
    path(
      `M${x - 320} ${ground - 180}H${x + 320}v46q-40 18 -80 0t-80 0t-80 0t-80 0t-80 0t-80 0t-80 0t-80 0Z`,
      'fill="#f4e8d2" stroke="#cdb896" stroke-width="3"',
    ),
    group(jug(canvas), `transform="translate(${x - 40} ${ground - 205})"`),
    ...[-190, -130, 120, 190].map((shift, index) =>
      ellipse(
        x + shift,
        ground - 214 + (index % 2) * 12,
        36,
        11,
        'fill="#ffffff" stroke="#9fb6c4" stroke-width="4"',
      ),
    ),
    ...[60, 84, 72].map((shift, index) =>
      ellipse(x + shift, ground - 216 - (index === 2 ? 15 : 0), 14, 12, 'fill="#f2c21e"'),
    ),
  ].join('')
}
