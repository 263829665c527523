import { runInAction } from 'mobx'
import { type StoreKey, secureStorage } from './secureStorage'

/** How one typed value is spelled as the text under its key. Null stands for an absent key. */
interface Field<Value> {
  key: StoreKey
  parse(stored: string | null): Value
  spell(value: Value): string | null
}

/** A text, or null for none. However none was spelled, it reads as null; `none` is the spelling that is written. */
export const text = (key: StoreKey, none: '' | 'null' | null = null): Field<string | null> => ({
  key,
  parse: stored => (stored === '' || stored === 'null' ? null : stored),
  spell: value => value ?? none,
})

/** A switch with its two spellings. It keeps its default until the other spelling is stored. */
export const flag = (
  key: StoreKey,
  [on, off]: readonly [string, string | null],
  byDefault = false,
): Field<boolean> => ({
  key,
  parse: stored => (byDefault ? stored !== off : stored === on),
  spell: value => (value ? on : off),
})

type Values<Fields> = { [Name in keyof Fields]: Fields[Name] extends Field<infer Value> ? Value : never }

interface Operations<V> {
  /** Changes the values at once. Ends when the device has them all, and rejects when it has refused one. */
  set(changes: Partial<V>): Promise<void>
  /** Writes the defaults of those of these values that the device does not have yet. */
  storeDefaults(...names: (keyof V)[]): Promise<void>
  /** The values as they are now; later changes don't reach them. */
  snapshot(): Readonly<V>
  /** A value as the store spells it, for passing it on to the letter. None is null while its key is absent. */
  spelling<Name extends keyof V>(name: Name, value: V[Name]): string | null
  /** The keys that the values are stored under. */
  readonly keys: readonly StoreKey[]
}

/** An object of typed, observable values that live in the encrypted store. */
export function storedValues<Fields extends Record<string, Field<unknown>>>(fields: Fields) {
  type V = Values<Fields>
  const { storage } = secureStorage
  const names = Object.keys(fields)
  const read = (name: keyof V) => fields[name].parse(storage.read(fields[name].key))
  const write = (name: keyof V, value: unknown) => {
    const { key, spell } = fields[name]
    const spelled = spell(value)
    return spelled === null ? storage.delete(key) : storage.write(key, spelled)
  }

  const operations: Operations<V> = {
    async set(changes) {
      await Promise.all(runInAction(() => Object.entries(changes).map(([name, value]) => write(name, value))))
    },
    async storeDefaults(...wanted) {
      const absent = wanted.filter(name => storage.read(fields[name].key) === null)
      await Promise.all(absent.map(name => write(name, read(name))))
    },
    snapshot: () => Object.fromEntries(names.map(name => [name, read(name)])) as V,
    spelling(name, value) {
      const { key, spell } = fields[name]
      return value === null && storage.read(key) === null ? null : spell(value)
    },
    keys: names.map(name => fields[name].key),
  }
  for (const name of names) Object.defineProperty(operations, name, { get: () => read(name) })
  return operations as Readonly<V> & Operations<V>
}

/** Reads the session, the selection and the options from the device. Nothing of them is there before. */
export const loadStoredValues = () => secureStorage.storage.load()
