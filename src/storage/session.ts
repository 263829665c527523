import { runInAction } from 'mobx'
import { PrivatePublicPicker } from '../config'
import { platform } from '../platform/platform'
import { options } from './options'
import { type StoreKey, secureStorage } from './secureStorage'
import { clearSelection } from './selection'
import { storedValues, text } from './storedValues'

const account = storedValues({
  // Any stored token makes a session, even an empty one.
  token: { ...text('token'), parse: (stored: string | null) => stored },
  username: text('username'),
  userId: text('userId', 'null'),
  clientId: text('clientId', 'null'),
  mobileAccess: text('mobileAccess'),
})

/** The session's account at the location service. Accounts for private use have none. */
export const brokerAccount = storedValues({
  morvikClientId: text('morvikClientId', 'null'),
  rabbitPassword: text('rabbitPassword', 'null'),
  rabbitQueueNameForConsumption: text('rabbitQueueNameForConsumption', 'null'),
  rabbitExchangeNameForPublishing: text('rabbitExchangeNameForPublishing', 'null'),
})

/** How visit events name this device. */
export const deviceIdentity = storedValues({
  deviceUniqueId: text('deviceUniqueId'),
  operatingSystem: text('operatingSystem'),
})

/** Who is signed in. */
export const session = {
  /** Null without a session. */
  get token() {
    return account.token
  },
  /** The e-mail address that the session was opened with; "guest" for a guest. */
  get username() {
    return account.username
  },
  get userId() {
    return account.userId
  },
  get clientId() {
    return account.clientId
  },
  /** Without a session, too. */
  get isGuest() {
    return (account.username ?? 'guest') === 'guest'
  },
  /** False for an account for private use. Without a session there is only the public catalogue. */
  get isPublic() {
    return (account.mobileAccess ?? 'Public') === 'Public'
  },
}

/** What the content server answers to a login, as far as the app uses it. */
export type LoginReply = Record<string, unknown> & { token: string; mobileAccess: string }

/**
 * Keeps what a login has brought, in place of an earlier session. The token comes last and makes the
 * session: a login that fails or is interrupted leaves none.
 */
export async function openSession(username: string, reply: LoginReply) {
  const { token, mobileAccess } = reply
  const field = (name: string) => String(reply[name] ?? null)
  const sessionKeys = [...account.keys, ...brokerAccount.keys]
  try {
    await forget(sessionKeys)
    await account.set({ username, mobileAccess, clientId: field('clientId'), userId: field('userId') })
    if (session.isPublic) {
      await brokerAccount.set({
        morvikClientId: field('morvikClientId'),
        rabbitPassword: field('rabbitPassword'),
        rabbitQueueNameForConsumption: field('rabbitQueueNameForConsumption'),
        rabbitExchangeNameForPublishing: field('rabbitExchangeNameForPublishing'),
      })
      const { system, id } = await platform.device.profile()
      await deviceIdentity.set({ operatingSystem: system, deviceUniqueId: id })
    }
    await options.set({ textSize: 1 })
    await options.storeDefaults('autoSuggest', 'autoSound', 'autoPlay')
    PrivatePublicPicker.switchAccess(session.isPublic ? 'Public' : 'Private')
    await account.set({ token })
  } catch (failure) {
    await forget(sessionKeys)
    throw failure
  }
}

/**
 * Whether an account for private use was the last to sign in. It stays so after the logout, so that the next start
 * removes what that account has left. For who is signed in now, see `session.isPublic`.
 */
export const wasLastLoginPrivate = () => PrivatePublicPicker.currentAccess === 'Private'

/** Ends the session at once: everything goes but the device's options. The token leaves the device first. */
export async function deleteAllFromStorage() {
  const isKept = (key: StoreKey) => options.keys.includes(key) && key !== 'textSize'
  const others = secureStorage.storage.keys().filter(key => key !== 'token' && !isKept(key))
  await Promise.all(runInAction(() => [forget(['token', ...others]), clearSelection()]))
}

/** A key that can't be deleted keeps none of the others. */
async function forget(keys: readonly StoreKey[]) {
  const outcomes = await Promise.allSettled(keys.map(key => secureStorage.storage.delete(key)))
  const failed = outcomes.find(outcome => outcome.status === 'rejected')
  if (failed) throw failed.reason
}
