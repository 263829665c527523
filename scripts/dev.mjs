// For developers: the app with reload, beside a content server that starts anew when its code changes.
import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { installPackages, root, run } from './setup.mjs'

installPackages()

async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1')
  await once(probe, 'listening')
  const { port } = probe.address()
  probe.close()
  return port
}

// The content server listens on this port, and Vite proxies the app's requests to it.
const env = { ...process.env, CONTENT_PORT: String(await freePort()) }
const tsx = ['node_modules/tsx/dist/cli.mjs', 'watch', 'scripts/serveContent.ts']
const server = spawn(process.execPath, tsx, { cwd: root, stdio: 'inherit', env })
process.on('exit', () => server.kill())
run('npx', ['vite'], { env })
process.exit()
