import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { observer } from 'mobx-react-lite'
import type { SlideGuideState } from './SlideGuideState'

interface PageDotsProps {
  state: SlideGuideState
  /** What each slide is called by screen readers. */
  names: readonly string[]
}

const dot = { width: '55%', aspectRatio: '1', borderRadius: '50%' }

/** A dot for each slide, and one that follows the swipe. They shrink where the button beside them is long. */
export const PageDots = observer(({ state, names }: PageDotsProps) => (
  <Box sx={{ position: 'relative', display: 'flex', flex: `0 1 ${44 * names.length}px`, minWidth: 0 }}>
    {names.map((name, index) => (
      <ButtonBase
        key={name}
        aria-label={name}
        aria-current={Math.round(state.pageNotifier) === index}
        onClick={() => state.showPage(index)}
        sx={{ flex: 1, minWidth: 0, minHeight: 44 }}
      >
        <Box sx={{ ...dot, bgcolor: 'grey.400' }} />
      </ButtonBase>
    ))}
    <Box
      aria-hidden
      style={{ transform: `translateX(${state.pageNotifier * 100}%)` }}
      sx={{
        position: 'absolute',
        inset: 0,
        width: `${100 / names.length}%`,
        display: 'grid',
        placeItems: 'center',
        pointerEvents: 'none',
      }}
    >
      <Box sx={{ ...dot, bgcolor: 'secondary.main' }} />
    </Box>
  </Box>
))
