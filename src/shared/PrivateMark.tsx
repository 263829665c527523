import ButtonBase from '@mui/material/ButtonBase'
import { observer } from 'mobx-react-lite'
import { S } from '../localization/S'
import { stack } from '../navigation/stack'
import { PrivatePopup } from './dialogs/PrivatePopup'
import { textSize } from './theme'

/** Says that the open content is not for everyone, and on a tap what that means. */
export const PrivateMark = observer(() => (
  <ButtonBase
    onClick={() => stack.pushDialog(<PrivatePopup />)}
    sx={{
      flexShrink: 0,
      width: 'min-content',
      minWidth: 72,
      minHeight: 44,
      mr: 1,
      px: 0.5,
      borderRadius: 1,
      bgcolor: 'error.dark',
      fontSize: textSize(10.2),
      fontWeight: 900,
      lineHeight: 1.2,
    }}
  >
    {S.private}
  </ButtonBase>
))
