import { makeObservable, observableRef } from 'mobx'
import type { ReactNode } from 'react'
import { platform } from '../platform/platform'
import { inBackground } from '../platform/reportFailure'
import { isArriving } from './page'

/** The `onBack` of an entry that can't be left by the back key. */
export const refuseBack = () => {}

/** Does the work while the back key can't leave the entry. */
export async function refusingBack<Result>(entry: Entry, work: () => Result | Promise<Result>) {
  const { onBack } = entry
  entry.onBack = refuseBack
  try {
    return await work()
  } finally {
    entry.onBack = onBack
  }
}

let lastId = 0

/** One page or dialog on the stack, and the handle by which it is closed or replaced. */
export class Entry<Result = unknown> {
  readonly id = ++lastId
  readonly view: ReactNode
  readonly kind: 'page' | 'dialog'
  /** Ends when this entry has gone, closed or replaced, with the result that it was closed with. */
  readonly closed: Promise<Result | undefined>
  /** What the back key does here in place of closing. */
  onBack?: () => void
  isOpen = true
  readonly #stack: Stack
  #end!: (result: unknown) => void

  constructor(stack: Stack, view: ReactNode, kind: Entry['kind']) {
    this.#stack = stack
    this.view = view
    this.kind = kind
    this.closed = new Promise(resolve => {
      this.#end = resolve as (result: unknown) => void
    })
  }

  /** Takes this entry off the stack, wherever it lies; nothing happens when it has gone already. */
  close(result?: Result) {
    if (!this.isOpen) return
    this.#stack.remove(this)
    this.finish(result)
  }

  /** Puts a new page in the place of this entry. When this one has gone already, nothing opens. */
  replace(view: ReactNode): Entry {
    return this.#stack.exchange(this, view)
  }

  /** Called by the stack once the entry is off it. */
  finish(result?: Result) {
    this.isOpen = false
    this.#end(result)
  }
}

/** The pages and dialogs that are open, the lowest first. */
export class Stack {
  entries: Entry[] = []

  constructor() {
    makeObservable(this, { entries: observableRef })
  }

  get top(): Entry | undefined {
    return this.entries.at(-1)
  }

  /** The page that the visitor sees, behind any dialogs. */
  get topPage(): Entry | undefined {
    return this.entries.findLast(entry => entry.kind === 'page')
  }

  push<Result = unknown>(page: ReactNode): Entry<Result> {
    return this.add(new Entry<Result>(this, page, 'page'))
  }

  pushDialog<Result = unknown>(dialog: ReactNode): Entry<Result> {
    return this.add(new Entry<Result>(this, dialog, 'dialog'))
  }

  /** Closes everything and opens one page. */
  reset(page: ReactNode): Entry {
    const gone = this.entries
    const entry = new Entry(this, page, 'page')
    this.entries = [entry]
    for (const old of gone.toReversed()) old.finish()
    return entry
  }

  /** The system's back key: the top entry answers it. The last page closes the app. */
  back() {
    const { top } = this
    if (!top) return
    if (top.onBack) return top.onBack()
    // A page sets its `onBack` when it is first drawn. Closing it before would skip its question and its clean-up.
    if (isArriving(top.view)) return
    if (this.entries.length > 1) top.close()
    else inBackground('Leaving the app', platform.app.close())
  }

  exchange(old: Entry, view: ReactNode): Entry {
    const entry = new Entry(this, view, 'page')
    if (!old.isOpen) {
      entry.finish()
      return entry
    }
    this.entries = this.entries.map(each => (each === old ? entry : each))
    old.finish()
    return entry
  }

  remove(old: Entry) {
    this.entries = this.entries.filter(each => each !== old)
  }

  private add<Result>(entry: Entry<Result>): Entry<Result> {
    this.entries = [...this.entries, entry]
    return entry
  }
}

/** The one stack of the app. */
export const stack = new Stack()
