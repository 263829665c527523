import ExitToApp from '@mui/icons-material/ExitToApp'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { showExitDialog } from '../dialogs/showExitDialog'

/** Leaves the app, at the end of a title bar. */
export const ExitButton = observer(() => (
  <IconButton color="inherit" aria-label={label('exit')} onClick={showExitDialog}>
    <ExitToApp />
  </IconButton>
))
