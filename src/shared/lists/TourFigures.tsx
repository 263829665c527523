/*
 * Draws two figures side by side, each an icon with its value. Each pair is one image to a screen
 * reader, whose label says what the bare number means. A missing time becomes '-' in both the text
 * and the label, while a 0 would stay 0.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import type { TourMarks } from '../../local_database/operations/content/tourMarks'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { ExhibitIcon } from '../icons'
import { textSize } from '../theme'

type Figures = Pick<TourMarks, 'exhibitCount' | 'estimatedTime'>

/**
 * Shared by both figures; `minWidth: 0` lets them shrink below their content's width in a tight
 * row.
 */
const figure = { display: 'flex', alignItems: 'center', gap: '5px', minWidth: 0 }

/** How many exhibits a tour has, and how long it takes. */
export const TourFigures = observer(({ marks: { exhibitCount, estimatedTime } }: { marks: Figures }) => (
  <Box component="span" sx={{ display: 'flex', gap: 2, minWidth: 0, fontSize: textSize(15) }}>
    <Box component="span" role="img" aria-label={`${S.exhibits}: ${exhibitCount}`} sx={figure}>
      <ExhibitIcon color="secondary" />
      {exhibitCount}
    </Box>
    <Box component="span" role="img" aria-label={`${label('duration')}: ${estimatedTime ?? '-'}`} sx={figure}>
      <Timer color="secondary" />
      {estimatedTime ?? '-'}
    </Box>
  </Box>
))
