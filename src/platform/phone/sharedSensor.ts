import { reportFailure } from '../reportFailure'
import { Subscribers } from '../subscribers'

interface NativeSensor<News> {
  start(tell: (news: News) => void): Promise<void>
  /** Also follows a start that has failed halfway. */
  stop(): Promise<void>
}

/**
 * Makes a `subscribe` of a sensor that the phone has only once: it runs while anybody listens. Starts and stops keep
 * their order, so that a slow stop can't end the next start.
 */
export function sharedSensor<News>(name: string, sensor: NativeSensor<News>) {
  const listeners = new Subscribers<News>()
  let last = Promise.resolve()
  const inTurn = (what: string, step: () => Promise<void>) => {
    last = last.then(step).catch(failure => reportFailure(`${what} ${name}`, failure))
  }
  return (listener: (news: News) => void) => {
    if (listeners.isEmpty) inTurn('Starting', () => sensor.start(news => listeners.tell(news)))
    const remove = listeners.add(listener)
    return () => {
      if (listeners.isEmpty) return
      remove()
      if (listeners.isEmpty) inTurn('Stopping', () => sensor.stop())
    }
  }
}
