/*
 * Tells whether the browser is offline, on mobile data or otherwise online, both on request and at
 * each online or offline event.
 */
import type { Connectivity, ConnectivityState } from '../platform'
import { Subscribers } from '../subscribers'

/** Not every browser tells the kind of connection. */
const connection = () => (navigator as Navigator & { connection?: { type?: string } }).connection

function currentState(): ConnectivityState {
  if (!navigator.onLine) return 'none'
  // An unknown kind of connection counts as 'wifi', as does any kind other than cellular.
  return connection()?.type === 'cellular' ? 'mobile' : 'wifi'
}

export function browserConnectivity(): Connectivity {
  const listeners = new Subscribers<ConnectivityState>()
  const tell = () => listeners.tell(currentState())
  addEventListener('online', tell)
  addEventListener('offline', tell)
  return {
    state: async () => currentState(),
    subscribe: listener => listeners.add(listener),
  }
}
