import Menu from '@mui/icons-material/Menu'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'

/** The button in a map's bar that opens its side list. */
export const SideListButton = observer(({ onPress }: { onPress: () => void }) => (
  <IconButton color="inherit" aria-label={S.exhibits} aria-haspopup="dialog" onClick={onPress}>
    <Menu />
  </IconButton>
))
