import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import Toolbar from '@mui/material/Toolbar'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'

interface TitleBarProps {
  icon: ReactNode
  title: string
  /** The button before the title. */
  start: ReactNode
  /** The button behind it. */
  end?: ReactNode
  /** What belongs to the bar below the title. */
  children?: ReactNode
}

/** The bar of a page that the drawer leads to: the title in the middle, between two buttons. */
export const TitleBar = ({ icon, title, start, end, children }: TitleBarProps) => (
  <AppBar position="static" elevation={0} enableColorOnDark sx={{ pt: 'env(safe-area-inset-top)' }}>
    <Toolbar sx={{ gap: 1 }}>
      {start}
      <Box
        sx={{
          flex: 1,
          minWidth: 0,
          display: 'flex',
          justifyContent: 'center',
          alignItems: 'center',
          gap: '10px',
          color: 'secondary.main',
        }}
      >
        {icon}
        <Typography variant="h6" component="h1" noWrap>
          {title}
        </Typography>
      </Box>
      {/* As wide as the first button, so that the title stands in the middle. */}
      {end ?? <Box sx={{ width: 32 }} />}
    </Toolbar>
    {children}
  </AppBar>
)
