import { applyChanges } from './changes'
import { catalogue } from './operations/catalogue'
import { contentChoices } from './operations/contentChoices'
import { exhibitChanges } from './operations/exhibitChanges'
import { exhibitLists } from './operations/exhibitLists'
import { favouriteExhibits } from './operations/favouriteExhibits'
import { museumMarks } from './operations/museumMarks'
import { museums } from './operations/museums'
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
    ...catalogue,
    ...contentChoices,
    ...exhibitChanges,
    ...exhibitLists,
    ...favouriteExhibits,
    ...museumMarks,
    ...museums,
    ...privatePurges,
    ...purgesOfMuseum,
    ...sizes,
  },
}
