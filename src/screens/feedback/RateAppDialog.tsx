/*
 * Leads through a rating in one dialog, whose title and content follow `state.step`. The two
 * contents write what is entered into `RateAppDialogState`, and its `ok` and `cancel` decide what
 * comes next. While a submission runs, neither button can be pressed, so it can't be sent twice or
 * cancelled halfway.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { StarBar } from '../../shared/dialogs/StarBar'
import { session } from '../../storage/session'
import { RateAppDialogState } from './RateAppDialogState'

/** Asks for stars, and after a low rating for a comment. */
export const RateAppDialog = screen(RateAppDialogState, ({ state }) => (
  <DialogFrame
    title={state.step === 'stars' ? S.ratequen : S.appComment}
    actions={
      <>
        <Button
          // A new button for each step, or a double tap would send an empty comment.
          key={state.step}
          disabled={state.stars === 0}
          loading={state.submission.isRunning}
          onClick={() => state.ok()}
        >
          {S.ok}
        </Button>
        <Button disabled={state.submission.isRunning} onClick={() => state.cancel()}>
          {S.cancel}
        </Button>
      </>
    }
  >
    {state.step === 'stars' ? <Stars state={state} /> : <Comment state={state} />}
  </DialogFrame>
))

/**
 * Zero stars means that nothing has been chosen, which keeps the OK button disabled. The value
 * lives in the state, so it is still there when the comment step takes this content's place.
 */
const Stars = observer(({ state }: { state: RateAppDialogState }) => (
  <>
    <Typography>{S.likequen}</Typography>
    <Box sx={{ display: 'flex', justifyContent: 'center', mt: 2 }}>
      <StarBar
        value={state.stars}
        onChange={stars => {
          state.stars = stars
        }}
      />
    </Box>
  </>
))

/**
 * Mounted when the step changes, so `autoFocus` puts the cursor into the comment at that moment.
 * Guests alone are asked for an address here, whereas a bug report also asks accounts that are not
 * public.
 */
const Comment = observer(({ state }: { state: RateAppDialogState }) => (
  <Box sx={{ display: 'grid', gap: 2 }}>
    <TextField
      autoFocus
      multiline
      rows={3}
      color="accent"
      label={S.giveFeedback}
      value={state.comment}
      onChange={event => {
        state.comment = event.target.value
      }}
    />
    {session.isGuest && (
      <TextField
        type="email"
        autoComplete="email"
        color="accent"
        label="Email"
        value={state.email}
        onChange={event => {
          state.email = event.target.value
        }}
      />
    )}
  </Box>
))
