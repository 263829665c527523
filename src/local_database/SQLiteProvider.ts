import { applyChanges } from './changes'
import { catalogue } from './operations/catalogue/catalogue'
import { contentChoices } from './operations/catalogue/contentChoices'
import { museumMarks } from './operations/catalogue/museumMarks'
import { museums } from './operations/catalogue/museums'
import { beacons } from './operations/content/beacons'
import { exhibitCodes } from './operations/content/exhibitCodes'
import { exhibitLists } from './operations/content/exhibitLists'
import { exhibitPage } from './operations/content/exhibitPage'
import { tourMarks } from './operations/content/tourMarks'
import { tours } from './operations/content/tours'
import { downloadState } from './operations/device/downloadState'
import { fileNames } from './operations/device/fileNames'
import { privatePurges } from './operations/device/privatePurges'
import { purgesOfMuseum } from './operations/device/purgesOfMuseum'
import { register } from './operations/device/register'
import { sizes } from './operations/device/sizes'
import { eventQueue } from './operations/visitor/eventQueue'
import { exhibitMarks } from './operations/visitor/exhibitMarks'
import { favourites } from './operations/visitor/favourites'
import { seenMarks } from './operations/visitor/seenMarks'
import { suggestions } from './operations/visitor/suggestions'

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
