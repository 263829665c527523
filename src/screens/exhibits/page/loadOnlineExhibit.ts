/*
 * Builds a `LoadedExhibit` from a server's reply, adding what the local database knows of it: its
 * place in the open tour, its seen mark and its museum's name.
 */
import { LangPicker } from '../../../config'
import { placeOf } from '../../../geometry/placeOf'
import type { Place } from '../../../geometry/position'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { readExhibitReply } from '../../../models/exhibits/ExhibitReply'
import type { JsonObject } from '../../../models/readings'
import { selection } from '../../../storage/selection'
import { session } from '../../../storage/session'
import { onlineVariant } from './exhibitVariants'
import { type LoadedExhibit, orNone, readPlaceInTour } from './loadExhibit'

const { db } = SQLiteProvider

/**
 * The exhibit of a server's reply, for `showExhibit(exhibit, onlineVariant)`. Rejects when the reply lacks a list.
 * Accounts for private use are led into no museum and no city tour.
 */
export async function loadOnlineExhibit(reply: JsonObject, userPos?: Place): Promise<LoadedExhibit> {
  // Not wrapped in `orNone`, so a reply that can't be read rejects the whole call.
  const { latitude, longitude, museumId, cityTours, ...exhibit } = readExhibitReply(reply)
  // Taken before the waits, so that the tour number and the stored `selection` come from the same
  // moment.
  const open = selection.snapshot()
  const { isPublic } = session
  // Each reading falls back to null by itself, so one failure doesn't cost the others.
  const [placeInTour, hasBeenSeen, museum] = await Promise.all([
    orNone(readPlaceInTour(exhibit.exhibitId, open.tour)),
    orNone(db.getIfExhibitHasBeenSeen(exhibit.exhibitId)),
    isPublic && museumId !== null ? orNone(db.getMuseumById(museumId, LangPicker.currentLanguage)) : null,
  ])
  // The order matters: `linkedMuseumId` comes after the spread and replaces the reply's value.
  return {
    ...exhibit,
    linkedMuseumId: onlineVariant.linksToMuseum() ? exhibit.linkedMuseumId : null,
    room: null,
    placeInTour,
    hasBeenSeen: hasBeenSeen ?? false,
    isFavourite: false,
    selection: open,
    online: {
      userPos,
      place: placeOf({ latitude, longitude }),
      museum: museum?.name ? { id: Number(museum.id), name: museum.name } : null,
      cityTours: isPublic ? cityTours : [],
    },
  }
}
