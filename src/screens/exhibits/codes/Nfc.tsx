import NfcIcon from '@mui/icons-material/Nfc'
import Box from '@mui/material/Box'
import LinearProgress from '@mui/material/LinearProgress'
import Paper from '@mui/material/Paper'
import Typography from '@mui/material/Typography'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { onNarrowPhones, onTurnedPhones, textSize } from '../../../shared/theme'
import { NfcState } from './NfcState'

/** Waits for an exhibit's NFC tag. */
export const Nfc = screen(NfcState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar icon={<NfcIcon />} title="NFC" />
    <Box sx={{ height: 4 }}>
      {state.search.isRunning && <LinearProgress color="secondary" aria-label={label('loading')} />}
    </Box>
    <Box
      component="main"
      // Lets the arrow keys scroll it.
      tabIndex={0}
      sx={{
        flex: 1,
        overflowY: 'auto',
        display: 'flex',
        flexDirection: 'column',
        alignItems: 'center',
        gap: 4,
        p: 3,
        pt: '10vh',
        [onTurnedPhones]: { flexDirection: 'row', justifyContent: 'center', pt: 3 },
      }}
    >
      <Paper
        component="img"
        src="/assets/images/nfc.svg"
        alt=""
        elevation={3}
        sx={{
          flex: 'none',
          width: 'min(260px, 60vh)',
          aspectRatio: '1',
          borderRadius: '15px',
          bgcolor: 'common.white',
          opacity: state.hasFailed ? 0.3 : 1,
        }}
      />
      <Typography
        sx={{
          maxWidth: 420,
          fontSize: textSize(30),
          [onNarrowPhones]: { fontSize: textSize(24) },
          letterSpacing: 2,
          lineHeight: 1.25,
          textAlign: 'center',
        }}
      >
        {state.hasFailed ? S.errorOccured : S.approachNfc}
      </Typography>
    </Box>
  </Box>
))
