import { type ComponentType, type FC, lazy } from 'react'
import { reportFailure } from '../platform/reportFailure'

const pauseMs = 2000

/** A page whose code is loaded when it is first opened. A browser may need a connection for that, and waits. */
export function page<Props extends object>(load: () => Promise<ComponentType<Props>>): FC<Props> {
  const loadPatiently = async () => {
    for (;;) {
      try {
        return { default: await load() }
      } catch (failure) {
        reportFailure('Loading a page', failure)
        await new Promise(resolve => setTimeout(resolve, pauseMs))
      }
    }
  }
  return lazy(loadPatiently) as unknown as FC<Props>
}
