/*
 * Lays out the shell around the login and registration forms: a bar on top, and below it an area
 * that scrolls by itself and holds the picture, the product's sign as a button to its site, and
 * the card with the children. The title goes into the label of the main region alone and is not
 * drawn. The card's width follows the window's size and orientation.
 */
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { alpha } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { product } from '../../deployment'
import { openLink } from '../../services/openLink'
import { TitleBar } from '../../shared/bars/TitleBar'
import { onSmallPhones, onTurnedPhones } from '../../shared/theme'

interface AccountFrameProps {
  /** The page's name for screen readers: its bar shows none. */
  title: string
  /** What stands at the end of the bar. */
  action?: ReactNode
  /**
   * Stacked in the card's column with its gap. A child with `gap: 'inherit'`, as in the login,
   * hands that gap on, including the narrower one of small phones.
   */
  children: ReactNode
}

/** What the account pages have in common: the bar, the picture behind, the product's sign, and the card. */
export const AccountFrame = observer(({ title, action, children }: AccountFrameProps) => (
  <Box component="main" aria-label={title} sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar end={action} />
    <Box
      sx={({ palette }) => {
        // CSS paints a plain background colour beneath the images, so the veil is a gradient
        // between two equal colours, listed first to lie over the picture.
        const veil = alpha(palette.background.default, 0.2)
        return {
          flex: 1,
          minHeight: 0,
          overflowY: 'auto',
          display: 'flex',
          flexDirection: 'column',
          alignItems: 'center',
          pb: 'calc(24px + env(safe-area-inset-bottom))',
          background: `linear-gradient(${veil}, ${veil}), url(/assets/images/acropolis.svg) 50% 93% / cover`,
        }
      }}
    >
      <ButtonBase aria-label="Quenvalde" onClick={() => openLink(product.site)} sx={{ flexShrink: 0, p: 1 }}>
        <Box
          component="img"
          alt=""
          src="/assets/images/splash.svg"
          sx={{ height: 134, [onSmallPhones]: { height: 48 } }}
        />
      </ButtonBase>
      <Box
        sx={{
          flexShrink: 0,
          width: 'calc(100% - 10px)',
          '@media (orientation: portrait) and (min-width: 501px)': { width: 'calc(100% / 1.2)' },
          '@media (orientation: landscape) and (min-width: 901px)': { width: 0.5 },
          display: 'flex',
          flexDirection: 'column',
          gap: 2,
          p: 2,
          [onSmallPhones]: { gap: 0.75, pb: 1.5 },
          [onTurnedPhones]: { width: 'min(100% - 10px, 720px)' },
          borderRadius: '15px',
          // Black in dark mode and white otherwise, at 0.85, so that the picture still shows
          // faintly through the card.
          bgcolor: ({ palette }) =>
            alpha(palette.mode === 'dark' ? palette.common.black : palette.common.white, 0.85),
          '& .MuiButton-root': { borderRadius: '10px' },
        }}
      >
        {children}
      </Box>
    </Box>
  </Box>
))
