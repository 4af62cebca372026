import { randomUUID } from 'node:crypto'
import { type Signer, TokenRefusal } from '../identity/signer'
import type { Leagues } from '../leagues/contract'
import type { Person } from '../season/types'
import type { Settings } from '../settings'
import { AccountError } from './AccountError'
import { hashPassword, isPassword, type PasswordHash } from './passwords'

type Members = Readonly<Record<string, unknown>>

export interface Account {
  readonly person: Person
  password: Promise<PasswordHash>
  /** Counts password changes: each one ends the sessions and refresh tokens from before it. */
  passwordNumber: number
  profile: Members
  data: Members
  preferences: Members
  subscriptions: Members
  readonly registeredTimestamp: number
}

export interface NewAccount extends Pick<Account, 'profile' | 'data' | 'subscriptions'> {
  readonly email: string
  readonly password: string
}

const profileOf = ({ email, name }: Person) => {
  const [firstName = '', ...rest] = name.split(' ')
  const birth = { birthDay: 12, birthMonth: 4, birthYear: 1990 }
  return { firstName, lastName: rest.join(' '), email, country: 'US', zip: '10001', ...birth }
}

const nameIn = ({ firstName, lastName }: Members) => `${firstName ?? ''} ${lastName ?? ''}`.trim()

/** Parts that a reply only has if the request's `include` names them. */
const PARTS: Readonly<Record<string, (account: Account) => unknown>> = {
  password: () => ({ created: true }),
  preferences: ({ preferences }) => preferences,
  subscriptions: ({ subscriptions }) => subscriptions,
  loginIDs: ({ person }) => ({ emails: [person.email] }),
}

interface Opening {
  readonly leagues: Pick<Leagues, 'enrol' | 'leaveLeagues' | 'people'>
  readonly signer: Signer
  readonly clock: () => number
  readonly settings: Settings
}

/** All accounts and their sessions. */
export const createAccounts = ({ leagues, signer, clock, settings }: Opening) => {
  const demoPassword = hashPassword(settings.demoPassword)
  const accounts = new Map<string, Account>()
  const endedSessions = new Set<unknown>()

  const open = (person: Person, password: Promise<PasswordHash>) => {
    const account: Account = {
      person,
      password,
      passwordNumber: 1,
      profile: profileOf(person),
      data: { league: { favoriteTeams: [] }, display: { showScores: true } },
      preferences: {},
      subscriptions: {},
      registeredTimestamp: clock(),
    }
    accounts.set(person.gigyaUID, account)
    return account
  }
  for (const person of leagues.people) open(person, demoPassword)

  const byEmail = (email: string) =>
    [...accounts.values()].find(
      ({ person }) => person.email.toLowerCase() === email.trim().toLowerCase(),
    )

  /** Claims in the account's session tokens and refresh tokens. */
  const claimsOf = ({ passwordNumber, person }: Account) => ({
    uid: person.gigyaUID,
    passwordNumber,
  })

  /** Undefined if the account was deleted, or its password changed, after the token was made. */
  const accountBehind = ({ passwordNumber, uid }: Members) => {
    const account = accounts.get(String(uid))
    return account?.passwordNumber === passwordNumber ? account : undefined
  }

  /** Undefined if the session has ended. */
  const readSession = (token: string) => {
    try {
      const claims = signer.readToken('session', token)
      const account = accountBehind(claims)
      if (account && !endedSessions.has(claims.sid)) return { account, sid: claims.sid }
    } catch (error) {
      if (!(error instanceof TokenRefusal)) throw error
    }
    return undefined
  }

  /** Signs the user id with a timestamp; services accept the signature for a limited time. */
  const signatureOf = (uid: string, timestamp: string) => signer.sign(`${timestamp}_${uid}`)

  return {
    byEmail,
    byId: (uid: string) => accounts.get(uid),
    person: (uid: string) => accounts.get(uid)?.person,
    claimsOf,
    accountBehind,

    signIn: async (email: string, password: string) => {
      const account = byEmail(email)
      if (account && (await isPassword(password, await account.password))) return account
      throw new AccountError('wrongPassword')
    },

    register: ({ email, password, ...parts }: NewAccount) => {
      const person = leagues.enrol({
        gigyaUID: randomUUID().replaceAll('-', ''),
        name: nameIn(parts.profile),
        email,
      })
      const account = open(person, hashPassword(password))
      return Object.assign(account, parts, { profile: { ...parts.profile, email } })
    },

    /** Also changes the name that the leagues show. */
    changeProfile: (account: Account, profile: Members) => {
      account.profile = profile
      account.person.name = nameIn(profile)
    },

    changePassword: (account: Account, password: string) => {
      account.password = hashPassword(password)
      account.passwordNumber += 1
    },

    remove: ({ person }: Account) => {
      accounts.delete(person.gigyaUID)
      leagues.leaveLeagues(person.userId)
    },

    openSession: (account: Account) => {
      const claims = { ...claimsOf(account), sid: randomUUID() }
      const token = signer.makeToken('session', settings.sessionSeconds, claims)
      return { token, expiresAt: clock() + settings.sessionSeconds * 1000 }
    },

    accountOf: (token: string) => {
      const session = readSession(token)
      if (session) return session.account
      throw new AccountError('noSession')
    },

    endSession: (token: string) => {
      const session = readSession(token)
      if (session) endedSessions.add(session.sid)
    },

    isSignature: (uid: string, timestamp: string, signature: string) => {
      const age = clock() - Number(timestamp) * 1000
      return (
        accounts.has(uid) &&
        Math.abs(age) <= settings.signatureSeconds * 1000 &&
        signer.isSigned(`${timestamp}_${uid}`, signature)
      )
    },

    describe: (account: Account, include = '') => {
      const uid = account.person.gigyaUID
      const signatureTimestamp = String(Math.floor(clock() / 1000))
      const wanted = include.split(',').map((part) => part.trim())
      const parts = Object.entries(PARTS).filter(([name]) => wanted.includes(name))
      return {
        UID: uid,
        UIDSignature: signatureOf(uid, signatureTimestamp),
        signatureTimestamp,
        profile: account.profile,
        data: account.data,
        registeredTimestamp: account.registeredTimestamp,
        operation: '/accounts.login',
        ...Object.fromEntries(parts.map(([name, read]) => [name, read(account)])),
      }
    },
  }
}

export type Accounts = ReturnType<typeof createAccounts>
