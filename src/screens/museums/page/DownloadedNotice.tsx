import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { MuseumContent } from '../../../services/content/museumDownload'
import { CloseButton } from '../../../shared/dialogs/CloseButton'
import { DialogFrame } from '../../../shared/dialogs/DialogFrame'
import { ContentHeading } from './ContentHeading'

/** Says that all files of the museum are on the device, in this language and for this age category. */
export const DownloadedNotice = observer((content: MuseumContent) => (
  <DialogFrame
    isBlue
    label={S.downloadSuccess}
    title={<ContentHeading {...content} />}
    actions={<CloseButton color="secondary">{S.ok}</CloseButton>}
  >
    <Typography sx={{ textAlign: 'center' }}>{S.downloadSuccess}</Typography>
  </DialogFrame>
))
