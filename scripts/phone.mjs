// Builds the app and copies it into the Android and iOS shells. Their command line wants a newer Node than
// the app does, so it brings its own.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { buildForPhones, installPackages, root, run } from './setup.mjs'

installPackages()
const { loadEnv } = await import('vite')
const { QUENVALDE_API_URL, QUENVALDE_STREET_TILES } = loadEnv('production', root, 'QUENVALDE_')
if (!isContentServer(QUENVALDE_API_URL) || !isTileServer(QUENVALDE_STREET_TILES)) {
  console.error(`A phone needs two https addresses: the content server's, with "/" at its end, and that of map tiles, with {z}, {x} and {y}:
  QUENVALDE_API_URL=https://content.example/api/ \\
  QUENVALDE_STREET_TILES='https://tiles.example/{z}/{x}/{y}.png' \\
  npm run phone`)
  process.exit(1)
}
writeIosVersion()
buildForPhones()
run('npx', ['-y', '-p', 'node@22', 'node', 'node_modules/@capacitor/cli/bin/capacitor', 'sync'])

/** Without the address a phone would ask itself for the content, and both systems refuse plain http. */
function isContentServer(address = '') {
  return URL.canParse(address) && address.startsWith('https://') && address.endsWith('/')
}

/** Only the local server draws the sample tiles: without a tile server every map on a phone would be blank. */
function isTileServer(template = '') {
  return template.startsWith('https://') && ['{z}', '{x}', '{y}'].every(part => template.includes(part))
}

/** Gradle reads the version from package.json by itself; Xcode can't. Both number the build 1.2.3 as 1002003. */
function writeIosVersion() {
  const { version } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'))
  const [major, minor, patch] = version.split(/\D/).map(Number)
  const project = join(root, 'ios/App/App.xcodeproj/project.pbxproj')
  const settings = readFileSync(project, 'utf8')
    .replace(/(MARKETING_VERSION = ).*;/g, `$1${major}.${minor}.${patch};`)
    .replace(/(CURRENT_PROJECT_VERSION = ).*;/g, `$1${major * 1_000_000 + minor * 1_000 + patch};`)
  writeFileSync(project, settings)
}
