/*
 * Maps the name of each drawing to a function that makes it. Nothing is drawn when the module
 * loads: an entry does its work only when it is called. Apart from the floor plans, an entry pairs
 * an exhibit with a setting; the setting creates the canvas, hands it to the exhibit and places
 * the result. The detail entries draw the whole photo first and then cut a part from it.
 */
import { groundFloor, upperFloor } from '../seaRoads/building.ts'
import { drawFloorPlan } from './floorPlan.ts'
import { coin, hoard } from './objects/coin.ts'
import { bust, carnivalMask, type FaceLook, face } from './objects/face.ts'
import { figurehead, lyre, purpleShells, swimmer } from './objects/figures.ts'
import { rug, seaChart, stamp, tapestry } from './objects/flat.ts'
import { hourglass } from './objects/hourglass.ts'
import { astrolabe, boxCompass, celestialGlobe, lighthouseLens, octant } from './objects/instruments.ts'
import { necklace, sealRing, wreath } from './objects/jewellery.ts'
import {
  blueBottles,
  crookedBowl,
  fogBell,
  octopusJug,
  oilJar,
  shipLamp,
  soupPot,
  wineAmphora,
} from './objects/pottery.ts'
import { brigModel, galley, ironAnchor, seeingBoat, stoneAnchor } from './objects/ship.ts'
import { chest, geese, oxhideIngot, scales } from './objects/weighing.ts'
import { boxerOnSeabed, brigPainting, onQuay, wreathInCase } from './seaRoadsScenes.ts'
import { group } from './shapes.ts'
import { closeUp, type Exhibit, onCloth, onPlinth, onWall } from './stage.ts'

const CARAVAN = {
  rows: ['#a3271f', '#b8402a', '#8f1f24', '#c0492f', '#9c2a1c', '#ad3328', '#86201f', '#bb4434'],
  dark: '#1d3350',
  light: '#f0dfb8',
  bright: '#d08a2e',
  heart: '#7a1a1c',
}

/**
 * Shared by the bust on the plinth and the head on the seabed, so a change here alters both
 * pictures and they keep showing the same face.
 */
const boxer: FaceLook = {
  colour: '#6f5638',
  grain: 'worn',
  brows: [-10, -10],
  mouth: 'closed',
  eyes: 'inlaid',
  hair: { colour: '#4a3826', shape: 'curls' },
  beard: true,
  lips: '#b5603a',
  shine: 0.7,
  nose: 14,
}

const weepingMask: Exhibit = canvas =>
  face(canvas, {
    colour: '#c98a5e',
    grain: 'worn',
    brows: [-40, -40],
    mouth: 'weeping',
    eyes: 'open',
    hair: { colour: '#a8653f', shape: 'curls' },
  })

const knowingServant: Exhibit = canvas =>
  face(canvas, {
    colour: '#d9a070',
    grain: 'worn',
    brows: [-10, 54],
    mouth: 'grinning',
    eyes: 'open',
    hair: { colour: '#7a3a2c', shape: 'cap' },
    seed: 5,
  })

/**
 * The shift sits inside the setting's own transform, so it counts in the exhibit's units and is
 * scaled too: 66 at scale 0.97 moves the astrolabe about 64 down the picture. A negative value
 * raises the exhibit. The shadow is made outside this group and moves along.
 */
const lowered =
  (exhibit: Exhibit, by: number): Exhibit =>
  canvas =>
    group(exhibit(canvas), `transform="translate(0 ${by})"`)

/**
 * These four have names because a detail entry cuts from the same photo; with the settings in one
 * place, the whole and its detail stay alike. A cut is three quarters as high as it is wide: from
 * (420, 300) with width 760 it ends at (1180, 870).
 */
const octopusPhoto = () => onPlinth('sage', octopusJug, { scale: 1.22 })
const astrolabePhoto = () => onCloth('sage', lowered(astrolabe, 66), { scale: 0.97 })
const tapestryPhoto = () => onWall('mist', tapestry)
const wreathPhoto = () => onCloth('ink', wreath)

