import type { Entry } from '../../navigation/stack'
import { inBackground, reportFailure } from '../../platform/reportFailure'
import { pages } from '../pages'

export class SplashState {
  readonly #entry: Entry

  constructor(entry: Entry) {
    this.#entry = entry
  }

  async initState() {
    inBackground('Loading the museums home', pages['/dwidget'].load())
    try {
      // Loaded behind the splash: it brings the database's operations and the downloads with it.
      const { startTime } = await import('./startTime')
      await startTime(this.#entry)
    } catch (failure) {
      reportFailure('The start', failure)
      this.#entry.replace(pages['/reloadMuseums']())
    }
  }
}
