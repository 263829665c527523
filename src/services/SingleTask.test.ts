/*
 * Checks that a running `SingleTask` turns other work away without calling it, and that rejected
 * work still ends the run, so later work gives its result.
 */
import { expect, test, vi } from 'vitest'
import { SingleTask } from './SingleTask'

test('work that comes meanwhile is left undone, and a failure frees the task', async () => {
  const task = new SingleTask()
  const second = vi.fn()
  const first = task.run('The first', () => Promise.reject(new Error('no room')))
  expect(task.isRunning).toBe(true)
  await Promise.all([first, task.run('The second', second)])
  expect(second).not.toHaveBeenCalled()
  expect(await task.run('The third', () => 3)).toBe(3)
})
