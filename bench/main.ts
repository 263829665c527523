import { download } from './download'
import { enter } from './enter'
import { exhibits } from './exhibits'
import { list } from './list'
import { map } from './map'
import { page } from './page'
import { ranking } from './ranking'
import type { Measure } from './ratio'
import { sightings } from './sightings'
import { start } from './start'
import { sync } from './sync'

/** Each answers how many times as long the app takes as the least that the same work can take. */
const benchmarks: Record<string, () => Promise<Measure>> = {
  start,
  sync,
  download,
  enter,
  exhibits,
  sightings,
  ranking,
  list,
  page,
  map,
}

const chosen = process.argv.slice(2)
const unknown = chosen.find(name => !Object.hasOwn(benchmarks, name))
if (unknown) {
  console.error(`There is no benchmark "${unknown}": choose from ${Object.keys(benchmarks).join(', ')}`)
  process.exit(2)
}

for (const name of chosen.length > 0 ? chosen : Object.keys(benchmarks)) {
  const { ratio, time, bare } = await benchmarks[name]()
  // The times too: a ratio also improves when the bare work gets slower.
  console.log(`${name} ${ratio.toFixed(2)} ${time.toFixed(1)} ms ${bare.toFixed(1)} ms`)
}
