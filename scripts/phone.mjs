// Builds the app and copies it into the Android and iOS shells. Their command line wants a newer Node than
// the app does, so it brings its own.
import { installPackages, run } from './setup.mjs'

installPackages()
run('npx', ['vite', 'build', '--logLevel', 'warn'])
run('npx', ['-y', '-p', 'node@22', 'node', 'node_modules/@capacitor/cli/bin/capacitor', 'sync'])
