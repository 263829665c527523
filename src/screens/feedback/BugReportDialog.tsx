/*
 * Binds a form to `BugReportDialogState`. Typing writes straight into the state's fields, and the
 * action hands over to `submit`, whose answer tells whether the dialog closes. The email field is
 * left out where `asksForEmail` is false, and is labelled as optional otherwise.
 */
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { DialogField } from '../../shared/dialogs/DialogField'
import { FormDialog } from '../../shared/dialogs/FormDialog'
import { BugReportDialogState } from './BugReportDialogState'

/** Lets the visitor describe an error of the app. */
export const BugReportDialog = screen(BugReportDialogState, ({ state }) => (
  <FormDialog title={S.reportAbug} action={S.submit} onSubmit={() => state.submit()}>
    {state.asksForEmail && (
      <DialogField
        type="email"
        autoComplete="email"
        label={`Email (${S.optional})`}
        value={state.reportEmail}
        onChange={text => {
          state.reportEmail = text
        }}
      />
    )}
    <DialogField
      multiline
      minRows={4}
      maxRows={20}
      label={S.descAbug}
      value={state.reportDescription}
      onChange={text => {
        state.reportDescription = text
      }}
    />
  </FormDialog>
))
