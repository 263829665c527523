import { deleteOfMuseum, type Id, type MuseumPurge } from '../purges'

/** Deletes a museum's rows of one table; each answers how many. */
export const purgesOfMuseum = {
  deleteAllFromExhibits: (museumId: Id, options?: MuseumPurge) =>
    deleteOfMuseum('Exhibits', museumId, options),
}
