import { observable } from 'mobx'

/**
 * Only one tab of a browser can have the database. While another one does, the state is "waiting" and every
 * operation waits with it; it is "open" again once that tab is closed.
 */
export const databaseTab = observable({ state: 'open' as 'open' | 'waiting' })
