import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { audioPlayerForTours } from '../../services/audio'
import { AudioBarState } from './AudioBarState'

/** Several tours may sound at once, and the location service hears nothing of them. */
export class AudioPlayerForToursState extends AudioBarState {
  override initPlayer() {
    audioPlayerForTours.previousAudioPlayer = this.player
    super.initPlayer()
  }

  protected override markSaved(path: string) {
    return SQLiteProvider.db.updateTourAudioFromDownload('yes', path)
  }
}
