import { applyChanges } from './changes'
import { beacons } from './operations/beacons'
import { catalogue } from './operations/catalogue'
import { contentChanges } from './operations/contentChanges'
import { contentChoices } from './operations/contentChoices'
import { downloadState } from './operations/downloadState'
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
    ...beacons,
    ...catalogue,
    ...contentChoices,
    ...contentChanges,
    ...downloadState,
    ...exhibitLists,
    ...favouriteExhibits,
    ...museumMarks,
    ...museums,
    ...privatePurges,
    ...purgesOfMuseum,
    ...sizes,
  },
}
