import { createHmac, randomBytes, randomUUID, type ScryptOptions, scrypt, timingSafeEqual } from 'node:crypto'
import { promisify } from 'node:util'

export interface Account {
  userId: number
  clientId: number
  name: string
  email: string
  password: Promise<HashedPassword>
  mobileAccess: 'Public' | 'Private'
  isActive: boolean
  rabbitPassword: string
}

interface HashedPassword {
  salt: Buffer
  hash: Buffer
}

/** Accounts for trying the app, beside the shared guest. */
export const sampleAccounts = [
  { name: 'Vera Visitor', email: 'visitor@example.com', password: 'visitor', mobileAccess: 'Public' },
  { name: 'Max Member', email: 'member@example.com', password: 'member', mobileAccess: 'Private' },
  {
    name: 'Nils Newcomer',
    email: 'inactive@example.com',
    password: 'inactive',
    mobileAccess: 'Public',
    isActive: false,
  },
] as const

const guestEmail = 'guest'

/** How an account's events and suggestions travel, in the words of the login's answer. */
export const brokerAccountOf = ({ userId, rabbitPassword }: Account) => ({
  morvikClientId: `visitor-${userId}`,
  rabbitPassword,
  rabbitQueueNameForConsumption: `suggestions-${userId}`,
  rabbitExchangeNameForPublishing: 'visits',
})

export class Accounts {
  #accounts = new Map<string, Account>()
  #sessions = new Map<string, Account>()
  /** The accounts that every start makes, with the passwords that it gives them. */
  #seeded = new Map<Account, string>()
  #nextUserId = 1
  /** Checked for an unknown name, so that the time taken doesn't tell which names exist. */
  #nobodysPassword = hashPassword(randomUUID())

  constructor(guestPassword: string) {
    for (const seed of [{ name: 'Guest', email: guestEmail, password: guestPassword }, ...sampleAccounts]) {
      const account = this.create(seed)!
      account.rabbitPassword = sign('broker', account, seed.password)
      this.#seeded.set(account, seed.password)
    }
  }

  /** Answers nothing when the e-mail address has an account. */
  create(account: {
    name: string
    email: string
    password: string
    mobileAccess?: Account['mobileAccess']
    isActive?: boolean
  }) {
    const key = account.email.toLowerCase()
    if (this.#accounts.has(key)) return
    const userId = this.#nextUserId++
    const created: Account = {
      mobileAccess: 'Public',
      isActive: true,
      ...account,
      userId,
      clientId: 1000 + userId,
      password: hashPassword(account.password),
      rabbitPassword: randomUUID(),
    }
    this.#accounts.set(key, created)
    return created
  }

  find(email: string) {
    return this.#accounts.get(email.toLowerCase())
  }

  /** The account, when the password is its own. */
  async check(email: string, password: string) {
    const account = this.find(email)
    const isRight = await isPassword(password, await (account?.password ?? this.#nobodysPassword))
    return isRight ? account : undefined
  }

  /** A seeded account's token is signed with what the next start knows too, and so outlives a restart. */
  openSession(account: Account) {
    const id = randomBytes(24).toString('hex')
    const password = this.#seeded.get(account)
    if (password !== undefined) return `${id}.${sign(id, account, password)}`
    this.#sessions.set(id, account)
    return id
  }

  ofToken(token: string) {
    const [id, signature] = token.split('.')
    for (const [account, password] of this.#seeded) {
      if (signature === sign(id, account, password)) return account
    }
    return this.#sessions.get(token)
  }

  /** The account that the broker lets in with this name and password. */
  ofBrokerLogin(username: string, password: string) {
    return [...this.#accounts.values()].find(account => {
      const { morvikClientId, rabbitPassword } = brokerAccountOf(account)
      return username === `client${morvikClientId}` && password === rabbitPassword
    })
  }

  changePassword(account: Account, password: string) {
    account.password = hashPassword(password)
  }

  delete(account: Account) {
    this.#accounts.delete(account.email.toLowerCase())
    this.#seeded.delete(account)
    for (const [token, owner] of this.#sessions) if (owner === account) this.#sessions.delete(token)
  }

  /** Every visitor without an account uses this one: nobody may change or delete it. */
  isGuest(account: Account) {
    return account.email === guestEmail
  }
}

const sign = (text: string, { email }: Account, password: string) =>
  createHmac('sha256', password).update(`${email}/${text}`).digest('hex')

/** A cheap hash is enough: the accounts exist in memory only, and tests create them anew for each case. */
const hash = (password: string, salt: Buffer) =>
  promisify<string, Buffer, number, ScryptOptions, Buffer>(scrypt)(password, salt, 32, { cost: 1024 })

async function hashPassword(password: string): Promise<HashedPassword> {
  const salt = randomBytes(16)
  return { salt, hash: await hash(password, salt) }
}

async function isPassword(password: string, stored: HashedPassword) {
  return timingSafeEqual(await hash(password, stored.salt), stored.hash)
}
