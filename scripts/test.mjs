// Every check, in the order in which a failure is quickest to find. Words after "npm test --" choose checks
// by name.
import { buildForPhones, buildForTests, installPackages, run, runWithBrowser } from './setup.mjs'

installPackages()
const checks = {
  types: () => run('npx', ['tsc']),
  lint: () => run('npx', ['biome', 'check', '--error-on-warnings']),
  unused: () => run('npx', ['knip']),
  unit: () => run('npx', ['vitest', 'run']),
  build() {
    buildForTests()
    // The phone that the journeys play answers these addresses from the local server.
    buildForPhones({
      QUENVALDE_API_URL: 'https://content.example/api/',
      QUENVALDE_STREET_TILES: 'https://content.example/tiles/street/{z}/{x}/{y}.svg',
    })
  },
  journeys: () => runWithBrowser('npx', ['playwright', 'test']),
}
const chosen = process.argv.slice(2)
for (const name of chosen.length ? chosen : Object.keys(checks)) {
  const check = checks[name]
  if (!check) {
    console.error(`There is no check "${name}": choose from ${Object.keys(checks).join(', ')}`)
    process.exit(2)
  }
  console.log(`\n== ${name}`)
  check()
}
console.log('\nEvery check passed.')
