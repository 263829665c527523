// Measures the app against the least that the same work can take. Words after "npm run bench --" choose
// benchmarks by name.
import { installPackages, runWithBrowser } from './setup.mjs'

installPackages()
// Node warns of its own mock timers, by which one benchmark moves the time.
runWithBrowser('npx', [
  'tsx',
  '--disable-warning=ExperimentalWarning',
  'bench/main.ts',
  ...process.argv.slice(2),
])
