/** Listeners of one kind of news: each is told, and each can stop. */
export class Subscribers<T> {
  private listeners = new Set<(news: T) => void>()

  /** Answers how to stop. */
  add(listener: (news: T) => void): () => void {
    // A wrapper, so that the same function added twice counts as two listeners.
    const own = (news: T) => listener(news)
    this.listeners.add(own)
    return () => {
      this.listeners.delete(own)
    }
  }

  tell(news: T) {
    for (const listener of [...this.listeners]) listener(news)
  }

  get isEmpty() {
    return this.listeners.size === 0
  }
}
