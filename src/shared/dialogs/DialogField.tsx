import { ThemeProvider } from '@mui/material/styles'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { themes } from '../theme'

export type DialogFieldProps = Omit<TextFieldProps, 'variant' | 'onChange' | 'sx'> & {
  onChange: (text: string) => void
}

/** A text field on a blue dialog: white in both themes, with its label inside. */
export const DialogField = ({ onChange, ...props }: DialogFieldProps) => (
  <ThemeProvider theme={themes.light}>
    <TextField
      fullWidth
      variant="filled"
      onChange={event => onChange(event.target.value)}
      sx={{
        bgcolor: 'common.white',
        borderRadius: 2,
        overflow: 'hidden',
        '& .MuiInputLabel-root': { fontStyle: 'italic' },
        '& .MuiFilledInput-root': {
          '&, &:hover, &.Mui-focused': { bgcolor: 'transparent' },
          '&::before': { display: 'none' },
          '&::after': { borderBottomWidth: 3, borderColor: 'secondary.main' },
        },
      }}
      {...props}
    />
  </ThemeProvider>
)
