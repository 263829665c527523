/*
 * Shows the camera's stream full-bleed behind a viewfinder, with a title bar above and a cancel
 * button below. Control runs in a circle through ScannerState: once its camera is open, the video
 * element mounts and hands itself to `attach`, which gives it the stream, and the search then
 * reads frames from that same element. A code found there closes the page with its text. Cancel
 * closes the entry without one, and the search loop ends when it next finds the entry closed. The
 * torch button depends on the opened camera having `switchTorch`, and an alert takes the
 * viewfinder's place while `hasNoCamera` is set.
 */
import FlashOff from '@mui/icons-material/FlashOff'
import FlashOn from '@mui/icons-material/FlashOn'
import NoPhotography from '@mui/icons-material/NoPhotography'
import QrCode from '@mui/icons-material/QrCode'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import { keyframes } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { scanLineColour, textSize } from '../../../shared/theme'
import { ScannerState } from './ScannerState'

/** The camera's picture, until a QR code is in it. The page's result is the code's text. */
export const Scanner = screen(ScannerState, ({ state, entry }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar
      icon={<QrCode />}
      title={S.scan}
      end={
        state.camera?.switchTorch && (
          <IconButton
            color="inherit"
            aria-label={label('torch')}
            aria-pressed={state.isTorchOn}
            onClick={() => void state.switchTorch()}
          >
            {state.isTorchOn ? <FlashOn /> : <FlashOff />}
          </IconButton>
        )
      }
    />
    <Box
      component="main"
      sx={{
        flex: 1,
        position: 'relative',
        display: 'grid',
        gridTemplate: 'minmax(0, 1fr) auto / minmax(0, 1fr)',
        placeItems: 'center',
        gap: 2,
        p: 2,
        pb: 'calc(16px + env(safe-area-inset-bottom))',
        overflow: 'hidden',
        bgcolor: 'common.black',
        color: 'common.white',
      }}
    >
      {state.camera && (
        <Box
          component="video"
          ref={state.attach}
          aria-hidden
          autoPlay
          muted
          playsInline
          sx={{ position: 'absolute', inset: 0, width: 1, height: 1, objectFit: 'cover' }}
        />
      )}
      {state.hasNoCamera ? (
        <Box role="alert" sx={{ maxWidth: 420, textAlign: 'center' }}>
          <NoPhotography color="secondary" sx={{ fontSize: 64 }} />
          <Typography sx={{ mt: 1, fontSize: textSize(18) }}>{label('noCamera')}</Typography>
        </Box>
      ) : (
        <Viewfinder />
      )}
      <Button color="secondary" onClick={() => entry.close()} sx={{ gridRow: 2, minWidth: 140 }}>
        {S.cancel}
      </Button>
    </Box>
  </Box>
))

/**
 * The unit cqh is a hundredth of the height of the nearest size container, which the viewfinder
 * becomes through `containerType`. The line rests in the middle, so it travels from 8% to 92% of
 * that height: 126 pixels either way in a frame 300 high. Without the container the distance would
 * follow something larger, and the line would leave the frame.
 */
const sweep = keyframes({ from: { translate: '0 -42cqh' }, to: { translate: '0 42cqh' } })

/** Shows where to hold the code, in the middle of the camera's picture, and dims what is around it. */
const Viewfinder = () => (
  <Box
    sx={{
      position: 'absolute',
      inset: 0,
      m: 'auto',
      display: 'grid',
      alignItems: 'center',
      width: 'min(70vw, 45vh, 320px)',
      aspectRatio: '1',
      containerType: 'size',
      border: 3,
      borderColor: 'secondary.main',
      borderRadius: '20px',
      boxShadow: '0 0 0 100vmax rgba(0, 0, 0, 0.45)',
    }}
  >
    <Box
      sx={{
        height: 3,
        mx: 1.5,
        borderRadius: 1,
        bgcolor: scanLineColour,
        '@media (prefers-reduced-motion: no-preference)': {
          animation: `${sweep} 1.6s ease-in-out infinite alternate`,
        },
      }}
    />
  </Box>
)
