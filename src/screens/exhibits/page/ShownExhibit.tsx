/*
 * Lays out the page of one exhibit around a single scrolling box. The back button and the header's
 * buttons lie over that box and don't scroll, while the photos, the title and the text are inside
 * it. What the visitor does goes to the `ShownExhibitState` that the page is built with, except
 * for swipes over the text, which go straight to `onSwipe` of the props.
 */
import Box from '@mui/material/Box'
import { screen } from '../../../navigation/screen'
import { BackButton } from '../../../shared/bars/BackButton'
import { fadingIn } from '../../../shared/fadingIn'
import type { SwipeDirection } from '../../../shared/gestures/swipeOf'
import { PhotoCarousel } from '../../../shared/media/PhotoCarousel'
import { inLandscape } from '../../../shared/theme'
import { thinScrollbar } from '../../../shared/thinScrollbar'
import { options } from '../../../storage/options'
import { ExhibitText } from './ExhibitText'
import { ExhibitTitle } from './ExhibitTitle'
import { headerButtons } from './headerButtons'
import { roundButton } from './RoundButton'
import { type ShownExhibitProps, ShownExhibitState } from './ShownExhibitState'

/**
 * One exhibit. Its photos scroll away with the text, and its title stays at the top, below the buttons. Turned, the
 * photos stand beside the text: above it they would leave it no room.
 */
export const ShownExhibit = screen<
  ShownExhibitState,
  ShownExhibitProps & { onSwipe: (to: SwipeDirection) => void }
>(ShownExhibitState, ({ state, props: { onSwipe } }) => {
  const { exhibit } = state
  // Called as a plain function, since the title needs the number of buttons. With two of them, a
  // turned phone keeps at least 6 + 50 * 2 = 106 px free at the title's end.
  const buttons = headerButtons(state)
  // The scrolling box isolates its layers, so the photos' `zIndex` of 2 counts only inside it,
  // where it puts them over the title's strip and the coloured ground above that. The buttons come
  // earlier in the document and stay on top only because of this isolation. `containerType:
  // 'size'` makes `100cqh` the height of the scrolling box, and it needs the box's own `height`,
  // as the content no longer gives it one.
  return (
    <Box
      sx={{
        position: 'relative',
        ...fadingIn,
      }}
    >
      <Box sx={{ position: 'absolute', zIndex: 2, top: 6, left: 6 }}>
        <BackButton sx={roundButton} />
      </Box>
      <Box sx={{ position: 'absolute', zIndex: 2, top: 6, right: 6, display: 'flex', gap: '6px' }}>
        {buttons}
      </Box>
      <Box
        onScroll={() => state.scrollListener()}
        // Lets the arrow keys scroll the text.
        tabIndex={0}
        sx={{ height: 1, isolation: 'isolate', overflowY: 'auto', containerType: 'size', ...thinScrollbar }}
      >
        <Box
          sx={{
            display: 'flex',
            flexDirection: 'column',
            minHeight: 1,
            [inLandscape]: { flexDirection: 'row' },
          }}
        >
          <Box
            sx={{
              flex: 'none',
              position: 'relative',
              zIndex: 2,
              bgcolor: 'background.default',
              height: 'calc(100vh / 3)',
              [inLandscape]: {
                position: 'sticky',
                top: 0,
                width: '42%',
                height: '100cqh',
                maxHeight: '45vw',
              },
            }}
          >
            <PhotoCarousel
              photos={exhibit.photos}
              captions={exhibit.captions}
              name={exhibit.name}
              autoPlay={options.autoPlay}
              showsUprightPhotosWhole
              onTap={index => state.showPhoto(index)}
            />
          </Box>
          <Box sx={{ flex: 1, minWidth: 0, display: 'flex', flexDirection: 'column' }}>
            <ExhibitTitle name={exhibit.name} buttonsAtEnd={buttons.length} />
            <ExhibitText
              exhibit={exhibit}
              onSwipe={onSwipe}
              onVisitCityTour={tour => state.visitCityTour(tour)}
              onVisitMuseum={id => void state.visitMuseum(id)}
            />
          </Box>
        </Box>
      </Box>
    </Box>
  )
})
