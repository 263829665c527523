import type { SqlStatement } from '../../../platform/platform'
import { write } from '../../database'
import { isFurtherPhoto, isOfMuseum, type MuseumPurge, twins } from '../../purges'
import type { TableName } from '../../schema/tables'
import { type Id, sql } from '../../sql'
import { beforeEverything } from './register'

/** `TourAudios` and `TourExhibits` are found through `TDescriptions`, which is therefore deleted after them. */
const cityTourTables: readonly TableName[] = [
  'TourAudios',
  'TourExhibits',
  'Tours',
  'EPCaptions',
  'HashTags',
  'HashTagsExhibits',
  'Ephotos',
  'EAudios',
  'Exhibits',
  'EDescriptions',
  'TDescriptions',
]

/** `RoomExhibits` is found through `Rooms`, which is therefore deleted after it. */
const museumTables: readonly TableName[] = [
  ...cityTourTables,
  'Beacons',
  'Images',
  'RoomExhibits',
  'Rooms',
  'FavoritesExhibits',
  'FavoritesTours',
  'SyncedMuseums',
]

const cityTour: MuseumPurge = { isCityTour: true }

/**
 * The database's part in deleting a museum or a city tour, for every account. Each operation is one transaction.
 * The files are deleted between a `withdraw...` and its `delete...Rows`, while the rows still name them.
 */
export const purgesOfMuseum = {
  /** The museum's files count as missing, and its next update asks for everything. */
  async withdrawMuseum(museumId: Id) {
    await write(
      ...markMissing(museumTables, museumId),
      sql`UPDATE SyncedMuseums SET lastSync = ${beforeEverything}
        WHERE museumId = ${museumId} AND isCityTour IS NOT 'cityTour'`,
    )
  },

  /** The museum stays in the catalogue, with its first photo. */
  async deleteMuseumRows(museumId: Id) {
    await write(
      ...purge(museumTables, museumId),
      sql`DELETE FROM Museumphotos WHERE ${isFurtherPhoto(museumId)}`,
    )
  },

  /** The city tour's files count as missing. */
  async withdrawCityTour(tourId: Id) {
    await write(...markMissing(cityTourTables, tourId, cityTour))
  },

  async deleteCityTourRows(tourId: Id) {
    await write(
      ...purge(cityTourTables, tourId, cityTour),
      sql`DELETE FROM SyncedMuseums WHERE museumId = ${tourId} AND isCityTour = 'cityTour'`,
    )
  },
}

const purge = (names: readonly TableName[], museumId: Id, options?: MuseumPurge): SqlStatement[] =>
  twins.flatMap(choose =>
    names.map(name => sql`DELETE FROM ${choose(name)} WHERE ${isOfMuseum(choose, name, museumId, options)}`),
  )

const markMissing = (names: readonly TableName[], museumId: Id, options?: MuseumPurge): SqlStatement[] =>
  twins.flatMap(choose =>
    names
      .filter(name => choose(name).description.media?.isTracked)
      .map(
        name =>
          sql`UPDATE ${choose(name)} SET hasBeenSaved = 'no' WHERE ${isOfMuseum(choose, name, museumId, options)}`,
      ),
  )
