import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { ExhibitIcon } from '../../icons'

/** Stands beside the title of an exhibit's popup. */
export const OpenExhibitButton = observer(({ onClick }: { onClick: () => void }) => (
  <Button
    color="secondary"
    aria-label={label('openExhibit')}
    onClick={onClick}
    sx={{ minWidth: 44, height: 44, p: 0 }}
  >
    <ExhibitIcon />
  </Button>
))
