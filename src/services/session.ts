import { PrivatePublicPicker } from '../config'
import { platform } from '../platform/platform'
import { type StoreKey, secureStorage } from './secureStorage'

const brokerKeys = [
  'morvikClientId',
  'rabbitPassword',
  'rabbitQueueNameForConsumption',
  'rabbitExchangeNameForPublishing',
] as const satisfies StoreKey[]

const sessionKeys = [
  'username',
  'token',
  'mobileAccess',
  'clientId',
  'userId',
  ...brokerKeys,
] as const satisfies StoreKey[]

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

/** Forgets which museum, tour and exhibit were open. */
export async function clearSelection() {
  for (const [key, value] of Object.entries(noSelection)) {
    await secureStorage.storage.write(key as StoreKey, value)
  }
}

/** What the content server answers to a login, as far as the app uses it. */
export type LoginReply = Record<string, unknown> & { token: string; mobileAccess: string }

/** Keeps what a login has brought. After a failure nothing of the session stays. */
export async function openSession(username: string, reply: LoginReply) {
  const { storage } = secureStorage
  try {
    await storage.write('username', username)
    await storage.write('token', reply.token)
    for (const key of ['mobileAccess', 'clientId', 'userId'] as const) {
      await storage.write(key, String(reply[key] ?? null))
    }
    if (reply.mobileAccess === 'Public') {
      for (const key of brokerKeys) await storage.write(key, String(reply[key] ?? null))
      const { system, id } = await platform.device.profile()
      await storage.write('operatingSystem', system)
      await storage.write('deviceUniqueId', id)
    } else {
      for (const key of brokerKeys) await storage.delete(key)
    }
    PrivatePublicPicker.switchAccess(reply.mobileAccess === 'Public' ? 'Public' : 'Private')
  } catch (failure) {
    for (const key of sessionKeys) await storage.delete(key)
    throw failure
  }
}

/**
 * Ends the session: everything goes but the device's options. The access picker keeps its value until the
 * next login, so that the next start still removes what an account for private use has left.
 */
export async function deleteAllFromStorage() {
  const { storage } = secureStorage
  for (const key of await storage.keys()) {
    if (!keptKeys.includes(key) && !(key in noSelection)) await storage.delete(key)
  }
  await clearSelection()
}
