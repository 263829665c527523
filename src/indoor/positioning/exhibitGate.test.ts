/*
 * Checks when the shared gate lets exhibits open by themselves, and what happens to the holds and
 * announcements that keep it shut. The tests share one exported gate, so `freshApp` runs before
 * each of them.
 */
import { autorun } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { freshApp } from '../../testing/freshApp'
import { exhibitGate } from './exhibitGate'

/**
 * Work that never ends, so the hold of an announcement can't go away by the listener finishing.
 */
const never = () => new Promise(() => {})

beforeEach(async () => {
  await freshApp()
})

test('the gate is open while somebody listens and every hold has been given back', () => {
  expect(exhibitGate.isOpen).toBe(false)
  const stop = exhibitGate.listen(never)
  const [first, second] = [exhibitGate.close('dialog'), exhibitGate.close('dialog')]
  first()
  // Holds are told apart by identity, not counted. This second call finds nothing to remove, so
  // the other dialog's hold still stands.
  first()
  expect(exhibitGate.isOpen).toBe(false)
  second()
  expect(exhibitGate.isOpen).toBe(true)
  stop()
  expect(exhibitGate.isOpen).toBe(false)
})

test('a page that fails gives back its own hold, and the pause button keeps its', async () => {
  exhibitGate.listen(never)
  const shown: boolean[] = []
  // `autorun` runs at once and again on each change, so the hold is recorded as it comes and goes.
  const stopShowing = autorun(() => shown.push(exhibitGate.isClosedBy('page')))
  const resume = exhibitGate.close('button')
  await expect(exhibitGate.closeWhile('page', Promise.reject(new Error('gone')))).rejects.toThrow()
  stopShowing()
  expect(shown.slice(-2)).toEqual([true, false])
  expect(exhibitGate.isOpen).toBe(false)
  resume()
  expect(exhibitGate.isOpen).toBe(true)
})

test('announcements are dropped until the listener is done, even if it fails', async () => {
  const reported = vi.spyOn(console, 'error').mockReturnValue()
  const heard: string[] = []
  exhibitGate.listen(([id]) => {
    heard.push(id)
    throw new Error('no such exhibit')
  })
  // The second announcement follows in the same turn, before the first one's `finally` can run,
  // and so meets a closed gate.
  exhibitGate.announce(['1'])
  exhibitGate.announce(['2'])
  await vi.waitFor(() => expect(reported).toHaveBeenCalled())
  exhibitGate.announce(['3'])
  expect(heard).toEqual(['1', '3'])
})

test('a new listener neither waits for the old one nor is stopped by it', () => {
  const stopOld = exhibitGate.listen(never)
  exhibitGate.announce(['1'])
  exhibitGate.listen(never)
  // The old stop function sees that another listener has taken its place and leaves that one
  // alone.
  stopOld()
  expect(exhibitGate.isOpen).toBe(true)
})
