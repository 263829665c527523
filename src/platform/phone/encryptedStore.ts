import { SecureStorage } from '@aparajita/capacitor-secure-storage'
import type { EncryptedStore } from '../platform'

/** The keychain on iOS, the keystore on Android. */
export const phoneEncryptedStore: EncryptedStore = {
  read: key => SecureStorage.getItem(key),
  write: (key, value) => SecureStorage.setItem(key, value),
  delete: key => SecureStorage.removeItem(key),
  keys: () => SecureStorage.keys(),
}
