/*
 * Checks which addresses a link leads to, in which order they are tried, and when the visitor gets
 * a toast instead. The fresh phone of each test records what it is asked to open, and `refused`
 * makes chosen addresses fail.
 */
import { beforeEach, expect, test } from 'vitest'
import { S } from '../localization/S'
import { platform } from '../platform/platform'
import { freshApp, type Phone } from '../testing/freshApp'
import { openLink, openMapsApp } from './openLink'
import { toasts } from './ToastMsg'

let phone: Phone
/** The addresses that no app on the phone opens. */
let refused: string[] = []

beforeEach(async () => {
  phone = await freshApp()
  refused = []
  const { open } = platform.links
  // The phone's own `open` runs first, so a refused address is still recorded as asked.
  platform.links.open = async url => (await open(url)) && !refused.includes(url)
})

/**
 * `openLink` returns nothing to await; a timer fires only after the pending promise callbacks have
 * run.
 */
const settled = () => new Promise(resolve => setTimeout(resolve))

test.each([
  ['https://museum.example/a?b=http://c', ['https://museum.example/a?b=http://c']],
  ['mailto:desk@museum.example', ['mailto:desk@museum.example']],
  ['tel://+30 2310 000000', ['tel://+30 2310 000000']],
  ['museum.example/rooms', ['https://museum.example/rooms']],
  ['museum.example:8080/rooms', ['https://museum.example:8080/rooms']],
  ['javascript:alert(1)', []],
  [' intent://scan/#Intent;end', []],
  ['file:///etc/hosts', []],
  ['', []],
])('"%s" opens %j', async (link, opened) => {
  openLink(link, 'Nothing opens it')
  await settled()
  expect(phone.asked).toEqual(opened.map(url => `open ${url}`))
  expect(toasts.current?.text).toBe(opened.length ? undefined : 'Nothing opens it')
})

test('an address without "https://" is tried with "http://" before the visitor hears of a failure', async () => {
  refused = ['https://museum.example', 'http://museum.example']
  openLink('museum.example', 'Nothing opens it')
  await settled()
  expect(phone.asked).toEqual(['open https://museum.example', 'open http://museum.example'])
  expect(toasts.current?.text).toBe('Nothing opens it')
})

test('the visitor is told when no maps app opens', async () => {
  // A rejection, not an answer of false, must lead to the toast as well.
  platform.links.openMap = () => Promise.reject(new Error('No app for geo:'))
  await openMapsApp('Harbour Street 1', 'secondary')
  expect(toasts.current).toMatchObject({ text: S.notLaunch, colour: 'secondary' })
})
