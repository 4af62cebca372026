import type { FastifyRequest } from 'fastify'
import type { Accounts } from '../accounts/accounts'
import { ownId } from '../accounts/sessions'
import { RequestError } from '../http/RequestError'
import type { Person } from '../season/types'
import { type Signer, TokenRefusal } from './signer'

const IMPERSONATION_HEADER = 'x-qor-razedod-impersonate-user'

const tokenIn = ({ headers }: FastifyRequest) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1]

const notSignedIn = () => new RequestError(401, 'notSignedIn', 'Sign in first.')

/** The user's sign-in on a device. What they get by it ends with it, such as a connection. */
export interface SignIn {
  readonly id: string
  readonly userId: string
  readonly hasEnded: () => boolean
}

export interface Sender {
  /** False for guests, and once the user has been signed out. */
  readonly isSignedIn: () => boolean
  /** The id of the user's account; undefined for guests. */
  readonly uid: unknown
}

/** Finds the user of a request by its bearer token. */
export const createCallers = (signer: Signer, accounts: Accounts, people: readonly Person[]) => {
  /** The token's claims, and its session if somebody has signed in on the device. */
  const readToken = (token: string) => {
    const claims = signer.readToken('access', token)
    if (claims.uid === undefined) return { claims }
    const session = accounts.sessionBehind(claims)
    if (session) return { claims, session }
    // An app that still uses the token signs out after this refusal.
    throw new TokenRefusal('expired')
  }

  const tokenOf = (request: FastifyRequest) => {
    const token = tokenIn(request)
    if (token) return readToken(token)
    throw new RequestError(401, 'noToken', 'The request lacks its token.')
  }

  const signInBehind = (token: string): SignIn => {
    const { claims, session } = readToken(token)
    if (!session) throw notSignedIn()
    const { userId } = session.account.person
    return { id: ownId(session), userId, hasEnded: () => !accounts.sessionBehind(claims) }
  }

  /** The signed-in user, or the one for whom an administrator acts. */
  const actingUser = (request: FastifyRequest): Person | undefined => {
    const user = tokenOf(request).session?.account.person
    const userId = request.headers[IMPERSONATION_HEADER]
    if (!userId) return user
    if (!user?.isAdministrator) {
      throw new RequestError(403, 'notAdministrator', 'Only administrators can act for others.')
    }
    return people.find((person) => person.userId === userId)
  }

  return {
    actingUser,
    /** The sender of a request, by its token from the league or from the account service. */
    senderOf: (request: FastifyRequest): Sender => {
      const token = tokenIn(request) ?? ''
      const claims = signer.tryToken('access', token) ?? signer.tryToken('session', token)
      const isSignedIn = () => claims !== undefined && accounts.sessionBehind(claims) !== undefined
      return { isSignedIn, uid: claims?.uid }
    },
    /** For casting: its web sockets send the token in their first message, not in a header. */
    signInBehind,
    signInOf: (request: FastifyRequest) => signInBehind(tokenIn(request) ?? ''),
    /** The user's id at their TV provider, if they have signed in there. */
    viewerId: (request: FastifyRequest) => tokenOf(request).claims.viewerId,
    requireToken: (request: FastifyRequest) => {
      tokenOf(request)
    },
    requireUser: (request: FastifyRequest) => {
      const user = actingUser(request)
      if (user) return user
      throw notSignedIn()
    },
  }
}

export type Callers = ReturnType<typeof createCallers>
