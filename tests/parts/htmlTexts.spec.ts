/*
 * Checks, in a real browser page, how HTML is turned into a short plain text and how DOMPurify
 * cleans it under the app's `htmlRules`. Both tests walk a table of input and exact expected
 * output.
 */
import { fileURLToPath } from 'node:url'
import { expect, test } from '@playwright/test'
import type DOMPurify from 'dompurify'
import { htmlRules } from '../../src/shared/texts/htmlRules'
import { removeAllHtmlTags } from '../../src/shared/texts/removeAllHtmlTags'

/**
 * `slice(50)` leaves 100 characters, which is the longest text that stays whole.
 */
const long = 'Ω'.repeat(150)
/**
 * In the last pair 99 letters precede the emoji, and each emoji takes two UTF-16 units. A cut at
 * 100 would split the first one, so it is dropped entirely.
 */
const teasers = [
  [null, ''],
  ['<p>One</p><p>Two</p>', 'OneTwo'],
  ['&lt;i&gt;x&lt;/i&gt;', 'x'],
  ['Fish &amp;amp; ships<!-- draft --><br>', 'Fish & ships'],
  [`<b>${long.slice(50)}</b>`, long.slice(50)],
  [`<b>${long}</b>`, `${long.slice(50)}...`],
  [`${long.slice(51)}🏺🏺`, `${long.slice(51)}...`],
] as const

test('a text to share is the beginning of what the HTML says', async ({ page }) => {
  // Playwright sends the function to the page as source text, so it can't use anything from
  // outside its own body.
  for (const [html, text] of teasers) expect(await page.evaluate(removeAllHtmlTags, html)).toBe(text)
})

const cleaned = [
  ['<p style="text-align: center">A <b>ship</b></p>', '<p style="text-align: center">A <b>ship</b></p>'],
  ['<a href="museum.example/rooms">Rooms</a>', '<a href="museum.example/rooms">Rooms</a>'],
  ['<a href="javascript:alert(1)">Rooms</a>', '<a>Rooms</a>'],
  ['<font color="#000000" size="4">A</font>', '<font size="4">A</font>'],
  ['<img src="x.png" onerror="alert(1)">', '<img src="x.png">'],
  ['<style>* { display: none }</style><p class="MuiBox" id="root">A</p>', '<p>A</p>'],
  ['<form action="https://thief.example">Password <input name="p"></form>', 'Password '],
  ['<map name="m"><area href="https://thief.example"></map>', ''],
  ['<iframe src="https://thief.example"></iframe><script>alert(1)</script>', ''],
] as const

test('HTML from the server keeps its text and loses what could reach the app', async ({ page }) => {
  // The import above is only a type; this script creates the global `DOMPurify`.
  await page.addScriptTag({
    path: fileURLToPath(new URL('../../node_modules/dompurify/dist/purify.min.js', import.meta.url)),
  })
  for (const [html, clean] of cleaned) {
    const sanitised = await page.evaluate(
      ([text, rules]) =>
        (globalThis as unknown as { DOMPurify: typeof DOMPurify }).DOMPurify.sanitize(text, rules),
      [html, htmlRules] as const,
    )
    expect(sanitised).toBe(clean)
  }
})
