/*
 * Builds the properties of a password field around one state. A tap on the eye flips it, and the
 * next render changes the field's type, the icon and the pressed state together.
 */
import Visibility from '@mui/icons-material/Visibility'
import VisibilityOff from '@mui/icons-material/VisibilityOff'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import { useState } from 'react'
import { label } from '../../localization/label'

/** The properties that make a text field one for a password, with the eye that shows it. */
export function usePasswordInput() {
  // Each call has its own state, so two fields on a page are shown and hidden separately.
  const [isShown, setShown] = useState(false)
  const eye = (
    <IconButton
      edge="end"
      color="accent"
      aria-label={label('showPassword')}
      aria-pressed={isShown}
      onClick={() => setShown(!isShown)}
    >
      {isShown ? <Visibility /> : <VisibilityOff />}
    </IconButton>
  )
  // Once shown, the field is ordinary text, which a phone's keyboard might capitalise or correct,
  // so these helpers are off.
  return {
    type: isShown ? 'text' : 'password',
    slotProps: {
      input: { endAdornment: <InputAdornment position="end">{eye}</InputAdornment> },
      htmlInput: { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false },
    },
  }
}
