/*
 * Wraps the library's filled text field for use on a blue dialog. The light theme around it keeps
 * its colours fit for the white background whichever theme the app has. The caller's remaining
 * props are spread last and so win over defaults such as fullWidth, but the label's slot props are
 * fixed here and replace any that the caller passes.
 */
import { ThemeProvider } from '@mui/material/styles'
import TextField, { type TextFieldProps } from '@mui/material/TextField'
import { textSize, themes } from '../theme'

/**
 * Leaves out variant and sx because, spread last, they would replace the field's own look.
 */
export type DialogFieldProps = Omit<TextFieldProps, 'variant' | 'onChange' | 'sx'> & {
  onChange: (text: string) => void
}

/** A text field on a blue dialog: white in both themes, with its label inside. A long label wraps. */
export const DialogField = ({ onChange, slotProps, ...props }: DialogFieldProps) => (
  <ThemeProvider theme={themes.light}>
    <TextField
      fullWidth
      variant="filled"
      hiddenLabel
      slotProps={{ ...slotProps, inputLabel: { shrink: true } }}
      onChange={event => onChange(event.target.value)}
      sx={{
        bgcolor: 'common.white',
        borderRadius: 2,
        overflow: 'hidden',
        '& .MuiInputLabel-root': {
          position: 'relative',
          transform: 'none',
          alignSelf: 'start',
          maxWidth: 1,
          px: 1.5,
          pt: 0.75,
          mb: -1,
          whiteSpace: 'normal',
          fontSize: textSize(14),
          lineHeight: 1.2,
          fontStyle: 'italic',
        },
        '& .MuiFilledInput-input:not(textarea), & .MuiInputBase-multiline': { py: '10.5px' },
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
