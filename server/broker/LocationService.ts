import type { Account } from '../Accounts.ts'
import type { PublishedContent } from '../PublishedContent.ts'

export interface PublishedMessage {
  body: string
  contentType?: string
  contentEncoding?: string
}

/** The record of a visit event: "eventType", "action", "museumname" and so on. */
export type VisitEvent = Record<string, string | null>

interface Listener {
  account: Account
  deliver(text: string): void
}

const suggestedCount = { exhibits: 4, tours: 2 }
/** A visitor's consumer may open a moment after "Open Museum" has come, and still gets the answer to it. */
const keptForMs = 5000

/** Stands in for the location service: keeps what visitors publish, and answers an opened museum with suggestions. */
export class LocationService {
  /** Everything that has been published, as it came. */
  readonly messages: PublishedMessage[] = []
  /** The records of those messages that are visit events. */
  readonly events: VisitEvent[] = []
  readonly #content: PublishedContent
  readonly #listeners = new Set<Listener>()
  #recent: { account: Account; text: string; until: number }[] = []

  constructor(content: PublishedContent) {
    this.#content = content
  }

  receive(account: Account, message: PublishedMessage) {
    this.messages.push(message)
    const event = eventIn(message.body)
    if (!event) return
    this.events.push(event)
    // An event from the queue may tell of a museum that the visitor has left long ago.
    if (event.eventType === 'userAction' && event.action === 'Open Museum') {
      this.suggestFor(account, Number(event.museumId))
    }
  }

  /** Guests share one account, so each of them who listens gets every message. Answers how to stop. */
  listen(account: Account, deliver: (text: string) => void) {
    const listener = { account, deliver }
    this.#listeners.add(listener)
    this.forgetOld()
    for (const message of this.#recent) if (message.account === account) deliver(message.text)
    return () => void this.#listeners.delete(listener)
  }

  /** Puts a message into an account's queue. */
  send(account: Account, text: string) {
    this.forgetOld()
    this.#recent.push({ account, text, until: performance.now() + keptForMs })
    for (const listener of this.#listeners) if (listener.account === account) listener.deliver(text)
  }

  private forgetOld() {
    this.#recent = this.#recent.filter(({ until }) => until > performance.now())
  }

  private suggestFor(account: Account, museumId: number) {
    const content = this.#content.library.museums.find(museum => museum.id === museumId)?.content
    if (!content) return
    const { exhibits, tours } = content
    this.send(account, suggestionMessage('suggested_exhibits', spreadIds(exhibits, suggestedCount.exhibits)))
    this.send(account, suggestionMessage('suggested_tours', spreadIds(tours, suggestedCount.tours)))
  }
}

export const suggestionMessage = (type: 'suggested_exhibits' | 'suggested_tours', ids: (number | string)[]) =>
  JSON.stringify({ data: { suggestion_type: type, list: JSON.stringify(ids) } })

/** At most so many ids, from all over the list. */
function spreadIds(list: { id: number }[], count: number) {
  const step = Math.ceil(list.length / count)
  return list.filter((_, index) => index % step === 0).map(({ id }) => id)
}

function eventIn(body: string): VisitEvent | undefined {
  try {
    return JSON.parse(body).data
  } catch {
    return undefined
  }
}
