// Builds the app and serves it together with the local content server.
import { buildForTests, installPackages } from './setup.mjs'

const { ppid } = process
installPackages()
buildForTests()
const { register } = await import('tsx/esm/api')
register()
await import('./serve.ts')
// npm runs this in a shell, which ends on a signal without passing it on.
if (process.env.npm_lifecycle_event) setInterval(() => process.ppid === ppid || process.exit(), 500)
