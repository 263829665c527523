import { keyframes } from '@mui/material/styles'

const fadeIn = keyframes({ from: { opacity: 0 } })

/** For the `sx` of a page's content that appears over its first second. */
export const fadingIn = {
  '@media (prefers-reduced-motion: no-preference)': { animation: `${fadeIn} 1s ease-in` },
}
