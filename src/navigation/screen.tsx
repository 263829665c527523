import { observer } from 'mobx-react-lite'
import { createContext, type FC, type ReactNode, useContext, useEffect, useState } from 'react'
import { inBackground } from '../platform/reportFailure'
import type { Entry } from './stack'

export interface ScreenState {
  /** Runs once, when the view has opened. */
  initState?(): void | Promise<void>
  /** Ends the timers, subscriptions and players of the state; runs when the view has gone. */
  dispose?(): void
}

export const EntryContext = createContext<Entry | null>(null)

/** The page or dialog that a view stands on. */
export function useEntry(): Entry {
  const entry = useContext(EntryContext)
  if (!entry) throw new Error('This view needs an entry of the stack around it')
  return entry
}

/**
 * A view with a state class: one state for as long as the view is open, redrawn when it changes. The
 * state is made with the entry that it stands on and the view's first properties.
 */
export function screen<State extends object, Props extends object = object>(
  StateClass: new (entry: Entry, props: Props) => State,
  draw: (screen: { state: State; props: Props; entry: Entry }) => ReactNode,
): FC<Props> {
  const View = (props: Props) => {
    const entry = useEntry()
    const [state] = useState(() => new StateClass(entry, props))
    useEffect(() => {
      const life: ScreenState = state
      inBackground(`Opening ${StateClass.name}`, Promise.resolve(life.initState?.()))
      return () => life.dispose?.()
    }, [state])
    return draw({ state, props, entry })
  }
  return observer(View)
}
