import type { PublishedMessage } from '../../../server/broker/LocationService'
import type { Stored } from '../freshApp'

/** A broker as the tests of the link see it, so that the same cases run against the local one and a real one. */
export interface TestBroker {
  /** Starts it, or starts it again on the same port; nothing happens while it runs. */
  start(): Promise<void>
  /** Ends it without a word to its clients. */
  kill(): Promise<void>
  readonly port: number
  /** What a login stores of the visitor's account at this broker. */
  account(): Stored
  /** What has been published since the last call. */
  takeMessages(): Promise<PublishedMessage[]>
  /** Puts a message into the visitor's queue. */
  sendToVisitor(text: string): Promise<void>
}
