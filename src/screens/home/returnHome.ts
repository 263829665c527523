import type { Entry } from '../../navigation/stack'
import { pages } from '../pages'
import type { HomeOptions } from './HomeFrameState'

/** Leaves a page that the drawer has put in the place of a home: that home opens anew. */
export function returnHome(entry: Entry, { isCityTours }: HomeOptions) {
  entry.replace(pages[isCityTours ? '/dwidget2' : '/dwidget']())
}
