import Box from '@mui/material/Box'
import type SvgIcon from '@mui/material/SvgIcon'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { onTurnedPhones, textSize } from '../theme'

interface EmptyListProps {
  Icon: typeof SvgIcon
  text: ReactNode
  /** A button below the text. */
  children?: ReactNode
}

/** Stands in the place of a list that has no items, and says so. */
export function EmptyList({ Icon, text, children }: EmptyListProps) {
  return (
    <Box
      sx={{
        display: 'grid',
        alignContent: 'center',
        justifyItems: 'center',
        gap: '20px',
        height: 1,
        px: 3,
        [onTurnedPhones]: { gap: 1 },
      }}
    >
      <Icon aria-hidden color="secondary" sx={{ fontSize: 100, [onTurnedPhones]: { fontSize: 56 } }} />
      <Typography sx={{ fontSize: textSize(16), fontStyle: 'italic', textAlign: 'center' }}>
        {text}
      </Typography>
      {children}
    </Box>
  )
}
