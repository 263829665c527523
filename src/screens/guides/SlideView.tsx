import Box from '@mui/material/Box'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { inLandscape, onSmallPhones, textSize } from '../../shared/theme'

export interface Slide {
  /** A file of `assets/guides/`, six parts wide and ten high. A slide without one shows its text alone. */
  picture?: string
  caption: () => string
  /**
   * Where the caption lies on the picture: how far below its top, as a share of the screen's height. The
   * second value is for screens at least 950 high. Small screens have it below the picture, turned ones beside it.
   */
  captionTop?: readonly [number, number]
  /** What stays free at each side of the caption, in pixels. */
  captionMargin?: number
  /** The caption is as wide as it may be, however short its text. */
  isCaptionWide?: boolean
}

const fullPage = { flex: '0 0 100%', height: 1, scrollSnapAlign: 'start', scrollSnapStop: 'always' }
const small = '@media (orientation: portrait) and (max-height: 699px)'
const tall = '@media (orientation: portrait) and (min-height: 950px)'

export const SlideView = observer(({ slide }: { slide: Slide }) => {
  const { picture, caption, captionTop = [1 / 2, 1 / 2], captionMargin = 15, isCaptionWide } = slide
  if (!picture) {
    return (
      <Box sx={{ ...fullPage, display: 'grid', placeItems: 'center', px: '15px' }}>
        <Typography component="h1" sx={{ fontSize: textSize(30), textAlign: 'center' }}>
          {caption()}
        </Typography>
      </Box>
    )
  }
  const [top, topOnTall] = captionTop.map(share => `${share * 100}cqh`)
  return (
    <Box sx={{ ...fullPage, overflowY: 'auto', scrollbarWidth: 'none' }}>
      <Box
        sx={{
          position: 'relative',
          height: 'calc(100cqh - 200px)',
          my: '100px',
          [small]: {
            display: 'flex',
            flexDirection: 'column',
            gap: 1.5,
            height: 'calc(100cqh - 104px)',
            mt: 3,
            mb: 0,
          },
          [inLandscape]: {
            display: 'flex',
            justifyContent: 'center',
            alignItems: 'center',
            gap: 3,
            height: 'calc(100cqh - 96px)',
            mt: 3,
            mb: 0,
          },
        }}
      >
        <Box
          component="img"
          src={`/assets/guides/${picture}.svg`}
          alt=""
          sx={{
            display: 'block',
            width: 1,
            height: 1,
            objectFit: 'contain',
            [small]: { flex: 1, minHeight: 0 },
            [inLandscape]: { width: 'auto', maxWidth: 1 / 3, aspectRatio: '6 / 10' },
          }}
        />
        <Box
          sx={{
            position: 'absolute',
            top,
            insetInline: captionMargin,
            display: 'flex',
            justifyContent: 'center',
            [tall]: { top: topOnTall },
            [small]: { position: 'static', mx: '15px' },
            [inLandscape]: { position: 'static', width: '50cqw', justifyContent: 'flex-start' },
          }}
        >
          <Typography
            component="h1"
            sx={{
              minHeight: 50,
              width: isCaptionWide ? 1 : undefined,
              display: 'grid',
              placeItems: 'center',
              px: 2,
              py: 1,
              borderRadius: '5px',
              bgcolor: 'secondary.main',
              color: 'secondary.contrastText',
              fontSize: textSize(25),
              lineHeight: 1.25,
              textAlign: 'center',
              textWrap: 'balance',
              boxShadow: 6,
              [onSmallPhones]: { fontSize: textSize(18) },
            }}
          >
            {caption()
              .split('\n')
              .map(line => (
                <span key={line}>{line}</span>
              ))}
          </Typography>
        </Box>
      </Box>
    </Box>
  )
})
