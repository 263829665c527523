import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { TitleBar } from '../TitleBar'

/** A page that a map fills below its bar. */
export const MapPage = ({
  title,
  end,
  children,
}: {
  title: string
  end?: ReactNode
  children: ReactNode
}) => (
  <Box sx={{ height: 1, display: 'flex', flexDirection: 'column' }}>
    <TitleBar title={title} end={end} />
    <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
      {children}
    </Box>
  </Box>
)
