import { applyChanges } from './changes'
import { beacons } from './operations/beacons'
import { catalogue } from './operations/catalogue'
import { contentChoices } from './operations/contentChoices'
import { downloadState } from './operations/downloadState'
import { eventQueue } from './operations/eventQueue'
import { exhibitCodes } from './operations/exhibitCodes'
import { exhibitLists } from './operations/exhibitLists'
import { exhibitMarks } from './operations/exhibitMarks'
import { exhibitPage } from './operations/exhibitPage'
import { favourites } from './operations/favourites'
import { fileNames } from './operations/fileNames'
import { museumMarks } from './operations/museumMarks'
import { museums } from './operations/museums'
import { privatePurges } from './operations/privatePurges'
import { purgesOfMuseum } from './operations/purgesOfMuseum'
import { register } from './operations/register'
import { seenMarks } from './operations/seenMarks'
import { sizes } from './operations/sizes'
import { suggestions } from './operations/suggestions'
import { tourMarks } from './operations/tourMarks'
import { tours } from './operations/tours'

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
    ...downloadState,
    ...exhibitCodes,
    ...exhibitLists,
    ...exhibitMarks,
    ...exhibitPage,
    ...eventQueue,
    ...favourites,
    ...fileNames,
    ...museumMarks,
    ...museums,
    ...privatePurges,
    ...purgesOfMuseum,
    ...register,
    ...seenMarks,
    ...sizes,
    ...suggestions,
    ...tourMarks,
    ...tours,
  },
}
