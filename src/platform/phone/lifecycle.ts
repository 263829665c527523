import { App } from '@capacitor/app'
import type { Lifecycle, LifecycleState } from '../platform'
import { Subscribers } from '../subscribers'

export async function phoneLifecycle(): Promise<Lifecycle> {
  const listeners = new Subscribers<LifecycleState>()
  const backs = new Subscribers<void>()
  await App.addListener('appStateChange', ({ isActive }) => listeners.tell(isActive ? 'resumed' : 'inactive'))
  await App.addListener('pause', () => listeners.tell('paused'))
  await App.addListener('backButton', () => backs.tell())
  return {
    subscribe: listener => listeners.add(listener),
    onBack: listener => backs.add(listener),
  }
}
