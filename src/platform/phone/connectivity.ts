import { type ConnectionStatus, Network } from '@capacitor/network'
import type { Connectivity, ConnectivityState, Lifecycle } from '../platform'
import { inBackground } from '../reportFailure'
import { Subscribers } from '../subscribers'

const pollingMs = 5000

function stateOf({ connected, connectionType }: ConnectionStatus): ConnectivityState {
  if (!connected) return 'none'
  return connectionType === 'cellular' ? 'mobile' : 'wifi'
}

export async function phoneConnectivity(lifecycle: Lifecycle): Promise<Connectivity> {
  const listeners = new Subscribers<ConnectivityState>()
  let known: ConnectivityState | undefined

  /** Events and readings both pass here, so whoever has read "none" is told when that is over. */
  function note(status: ConnectionStatus) {
    const state = stateOf(status)
    // Android also sends its event when only the quality of the connection changes.
    const hasChanged = state !== known
    known = state
    if (hasChanged) listeners.tell(state)
    return state
  }
  const read = async () => note(await Network.getStatus())
  const refresh = () => inBackground('Reading the connectivity', read())

  await Network.addListener('networkStatusChange', note)
  // Android's plugin sends no events while the app is in the background, where its downloads go on.
  let polling: ReturnType<typeof setInterval> | undefined
  lifecycle.subscribe(state => {
    clearInterval(polling)
    if (state === 'resumed') refresh()
    else polling = setInterval(refresh, pollingMs)
  })
  return { state: read, subscribe: listener => listeners.add(listener) }
}
