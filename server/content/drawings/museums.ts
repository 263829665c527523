/*
 * Describes the fronts and halls of museums as data and leaves the building of the picture to
 * facade and hall. A hall takes exhibits, which are functions from a canvas to SVG text, each with
 * a scale. A facade takes storeys, a roof and two optional functions, behind and before, for the
 * scenery. Small helpers make exhibits and scenery with their settings filled in. Most scenery has
 * fixed coordinates, so it does not follow when a house changes its width or height.
 */
import type { Canvas } from './canvas.ts'
import { facade, GROUND } from './facade.ts'
import { hall } from './hall.ts'
import { raised } from './materials.ts'
import { dial } from './objects/clock.ts'
import { carnivalMask, face } from './objects/face.ts'
import { seaChart, tapestry } from './objects/flat.ts'
import { hourglass } from './objects/hourglass.ts'
import { celestialGlobe } from './objects/instruments.ts'
import { octopusJug, wineAmphora } from './objects/pottery.ts'
import { brigModel, galley, ironAnchor, seeingBoat } from './objects/ship.ts'
import { cypress, hills, lampPost, tree, water } from './scenery.ts'
import { group, path } from './shapes.ts'
import type { Exhibit } from './stage.ts'

/**
 * Takes the settings first and gives back an exhibit that waits for its canvas, since hall gets
 * functions and not finished text. The mouth also decides brows and hair: weeping gives [-40, -40]
 * and curls, grinning [40, -10] and a cap.
 */
const mask =
  (mouth: 'weeping' | 'grinning', colour: string): Exhibit =>
  canvas =>
    face(canvas, {
      colour,
      grain: 'worn',
      brows: mouth === 'weeping' ? [-40, -40] : [40, -10],
      mouth,
      eyes: 'open',
      hair: { colour: '#8a4a34', shape: mouth === 'weeping' ? 'curls' : 'cap' },
    })

/**
 * The parameter face is the colour of the dial and hides the imported function of that name in
 * here. Hands are not given, so dial makes them black.
 */
const clock =
  (face: string, ink: string, hour: number, minute: number): Exhibit =>
  canvas =>
    dial(canvas, { radius: 400, face, ink, rim: { wood: '#6b4429' }, numerals: 'roman', hour, minute })

/**
 * The cloth is 60 wide around x, and its two slanted lines meet 26 above the lower corners to cut
 * the notch. The rod is added after the raised cloth, so it lies over the top edge and stays flat,
 * without the relief.
 */
const banner = (canvas: Canvas, x: number, colour: string) =>
  raised(canvas, path(`M${x - 30} 590h60v230l-30 -26l-30 26Z`, `fill="${colour}"`), {
    height: 4,
    shine: 0.1,
  }) + path(`M${x - 40} 588h80`, 'stroke="#2a2026" stroke-width="9" stroke-linecap="round"')

/** A cock on a rod that shows the wind. */
const weathervane = (x: number, y: number) =>
  group(
    path(
      'M-4 0V-130H4V0ZM-96 -56H80V-74L112 -52L80 -30V-48H-96ZM-44 -84C-40 -112 -14 -118 4 -112C14 -126 18 -150 36 -154L42 -168L50 -154L66 -148L52 -140C60 -112 44 -80 4 -78ZM-40 -88C-84 -104 -92 -140 -70 -160C-66 -136 -48 -122 -24 -112Z',
      '',
    ),
    `fill="#2b2430" transform="translate(${x} ${y})"`,
  )

