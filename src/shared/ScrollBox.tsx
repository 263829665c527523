import KeyboardArrowDown from '@mui/icons-material/KeyboardArrowDown'
import Box from '@mui/material/Box'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { thinScrollbar } from './thinScrollbar'

const fadeHeight = '56px'
const fadingEnd = { maskImage: `linear-gradient(to top, transparent 12px, black ${fadeHeight})` }

/**
 * The part of a flex column that scrolls when room is short. While there is more below, its end fades and an arrow
 * points down: iPhones show no scrollbar until the finger moves.
 */
export function ScrollBox({ children }: { children: ReactNode }) {
  const scroller = useRef<HTMLDivElement>(null)
  const end = useRef<HTMLDivElement>(null)
  const [hasMore, setHasMore] = useState(false)
  const [fits, setFits] = useState(false)

  useEffect(() => {
    const onChange = (changes: IntersectionObserverEntry[]) => {
      const showsEnd = changes.at(-1)!.isIntersecting
      setHasMore(!showsEnd)
      setFits(showsEnd && scroller.current?.scrollTop === 0)
    }
    const observer = new IntersectionObserver(onChange, {
      root: scroller.current,
      // Heights are fractional, so the end may lie a part of a pixel outside.
      rootMargin: '2px',
    })
    observer.observe(end.current!)
    return () => observer.disconnect()
  }, [])

  return (
    <Box sx={{ position: 'relative', display: 'flex', flexDirection: 'column', minHeight: 0 }}>
      <Box
        ref={scroller}
        // Lets the arrow keys scroll it.
        tabIndex={hasMore ? 0 : -1}
        // Lets a sheet be swiped away by content that has nothing to scroll.
        style={fits ? { touchAction: 'pinch-zoom' } : undefined}
        sx={{
          overflowY: 'auto',
          // Makes the browser scroll the line that is being typed clear of the fade.
          scrollPaddingBottom: fadeHeight,
          ...thinScrollbar,
          ...(hasMore && fadingEnd),
        }}
      >
        {children}
        <div ref={end} />
      </Box>
      {hasMore && (
        <KeyboardArrowDown
          sx={{ position: 'absolute', bottom: 0, alignSelf: 'center', pointerEvents: 'none' }}
        />
      )}
    </Box>
  )
}
