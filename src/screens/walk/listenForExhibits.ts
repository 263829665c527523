import { IsCityTourPicker } from '../../config'
import { arrivals } from '../../indoor/positioning/arrivals'
import { exhibitGate } from '../../indoor/positioning/exhibitGate'
import { freeTourPosition } from '../../indoor/positioning/freeTourPosition'
import { indoor } from '../../indoor/positioning/Indoor'
import { getUserPos } from '../../indoor/positioning/visitorPosition'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import { S } from '../../localization/S'
import { type Entry, stack } from '../../navigation/stack'
import { platform } from '../../platform/platform'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { newAudioPlayer } from '../../services/audio'
import { showNotice } from '../../shared/dialogs/showNotice'
import { selection } from '../../storage/selection'
import { announcedVariant } from '../exhibits/page/exhibitVariants'
import { loadExhibit } from '../exhibits/page/loadExhibit'
import { showExhibit } from '../exhibits/page/openExhibit'
import { pages } from '../pages'
import { closeGateWhileCovered } from './closeGateWhileCovered'

const vibrationMs = 300
const { db } = SQLiteProvider

interface ListeningOptions {
  /** Only the exhibits of the selected tour open. */
  isFromBeaconTour: boolean
  /** Called when the visitor has come back from a page that opened by itself. */
  onReturn: () => void
}

/**
 * Opens what the visitor comes near: the page of one exhibit, or the list of several. It opens right above the walk's
 * page and never over anything else. Answers how to stop.
 */
export function listenForExhibits(walkPage: Entry, options: ListeningOptions): () => void {
  arrivals.reset()
  const listener = new ExhibitListener(walkPage, options)
  const stopListening = exhibitGate.listen(ids => listener.onAnnouncement(ids))
  const stopFollowingPage = closeGateWhileCovered(walkPage)
  const stopFollowingApp = platform.lifecycle.subscribe(state => arrivals.followApp(state))
  return () => {
    listener.hasStopped = true
    stopListening()
    stopFollowingPage()
    stopFollowingApp()
  }
}

interface Tour {
  exhibitIds: ReadonlySet<string>
  /** The exhibits that are left of a tour which lies wholly outdoors; null for any other tour. */
  stillToReach: Set<string> | null
}

class ExhibitListener {
  hasStopped = false
  readonly #tour: Promise<Tour | null>
  readonly #walkPage: Entry
  readonly #onReturn: () => void

  constructor(walkPage: Entry, { isFromBeaconTour, onReturn }: ListeningOptions) {
    this.#walkPage = walkPage
    this.#onReturn = onReturn
    this.#tour = isFromBeaconTour ? readTour() : Promise.resolve(null)
  }

  /** Ends when the visitor is back on the walk's page. The gate stays closed until then. */
  async onAnnouncement(announcedIds: readonly string[]) {
    const tour = await this.#tour
    const exhibits = await readExhibits(announcedIds, tour)
    if (exhibits.length === 0) return
    const ids = exhibits.map(({ exhibitId }) => exhibitId)
    const open = await preparePage(ids)
    if (!this.mayOpen()) return

    for (const id of ids) {
      arrivals.markAsShown(id)
      tour?.stillToReach?.delete(id)
    }
    const areOutdoors = exhibits.every(isOutdoors)
    if (areOutdoors) indoor.nullLatestBeacon()
    updateWalkPosition()
    callForAttention()
    await open().closed
    for (const id of ids) arrivals.markAsOffered(id)
    if (this.hasStopped || !this.#walkPage.isOpen) return

    // A beacon may have been heard through the wall while the page was open.
    if (areOutdoors && ids.length === 1) indoor.nullLatestBeacon()
    this.#onReturn()
    if (tour?.stillToReach?.size === 0 && IsCityTourPicker.currentIsCityTour)
      await showNotice(() => S.allExhibits).closed
  }

  /** While the database was read, the visitor may have paused, opened something or left. */
  private mayOpen() {
    return !this.hasStopped && stack.top === this.#walkPage && !exhibitGate.isClosedBy('button')
  }
}

/** Left out are exhibits outside the tour, of another museum or without a text. */
function readExhibits(ids: readonly string[], tour: Tour | null) {
  const tourIds = ids.filter(id => !tour || tour.exhibitIds.has(id))
  return tourIds.length === 0 ? [] : db.getIncomingExhibitsDescByMuseumId(selection.museum ?? '', tourIds)
}

const isOutdoors = ({ map }: { map: string | null }) => map === 'external'

/** Null for a tour without exhibits, or one that can't be read: it is walked like the free tour. */
async function readTour(): Promise<Tour | null> {
  const exhibits = await db.getListOfTourExhibitsIds().catch(failure => {
    reportFailure("Reading a tour's exhibits", failure)
    return []
  })
  if (exhibits.length === 0) return null
  const ids = exhibits.map(({ exhibitId }) => exhibitId)
  return { exhibitIds: new Set(ids), stillToReach: exhibits.every(isOutdoors) ? new Set(ids) : null }
}

/** Does the database work for the page of these exhibits, and answers how to open it. */
async function preparePage(ids: readonly string[]): Promise<() => Entry> {
  if (ids.length > 1) {
    await db.replaceBeaconExhibits(ids)
    return () => stack.push(pages['/beaconExhibits']())
  }
  const exhibit = await loadExhibit(ids[0], announcedVariant)
  return () => showExhibit(exhibit, announcedVariant)
}

function updateWalkPosition() {
  const position = getUserPos()
  if (position) inBackground("Storing the walk's position", freeTourPosition.set(position))
}

/** The phone may be in a pocket, or still speak of another exhibit. */
function callForAttention() {
  newAudioPlayer.previousAudioPlayer?.pause()
  inBackground('Vibrating', platform.vibration.vibrate(vibrationMs))
}
