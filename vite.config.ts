import { readdirSync, readFileSync } from 'node:fs'
import react from '@vitejs/plugin-react'
import { defineConfig } from 'vite'
import { contentSecurityPolicy } from './scripts/contentSecurityPolicy.ts'
import { serviceWorker } from './scripts/serviceWorker.ts'
import { startChunks } from './scripts/startChunks.ts'

const { version } = JSON.parse(readFileSync(new URL('package.json', import.meta.url), 'utf8'))

/** Pages that show a part of the app alone, for tests in the browser. */
const testPages = () =>
  readdirSync('tests/support')
    .filter(name => name.endsWith('.html'))
    .map(name => `tests/support/${name}`)

const contentServer = `http://127.0.0.1:${process.env.CONTENT_PORT ?? 4173}`

export default defineConfig(({ mode }) => ({
  plugins: [react(), contentSecurityPolicy(), serviceWorker()],
  envPrefix: 'QUENVALDE_',
  define: { 'import.meta.env.QUENVALDE_VERSION': JSON.stringify(version) },
  optimizeDeps: {
    // Without the desk here, its first opening fails on packages that the dev server hasn't bundled.
    entries: ['index.html', 'desk/index.html'],
    // The database's worker and its engine find each other by their own addresses.
    exclude: ['@sqlite.org/sqlite-wasm'],
  },
  worker: { format: 'es', rolldownOptions: { checks: { bundlerTimings: false } } },
  server: {
    proxy: {
      '/api': contentServer,
      '/control': contentServer,
      '/tiles': contentServer,
      '/broker': { target: contentServer, ws: true },
    },
  },
  build: {
    // Capacitor copies dist/production into the phone apps, so the test build with its desk must not land there.
    outDir: `dist/${mode}`,
    target: 'es2022',
    // The notices that the minifier strips. Their default place is a hidden folder, which Android's build leaves out.
    license: { fileName: 'licenses.md' },
    chunkSizeWarningLimit: 1000,
    rolldownOptions: {
      input: ['index.html', ...(mode === 'test' ? ['desk/index.html', ...testPages()] : [])],
      onLog(level, log, print) {
        // The splash comes with the first script on purpose, and stands in the table of pages for a second try.
        if (log.code === 'INEFFECTIVE_DYNAMIC_IMPORT' && log.id?.endsWith('SplashScreen.tsx')) return
        print(level, log)
      },
      output: { codeSplitting: { groups: startChunks } },
      checks: { bundlerTimings: false },
    },
  },
}))
