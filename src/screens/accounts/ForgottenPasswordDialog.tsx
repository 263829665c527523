/*
 * Draws the dialog around one e-mail field and leaves all decisions to its state object.
 * Submitting the form calls `submit`, whose running task turns the button into a loading one. Once
 * `isSent` is set, the button turns green with a tick and stays disabled, as nothing sets the flag
 * back.
 */
import Check from '@mui/icons-material/Check'
import Clear from '@mui/icons-material/Clear'
import Email from '@mui/icons-material/Email'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import { useId } from 'react'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { DialogFrame } from '../../shared/dialogs/DialogFrame'
import { Form } from '../../shared/Form'
import { EmailField } from './EmailField'
import { ForgottenPasswordDialogState } from './ForgottenPasswordDialogState'

/** Has the server send a link to an e-mail address, by which its owner sets a new password. */
export const ForgottenPasswordDialog = screen(ForgottenPasswordDialogState, ({ state }) => {
  // The submit button stands among the dialog's actions, outside the form element. This id ties
  // the two together; without it the button would submit nothing.
  const formId = useId()
  const { isSent } = state
  // Shown just while the field holds text, so a click on it also takes the button itself away.
  // Were the focus allowed to move to it, the focus would be lost at that moment.
  const clear = (
    <InputAdornment position="end">
      <IconButton
        edge="end"
        aria-label={label('clear')}
        // The focus stays in the field.
        onMouseDown={event => event.preventDefault()}
        onClick={() => {
          state.email.text = ''
        }}
      >
        <Clear fontSize="small" />
      </IconButton>
    </InputAdornment>
  )
  return (
    <DialogFrame
      title={S.typeEmail}
      actions={
        <Button
          type="submit"
          form={formId}
          loading={state.sending.isRunning}
          disabled={isSent}
          startIcon={isSent && <Check />}
          sx={{
            minWidth: 100,
            ...(isSent && { '&.Mui-disabled': { bgcolor: 'success.dark', color: 'common.white' } }),
          }}
        >
          {S.submit}
        </Button>
      }
    >
      <Form id={formId} onSubmit={() => state.submit()}>
        <EmailField
          field={state.email}
          autoComplete="email"
          slotProps={{
            input: {
              startAdornment: <Email color="accent" />,
              endAdornment: state.email.text !== '' && clear,
            },
          }}
        />
      </Form>
    </DialogFrame>
  )
})
