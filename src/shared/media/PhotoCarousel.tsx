import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { alpha } from '@mui/material/styles'
import { useState } from 'react'
import { screen } from '../../navigation/screen'
import { useSwipe } from '../gestures/useSwipe'
import { captionOf } from '../texts/captionOf'
import { textSize } from '../theme'
import { type CarouselOptions, PhotoCarouselState } from './PhotoCarouselState'
import { Picture } from './Picture'

/** Between the photos, in pixels. */
const gap = 5

interface PhotoCarouselProps extends CarouselOptions {
  /** What the photos show. */
  name: string
  /** One for each photo. */
  captions?: readonly (string | null)[]
  /** A photo that isn't wider than it is high is fitted into its place; others fill theirs. */
  showsUprightPhotosWhole?: boolean
  onTap: (index: number) => void
}

/** Photos to swipe through, as high as the box around them; the default picture where there are none. */
export const PhotoCarousel = screen<PhotoCarouselState, PhotoCarouselProps>(
  PhotoCarouselState,
  ({ state, props: { photos, name, captions, showsUprightPhotosWhole = false, onTap } }) => {
    // Fingers scroll the photos; a mouse can't.
    const swipe = useSwipe(to => state.turnBy(to === 'left' ? 1 : -1))
    if (photos.length === 0) return <Picture name={null} alt="" sx={{ width: 1, height: 1 }} />
    const isSingle = photos.length === 1
    return (
      <Box sx={{ position: 'relative', height: 1, overflow: 'hidden' }}>
        <Box
          ref={state.attach}
          {...swipe}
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
            <Box
              // biome-ignore lint/suspicious/noArrayIndexKey: a photo can be in the list twice, and none ever moves
              key={index}
              sx={{
                position: 'relative',
                // The neighbours look in at the sides.
                flex: isSingle ? '0 0 100%' : '0 0 80%',
                minWidth: 0,
                px: `${gap / 2}px`,
                scrollSnapAlign: 'center',
                scrollSnapStop: 'always',
              }}
            >
              <ButtonBase
                aria-label={isSingle ? name : `${name}, ${index + 1}/${photos.length}`}
                onClick={() => onTap(index)}
                sx={{ display: 'block', width: 1, height: 1 }}
              >
                <Photo name={photo} showsUprightWhole={showsUprightPhotosWhole} />
              </ButtonBase>
              <Caption text={captionOf(captions?.[index])} bottom={isSingle ? 12 : 38} />
            </Box>
          ))}
        </Box>
        {!isSingle && <Dots count={photos.length} current={state.index} />}
      </Box>
    )
  },
)

function Photo({ name, showsUprightWhole }: { name: string; showsUprightWhole: boolean }) {
  const [isUpright, setUpright] = useState(false)
  return (
    <Picture
      name={name}
      alt=""
      onLoad={({ currentTarget: image }) => setUpright(image.naturalHeight >= image.naturalWidth)}
      sx={{ width: 1, height: 1, objectFit: showsUprightWhole && isUpright ? 'contain' : 'cover' }}
    />
  )
}

/** One line over the photo. A press unfolds all of it: a tooltip would be cut off at the carousel's edge. */
function Caption({ text, bottom }: { text: string | null; bottom: number }) {
  const [isUnfolded, setUnfolded] = useState(false)
  if (!text) return null
  return (
    <ButtonBase
      dir="auto"
      disableRipple
      aria-expanded={isUnfolded}
      onClick={() => setUnfolded(!isUnfolded)}
      sx={{
        display: 'block',
        position: 'absolute',
        bottom,
        insetInline: 0,
        width: 'fit-content',
        maxWidth: 'calc(100% - 24px)',
        maxHeight: `calc(100% - ${bottom + 12}px)`,
        mx: 'auto',
        px: '10px',
        py: '4px',
        borderRadius: '5px',
        bgcolor: theme => alpha(theme.palette.common.black, 0.6),
        color: 'common.white',
        font: 'inherit',
        fontSize: textSize(12),
        textAlign: 'start',
        overflow: isUnfolded ? 'hidden auto' : 'hidden',
        whiteSpace: isUnfolded ? 'normal' : 'nowrap',
        textOverflow: 'ellipsis',
      }}
    >
      {text}
    </ButtonBase>
  )
}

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
