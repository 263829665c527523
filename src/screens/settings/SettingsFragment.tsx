import Settings from '@mui/icons-material/Settings'
import Box from '@mui/material/Box'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { TitleBar } from '../../shared/bars/TitleBar'
import { PrivateMark } from '../../shared/PrivateMark'
import { thinScrollbar } from '../../shared/thinScrollbar'
import { session } from '../../storage/session'
import { SettingsMenu } from './SettingsMenu'
import { SettingsMenuState } from './SettingsMenuState'

/** The app's options, the account, and what the app needs of the phone. */
export const SettingsFragment = screen(SettingsMenuState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    {/* The visitor's text size is for the list: a larger title would break inside its one word. */}
    <Box sx={{ '--text-scale': '1' }}>
      <TitleBar icon={<Settings />} title={S.settings} end={!session.isPublic && <PrivateMark />} />
    </Box>
    <Box component="main" sx={{ flex: 1, minHeight: 0, overflowY: 'auto', ...thinScrollbar }}>
      <SettingsMenu state={state} />
    </Box>
  </Box>
))
