/*
 * Lays out the museum page around the selected tab, with the bars above and below it. The tab's
 * view and the undo bar get the same `removals` from the page state, so a removal made in the view
 * can be undone in the bar, even after a change of tabs.
 */
import Box from '@mui/material/Box'
import { screen } from '../../../navigation/screen'
import { CodeMenu } from '../../exhibits/codes/CodeMenu'
import { codeHosts } from '../../exhibits/codes/codeHosts'
import { UndoBar } from '../../favourites/UndoBar'
import { DownloadProgressBar } from './DownloadProgressBar'
import { MuseumTitleBar } from './MuseumTitleBar'
import { MyNavBar } from './MyNavBar'
import { MyPageState } from './MyPageState'
import { tabs } from './tabs'

/** The open museum. */
export const MyPage = screen(MyPageState, ({ state }) => {
  // The index is a position in `tabs`, from which the navigation bar is built as well.
  const { View } = tabs[state.tabIndex]
  return (
    <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
      <MuseumTitleBar state={state} />
      <DownloadProgressBar />
      <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
        <View removals={state.removals} />
      </Box>
      <UndoBar removals={state.removals} />
      <MyNavBar state={state} />
      <CodeMenu host={codeHosts.museumPage} />
    </Box>
  )
})
