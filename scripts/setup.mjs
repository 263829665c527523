// Prepares a fresh machine: runs on plain Node, before any package is there.
import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

const [major, minor] = process.versions.node.split('.').map(Number)
if (!(major === 20 ? minor >= 19 : major === 22 ? minor >= 12 : major > 22)) {
  console.error(`Quenvalde needs Node 20.19, or 22.12 or newer, and this is ${process.versions.node}.`)
  process.exit(1)
}

/** Runs a command and ends with its status if it fails. */
export function run(command, args, options = {}) {
  const { status, error } = spawnSync(command, args, {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
    ...options,
  })
  if (error) console.error(error.message)
  if (status !== 0) process.exit(status ?? 1)
}

/** Installs the packages when they are missing or older than the lock file. */
export function installPackages() {
  const stamp = join(root, 'node_modules', '.installed-lock')
  const wanted = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return
  console.log('Installing packages ...')
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'])
  writeFileSync(stamp, wanted)
}

/** The app as phones get it, in dist/production. `settings` outweigh those of the deployment. */
export function buildForPhones(settings = {}) {
  run('npx', ['vite', 'build', '--logLevel', 'warn'], { env: { ...process.env, ...settings } })
}

/** The app with the desk, the stand-in phone and the test pages, in dist/test. */
export function buildForTests() {
  run('npx', ['vite', 'build', '--mode', 'test', '--logLevel', 'warn'])
}

/** The first of these programs that is installed. */
function findOnPath(names) {
  for (const name of names) {
    for (const folder of (process.env.PATH ?? '').split(delimiter)) {
      const file = join(folder, name)
      if (existsSync(file)) return file
    }
  }
  return undefined
}

/**
 * Answers where a Chromium is: the one that CHROMIUM_PATH names, one on PATH, else one that is installed
 * now; nothing where Playwright has its own.
 */
function findBrowser() {
  const named = process.env.CHROMIUM_PATH
  if (named) return named
  // The headless shell comes first: the whole browser builds a window with its toolbars for every journey.
  const names = [
    'chromium-headless-shell',
    'chromium',
    'chromium-browser',
    'google-chrome',
    'google-chrome-stable',
  ]
  const found = findOnPath(names)
  if (found) return found
  if (process.getuid?.() === 0 && findOnPath(['apt-get'])) {
    console.log('Installing Chromium ...')
    run('apt-get', ['update', '-qq'])
    run(
      'apt-get',
      ['install', '-y', '-qq', '--no-install-recommends', 'chromium-headless-shell', 'fonts-liberation'],
      {
        stdio: ['inherit', 'ignore', 'inherit'],
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      },
    )
    const installed = findOnPath(names)
    if (installed) return installed
  }
  run('npx', ['playwright', 'install', 'chromium'])
  return undefined
}

/** Runs a command that opens a browser, and tells it by CHROMIUM_PATH which one. */
export function runWithBrowser(command, args) {
  const browser = findBrowser()
  run(command, args, { env: { ...process.env, ...(browser && { CHROMIUM_PATH: browser }) } })
}
