import { fileURLToPath } from 'node:url'
import { test as base, expect } from '@playwright/test'
import { startServer } from '../../server/main.ts'
import { watchAccessibility } from './accessibility'
import { holdServiceWorker } from './connection'

export const testBuild = fileURLToPath(new URL('../../dist/test', import.meta.url))

export type Server = Awaited<ReturnType<typeof startServer>>

/** What the visitor has done, as the location service has heard of it. */
export const actionsToldTo = ({ state }: Server) =>
  state.locationService.events.flatMap(({ action }) => action ?? [])

/** The built app with a content server of its own for each worker; each test begins with fresh content. */
export const test = base.extend<{ server: Server; checksAccessibility: boolean }, { ownServer: Server }>({
  ownServer: [
    // biome-ignore lint/correctness/noEmptyPattern: fixtures name what they need, and this one needs nothing
    async ({}, use) => {
      const server = await startServer({ port: 0, staticFolder: testBuild })
      await use(server)
      await server.close()
    },
    { scope: 'worker' },
  ],
  server: async ({ ownServer }, use) => {
    ownServer.state.reset()
    await use(ownServer)
  },
  context: async ({ context }, use) => {
    await holdServiceWorker(context)
    await use(context)
  },
  /** Besides an uncaught error, a journey fails on the serious findings of axe-core, on any page that it passes. */
  checksAccessibility: [true, { option: true }],
  page: async ({ page, checksAccessibility }, use) => {
    const findings = checksAccessibility ? await watchAccessibility(page) : async () => []
    const uncaught: string[] = []
    page.context().on('weberror', failure => uncaught.push(failure.error().stack || String(failure.error())))
    await use(page)
    expect(uncaught, 'uncaught errors and rejections').toEqual([])
    expect(await findings(), 'findings of axe-core').toEqual([])
  },
  baseURL: async ({ server }, use) => {
    await use(server.url)
  },
})

export { expect } from '@playwright/test'
