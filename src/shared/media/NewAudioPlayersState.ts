import { type ExhibitAction, visitEvents } from '../../indoor/visitEvents'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'
import { newAudioPlayer, type Start } from '../../services/audio'
import { AudioBarState } from './AudioBarState'

interface NewAudioPlayersProps {
  path: string
  /** The exhibit of the page, which the bar's visit events name. */
  exhibitId: string | number
  /** The exhibit comes from the server alone, so its file is not kept. */
  onlineUsage: boolean
}

/** One exhibit sounds at a time: the one whose bar was opened or touched last. */
export class NewAudioPlayersState extends AudioBarState {
  readonly #onlineUsage: boolean
  readonly #exhibitId: string | number

  constructor(entry: Entry, props: NewAudioPlayersProps) {
    super(entry, props)
    this.#onlineUsage = props.onlineUsage
    this.#exhibitId = props.exhibitId
  }

  override initPlayer() {
    this.takeTurn()
    super.initPlayer()
  }

  override async initPlatformState() {
    await super.initPlatformState()
    // So that the bar shows how long the track is.
    if (!this.autoStart) await this.player.load()
  }

  override createAudiosPath() {
    if (!this.#onlineUsage) super.createAudiosPath()
  }

  override dispose() {
    super.dispose()
    this.saveDataForMorvik('Audio of exhibit stopped with exit')
  }

  protected override saveDataForMorvik(action: ExhibitAction) {
    const told = visitEvents.sendUserActionToMorvik({ action, exhibitId: this.#exhibitId, userAsText: true })
    inBackground('Telling of an exhibit', told)
  }

  protected override markSaved(path: string) {
    return SQLiteProvider.db.updateExhibitAudioFromDownload('yes', path)
  }

  protected override play(): Promise<Start> {
    this.takeTurn()
    return super.play()
  }

  private takeTurn() {
    const { previousAudioPlayer: previous } = newAudioPlayer
    if (previous !== this.player) previous?.dispose()
    newAudioPlayer.previousAudioPlayer = this.player
  }
}
