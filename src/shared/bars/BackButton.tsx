import ArrowBack from '@mui/icons-material/ArrowBack'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'
import { stack } from '../../navigation/stack'

/** The arrow that leaves a page. It does what the back key does, so a page sets `entry.onBack` for both. */
export const BackButton = observer((props: IconButtonProps) => (
  <IconButton color="inherit" aria-label={label('back')} onClick={() => stack.back()} {...props}>
    <ArrowBack />
  </IconButton>
))
