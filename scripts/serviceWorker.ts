import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

/**
 * Emits a service worker that caches the files of the build, so that the app opens in a browser without a connection.
 * It does not cache content or media.
 */
export function serviceWorker(): Plugin {
  let page: string
  let publicFolder: string
  return {
    name: 'service-worker',
    apply: 'build',
    configResolved({ root, publicDir }) {
      page = `${root}/index.html`
      publicFolder = publicDir
    },
    generateBundle(_options, bundle) {
      const hash = createHash('sha256').update(readFileSync(page))
      const files = ['/']
      for (const name of Object.keys(bundle)) if (name !== 'index.html') files.push(`/${name}`)
      for (const entry of readdirSync(publicFolder, { recursive: true, withFileTypes: true })) {
        if (!entry.isFile()) continue
        const path = `${entry.parentPath}/${entry.name}`
        files.push(path.slice(publicFolder.length).replaceAll('\\', '/'))
        // Public files have no hash in their names, so their content goes into the cache's version.
        hash.update(readFileSync(path))
      }
      const version = hash.update(files.join()).digest('hex').slice(0, 12)
      this.emitFile({
        type: 'asset',
        fileName: 'serviceWorker.js',
        source: source.replace('"FILES"', JSON.stringify(files)).replace('VERSION', version),
      })
    },
  }
}

const source = `const name = 'quenvalde-VERSION'
const files = "FILES"

addEventListener('install', event => {
  event.waitUntil(caches.open(name).then(cache => cache.addAll(files)).then(() => skipWaiting()))
})

addEventListener('activate', event => {
  const forgetOld = async () => {
    for (const key of await caches.keys()) if (key !== name) await caches.delete(key)
    await clients.claim()
  }
  event.waitUntil(forgetOld())
})

addEventListener('fetch', event => {
  const { origin, pathname } = new URL(event.request.url)
  if (event.request.method !== 'GET' || origin !== location.origin) return
  if (event.request.mode === 'navigate' && !pathname.startsWith('/api/')) {
    // Network first, so that a visitor who is online gets the newest version.
    event.respondWith(fetch(event.request).catch(() => caches.match('/')))
  } else if (files.includes(pathname)) {
    event.respondWith(caches.match(pathname).then(kept => kept ?? fetch(event.request)))
  }
})
`
