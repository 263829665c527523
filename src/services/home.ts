import { makeAutoObservable } from 'mobx'
import { getUsername } from './storedValues'

/** What the homes tell every other screen: which of the two is open, and who is using the app. */
class Home {
  /** The city-tours home, and not the museums home, is the one to return to. */
  isCityTours = false
  /** The name that the session was opened with; absent until it has been read. */
  username: string | null = null

  constructor() {
    makeAutoObservable(this)
  }

  /** Whoever is not known yet counts as a guest too. */
  get isGuest() {
    return this.username === null || this.username === 'guest'
  }

  async readUsername() {
    this.username = await getUsername()
  }
}

export const home = new Home()
