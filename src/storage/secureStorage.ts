import { observable, runInAction } from 'mobx'
import { platform } from '../platform/platform'
import { reportFailure } from '../platform/reportFailure'

/** What the app keeps encrypted on the device; all of it is text. */
export type StoreKey =
  // the session
  | 'token'
  | 'username'
  | 'userId'
  | 'clientId'
  | 'mobileAccess'
  | 'morvikClientId'
  | 'rabbitPassword'
  | 'rabbitQueueNameForConsumption'
  | 'rabbitExchangeNameForPublishing'
  | 'deviceUniqueId'
  | 'operatingSystem'
  // what the visitor has open
  | 'museum'
  | 'museumName'
  | 'tour'
  | 'exhibitId'
  | 'exhibitName'
  | 'language'
  | 'agecategoryid'
  | 'stepperSelector'
  | 'linkedMuseumId'
  | 'author'
  | 'authorOnlineScan'
  // the visit
  | 'ontour'
  | 'sub'
  | 'fromSuggestions'
  | 'walking'
  | 'lat'
  | 'lon'
  // the visitor's options
  | 'staticAgecategoryid'
  | 'staticAgecategory'
  | 'textSize'
  | 'autoPlay'
  | 'autoSound'
  | 'autoSuggest'
  | 'shouldShow'
  | 'hasInformed'
  | 'firstTimeApp'
  | 'firstTimePermission'
  | 'counter'

/**
 * The encrypted store, with a copy in memory that is read without waiting. A change shows in the copy at once, and
 * reaches the device in the order of the calls.
 */
class SecureStorage {
  readonly #texts = observable.map<StoreKey, string>()
  /** What the device has confirmed. */
  #onDevice = new Map<StoreKey, string>()
  #last: Promise<unknown> = Promise.resolve()

  /** Fills the copy, once at start. A value that can't be decrypted counts as absent. */
  async load() {
    await this.#last
    const { encryptedStore } = platform
    const loaded = new Map<StoreKey, string>()
    const keys = (await encryptedStore.keys()) as StoreKey[]
    await Promise.all(
      keys.map(async key => {
        const text = await encryptedStore
          .read(key)
          .catch(failure => reportFailure(`Reading "${key}"`, failure))
        if (typeof text === 'string') loaded.set(key, text)
      }),
    )
    this.#onDevice = loaded
    runInAction(() => this.#texts.replace(loaded))
  }

  read(key: StoreKey): string | null {
    return this.#texts.get(key) ?? null
  }

  keys(): StoreKey[] {
    return [...this.#texts.keys()]
  }

  /** When the device refuses the text, the call rejects and the key has its stored value again. */
  write(key: StoreKey, text: string): Promise<void> {
    this.#texts.set(key, text)
    const { encryptedStore } = platform
    return this.inOrder(async () => {
      if (this.#onDevice.get(key) === text) return
      try {
        await encryptedStore.write(key, text)
        this.#onDevice.set(key, text)
      } catch (failure) {
        if (this.read(key) === text) this.revert(key)
        throw failure
      }
    })
  }

  /** The running app forgets the value even when the device fails to: a token must not come back. */
  delete(key: StoreKey): Promise<void> {
    this.#texts.delete(key)
    const { encryptedStore } = platform
    return this.inOrder(async () => {
      this.#onDevice.delete(key)
      await encryptedStore.delete(key)
    })
  }

  private revert(key: StoreKey) {
    const stored = this.#onDevice.get(key)
    if (stored === undefined) this.#texts.delete(key)
    else this.#texts.set(key, stored)
  }

  private inOrder(operation: () => Promise<void>): Promise<void> {
    const result = this.#last.then(operation)
    this.#last = result.catch(() => {})
    return result
  }
}

/** For this folder only: the rest of the app uses `session`, `selection`, `options` and `visitState`. */
export const secureStorage = { storage: new SecureStorage() }
