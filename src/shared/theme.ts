import { createTheme } from '@mui/material/styles'

declare module '@mui/material/styles' {
  interface TypographyVariantsOptions {
    /** Taken into account by `createTheme`, though its own types leave it out. */
    pxToRem?: (px: number) => string
  }
}

const darkBlue = '#0D47A1'
const amber = '#FFB300'

/** A font size in pixels, scaled by the visitor's text size: `sx={{ fontSize: textSize(18) }}`. */
export const textSize = (px: number) => `calc(${px / 16}rem * var(--text-scale, 1))`

/**
 * The app's looks. `primary` is dark blue, `secondary` amber; screens name these and never a colour code.
 * Font sizes follow `--text-scale`, which each page sets to the visitor's text size.
 */
function themeOf(mode: 'light' | 'dark') {
  return createTheme({
    palette: {
      mode,
      primary: { main: darkBlue, contrastText: '#FFFFFF' },
      secondary: { main: amber, contrastText: '#000000' },
      error: { main: '#F44336', dark: '#B71C1C' },
      background: mode === 'dark' ? { default: '#121212', paper: '#1E1E1E' } : { default: '#FAFAFA' },
    },
    shape: { borderRadius: 4 },
    typography: {
      fontFamily: 'Roboto, "Noto Sans", system-ui, -apple-system, "Segoe UI", sans-serif',
      pxToRem: textSize,
      button: { textTransform: 'none' },
    },
    components: {
      // Seen beside the pages of a turned phone that has a notch.
      MuiCssBaseline: { styleOverrides: { body: { backgroundColor: darkBlue } } },
      MuiButton: { defaultProps: { variant: 'contained', disableElevation: true } },
      MuiDialog: { styleOverrides: { paper: { borderRadius: 15 } } },
      MuiIconButton: { styleOverrides: { root: { minWidth: 44, minHeight: 44 } } },
    },
  })
}

export const themes = { light: themeOf('light'), dark: themeOf('dark') }
