/*
 * Spreads the result of `usePasswordInput` into an `AccountField`; the caller's props come later
 * and win where both set one.
 */
import { observer } from 'mobx-react-lite'
import { AccountField, type AccountFieldProps } from './AccountField'
import { usePasswordInput } from './usePasswordInput'

type PasswordFieldProps = Pick<AccountFieldProps, 'field' | 'label'> & {
  autoComplete: 'current-password' | 'new-password'
}

export const PasswordField = observer((props: PasswordFieldProps) => (
  <AccountField {...usePasswordInput()} {...props} />
))
