import type { HttpBindings } from '@hono/node-server'
import type { Context } from 'hono'
import { createMiddleware } from 'hono/factory'
import type { Account } from '../Accounts.ts'
import type { ContentServerState } from '../ContentServerState.ts'
import type { Media } from '../media.ts'

export interface Environment {
  Bindings: HttpBindings
  Variables: {
    state: ContentServerState
    media: Media
    /** Set only on routes that use `signedIn`. */
    account: Account
  }
}

export type Request = Context<Environment>

/**
 * Requires the token of an account. A user id or client id in the path or the form must be that account's, and a
 * client id also requires an account for private use.
 */
export const signedIn = createMiddleware<Environment>(async (c, next) => {
  const token = c.req.header('x-access-token') ?? c.req.query('x-access-token')
  const account = token && c.var.state.accounts.ofToken(token)
  if (!account) return c.json({ message: 'Please log in' }, 401)

  const { userId, clientId } = { ...(await c.req.parseBody()), ...c.req.param() } as Record<string, unknown>
  const isOwn =
    (userId === undefined || userId === String(account.userId)) &&
    (clientId === undefined || (clientId === String(account.clientId) && account.mobileAccess === 'Private'))
  if (!isOwn) return c.json({ message: 'This belongs to another account' }, 403)

  c.set('account', account)
  return next()
})
