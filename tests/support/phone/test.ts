import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect } from '@playwright/test'
import { test as base } from '../app'
import { origin, type System } from './Bridge'
import { PlayedPhone } from './PlayedPhone'

/** The production build on a phone of its own, with `page.clock` installed. */
export const test = base.extend<{ system: System; phone: PlayedPhone }>({
  system: ['android', { option: true }],
  baseURL: origin,
  // The pages are those that the other journeys have checked.
  checksAccessibility: false,
  phone: [
    async ({ page, system, server }, use) => {
      // The blank shows whether file addresses are encoded.
      const folder = mkdtempSync(join(tmpdir(), 'played phone '))
      const phone = new PlayedPhone(page, system, server)
      await phone.install(folder)
      await page.clock.install()
      await use(phone)
      await page.close()
      phone.network.closeSockets()
      rmSync(folder, { recursive: true, force: true, maxRetries: 3 })
      expect([...phone.bridge.unplayed], 'native methods that are not played').toEqual([])
    },
    { auto: true },
  ],
})
