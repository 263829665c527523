/*
 * Keeps the checkbox of the guide and leads on to the countdown.
 */
import { makeAutoObservable } from 'mobx'
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { options } from '../../storage/options'
import { pages } from '../pages'
import type { CountdownTimerProps } from './CountdownTimerState'

export interface BeforeTourGuideProps extends CountdownTimerProps {
  /** The drawer's guide is for looking again: it starts no walk and stores nothing. */
  openedFrom: 'museum' | 'citytour' | 'drawer'
}

export class BeforeTourGuideState {
  dontShowAgain = false
  readonly #entry: Entry
  readonly #props: BeforeTourGuideProps

  constructor(entry: Entry, props: BeforeTourGuideProps) {
    this.#entry = entry
    this.#props = props
    makeAutoObservable(this)
  }

  toggleDontShowAgain() {
    this.dontShowAgain = !this.dontShowAgain
  }

  goOnToCountdown() {
    const { isTour, name } = this.#props
    // The stored option is the opposite of the checkbox: ticked stores false. It is written in the
    // background, so the walk doesn't wait for it.
    inBackground('Noting whether to show the guide', options.set({ showsTourGuide: !this.dontShowAgain }))
    // Replaces the guide, so that it doesn't lie below the countdown.
    this.#entry.replace(pages['/timer']({ isTour, name }))
  }
}
