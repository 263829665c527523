import { chaniaThreads } from './cityTours/chania.ts'
import { aboveGenoa } from './cityTours/genoa.ts'
import { fromTheQuay } from './cityTours/thessaloniki.ts'
import { houseOfHours } from './hours/index.ts'
import { loomHouse } from './loomHouse/index.ts'
import { bridgesAndFloods, imaginaryIslands } from './museums/france.ts'
import { forestGlass, knots } from './museums/germany.ts'
import { lanternHouse, stageMasks } from './museums/greece.ts'
import { lostColours, stageMachines, windRose } from './museums/italy.ts'
import { seaRoads } from './seaRoads/index.ts'
import type { SampleCityTour, SampleMuseum } from './types.ts'

/** What the local server offers: invented museums and walks, at places that exist. */
export const sampleContent: { museums: SampleMuseum[]; cityTours: SampleCityTour[] } = {
  museums: [
    seaRoads,
    lanternHouse,
    stageMasks,
    loomHouse,
    houseOfHours,
    knots,
    forestGlass,
    windRose,
    lostColours,
    stageMachines,
    imaginaryIslands,
    bridgesAndFloods,
  ],
  cityTours: [fromTheQuay, aboveGenoa, chaniaThreads],
}
