/*
 * Serves the built app from dist/test on ports read from the environment, then prints where to
 * open it. A malformed port setting, or a port still taken after the fallback, ends the process
 * with status 1.
 */
import { fileURLToPath } from 'node:url'
import { startServer } from '../server/main.ts'

const port = portOf('PORT', 4173)
const brokerPort = portOf('BROKER_PORT', 0)
const staticFolder = fileURLToPath(new URL('../dist/test', import.meta.url))

/** If the default port is taken, any free one is used. A port that was asked for is never replaced. */
const serve = (chosen: number) =>
  startServer({
    port: chosen,
    brokerPort,
    staticFolder,
    guestPassword: process.env.QUENVALDE_GUEST_PASSWORD,
  })

const { url } = await serve(port)
  .catch(failure => {
    // A taken BROKER_PORT lands here too: without PORT the retry fails on it again, and the next
    // handler reports it.
    if (process.env.PORT || failure.code !== 'EADDRINUSE') throw failure
    return serve(0)
  })
  .catch(failure => {
    if (failure.code !== 'EADDRINUSE') throw failure
    return stop(`Port ${failure.port} is in use: choose another one.`)
  })
console.log(`
Quenvalde is open at ${url}/desk/ (the app on a stand-in phone)
The app alone is at ${url}/
Ctrl+C ends it.`)

function portOf(setting: string, usual: number) {
  // An empty setting counts as unset, but "0" is a non-empty string and stays 0.
  const port = Number(process.env[setting] || usual)
  if (Number.isInteger(port) && port >= 0 && port < 65_536) return port
  return stop(`${setting} has to be a number below 65536, and not "${process.env[setting]}".`)
}

function stop(reason: string): never {
  console.error(reason)
  process.exit(1)
}
