/*
 * Answers the app's native storage calls with Node's file system and with maps in memory. File
 * calls go through `at`, which turns a directory name and a path into a place below `folder`. The
 * caller owns `folder` and `keychain`, so a second call with the same two finds their earlier
 * contents, while the preferences start empty with each call.
 */
import { existsSync, mkdirSync, readdirSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { playedSqlite } from '../../../src/testing/playedSqlite'
import type { Plugin, System } from './Bridge'

/** The plugins that keep something over a restart. The app's files lie in `folder`. */
export function storagePlugins(system: System, folder: string, keychain: Map<string, string>) {
  const preferences = new Map<string, string>()
  // Builds an array of its own, so that clearing by prefix doesn't change the list it is going
  // through.
  const keysWith = (prefix: string) => [...keychain.keys()].filter(key => key.startsWith(prefix))

  // On Android both directories are the app's one folder for files.
  const directories: Record<string, string> =
    system === 'ios' ? { LIBRARY: 'Library', DATA: 'Documents' } : { LIBRARY: 'files', DATA: 'files' }
  // On Android both names are `files`, and `recursive` lets the second round find the folder there
  // without an error.
  for (const name of Object.values(directories)) mkdirSync(join(folder, name), { recursive: true })
  const at = ({ directory, path }: { directory: string; path: string }) =>
    join(folder, directories[directory], path)

  return {
    CapacitorSQLite: playedSqlite(system),

    Preferences: {
      // A missing key answers null, while a stored empty string stays as it is, because `??`
      // replaces only null and undefined.
      get: ({ key }) => ({ value: preferences.get(key) ?? null }),
      set: ({ key, value }) => void preferences.set(key, value),
      keys: () => ({ keys: [...preferences.keys()] }),
    },

    SecureStorage: {
      internalGetItem: ({ prefixedKey }) => ({ data: keychain.get(prefixedKey) ?? null }),
      internalSetItem: ({ prefixedKey, data }) => void keychain.set(prefixedKey, data),
      internalRemoveItem: ({ prefixedKey }) => ({ success: keychain.delete(prefixedKey) }),
      internalGetPrefixedKeys: ({ prefix }) => ({ keys: keysWith(prefix) }),
      internalClearItemsWithPrefix({ prefix }) {
        for (const key of keysWith(prefix)) keychain.delete(key)
      },
    },

    Filesystem: {
      getUri: place => ({ uri: pathToFileURL(at(place)).href }),
      stat: place => ({ size: statSync(at(place)).size }),
      // Not recursive: it throws when the parent is missing or the folder is already there.
      mkdir: place => void mkdirSync(at(place)),
      rmdir: place => rmSync(at(place), { recursive: place.recursive }),
      deleteFile: place => rmSync(at(place)),
      readdir: place => ({
        files: readdirSync(at(place), { withFileTypes: true }).map(entry => ({
          name: entry.name,
          type: entry.isFile() ? 'file' : 'directory',
        })),
      }),
      writeFile(file) {
        if (file.recursive) mkdirSync(dirname(at(file)), { recursive: true })
        writeFileSync(at(file), file.data, 'base64')
      },
      rename({ directory, from, toDirectory, to }) {
        const target = at({ directory: toDirectory, path: to })
        // Left to itself, `renameSync` would replace a file at the target.
        if (existsSync(target)) throw new Error('The target exists')
        renameSync(at({ directory, path: from }), target)
      },
    },
  } satisfies Record<string, Plugin>
}
