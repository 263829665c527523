/*
 * Draws the offer held by `Removals` as a snackbar, which goes after five seconds or when the
 * visitor takes it up. An anchor box measures how far the page's other bottom bars reach above it,
 * and the snackbar is raised by that much. The box is rendered even without an offer, since the
 * measuring needs it.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Snackbar from '@mui/material/Snackbar'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect, useRef, useState } from 'react'
import { S } from '../../localization/S'
import { bottomBars, keepToastsAbove } from '../../shared/bars/bottomBars'
import { atMostTwoLines, maxListWidth, textSize } from '../../shared/theme'
import type { Removals } from './Removals'

const shownMs = 5000

const topOf = (element: Element) => element.getBoundingClientRect().top

/**
 * Names the favourite that was removed last and offers to put it back. It floats above the bars and buttons at the
 * bottom of its page, the open ring of the code menu too.
 */
export const UndoBar = observer(({ removals }: { removals: Removals }) => {
  const place = useRef<HTMLDivElement>(null)
  const [rise, setRise] = useState(0)
  // Copied while rendering and not in the effect, because an observer tracks just what is read
  // during its render.
  const bars = [...bottomBars]
  // Has no dependency list and so measures after every render. This settles, as setting the same
  // number again changes nothing.
  useLayoutEffect(() => {
    const own = place.current!
    // Leaves out bars of other pages, and any inside this box: the snackbar would otherwise push
    // itself up.
    const others = bars.filter(bar => own.parentElement!.contains(bar) && !own.contains(bar))
    // With its own top at 700 and others at 640 and 720, the rise is 60 and the snackbar sits 68
    // pixels up. Its own top is among the values, so the rise is never negative.
    setRise(topOf(own) - Math.min(...[own, ...others].map(topOf)))
  })

  // Only the timeout ends the offer here. A click elsewhere or the Escape key also calls
  // `onClose`, but is ignored.
  return (
    <Box ref={place} sx={{ position: 'relative' }}>
      {removals.undoable && (
        <Snackbar
          key={removals.count}
          open
          autoHideDuration={shownMs}
          onClose={(_event, reason) => reason === 'timeout' && removals.endOffer()}
          anchorOrigin={{ vertical: 'bottom', horizontal: 'center' }}
          message={removals.undoable.name}
          action={
            <Button variant="text" color="secondary" onClick={() => void removals.undo()}>
              {S.undo}
            </Button>
          }
          ref={keepToastsAbove}
          style={{ position: 'absolute', inset: `auto 10px ${rise + 8}px`, transform: 'none' }}
          slotProps={{
            content: {
              sx: {
                flex: 'none',
                width: 1,
                flexWrap: 'nowrap',
                minWidth: 0,
                maxWidth: maxListWidth - 20,
                py: 0.5,
                borderRadius: '10px',
                color: 'common.white',
                bgcolor: 'grey.800',
                backgroundImage: 'none',
                fontSize: textSize(15),
                '& .MuiSnackbarContent-message': { ...atMostTwoLines, p: 0 },
                '& .MuiSnackbarContent-action': { flexShrink: 0 },
                '& button': { fontSize: 'inherit' },
              },
            },
          }}
        />
      )}
    </Box>
  )
})
