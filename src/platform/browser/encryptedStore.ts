/*
 * Keeps named strings in IndexedDB, encrypted with AES-GCM. One object store holds the sealed
 * values under their names, another the single key, which is made when none is found. The
 * operations share one opening of the database and key, and each then runs in a transaction of its
 * own. Names are stored as they are; just the values are encrypted.
 */
import type { EncryptedStore } from '../platform'

const databaseName = 'quenvalde-store'
const valuesName = 'values'
const keysName = 'keys'

interface Sealed {
  iv: Uint8Array<ArrayBuffer>
  bytes: ArrayBuffer
}

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}

async function openDatabase() {
  const request = indexedDB.open(databaseName, 1)
  // Runs when the browser has no database of this version yet. Another object store would need a
  // higher version number.
  request.onupgradeneeded = () => {
    request.result.createObjectStore(valuesName)
    request.result.createObjectStore(keysName)
  }
  return answerOf(request)
}

/** The key lives in the browser's own store and can't be exported, so a copy of the values is worthless. */
async function openKey(database: IDBDatabase): Promise<CryptoKey> {
  const stored = await answerOf<CryptoKey | undefined>(
    database.transaction(keysName).objectStore(keysName).get('key'),
  )
  if (stored) return stored
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ])
  await answerOf(database.transaction(keysName, 'readwrite').objectStore(keysName).put(made, 'key'))
  return made
}

async function open() {
  const database = await openDatabase()
  return { database, key: await openKey(database) }
}

/** The store opens in the background, so that it doesn't delay the start; its operations wait until it is open. */
export function browserEncryptedStore(): EncryptedStore {
  const opening = open()
  const values = async (mode?: IDBTransactionMode) =>
    (await opening).database.transaction(valuesName, mode).objectStore(valuesName)
  return {
    async read(name) {
      // A name that was never written gives null, but a written empty string comes back as an
      // empty string, since its sealed record exists.
      const sealed = await answerOf<Sealed | undefined>((await values()).get(name))
      if (!sealed) return null
      const { key } = await opening
      const bytes = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.bytes)
      return new TextDecoder().decode(bytes)
    },
    async write(name, value) {
      const { key } = await opening
      // AES-GCM must not use an iv twice with one key, so each write draws a new one, stored
      // beside the bytes because decrypting needs it.
      const iv = crypto.getRandomValues(new Uint8Array(12))
      const text = new TextEncoder().encode(value)
      const bytes = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, text)
      // The transaction opens after the encryption, because IndexedDB commits a transaction that
      // is left idle while something else is awaited.
      await answerOf((await values('readwrite')).put({ iv, bytes } satisfies Sealed, name))
    },
    async delete(name) {
      await answerOf((await values('readwrite')).delete(name))
    },
    async keys() {
      return (await answerOf((await values()).getAllKeys())).map(String)
    },
  }
}
