import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Page } from '@playwright/test'
import sharp from 'sharp'
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer'
import type { SteerablePhone } from '../../src/platform/browser/steerablePhone'
import { answer, press } from './page'

declare const phone: SteerablePhone

export const amphoraCode = 'https://quenvalde.example/exhibit/100301'
export const jugCode = 'https://quenvalde.example/exhibit/100303'

/** Opens the round menu of the ways to give a code. */
export const openRing = (page: Page) => press(page, 'Find an exhibit by its code')

/** Fills in the keyboard's dialog and sends it. */
export async function typeCode(page: Page, code: string) {
  await page.getByRole('textbox', { name: 'Exhibit ID' }).fill(code)
  await answer(page, 'Submit')
}

/** Opens the NFC page from the ring, and touches a tag once the phone reads. */
export async function touchTag(page: Page, code: string) {
  await page.evaluate(() => phone.switchNfc(true))
  await press(page, 'Nfc')
  await page.waitForFunction(() => phone.status().isReadingTags)
  await page.evaluate(text => phone.touchTag(text), code)
}

/** A photo of two QR codes on a wall, held askew: one in its middle, and above it another, which is found first. */
export async function photoOfCodes(middle: string, above: string) {
  const wasm = readFileSync(createRequire(import.meta.url).resolve('zxing-wasm/writer/zxing_writer.wasm'))
  prepareZXingModule({ overrides: { wasmBinary: Uint8Array.from(wasm).buffer } })
  const codeOf = async (text: string) => {
    const { svg } = await writeBarcode(text, { format: 'QRCode', scale: 3 })
    return sharp(Buffer.from(svg)).rotate(12, { background: 'tan' }).png().toBuffer()
  }
  return sharp({ create: { width: 640, height: 480, channels: 3, background: 'tan' } })
    .composite([{ input: await codeOf(middle) }, { input: await codeOf(above), gravity: 'north' }])
    .jpeg()
    .toBuffer()
}
