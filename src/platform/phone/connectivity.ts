import { type ConnectionStatus, Network } from '@capacitor/network'
import type { Connectivity, ConnectivityState } from '../platform'
import { Subscribers } from '../subscribers'

function stateOf({ connected, connectionType }: ConnectionStatus): ConnectivityState {
  if (!connected) return 'none'
  return connectionType === 'cellular' ? 'mobile' : 'wifi'
}

export async function phoneConnectivity(): Promise<Connectivity> {
  const listeners = new Subscribers<ConnectivityState>()
  // Android also sends the event when only the quality of the connection changes.
  let last: ConnectivityState
  await Network.addListener('networkStatusChange', status => {
    const state = stateOf(status)
    if (state === last) return
    last = state
    listeners.tell(state)
  })
  return {
    state: async () => stateOf(await Network.getStatus()),
    subscribe: listener => listeners.add(listener),
  }
}
