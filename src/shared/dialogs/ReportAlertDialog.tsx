/*
 * Builds the form for reporting an item and opens it on the stack. Ticks and text go through
 * `state.change` into one reasons object, and the form's button passes the item to `state.submit`.
 * The boolean that comes back decides whether `FormDialog` closes its entry or leaves the form
 * open with everything still filled in.
 */
import Comment from '@mui/icons-material/Comment'
import Box from '@mui/material/Box'
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import FormGroup from '@mui/material/FormGroup'
import Typography from '@mui/material/Typography'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import type { ReportedItem } from '../../services/feedback'
import { inLandscape } from '../theme'
import { DialogField } from './DialogField'
import { FormDialog } from './FormDialog'
import { ReportAlertDialogState } from './ReportAlertDialogState'

/**
 * Each `reason` is also the key of its flag in `state.reasons`, and `as const` keeps it a literal
 * type so that the lookup yields a boolean. The texts are functions, so `S` is read at each render
 * and not once when the module loads.
 */
const boxes = [
  { reason: 'inaccurate', text: () => S.inaccurateData },
  { reason: 'offensive', text: () => S.offensive },
  { reason: 'copyright', text: () => S.copyright },
] as const

/**
 * `showReportDialog` spreads the item into the props, so `props` as a whole is the item that
 * `submit` takes. Each change carries one key: ticking the second box calls `change({ offensive:
 * true })` and leaves the other ticks and the text as they were.
 */
const ReportAlertDialog = screen<ReportAlertDialogState, ReportedItem>(
  ReportAlertDialogState,
  ({ state, props }) => (
    <FormDialog title={S.reportTitle} action={S.submit} onSubmit={() => state.submit(props)}>
      <Typography>{S.reportReason}</Typography>
      <FormGroup sx={{ my: -1, [inLandscape]: { my: -2 } }}>
        {boxes.map(({ reason, text }) => (
          <FormControlLabel
            key={reason}
            label={text()}
            labelPlacement="start"
            checked={state.reasons[reason]}
            onChange={(_, isTicked) => state.change({ [reason]: isTicked })}
            control={<Checkbox color="secondary" sx={{ color: 'secondary.main' }} />}
            sx={{
              minHeight: 44,
              justifyContent: 'space-between',
              m: 0,
              '& .MuiTypography-root': { py: 0.5, lineHeight: 1.2 },
            }}
          />
        ))}
      </FormGroup>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5 }}>
        <Comment color="secondary" />
        <DialogField
          label={`${S.other} (${S.optional})`}
          value={state.reasons.otherReason}
          onChange={otherReason => state.change({ otherReason })}
        />
      </Box>
    </FormDialog>
  ),
)

/** Lets the visitor tell the content team, without giving a name, what is wrong with a museum, tour or exhibit. */
export const showReportDialog = (item: ReportedItem) => stack.pushDialog(<ReportAlertDialog {...item} />)
