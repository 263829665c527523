import { setTimeout } from 'node:timers/promises'

/** A failure or delay that the server gives to matching requests. */
export interface Fault {
  /** The path after "/api/"; "*" stands for any characters: "museum/getAll", "images/*". */
  path: string
  /** How many requests it applies to; without it, all until the reset. */
  times?: number
  /** Delays the answer. Without `status`, `body` or `drop`, the normal answer follows. */
  waitMs?: number
  /** The status to answer; 200 when only a body is given. */
  status?: number
  body?: string
  /** Closes the connection without an answer. */
  drop?: boolean
}

export class Faults {
  #faults: Fault[] = []

  /** Faults of the same path take their turns in the order in which they were added. */
  add(fault: Fault) {
    this.#faults.push({ ...fault })
  }

  /**
   * Applies the first fault that matches a request: answers its response, "drop", or undefined for the normal answer.
   */
  async meet(path: string): Promise<Response | 'drop' | undefined> {
    const fault = this.#faults.find(fault => fault.times !== 0 && matches(path, fault.path))
    if (!fault) return
    if (fault.times) fault.times--
    // A request that stalls doesn't keep the process alive.
    if (fault.waitMs) await setTimeout(fault.waitMs, undefined, { ref: false })
    if (fault.drop) return 'drop'
    if (fault.status === undefined && fault.body === undefined) return
    return new Response(fault.body ?? null, { status: fault.status ?? 200 })
  }
}

function matches(path: string, pattern: string) {
  const parts = pattern.split('*').map(part => part.replace(/[\\^$.+?()[\]{}|]/g, '\\$&'))
  return new RegExp(`^${parts.join('.*')}$`).test(path)
}
