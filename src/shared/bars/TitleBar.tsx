import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import Toolbar from '@mui/material/Toolbar'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { MyTooltip } from '../MyTooltip'
import { atMostTwoLines, onNarrowPhones, onTurnedPhones, textSize } from '../theme'
import { BackButton } from './BackButton'

interface TitleBarProps {
  title?: string
  /** Stands before the title. The pages that the drawer leads to have one, and their titles are amber. */
  icon?: ReactNode
  /** A line under the title. Both then stand at the start of the bar, not in its middle. */
  subtitle?: ReactNode
  /** The button before the title; the back button unless another is given. */
  start?: ReactNode
  /** The buttons after the title. */
  end?: ReactNode
  /** The bar's lower part, such as tabs. */
  children?: ReactNode
}

/** At least as wide as a button, so that a title with a button on one side only is still centred. */
const side = { display: 'flex', alignItems: 'center', flexShrink: 0, minWidth: 44 }

/** The bar at the top of a page. A long title takes two lines and is then cut short; a tap shows all of it. */
export const TitleBar = ({ title, icon, subtitle, start = <BackButton />, end, children }: TitleBarProps) => (
  <AppBar position="static" elevation={0} enableColorOnDark sx={{ pt: 'env(safe-area-inset-top)' }}>
    <Toolbar disableGutters sx={{ gap: 0.5, px: 0.5, [onTurnedPhones]: { minHeight: 48 } }}>
      <Box sx={side}>{start}</Box>
      <Box
        sx={{
          flex: 1,
          minWidth: 0,
          display: 'flex',
          alignItems: 'center',
          gap: '10px',
          // On a narrow phone the icon gives way, or large text would be cut in the middle of a word.
          [onNarrowPhones]: { '& > svg': { display: 'none' } },
          color: icon ? 'secondary.main' : undefined,
          ...(subtitle ? { pt: 1 } : { py: 0.5, justifyContent: 'center', textAlign: 'center' }),
        }}
      >
        {icon}
        <Box sx={{ minWidth: 0 }}>
          {title && (
            <MyTooltip message={title}>
              <Typography
                component="h1"
                sx={{ fontSize: textSize(subtitle ? 18 : 20), fontWeight: 500, ...atMostTwoLines }}
              >
                {title}
              </Typography>
            </MyTooltip>
          )}
          {subtitle}
        </Box>
      </Box>
      <Box sx={side}>{end}</Box>
    </Toolbar>
    {children}
  </AppBar>
)
