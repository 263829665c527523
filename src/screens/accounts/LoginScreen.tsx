/*
 * Draws the login in two groups: the form with the link for a forgotten password, and the ways in
 * without an account. Signing in and entering as a guest both go through the state's one task,
 * while registering and the password dialog are opened on the stack straight from here. The groups
 * stand below each other, or side by side on a turned phone.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Link from '@mui/material/Link'
import Typography from '@mui/material/Typography'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { ExitButton } from '../../shared/bars/ExitButton'
import { Form } from '../../shared/Form'
import { onTurnedPhones } from '../../shared/theme'
import { pages } from '../pages'
import { AccountFrame } from './AccountFrame'
import { EmailField } from './EmailField'
import { ForgottenPasswordDialog } from './ForgottenPasswordDialog'
import { LoginScreenState } from './LoginScreenState'
import { PasswordField } from './PasswordField'

/**
 * `inherit` passes the card's gap down through the nested boxes, so that the spacing for small
 * phones set in `AccountFrame` reaches the innermost column too. A box left out of the chain would
 * break it for those inside.
 */
const column = { display: 'flex', flexDirection: 'column', gap: 'inherit' }

export const LoginScreen = screen(LoginScreenState, ({ state }) => {
  // One flag for both ways of signing in, so either of them disables the two sign-in buttons, the
  // link and the registration. The state's `visitor` decides which button shows the loading sign:
  // during a guest's request the guest button does, and the other is merely disabled.
  const isBusy = state.signingIn.isRunning
  return (
    <AccountFrame title={S.sign_in} action={<ExitButton />}>
      <Box
        sx={{
          ...column,
          [onTurnedPhones]: {
            flexDirection: 'row',
            alignItems: 'center',
            columnGap: 3,
            '& > *': { flex: 1 },
          },
        }}
      >
        <Box sx={column}>
          <Form onSubmit={() => state.signIn()}>
            <EmailField field={state.email} autoComplete="username" />
            <PasswordField field={state.password} label={S.password} autoComplete="current-password" />
            <Button type="submit" loading={isBusy && state.visitor === 'account'} disabled={isBusy}>
              {S.sign_in}
            </Button>
          </Form>
          <Link
            component="button"
            disabled={isBusy}
            onClick={() => stack.pushDialog(<ForgottenPasswordDialog />)}
            sx={{
              alignSelf: 'flex-end',
              minHeight: 44,
              color: 'text.amber',
              textDecorationColor: 'currentcolor',
            }}
          >
            {S.forgot_pass}
          </Link>
        </Box>
        <Box sx={column}>
          <Typography sx={{ textAlign: 'center' }}>{S.noQuenAccount}</Typography>
          <Button
            disabled={isBusy}
            onClick={() => stack.push(pages['/register']())}
            sx={{ alignSelf: 'center', minWidth: 130 }}
          >
            {S.register}
          </Button>
          <Typography sx={{ textAlign: 'center' }}>{S.or}</Typography>
          <Button
            color="secondary"
            loading={isBusy && state.visitor === 'guest'}
            disabled={isBusy}
            onClick={() => state.loginAsAGuest()}
            sx={{ alignSelf: 'center', minWidth: 200 }}
          >
            {S.asAGuest}
          </Button>
        </Box>
      </Box>
    </AccountFrame>
  )
})
