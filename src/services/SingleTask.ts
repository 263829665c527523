import { makeAutoObservable } from 'mobx'
import { tryOrTell } from './tryOrTell'

/** Something that must not run twice at a time, such as the work of a button. */
export class SingleTask {
  isRunning = false

  constructor() {
    makeAutoObservable(this)
  }

  /** Does the work as `tryOrTell` does. While earlier work still runs, it does nothing and answers undefined. */
  async run<Result>(...[what, work, message]: Parameters<typeof tryOrTell<Result>>) {
    if (this.isRunning) return
    this.isRunning = true
    const result = await tryOrTell(what, work, message)
    this.isRunning = false
    return result
  }
}
