import type { Place } from '../../../geometry/position'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import type { CityTourOfExhibit } from '../../../models/exhibits/ExhibitReply'
import { reportFailure } from '../../../platform/reportFailure'
import { type Selection, selection } from '../../../storage/selection'
import type { ExhibitVariant } from './exhibitVariants'

/** All that the page shows of one exhibit. It is read before the page opens, so that nothing moves afterwards. */
export interface LoadedExhibit {
  exhibitId: string
  name: string
  /** HTML. */
  description: string | null
  /** The file name of its recording. */
  audio: string | null
  /** File names, in the order of display. */
  photos: string[]
  /** One for each photo. */
  captions: (string | null)[]
  room: string | null
  /** Its number in the open tour, counted from 1. */
  placeInTour: { number: number; count: number } | null
  author: string | null
  linkedMuseumId: number | null
  /** The seen mark from before this opening. */
  hasBeenSeen: boolean
  isFavourite: boolean
  /** What was open when the exhibit was read. Its visit events and its favourite keep to this. */
  selection: Selection
  /** Only of an exhibit that comes from the server alone. Nothing of it is kept on the device. */
  online?: OnlineDetails
}

export interface OnlineDetails {
  place: Place | null
  /** Where the visitor is, if the screen that opened the exhibit knows: no positioning runs outside a visit. */
  userPos?: Place
  museum: { id: number; name: string } | null
  cityTours: CityTourOfExhibit[]
}

const { db } = SQLiteProvider

/** Rejects when the exhibit has no text in the open language and age category. */
export async function loadExhibit(exhibitId: string, variant: ExhibitVariant): Promise<LoadedExhibit> {
  const open = selection.snapshot()
  const [text, photos, details] = await Promise.all([
    readText(exhibitId),
    readPhotos(exhibitId),
    readDetails(exhibitId, variant, open),
  ])
  return { exhibitId, ...text, ...photos, ...details, selection: open }
}

async function readText(exhibitId: string) {
  const { id, name, description } = await db.getExhibitDescription(exhibitId)
  const [audio] = await db.getAudiosPathByExhibitId(id)
  return { name: name ?? '', description, audio: audio?.path ?? null }
}

async function readPhotos(exhibitId: string) {
  const rows = await db.getPhotosPathByExhibitId(exhibitId)
  const photos = rows.flatMap(({ path }) => path ?? [])
  return { photos, captions: await Promise.all(photos.map(path => orNone(db.getCaptionOfExhibit(path)))) }
}

async function readDetails(exhibitId: string, variant: ExhibitVariant, open: Selection) {
  const [room, placeInTour, author, linkedMuseumId, hasBeenSeen, isFavourite] = await Promise.all([
    variant.showsRoom() ? orNone(db.getRoomOfExhibit(exhibitId)) : null,
    orNone(readPlaceInTour(exhibitId, open.tour)),
    variant.namesTourAuthor() ? open.author : orNone(db.getAuthorAboutMuseum()),
    variant.linksToMuseum() ? orNone(db.checkIfExistslinkedMuseumId(exhibitId)) : null,
    orNone(db.getIfExhibitHasBeenSeen(exhibitId)),
    orNone(db.isFavorite(exhibitId)),
  ])
  return {
    room: room === 'null' ? null : room,
    placeInTour,
    author,
    linkedMuseumId,
    hasBeenSeen: hasBeenSeen ?? false,
    isFavourite: isFavourite ?? false,
  }
}

export async function readPlaceInTour(exhibitId: string, tour: string | null) {
  if (tour === null || tour === '0') return null
  try {
    const [row, count] = await Promise.all([
      db.getRowOfTourExhibit(exhibitId, tour),
      db.getAmountOfTourExhibit(tour),
    ])
    return row === 'null' ? null : { number: Number(row) + 1, count }
  } catch (failure) {
    const isOutsideTheTour = failure instanceof RangeError
    if (isOutsideTheTour) return null
    throw failure
  }
}

/** The page does without a detail that can't be read. */
export async function orNone<T>(reading: Promise<T>): Promise<T | null> {
  try {
    return await reading
  } catch (failure) {
    reportFailure('Reading a detail of an exhibit', failure)
    return null
  }
}
