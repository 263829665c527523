/*
 * Draws the registration form and, below it, the buttons to the legal texts. The fields and the
 * two boxes write straight into the state, and submitting calls `register`, which does the
 * checking. Errors of fields appear beside them, while an unticked box is told in a toast, since
 * it has no error line.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { Form } from '../../shared/Form'
import { textSize } from '../../shared/theme'
import { pages } from '../pages'
import { AccountField } from './AccountField'
import { AccountFrame } from './AccountFrame'
import { EmailField } from './EmailField'
import { PasswordField } from './PasswordField'
import { RegisterScreenState } from './RegisterScreenState'

export const RegisterScreen = screen(RegisterScreenState, ({ state }) => {
  // `name` is the key of the state's flag, so one function serves both boxes: it reads
  // `state[name]` and writes it back on a change.
  const consent = (name: 'adultConfirmed' | 'termsAccepted', text: string) => (
    <FormControlLabel
      control={
        <Checkbox
          color="accent"
          checked={state[name]}
          onChange={(_, isChecked) => {
            state[name] = isChecked
          }}
        />
      }
      label={text}
      slotProps={{ typography: { sx: { fontWeight: 'bold', fontStyle: 'italic' } } }}
      sx={{ minHeight: 44 }}
    />
  )
  // Pushed on top of this page, so the form stays beneath with what was typed. Each button starts
  // from 150px: in a row of 300px two of them and the gap don't fit, so the second wraps to a line
  // of its own and both grow to the full width.
  const legalText = (text: string, route: '/privacy' | '/terms') => (
    <Button
      color="secondary"
      onClick={() => stack.push(pages[route]())}
      sx={{ flex: '1 1 150px', minWidth: 'min-content', fontSize: textSize(13) }}
    >
      {text}
    </Button>
  )
  return (
    <AccountFrame title={S.register}>
      <Form onSubmit={() => state.register()}>
        <AccountField field={state.name} label={S.name} autoComplete="name" />
        <EmailField field={state.email} autoComplete="email" />
        <PasswordField field={state.password} label={S.password} autoComplete="new-password" />
        <PasswordField field={state.repeatPassword} label={S.repeatPass} autoComplete="new-password" />
        <Box sx={{ display: 'grid', justifyItems: 'start' }}>
          {consent('adultConfirmed', S.iamTooOld)}
          {consent('termsAccepted', S.agreeTerms)}
        </Box>
        <Button type="submit" loading={state.registration.isRunning}>
          {S.register}
        </Button>
      </Form>
      <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
        {legalText(S.privacyPolicy, '/privacy')}
        {legalText(S.termsOf, '/terms')}
      </Box>
    </AccountFrame>
  )
})
