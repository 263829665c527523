import { secureStorage } from '../storage/secureStorage'

/** The session's token, for the header of requests to the content server. */
export const readToken = () => secureStorage.storage.read('token')

/** The name that the session was opened with; "guest" for a guest. */
export const getUsername = () => secureStorage.storage.read('username')

/** The visitor's own age category: "1", "2" or "3". */
export const readAgeCategoryId = () => secureStorage.storage.read('staticAgecategoryid')

/** The factor by which the visitor's texts are scaled; 1 when none is stored. */
export async function readTextSize(): Promise<number> {
  const factor = Number.parseFloat((await secureStorage.storage.read('textSize')) ?? '')
  return Number.isFinite(factor) && factor > 0 ? factor : 1
}
