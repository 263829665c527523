// Builds the app and serves it together with the local content server.
import { buildForTests, installPackages, run } from './setup.mjs'

installPackages()
buildForTests()
run('npx', ['tsx', 'scripts/serve.ts'])
