// Measures the app against the least that the same work can take. Words after "npm run bench --" choose
// benchmarks by name.
import { installPackages, runWithBrowser } from './setup.mjs'

installPackages()
runWithBrowser('npx', ['tsx', 'bench/main.ts', ...process.argv.slice(2)])
