import { observable } from 'mobx'
import { type ComponentType, isValidElement, lazy, type ReactElement, type ReactNode, useState } from 'react'
import { reportFailure } from '../platform/reportFailure'

const pauseMs = 2000

/** Counts the pages whose code has arrived. The stack follows it, to draw a waiting page as soon as it can. */
export const loadedPages = observable.box(0)

const arrivingViews = new Set<unknown>()

/** Whether the view is a page whose code is being loaded for the first time. False once a load has failed. */
export const isArriving = (view: ReactNode) => isValidElement(view) && arrivingViews.has(view.type)

/** Makes the view of a page for the stack, from the page's argument. */
export interface Page<Props> {
  (props: Props): ReactElement
  /** Fetches the page's code ahead, so that it opens without the waiting circle. */
  load(): Promise<unknown>
  /** The type of the views that it makes. */
  View: unknown
}

/** A page whose code is loaded when it is first opened. A load that fails, as it may offline, is tried again. */
export function page<Props = void>(
  loadCode: () => Promise<ComponentType<NoInfer<Props> & object>>,
): Page<Props> {
  type Code = ComponentType<Props & object>
  let code: Code | undefined
  let loading: Promise<Code> | undefined

  async function loadPatiently(): Promise<Code> {
    arrivingViews.add(View)
    while (!code) {
      try {
        code = await loadCode().finally(() => arrivingViews.delete(View))
      } catch (failure) {
        reportFailure('Loading a page', failure)
        await new Promise(resolve => setTimeout(resolve, pauseMs))
      }
    }
    loadedPages.set(loadedPages.get() + 1)
    return code
  }
  const load = () => (loading ??= loadPatiently())

  const Awaited = lazy(async () => ({ default: await load() })) as unknown as Code
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each page, when the table is loaded
  function View(props: Props & object) {
    const [Drawn] = useState(() => code ?? Awaited)
    return <Drawn {...props} />
  }
  return Object.assign((props: Props) => <View {...(props as Props & object)} />, { load, View })
}
