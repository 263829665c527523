import Close from '@mui/icons-material/Close'
import QrCodeScanner from '@mui/icons-material/QrCodeScanner'
import Box from '@mui/material/Box'
import CircularProgress from '@mui/material/CircularProgress'
import Fab from '@mui/material/Fab'
import { keyframes } from '@mui/material/styles'
import { useState } from 'react'
import { label } from '../../../localization/label'
import { screen } from '../../../navigation/screen'
import { keepToastsAbove } from '../../../shared/bars/bottomBars'
import { inLandscape } from '../../../shared/theme'
import { CodeActions } from './CodeActions'
import { codeButtons } from './codeButtons'

const buttonSize = 60
const unfold = keyframes({ from: { translate: '0 0', scale: 0.3, opacity: 0 } })

/**
 * How far an outer button stands to the side: on the ring, unless a long text would leave the screen there. `room` is
 * the share of the screen's width on that side.
 */
const aside = (room: string) => `min(0.8 * var(--radius), ${room} * 100vw - 50% - 8px)`
const placesOnRing = [
  `calc(-1 * ${aside('var(--centre)')}) calc(-0.5 * var(--radius))`,
  '0 calc(-1 * var(--radius))',
  `${aside('(1 - var(--centre))')} calc(-0.5 * var(--radius))`,
]

/** The round button at the bottom of a page, which opens a ring of the three ways to find an exhibit by its code. */
export const CodeMenu = screen(CodeActions, ({ state, props: { host } }) => {
  const [isOpen, setOpen] = useState(false)
  const Icon = isOpen ? Close : QrCodeScanner
  const above = (margin: number) => `calc(${margin}px + env(safe-area-inset-bottom))`
  return (
    <Box
      ref={keepToastsAbove}
      sx={{
        position: 'absolute',
        zIndex: 'fab',
        left: `calc(var(--centre) * 100% - ${buttonSize / 2}px)`,
        bottom: above(host.margin.upright),
        display: 'grid',
        gridTemplate: `${buttonSize}px / ${buttonSize}px`,
        placeItems: 'center',
        '& > *': { gridArea: '1 / 1' },
        '--centre': '0.5',
        '--radius': 'clamp(130px, 36vw, 150px)',
        [inLandscape]: { bottom: above(host.margin.turned), '--centre': `${host.turnedCentre ?? 0.5}` },
      }}
    >
      <Fab
        color="secondary"
        aria-label={label('codeMenu')}
        aria-expanded={isOpen}
        aria-busy={state.lookup.isBusy}
        onClick={() => setOpen(!isOpen)}
        sx={{ width: buttonSize, height: buttonSize }}
      >
        {state.lookup.isBusy ? (
          <CircularProgress aria-hidden color="inherit" size={30} />
        ) : (
          <Icon sx={{ fontSize: 30 }} />
        )}
      </Fab>
      {isOpen && (
        // As high as the ring, whose buttons can't be measured while they unfold.
        <Box
          ref={keepToastsAbove}
          sx={{ alignSelf: 'end', height: `calc(var(--radius) + ${buttonSize / 2 + 24}px)` }}
        />
      )}
      {isOpen &&
        codeButtons(state, 'Nfc ').map(({ title, icon, press }, index) => (
          <Fab
            key={title}
            variant="extended"
            color="secondary"
            onClick={press}
            sx={{
              gap: 1,
              minWidth: 104,
              // Sets it off from the amber labels of an exhibit behind it.
              border: 1,
              borderColor: 'primary.main',
              whiteSpace: 'nowrap',
              translate: placesOnRing[index],
              '@media (prefers-reduced-motion: no-preference)': { animation: `${unfold} 200ms ease-out` },
            }}
          >
            {icon}
            {title}
          </Fab>
        ))}
    </Box>
  )
})
