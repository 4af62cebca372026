/*
 * Keeps the accounts in memory, by user id, and decides who may act for them. It starts with one
 * account for each person in the leagues and adds others through `register`. Passwords are checked
 * here, while the sessions are kept by `createSessions`, and the signer turns their claims into
 * tokens and signatures that later calls hand back. An account's `person` is shared with the
 * leagues, so a new name shows there, and removing an account also takes its user out of them.
 */
import { randomUUID } from 'node:crypto'
import type { Signer } from '../identity/signer'
import type { Leagues } from '../leagues/contract'
import type { Person } from '../season/types'
import type { Settings } from '../settings'
import { AccountError } from './AccountError'
import type { Endings } from './endings'
import { hashPassword, isPassword, type PasswordHash } from './passwords'
import { createSessions, type Session } from './sessions'

type Members = Readonly<Record<string, unknown>>

export interface Account {
  readonly person: Person
  /**
   * A promise, so that an account can be opened without waiting for the hash. Each change stores a
   * new promise, which `isPasswordOf` uses to notice it.
   */
  password: Promise<PasswordHash>
  /**
   * Only the latest former password is kept; it helps to explain a refusal but never confirms
   * anything.
   */
  formerPassword?: Promise<PasswordHash>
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

/**
 * Splits the name at its first space: "Ida van Fen" gives "Ida" and "van Fen", and a single word
 * leaves the last name empty. The other details are fixed sample values.
 */
const profileOf = ({ email, name }: Person) => {
  const [firstName = '', ...rest] = name.split(' ')
  const birth = { birthDay: 12, birthMonth: 4, birthYear: 1990 }
  return { firstName, lastName: rest.join(' '), email, country: 'US', zip: '10001', ...birth }
}

/**
 * A missing part counts as empty, and the trim removes the space it leaves: only `firstName:
 * 'Ida'` gives "Ida".
 */
const nameIn = ({ firstName, lastName }: Members) => `${firstName ?? ''} ${lastName ?? ''}`.trim()

/** Parts that a reply only has if the request's `include` names them. */
const PARTS: Readonly<Record<string, (account: Account) => unknown>> = {
  password: () => ({ created: true }),
  preferences: ({ preferences }) => preferences,
  subscriptions: ({ subscriptions }) => subscriptions,
  loginIDs: ({ person }) => ({ emails: [person.email] }),
}

interface Opening {
  readonly endings: Endings
  readonly leagues: Pick<Leagues, 'enrol' | 'leaveLeagues' | 'people'>
  readonly signer: Signer
  /**
   * In milliseconds; signatures and session lengths use seconds.
   */
  readonly clock: () => number
  readonly settings: Settings
}

/** All accounts and their sessions. */
export const createAccounts = ({ endings, leagues, signer, clock, settings }: Opening) => {
  // Hashed once and shared by all the accounts opened at the start. Changing one account's
  // password replaces only its own reference.
  const demoPassword = hashPassword(settings.demoPassword)
  const accounts = new Map<string, Account>()
  const sessions = createSessions(accounts, endings)

  const open = (person: Person, password: Promise<PasswordHash>) => {
    const account: Account = {
      person,
      password,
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

  /** Undefined if the session has ended. */
  const findSession = (token: string) => {
    const claims = signer.tryToken('session', token)
    return claims && sessions.behind(claims)
  }

  /** Why a token or signature isn't accepted. */
  const refusalOf = (...token: Parameters<Signer['tryToken']>) => {
    const claims = signer.tryToken(...token)
    const hasNewPassword = claims !== undefined && sessions.hasNewPassword(claims)
    return hasNewPassword
      ? new AccountError('endedByPassword', { hasNewPassword })
      : new AccountError('noSession')
  }

  const isPasswordOf = async (account: Account, typed: string) => {
    const { password } = account
    // Another device may change the password during this check.
    return (await isPassword(typed, await password)) && password === account.password
  }

  return {
    byEmail,
    beginSession: sessions.begin,
    claimsOf: sessions.claimsOf,
    sessionBehind: sessions.behind,
    refusalOf,

    signIn: async (email: string, password: string) => {
      const account = byEmail(email)
      if (account && (await isPasswordOf(account, password))) return account
      // An unknown address and a wrong password give the same error.
      throw new AccountError('wrongPassword')
    },

    // Checks nothing itself, so the values must have passed `checkNewAccount`.
    register: ({ email, password, ...parts }: NewAccount) => {
      const person = leagues.enrol({
        gigyaUID: randomUUID().replaceAll('-', ''),
        name: nameIn(parts.profile),
        email,
      })
      const account = open(person, hashPassword(password))
      // Replaces the sample profile and defaults from `open` with what was sent. The e-mail is
      // added last, so the profile can't name another one.
      return Object.assign(account, parts, { profile: { ...parts.profile, email } })
    },

    /** Also changes the name that the leagues show. */
    changeProfile: (account: Account, profile: Members) => {
      // Replaces the whole profile, so the caller must merge in the members that should stay.
      account.profile = profile
      account.person.name = nameIn(profile)
    },

    /** The device of `session` stays signed in, and no other one. */
    changePassword: (account: Account, password: string, session?: Session) => {
      account.formerPassword = account.password
      account.password = hashPassword(password)
      sessions.endAll(account, session)
    },

    /** Checks the password of a user who is signed in. */
    confirm: async (account: Account, typed: string) => {
      if (await isPasswordOf(account, typed)) return
      // The answer to the user's own change may have got lost.
      const { formerPassword } = account
      const isFormer = formerPassword && (await isPassword(typed, await formerPassword))
      throw new AccountError(isFormer ? 'formerPassword' : 'wrongPassword')
    },

    // Asks for no password, so callers must use `confirm` first.
    remove: (account: Account) => {
      const { person } = account
      sessions.endAll(account)
      accounts.delete(person.gigyaUID)
      leagues.leaveLeagues(person.userId)
    },

    /** What a device keeps of its session. */
    sessionInfoOf: (session: Session) => {
      const token = signer.makeToken('session', settings.sessionSeconds, sessions.claimsOf(session))
      return { token, expiresAt: clock() + settings.sessionSeconds * 1000 }
    },

    // For calls that need a session: it throws the reason where `findSession` gives undefined.
    sessionOf: (token: string) => {
      const session = findSession(token)
      if (session) return session
      throw refusalOf('session', token)
    },

    endSession: (token: string) => {
      const session = findSession(token)
      if (session) sessions.end(session)
    },

    /**
     * The session in which the account was signed. A new password ends all signatures, also those of
     * the device that stays signed in.
     */
    signedSession: (uid: string, timestamp: string, signature: string) => {
      const claims = signer.tryToken('signature', signature)
      // The id and timestamp sent beside the signature must equal the signed ones. If the
      // signature isn't accepted, `claims` is undefined and nothing matches.
      const isMeant = claims?.uid === uid && claims.timestamp === timestamp
      return isMeant && !sessions.isOutdated(claims) ? sessions.behind(claims) : undefined
    },

    /** The account, with a signature that proves for a limited time who the user is. */
    describe: (session: Session, include = '') => {
      const { account } = session
      // Whole seconds as text, because `signedSession` compares it strictly with the text that
      // comes back: 5999 ms gives "5".
      const timestamp = String(Math.floor(clock() / 1000))
      const signed = { ...sessions.claimsOf(session), timestamp }
      // "preferences, loginIDs" adds those two parts; names that `PARTS` lacks are ignored.
      const wanted = include.split(',').map((part) => part.trim())
      const parts = Object.entries(PARTS).filter(([name]) => wanted.includes(name))
      return {
        UID: account.person.gigyaUID,
        UIDSignature: signer.makeToken('signature', settings.signatureSeconds, signed),
        signatureTimestamp: timestamp,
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
