import { reportFailure } from '../reportFailure'
import { Subscribers } from '../subscribers'

interface NativeSensor<News> {
  start(tell: (news: News) => void): Promise<void>
  /** Also follows a start that has failed halfway. */
  stop(): Promise<void>
}

/**
 * A sensor that the phone has only once: it runs while anybody listens. Starts and stops keep their order, so that a
 * slow stop can't end the next start.
 */
export function sharedSensor<News>(name: string, sensor: NativeSensor<News>) {
  const listeners = new Subscribers<News>()
  let isRunning = false
  let last = Promise.resolve()
  const inTurn = (what: string, step: () => Promise<void>) => {
    last = last.then(step).catch(failure => reportFailure(`${what} ${name}`, failure))
  }
  const start = () =>
    inTurn('Starting', async () => {
      if (isRunning) return
      await sensor.start(news => listeners.tell(news))
      isRunning = true
    })
  const stop = () =>
    inTurn('Stopping', () => {
      isRunning = false
      return sensor.stop()
    })

  return {
    subscribe(listener: (news: News) => void) {
      if (listeners.isEmpty) start()
      const remove = listeners.add(listener)
      return () => {
        if (listeners.isEmpty) return
        remove()
        if (listeners.isEmpty) stop()
      }
    },

    /** Starts the sensor for those who listen, if its start has failed. */
    retry() {
      if (!listeners.isEmpty) start()
    },

    /** Starts the sensor anew for those who listen, when it has ended by itself. */
    restart() {
      if (listeners.isEmpty) return
      stop()
      start()
    },
  }
}
