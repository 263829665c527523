import type { LocationClass } from '../../geometry/position'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { platform } from '../../platform/platform'
import { inBackground } from '../../platform/reportFailure'
import { selection } from '../../storage/selection'
import { MorvikLocationService } from '../link/MorvikLocationService'
import { positionEvents } from '../link/positionEvents'
import { BackgroundLocation } from './BackgroundLocation'
import { compass } from './compass'
import { Events } from './Events'
import { IbeaconService } from './IbeaconService'
import { StepCounter } from './StepCounter'
import { getUserPos, visitorPosition } from './visitorPosition'

/** A fix this rough, in metres, or rougher is kept as the position but announces nothing. */
const gpsAccuracyLimit = 31

/**
 * Switches positioning on and off. Of calls that overlap, the last one wins: a stop takes effect at once, and a
 * start that has waited goes on only if no other call has come since.
 */
class Indoor {
  #lastCall = 0
  /** The announcements and the beacon service are made anew by every start, for the museum that is open then. */
  #events?: Events
  #beaconsService?: IbeaconService
  /** The services below keep running through a second start. */
  #backgroundLocation?: BackgroundLocation
  #stepCounter?: StepCounter
  #stopFollowingCompass?: () => void

  /** Starts for the open museum or city tour. It does not wait for the visitor to answer a question of the system. */
  async startIndoorService() {
    this.leaveMuseum()
    const call = this.#lastCall
    const { getMuseumBeacons, getAllExhibitsByMuseumId } = SQLiteProvider.db
    const [beacons, exhibits] = await Promise.all([
      getMuseumBeacons(),
      getAllExhibitsByMuseumId(selection.museum ?? ''),
    ])
    if (call !== this.#lastCall) return

    this.#events = new Events(exhibits)
    this.#stopFollowingCompass ??= compass.follow()
    this.startGps()
    if (beacons.length === 0) return this.stopSteps()
    this.startSteps()
    this.#beaconsService = new IbeaconService(beacons, this.#events)
    this.#beaconsService.startMonitoring()
  }

  stopIndoorService() {
    this.leaveMuseum()
    this.stopSteps()
    this.stopGps()
    this.#stopFollowingCompass?.()
    this.#stopFollowingCompass = undefined
  }

  /** The visitor may have switched the location service on since the visit began. Waits for no fix. */
  async restartIfLost() {
    if (!(await platform.location.isServiceOn())) return
    // A known position may come from beacons, or be the last fix of an earlier visit.
    if (getUserPos()) return this.retryGps()
    this.stopIndoorService()
    inBackground('Restarting positioning', this.startIndoorService())
  }

  /** Has the beacons in range announce their exhibits again, as when the visitor comes back from an exhibit's page. */
  resetAllInsidesBeacons() {
    this.#beaconsService?.resetLiveBeacons()
  }

  /** Drops the beacon position, for a visitor who turns out to be at an outdoor exhibit. */
  nullLatestBeacon() {
    visitorPosition.latestBeaconPosition = null
    MorvikLocationService.dropBeaconLocation()
  }

  private leaveMuseum() {
    this.#lastCall += 1
    this.#beaconsService?.stopMonitoring()
    this.#beaconsService = undefined
    this.#events?.stop()
    this.#events = undefined
  }

  private retryGps() {
    if (!this.#backgroundLocation || this.#backgroundLocation.isRunning) return
    this.stopGps()
    this.startGps()
  }

  private startGps() {
    if (this.#backgroundLocation) return
    this.#backgroundLocation = new BackgroundLocation()
    inBackground(
      'Starting GPS',
      this.#backgroundLocation.initialize(fix => this.takeFix(fix)),
    )
  }

  private stopGps() {
    this.#backgroundLocation?.stop()
    this.#backgroundLocation = undefined
  }

  private takeFix(fix: LocationClass) {
    MorvikLocationService.updategpsLoc(fix)
    visitorPosition.locationNow = fix
    if (fix.accuracy >= gpsAccuracyLimit) return
    if (!visitorPosition.isInside) this.#events?.takeFix(fix)
    positionEvents.sendLocationEvent2Morvik()
  }

  private startSteps() {
    if (this.#stepCounter) return
    this.#stepCounter = new StepCounter()
    inBackground('Starting the step counter', this.#stepCounter.init())
  }

  private stopSteps() {
    this.#stepCounter?.stopListening()
    this.#stepCounter = undefined
  }
}

export const indoor = new Indoor()
