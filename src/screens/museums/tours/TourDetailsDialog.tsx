import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { CloseButton } from '../../../shared/dialogs/CloseButton'
import { DialogFrame } from '../../../shared/dialogs/DialogFrame'
import { TourRecording } from '../../../shared/media/TourRecording'
import { HtmlText } from '../../../shared/texts/HtmlText'
import { selection } from '../../../storage/selection'

/** A suggested tour's description and recording. */
export const TourDetailsDialog = observer(({ tour }: { tour: TourDescription }) => (
  <DialogFrame
    title={tour.name}
    actions={
      <>
        <Box sx={{ flex: '1 1 300px', minWidth: 0 }}>
          <TourRecording descriptionId={tour.id} origin="fromSuggestion" />
        </Box>
        <CloseButton>{S.close}</CloseButton>
      </>
    }
  >
    <HtmlText html={tour.description} language={selection.language} />
  </DialogFrame>
))
