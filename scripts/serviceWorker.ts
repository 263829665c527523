import { createHash } from 'node:crypto'
import type { Plugin } from 'vite'

/**
 * Lets the app open in a browser without a connection, as an installed one does: a service worker that
 * keeps the files of the build. Content and its pictures are not its business.
 */
export function serviceWorker(): Plugin {
  return {
    name: 'service-worker',
    apply: 'build',
    generateBundle(_options, bundle) {
      const files = [
        '/',
        ...Object.keys(bundle)
          .filter(name => name !== 'index.html')
          .map(name => `/${name}`),
      ]
      const version = createHash('sha256').update(files.join()).digest('hex').slice(0, 12)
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
    // The newest version where there is a connection.
    event.respondWith(fetch(event.request).catch(() => caches.match('/')))
  } else if (files.includes(pathname)) {
    event.respondWith(caches.match(pathname).then(kept => kept ?? fetch(event.request)))
  } else if (pathname.startsWith('/assets/images/')) {
    event.respondWith(keepPicture(event.request))
  }
})

async function keepPicture(request) {
  const kept = await caches.match(request)
  if (kept) return kept
  const reply = await fetch(request)
  if (reply.ok) (await caches.open(name)).put(request, reply.clone())
  return reply
}
`
