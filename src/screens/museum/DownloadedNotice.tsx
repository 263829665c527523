import Button from '@mui/material/Button'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { useEntry } from '../../navigation/screen'
import type { MuseumContent } from '../../services/content/museumDownload'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { ContentHeading } from './ContentHeading'

/** Says that all files of the museum are on the device, in this language and for this age category. */
export const DownloadedNotice = observer((content: MuseumContent) => {
  const entry = useEntry()
  return (
    <DialogFrame
      isBlue
      label={S.downloadSuccess}
      title={<ContentHeading {...content} />}
      actions={
        <Button color="secondary" onClick={() => entry.close()}>
          {S.ok}
        </Button>
      }
    >
      <Typography sx={{ textAlign: 'center' }}>{S.downloadSuccess}</Typography>
    </DialogFrame>
  )
})
