/*
 * Draws the controls of one recording: play or pause, a slider, the times and the sound switch.
 * What it shows is read from the state's player, and the bar keeps nothing itself. Playing and
 * seeking go through the state, which can report the action and tell the visitor why a start
 * failed, while muting goes straight to the player.
 */
import PauseCircle from '@mui/icons-material/PauseCircle'
import PlayCircle from '@mui/icons-material/PlayCircle'
import VolumeOff from '@mui/icons-material/VolumeOff'
import VolumeUp from '@mui/icons-material/VolumeUp'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Slider from '@mui/material/Slider'
import { alpha } from '@mui/material/styles'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { inBackground } from '../../platform/reportFailure'
import { textSize } from '../theme'
import type { AudioBarState } from './AudioBarState'
import { timeText } from './timeText'

/**
 * `sliderShare` is a fraction of the screen: 1 / 2.2 allows the slider about 45vw. The limit holds
 * in portrait only; in landscape the slider grows into whatever room the buttons and times leave.
 */
interface AudioBarProps {
  /**
   * Typed as the base class, so the same bar serves exhibits and tours.
   */
  state: AudioBarState
  /** How much of the screen's width the slider takes while the phone is upright. */
  sliderShare: number
}

/** The controls of a recording, as wide as the box around them. */
export const AudioBar = observer(({ state, sliderShare }: AudioBarProps) => {
  const { player } = state
  // Read while rendering, since an observer redraws only for observable values it has read then. A
  // `duration` of 0 disables the slider, which would otherwise run from 0 to 0 with nowhere to go.
  const { isPlaying, isMuted, position, duration } = player
  return (
    <Box
      role="group"
      aria-label={S.sound}
      sx={{
        display: 'flex',
        alignItems: 'center',
        justifyContent: 'space-between',
        gap: 1,
        width: 1,
        px: 0.5,
        borderRadius: '15px',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
        '& .MuiSvgIcon-root': { fontSize: 30 },
      }}
    >
      <IconButton
        color="inherit"
        aria-label={label(isPlaying ? 'pause' : 'play')}
        onClick={() => inBackground('Playing a recording', state.playOrPause())}
      >
        {isPlaying ? <PauseCircle /> : <PlayCircle />}
      </IconButton>
      <Slider
        aria-label={label('position')}
        getAriaValueText={timeText}
        color="secondary"
        size="small"
        disabled={duration === 0}
        value={position}
        max={duration}
        step={1}
        shiftStep={10}
        onChange={(_event, value) => inBackground('Moving a recording', state.seekToSecond(value as number))}
        sx={{
          flex: 1,
          minWidth: 0,
          height: 2,
          '@media (orientation: portrait)': { maxWidth: `${sliderShare * 100}vw` },
          '& .MuiSlider-thumb': { width: 8, height: 8, transition: 'none' },
          '& .MuiSlider-track': { transition: 'none' },
          '& .MuiSlider-rail': { bgcolor: 'primary.contrastText', opacity: 0.4 },
          '&.Mui-disabled': { color: ({ palette }) => alpha(palette.primary.contrastText, 0.5) },
        }}
      />
      <Box
        sx={{
          flexShrink: 0,
          fontSize: textSize(15),
          fontWeight: 'bold',
          fontVariantNumeric: 'tabular-nums',
          whiteSpace: 'nowrap',
        }}
      >
        {timeText(position)}/{timeText(duration)}
      </Box>
      <IconButton
        color="inherit"
        aria-label={label('volume')}
        aria-pressed={!isMuted}
        onClick={() => player.mute(!isMuted)}
      >
        {isMuted ? <VolumeOff /> : <VolumeUp />}
      </IconButton>
    </Box>
  )
})