/** The houses of the museums, and some of their rooms. */
export const museumDrawings = {
  'sea-roads-hall': () =>
    hall({
      wall: '#4f7f95',
      floor: '#a8764a',
      hanging: [
        { exhibit: seaChart, scale: 0.26 },
        { exhibit: tapestry, scale: 0.24 },
      ],
      standing: [
        { exhibit: wineAmphora, scale: 0.52 },
        { exhibit: brigModel, scale: 0.6 },
        { exhibit: octopusJug, scale: 0.56 },
      ],
    }),
  'house-of-hours-workshop': () =>
    hall({
      wall: '#7f9a80',
      floor: '#8a5a3a',
      hanging: [
        { exhibit: clock('#f5efdf', '#22262e', 10, 50), scale: 0.26 },
        { exhibit: clock('#20385c', '#f0cf7a', 11, 58), scale: 0.36 },
        { exhibit: clock('#f3e2bd', '#6b1f1f', 12, 3), scale: 0.26 },
      ],
      standing: [
        {
          // hourglass needs settings besides the canvas, so an arrow function fills them in;
          // celestialGlobe below is passed as it is.
          exhibit: canvas => hourglass(canvas, { tall: 700, wood: '#6d3f22', sand: '#e8cf9a', run: 0.4 }),
          scale: 0.5,
        },
        { exhibit: celestialGlobe, scale: 0.46 },
        {
          exhibit: canvas => hourglass(canvas, { tall: 700, wood: '#8f6a3c', sand: '#d98f6a', run: 0.7 }),
          scale: 0.4,
        },
      ],
    }),
  'stage-masks-hall': () =>
    hall({
      wall: '#8c4a4a',
      floor: '#6f5548',
      hanging: [{ exhibit: carnivalMask, scale: 0.42 }],
      standing: [
        { exhibit: mask('weeping', '#c98a5e'), scale: 0.42 },
        { exhibit: mask('grinning', '#e0b080'), scale: 0.5 },
        { exhibit: mask('weeping', '#e9dcc6'), scale: 0.42 },
      ],
    }),
  'imaginary-islands-hall': () =>
    hall({
      wall: '#d9b56a',
      floor: '#8f6a4a',
      hanging: [{ exhibit: seaChart, scale: 0.44 }],
      standing: [
        { exhibit: seeingBoat, scale: 0.4 },
        { exhibit: celestialGlobe, scale: 0.44 },
        { exhibit: galley, scale: 0.34 },
      ],
    }),
  'sea-roads': () =>
    facade({
      time: 'morning',
      ground: 'stone',
      wall: '#d9a066',
      trim: '#f3e6cc',
      width: 1120,
      storeys: [
        { height: 270, openings: 7, shape: 'arch', wide: 0.6, door: '#1f4e79' },
        { height: 220, openings: 7, shape: 'arch', wide: 0.46 },
      ],
      roof: { shape: 'hipped', colour: '#b4532f', height: 130 },
      behind: canvas => water(canvas, '#2f7f96', 800, 890),
      // The lamps stand 650 to either side of x = 800, which leaves room for a house 1120 wide.
      before: canvas => lampPost(canvas, 150, 1060, 380) + lampPost(canvas, 1450, 1060, 380),
    }),
  'lantern-house': () =>
    facade({
      time: 'dusk',
      ground: { paving: '#8d8794' },
      wall: '#b9737f',
      trim: '#e8d9cf',
      width: 720,
      storeys: [
        { height: 220, openings: 3, shape: 'plain', door: '#3c5a4a' },
        { height: 230, openings: 5, shape: 'plain', balcony: true, wide: 0.5 },
      ],
      roof: { shape: 'hipped', colour: '#8c4034', height: 120 },
      lit: true,
      behind: canvas => hills(canvas, '#3b3d6b', 760, 890, 4),
      // The true at the end goes with lit on the house: the lamps in this picture get it and those
      // in the morning and noon pictures do not.
      before: canvas => lampPost(canvas, 300, 1050, 420, true) + lampPost(canvas, 1310, 1050, 420, true),
    }),
  'stage-masks': () =>
    facade({
      time: 'noon',
      ground: 'stone',
      wall: '#ecdcc0',
      trim: '#fbf4e4',
      width: 980,
      storeys: [
        { height: 240, openings: 5, shape: 'plain', door: '#8c2f2b' },
        { height: 200, openings: 5, shape: 'plain' },
      ],
      roof: { shape: 'pediment', colour: '#d8c6a2', height: 170 },
      behind: canvas => hills(canvas, '#8fa58a', 790, 890, 8),
      // The banners hang at 533 and 1067, 267 to either side of 800. The trees come later in the
      // list and would cover a banner if moved inwards.
      before: canvas =>
        [
          banner(canvas, 533, '#8c2f2b'),
          banner(canvas, 1067, '#8c2f2b'),
          tree(canvas, 190, 1040, 480, '#7d9460', 2),
          tree(canvas, 1420, 1040, 430, '#7d9460', 3),
        ].join(''),
    }),
  'loom-house': () =>
    facade({
      time: 'evening',
      ground: 'stone',
      wall: '#e8c58f',
      trim: '#f6ead2',
      width: 620,
      storeys: [
        { height: 210, openings: 3, shape: 'arch', door: '#2e5f73' },
        { height: 190, openings: 3, shape: 'plain', shutters: '#3f7d8c', wide: 0.4 },
        { height: 170, openings: 3, shape: 'plain', shutters: '#3f7d8c', wide: 0.36 },
      ],
      roof: { shape: 'flat', colour: '#e8c58f', height: 46 },
      behind: canvas => hills(canvas, '#7a6a86', 740, 890, 5, 90),
      // cypress takes no canvas, unlike tree, so it has to make do without gradients or filters
      // from it; both return strings, joined here with +.
      before: canvas =>
        cypress(270, 1030, 560) + cypress(1360, 1030, 480) + tree(canvas, 1240, 1050, 260, '#9aa86a', 4),
    }),
  knots: () =>
    facade({
      time: 'cloudy',
      ground: { paving: '#9a8f88' },
      wall: '#9c4a38',
      trim: '#d9c7b0',
      width: 900,
      bricks: true,
      storeys: [
        { height: 210, openings: 5, shape: 'arch', door: '#2f5d4f' },
        { height: 170, openings: 5, shape: 'arch' },
        { height: 160, openings: 5, shape: 'arch', wide: 0.4 },
      ],
      roof: { shape: 'stepped', colour: '#9c4a38', height: 260 },
      behind: canvas => water(canvas, '#5f7a86', 810, 890),
      // The anchor is scaled first and moved second, so 230 and 1060 are places in the full
      // picture and are not shrunk by 0.42.
      before: canvas => group(ironAnchor(canvas), 'transform="translate(230 1060) scale(0.42)"'),
    }),
  'forest-glass': () =>
    facade({
      time: 'morning',
      ground: 'meadow',
      wall: '#8a5f3f',
      trim: '#e5d6ba',
      width: 680,
      storeys: [
        { height: 240, openings: 3, shape: 'plain', door: '#35543c', shutters: '#4d7a5a', wide: 0.4 },
      ],
      roof: { shape: 'gable', colour: '#4d3b34', height: 330 },
      // From far to near: two rows of hills, then trees over them. The trees leave the space from
      // 330 to 1290 to the house, and index % 3 steps their size through 560, 500 and 440 so that
      // they don't look alike. index + 1 gives each tree a different last number.
      behind: canvas =>
        hills(canvas, '#7f9c8c', 640, 890, 6) +
        hills(canvas, '#4f7560', 740, 890, 7) +
        [60, 210, 330, 1290, 1400, 1540]
          .map((x, index) => tree(canvas, x, 900, 560 - (index % 3) * 60, '#5f8a4a', index + 1))
          .join(''),
    }),
  'wind-rose': () =>
    facade({
      time: 'noon',
      ground: 'stone',
      wall: '#dc8f6b',
      trim: '#f4e7d3',
      width: 460,
      storeys: [
        { height: 190, openings: 3, shape: 'arch', door: '#355a48' },
        { height: 165, openings: 3, shape: 'plain', shutters: '#3f6f55', wide: 0.38 },
        { height: 155, openings: 3, shape: 'plain', shutters: '#3f6f55', wide: 0.38 },
        { height: 140, openings: 3, shape: 'round', wide: 0.5 },
      ],
      roof: { shape: 'hipped', colour: '#7d8a93', height: 130 },
      behind: canvas => hills(canvas, '#8aa69a', 720, 890, 12, 80),
      // The rod's foot is at 212 and its top at 82. The 212 has to fit the top of the roof, so
      // work it out again when a storey (190, 165, 155, 140) or the roof's 130 changes.
      before: canvas =>
        weathervane(800, 212) + cypress(470, 1020, 380) + tree(canvas, 1220, 1040, 330, '#6f9455', 6),
    }),
  'lost-colours': () =>
    facade({
      time: 'evening',
      ground: 'stone',
      wall: '#e3b04f',
      trim: '#efe2c4',
      width: 780,
      storeys: [
        { height: 230, openings: 3, shape: 'arch', door: '#6c2b3c', wide: 0.5 },
        { height: 200, openings: 5, shape: 'plain', shutters: '#7c4a5f', wide: 0.38 },
        { height: 170, openings: 5, shape: 'plain', shutters: '#7c4a5f', wide: 0.34 },
      ],
      roof: { shape: 'hipped', colour: '#a5532f', height: 100 },
      behind: canvas => hills(canvas, '#8b7f8f', 770, 890, 15),
    }),
  'stage-machines': () =>
    facade({
      time: 'cloudy',
      ground: { paving: '#8c8a90' },
      wall: '#a9a7b4',
      trim: '#dedbe2',
      width: 820,
      storeys: [
        { height: 260, openings: 3, shape: 'arch', door: '#4b3352', wide: 0.42 },
        { height: 220, openings: 5, shape: 'pointed' },
      ],
      roof: { shape: 'pediment', colour: '#7f7c8e', height: 190 },
    }),
  'imaginary-islands': () =>
    facade({
      time: 'noon',
      ground: 'stone',
      wall: '#7fb4bf',
      trim: '#fbf3e0',
      width: 700,
      storeys: [
        { height: 220, openings: 3, shape: 'arch', door: '#d9683c' },
        { height: 180, openings: 3, shape: 'plain', shutters: '#2b6174', balcony: true, wide: 0.36 },
        { height: 160, openings: 3, shape: 'round', wide: 0.5 },
      ],
      roof: { shape: 'hipped', colour: '#c56a43', height: 110 },
      // Here the hills come after the water and cover its upper edge: they reach down to 800 while
      // the water begins at 780.
      behind: canvas => water(canvas, '#2c8aa6', 780, 890) + hills(canvas, '#b9b6a8', 765, 800, 18, 18),
      // The lamp's foot is counted from the shared GROUND and moves with it, whereas the other
      // lamps here have plain numbers.
      before: canvas => lampPost(canvas, 330, GROUND + 70, 360),
    }),
}
