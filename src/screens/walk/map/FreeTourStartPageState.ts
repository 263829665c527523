import { makeAutoObservable, when } from 'mobx'
import { exhibitGate } from '../../../indoor/positioning/exhibitGate'
import { visitEvents } from '../../../indoor/visitEvents'
import { S } from '../../../localization/S'
import { type Entry, stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { ask } from '../../../shared/dialogs/QuestionDialog'
import { showNotice } from '../../../shared/dialogs/showNotice'
import type { MapExhibit } from '../../../shared/maps/MapExhibit'
import { showExhibitPopup } from '../../../shared/maps/popups/showExhibitPopup'
import { showSideList } from '../../../shared/maps/showSideList'
import { options } from '../../../storage/options'
import { selection } from '../../../storage/selection'
import { showVisitMuseumDialog } from '../../entrance/showVisitMuseumDialog'
import { openExhibit } from '../../exhibits/page/openExhibit'
import { listenForExhibits } from '../listenForExhibits'
import { markAsOnTour } from './currentWalk'
import { WalkMap } from './WalkMap'
import { WalkSuggestions } from './WalkSuggestions'

export interface FreeTourStartPageProps {
  /** True for a started tour, which leads past the stored tour's exhibits; the free tour has all of the museum's. */
  isFromBeaconTour: boolean
  /** The name of the started tour. */
  name?: string
}

const refreshMs = 3000
const focusDelayMs = 1000
/** From this distance on the visitor is warned: the footer then shows more than 15.0 km. */
const longDistanceMetres = 15_050

export class FreeTourStartPageState {
  readonly map: WalkMap
  readonly suggestions = new WalkSuggestions()
  isReady = false
  readonly #entry: Entry
  readonly #props: FreeTourStartPageProps
  readonly #isFreeTour = selection.tour === '0'
  /** What the page has started, to be ended with it. */
  readonly #stops: (() => void)[] = []
  #timer?: ReturnType<typeof setInterval>
  #focusTimer?: ReturnType<typeof setTimeout>
  /** Set while the visitor has paused the walk. */
  private endPause?: () => void = undefined
  #isDisposed = false

  constructor(entry: Entry, props: FreeTourStartPageProps) {
    this.#entry = entry
    this.#props = props
    this.map = new WalkMap(props.isFromBeaconTour)
    entry.onBack = () => void this.showExitTourDialog()
    makeAutoObservable(this)
  }

  async initState() {
    const { isFromBeaconTour } = this.#props
    this.#stops.push(markAsOnTour(this.#entry))
    if (this.#isFreeTour) void visitEvents.sendUserActionToMorvik({ action: 'Open tour', isFreeTour: true })
    this.suggestions.start()
    await this.map.load()
    if (this.#isDisposed) return

    this.map.refresh()
    this.isReady = true
    this.#timer = setInterval(() => this.map.refresh(), refreshMs)
    if (!options.hasInformed) this.showInformationDialog()
    this.#stops.push(
      this.warnOfLongDistance(),
      listenForExhibits(this.#entry, { isFromBeaconTour, onReturn: () => this.focusSoon() }),
    )
  }

  dispose() {
    this.#isDisposed = true
    clearInterval(this.#timer)
    clearTimeout(this.#focusTimer)
    for (const stop of this.#stops) stop()
    this.endPause?.()
    this.suggestions.dispose()
    this.map.dispose()
  }

  get isPaused() {
    return this.endPause !== undefined
  }

  /** Asks whether exhibits are to stop opening by themselves, or to begin again. */
  askToPauseOrResume() {
    const { isPaused } = this
    return ask({
      title: () => (isPaused ? S.activatePopups : S.deactivatePopups),
      onYes: () => {
        this.endPause?.()
        this.endPause = isPaused ? undefined : exhibitGate.close('button')
      },
    })
  }

  showExitTourDialog() {
    const { name } = this.#props
    return ask({
      title: () => (name ? `${S.exitTour}: ${name}` : S.exitfreeTour + S.freenavigation) + S.questionMark,
      onYes: async () => {
        // A started tour is closed by the page that has opened it.
        if (this.#isFreeTour) {
          await visitEvents.sendUserActionToMorvik({ action: 'Close tour', isFreeTour: true })
          await selection.set({ tour: null })
        }
        this.#entry.close()
      },
    })
  }

  showAlertDialog(exhibit: MapExhibit, overlapping: readonly MapExhibit[] = []) {
    showExhibitPopup(
      {
        exhibit,
        shows: this.map.plan ? 'room' : 'address',
        onOpen: tapped => this.open([tapped]),
        onVisitMuseum: museumId => void showVisitMuseumDialog({ museumId }),
      },
      this.map.rows.filter(row => overlapping.some(({ id }) => id === row.id)),
    )
  }

  showSideList() {
    showSideList({ exhibits: () => this.map.rows, onOpen: index => this.open(this.map.pins, index) })
  }

  /** Opens the exhibit at `index`; previous and next lead through the others. Nothing opens by itself while it loads. */
  open(exhibits: readonly MapExhibit[], index = 0) {
    const ids = exhibits.map(({ id }) => ({ exhibitId: id }))
    void exhibitGate.closeWhile('page', openExhibit(ids, index))
  }

  private showInformationDialog() {
    inBackground('Storing that the visitor is informed', options.set({ hasInformed: true }))
    showNotice(
      () => S.waiting,
      () => S.message,
    )
  }

  /** The first known distance decides, once nothing covers the map. Answers how to stop waiting for that. */
  private warnOfLongDistance() {
    const distance = () => this.map.ranking.next?.distance ?? null
    return when(
      () => distance() !== null && stack.top === this.#entry,
      () => {
        if (distance()! < longDistanceMetres) return
        showNotice(
          () => S.longDistance,
          () => S.longDistanceInfo,
        )
      },
    )
  }

  private focusSoon() {
    clearTimeout(this.#focusTimer)
    if (!this.#isDisposed) this.#focusTimer = setTimeout(() => this.map.focusOnReturn(), focusDelayMs)
  }
}
