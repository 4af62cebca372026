import type { AuthToken } from '@/auth/authToken'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { type OperationOf, operationTypes } from '@/util/actionTypes'
import type { ServiceRequest } from '../services/endpoint'

export const leagueOperation = (operation: OperationOf<typeof leagueActions>) =>
  operationTypes(leagueActions, operation)

export const playerOperation = (operation: OperationOf<typeof playerActions>) =>
  operationTypes(playerActions, operation)

/** Sends the action's argument as it is to an endpoint. */
export const send =
  <Params, Reply>(endpoint: (request: ServiceRequest<Params>) => Promise<Reply>) =>
  (params: Params, { userToken }: { readonly userToken: AuthToken | undefined }) =>
    endpoint({ params, userToken })

/** For the operations whose success carries what `call` gave, and nothing beside it. */
export const replyAlone = (reply: unknown) => reply
