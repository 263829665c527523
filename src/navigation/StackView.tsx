import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { Component, type ReactNode, Suspense, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { reportFailure } from '../platform/reportFailure'
import { readTextSize } from '../services/storedValues'
import { Waiting } from '../shared/Waiting'
import { EntryContext } from './screen'
import type { Entry, Stack } from './stack'

/** Shows the waiting circle in the place of a view that can't be drawn. */
class DrawingGuard extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidCatch(failure: unknown) {
    reportFailure('Drawing a view', failure)
  }

  override render() {
    return this.state.failed ? <Waiting /> : this.props.children
  }
}

interface EntryViewProps {
  entry: Entry
  isTop: boolean
  isVisible: boolean
}

function EntryView({ entry, isTop, isVisible }: EntryViewProps) {
  const frame = useRef<HTMLDivElement>(null)
  const focused = useRef<Element>(null)
  const [textScale, setTextScale] = useState<number>()

  useEffect(() => {
    readTextSize().then(setTextScale, failure => reportFailure('Reading the text size', failure))
  }, [])

  // Focus goes with the visitor: into what opens, and back to where it was when that closes. Covered
  // entries are inert, which takes the focus away, so the place is kept before.
  useLayoutEffect(() => {
    const element = frame.current
    if (!element || !isTop) return
    if (!element.contains(document.activeElement)) {
      const last = focused.current
      if (last instanceof HTMLElement && last.isConnected) last.focus()
      else element.focus()
    }
    const remember = () => {
      focused.current = document.activeElement
    }
    element.addEventListener('focusin', remember)
    return () => element.removeEventListener('focusin', remember)
  }, [isTop])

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
        outline: 'none',
        visibility: isVisible ? 'visible' : 'hidden',
        bgcolor: entry.kind === 'page' ? 'background.default' : undefined,
      }}
      style={{ '--text-scale': textScale } as React.CSSProperties}
    >
      <EntryContext value={entry}>
        <DrawingGuard>
          <Suspense fallback={<Waiting />}>{entry.view}</Suspense>
        </DrawingGuard>
      </EntryContext>
    </Box>
  )
}

/** Draws the stack: the top page with the dialogs above it; the pages below stay alive, out of reach. */
export const StackView = observer(({ stack }: { stack: Stack }) => {
  const { entries } = stack
  const topPage = entries.findLastIndex(entry => entry.kind === 'page')
  return entries.map((entry, index) => (
    <EntryView
      key={entry.id}
      entry={entry}
      isTop={index === entries.length - 1}
      isVisible={index >= topPage}
    />
  ))
})
