/*
 * Splits a gallery between React, which draws the page in front and its neighbours, and
 * GalleryMotion, which moves them by writing styles straight to the elements. Swipes, keys and
 * buttons all end in GalleryMotion; when it turns a page it calls `onPage`, and the parent is
 * expected to answer with a new `page`, which brings in the next neighbour.
 */
import NavigateBefore from '@mui/icons-material/NavigateBefore'
import NavigateNext from '@mui/icons-material/NavigateNext'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef } from 'react'
import { label } from '../../../localization/label'
import { GalleryMotion, type GalleryRules } from './GalleryMotion'

interface PhotoGalleryProps extends GalleryRules {
  /** The page in front, as `onPage` told it. */
  page: number
  /** Draws a page: its photo, or the ring while that loads. */
  drawPage: (page: number) => ReactNode
  /** What lies over the photos. */
  children?: ReactNode
}

const wholeArea = { position: 'absolute', inset: 0 }

/** Photos side by side, to be swiped and zoomed. */
export const PhotoGallery = observer(
  ({ page, drawPage, children, pages, fit, zoomRange, onPage }: PhotoGalleryProps) => {
    const area = useRef<HTMLDivElement>(null)
    const frame = useRef<HTMLDivElement>(null)
    const strip = useRef<HTMLDivElement>(null)
    const motion = useRef<GalleryMotion>(null)

    // A new motion starts on page 0 at the opening zoom, so callers must pass functions that keep
    // their identity between renders. `page` is left out on purpose: the motion counts its own
    // pages, and a turn must not restart it.
    useEffect(() => {
      if (!frame.current || !strip.current) return
      const own = new GalleryMotion(frame.current, strip.current, { pages, fit, zoomRange, onPage })
      motion.current = own
      return () => own.dispose()
    }, [pages, fit, zoomRange, onPage])
    // Arrow keys, plus and minus work at once, without a click first. The negative tabIndex lets a
    // script focus the area but keeps it out of the tab order.
    useEffect(() => area.current?.focus(), [])

    // On the first page `to` is -1: the button looks disabled but can still be pressed, and
    // `turnTo` limits the number to 0, so the page stays.
    const turner = (to: number, name: 'previous' | 'next', icon: ReactNode) =>
      pages > 1 && (
        <IconButton
          color="accent"
          aria-label={label(name)}
          // Neither gone nor `disabled`, which would take away the keyboard's focus, and with it the arrow keys.
          aria-disabled={to < 0 || to >= pages}
          onClick={() => motion.current?.turnTo(to)}
          // For keyboards and screen readers; a finger swipes through it.
          sx={{
            position: 'absolute',
            top: 'calc(50% - 22px)',
            [name === 'next' ? 'right' : 'left']: 8,
            bgcolor: 'background.paper',
            pointerEvents: 'none',
            '&:not(:focus-visible)': { opacity: 0 },
            '&[aria-disabled="true"]': { color: 'action.disabled' },
          }}
        >
          {icon}
        </IconButton>
      )

    // Each page sits at its own multiple of the width and the strip moves the opposite way: page 2
    // at 200% comes into view when the strip is at -200%. GalleryMotion finds the photo in front
    // by `data-page`. The keys keep a page's element, and its loaded photo, while it goes from
    // neighbour to front.
    return (
      <Box
        ref={area}
        tabIndex={-1}
        onKeyDown={event => motion.current?.press(event)}
        sx={{ position: 'relative', flex: 1, minHeight: 0, overflow: 'hidden', outline: 'none' }}
      >
        <Box ref={frame} sx={{ ...wholeArea, touchAction: 'none', userSelect: 'none' }}>
          <Box ref={strip} sx={wholeArea}>
            {[page - 1, page, page + 1]
              .filter(each => each >= 0 && each < pages)
              .map(each => (
                <Box
                  key={each}
                  data-page={each}
                  aria-hidden={each !== page}
                  sx={{ ...wholeArea, overflow: 'hidden' }}
                  style={{ transform: `translateX(${each * 100}%)` }}
                >
                  {drawPage(each)}
                </Box>
              ))}
          </Box>
        </Box>
        {turner(page - 1, 'previous', <NavigateBefore />)}
        {turner(page + 1, 'next', <NavigateNext />)}
        {children}
      </Box>
    )
  },
)
