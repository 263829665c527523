import { makeAutoObservable } from 'mobx'
import { Constants } from '../constants'
import { plainFileName } from '../models/plainFileName'
import { platform, type Sound } from '../platform/platform'
import { Subscribers } from '../platform/subscribers'
import { session } from '../storage/session'
import { savedUrl } from '../transfer/mediaFiles'
import { segments } from '../transfer/request'

/** The outcome of `play`: the recording plays, was paused before it began, or can't be played. */
export type Start = 'sounds' | 'paused' | 'failed'

/**
 * Plays one recording. Its fields mirror the platform's player, which the system can pause or refuse to start. Times
 * are in seconds.
 */
export class AudioPlayer {
  isPlaying = false
  isMuted = false
  hasEnded = false
  position = 0
  /** 0 until it is known. */
  duration = 0
  #sound: Sound | null = null
  /** What `sound` plays. */
  #address = ''
  /** Counts pauses and disposals, so that a `play` that is still loading notices that it was cancelled. */
  #stops = 0
  readonly #path: string
  readonly #onEnd: () => void

  constructor(path: string, onEnd: () => void) {
    this.#path = path
    this.#onEnd = onEnd
    makeAutoObservable(this)
  }

  /** Goes on where it was, or from the beginning after the end. */
  async play(): Promise<Start> {
    if (this.hasEnded) this.seek(0)
    this.isPlaying = true
    const stops = this.#stops
    try {
      const sound = await this.open()
      if (!sound || stops !== this.#stops) return 'paused'
      await sound.play()
      startedRecordings.tell(this)
      return 'sounds'
    } catch (failure) {
      if (stops !== this.#stops) return 'paused'
      this.isPlaying = false
      this.follow()
      // Pulled headphones pause the start, and the downloaded file takes the place of the stream.
      return (failure as Error).name === 'AbortError' ? 'paused' : 'failed'
    }
  }

  /** Loads the recording's duration without playing it. */
  async load() {
    await this.open()
  }

  pause() {
    this.#stops += 1
    this.isPlaying = false
    this.#sound?.pause()
    this.follow()
  }

  seek(position: number) {
    this.position = position
    this.hasEnded = this.duration > 0 && position >= this.duration
    this.#sound?.seek(position)
  }

  mute(isMuted: boolean) {
    this.isMuted = isMuted
    this.#sound?.mute(isMuted)
  }

  /** Stops and frees the platform's player. The position is kept, so that `play` can resume from it. */
  dispose() {
    this.#stops += 1
    this.isPlaying = false
    this.#sound?.release()
    this.#sound = null
  }

  /** Null when the player was stopped before the recording was found. */
  private async open(): Promise<Sound | null> {
    const stops = this.#stops
    const address = await addressOf(this.#path)
    if (stops !== this.#stops) return null
    // A stream can stall for good, so the player switches to the downloaded file once that is there.
    if (!this.#sound || this.#sound.hasFailed || this.#address !== address) {
      this.#sound?.release()
      this.#address = address
      this.#sound = platform.audio.open(address, () => this.follow())
      this.#sound.mute(this.isMuted)
      if (this.position > 0) this.#sound.seek(this.position)
    }
    return this.#sound
  }

  private follow() {
    const sound = this.#sound
    if (!sound) return
    this.isPlaying = !sound.isPaused && !sound.hasFailed
    if (sound.hasFailed) return
    const hadEnded = this.hasEnded
    this.hasEnded = sound.hasEnded
    this.duration = sound.duration || this.duration
    this.position = sound.hasEnded ? this.duration : sound.position
    if (this.hasEnded && !hadEnded) this.#onEnd()
  }
}

/** Told the player of each recording that begins to sound, or goes on: one of the app, or an element in a text. */
export const startedRecordings = new Subscribers<AudioPlayer | EventTarget>()

interface LastPlayer {
  previousAudioPlayer: AudioPlayer | null
}
/** The exhibit player that was used last: the only one that sounds. Other pages pause or end it here. */
export const newAudioPlayer: LastPlayer = { previousAudioPlayer: null }
/** The tour player that was opened last. Others may sound beside it. */
export const audioPlayerForTours: LastPlayer = { previousAudioPlayer: null }

/** Silences the exhibit and the tour. Their pages stay alive below what opens next, and would go on sounding. */
export function pauseAudio() {
  for (const { previousAudioPlayer } of [newAudioPlayer, audioPlayerForTours]) previousAudioPlayer?.pause()
}

async function addressOf(path: string): Promise<string> {
  const saved = await savedUrl(path)
  if (saved) return saved
  const name = plainFileName(path)
  if (!name) throw new TypeError('The recording has no plain name')
  // The token goes in the address, since an audio element can't send headers.
  const token = encodeURIComponent(session.token ?? '')
  return `${Constants.getAudioOnline}${segments(name)}?x-access-token=${token}`
}
