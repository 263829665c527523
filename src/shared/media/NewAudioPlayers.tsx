import Box from '@mui/material/Box'
import { screen } from '../../navigation/screen'
import { inLandscape } from '../theme'
import { AudioBar } from './AudioBar'
import { NewAudioPlayersState } from './NewAudioPlayersState'

/** The player of an exhibit's recording. */
export const NewAudioPlayers = screen(NewAudioPlayersState, ({ state }) => (
  <Box
    sx={{
      width: '100vw',
      maxWidth: 1,
      '@media (orientation: portrait) and (min-width: 501px)': { width: 'calc(100vw / 1.2)' },
      [inLandscape]: { width: 'calc(100vw / 1.5)' },
    }}
  >
    <AudioBar state={state} sliderShare={1 / 2.2} />
  </Box>
))
