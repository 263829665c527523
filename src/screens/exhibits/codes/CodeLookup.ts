import { makeAutoObservable, observableRef } from 'mobx'
import type { Place } from '../../../geometry/position'
import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import { reportFailure } from '../../../platform/reportFailure'
import { pauseAudio } from '../../../services/audio'
import { ToastMsg, toasts } from '../../../services/ToastMsg'
import { showNotice } from '../../../shared/dialogs/showNotice'
import { onlineVariant, scannedVariant } from '../page/exhibitVariants'
import { type LoadedExhibit, loadExhibit } from '../page/loadExhibit'
import { loadOnlineExhibit } from '../page/loadOnlineExhibit'
import { showExhibit } from '../page/openExhibit'
import type { CodeHost, CodeMode } from './codeHosts'
import { type ExhibitCode, hasScanPrefix } from './exhibitCode'
import { findInMuseum } from './findInMuseum'
import { findOnServer } from './findOnServer'

export interface CodeHostProps {
  host: CodeHost
  /** Of a page that shows an exhibit: sends its "Close exhibit". */
  closeExhibit?: () => Promise<void>
  /** Where the visitor is, for the map of an exhibit from the server: no positioning runs outside a visit. */
  userPos?: () => Place | null | undefined
}

/** The exhibit, or how to tell the visitor that there is none. */
type Finding = { exhibit: LoadedExhibit } | { tellMiss: () => void }

/** Leads from a code to its exhibit, for one host. Nothing is sent, stored or closed before the exhibit is read whole. */
export class CodeLookup {
  /** Where the visitor waits for the lookup that runs. */
  private waitingOn: Entry | null = null
  readonly #hostEntry: Entry
  readonly #props: CodeHostProps

  constructor(hostEntry: Entry, props: CodeHostProps) {
    this.#hostEntry = hostEntry
    this.#props = props
    makeAutoObservable<this, 'waitingOn'>(this, { waitingOn: observableRef })
  }

  /** The lookup of a dismissed dialog doesn't count: it can open nothing, and must not hold up the next one. */
  get isBusy() {
    return this.waitingOn !== null && stack.entries.includes(this.waitingOn)
  }

  /**
   * `from` is the entry on which the visitor waits: the dialog, the NFC page, or after a scan the host. When that is no
   * longer the top one, the outcome is dropped. Never rejects.
   */
  async run(code: ExhibitCode, mode: CodeMode, from: Entry) {
    if (this.isBusy) return
    this.waitingOn = from
    const finding = await (mode === 'museum' ? this.processScanResult(code) : this.findExhibit(code))
    if (stack.top === from) {
      if ('exhibit' in finding) await this.open(finding.exhibit, code, mode, from)
      else finding.tellMiss()
    }
    if (this.waitingOn === from) this.waitingOn = null
  }

  private async processScanResult(code: ExhibitCode): Promise<Finding> {
    try {
      const id = await findInMuseum(code)
      if (id === null) return { tellMiss: () => ToastMsg.showMsg(S.notHereExhibit) }
      return { exhibit: await loadExhibit(String(id), scannedVariant) }
    } catch (failure) {
      reportFailure('Looking up a code', failure)
      return { tellMiss: () => toasts.show(S.notHereExhibit, this.#props.host.toasts ?? 'centre', 'primary') }
    }
  }

  private async findExhibit(code: ExhibitCode): Promise<Finding> {
    const failed = { tellMiss: () => ToastMsg.show(S.oupsSomethingWentWrong) }
    try {
      const reply = await findOnServer(code)
      if (reply === 'error') return failed
      if (reply === 'offline') return { tellMiss: () => ToastMsg.show(S.provideWifi) }
      if (reply === 'unknown') return { tellMiss: () => tellUnknown(code) }
      return { exhibit: await loadOnlineExhibit(reply, this.#props.userPos?.() ?? undefined) }
    } catch (failure) {
      reportFailure('Looking up a code', failure)
      return failed
    }
  }

  private async open(exhibit: LoadedExhibit, { source }: ExhibitCode, mode: CodeMode, from: Entry) {
    const { host, closeExhibit } = this.#props
    const isTag = source === 'nfc'
    // An exhibit stays open below one that the server has found for a scanned or typed code.
    if (mode === 'museum' || isTag || host.isReplaced) await closeExhibit?.()
    if (stack.top !== from) return

    pauseAudio()
    if (isTag || (source === 'typed' && host.isReplaced)) from.close()
    const variant = mode === 'museum' ? scannedVariant : onlineVariant
    showExhibit(exhibit, variant, host.isReplaced ? this.#hostEntry : undefined)
  }
}

function tellUnknown({ source, text }: ExhibitCode) {
  if (source === 'nfc' && hasScanPrefix(text)) showNotice(() => S.codeNotExiststoCityTour)
  else ToastMsg.show(S.codeNotExiststoCityTour)
}
