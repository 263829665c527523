import { vi } from 'vitest'
import { database } from '../local_database/database'
import { platform } from '../platform/platform'

interface KillTrial {
  /** Makes a fresh app with what the work needs. */
  arrange: () => Promise<unknown>
  work: () => Promise<unknown>
  /** Looks at what the kill has left, on a device that works again. */
  check: (step: number) => Promise<unknown>
}

/**
 * Kills the work before its first transaction or file deletion, then in a new run before its second, and so on until
 * it ends by itself. From the kill on, nothing reaches the device.
 */
export async function killAtEachStep({ arrange, work, check }: KillTrial) {
  for (let step = 0; ; step++) {
    await arrange()
    const wasKilled = await killAt(step, work)
    if (!wasKilled && step === 0) throw new Error('The work has changed nothing')
    await check(step)
    if (!wasKilled) return
  }
}

async function killAt(step: number, work: () => Promise<unknown>): Promise<boolean> {
  let taken = 0
  const untilKilled =
    <Argument, Result>(change: (argument: Argument) => Promise<Result>) =>
    (argument: Argument) =>
      taken++ < step ? change(argument) : Promise.reject(new Error('Killed'))

  const connection = await database()
  const { files } = platform
  const write = untilKilled(connection.write.bind(connection))
  const deleteFile = untilKilled(files.delete.bind(files))
  const spies = [
    vi.spyOn(connection, 'write').mockImplementation(write),
    vi.spyOn(files, 'delete').mockImplementation(deleteFile),
    vi.spyOn(console, 'error').mockReturnValue(),
  ]
  try {
    await work()
  } catch (failure) {
    if (taken <= step) throw failure
  } finally {
    for (const spy of spies) spy.mockRestore()
  }
  return taken > step
}
