import { makeAutoObservable } from 'mobx'

export type OverlayContent =
  | { kind: 'loading'; text?: string }
  /** `value` runs from 0 to 1. */
  | { kind: 'progress'; value: number; text: string }
  | { kind: 'success' | 'error'; text: string }

const messageDurationMs = 2000

/**
 * The box that covers any screen while the visitor has to wait. It takes all touches until it is
 * dismissed; a success or an error leaves by itself.
 */
class LoadingOverlay {
  content: OverlayContent | null = null
  private timer?: ReturnType<typeof setTimeout>

  constructor() {
    makeAutoObservable<this, 'timer'>(this, { timer: false })
  }

  show(text?: string) {
    this.change({ kind: 'loading', text })
  }

  progress(value: number, text: string) {
    this.change({ kind: 'progress', value, text })
  }

  success(text: string) {
    this.change({ kind: 'success', text })
  }

  error(text: string) {
    this.change({ kind: 'error', text })
  }

  dismiss() {
    this.change(null)
  }

  private change(content: OverlayContent | null) {
    clearTimeout(this.timer)
    this.content = content
    if (content?.kind === 'success' || content?.kind === 'error') {
      this.timer = setTimeout(() => this.dismiss(), messageDurationMs)
    }
  }
}

export const loadingOverlay = new LoadingOverlay()
