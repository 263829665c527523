/*
 * Puts a title bar above and the code menu below whatever list a home passes in. The menu button
 * pushes the drawer as a dialog and gives it this home's own stack entry, through which the drawer
 * can replace the home and notice its closing. The drawer takes the flag the other way round, so
 * `isCityTours: false` becomes `isMuseumsHome: true`. The middle box has `minHeight: 0`, without
 * which a long list could stretch it instead of scrolling inside.
 */
import Menu from '@mui/icons-material/Menu'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import type { ReactNode } from 'react'
import { label } from '../../localization/label'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { museumList } from '../../services/MuseumList'
import { ExitButton } from '../../shared/bars/ExitButton'
import { TitleBar } from '../../shared/bars/TitleBar'
import { CodeMenu } from '../exhibits/codes/CodeMenu'
import { codeHosts } from '../exhibits/codes/codeHosts'
import { HomeFrameState, type HomeOptions } from './HomeFrameState'
import { HomePage } from './HomePage'

interface HomeFrameProps extends HomeOptions {
  icon: ReactNode
  title: string
  /**
   * Drawn in the box that fills the height left between the title bar and the code menu.
   */
  children: ReactNode
}

/** What both homes have around their lists: the title, the way out of the app, the drawer and the code menu. */
export const HomeFrame = screen<HomeFrameState, HomeFrameProps>(
  HomeFrameState,
  ({ entry, props: { icon, title, isCityTours, children } }) => (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <TitleBar
        icon={icon}
        title={title}
        start={
          <IconButton
            color="inherit"
            aria-label={label('menu')}
            aria-haspopup="dialog"
            onClick={() => stack.pushDialog(<HomePage isMuseumsHome={!isCityTours} homeEntry={entry} />)}
          >
            <Menu />
          </IconButton>
        }
        end={<ExitButton />}
      />
      <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
        {children}
      </Box>
      <CodeMenu host={codeHosts.home} userPos={() => museumList.userPos} />
    </Box>
  ),
)
