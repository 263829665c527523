import { expect, type Page } from '@playwright/test'
import type { SteerablePhone } from '../../../src/platform/browser/steerablePhone'
import { type Account, beginSignedIn } from '../begin'
import { heldInMemory } from './memory'
import { running, trackRunning } from './running'

declare const phone: SteerablePhone

/** Longer than a toast shows and than the link takes to close. */
const settlingMs = 6000

/** Begins a journey in the museums home, with `page.clock` installed and with all that the app starts tracked. */
export async function beginTracked(page: Page, account: Account) {
  await page.clock.install()
  await trackRunning(page)
  await beginSignedIn(page, account)
  // Playwright adds listeners of its own to the window when it first runs a script on an element.
  await page.locator('body').evaluate(() => {})
  // The start's own time limits run out.
  await page.clock.runFor(10_000)
}

/** What the app has running and what it holds, once two readings in a row agree on what runs. */
export function takeInventory(page: Page) {
  return withClockPaused(page, async () => {
    let last = await read(page)
    await expect(async () => {
      const earlier = last
      last = await read(page)
      expect(last.alive).toEqual(earlier.alive)
    }).toPass({ intervals: [250], timeout: 60_000 })
    // Some of each kind always exist. None would mean that they go unrecognised, and that no leak could be found.
    const { timers, reactions, subscriptions } = last.alive
    expect([timers.length, reactions, subscriptions], 'timers, reactions and subscriptions').not.toContain(0)
    return last
  })
}

type Inventory = Awaited<ReturnType<typeof read>>

/** Waits until exactly that runs which ran before, and answers the new inventory. */
export function expectNothingLeft(page: Page, before: Inventory) {
  return withClockPaused(page, async () => {
    let now = before
    await expect(async () => {
      now = await read(page)
      expect(now.alive, 'what is left running').toEqual(before.alive)
    }).toPass({ intervals: [250], timeout: 60_000 })
    return now
  })
}

/** A leak grows with each round; these leave room for what the engine and the last page happen to hold. */
const allowedPerRound = { domNodes: 1, eventListeners: 0.5, objectUrls: 0.5, objects: 8, heapBytes: 2000 }

export function expectNoGrowth(before: Inventory, after: Inventory, rounds: number) {
  for (const [name, allowed] of Object.entries(allowedPerRound)) {
    const measure = name as keyof typeof allowedPerRound
    const growth = (after.memory[measure] - before.memory[measure]) / rounds
    expect.soft(growth, `growth of ${name} in each round`).toBeLessThan(allowed)
  }
}

/** With a running clock, a forgotten timer would run out while the journey waits for the database or a socket. */
async function withClockPaused<Result>(page: Page, work: () => Promise<Result>) {
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + settlingMs)
  const result = await work()
  await page.clock.resume()
  return result
}

async function read(page: Page) {
  // The guard against double taps holds the page that was tapped last, for a moment of real time.
  await page.evaluate(() => Promise.allSettled(document.body.getAnimations().map(({ finished }) => finished)))
  // Lets through the frame that a late answer has asked for.
  await page.clock.runFor(50)
  const { objectUrls, ...started } = await running(page)
  const sensors = await page.evaluate(() => phone.sensorsInUse())
  const { reactions, subscriptions, pageListeners, ...memory } = await heldInMemory(page)
  return {
    alive: { ...started, sensors, reactions, subscriptions, pageListeners },
    memory: { ...memory, objectUrls },
  }
}
