/*
 * Answers the account requests: login, registration, the password link, a new password and
 * deletion. Each handler asks the account store in the server's state and turns its result into a
 * reply. Login hands out the token that `signedIn` later resolves to an account. Changing a
 * password and deleting read `c.var.account`, so they work only on routes behind that middleware.
 */
import { brokerAccountOf } from '../Accounts.ts'
import type { Request } from './context.ts'

export async function login(c: Request) {
  const { accounts } = c.var.state
  const { email, password } = await c.req.parseBody()
  const account = await accounts.check(String(email), String(password))
  if (!account) return c.json({ message: 'Wrong name or password' }, 401)
  // An account that is not active gets status 200 with `valid: 'no'` and no token, unlike a wrong
  // password, which gets 401.
  if (!account.isActive) return c.json({ valid: 'no' })

  const { userId, clientId, mobileAccess } = account
  return c.json({
    valid: 'yes',
    token: accounts.openSession(account),
    mobileAccess,
    clientId,
    userId,
    // Accounts for private use send no events, so they get no broker account.
    ...(mobileAccess === 'Public' && brokerAccountOf(account)),
  })
}

/** The form's `mobileAccess` and `valid` are ignored: a client must not choose its own rights. */
export async function register(c: Request) {
  const { name, email, password } = await c.req.parseBody()
  // A missing field is undefined and an uploaded file is no string, so both are refused here
  // before an account is made.
  if (![name, email, password].every(text => typeof text === 'string' && text !== '')) {
    return c.json({ errors: [{ message: 'Name, email and password are needed' }] }, 400)
  }
  const account = c.var.state.accounts.create({
    name: String(name),
    email: String(email),
    password: String(password),
  })
  if (!account) return c.json({ errors: [{ message: 'email_UNIQUE must be unique' }] }, 409)
  return c.json({ id: account.userId, name, email }, 201)
}

/** Sends no e-mail, but answers as a server that does. */
export function sendPasswordLink(c: Request) {
  const isKnown = c.var.state.accounts.find(c.req.param('email')!)
  return c.text(isKnown ? 'Email just sended' : 'Email not found')
}

export async function changePassword(c: Request) {
  const { accounts } = c.var.state
  const { account } = c.var
  if (accounts.isGuest(account)) return c.json({ message: 'The guest account is shared' }, 403)
  const { oldPassword, newPassword } = await c.req.parseBody()
  if (!newPassword) return c.json({ message: 'A new password is needed' }, 400)
  // The old password is checked against the signed-in account's own email, so a token alone is not
  // enough to change it.
  if (!(await accounts.check(account.email, String(oldPassword)))) return c.json({ success: false }, 401)
  accounts.changePassword(account, String(newPassword))
  return c.json({ success: true })
}

export function deleteAccount(c: Request) {
  const { accounts } = c.var.state
  if (accounts.isGuest(c.var.account)) return c.json({ message: 'The guest account is shared' }, 403)
  accounts.delete(c.var.account)
  return c.json({ success: true })
}
