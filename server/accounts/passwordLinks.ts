import { randomBytes } from 'node:crypto'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { HOUR } from '@/util/durations'
import { firstNameOf, type Letter } from '../site/letters'
import { AccountError } from './AccountError'
import type { Account, Accounts } from './accounts'
import { checkNewPassword } from './newAccount'

export const NEW_PASSWORD_PATH = '/accounts/new-password'

// Browsers don't send the part after "#", so the token is in no server's log.
const addressWith = (token: string) =>
  `${NEW_PASSWORD_PATH}?apiKey=${LOCAL_LEAGUE.accountApiKey}#${token}`

interface PasswordLink {
  /** The secret part of the link. It allows its bearer to set a new password. */
  readonly token: string
  readonly person: Account['person']
  /** Of a session that only sets the password: a new password ends all earlier links. */
  readonly claims: ReturnType<Accounts['claimsOf']>
  readonly endsAt: number
  isUsed: boolean
}

/** Links with which users who have forgotten their password set a new one. */
export const createPasswordLinks = (accounts: Accounts, clock: () => number) => {
  const links: PasswordLink[] = []

  const letterTo = ({ person, token }: PasswordLink, index: number): Letter => ({
    id: `password-${index + 1}`,
    from: 'QOR Razedod',
    to: person.email,
    subject: 'Set a new password',
    paragraphs: [
      `Hi ${firstNameOf(person.name)},`,
      'Forgot your password? Set a new one with this link. It works once, within an hour.',
      'If you didn’t ask for this, you can ignore this email. Your password stays the same.',
    ],
    links: [{ text: 'Set a new password', address: addressWith(token) }],
  })

  return {
    letters: () => links.map(letterTo),

    /** Does nothing for unknown addresses, so that nobody learns who has an account. */
    send: (email: string) => {
      const account = accounts.byEmail(email)
      if (!account) return
      links.push({
        token: randomBytes(32).toString('base64url'),
        person: account.person,
        claims: accounts.claimsOf(accounts.beginSession(account)),
        endsAt: clock() + HOUR,
        isUsed: false,
      })
    },

    /** Whether this link has set a password. */
    isUsed: (token: string) => links.some((link) => link.token === token && link.isUsed),

    setPassword: (token: string, password: string) => {
      const link = links.find((one) => one.token === token && clock() < one.endsAt)
      const session = link && accounts.sessionBehind(link.claims)
      if (!session) throw new AccountError('endedLink')
      checkNewPassword(password)
      accounts.changePassword(session.account, password)
      link.isUsed = true
    },
  }
}

export type PasswordLinks = ReturnType<typeof createPasswordLinks>
