/*
 * Makes sure that the build for the phone apps carries none of the test build's extras, by looking
 * at the folders and scripts of both.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { expect, test } from '@playwright/test'
import { testBuild } from '../support/app'
import { phoneBuild } from '../support/phone/Bridge'

function testPartsIn(build: string) {
  const files = readdirSync(build, { recursive: true }).map(String)
  const scripts = files
    .filter(file => file.endsWith('.js'))
    .map(file => readFileSync(join(build, file), 'utf8'))
  return {
    desk: files.includes('desk'),
    testPages: files.includes('tests'),
    standInPhone: scripts.some(script => script.includes('placeBeacons')),
  }
}

test('the build that goes into the phone apps holds nothing of the test build', () => {
  // The test build must show all three marks. Otherwise a renamed folder or method would let the
  // second check pass without finding anything.
  expect(testPartsIn(testBuild)).toEqual({ desk: true, testPages: true, standInPhone: true })
  expect(testPartsIn(phoneBuild)).toEqual({ desk: false, testPages: false, standInPhone: false })
})
