import { SecureStorage } from '@aparajita/capacitor-secure-storage'
import { Preferences } from '@capacitor/preferences'
import type { EncryptedStore } from '../platform'
import { reportFailure } from '../reportFailure'

/** The keychain on iOS, the keystore on Android. */
export async function phoneEncryptedStore(): Promise<EncryptedStore> {
  await forgetEarlierInstallation()
  return {
    // Android can lose the key to a value, when the device is restored for example: then the value is lost too.
    read: key =>
      SecureStorage.getItem(key).catch(failure => {
        reportFailure(`Reading "${key}"`, failure)
        return null
      }),
    write: (key, value) => SecureStorage.setItem(key, value),
    delete: key => SecureStorage.removeItem(key),
    keys: () => SecureStorage.keys(),
  }
}

/** iOS keeps the keychain when the app is removed: a session without the rest of its data would come back. */
async function forgetEarlierInstallation() {
  const key = 'isInstalled'
  if ((await Preferences.get({ key })).value !== null) return
  await SecureStorage.clear()
  await Preferences.set({ key, value: 'true' })
}
