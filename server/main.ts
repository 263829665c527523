import { once } from 'node:events'
import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { getRequestListener } from '@hono/node-server'
import { serveStatic } from '@hono/node-server/serve-static'
import { createContentServer } from './app.ts'
import { serveBrokerOverTcp, serveBrokerOverWebSocket } from './broker/listen.ts'
import type { SampleLibrary } from './contentRows.ts'
import type { MediaSource } from './media.ts'

export interface ServerOptions {
  /** 0 for any free one. */
  port: number
  /** Where phones reach the broker; any free one, if absent. */
  brokerPort?: number
  /** The built app; without it, only the content is served. */
  staticFolder?: string
  /** The sample content, if absent. */
  content?: SampleLibrary
  media?: MediaSource
  guestPassword?: string
}

/**
 * Serves the app and the content that it asks for on one address, for this computer alone: `/control/` is
 * open. Calls under `/api/` are the content server's, and `/broker` is the location service's broker.
 */
export async function startServer({
  port,
  brokerPort,
  staticFolder,
  content,
  media,
  guestPassword,
}: ServerOptions) {
  const { app, state } = createContentServer({
    content: content ?? (await import('./content/index.ts')).sampleContent,
    media: media ?? {
      draw: (await import('./content/drawings/index.ts')).draw,
      recordingsFolder: fileURLToPath(new URL('./content/recordings', import.meta.url)),
      cacheFolder: fileURLToPath(new URL('../.cache/pictures', import.meta.url)),
    },
    guestPassword,
  })

  if (staticFolder) {
    app.get('*', serveStatic({ root: staticFolder }))
    // Any other address gets the app's page, except one with a file extension: that is a missing file.
    app.get('*', async c =>
      /\.[^/]*$/.test(c.req.path)
        ? c.notFound()
        : c.html(await readFile(join(staticFolder, 'index.html'), 'utf8')),
    )
  }

  const server = createServer(getRequestListener(app.fetch))
  server.listen(port, '127.0.0.1')
  await once(server, 'listening')
  const webSocketBroker = serveBrokerOverWebSocket(server, state)
  const tcpBroker = await serveBrokerOverTcp(brokerPort ?? 0, state)
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    brokerPort: tcpBroker.port,
    state,
    async close() {
      await tcpBroker.close()
      webSocketBroker.close()
      server.close()
      server.closeAllConnections()
      await once(server, 'close')
    },
  }
}
