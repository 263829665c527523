import type { AudioService, Sound } from '../platform'

/** Plays recordings without a sound, while a test moves the time. */
export class MemoryAudio implements AudioService {
  /** How long every recording is, in seconds. */
  length = 60
  /** Nothing starts to sound: as in a browser before the first touch, or without a connection. */
  isRefused = false
  /** What a start waits for: a slow connection, for example. */
  arrival: Promise<void> = Promise.resolve()
  readonly #players = new Set<MemorySound>()

  /** The addresses of the recordings that have a player. */
  get opened() {
    return [...this.#players].map(({ address }) => address)
  }

  /** Those of them that can be heard. */
  get heard() {
    return [...this.#players].filter(sound => !sound.isPaused && !sound.isMuted).map(({ address }) => address)
  }

  open(address: string, changed: () => void): Sound {
    const sound: MemorySound = new MemorySound(this, address, changed, () => this.#players.delete(sound))
    this.#players.add(sound)
    return sound
  }

  pass(seconds: number) {
    for (const sound of this.#players) sound.pass(seconds)
  }

  /** The connection breaks under everything that plays. */
  breakOff() {
    for (const sound of this.#players) sound.fail()
  }
}

class MemorySound implements Sound {
  position = 0
  duration = 0
  isPaused = true
  isMuted = false
  hasFailed = false
  readonly address: string
  readonly release: () => void
  readonly #audio: MemoryAudio
  readonly #changed: () => void

  constructor(audio: MemoryAudio, address: string, changed: () => void, release: () => void) {
    this.#audio = audio
    this.address = address
    this.#changed = changed
    this.release = release
    void audio.arrival.then(() => {
      this.duration = audio.length
      changed()
    })
  }

  get hasEnded() {
    return this.duration > 0 && this.position === this.duration
  }

  async play() {
    if (this.#audio.isRefused) throw new Error('No sound now')
    if (this.hasEnded) this.position = 0
    this.isPaused = false
    this.#changed()
    await this.#audio.arrival
    if (this.isPaused) throw new Error('The start was cut short')
  }

  pause() {
    this.isPaused = true
    this.#changed()
  }

  seek(position: number) {
    this.position = this.duration ? Math.min(position, this.duration) : position
    this.#changed()
  }

  mute(isMuted: boolean) {
    this.isMuted = isMuted
  }

  pass(seconds: number) {
    if (this.isPaused) return
    this.position = Math.min(this.position + seconds, this.duration)
    if (this.hasEnded) this.isPaused = true
    this.#changed()
  }

  fail() {
    this.hasFailed = true
    this.isPaused = true
    this.#changed()
  }
}
