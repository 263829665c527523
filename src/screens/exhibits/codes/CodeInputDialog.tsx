/*
 * Draws the dialog around a single text field, whose text and running search live in the state,
 * while the focus is kept here because only the look depends on it. Typing and the clear button
 * both go through the state's type method. The lookup starts from the submit button alone, which
 * shows a loading sign until the search has ended.
 */
import Clear from '@mui/icons-material/Clear'
import Search from '@mui/icons-material/Search'
import Button from '@mui/material/Button'
import IconButton from '@mui/material/IconButton'
import InputAdornment from '@mui/material/InputAdornment'
import TextField from '@mui/material/TextField'
import { useState } from 'react'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { DialogFrame } from '../../../shared/dialogs/DialogFrame'
import { CodeInputDialogState } from './CodeInputDialogState'

/** Lets the visitor type an exhibit's code. */
export const CodeInputDialog = screen(CodeInputDialogState, ({ state }) => {
  const [hasFocus, setFocus] = useState(false)
  // Text keeps the label raised after the focus has gone. With "12" typed and the field left, the
  // label stays small and the clear button visible; once the text is empty too, the label moves
  // back in, 38px from the edge, beside the search icon.
  const isInUse = hasFocus || state.text !== ''
  return (
    <DialogFrame
      title={S.typeExhibitId}
      actions={
        <Button loading={state.search.isRunning} onClick={() => void state.submit()} sx={{ minWidth: 80 }}>
          {S.submit}
        </Button>
      }
    >
      <TextField
        fullWidth
        color="accent"
        label={S.exhibitid}
        value={state.text}
        onChange={event => state.type(event.target.value)}
        onFocus={() => setFocus(true)}
        onBlur={() => setFocus(false)}
        onKeyDown={({ key, target }) => {
          // Enter only takes the focus away, which closes an on-screen keyboard; it doesn't submit
          // the code.
          if (key === 'Enter' && target instanceof HTMLInputElement) target.blur()
        }}
        slotProps={{
          htmlInput: { enterKeyHint: 'done' },
          inputLabel: {
            shrink: isInUse,
            sx: {
              '&, &.Mui-focused': { color: 'text.label' },
              fontStyle: 'italic',
              ml: isInUse ? 1 : '38px',
            },
          },
          input: {
            notched: isInUse,
            sx: { borderRadius: '25px', pr: 0.5, '& fieldset': { px: 2 } },
            startAdornment: (
              <InputAdornment position="start">
                <Search color="accent" sx={{ fontSize: 30 }} />
              </InputAdornment>
            ),
            endAdornment: isInUse && (
              <IconButton
                aria-label={label('clear')}
                // Keeps the focus in the field, and with it the keyboard open.
                onMouseDown={event => event.preventDefault()}
                onClick={() => state.type('')}
              >
                <Clear sx={{ fontSize: 20 }} />
              </IconButton>
            ),
          },
        }}
      />
    </DialogFrame>
  )
})
