import Visibility from '@mui/icons-material/Visibility'
import VisibilityOff from '@mui/icons-material/VisibilityOff'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { label } from '../../localization/label'
import { AccountField, type AccountFieldProps } from './AccountField'

type PasswordFieldProps = Pick<AccountFieldProps, 'field' | 'label'> & {
  autoComplete: 'current-password' | 'new-password'
}

export const PasswordField = observer((props: PasswordFieldProps) => {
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
  return (
    <AccountField
      type={isShown ? 'text' : 'password'}
      slotProps={{
        input: { endAdornment: <InputAdornment position="end">{eye}</InputAdornment> },
        htmlInput: { autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false },
      }}
      {...props}
    />
  )
})
