import { keyframes, styled } from '@mui/material/styles'

const grow = keyframes({ from: { scale: 0, opacity: 1 }, to: { scale: 1, opacity: 0 } })

/** Two rings that grow and fade, in the colour of the text, around the middle of the nearest positioned element. */
export const Ripple = styled('span', { shouldForwardProp: name => name !== 'diameter' })<{
  diameter: number
}>(({ diameter }) => ({
  position: 'absolute',
  left: '50%',
  top: '50%',
  pointerEvents: 'none',
  '&::before, &::after': {
    content: '""',
    position: 'absolute',
    inset: -diameter / 2,
    border: '6px solid',
    borderRadius: '50%',
    opacity: 0,
    animation: `${grow} 1200ms ease-out infinite`,
  },
  '&::after': { animationDelay: '300ms' },
  // The stack makes a covered page inert.
  '[inert] &::before, [inert] &::after': { animationPlayState: 'paused' },
  '@media (prefers-reduced-motion)': { display: 'none' },
}))
