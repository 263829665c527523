import { beforeEach, expect, test } from 'vitest'
import { memoryPlatform } from '../platform/memory'
import { installPlatform, platform } from '../platform/platform'
import { readTextSize } from '../services/storedValues'
import { restartSecureStorage, secureStorage } from './secureStorage'

beforeEach(() => {
  installPlatform(memoryPlatform().platform)
  restartSecureStorage()
})

test('a read sees every write that was started before it, and the last write stays', async () => {
  const { encryptedStore } = platform
  const write = encryptedStore.write
  // The first write takes longest, as a busy device would have it.
  const turns = [3, 2, 1]
  encryptedStore.write = async (key, value) => {
    for (let turn = turns.shift() ?? 0; turn > 0; turn -= 1) await Promise.resolve()
    await write(key, value)
  }
  const { storage } = secureStorage
  const writes = ['1', '2', '3'].map(value => storage.write('museum', value))
  expect(await storage.read('museum')).toBe('3')
  await Promise.all(writes)
  restartSecureStorage()
  expect(await secureStorage.storage.read('museum')).toBe('3')
  await secureStorage.storage.delete('museum')
  expect(await secureStorage.storage.read('museum')).toBeNull()
})

test('a failed write is told to its caller, and leaves the stored value', async () => {
  const { storage } = secureStorage
  await storage.write('tour', '7')
  platform.encryptedStore.write = async () => {
    throw new Error('The device is full')
  }
  await expect(storage.write('tour', '8')).rejects.toThrow('full')
  expect(await storage.read('tour')).toBe('7')
})

test.each([
  [null, 1],
  ['', 1],
  ['large', 1],
  [' 1.5 ', 1.5],
])('a stored text size of %j scales by %d', async (stored, factor) => {
  if (stored !== null) await secureStorage.storage.write('textSize', stored)
  expect(await readTextSize()).toBe(factor)
})
