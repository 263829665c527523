/*
 * Checks the prefix helpers for a deployment without a scan prefix.
 */
import { expect, test, vi } from 'vitest'
import { hasScanPrefix, withoutScanPrefix } from './exhibitCode'

// Vitest hoists this above the imports, so exhibitCode loads with the replaced prefix.
vi.mock('../../../deployment', async original => ({ ...(await original<object>()), scanPrefix: '' }))

test('an empty scan prefix matches no code, and takes nothing from one', () => {
  expect([hasScanPrefix('100111'), withoutScanPrefix('100111')]).toEqual([false, '100111'])
})
