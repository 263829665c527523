/*
 * Maps names to functions that each return a drawing as SVG text; nothing is drawn until one is
 * called. Some fill in a facade or floor plan, the others hand a drawing function to onWall,
 * onCloth or onPlinth, which supply the canvas. Gradients and filters come from that canvas as
 * values to put into attributes. Text later in a list covers what comes before it, so each list
 * runs from back to front.
 */
import { hoursFloor } from '../hours/building.ts'
import type { Canvas } from './canvas.ts'
import { facade } from './facade.ts'
import { drawFloorPlan } from './floorPlan.ts'
import { metal, natural, raised } from './materials.ts'
import { dial, gear, glow } from './objects/clock.ts'
import { hourglass } from './objects/hourglass.ts'
import { vessel } from './objects/vessel.ts'
import { lampPost, tree } from './scenery.ts'
import { ellipse, group, path, times } from './shapes.ts'
import { mix, onCloth, onPlinth, onWall } from './stage.ts'

/**
 * In the tower clock's wheels the distances matter: the first two centres lie about 619 apart
 * while the radii 400 and 225 add up to 625, so the teeth reach about 6 into each other. Moving or
 * resizing one wheel means working this out again.
 */
export const hoursDrawings = {
  'house-of-hours': () =>
    facade({
      time: 'noon',
      ground: { paving: '#a59a92' },
      wall: '#a4523f',
      trim: '#e9dcc6',
      width: 540,
      bricks: true,
      storeys: [
        { height: 230, openings: 3, shape: 'arch', door: '#2c5a52', wide: 0.5 },
        { height: 170, openings: 4, shape: 'arch', wide: 0.44 },
      ],
      roof: { shape: 'stepped', colour: '#a4523f', height: 390 },
      // The dial draws around (0, 0), so the group carries it to its place. Two minutes past
      // twelve turns the hour hand 1 degree and the minute hand 12.
      before: canvas =>
        [
          group(
            dial(canvas, {
              radius: 78,
              face: '#1f3a63',
              ink: '#f2d58c',
              rim: 'gold',
              numerals: 'strokes',
              hands: 'gold',
              hour: 12,
              minute: 2,
            }),
            'transform="translate(800 425)"',
          ),
          tree(canvas, 330, 1050, 420, '#6d8f4e', 5),
          lampPost(canvas, 1250, 1050, 380),
        ].join(''),
    }),
  'house-of-hours-plan': () => drawFloorPlan(hoursFloor),
  'tower-clock': () =>
    onWall('sand', canvas =>
      dial(canvas, {
        radius: 470,
        face: '#20385c',
        ink: '#f0cf7a',
        rim: { wood: '#6b4429' },
        numerals: 'roman',
        hands: 'gold',
        hour: 4.2,
      }),
    ),
  'tower-clock-wheels': () =>
    onWall('night', canvas =>
      [
        gear(canvas, -190, 40, 400, 48, 'iron'),
        gear(canvas, 385, -190, 225, 26, 'brass', 5),
        gear(canvas, 330, 310, 190, 22, 'bronze', 9),
      ].join(''),
    ),
  'nail-candle': () => onPlinth('night', nailCandle),
  'pocket-sundial': () => onCloth('sage', pocketSundial, { scale: 1.2 }),
  'pulpit-hourglass': () => onPlinth('clay', pulpitHourglass, { width: 400 }),
  'night-clock': () =>
    onWall('night', canvas =>
      dial(canvas, {
        radius: 430,
        face: '#231d33',
        ink: '#ffd98a',
        rim: 'brass',
        numerals: 'roman',
        hands: 'gold',
        hour: 3,
        minute: 20,
        glowing: true,
      }),
    ),
  'barber-watch': () => onCloth('plum', barberWatch),
  'tired-watchman': () => onPlinth('amber', watchman, { scale: 1.18 }),
  'ship-chronometer': () => onCloth('sea', chronometer, { height: 26 }),
  'school-clock': () =>
    onWall('sage', canvas =>
      dial(canvas, {
        radius: 430,
        face: '#f5efdf',
        ink: '#22262e',
        rim: { wood: '#7a4a2a' },
        numerals: 'strokes',
        hour: 10,
        minute: 50,
        glass: true,
      }),
    ),
}

/** Four glasses, one for each quarter of a sermon. */
function pulpitHourglass(canvas: Canvas) {
  // The index sets the place: (index - 1.5) * 300 gives -450, -150, 150 and 450. The 1.5 is half
  // the last index, so a fifth glass would need 2.
  return [1, 0.7, 0, 0]
    .map((run, index) =>
      group(
        hourglass(canvas, { tall: 620, wood: '#6d3f22', sand: '#e8cf9a', run }),
        `transform="translate(${(index - 1.5) * 300} 0) scale(0.86)"`,
      ),
    )
    .join('')
}

