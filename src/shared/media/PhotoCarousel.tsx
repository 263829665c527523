import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { alpha } from '@mui/material/styles'
import { screen } from '../../navigation/screen'
import { type CarouselOptions, PhotoCarouselState } from './PhotoCarouselState'
import { Picture } from './Picture'

/** Between the photos, in pixels. */
const gap = 5

interface PhotoCarouselProps extends CarouselOptions {
  /** What the photos show. */
  name: string
  onTap: (index: number) => void
}

/** Photos to swipe through, as high as the box around them; the default picture where there are none. */
export const PhotoCarousel = screen<PhotoCarouselState, PhotoCarouselProps>(
  PhotoCarouselState,
  ({ state, props: { photos, name, onTap } }) => {
    if (photos.length === 0) return <Picture name={null} alt="" sx={{ width: 1, height: 1 }} />
    const isSingle = photos.length === 1
    return (
      <Box sx={{ position: 'relative', height: 1, overflow: 'hidden' }}>
        <Box
          ref={state.attach}
          onScroll={() => state.onScroll()}
          onTouchStart={() => state.touch(true)}
          onTouchEnd={() => state.touch(false)}
          onTouchCancel={() => state.touch(false)}
          sx={{
            display: 'flex',
            height: 1,
            mx: `${-gap / 2}px`,
            overflowX: 'auto',
            overflowY: 'hidden',
            scrollSnapType: 'x mandatory',
            scrollbarWidth: 'none',
            '@media (prefers-reduced-motion: no-preference)': { scrollBehavior: 'smooth' },
          }}
        >
          {photos.map((photo, index) => (
            <ButtonBase
              // biome-ignore lint/suspicious/noArrayIndexKey: a photo can be in the list twice, and none ever moves
              key={index}
              aria-label={isSingle ? name : `${name}, ${index + 1}/${photos.length}`}
              onClick={() => onTap(index)}
              sx={{
                // The neighbours look in at the sides.
                flex: isSingle ? '0 0 100%' : '0 0 80%',
                px: `${gap / 2}px`,
                scrollSnapAlign: 'center',
              }}
            >
              <Picture name={photo} alt="" sx={{ width: 1, height: 1 }} />
            </ButtonBase>
          ))}
        </Box>
        {!isSingle && <Dots count={photos.length} current={state.index} />}
      </Box>
    )
  },
)

const Dots = ({ count, current }: { count: number; current: number }) => (
  <Box
    aria-hidden
    sx={{
      position: 'absolute',
      bottom: 12,
      left: '50%',
      translate: '-50%',
      display: 'flex',
      gap: '6px',
      maxWidth: '70%',
      p: '5px',
      borderRadius: '5px',
      bgcolor: theme => alpha(theme.palette.primary.main, 0.85),
      pointerEvents: 'none',
    }}
  >
    {Array.from({ length: count }, (_, index) => (
      <Box
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={index}
        sx={{
          flex: '0 1 8px',
          width: 8,
          aspectRatio: '1',
          borderRadius: '50%',
          bgcolor: index === current ? 'secondary.main' : 'common.white',
        }}
      />
    ))}
  </Box>
)
