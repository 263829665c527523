import { Accounts } from './Accounts.ts'
import { LocationService } from './broker/LocationService.ts'
import type { SampleLibrary } from './contentRows.ts'
import { Faults } from './Faults.ts'
import { PublishedContent } from './PublishedContent.ts'
import { Ratings } from './Ratings.ts'

export interface LoggedRequest {
  method: string
  /** Without the query, which may hold a token. */
  path: string
  /** 0: the connection was closed without an answer. */
  status: number
}

export interface Feedback {
  /** The path that it was sent to. */
  path: string
  fields: Record<string, unknown>
}

/** Everything that the server knows. Tests look into it and change it. */
export class ContentServerState {
  content!: PublishedContent
  accounts!: Accounts
  museumRatings!: Ratings
  tourRatings!: Ratings
  /** Reports, bug reports and ratings of the app, as they came. */
  feedback!: Feedback[]
  locationService!: LocationService
  faults!: Faults
  requests!: LoggedRequest[]

  readonly #start: { content: SampleLibrary; guestPassword: string }

  constructor(start: { content: SampleLibrary; guestPassword: string }) {
    this.#start = start
    this.reset()
  }

  /** As after a restart: only the sessions of the seeded accounts go on. */
  reset() {
    this.content = new PublishedContent(this.#start.content)
    this.accounts = new Accounts(this.#start.guestPassword)
    this.museumRatings = new Ratings()
    this.tourRatings = new Ratings()
    this.feedback = []
    this.locationService = new LocationService(this.content)
    this.faults = new Faults()
    this.requests = []
  }

  /**
   * Changes the content, for example with one of `contentChanges`, and answers the change's timestamp. The app stores
   * its last sync in whole seconds, so the change is dated to the next second: every earlier sync then sees it. A
   * sync within that same second gets the change twice.
   */
  changeContent(change: (library: SampleLibrary) => void) {
    const library = structuredClone(this.content.library)
    change(library)
    const moment = new Date(Math.floor(Date.now() / 1000 + 1) * 1000)
    this.content.publish(library, moment)
    return moment
  }
}
