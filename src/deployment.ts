/** Everything that a deployment sets. The defaults fit the local content server. */
const settings = import.meta.env

/** The content server's base address, with "/" at its end. */
export const apiUrl: string =
  settings.QUENVALDE_API_URL || new URL('/api/', globalThis.location?.origin ?? 'http://localhost').href

/** The password of the shared guest account. */
export const guestPassword: string = settings.QUENVALDE_GUEST_PASSWORD || '12345'
