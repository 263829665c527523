import Divider from '@mui/material/Divider'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { textSize } from '../theme'
import { CloseButton } from './CloseButton'
import { DialogFrame } from './DialogFrame'

/** Explains what an account for private use sees. */
export const PrivatePopup = observer(() => (
  <DialogFrame isBlue label={S.private} actions={<CloseButton color="secondary">{S.ok}</CloseButton>}>
    <Typography
      component="h2"
      sx={{ fontSize: textSize(27), lineHeight: 1.2, fontWeight: 'bold', textAlign: 'center' }}
    >
      {S.private}
    </Typography>
    <Divider sx={{ mt: 1, mb: '10px', borderColor: 'rgba(255, 255, 255, 0.3)' }} />
    <Typography>{S.contentOfPpopupPrivate}</Typography>
  </DialogFrame>
))
