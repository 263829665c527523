// For developers: the app with reload, beside the local content server.
import { spawn } from 'node:child_process'
import { installPackages, root, run } from './setup.mjs'

installPackages()
const server = spawn('npx', ['tsx', 'watch', 'scripts/serve.ts'], { cwd: root, stdio: 'inherit' })
process.on('exit', () => server.kill())
run('npx', ['vite'])
