/** The listeners of one event. */
export class Subscribers<T> {
  #listeners = new Set<(news: T) => void>()

  /** Answers the function that unsubscribes. */
  add(listener: (news: T) => void): () => void {
    // A wrapper, so that the same function added twice counts as two listeners.
    const own = (news: T) => listener(news)
    this.#listeners.add(own)
    return () => {
      this.#listeners.delete(own)
    }
  }

  tell(news: T) {
    for (const listener of [...this.#listeners]) listener(news)
  }

  get isEmpty() {
    return this.#listeners.size === 0
  }
}
