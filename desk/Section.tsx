import { Paper, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'

interface Props {
  title: string
  /** Stands at the end of the title's line. */
  actions?: ReactNode
  /** Takes the height that the other sections leave. */
  grows?: boolean
  children: ReactNode
}

/** One card of the desk's panel. */
export const Section = ({ title, actions, grows, children }: Props) => (
  <Paper
    component="section"
    aria-label={title}
    variant="outlined"
    sx={{
      display: 'flex',
      flexDirection: 'column',
      gap: 1,
      px: 2,
      py: 1.5,
      flex: grows ? '1 0 170px' : 'none',
      minHeight: 0,
    }}
  >
    <Stack direction="row" spacing={1} sx={{ alignItems: 'center' }}>
      <Typography variant="subtitle2" component="h2" sx={{ flex: 1, fontWeight: 700 }}>
        {title}
      </Typography>
      {actions}
    </Stack>
    {children}
  </Paper>
)
