import { PrivatePublicPicker } from '../config'
import { platform } from '../platform/platform'
import { type StoreKey, secureStorage } from './secureStorage'

const brokerKeys = [
  'morvikClientId',
  'rabbitPassword',
  'rabbitQueueNameForConsumption',
  'rabbitExchangeNameForPublishing',
] as const satisfies StoreKey[]

const accountKeys = ['mobileAccess', 'clientId', 'userId'] as const satisfies StoreKey[]

const sessionKeys: readonly StoreKey[] = ['token', 'username', ...accountKeys, ...brokerKeys]

/** Options that belong to the device and not to the account. */
const keptKeys: readonly StoreKey[] = [
  'staticAgecategory',
  'staticAgecategoryid',
  'firstTimePermission',
  'counter',
  'firstTimeApp',
  'autoSuggest',
  'autoSound',
  'autoPlay',
  'shouldShow',
  'hasInformed',
]

const noSelection: Partial<Record<StoreKey, string>> = {
  author: '',
  authorOnlineScan: '',
  museumName: '',
  museum: '',
  tour: '',
  exhibitId: '',
  linkedMuseumId: 'null',
}

/** Forgets which museum, tour and exhibit were open. What is written from now on stays. */
export async function clearSelection() {
  const { storage } = secureStorage
  await Promise.all(Object.entries(noSelection).map(([key, value]) => storage.write(key as StoreKey, value)))
}

/** What the content server answers to a login, as far as the app uses it. */
export type LoginReply = Record<string, unknown> & { token: string; mobileAccess: string }

/**
 * Keeps what a login has brought, in place of an earlier session. The token comes last and makes the
 * session: a login that fails or is interrupted leaves none.
 */
export async function openSession(username: string, reply: LoginReply) {
  const { storage } = secureStorage
  const isPublic = reply.mobileAccess === 'Public'
  try {
    await forget(sessionKeys)
    await storage.write('username', username)
    for (const key of isPublic ? [...accountKeys, ...brokerKeys] : accountKeys) {
      await storage.write(key, String(reply[key] ?? null))
    }
    if (isPublic) {
      const { system, id } = await platform.device.profile()
      await storage.write('operatingSystem', system)
      await storage.write('deviceUniqueId', id)
    }
    await startOptions()
    PrivatePublicPicker.switchAccess(isPublic ? 'Public' : 'Private')
    await storage.write('token', reply.token)
  } catch (failure) {
    await forget(sessionKeys)
    throw failure
  }
}

/** A new session has the usual text size; what the visitor has switched off before stays off. */
async function startOptions() {
  const { storage } = secureStorage
  await storage.write('textSize', '1')
  for (const key of ['autoSuggest', 'autoSound', 'autoPlay'] as const) {
    if ((await storage.read(key)) === null) await storage.write(key, '1')
  }
}

/**
 * Ends the session: everything goes but the device's options. Operations that were started before still find
 * what they need, since the store keeps the order. The access picker keeps its value until the next login: the
 * next start still removes what an account for private use has left.
 */
export async function deleteAllFromStorage() {
  await forget(['token'])
  const keys = await secureStorage.storage.keys()
  await forget(keys.filter(key => !keptKeys.includes(key) && !(key in noSelection)))
  await clearSelection()
}

/** One key that can't be deleted keeps none of the others. */
async function forget(keys: readonly StoreKey[]) {
  const outcomes = await Promise.allSettled(keys.map(key => secureStorage.storage.delete(key)))
  const failed = outcomes.find(outcome => outcome.status === 'rejected')
  if (failed) throw failed.reason
}
