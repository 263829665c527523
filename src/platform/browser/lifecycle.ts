import type { Lifecycle, LifecycleState } from '../platform'
import { Subscribers } from '../subscribers'

/** The browser's back button has to have something to go back from, so one entry is kept in its history. */
function keepHistoryEntry() {
  history.pushState('app', '')
}

/** The key of a keyboard, and VoiceOver's gesture to leave, which an iPhone's web view gets as that key. */
export function onEscape(leave: () => void) {
  addEventListener('keydown', event => {
    if (event.key === 'Escape' && !event.defaultPrevented) leave()
  })
}

export function browserLifecycle(): Lifecycle {
  const listeners = new Subscribers<LifecycleState>()
  const backs = new Subscribers<void>()
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') return listeners.tell('resumed')
    listeners.tell('inactive')
    listeners.tell('paused')
  })
  if (history.state !== 'app') keepHistoryEntry()
  addEventListener('popstate', () => {
    keepHistoryEntry()
    backs.tell()
  })
  onEscape(() => backs.tell())
  return {
    subscribe: listener => listeners.add(listener),
    onBack: listener => backs.add(listener),
  }
}
