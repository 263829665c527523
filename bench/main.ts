import { download } from './download'
import { enter } from './enter'
import { exhibits } from './exhibits'
import { sightings } from './sightings'
import { start } from './start'
import { sync } from './sync'

/** Each answers how many times as long the app takes as the least that the same work can take. */
const benchmarks: Record<string, () => Promise<number>> = {
  start,
  sync,
  download,
  enter,
  exhibits,
  sightings,
}

const chosen = process.argv.slice(2)
for (const [name, measure] of Object.entries(benchmarks)) {
  if (chosen.length > 0 && !chosen.includes(name)) continue
  console.log(name, (await measure()).toFixed(2))
}
