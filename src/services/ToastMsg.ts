import { makeAutoObservable } from 'mobx'
import { platform } from '../platform/platform'
import { inBackground } from '../platform/reportFailure'

export interface Toast {
  id: number
  text: string
  place: 'bottom' | 'centre'
  colour: ToastColour
}
export type ToastColour = 'primary' | 'secondary'

const androidDurationMs = 3500
const iosDurationMs = { bottom: 1000, centre: 3000 }

/** The short message over any screen. A new one takes the place of the one that is shown. */
class Toasts {
  current: Toast | null = null
  #lastId = 0

  constructor() {
    makeAutoObservable(this)
  }

  show(text: string, place: Toast['place'], colour: ToastColour) {
    this.#lastId += 1
    const id = this.#lastId
    this.current = { id, text, place, colour }
    inBackground('Showing a message', this.hideLater(id, place))
  }

  hide() {
    this.current = null
  }

  private async hideLater(id: number, place: Toast['place']) {
    const { system } = await platform.device.profile()
    const duration = system === 'iOS' ? iosDurationMs[place] : androidDurationMs
    setTimeout(() => {
      if (this.current?.id === id) this.hide()
    }, duration)
  }
}

export const toasts = new Toasts()

export const ToastMsg = {
  /** At the bottom of the screen. */
  show: (text: string, colour: ToastColour = 'primary') => toasts.show(text, 'bottom', colour),
  /** At the centre of the screen. */
  showMsg: (text: string, colour: ToastColour = 'primary') => toasts.show(text, 'centre', colour),
  cancel: () => toasts.hide(),
}
