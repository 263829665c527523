/*
 * Draws a page without controls: a heading, a line of text and a turning ring, worded for a
 * guest's or for a private session. The ring measures nothing and is hidden from screen readers.
 * `CountdownPopupState` holds the timer that leaves the page, so nothing drawn here calls back
 * into it.
 */
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { textSize } from '../../shared/theme'
import { session } from '../../storage/session'
import { CountdownPopupState } from './CountdownPopupState'

/** Tells for a few seconds what kind of session has begun, and goes on to the museums by itself. */
export const CountdownPopup = screen(CountdownPopupState, () => {
  // Taken from the session and not from the button that was pressed; heading and text both follow
  // this one value, so they agree.
  const isPublic = session.isPublic
  return (
    <Box
      component="main"
      sx={{
        height: 1,
        overflowY: 'auto',
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        justifyContent: 'safe center',
        p: 2,
        textAlign: 'center',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
      }}
    >
      <Typography component="h1" sx={{ fontSize: textSize(27), lineHeight: 1.3, fontWeight: 'bold' }}>
        {isPublic ? S.asAGuest : S.private}
      </Typography>
      <Divider flexItem sx={{ my: 1, borderColor: 'rgba(255, 255, 255, 0.3)' }} />
      <Typography sx={{ m: '10px' }}>
        {isPublic ? S.contentOfPpopupAsGuest : S.contentOfPpopupPrivate}
      </Typography>
      <CircularProgress
        enableTrackSlot
        color="secondary"
        size={56}
        thickness={6}
        aria-hidden
        sx={{ flexShrink: 0, mt: 2, '& .MuiCircularProgress-track': { color: 'common.white', opacity: 1 } }}
      />
    </Box>
  )
})
