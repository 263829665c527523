import { makeAutoObservable } from 'mobx'
import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import { type NfcNews, platform } from '../../../platform/platform'
import { textOfRecord } from '../../../platform/textRecord'
import { SingleTask } from '../../../services/SingleTask'
import { showNotice } from '../../../shared/dialogs/showNotice'
import type { CodeSourceProps } from './exhibitCode'

export class NfcState {
  readonly search = new SingleTask()
  /** An error of the reader, or on iOS an unknown tag: no other is read until the page is opened again. */
  hasFailed = false
  /** iOS reads under a sheet of its own, which would hide what the app answers. */
  #readsOneTag = false
  #stopReading = () => {}
  readonly #entry: Entry
  readonly #props: CodeSourceProps

  constructor(entry: Entry, props: CodeSourceProps) {
    this.#entry = entry
    this.#props = props
    makeAutoObservable(this)
  }

  async initState() {
    this.#readsOneTag = (await platform.device.profile()).system === 'iOS'
    if (this.#entry.isOpen) this.#stopReading = platform.nfc.subscribe(news => this.onNews(news))
  }

  dispose() {
    this.#stopReading()
  }

  private onNews(news: NfcNews) {
    if (!this.#entry.isOpen) return
    if (news === 'failed') {
      this.hasFailed = true
      this.#stopReading()
      showNotice(
        () => S.errorOccured,
        () => S.tryAgain,
      )
      return
    }
    const text = textOfRecord(news)
    if (text === null || this.search.isRunning || stack.top !== this.#entry) return
    if (this.#readsOneTag) this.#stopReading()
    void this.lookUp(text)
  }

  private async lookUp(text: string) {
    await this.search.run('Looking up a tag', () => this.#props.lookUp(text, this.#entry))
    if (this.#readsOneTag) this.hasFailed = true
  }
}
