import ExitToApp from '@mui/icons-material/ExitToApp'
import Menu from '@mui/icons-material/Menu'
import AppBar from '@mui/material/AppBar'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Toolbar from '@mui/material/Toolbar'
import Typography from '@mui/material/Typography'
import type { ReactNode } from 'react'
import { label } from '../../localization/label'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { HomeFrameState, type HomeOptions } from './HomeFrameState'
import { HomePage } from './HomePage'

interface HomeFrameProps extends HomeOptions {
  icon: ReactNode
  title: string
  children: ReactNode
}

/** What both homes have around their lists: the title, the way out of the app, and the drawer. */
export const HomeFrame = screen<HomeFrameState, HomeFrameProps>(
  HomeFrameState,
  ({ state, entry, props: { icon, title, isCityTours, children } }) => (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <AppBar position="static" elevation={0} enableColorOnDark sx={{ pt: 'env(safe-area-inset-top)' }}>
        <Toolbar sx={{ gap: 1 }}>
          <IconButton
            edge="start"
            color="inherit"
            aria-label={label('menu')}
            aria-haspopup="dialog"
            onClick={() => stack.pushDialog(<HomePage isMuseumsHome={!isCityTours} homeEntry={entry} />)}
          >
            <Menu />
          </IconButton>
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
          <IconButton
            edge="end"
            color="inherit"
            aria-label={label('exit')}
            onClick={() => state.showExitDialog()}
          >
            <ExitToApp />
          </IconButton>
        </Toolbar>
      </AppBar>
      <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
        {children}
      </Box>
    </Box>
  ),
)
