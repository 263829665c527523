// Builds the app and copies it into the Android and iOS shells. Their command line wants a newer Node than
// the app does, so it brings its own.
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { installPackages, root, run } from './setup.mjs'

installPackages()
await requireContentServer()
writeIosVersion()
run('npx', ['vite', 'build', '--logLevel', 'warn'])
run('npx', ['-y', '-p', 'node@22', 'node', 'node_modules/@capacitor/cli/bin/capacitor', 'sync'])

/** Without the address a phone would ask itself for the content, and both systems refuse plain http. */
async function requireContentServer() {
  const { loadEnv } = await import('vite')
  const { QUENVALDE_API_URL: address = '' } = loadEnv('production', root, 'QUENVALDE_')
  if (URL.canParse(address) && address.startsWith('https://') && address.endsWith('/')) return
  console.error('Set QUENVALDE_API_URL to the https address of the content server, with "/" at its end:')
  console.error('  QUENVALDE_API_URL=https://content.example/api/ npm run phone')
  process.exit(1)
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
