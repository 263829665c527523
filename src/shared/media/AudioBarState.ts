import type { ExhibitAction } from '../../indoor/visitEvents'
import { S } from '../../localization/S'
import type { Entry } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { AudioPlayer, type Start } from '../../services/audio'
import { ToastMsg } from '../../services/ToastMsg'
import { options } from '../../storage/options'
import { downloads } from '../../transfer/downloads'
import { isOnline } from '../../transfer/isOnline'
import { recordingDownload } from '../../transfer/recordingDownload'

/** What the bars of exhibits and of tours have in common. */
export abstract class AudioBarState {
  readonly player: AudioPlayer
  protected autoStart = false
  #isOnDevice = false
  #isFinished = false
  readonly #path: string
  #stopListening = () => {}

  constructor(_entry: Entry, { path }: { path: string }) {
    this.#path = path
    this.player = new AudioPlayer(path, () => this.setChanged())
  }

  /** Marks the file as being on the device, in the rows that name it. */
  protected abstract markSaved(path: string): Promise<void>

  /** Reports a playback action to the location service. Only the bar of an exhibit overrides it. */
  protected saveDataForMorvik(_action: ExhibitAction) {}

  async initState() {
    this.handleAppLifecycleState()
    this.initPlayer()
    await this.initPlatformState()
  }

  initPlayer() {
    this.autoStart = options.autoSound
  }

  /** Starts the track, unless the visitor has switched that off. */
  async initPlatformState() {
    this.createAudiosPath()
    if (this.autoStart) await this.start('Auto-started audio of exhibit')
  }

  /** Fetches the file to the device, from where the next start plays it. */
  createAudiosPath() {
    inBackground('Keeping a recording', this.download())
  }

  async playOrPause() {
    this.createAudiosPath()
    const { player } = this
    if (player.isPlaying) {
      player.pause()
      // A pause before the recording has begun to play is not reported.
      if (player.position > 0) this.saveDataForMorvik('Paused audio of exhibit')
      return
    }
    if (player.hasEnded) this.#isFinished = false
    await sayWhyNot(await this.start(this.nextStart()))
  }

  /** Moving the slider starts a paused track, too. */
  async seekToSecond(second: number) {
    this.player.seek(second)
    if (this.player.hasEnded) this.setChanged()
    else await sayWhyNot(await this.play())
  }

  /** The slider has come to the end of the track. Moved to and fro there, it reports that once. */
  setChanged() {
    this.player.pause()
    if (this.#isFinished) return
    this.#isFinished = true
    this.saveDataForMorvik('Audio of exhibit finished')
  }

  handleAppLifecycleState() {
    this.#stopListening = platform.lifecycle.subscribe(state => {
      if (state === 'inactive') this.player.pause()
    })
  }

  dispose() {
    this.#stopListening()
    this.player.dispose()
  }

  protected play(): Promise<Start> {
    return this.player.play()
  }

  private async start(action: ExhibitAction): Promise<Start> {
    const outcome = await this.play()
    if (outcome === 'sounds') this.saveDataForMorvik(action)
    return outcome
  }

  private nextStart(): ExhibitAction {
    if (this.player.hasEnded) return 'Auto-started audio of exhibit'
    const isResumed = this.autoStart && this.player.position > 0
    return isResumed ? 'Resumed audio of exhibit' : 'Manually started audio of exhibit'
  }

  private async download() {
    if (this.#isOnDevice) return
    this.#isOnDevice = await downloads.fetch(recordingDownload(this.#path))
    if (this.#isOnDevice) await this.markSaved(this.#path)
  }
}

/** Whoever has touched the bar learns why nothing sounds. */
async function sayWhyNot(outcome: Start) {
  if (outcome !== 'failed') return
  ToastMsg.show((await isOnline()) ? S.oupsSomethingWentWrong : S.internetRequired)
}
