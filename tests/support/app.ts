import { fileURLToPath } from 'node:url'
import { test as base } from '@playwright/test'
import { startServer } from '../../server/main.ts'

type Server = Awaited<ReturnType<typeof startServer>>

/** The built app with a content server of its own for each worker; each test begins with fresh content. */
export const test = base.extend<{ server: Server }, { ownServer: Server }>({
  ownServer: [
    // biome-ignore lint/correctness/noEmptyPattern: fixtures name what they need, and this one needs nothing
    async ({}, use) => {
      const staticFolder = process.env.QUENVALDE_DIST ?? fileURLToPath(new URL('../../dist', import.meta.url))
      const server = await startServer({ port: 0, staticFolder })
      await use(server)
      await server.close()
    },
    { scope: 'worker' },
  ],
  server: async ({ ownServer }, use) => {
    await use(ownServer)
  },
  baseURL: async ({ ownServer }, use) => {
    ownServer.state.reset()
    await use(ownServer.url)
  },
})

export { expect } from '@playwright/test'
