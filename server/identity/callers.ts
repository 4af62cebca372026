import type { FastifyRequest } from 'fastify'
import type { Accounts } from '../accounts/accounts'
import { RequestError } from '../http/RequestError'
import type { Person } from '../season/types'
import { type Signer, TokenRefusal } from './signer'

const IMPERSONATION_HEADER = 'x-qor-razedod-impersonate-user'

const tokenIn = ({ headers }: FastifyRequest) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1]

/** Finds the user of a request by its bearer token. */
export const createCallers = (signer: Signer, accounts: Accounts, people: readonly Person[]) => {
  const claimsOf = (request: FastifyRequest) => {
    const token = tokenIn(request)
    if (!token) throw new RequestError(401, 'noToken', 'The request lacks its token.')
    return signer.readToken('access', token)
  }

  /** Undefined if nobody has signed in on the device. */
  const accountUser = (request: FastifyRequest): Person | undefined => {
    const { uid } = claimsOf(request)
    if (typeof uid !== 'string') return undefined
    const person = accounts.person(uid)
    if (person) return person
    // The account has been deleted. An app that still uses it signs out after this refusal.
    throw new TokenRefusal('expired')
  }

  /** The signed-in user, or the one for whom an administrator acts. */
  const actingUser = (request: FastifyRequest): Person | undefined => {
    const user = accountUser(request)
    const userId = request.headers[IMPERSONATION_HEADER]
    if (!userId) return user
    if (!user?.isAdministrator) {
      throw new RequestError(403, 'notAdministrator', 'Only administrators can act for others.')
    }
    return people.find((person) => person.userId === userId)
  }

  return {
    actingUser,
    /** Empty if the request has no token, or an old one. */
    userIdOf: (request: FastifyRequest) => {
      try {
        return actingUser(request)?.userId ?? ''
      } catch {
        return ''
      }
    },
    /** For casting: its web sockets send the token in their first message, not in a header. */
    userIdBehind: (token: string) => {
      const { uid } = signer.readToken('access', token)
      return typeof uid === 'string' ? accounts.person(uid)?.userId : undefined
    },
    /** The user's id at their TV provider, if they have signed in there. */
    viewerId: (request: FastifyRequest) => claimsOf(request).viewerId,
    requireToken: (request: FastifyRequest) => {
      accountUser(request)
    },
    requireUser: (request: FastifyRequest) => {
      const user = actingUser(request)
      if (user) return user
      throw new RequestError(401, 'notSignedIn', 'Sign in first.')
    },
  }
}

export type Callers = ReturnType<typeof createCallers>
