/*
 * Checks that stored values change in memory at once and reach the device in the order of the
 * calls. Each test starts an app with given stored texts, makes the device slow or failing where
 * needed, and compares what the app reads with what is stored. Loading the values again plays the
 * part of a restart.
 */
import { autorun } from 'mobx'
import { expect, test } from 'vitest'
import { platform } from '../platform/platform'
import { freshApp } from '../testing/freshApp'
import { options } from './options'
import { clearSelection, selection } from './selection'
import { deleteAllFromStorage, session } from './session'
import { loadStoredValues } from './storedValues'

const refuse = () => Promise.reject(new Error('The device is full'))

test('a change shows at once, and the last of several is the one that a restart finds', async () => {
  await freshApp()
  const { encryptedStore } = platform
  const write = encryptedStore.write
  // The first write takes longest, as a busy device would have it.
  const turns = [9, 5, 1]
  // The first write waits nine turns, the second five and the third one. Unqueued, they would land
  // in reverse, and the restart would find '1'.
  encryptedStore.write = async (key, value) => {
    for (let turn = turns.shift() ?? 0; turn > 0; turn -= 1) await Promise.resolve()
    await write(key, value)
  }
  const seen: (string | null)[] = []
  // Runs once immediately, which records the null, and then on each change. It is stopped before
  // any write is awaited, so all three values must have shown synchronously.
  const stop = autorun(() => seen.push(selection.museum))
  const before = selection.snapshot()
  const writes = ['1', '2', '3'].map(museum => selection.set({ museum }))
  stop()
  expect(seen).toEqual([null, '1', '2', '3'])
  expect(before.museum).toBeNull()
  await Promise.all(writes)
  await loadStoredValues()
  expect(selection.museum).toBe('3')
})

// Writing a text that the device already holds is skipped. Deleting must therefore also forget
// what was confirmed, or the second 'en' would never be written.
test('a restart finds a value that was taken back and then chosen again', async () => {
  await freshApp({ language: 'en' })
  for (const language of [null, 'en']) await selection.set({ language })
  await loadStoredValues()
  expect(selection.language).toBe('en')
})

test('a failed write is told to its caller, and leaves the stored value', async () => {
  await freshApp({ tour: '7' })
  platform.encryptedStore.write = refuse
  await expect(selection.set({ tour: '8' })).rejects.toThrow('full')
  // The memory copy showed '8' for a moment, and went back to the last confirmed text when the
  // write failed.
  expect(selection.tour).toBe('7')
})

// Unlike a failed write, a failed deletion doesn't bring the value back into memory.
test('the session is over also when the device fails to delete its token', async () => {
  await freshApp({ token: 'a' })
  platform.encryptedStore.delete = refuse
  await expect(deleteAllFromStorage()).rejects.toThrow('full')
  expect(session.token).toBeNull()
})

test('none reads as null in every spelling, and is written in the spelling of its key', async () => {
  const phone = await freshApp({
    museum: '',
    linkedMuseumId: '4',
    staticAgecategoryid: 'null',
    language: 'en',
  })
  // The three are stored as an empty text, not at all, and as "null".
  expect([selection.museum, selection.tour, options.ageCategory]).toEqual([null, null, null])
  await clearSelection()
  await selection.set({ language: null })
  expect(Object.fromEntries(phone.store)).toMatchObject({ tour: '', linkedMuseumId: 'null' })
  expect(phone.store.has('language')).toBe(false)
})

test.each([
  [undefined, 1],
  ['', 1],
  ['large', 1],
  [' 1.5 ', 1.5],
])('a stored text size of %j scales by %d', async (textSize, factor) => {
  await freshApp(textSize === undefined ? {} : { textSize })
  expect(options.textSize).toBe(factor)
})
