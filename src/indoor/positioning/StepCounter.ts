import { afterStep } from '../../geometry/position'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { visitState } from '../../storage/visitState'
import { compass } from './compass'
import { freeTourPosition } from './freeTourPosition'

/** Up to this API level Android counts steps without a permission. */
const lastSdkWithoutPermission = 28

/** Carries the free tour's position on between two beacons: each step moves it in the direction of the compass. */
export class StepCounter {
  #unsubscribe?: () => void
  #isStopped = false

  /** Without a compass or without the permission no steps are counted, and the visitor is not told. */
  async init() {
    const [hasCompass, { system, sdk }] = await Promise.all([
      platform.compass.isAvailable(),
      platform.device.profile(),
    ])
    if (this.#isStopped || !hasCompass) return
    const needsPermission = system === 'Android' && sdk > lastSdkWithoutPermission
    if (needsPermission && !(await platform.steps.requestPermission())) return
    if (this.#isStopped) return
    this.#unsubscribe = platform.steps.subscribe(() => inBackground('Storing a step', takeStep()))
  }

  stopListening() {
    this.#isStopped = true
    this.#unsubscribe?.()
  }
}

async function takeStep() {
  const { userPos } = freeTourPosition
  if (!userPos) return
  await Promise.all([
    freeTourPosition.set(afterStep(userPos, compass.heading ?? 0)),
    visitState.set({ isWalking: true }),
  ])
}
