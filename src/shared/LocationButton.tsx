import Place from '@mui/icons-material/Place'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { S } from '../localization/S'

/** The pin that shows something on a map. */
export const LocationButton = observer((props: IconButtonProps) => (
  <IconButton color="secondary" aria-label={S.location} {...props}>
    <Place style={{ fontSize: 30 }} />
  </IconButton>
))