function nailCandle(canvas: Canvas) {
  const dish = vessel({
    colour: '#c9973f',
    gloss: 0.6,
    profile: [
      [120, 0],
      [130, 12],
      [270, 56],
      [290, 66],
    ],
  })
  // The last height, 574, plus the lift of 44 below puts the top near -618, where the wick starts;
  // a taller candle means moving wick and flame too.
  const candle = vessel({
    colour: '#efe0bd',
    gloss: 0.5,
    profile: [
      [96, 0],
      [94, 300],
      [92, 560],
      [84, 574],
    ],
  })
  // Even nails stick out to the left, odd ones to the right, 82 units apart. Each path starts
  // inside the candle's edge, runs out, steps around the head and comes back: -5 + 18 - 5 leaves a
  // shaft 8 thick with a head 18 high.
  const nails = times(5, index => {
    const y = -200 - index * 82
    return `M${index % 2 ? 70 : -86} ${y}h${index % 2 ? 86 : -64}v-5h${index % 2 ? 6 : -6}v18h${index % 2 ? -6 : 6}v-5h${index % 2 ? -86 : 64}Z`
  })
  const flame = 'M0 -790C52 -730 58 -670 0 -650C-58 -670 -46 -730 0 -790Z'
  return [
    ellipse(
      0,
      -700,
      420,
      420,
      `fill="${canvas.radial([
        [0, '#ffd27a', 0.6],
        [0.4, '#ff9f45', 0.2],
        [1, '#ff9f45', 0],
      ])}"`,
    ),
    dish(canvas),
    group(candle(canvas), 'transform="translate(0 -44)"'),
    raised(canvas, path(nails.join(''), `fill="${metal(canvas, 'iron')}"`), { height: 3 }),
    path('M0 -616V-660', 'stroke="#2a1a12" stroke-width="8" stroke-linecap="round"'),
    path(flame, `fill="${canvas.linear(['#fff8d8', '#ffd766', '#ff9436'])}" filter="${glow(canvas, 12)}"`),
  ].join('')
}

function pocketSundial(canvas: Canvas) {
  const plate = 'M-300 -330Q0 -450 300 -330L350 260Q0 470 -350 260Z'
  // Thirteen lines fan out from (0, -120), 13 degrees apart from -78 to 78; index 6 has angle 0
  // and points straight down. The arc in the path below shares this centre and the inner radius
  // 150, so move them together.
  const hours = times(13, index => {
    const angle = ((index - 6) * 13 * Math.PI) / 180
    const [from, to] = [150, index % 3 ? 268 : 300]
    return `M${from * Math.sin(angle)} ${-120 + from * Math.cos(angle)}L${to * Math.sin(angle)} ${-120 + to * Math.cos(angle)}`
  })
  // Hour 12 without a minute leaves the small dial with one hand pointing straight up, which the
  // needles painted after it cover.
  return [
    raised(canvas, path(plate, `fill="${metal(canvas, 'brass')}"`), { height: 14 }),
    path(
      `${hours.join('')}M-150 -120A150 150 0 0 0 150 -120`,
      'fill="none" stroke="#3a2410" stroke-width="7" opacity="0.85"',
    ),
    group(
      [
        dial(canvas, {
          radius: 112,
          face: '#f2ead4',
          ink: '#6b1f1f',
          rim: 'bronze',
          numerals: 'none',
          hour: 12,
        }),
        path('M0 -84L17 0H-17Z', 'fill="#b3261e"'),
        path('M0 84L17 0H-17Z', 'fill="#27364a"'),
        ellipse(0, 0, 10, 10, `fill="${metal(canvas, 'brass')}"`),
      ].join(''),
      'transform="translate(0 -215)"',
    ),
    // The gnomon stands up and throws the shadow that tells the hour.
    path('M0 -95L120 205L20 60Z', `fill="#1a0f08" opacity="0.42"`),
    raised(canvas, path('M-9 -100L9 -100L24 175L-2 190Z', `fill="${metal(canvas, 'gold')}"`), { height: 4 }),
  ].join('')
}

function barberWatch(canvas: Canvas) {
  // Twenty-six links make 25 steps, so along includes both 0 and 1 and x runs from 40 to 680.
  // Links lean 30 and -25 degrees in turn, each about its own centre, so that they look threaded
  // together.
  const chain = times(26, index => {
    const along = index / 25
    const x = 40 + along * 640
    const y = -470 - Math.sin(along * 5.2) * 60 + along * 40
    return ellipse(
      x,
      y,
      19,
      11,
      `fill="none" stroke="${metal(canvas, 'silver')}" stroke-width="7" transform="rotate(${index % 2 ? 30 : -25} ${x} ${y})"`,
    )
  })
  // The stem ends at -370, inside the dial's radius of 390, so the dial comes later to cover that
  // end.
  return [
    raised(canvas, path('M-34 -430v60h68v-60Z', `fill="${metal(canvas, 'silver')}"`), { height: 5 }),
    ellipse(0, -455, 48, 40, `fill="none" stroke="${metal(canvas, 'silver')}" stroke-width="15"`),
    ...chain,
    dial(canvas, {
      radius: 390,
      face: '#fbf6e8',
      ink: '#2a2a33',
      rim: 'silver',
      numerals: 'roman',
      hands: 'blue',
      hour: 10,
      minute: 10,
      mirrored: true,
      glass: true,
    }),
  ].join('')
}

