import { App } from '@capacitor/app'
import { Capacitor } from '@capacitor/core'
import { onEscape } from '../browser/lifecycle'
import type { Lifecycle, LifecycleState } from '../platform'
import { Subscribers } from '../subscribers'

export async function phoneLifecycle(): Promise<Lifecycle> {
  const listeners = new Subscribers<LifecycleState>()
  const backs = new Subscribers<void>()
  // "pause" comes on Android when something covers the app, on iOS when the app has left the screen; the other
  // event that the app is not active any more comes the other way round.
  const isIos = Capacitor.getPlatform() === 'ios'
  const [pause, notActive]: LifecycleState[] = isIos ? ['paused', 'inactive'] : ['inactive', 'paused']
  await App.addListener('pause', () => listeners.tell(pause))
  await App.addListener('appStateChange', ({ isActive }) => listeners.tell(isActive ? 'resumed' : notActive))
  await App.addListener('backButton', () => backs.tell())
  if (isIos) onEscape(() => backs.tell())
  return {
    subscribe: listener => listeners.add(listener),
    onBack: listener => backs.add(listener),
  }
}
