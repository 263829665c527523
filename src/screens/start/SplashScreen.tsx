/*
 * Lays out a full-height column of a picture, a heading with a progress bar and a white strip with
 * the makers' logo. The render function reads nothing from SplashState, so the bar has no value
 * and runs as an indeterminate one. SplashState works beside this view: when the start fails, it
 * replaces the page's entry and the view goes with it.
 */
import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'
import Typography from '@mui/material/Typography'
import { useId } from 'react'
// Inlined, so that the logo needs no request and appears with the page.
import makersLogo from '/assets/images/halvestologo.svg?inline'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { textSize } from '../../shared/theme'
import { SplashState } from './SplashState'

/** What the visitor sees while the app prepares its data. */
export const SplashScreen = screen(SplashState, () => {
  // Ties the progress bar to the heading: the bar has no text of its own, so assistive technology
  // announces it with the heading's.
  const titleId = useId()
  // The middle box takes the height that is left and so keeps the strip at the bottom. With
  // content-box, the safe area's padding is added to the strip's 80 pixels instead of being taken
  // from the logo's room.
  return (
    <Box
      component="main"
      sx={{
        height: 1,
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
      }}
    >
      {/* index.html shows the logo in the same place while the script loads, so it doesn't jump. */}
      <Box
        component="img"
        alt=""
        src="/assets/images/splash.svg"
        sx={{ height: 180, mt: '100px', '@media (max-height: 499px)': { mt: 1 } }}
      />
      <Box
        sx={{
          flex: 1,
          display: 'flex',
          flexDirection: 'column',
          alignItems: 'center',
          gap: '30px',
          px: 2,
          pt: '100px',
          '@media (max-height: 699px)': { justifyContent: 'center', gap: 2, pt: 0 },
        }}
      >
        <Typography
          id={titleId}
          component="h1"
          sx={{
            fontSize: textSize(25),
            lineHeight: 1.3,
            letterSpacing: 2,
            textAlign: 'center',
            textWrap: 'balance',
          }}
        >
          {S.initializeData}
        </Typography>
        <LinearProgress
          aria-labelledby={titleId}
          color="secondary"
          sx={{ width: '50vw', height: 15, borderRadius: 2, bgcolor: 'primary.dark' }}
        />
      </Box>
      <Box
        sx={{
          alignSelf: 'stretch',
          display: 'grid',
          placeItems: 'center',
          height: 80,
          boxSizing: 'content-box',
          pb: 'env(safe-area-inset-bottom)',
          bgcolor: 'common.white',
        }}
      >
        <Box component="img" alt="Halvesto" src={makersLogo} sx={{ height: 36 }} />
      </Box>
    </Box>
  )
})
