import { fileURLToPath } from 'node:url'
import { test as base, expect } from '@playwright/test'
import { startServer } from '../../server/main.ts'
import { watchAccessibility } from './accessibility'
import { holdServiceWorker } from './connection'

type Server = Awaited<ReturnType<typeof startServer>>

/** The built app with a content server of its own for each worker; each test begins with fresh content. */
export const test = base.extend<{ server: Server; checksAccessibility: boolean }, { ownServer: Server }>({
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
  context: async ({ context }, use) => {
    await holdServiceWorker(context)
    await use(context)
  },
  /** A journey fails on the serious findings of axe-core, on any page that it passes. */
  checksAccessibility: [true, { option: true }],
  page: async ({ page, checksAccessibility }, use) => {
    const findings = checksAccessibility ? await watchAccessibility(page) : async () => []
    await use(page)
    expect(await findings(), 'findings of axe-core').toEqual([])
  },
  baseURL: async ({ ownServer }, use) => {
    ownServer.state.reset()
    await use(ownServer.url)
  },
})

export { expect } from '@playwright/test'
