import InfoOutlined from '@mui/icons-material/InfoOutlined'
import IconButton, { type IconButtonProps } from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../localization/label'

/** The button of a card that shows its item's details. */
export const InfoButton = observer((props: IconButtonProps) => (
  <IconButton color="secondary" aria-label={label('information')} data-turns {...props}>
    <InfoOutlined style={{ fontSize: 30 }} />
  </IconButton>
))
