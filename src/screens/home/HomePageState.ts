/*
 * Ties the drawer to the home below it: once that home's entry has closed, the drawer's entry is
 * closed too.
 */
import type { Entry } from '../../navigation/stack'
import { inBackground } from '../../platform/reportFailure'

export interface HomePageProps {
  isMuseumsHome: boolean
  /** The home that the drawer lies over. */
  homeEntry: Entry
}

export class HomePageState {
  constructor(entry: Entry, { homeEntry }: HomePageProps) {
    inBackground(
      'Closing the drawer with its home',
      homeEntry.closed.then(() => entry.close()),
    )
  }
}
