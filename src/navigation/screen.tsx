import { observer } from 'mobx-react-lite'
import { createContext, type FC, type ReactNode, useContext, useEffect, useState } from 'react'
import { inBackground } from '../platform/reportFailure'
import { tryOrTell } from '../services/tryOrTell'
import { type Entry, refuseBack } from './stack'

interface ScreenState {
  /** Runs once, when the view has opened. */
  initState?(): void | Promise<void>
  /** Ends the timers, subscriptions and players of the state; runs when the view has gone. */
  dispose?(): void
}

export const EntryContext = createContext<Entry | null>(null)

/** What a page shows when its `initState` has failed. Null inside a dialog, and for the parts of a page. */
export const FailedPageContext = createContext<ReactNode>(null)

/** The page or dialog that a view stands on. */
export function useEntry(): Entry {
  const entry = useContext(EntryContext)
  if (!entry) throw new Error('This view needs an entry of the stack around it')
  return entry
}

/**
 * A view with a state class: one state for as long as the view is open, redrawn when it changes. The
 * state is made with the entry that it stands on and the view's first properties.
 *
 * When `initState` fails, the visitor is told, and the back key works again where it was refused.
 */
export function screen<State extends object, Props extends object = object>(
  StateClass: new (entry: Entry, props: Props) => State,
  draw: (screen: { state: State; props: Props; entry: Entry }) => ReactNode,
): FC<Props> {
  const View = (props: Props) => {
    const entry = useEntry()
    const failedPage = useContext(FailedPageContext)
    const [state] = useState(() => new StateClass(entry, props))
    const [hasFailed, setFailed] = useState(false)

    useEffect(() => {
      const life: ScreenState = state
      const open = async () => {
        try {
          await life.initState?.()
        } catch (failure) {
          if (entry.onBack === refuseBack) entry.onBack = undefined
          setFailed(true)
          throw failure
        }
      }
      const what = `Opening ${StateClass.name}`
      // The failed page tells the visitor itself; a dialog or a part of a page needs the toast.
      if (failedPage) inBackground(what, open())
      else void tryOrTell(what, open)
      return () => life.dispose?.()
    }, [state, entry, failedPage])

    // Drawn in any case, since `draw` may call hooks.
    const drawn = draw({ state, props, entry })
    if (hasFailed && failedPage) return failedPage
    return <FailedPageContext value={null}>{drawn}</FailedPageContext>
  }
  return observer(View)
}