export const seaRoadsDrawings = {
  'sea-roads-ground-floor': () => drawFloorPlan(groundFloor),
  'sea-roads-upper-floor': () => drawFloorPlan(upperFloor),

  // On a plinth the scale works from the exhibit's point (0, 0), which is set at y 1010, so a
  // larger scale lets it grow while its foot stays put.
  figurehead: () => onPlinth('mist', figurehead),
  'fog-bell': () => onPlinth('ink', fogBell),

  'wine-amphora': () => onPlinth('ink', wineAmphora),
  'wine-amphora-stamp': () => onCloth('ink', stamp('dolphin')),
  'oil-jar': () => onPlinth('clay', oilJar),
  'octopus-jug': octopusPhoto,
  'octopus-jug-detail': () => closeUp(octopusPhoto(), 420, 300, 760),
  'ship-lamp': () => onPlinth('night', shipLamp, { scale: 1.25 }),
  'crooked-bowl': () => onPlinth('sea', crookedBowl, { scale: 1.2 }),

  'votive-galley': () => onPlinth('sand', galley, { scale: 1.1 }),
  brig: () => onPlinth('sea', brigModel, { scale: 0.94 }),
  'brig-at-sea': () => onWall('clay', brigPainting),
  'stone-anchor': () => onPlinth('ink', stoneAnchor),
  'seeing-boat': () => onPlinth('mist', seeingBoat, { scale: 1.3 }),

  'bronze-boxer': () => onPlinth('sea', canvas => bust(canvas, boxer), { scale: 0.98 }),
  'bronze-boxer-found': () => boxerOnSeabed(canvas => face(canvas, boxer)),
  'marble-swimmer': () => onPlinth('ink', swimmer, { scale: 0.98 }),
  'blue-bottles': () => onPlinth('sand', blueBottles, { scale: 1.15 }),
  'copper-ingot': () => onCloth('ink', oxhideIngot, { scale: 1.1 }),
  'soup-pot': () => onPlinth('amber', soupPot, { scale: 1.1 }),

  'hedgehog-coin': () =>
    onCloth('plum', canvas => coin(canvas, { radius: 450, metal: 'silver', emblem: 'hedgehog', seed: 3 })),
  'dolphin-coin': () =>
    onCloth('plum', canvas => coin(canvas, { radius: 450, metal: 'silver', emblem: 'dolphin', seed: 14 })),
  'cooks-savings': () =>
    onCloth(
      'sage',
      hoard(
        ['ship', 'star', 'wheat', 'fish', 'moon', 'lily', 'dolphin', 'star', 'wheat', 'ship', 'lily'],
        'gold',
      ),
    ),
  'third-scales': () => onPlinth('sage', scales, { scale: 0.97 }),
  'goose-weights': () => onCloth('sand', geese, { scale: 1.2 }),
  'five-locks': () => onPlinth('clay', chest, { scale: 1.1, width: 420 }),

  astrolabe: astrolabePhoto,
  'astrolabe-detail': () => closeUp(astrolabePhoto(), 520, 420, 520),
  'sea-chart': () => onCloth('clay', seaChart),
  'half-hour-glass': () =>
    onPlinth('sage', canvas => hourglass(canvas, { tall: 700, wood: '#8f6a3c', sand: '#f0f0ea', run: 0.8 }), {
      scale: 1.1,
    }),
  // Without options the shadow falls 14 to the right and 19.6 down. The compass below passes
  // height 24, which makes that 24 and 33.6 and blurs it more, so it seems to rise higher from the
  // cloth.
  octant: () => onCloth('mist', octant),
  'home-compass': () => onCloth('plum', boxCompass, { height: 24 }),
  'celestial-globe': () => onPlinth('amber', celestialGlobe, { scale: 1.12 }),

  'weeping-mask': () => onPlinth('ink', weepingMask, { scale: 1.1 }),
  'knowing-servant': () => onPlinth('sage', knowingServant, { scale: 1.04 }),
  // onWall takes no scale and puts the point (0, 0) at y 600, so the mask below is placed by
  // lowered alone, which brings that point to 710.
  lyre: () => onPlinth('plum', lyre, { scale: 0.97 }),
  'carnival-mask': () => onWall('night', lowered(carnivalMask, 110)),

  'sea-wedding': tapestryPhoto,
  'sea-wedding-detail': () => closeUp(tapestryPhoto(), 500, 560, 560),
  'caravan-rug': () => onWall('sand', canvas => rug(canvas, CARAVAN)),
  'purple-snails': () => onCloth('sand', purpleShells),

  'golden-wreath': wreathPhoto,
  'golden-wreath-leaf': () => closeUp(wreathPhoto(), 300, 240, 460),
  'golden-wreath-case': () => onPlinth('plum', wreathInCase),
  'seal-ring': () => onCloth('sea', lowered(sealRing, -10), { scale: 1.15 }),
  'harbour-necklace': () => onCloth('night', lowered(necklace, -30), { scale: 0.96 }),

  'lighthouse-lens': () => onQuay('evening', lighthouseLens, 1.05),
  'iron-anchor': () => onQuay('cloudy', ironAnchor, 1.1),
}
