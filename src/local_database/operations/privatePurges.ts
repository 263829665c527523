import { deletePrivate } from '../purges'

/** Empties the private twins, with the files that only they name. */
export const privatePurges = {
  deleteAllPrivateEphotos: () => deletePrivate('Ephotos'),
}
