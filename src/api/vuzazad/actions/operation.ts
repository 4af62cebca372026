import type { AuthToken } from '@/auth/authToken'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import { valueAt } from '@/util/shapeRecord'
import type { ServiceRequest } from '../services/endpoint'

export const leagueOperation = (operation: OperationOf<typeof leagueActions>) =>
  operationTypes(leagueActions, operation)

export const playerOperation = (operation: OperationOf<typeof playerActions>) =>
  operationTypes(playerActions, operation)

/**
 * Thrown if a reply lacks a member, usually because the server refused with a successful status.
 * `data` is the reply, which has the server's messages.
 */
class MissingMemberError extends Error {
  constructor(
    member: string,
    readonly data: unknown,
  ) {
    super(`reply missing ${member}`)
  }
}

/** Returns the reply, or throws if `member` is missing. */
export const withMember = <Reply>(member: string, reply: Reply) => {
  if (valueAt(reply, member)) return reply
  throw new MissingMemberError(member, reply)
}

/** Sends the action's argument to an endpoint, and checks that the reply has `member`. */
export const send =
  <Params, Reply>(
    endpoint: (request: ServiceRequest<Params>) => Promise<Reply>,
    member?: 'data' | 'games' | 'results',
  ) =>
  async (params: Params, { userToken }: { readonly userToken: AuthToken | undefined }) => {
    const reply = await endpoint({ params, userToken })
    return member ? withMember(member, reply) : reply
  }

/** The `toPayload` of operations whose success payload is only the reply. */
export const replyAlone = (reply: unknown) => reply
