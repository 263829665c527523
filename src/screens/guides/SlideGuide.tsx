/*
 * Shows slides in a sideways scrolling box that snaps to one slide at a time, with the page dots
 * and a button laid over its lower part. Position flows one way: each scroll event hands the box
 * to the state, which stores the place in slides, and the dots and the button's text follow from
 * it. Arrow keys bubble up to the outer box; the state then scrolls the pager, and the resulting
 * scroll events move the dots. `state.attach` must therefore stay on the box that really scrolls.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import type { ReactNode } from 'react'
import { screen } from '../../navigation/screen'
import { BackButton } from '../../shared/bars/BackButton'
import { keepToastsAbove } from '../../shared/bars/bottomBars'
import { PageDots } from './PageDots'
import { SlideGuideState } from './SlideGuideState'
import { type Slide, SlideView } from './SlideView'

interface SlideGuideProps {
  /**
   * The state takes the length once, when it is constructed, so the list must not grow or shrink
   * while the guide is open. Pictures serve as React keys and must differ from each other.
   */
  slides: readonly Slide[]
  hasBackButton?: boolean
  /**
   * Asked again on drawing: with three slides it gets false at position 1.99 and true from 2 on. A
   * single slide gives true from the start.
   */
  buttonText: (onLastPage: boolean) => string
  onButton: () => void
  /** One line of 44 pixels below the dots and the button. */
  children?: ReactNode
}

/** A picture book over the whole screen: slides to swipe through, and one button that leaves it. */
export const SlideGuide = screen<SlideGuideState, SlideGuideProps>(SlideGuideState, ({ state, props }) => (
  <Box
    component="main"
    onKeyDown={event => state.onKey(event)}
    sx={{ position: 'relative', height: 1, bgcolor: 'primary.main', color: 'primary.contrastText' }}
  >
    <Box
      ref={state.attach}
      tabIndex={0}
      onScroll={event => state.onScroll(event.currentTarget)}
      sx={{
        height: props.children ? 'calc(100% - 44px)' : 1,
        display: 'flex',
        overflowX: 'auto',
        overflowY: 'hidden',
        scrollSnapType: 'x mandatory',
        scrollbarWidth: 'none',
        // It has the focus from the start, and a ring around the whole screen would mark nothing.
        outline: 'none !important',
        boxShadow: 'none !important',
        containerType: 'size',
        '@media (prefers-reduced-motion: no-preference)': { scrollBehavior: 'smooth' },
      }}
    >
      {props.slides.map((slide, index) => (
        <SlideView key={slide.picture ?? index} slide={slide} />
      ))}
    </Box>
    {props.hasBackButton && (
      <BackButton
        sx={{
          position: 'absolute',
          top: 'max(30px, env(safe-area-inset-top))',
          left: 8,
          '& svg': { fontSize: 30 },
        }}
      />
    )}
    <Box
      ref={keepToastsAbove}
      sx={{ position: 'absolute', insetInline: 0, bottom: 'max(3%, env(safe-area-inset-bottom))' }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', pr: '10px' }}>
        <Box sx={{ flex: 2 }} />
        <PageDots state={state} names={props.slides.map(slide => slide.caption())} />
        <Box sx={{ flex: 1 }} />
        <Button
          color="secondary"
          disableElevation={false}
          onClick={props.onButton}
          sx={{ flexShrink: 0, px: 2.5, ml: 1 }}
        >
          {props.buttonText(state.onLastPage)}
        </Button>
      </Box>
      {props.children}
    </Box>
  </Box>
))
