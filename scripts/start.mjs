// Builds the app and serves it together with the local content server.
import { installPackages, run } from './setup.mjs'

installPackages()
run('npx', ['vite', 'build', '--mode', 'test', '--logLevel', 'warn'])
run('npx', ['tsx', 'scripts/serve.ts'])
