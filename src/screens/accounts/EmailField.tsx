import { AccountField, type AccountFieldProps } from './AccountField'

/** Not of the type "email": browsers trim such a text, and the server takes it as it was typed. */
export const EmailField = ({ slotProps, ...props }: Omit<AccountFieldProps, 'label' | 'type'>) => (
  <AccountField
    label="Email"
    slotProps={{
      ...slotProps,
      htmlInput: { inputMode: 'email', autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false },
    }}
    {...props}
  />
)
