import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { observer } from 'mobx-react-lite'
import type { FormField } from './FormField'

export type AccountFieldProps = Pick<TextFieldProps, 'label' | 'type' | 'autoComplete' | 'slotProps'> & {
  field: FormField
}

export const AccountField = observer(({ field, ...props }: AccountFieldProps) => (
  <TextField
    fullWidth
    color="accent"
    value={field.text}
    onChange={event => {
      field.text = event.target.value
    }}
    error={Boolean(field.error)}
    helperText={field.error === '' ? ' ' : field.error}
    sx={{
      '& .MuiInputLabel-root:not(.Mui-error)': {
        color: 'text.label',
      },
      '& .MuiFormHelperText-root.Mui-error, & .MuiInputLabel-root.Mui-error': { color: 'text.error' },
      '& .MuiInputBase-root': { borderRadius: '25px', bgcolor: 'background.paper' },
      // The next field's raised label would touch the message.
      '& .MuiFormHelperText-root': { mb: 0.5, lineHeight: 1.3 },
      // A dark dialog is lighter than the field, and the raised label would stand on two greys.
      '[role="dialog"] & .MuiInputBase-root': { bgcolor: 'transparent' },
      // The label stands clear of the round corner.
      '& .MuiInputBase-input': { pl: 2.75 },
      '& .MuiInputBase-adornedStart .MuiInputBase-input': { pl: 1 },
      '& .MuiInputLabel-root': { ml: 1 },
      '& .MuiOutlinedInput-notchedOutline': { px: 2 },
    }}
    {...props}
  />
))
