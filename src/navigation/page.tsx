import { observable } from 'mobx'
import { type ComponentType, type FC, lazy } from 'react'
import { reportFailure } from '../platform/reportFailure'

const pauseMs = 2000

/** How many pages have their code. */
export const loadedPages = observable.box(0)

/** A page whose code is loaded when it is first opened. A browser may need a connection for that, and waits. */
export function page<Props extends object>(load: () => Promise<ComponentType<Props>>): FC<Props> {
  const loadPatiently = async () => {
    for (;;) {
      try {
        const Page = await load()
        // Once React has it too.
        setTimeout(() => loadedPages.set(loadedPages.get() + 1))
        return { default: Page }
      } catch (failure) {
        reportFailure('Loading a page', failure)
        await new Promise(resolve => setTimeout(resolve, pauseMs))
      }
    }
  }
  return lazy(loadPatiently) as unknown as FC<Props>
}
