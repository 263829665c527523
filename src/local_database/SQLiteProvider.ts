import { applyChanges } from './changes'
import { exhibitChanges } from './operations/exhibitChanges'
import { exhibitLists } from './operations/exhibitLists'
import { favouriteExhibits } from './operations/favouriteExhibits'
import { museumMarks } from './operations/museumMarks'
import { privatePurges } from './operations/privatePurges'
import { purgesOfMuseum } from './operations/purgesOfMuseum'
import { sizes } from './operations/sizes'

/**
 * The app's database. `SQLiteProvider.db` has every operation; they are written in `operations/`, a file a
 * subject.
 */
export const SQLiteProvider = {
  db: {
    applyChanges,
    ...exhibitChanges,
    ...exhibitLists,
    ...favouriteExhibits,
    ...museumMarks,
    ...privatePurges,
    ...purgesOfMuseum,
    ...sizes,
  },
}
