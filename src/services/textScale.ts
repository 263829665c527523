import { makeAutoObservable } from 'mobx'
import { readTextSize } from './storedValues'

/** The visitor's text size, at hand for what is drawn. Whoever stores another one reads it again here. */
class TextScale {
  value = 1

  constructor() {
    makeAutoObservable(this)
  }

  async read() {
    this.value = await readTextSize()
  }
}

export const textScale = new TextScale()
