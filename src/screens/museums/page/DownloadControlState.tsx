/*
 * Follows the download of the open museum and tells the visitor about it in dialogs and toasts.
 * `initState` listens to the connection, counts the files and then watches the download's
 * progress; `dispose` ends both subscriptions. A tap leads through a question to the run itself,
 * whose progress comes back through the reaction, so a download that was already running when the
 * page opened is announced in the same way.
 */
import Box from '@mui/material/Box'
import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { stack } from '../../../navigation/stack'
import { type ConnectivityState, platform } from '../../../platform/platform'
import { inBackground } from '../../../platform/reportFailure'
import {
  type DownloadProgress,
  downloadOfOpenMuseum,
  type MuseumDownload,
} from '../../../services/content/museumDownload'
import { ToastMsg } from '../../../services/ToastMsg'
import { tryOrTell } from '../../../services/tryOrTell'
import { ask } from '../../../shared/dialogs/QuestionDialog'
import { showNotice } from '../../../shared/dialogs/showNotice'
import { ContentHeading } from './ContentHeading'
import { DownloadedNotice } from './DownloadedNotice'

export class DownloadControlState {
  /** Absent until the museum's files are counted. */
  download?: MuseumDownload = undefined
  /**
   * Assumed until the platform has answered.
   */
  connection: ConnectivityState = 'wifi'
  /**
   * What `dispose` has to call to end the subscriptions.
   */
  #stops: (() => void)[] = []
  /**
   * Checked after waiting, since the page may have been closed in between.
   */
  #isClosed = false

  constructor() {
    makeAutoObservable(this, { download: observableRef })
  }

  async initState() {
    // Subscribing before the first read means that a change during the read is heard too.
    this.#stops.push(
      platform.connectivity.subscribe(connection => {
        this.connection = connection
      }),
    )
    this.connection = await platform.connectivity.state()
    await this.hasDownloadAll()
  }

  dispose() {
    this.#isClosed = true
    for (const stop of this.#stops) stop()
  }

  showDataChargeDialog() {
    // Both are read once, so the question keeps the wording for the connection at the time of the
    // tap, even if that changes while the dialog is open.
    const { download, connection } = this
    if (!download) return
    if (connection === 'none') {
      showNotice(
        () => S.noInternetSoundsDownload,
        () => S.provideWifi,
      )
      return
    }
    void ask({
      title: () => (
        <>
          <ContentHeading {...download.content} />
          <Box sx={{ pt: 1.5 }}>{S.questionDownloadSounds}</Box>
        </>
      ),
      text: () => (
        <>
          {S.makesureconnection}
          <br />
          <br />
          {connection === 'mobile' ? S.thisActionsMight : S.thisActionWifi}
          <br />
          <br />
          {filesLeft(download)}
        </>
      ),
      // The question closes at once: the download goes on by itself.
      onYes: () => inBackground('Downloading a museum', this.downloadImageAndAudioData(download)),
    })
  }

  showInformDownloadDialog() {
    // The toast at the end of a download has the same text as the dialog.
    ToastMsg.cancel()
    if (this.download) stack.pushDialog(<DownloadedNotice {...this.download.content} />)
  }

  private async hasDownloadAll() {
    const download = downloadOfOpenMuseum()
    // A running download is taken over as it is, without a new count.
    if (!download.isRunning) await download.count()
    // Without this check, closing the page during the count would add a reaction after `dispose`
    // has run, and nothing would ever stop it.
    if (this.#isClosed) return
    this.download = download
    this.#stops.push(
      reaction(
        () => download.progress,
        (now, before) => this.announceNextKind(download, now, before),
      ),
    )
  }

  private announceNextKind(download: MuseumDownload, now?: DownloadProgress, before?: DownloadProgress) {
    // Progress also changes within a kind, file by file; toasts are for the steps from one kind to
    // the next. Absent progress before or after marks the start or the end of the run.
    if (now?.kind === before?.kind) return
    if (!now) return inBackground('Ending a download', this.tellOfEnd(download))
    // When photos at 12/12 give way to the next kind, their success text is shown; at 11/12 the
    // toast is left out. At the start there is no earlier kind, so the new one may announce
    // itself.
    const text = before ? before.saved === before.total && before.kind.successText() : now.kind.startText?.()
    if (text) ToastMsg.show(text)
  }

  private async tellOfEnd(download: MuseumDownload) {
    // The verdict rests on a fresh count: files that failed during the run show up as missing and
    // are named in the toast.
    await download.count()
    if (this.#isClosed) return
    ToastMsg.show(download.missing === 0 ? S.downloadSuccess : `${S.downloadError}. ${filesLeft(download)}`)
  }

  private async downloadImageAndAudioData(download: MuseumDownload) {
    ToastMsg.show(S.download)
    await tryOrTell(
      'Downloading a museum',
      async () => {
        await download.run()
        // The missing files may have arrived in the background. No progress is shown then, so success is told here.
        if (download.planned === 0) ToastMsg.show(S.downloadSuccess)
      },
      () => S.downloadError,
    )
  }
}

const filesLeft = ({ missing }: MuseumDownload) => `${label('filesLeft')}: ${missing}`
