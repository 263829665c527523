import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import { platform } from '../../../platform/platform'
import { toasts } from '../../../services/ToastMsg'
import { entering } from '../../entrance/entering'
import { pages } from '../../pages'
import { type CodeHostProps, CodeLookup } from './CodeLookup'
import { type CodeHost, modeOf } from './codeHosts'
import type { ExhibitCode } from './exhibitCode'

/** The three ways to hand over a code, as the menu and the drawer offer them. Each ends when what it has opened is gone. */
export class CodeActions {
  readonly lookup: CodeLookup
  readonly #entry: Entry
  readonly #host: CodeHost

  constructor(entry: Entry, props: CodeHostProps) {
    this.#entry = entry
    this.#host = props.host
    this.lookup = new CodeLookup(entry, props)
  }

  async scan() {
    if (!this.isReady()) return
    const mode = modeOf(this.#host)
    const text = await stack.push<string>(pages['/scanner']()).closed
    if (text) await this.lookup.run({ source: 'scanned', text }, mode, this.#entry)
  }

  async codeInputDialog() {
    if (!this.isReady()) return
    await stack.pushDialog(pages['/codeInput']({ lookUp: this.lookUpFor('typed') })).closed
  }

  async nfc() {
    const lookUp = this.lookUpFor('nfc', this.#host.nfcMode)
    const isAvailable = await platform.nfc.isAvailable()
    if (!this.isReady()) return
    if (isAvailable) await stack.push(pages['/nfc']({ lookUp })).closed
    else toasts.show(S.nfcNotSupported, this.#host.toasts ?? 'centre', 'primary')
  }

  private lookUpFor(source: ExhibitCode['source'], mode = modeOf(this.#host)) {
    return (text: string, from: Entry) => this.lookup.run({ source, text }, mode, from)
  }

  /** What opened on the way into a museum or a city tour would stay below it, with its camera or reader running. */
  private isReady() {
    return stack.top === this.#entry && !this.lookup.isBusy && !entering.isRunning
  }
}
