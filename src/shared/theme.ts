import { createTheme } from '@mui/material/styles'

declare module '@mui/material/styles' {
  interface TypographyVariantsOptions {
    /** Taken into account by `createTheme`, though its own types leave it out. */
    pxToRem?: (px: number) => string
  }
  /** Colours of texts that reach a contrast of 4.5 on the theme's background. */
  interface TypeText {
    /** Dark blue when light, white when dark. */
    label: string
    amber: string
    error: string
  }
  interface Palette {
    accent: Palette['primary']
  }
  interface PaletteOptions {
    accent?: PaletteOptions['primary']
  }
}

/** Lets a component take `color="accent"`. */
interface Accent {
  accent: true
}
declare module '@mui/material/Checkbox' {
  interface CheckboxPropsColorOverrides extends Accent {}
}
declare module '@mui/material/CircularProgress' {
  interface CircularProgressPropsColorOverrides extends Accent {}
}
declare module '@mui/material/IconButton' {
  interface IconButtonPropsColorOverrides extends Accent {}
}
declare module '@mui/material/SvgIcon' {
  interface SvgIconPropsColorOverrides extends Accent {}
}
declare module '@mui/material/Switch' {
  interface SwitchPropsColorOverrides extends Accent {}
}
declare module '@mui/material/TextField' {
  interface TextFieldPropsColorOverrides extends Accent {}
}

const darkBlue = { main: '#0D47A1', contrastText: '#FFFFFF' }
const amber = { main: '#FFB300', contrastText: '#000000' }
/** The line that sweeps over the scanner's picture. */
export const scanLineColour = '#004297'
const fontFamily = 'Roboto, "Noto Sans", system-ui, -apple-system, "Segoe UI", sans-serif'

/** A font size in pixels, scaled by the visitor's text size: `sx={{ fontSize: textSize(18) }}`. */
export const textSize = (px: number) => `calc(${px / 16}rem * var(--text-scale, 1))`

/** The rule for titles and names that may be long: two lines, and then an ellipsis. */
export const atMostTwoLines = {
  display: '-webkit-box',
  WebkitBoxOrient: 'vertical',
  WebkitLineClamp: 2,
  overflow: 'hidden',
  overflowWrap: 'anywhere',
  lineHeight: 1.2,
} as const

/** Keys for `sx`. Small phones include turned ones; an open keyboard doesn't make an upright phone a turned one. */
export const onSmallPhones = '@media (max-height: 699px)'
export const inLandscape = '@media (orientation: landscape)'
export const onTurnedPhones = '@media (max-height: 499px) and (min-width: 500px)'
export const onNarrowPhones = '@media (max-width: 359px)'

/** How wide a list of cards gets, in pixels. Wider cards would show only a slice of their photos. */
export const maxListWidth = 480

/**
 * The mark of the keyboard's focus. It has two colours, so that it shows on any background, and is drawn inside the
 * element, where no scrolling box cuts it off.
 */
const focusRing = {
  outline: `3px solid ${amber.main}`,
  outlineOffset: -3,
  boxShadow: `inset 0 0 0 5px ${darkBlue.main}`,
}

/**
 * The app's looks. Screens name these colours and never a colour code: `primary` is dark blue, `secondary` amber, and
 * `accent` the one of the two that stands out from the theme's background (dark blue when light, amber when dark).
 * Font sizes follow `--text-scale`, which each page sets to the visitor's text size.
 */
function themeOf(mode: 'light' | 'dark') {
  const isDark = mode === 'dark'
  const { palette } = createTheme()
  return createTheme({
    palette: {
      mode,
      primary: darkBlue,
      secondary: amber,
      accent: palette.augmentColor({ color: isDark ? amber : darkBlue }),
      error: { main: '#F44336', dark: '#B71C1C' },
      text: isDark
        ? { label: '#FFFFFF', amber: amber.main, error: '#FF8A80' }
        : { label: darkBlue.main, amber: '#7A5200', error: '#B71C1C' },
      background: isDark ? { default: '#121212', paper: '#1E1E1E' } : { default: '#FAFAFA' },
    },
    typography: { fontFamily, pxToRem: textSize, button: { textTransform: 'none' } },
    components: {
      MuiCssBaseline: {
        styleOverrides: {
          body: {
            // It shows beside the pages of a turned phone that has a notch.
            backgroundColor: darkBlue.main,
            // A word that is wider than its place goes on in the next line.
            overflowWrap: 'break-word',
          },
          // Browsers give buttons a font of their own.
          button: { fontFamily },
          // The id outweighs the components' own rules. Text fields show their focus themselves.
          '#root :is(button, a, [tabindex="0"]):focus-visible, #root .Mui-focusVisible': focusRing,
          // A ring inside a link would cover its letters.
          '#root :is(a, .MuiLink-root):not(.MuiButtonBase-root):focus-visible': {
            outlineOffset: 2,
            boxShadow: `0 0 0 2px ${darkBlue.main}`,
          },
        },
      },
      MuiButton: {
        defaultProps: { variant: 'contained', disableElevation: true },
        styleOverrides: { root: { minHeight: 44, lineHeight: 1.3 } },
      },
      MuiIconButton: { styleOverrides: { root: { minWidth: 44, minHeight: 44 } } },
    },
  })
}

export const themes = { light: themeOf('light'), dark: themeOf('dark') }
