/*
 * Runs an address lookup against a geocoder that answers, rejects or stays silent, and expects the
 * address or null in the end.
 */
import { expect, test } from 'vitest'
import { platform } from '../platform/platform'
import { freshApp } from '../testing/freshApp'
import { testClock } from '../testing/testClock'
import { findAddress } from './findAddress'

test.each([
  ['answers', async () => 'Odos Skinis 22', 'Odos Skinis 22'],
  ['rejects', () => Promise.reject(new Error('Cannot get an address')), null],
  ['never answers', () => new Promise<never>(() => {}), null],
])('a lookup ends when the geocoder %s', async (_, addressAt, address) => {
  await freshApp()
  testClock.start()
  platform.geocoder.addressAt = addressAt
  // For the silent geocoder, only the lookup's own limit of 5000 ms ends the wait.
  expect(await testClock.untilEnded(findAddress({ latitude: 38, longitude: 23 }))).toBe(address)
})
