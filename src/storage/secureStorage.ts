import { platform } from '../platform/platform'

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
 * The encrypted store with what it has read kept in memory. Operations take effect in the order in which
 * they were started, so a read sees every write that was started before it, awaited or not.
 */
class SecureStorage {
  private known = new Map<string, string | null>()
  private last: Promise<unknown> = Promise.resolve()

  read(key: StoreKey): Promise<string | null> {
    return this.inOrder(async () => {
      const known = this.known.get(key)
      if (known !== undefined) return known
      const value = await platform.encryptedStore.read(key)
      this.known.set(key, value)
      return value
    })
  }

  write(key: StoreKey, value: string): Promise<void> {
    return this.inOrder(async () => {
      // Unknown until the write has ended: after a failure the next read asks the device.
      this.known.delete(key)
      await platform.encryptedStore.write(key, value)
      this.known.set(key, value)
    })
  }

  delete(key: StoreKey): Promise<void> {
    return this.inOrder(async () => {
      this.known.delete(key)
      await platform.encryptedStore.delete(key)
      this.known.set(key, null)
    })
  }

  keys(): Promise<StoreKey[]> {
    return this.inOrder(async () => (await platform.encryptedStore.keys()) as StoreKey[])
  }

  private inOrder<T>(operation: () => Promise<T>): Promise<T> {
    const result = this.last.then(operation)
    this.last = result.catch(() => {})
    return result
  }
}

export const secureStorage = { storage: new SecureStorage() }

/** Forgets what was read, as a new start of the app does. For tests. */
export function restartSecureStorage() {
  secureStorage.storage = new SecureStorage()
}
