/*
 * A controlled text field: the parent owns the text, and each change goes out through `onChange`
 * and comes back as `value`. The field itself keeps only whether it has the focus, which picks the
 * placeholder and the border's colour. The clear button is there only while there is text.
 */
import Clear from '@mui/icons-material/Clear'
import Search from '@mui/icons-material/Search'
import IconButton from '@mui/material/IconButton'
import InputBase from '@mui/material/InputBase'
import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { label } from '../../localization/label'
import { S } from '../../localization/S'
import { textSize } from '../theme'

interface SearchFieldProps {
  value: string
  /** What is searched for, shown while the empty field has the focus. */
  hint: string
  /**
   * Gets the whole new text, not just the letter typed, and an empty string from the clear button.
   * The parent must pass it back as `value`, or the typing won't show.
   */
  onChange: (text: string) => void
}

/** The search field above a list, which follows every letter. */
export const SearchField = observer(({ value, hint, onChange }: SearchFieldProps) => {
  const [isFocused, setFocused] = useState(false)
  // Lets Enter take the focus away and the clear button give it back.
  const input = useRef<HTMLInputElement>(null)
  return (
    <InputBase
      inputRef={input}
      value={value}
      onChange={event => onChange(event.target.value)}
      onFocus={() => setFocused(true)}
      onBlur={() => setFocused(false)}
      // The keyboard hides half the list: its search key puts it away.
      onKeyDown={event => event.key === 'Enter' && input.current?.blur()}
      placeholder={isFocused ? hint : S.search}
      startAdornment={<Search aria-hidden sx={{ mr: 1 }} />}
      endAdornment={
        value && (
          <IconButton
            color="inherit"
            edge="end"
            aria-label={label('clear')}
            onClick={() => {
              onChange('')
              // The tap can move the focus to the button, which vanishes once `value` is empty.
              // Focusing the field lets the visitor type on at once.
              input.current?.focus()
            }}
          >
            <Clear sx={{ fontSize: 20 }} />
          </IconButton>
        )
      }
      inputProps={{ 'aria-label': S.search, enterKeyHint: 'search', autoComplete: 'off', spellCheck: false }}
      sx={{
        flex: 1,
        minWidth: 0,
        height: 44,
        px: 1.5,
        borderRadius: '25px',
        border: 1,
        borderColor: isFocused ? 'currentColor' : 'divider',
        fontSize: textSize(16),
        color: 'inherit',
        '& input::placeholder': { opacity: 0.8 },
      }}
    />
  )
})
