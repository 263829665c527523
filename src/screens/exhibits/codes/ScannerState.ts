import { makeAutoObservable, observableRef } from 'mobx'
import type { Entry } from '../../../navigation/stack'
import { type LifecycleState, type OpenCamera, platform } from '../../../platform/platform'
import { reportFailure } from '../../../platform/reportFailure'
import { tryOrTell } from '../../../services/tryOrTell'
import { prepareQrReader, readQrCode } from './qrReader'

/** Between two frames that are searched: often enough for a moving hand, and seldom enough for the battery. */
const pauseMs = 120
/** How often a code beside the viewfinder has to be read. */
const enoughReadings = 3

/** Searches the camera's picture for a QR code, and closes its page with the code's text. */
export class ScannerState {
  camera: OpenCamera | null = null
  hasNoCamera = false
  isTorchOn = false
  #isOpening = false
  #video: HTMLVideoElement | null = null
  #stopFollowingApp = () => {}
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
    makeAutoObservable(this, { camera: observableRef, attach: false })
  }

  async initState() {
    this.#stopFollowingApp = platform.lifecycle.subscribe(state => this.followApp(state))
    void this.openCamera()
    this.#entry.close(await tryOrTell('Scanning a code', () => this.search()))
  }

  dispose() {
    this.#stopFollowingApp()
    this.closeCamera()
  }

  attach = (video: HTMLVideoElement | null) => {
    this.#video = video
    if (video) video.srcObject = this.camera?.stream ?? null
  }

  switchTorch() {
    return tryOrTell('Switching the flash', async () => {
      const isOn = !this.isTorchOn
      await this.camera?.switchTorch?.(isOn)
      this.isTorchOn = isOn
    })
  }

  /**
   * A code beside the viewfinder may be a neighbour's, while the phone is still on its way to the one that is meant. It
   * counts when it is read again and again: who can't see the viewfinder can't aim.
   */
  private async search() {
    await prepareQrReader()
    const readings = new Map<string, number>()
    while (this.#entry.isOpen) {
      const code = this.#video ? await readQrCode(this.#video) : undefined
      if (code) {
        const times = (readings.get(code.text) ?? 0) + 1
        if (code.isInViewfinder || times === enoughReadings) return code.text
        readings.set(code.text, times)
      }
      await new Promise(resolve => setTimeout(resolve, pauseMs))
    }
  }

  /**
   * The system takes the camera from an app in the background. There the visitor may also have allowed a refused one,
   * so it is asked for again; not after the system's own question, which leaves the app on the screen.
   */
  private followApp(state: LifecycleState) {
    if (state === 'paused') {
      this.closeCamera()
      this.hasNoCamera = false
    }
    if (state === 'resumed' && !this.hasNoCamera) void this.openCamera()
  }

  private async openCamera() {
    if (this.camera || this.#isOpening) return
    this.#isOpening = true
    try {
      this.camera = await platform.camera.open()
      // The visitor may have left while the system asked for the permission.
      if (!this.#entry.isOpen) this.closeCamera()
    } catch (failure) {
      reportFailure('Opening the camera', failure)
      this.hasNoCamera = true
    }
    this.#isOpening = false
  }

  private closeCamera() {
    this.camera?.close()
    this.camera = null
    this.isTorchOn = false
  }
}
