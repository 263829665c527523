import { groundFloor, upperFloor } from '../seaRoads/building.ts'
import { drawFloorPlan } from './floorPlan.ts'
import { vessel } from './objects/vessel.ts'
import { onPlinth } from './stage.ts'

const amphora = vessel({
  colour: '#c5784a',
  profile: [
    [34, 0],
    [40, 40],
    [80, 120],
    [165, 330],
    [185, 480],
    [150, 600],
    [78, 670],
    [62, 760],
    [66, 850],
    [84, 862],
    [84, 890],
  ],
  handles: [
    [
      [62, 840],
      [150, 820],
      [172, 720],
      [150, 610],
    ],
  ],
})

const octopusJug = vessel({
  colour: '#e3c08c',
  jug: true,
  profile: [
    [110, 0],
    [120, 20],
    [190, 120],
    [250, 270],
    [240, 400],
    [160, 510],
    [90, 570],
    [80, 640],
    [110, 690],
    [118, 705],
  ],
  handles: [
    [
      [95, 670],
      [200, 690],
      [240, 600],
      [190, 470],
    ],
  ],
  bands: [
    { from: 20, to: 60, colour: '#5b2a1a' },
    { from: 75, to: 125, colour: '#5b2a1a', motif: 'waves', on: '#e3c08c' },
    { from: 440, to: 490, colour: '#5b2a1a', motif: 'meander', on: '#e3c08c' },
    { from: 500, to: 515, colour: '#5b2a1a' },
    { from: 580, to: 630, colour: '#5b2a1a', motif: 'tongues', on: '#e3c08c' },
  ],
})

export const seaRoadsDrawings = {
  'sea-roads-ground-floor': () => drawFloorPlan(groundFloor),
  'sea-roads-upper-floor': () => drawFloorPlan(upperFloor),
  'wine-amphora': () => onPlinth('ink', amphora),
  'wine-amphora-stamp': () => onPlinth('ink', amphora, { scale: 1.2 }),
  'oil-jar': () =>
    onPlinth(
      'clay',
      vessel({
        colour: '#b98458',
        seed: 5,
        profile: [
          [120, 0],
          [150, 60],
          [290, 300],
          [330, 520],
          [280, 700],
          [190, 780],
          [185, 820],
          [225, 835],
          [225, 870],
        ],
        bands: [
          { from: 560, to: 610, colour: '#7c4a2c', motif: 'waves', on: '#b98458' },
          { from: 640, to: 690, colour: '#7c4a2c', motif: 'waves', on: '#b98458' },
        ],
      }),
    ),
  'octopus-jug': () => onPlinth('sage', octopusJug),
  'octopus-jug-detail': () => onPlinth('sage', octopusJug, { scale: 1.25 }),
  'ship-lamp': () =>
    onPlinth(
      'night',
      vessel({
        colour: '#c98a5a',
        jug: true,
        profile: [
          [90, 0],
          [230, 60],
          [250, 120],
          [180, 170],
          [80, 180],
        ],
      }),
    ),
  'crooked-bowl': () =>
    onPlinth(
      'sea',
      vessel({
        colour: '#c9a27a',
        seed: 9,
        profile: [
          [110, 0],
          [115, 26],
          [260, 130],
          [330, 260],
          [335, 275],
        ],
      }),
    ),
}
