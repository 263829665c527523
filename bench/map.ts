import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import { build } from 'vite'
import { startServer } from '../server/main'
import { testContent } from '../server/testContent'
import type { PartsPage } from '../tests/support/partsPage'
import { ratio } from './ratio'

declare const parts: PartsPage

/** The slow frames (95th percentile) of panning a tile map with a thousand exhibits, against the same map with none. */
export async function map() {
  const outDir = await mkdtemp(join(tmpdir(), 'quenvalde-'))
  await build({ mode: 'test', logLevel: 'error', build: { outDir, emptyOutDir: true } })
  const server = await startServer({ port: 0, staticFolder: outDir, content: testContent })
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || undefined,
    // Without a graphics card Chromium would imitate one, whose cost would hide the map's.
    args: ['--disable-gpu'],
  })
  try {
    const page = await browser.newPage({ baseURL: server.url, viewport: { width: 390, height: 844 } })
    // As slow as a phone. At full speed most frames only wait for the screen, which hides what they cost.
    const devTools = await page.context().newCDPSession(page)
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 })
    return await ratio(5, async () => ({ time: await slowFrame(page, 1000), bare: await slowFrame(page, 0) }))
  } finally {
    await browser.close()
    await server.close()
    await rm(outDir, { recursive: true })
  }
}

async function slowFrame(page: Page, exhibits: number) {
  await page.goto('/tests/support/parts.html')
  await page.getByRole('heading', { name: 'Home' }).waitFor()
  await page.evaluate(count => parts.openMap(count), exhibits)
  await page.locator('canvas').first().waitFor()
  const frames = await page.locator('.ol-viewport').evaluate(dragInAnArc)
  const visitor = await page.getByRole('button', { name: 'Your position' }).boundingBox()
  if (!visitor || visitor.y < 844) throw new Error('The map has not followed the finger')
  return frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.95)]
}

/** Runs in the page: moves a finger 12 pixels a frame, and answers the milliseconds from each frame to the next. */
async function dragInAnArc(surface: Element) {
  const radius = 500
  const frames: number[] = []
  let last = performance.now()
  for (let step = 0; step <= 160; step++) {
    const angle = (step * 12) / radius
    surface.dispatchEvent(
      new PointerEvent(step === 0 ? 'pointerdown' : 'pointermove', {
        bubbles: true,
        isPrimary: true,
        pointerType: 'touch',
        clientX: 195 + radius * Math.sin(angle),
        clientY: 422 + radius * (1 - Math.cos(angle)),
      }),
    )
    await new Promise(requestAnimationFrame)
    const now = performance.now()
    frames.push(now - last)
    last = now
  }
  return frames
}
