import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { type Page, test } from '@playwright/test'
import type Axe from 'axe-core'

declare const axe: typeof Axe

const topEntry = '[data-kind]:not([inert])'

const axeScript = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8')

/**
 * Has axe-core check the page or dialog in front before each action and assertion of a journey. Most journeys cross
 * the same few pages, so a check runs only where a title or a style shows that has not passed in this run.
 * Answers the function that checks the last page and gives the serious findings.
 */
export async function watchAccessibility(page: Page) {
  const findings = new Set<string>()
  const failed = new Set<string>()

  async function check() {
    const marks = await page.evaluate(marksOf, topEntry)
    const passed = readPassed()
    if (marks.every(mark => passed.has(mark) || failed.has(mark))) return
    const found = await runAxe(page)
    // A page that changed during the check was seen half drawn. It is checked again before the next step.
    if (marks.join() !== (await page.evaluate(marksOf, topEntry)).join()) return
    if (found.length === 0) return notePassed(marks.filter(mark => !passed.has(mark)))
    for (const mark of marks) failed.add(mark)
    for (const finding of found) findings.add(finding)
  }
  const checkUnlessGone = () =>
    check().catch((failure: Error) => {
      // Journeys reload and close their pages, also during a check. Playwright has no types for these failures.
      if (!/context|closed|navigat|crashed|detached/i.test(failure.message)) throw failure
    })

  let running: Promise<void> | undefined
  async function beforeEachStep() {
    running ??= checkUnlessGone().finally(() => {
      running = undefined
    })
    // A toast may be gone before a slow check ends, so the journey goes on beside the check when one shows.
    const ended = running.then(() => true)
    while (!(await Promise.race([ended, setTimeout(200, false)]))) {
      if (
        await page
          .locator('#root > [role="status"] > *')
          .count()
          .catch(() => 0)
      )
        return
    }
  }

  await page.addLocatorHandler(page.locator(topEntry), beforeEachStep, { noWaitAfter: true })
  return async () => {
    await running
    await checkUnlessGone()
    return [...findings]
  }
}

/** What tells an entry's look from others: its title, and its styles' class names, which differ between themes. */
function marksOf(selector: string) {
  const entry = document.querySelector(selector)
  if (!entry) return []
  const title = entry.querySelector('h1, [role="dialog"] h2')?.textContent
  const styled = entry.querySelectorAll('[class*="css-"]:not(.MuiTouchRipple-root, .MuiTouchRipple-root *)')
  const styles = [...styled].flatMap(({ classList }) =>
    [...classList].filter(name => name.startsWith('css-')),
  )
  return [JSON.stringify(title ?? ''), ...new Set(styles)]
}

/** The workers share what has passed through a file in the output folder, which Playwright empties for each run. */
const passedFile = () => join(test.info().project.outputDir, 'accessible.txt')

const readPassed = () =>
  new Set(existsSync(passedFile()) ? readFileSync(passedFile(), 'utf8').split('\n') : [])

function notePassed(marks: readonly string[]) {
  mkdirSync(test.info().project.outputDir, { recursive: true })
  appendFileSync(passedFile(), `${marks.join('\n')}\n`)
}

/**
 * axe-core waits with `setTimeout`, which a journey may have stopped, so it gets one of its own. An isolated world
 * would need a second DevTools session, and that makes `navigator.onLine` true in a page that was set offline.
 */
const loadAxe = `(setTimeout => {
  ${axeScript}
})((task, delay) => void scheduler.postTask(task, { delay }))`

async function runAxe(page: Page) {
  if (await page.evaluate(() => !('axe' in globalThis))) await page.evaluate(loadAxe)
  return page.evaluate(seriousFindings, topEntry)
}

async function seriousFindings(selector: string) {
  // A text that is fading in has too little contrast.
  const entering = document.getAnimations().filter(({ effect }) => {
    const isEndless = effect?.getComputedTiming().endTime === Infinity
    return !isEndless && (effect as KeyframeEffect).getKeyframes().some(frame => 'opacity' in frame)
  })
  await Promise.allSettled(entering.map(animation => animation.finished))

  const entry = document.querySelector(selector)
  if (!entry) return []
  const { violations } = await axe.run(entry, { resultTypes: ['violations'], preload: false })
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html, failureSummary }) => `${id}: ${html}\n${failureSummary}`))
}
