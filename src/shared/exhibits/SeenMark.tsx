import Check from '@mui/icons-material/Check'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { showNotice } from '../dialogs/showNotice'

/** The check of an exhibit that the visitor has seen before. A tap explains it. */
export const SeenMark = observer((props: IconButtonProps) => (
  <IconButton
    color="secondary"
    aria-label={S.haveVisitedExhibit}
    aria-haspopup="dialog"
    onClick={showHaveVisitedDialog}
    {...props}
  >
    <Check style={{ fontSize: 28 }} />
  </IconButton>
))

const showHaveVisitedDialog = () => showNotice(() => S.haveVisitedExhibit)
