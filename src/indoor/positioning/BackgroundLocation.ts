import type { LocationClass } from '../../geometry/position'
import { allowsLocation } from '../../platform/allowsLocation'
import { platform } from '../../platform/platform'

/** The GPS fixes of one visit. */
export class BackgroundLocation {
  #unsubscribe?: () => void
  #isStopped = false

  get isRunning() {
    return this.#unsubscribe !== undefined
  }

  /** Never asks for the permission. A visitor who has given it is asked to switch the location service on. */
  async initialize(onFix: (fix: LocationClass) => void) {
    const { location } = platform
    const [isOn, permission] = await Promise.all([location.isServiceOn(), location.permission()])
    if (this.#isStopped || !allowsLocation(permission)) return
    if (!isOn && !(await location.requestService())) return
    if (this.#isStopped) return
    this.#unsubscribe = location.subscribe(({ latitude, longitude, accuracy }) => {
      // The time of arrival: fixes are compared with beacon positions, which go by the phone's clock.
      if (!this.#isStopped) onFix({ latitude, longitude, floor: 0, accuracy, timestamp: Date.now() })
    })
  }

  stop() {
    this.#isStopped = true
    this.#unsubscribe?.()
  }
}
