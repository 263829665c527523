import { fileURLToPath } from 'node:url'
import { startServer } from '../server/main.ts'

const port = Number(process.env.PORT ?? 4173)
const staticFolder = fileURLToPath(new URL('../dist/test', import.meta.url))

/** If the default port is taken, any free one is used. A port that was asked for is never replaced. */
const serve = (chosen: number) =>
  startServer({
    port: chosen,
    brokerPort: Number(process.env.BROKER_PORT ?? 0),
    staticFolder,
    guestPassword: process.env.QUENVALDE_GUEST_PASSWORD,
  })
const isTaken = (failure: unknown) =>
  failure instanceof Error && 'code' in failure && failure.code === 'EADDRINUSE'

const { url } = await serve(port).catch(failure => {
  if (process.env.PORT || !isTaken(failure)) throw failure
  return serve(0)
})
console.log(`
Quenvalde is open at ${url}/desk/ (the app on a stand-in phone)
The app alone is at ${url}/
Ctrl+C ends it.`)
