import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { observer } from 'mobx-react-lite'
import { ThemePicker } from '../../config'
import type { FormField } from './FormField'

export type AccountFieldProps = Pick<TextFieldProps, 'label' | 'type' | 'autoComplete' | 'slotProps'> & {
  field: FormField
}

export const AccountField = observer(({ field, ...props }: AccountFieldProps) => (
  <TextField
    fullWidth
    color={ThemePicker.isDark ? 'secondary' : 'primary'}
    value={field.text}
    onChange={event => {
      field.text = event.target.value
    }}
    error={Boolean(field.error)}
    helperText={field.error === '' ? ' ' : field.error}
    sx={{
      '& .MuiInputLabel-root:not(.Mui-error)': {
        color: ThemePicker.isDark ? 'common.white' : 'primary.main',
      },
      '& .MuiFormHelperText-root.Mui-error': { color: ThemePicker.isDark ? 'error.main' : 'error.dark' },
      '& .MuiInputBase-root': { borderRadius: '25px', bgcolor: 'background.paper' },
      // The label stands clear of the round corner.
      '& .MuiInputBase-input': { pl: 2.75 },
      '& .MuiInputLabel-root': { ml: 1 },
      '& .MuiOutlinedInput-notchedOutline': { px: 2 },
    }}
    {...props}
  />
))
