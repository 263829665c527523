/*
 * Checks how a stack of pages and dialogs changes when entries are closed, replaced or reset and
 * when the back key is pressed. Each test begins with a new stack that holds only 'home', on a
 * platform in memory whose phone records what the app asks of it. Most views are plain strings, so
 * one comparison shows what is open and in which order.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { memoryPlatform } from '../platform/memory'
import { installPlatform } from '../platform/platform'
import { page } from './page'
import { Stack } from './stack'

let stack: Stack
let phone: ReturnType<typeof memoryPlatform>['phone']
const views = () => stack.entries.map(entry => entry.view)

beforeEach(() => {
  const memory = memoryPlatform()
  installPlatform(memory.platform)
  phone = memory.phone
  stack = new Stack()
  stack.reset('home')
})

test('a dialog answers with its result, or with nothing when the visitor left it', async () => {
  const answered = stack.pushDialog<string>('question')
  answered.close('yes')
  const left = stack.pushDialog<string>('question')
  stack.back()
  expect([await answered.closed, await left.closed]).toEqual(['yes', undefined])
})

test('an operation that closes its own dialog late leaves the pages of the visitor alone', async () => {
  const dialog = stack.pushDialog('waiting')
  stack.back()
  stack.push('exhibit')
  // The back key has already closed this entry, so the late call finds `isOpen` false and
  // 'exhibit' stays.
  dialog.close()
  expect(views()).toEqual(['home', 'exhibit'])
  expect(dialog.replace('result').isOpen).toBe(false)
  expect(views()).toEqual(['home', 'exhibit'])
})

test('replacing keeps what lies above and below, and ends the old page', async () => {
  const museum = stack.push('museum')
  stack.pushDialog('question')
  const list = museum.replace('list')
  // Resolves only because replacing finishes the old entry; otherwise the test would hang here.
  await museum.closed
  expect(views()).toEqual(['home', 'list', 'question'])
  list.close()
  expect(views()).toEqual(['home', 'question'])
})

test('clearing all ends every page', async () => {
  const open = [stack.push('museum'), stack.pushDialog('question')]
  stack.reset('login')
  await Promise.all(open.map(entry => entry.closed))
  expect(views()).toEqual(['login'])
})

test('back asks the top entry, and leaves the app on the last page', () => {
  const asked: string[] = []
  const museum = stack.push('museum')
  museum.onBack = () => {
    asked.push('museum')
  }
  stack.back()
  expect(views()).toEqual(['home', 'museum'])
  museum.close()
  stack.back()
  expect(asked).toEqual(['museum'])
  expect(phone.asked).toEqual(['close'])
  expect(views()).toEqual(['home'])
})

test("back waits for a page's code, which may have a question to ask, unless the code can't be had", async () => {
  vi.useFakeTimers()
  const museum = page(() => new Promise<never>((_, reject) => setTimeout(reject, 1000, new Error('offline'))))
  const entry = stack.push(museum())
  // Nothing draws the page here, so the test starts the load itself. Without it the view would not
  // count as arriving, and the first back would close it.
  void museum.load()
  stack.back()
  expect(entry.isOpen).toBe(true)
  // The load fails at 1000 ms and the view stops arriving, so the next back closes the page during
  // the pause before the second try.
  await vi.advanceTimersByTimeAsync(1000)
  stack.back()
  expect(views()).toEqual(['home'])
})