function watchman(canvas: Canvas) {
  // Each part passes its own seed, so that neighbours don't share a grain; flat parts such as the
  // belt pass a height below 16.
  const wood = (d: string, colour: string, seed: number, height = 16) =>
    raised(canvas, natural(canvas, d, colour, 'upright', 0.45, seed), { height, shine: 0.35 })
  const box = 'M-230 0V-240H230V0Z'
  // The board's top edge at -276 is where the coat begins, so raising the box means moving the
  // whole figure.
  return [
    wood(box, '#5d3a22', 2, 8),
    group(
      dial(canvas, {
        radius: 96,
        face: '#f7f0dc',
        ink: '#3a2410',
        rim: 'brass',
        numerals: 'strokes',
        hour: 12,
        minute: 0,
      }),
      'transform="translate(0 -120)"',
    ),
    wood('M-260 -240H260V-276H-260Z', '#7a4e2d', 3, 7),
    // Coat, belt, arm with the horn, face and hat.
    wood('M-110 -276C-130 -420 -100 -560 -60 -600H60C100 -560 130 -420 110 -276Z', '#31507d', 4),
    wood('M-112 -400H112V-372H-114Z', '#d9a94a', 5, 5),
    path('M0 -590V-410', 'stroke="#1c2c47" stroke-width="6" opacity="0.6"'),
    wood('M-62 -640C-62 -740 62 -740 62 -640C62 -585 -62 -585 -62 -640Z', '#e3b288', 6, 9),
    path(
      'M-34 -652q12 10 24 0M12 -652q12 10 24 0',
      'fill="none" stroke="#3a2014" stroke-width="6" stroke-linecap="round"',
    ),
    ellipse(2, -616, 13, 16, 'fill="#5a1e1a"'),
    wood('M-96 -686Q0 -720 96 -686Q70 -706 62 -760Q0 -800 -62 -760Q-70 -706 -96 -686Z', '#2b2f3d', 7, 12),
    wood('M58 -560C130 -560 168 -520 160 -470C120 -440 80 -470 60 -500Z', '#3a5c8d', 8, 12),
    raised(
      canvas,
      path(
        'M110 -500C170 -540 210 -600 220 -690L290 -670C280 -570 220 -480 140 -452Z',
        `fill="${metal(canvas, 'brass')}"`,
      ),
      { height: 12 },
    ),
    ellipse(
      255,
      -682,
      38,
      15,
      `fill="#3a2410" stroke="${mix('#c9973f', '#ffffff', 0.3)}" stroke-width="7" transform="rotate(16 255 -682)"`,
    ),
  ].join('')
}

function chronometer(canvas: Canvas) {
  const square = (half: number, corner: number) =>
    `M${-half} ${-half + corner}Q${-half} ${-half} ${-half + corner} ${-half}H${half - corner}Q${half} ${-half} ${half} ${-half + corner}V${half - corner}Q${half} ${half} ${half - corner} ${half}H${-half + corner}Q${-half} ${half} ${-half} ${half - corner}Z`
  // The four sign pairs each give a triangle with its right angle at 480 and legs of 100, for
  // example M480 480H380L480 380Z, just inside the wooden edge at 490.
  const corners = [-1, 1].flatMap(x =>
    [-1, 1].map(y => `M${x * 480} ${y * 480}H${x * 380}L${x * 480} ${y * 380}Z`),
  )
  // The brass bar is one line from -420 to 420. The dial with radius 335 is painted over its
  // middle, so that just the two ends show.
  return [
    raised(canvas, natural(canvas, square(490, 22), '#7b3f24', 'wood', 0.8), { height: 10, shine: 0.6 }),
    raised(canvas, path(corners.join(''), `fill="${metal(canvas, 'brass')}"`), { height: 4 }),
    path(square(400, 20), `fill="${canvas.linear(['#1d0f0a', '#4a2616'], 0, 0, 1, 1)}"`),
    path('M-420 0H420', `stroke="${metal(canvas, 'brass')}" stroke-width="30"`),
    ellipse(0, 0, 374, 374, `fill="none" stroke="${metal(canvas, 'brass')}" stroke-width="22"`),
    dial(canvas, {
      radius: 335,
      face: '#f3f1ea',
      ink: '#20242c',
      rim: 'brass',
      numerals: 'roman',
      hands: 'gold',
      hour: 7,
      minute: 26,
      glass: true,
    }),
  ].join('')
}
