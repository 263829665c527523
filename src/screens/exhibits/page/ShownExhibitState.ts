/*
 * Carries the behaviour of one open exhibit page. The constructor only gathers values, and
 * `initState` starts the work: it reports the opening, updates the local database and, for an
 * exhibit from the device, fetches lacking photos and watches for the visitor's return. `dispose`
 * ends that watch. `isFavourite` is the value that changes while the page is open, either by the
 * visitor's own press or by reading it again on return.
 */
import { makeAutoObservable, reaction } from 'mobx'
import { exhibitModelLink } from '../../../deployment'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { currentScope } from '../../../local_database/scope'
import { S } from '../../../localization/S'
import type { CityTourOfExhibit } from '../../../models/exhibits/ExhibitReply'
import { type Entry, stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { openLink } from '../../../services/openLink'
import { ToastMsg } from '../../../services/ToastMsg'
import { setFavouriteExhibit } from '../../../shared/exhibits/exhibitActions'
import { selection } from '../../../storage/selection'
import { downloads } from '../../../transfer/downloads'
import { isSaved } from '../../../transfer/mediaFiles'
import { pictureDownload } from '../../../transfer/pictures'
import { showVisitCityTourDialog } from '../../entrance/showVisitCityTourDialog'
import { showVisitMuseumDialog } from '../../entrance/showVisitMuseumDialog'
import { pages } from '../../pages'
import { exhibitLocation, onlineExhibitLocation } from '../maps/exhibitLocation'
import type { ExhibitVariant } from './exhibitVariants'
import type { LoadedExhibit } from './loadExhibit'
import { sendExhibitEvent, sendOpenExhibit } from './sendExhibitEvent'
import { storeCurrentExhibit } from './storeCurrentExhibit'

const scrollEventDelayMs = 2000

export interface ShownExhibitProps {
  exhibit: LoadedExhibit
  variant: ExhibitVariant
}

/** What happens while one exhibit is on the page, and what the visitor can do with it. */
export class ShownExhibitState {
  readonly exhibit: LoadedExhibit
  readonly offersFavourite: boolean
  /** Where its 3D model is, if it has one. */
  readonly modelLink: string | null
  isFavourite: boolean
  #scrollEventSent = false
  /**
   * Does nothing until `initState` sets it, so that `dispose` also works for an online exhibit,
   * which is never watched.
   */
  #stopWatchingForReturn = () => {}
  readonly #variant: ExhibitVariant
  readonly #entry: Entry

  constructor(entry: Entry, { exhibit, variant }: ShownExhibitProps) {
    this.#entry = entry
    this.exhibit = exhibit
    // Asked once, so the answer stays the same for as long as this page is open.
    this.offersFavourite = variant.offersFavourite()
    this.#variant = variant
    this.modelLink = exhibitModelLink(exhibit.exhibitId)
    // Only the starting value. Later changes are made to this field, and `exhibit.isFavourite`
    // keeps what was loaded.
    this.isFavourite = exhibit.isFavourite
    // The exhibit stays a plain object: it isn't changed here, and MobX would otherwise wrap its
    // lists and nested objects.
    makeAutoObservable(this, { exhibit: false })
  }

  initState() {
    const { exhibitId, photos, online } = this.exhibit
    void sendOpenExhibit(this.exhibit, this.#variant)
    // The page still shows the seen mark from before, because `hasBeenSeen` was read when the
    // exhibit was loaded.
    if (this.#variant.marksAsSeen)
      inBackground('Marking an exhibit', SQLiteProvider.db.setExhibitAsSeen(exhibitId))
    // An online exhibit has no suggestion to remove and no photos to keep, so only the event and
    // the seen mark apply to it.
    if (online) return
    inBackground('Removing a suggestion', SQLiteProvider.db.deleteOneExhibitSuggestion(exhibitId))
    for (const photo of photos) inBackground('Keeping a photo', createImageFile(photo))
    // A reaction doesn't run its effect for the first value, only when the value changes. With the
    // page on top, opening a photo turns true into false, which does nothing, and closing the
    // photo turns it back to true, which calls `onReturn`.
    this.#stopWatchingForReturn = reaction(
      () => stack.top === this.#entry,
      isTop => isTop && this.onReturn(),
    )
  }

  dispose() {
    this.#stopWatchingForReturn()
  }

  /** The first scroll is reported after a delay, also when the visitor has left by then. */
  scrollListener() {
    if (this.#scrollEventSent) return
    // Set before the timer starts, so that further scrolling during the 2000 ms doesn't start a
    // second one.
    this.#scrollEventSent = true
    setTimeout(() => void sendExhibitEvent(this.exhibit, 'Scrolling exhibit text'), scrollEventDelayMs)
  }

  async createDeleteFavExhibit() {
    // `open` is what was open when the exhibit was read, which may differ from the live
    // `selection` by now.
    const { exhibitId, selection: open } = this.exhibit
    const isFavourite = !this.isFavourite
    // When the change isn't made, the heart of the matter stays as it was: neither the field nor
    // the message follows.
    if (!(await setFavouriteExhibit(exhibitId, isFavourite, { open }))) return
    this.isFavourite = isFavourite
    ToastMsg.showMsg(isFavourite ? S.addFav : S.removedFav)
  }

  showPhoto(index: number) {
    const { exhibitId, name, photos, captions } = this.exhibit
    stack.push(pages['/showExhibitImage']({ exhibitId, name, photos, captions, index }))
  }

  pressedLocationPin() {
    const { exhibitId: id, name, photos, online } = this.exhibit
    // An online exhibit brings its own place and perhaps the visitor's position, while one from
    // the device is found by its id.
    if (online)
      return onlineExhibitLocation({ id, name, photo: photos[0] ?? null }, online.place, online.userPos)
    return exhibitLocation(id, { followUser: this.#variant.followUser })
  }

  showModel(link: string) {
    if (!this.exhibit.online) void sendExhibitEvent(this.exhibit, 'Open 3D Exhibit')
    openLink(link)
  }

  visitMuseum(museumId: number) {
    return showVisitMuseumDialog({ museumId: String(museumId) })
  }

  visitCityTour({ toursId, museumId, ...tour }: CityTourOfExhibit) {
    // The ids are taken out of the tour and passed on as text under the dialog's names: a
    // `toursId` of 7 becomes a `tourId` of '7'. The other fields go along unchanged.
    return showVisitCityTourDialog({ ...tour, tourId: String(toursId), museumId: String(museumId) })
  }

  /** A page above may have shown another exhibit, or changed this one's favourite. */
  private onReturn() {
    // Stored again only when the selection names another exhibit, so closing a page that left it
    // alone writes nothing here.
    if (selection.exhibitId !== this.exhibit.exhibitId) storeCurrentExhibit(this.exhibit)
    inBackground('Reading a favourite', this.readFavourite())
  }

  private async readFavourite() {
    this.isFavourite = await SQLiteProvider.db.isFavorite(this.exhibit.exhibitId)
  }
}

/** Fetches a photo that the device lacks, so that it is there without a connection the next time. */
async function createImageFile(name: string) {
  // Taken before the first wait, since the scope may change while the photo is on its way, and the
  // update belongs to the one it started in.
  const scope = currentScope()
  if (await isSaved(name)) return
  const hasArrived = await downloads.fetch(pictureDownload(name, 'normal'))
  // The photo is marked as present only once it has arrived, so a failed download leaves its
  // record as it was.
  if (hasArrived) await SQLiteProvider.db.updateExhibitPhotoFromDownload('yes', name, scope)
}
