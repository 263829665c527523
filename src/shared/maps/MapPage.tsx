import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { TitleBar } from '../TitleBar'

interface MapPageProps {
  title: string
  /** Stands before the title. */
  icon?: ReactNode
  /** The buttons after the title. */
  end?: ReactNode
  children: ReactNode
}

/** A page that a map fills below its bar. */
export const MapPage = ({ children, ...bar }: MapPageProps) => (
  <Box sx={{ height: 1, display: 'flex', flexDirection: 'column' }}>
    <TitleBar {...bar} />
    <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
      {children}
    </Box>
  </Box>
)
