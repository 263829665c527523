import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { Component, type ReactNode, type RefObject, Suspense, useEffect, useRef } from 'react'
import { reportFailure } from '../platform/reportFailure'
import { options } from '../storage/options'
import { guardAgainstDoubleTaps } from './guardAgainstDoubleTaps'
import { loadedPages } from './page'
import { EntryContext, FailedPageContext } from './screen'
import type { Entry, Stack } from './stack'

/** What the stack shows in the place of a view. */
interface StandIns {
  /** While a page's code is loaded, and for a view that can't be drawn. */
  waiting: ReactNode
  /** For a page whose `initState` has failed. */
  failedPage: ReactNode
}

/** Shows the waiting circle in the place of a view that can't be drawn. */
class DrawingGuard extends Component<{ waiting: ReactNode; children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidCatch(failure: unknown) {
    reportFailure('Drawing a view', failure)
  }

  override render() {
    return this.state.failed ? this.props.waiting : this.props.children
  }
}

interface FocusKeeperProps {
  frame: RefObject<HTMLElement | null>
  isTop: boolean
}

/**
 * Focus goes with the visitor: to the title of what opens, so that screen readers say it, and back to where it was
 * when that closes. It is inside the view's `Suspense`, so its effect runs once the view's code has loaded.
 */
function FocusKeeper({ frame, isTop }: FocusKeeperProps) {
  const last = useRef<Element>(null)

  useEffect(() => {
    const { current: element } = frame
    if (!element || !isTop) return
    if (!element.contains(document.activeElement)) {
      const title = element.querySelector('[role="dialog"], h1')
      title?.setAttribute('tabindex', '-1')
      const target = last.current?.isConnected ? last.current : (title ?? element)
      if (target instanceof HTMLElement) target.focus({ preventScroll: true })
    }
    // An entry loses the focus when it is covered and made inert, so the focused element is noted as it changes.
    const remember = () => {
      last.current = document.activeElement
    }
    element.addEventListener('focusin', remember)
    return () => element.removeEventListener('focusin', remember)
  }, [frame, isTop])
  return null
}

interface EntryViewProps extends StandIns {
  entry: Entry
  isTop: boolean
  isVisible: boolean
}

const EntryView = observer(({ entry, isTop, isVisible, waiting, failedPage }: EntryViewProps) => {
  const frame = useRef<HTMLDivElement>(null)

  // Redraws as soon as a page's code has loaded. `Suspense` alone would keep the waiting circle for at least 300 ms.
  loadedPages.get()

  return (
    <Box
      ref={frame}
      tabIndex={-1}
      inert={!isTop}
      data-kind={entry.kind}
      sx={{
        position: 'absolute',
        inset: 0,
        isolation: 'isolate',
        '&, & :is(h1, [role="dialog"])': { outline: 'none' },
        visibility: isVisible ? 'visible' : 'hidden',
        bgcolor: entry.kind === 'page' ? 'background.default' : undefined,
      }}
      style={{ '--text-scale': options.textSize } as React.CSSProperties}
    >
      <EntryContext value={entry}>
        <DrawingGuard waiting={waiting}>
          <Suspense fallback={waiting}>
            <FailedPageContext value={entry.kind === 'page' ? failedPage : null}>
              {entry.view}
            </FailedPageContext>
            <FocusKeeper frame={frame} isTop={isTop} />
          </Suspense>
        </DrawingGuard>
      </EntryContext>
    </Box>
  )
})

/** Draws the stack: the top page with the dialogs above it; the pages below stay alive, out of reach. */
export const StackView = observer(({ stack, ...standIns }: { stack: Stack } & StandIns) => {
  useEffect(guardAgainstDoubleTaps, [])
  const { entries } = stack
  const topPage = entries.findLastIndex(entry => entry.kind === 'page')
  return entries.map((entry, index) => (
    <EntryView
      key={entry.id}
      entry={entry}
      isTop={index === entries.length - 1}
      isVisible={index >= topPage}
      {...standIns}
    />
  ))
})
