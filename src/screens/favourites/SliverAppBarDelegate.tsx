import Box from '@mui/material/Box'
import type { ReactNode } from 'react'

/** Keeps a tab bar at the top of the list that scrolls below it. */
export function SliverAppBarDelegate({ tabBar }: { tabBar: ReactNode }) {
  return (
    <Box
      sx={{
        position: 'sticky',
        top: 0,
        zIndex: 'appBar',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
      }}
    >
      {tabBar}
    </Box>
  )
}
