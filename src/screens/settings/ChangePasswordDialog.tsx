/*
 * Draws the form for a new password from a small table of fields. What is typed goes straight into
 * the state, whose `submit` answers whether the dialog closes.
 */
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { DialogField, type DialogFieldProps } from '../../shared/dialogs/DialogField'
import { FormDialog } from '../../shared/dialogs/FormDialog'
import { usePasswordInput } from '../accounts/usePasswordInput'
import { ChangePasswordDialogState } from './ChangePasswordDialogState'

/**
 * Each name is also a field of the state, and `as const` keeps the names exact, so that
 * `state[name]` compiles. The labels are functions, so they are read at drawing and not when the
 * module loads.
 */
const fields = [
  { name: 'oldPassword', label: () => S.oldPass, autoComplete: 'current-password' },
  { name: 'newPassword', label: () => S.newPass, autoComplete: 'new-password' },
  { name: 'confirmPassword', label: () => S.confirmNewPass, autoComplete: 'new-password' },
] as const

export const ChangePasswordDialog = screen(ChangePasswordDialogState, ({ state }) => (
  <FormDialog title={S.changePass} action={S.updatepass} onSubmit={() => state.submit()}>
    {fields.map(({ name, label, autoComplete }) => (
      <DialogPasswordField
        key={name}
        label={label()}
        autoComplete={autoComplete}
        value={state[name]}
        onChange={text => {
          state[name] = text
        }}
      />
    ))}
  </FormDialog>
))

/**
 * A component of its own, so that each field calls the hook for itself. The props come last and
 * win over what the hook gives.
 */
const DialogPasswordField = (props: DialogFieldProps) => <DialogField {...usePasswordInput()} {...props} />
