/*
 * Lays out the app's frame and the panel side by side, and gives the same `DeskState` to both, so
 * that an order from a section reaches the app in the frame. The width depends on how the phone is
 * held: turned, it takes 844 pixels plus 56 for its surround, 900 in all, and 1380 less the
 * panel's 440 leaves 940. Upright it takes 446 of the 520 that are left.
 */
import { Box, CssBaseline, createTheme, Link, Stack, ThemeProvider, Typography } from '@mui/material'
import { observer } from 'mobx-react-lite'
import { themes } from '../src/shared/theme'
import { CodesSection } from './CodesSection'
import type { DeskProps } from './DeskState'
import { EventsSection } from './EventsSection'
import { PhoneFrame } from './PhoneFrame'
import { PhoneSection } from './PhoneSection'
import { VisitorSection } from './VisitorSection'

/**
 * Both colour schemes below draw on the app's light palette.
 */
const { palette, typography } = themes.light
/**
 * In the dark scheme the app's secondary colour is the primary one too. What isn't set here, such
 * as the dark background, comes from MUI's defaults.
 */
const theme = createTheme({
  colorSchemes: {
    light: {
      palette: { primary: palette.primary, secondary: palette.secondary, background: { default: '#ECEFF4' } },
    },
    dark: { palette: { primary: palette.secondary, secondary: palette.secondary } },
  },
  shape: { borderRadius: 8 },
  typography: { fontFamily: typography.fontFamily, button: { textTransform: 'none' } },
})

/** The app in a frame of phone size, and beside it the panel: one `Section` for each subject. */
export const Desk = observer(({ desk }: DeskProps) => (
  <ThemeProvider theme={theme}>
    <CssBaseline enableColorScheme />
    <Box
      sx={{
        display: 'flex',
        height: '100vh',
        minWidth: 760,
        maxWidth: desk.isTurned ? 1380 : 960,
        mx: 'auto',
      }}
    >
      <PhoneFrame desk={desk} />
      <Stack component="aside" aria-label="Desk" spacing={1.5} sx={{ width: 440, p: 2, overflowY: 'auto' }}>
        <Stack component="header" direction="row" spacing={1.5} sx={{ alignItems: 'center' }}>
          <Box component="img" src="/assets/images/icon.svg" alt="" sx={{ width: 40, borderRadius: 1 }} />
          <div>
            <Typography variant="h6" component="h1" sx={{ lineHeight: 1.2 }}>
              Quenvalde desk
            </Typography>
            <Typography variant="body2" color="textSecondary">
              On a stand-in phone. <Link href="/">Open the app alone</Link>
            </Typography>
          </div>
        </Stack>
        <PhoneSection desk={desk} />
        <VisitorSection desk={desk} />
        <CodesSection desk={desk} />
        <EventsSection desk={desk} />
      </Stack>
    </Box>
  </ThemeProvider>
))
