import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, chromium, type Page } from '@playwright/test'
import { build } from 'vite'
import { startServer } from '../server/main'
import { testContent } from '../server/testContent'
import type { PartsPage } from '../tests/support/partsPage'
import type { Measure } from './ratio'

declare const parts: PartsPage

/** `tts` is the processor time of the event's thread so far, in microseconds. */
interface Trace {
  traceEvents: { name: string; tts: number }[]
}

const rounds = 8

/** The slow frames (95th percentile) of panning a tile map with a thousand exhibits, against the same map with none. */
export async function map(): Promise<Measure> {
  const outDir = await mkdtemp(join(tmpdir(), 'quenvalde-'))
  await build({ mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true } })
  const server = await startServer({ port: 0, staticFolder: outDir, content: testContent })
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || undefined,
    // Without a graphics card Chromium would imitate one, whose cost would hide the map's.
    args: ['--disable-gpu'],
  })
  try {
    const fullMap = await openMap(browser, server.url, 1000)
    const emptyMap = await openMap(browser, server.url, 0)
    const full: number[][] = []
    const empty: number[][] = []
    for (let round = 0; round < rounds; round++) {
      full.push(await frameTimes(browser, fullMap))
      empty.push(await frameTimes(browser, emptyMap))
    }
    const [time, bare] = [slowFrame(full), slowFrame(empty)]
    return { ratio: time / bare, time, bare }
  } finally {
    await browser.close()
    await server.close()
    await rm(outDir, { recursive: true })
  }
}

/**
 * The slowest frames of a single drag are those that other load on the computer has hit. All drags are alike, and load
 * only adds time, so each frame counts with its best time. That leaves the frames that are slow in every drag.
 */
function slowFrame(drags: number[][]) {
  const frames = drags[0].map((_, frame) => Math.min(...drags.map(times => times[frame])))
  return frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.95)]
}

/** Tiles arrive in other frames each time, so a first drag that doesn't count loads them. */
async function openMap(browser: Browser, baseURL: string, exhibits: number) {
  const page = await browser.newPage({ baseURL, viewport: { width: 390, height: 844 } })
  await page.goto('/tests/support/parts.html')
  await page.getByRole('heading', { name: 'Home' }).waitFor()
  await page.evaluate(count => parts.openMap(count), exhibits)
  await page.locator('canvas').first().waitFor()
  const surface = page.locator('.ol-viewport')
  await surface.dispatchEvent('pointerdown', {
    isPrimary: true,
    pointerType: 'touch',
    clientX: 195,
    clientY: 422,
  })
  await surface.evaluate(dragInAnArc, 'out')
  const visitor = await page.getByRole('button', { name: 'Your position' }).boundingBox()
  if (!visitor || visitor.y < 844) throw new Error('The map has not followed the finger')
  return page
}

/**
 * The milliseconds of processor time that the page's thread spends on each frame of a drag. The time between frames
 * would also hold the waiting for the screen, and for a free core.
 */
async function frameTimes(browser: Browser, page: Page) {
  await browser.startTracing(page, { categories: ['blink.user_timing'] })
  for (const way of ['back', 'out']) await page.locator('.ol-viewport').evaluate(dragInAnArc, way)
  const trace: Trace = JSON.parse(String(await browser.stopTracing()))
  const marks = trace.traceEvents.filter(({ name }) => name === 'frame').map(({ tts }) => tts / 1000)
  return marks.slice(1).map((mark, frame) => mark - marks[frame])
}

/** Runs in the page: moves the finger that is on the map 12 pixels a frame, and marks each frame in the trace. */
async function dragInAnArc(surface: Element, way: string) {
  const [radius, steps] = [500, 160]
  for (let step = 1; step <= steps; step++) {
    const angle = ((way === 'out' ? step : steps - step) * 12) / radius
    surface.dispatchEvent(
      new PointerEvent('pointermove', {
        bubbles: true,
        isPrimary: true,
        pointerType: 'touch',
        clientX: 195 + radius * Math.sin(angle),
        clientY: 422 + radius * (1 - Math.cos(angle)),
      }),
    )
    await new Promise(requestAnimationFrame)
    performance.mark('frame')
  }
}
