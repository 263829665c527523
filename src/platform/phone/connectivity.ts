import { type ConnectionStatus, Network } from '@capacitor/network'
import type { Connectivity, ConnectivityState } from '../platform'
import { Subscribers } from '../subscribers'

function stateOf({ connected, connectionType }: ConnectionStatus): ConnectivityState {
  if (!connected) return 'none'
  return connectionType === 'cellular' ? 'mobile' : 'wifi'
}

export async function phoneConnectivity(): Promise<Connectivity> {
  const listeners = new Subscribers<ConnectivityState>()
  await Network.addListener('networkStatusChange', status => listeners.tell(stateOf(status)))
  return {
    state: async () => stateOf(await Network.getStatus()),
    subscribe: listener => listeners.add(listener),
  }
}
