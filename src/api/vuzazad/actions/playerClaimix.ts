import { QORAPIConfig } from '@/config/QORAPIConfig'
import { valueAt } from '@/util/shapeRecord'
import type { ParamsOf, ServiceRequest } from '../services/endpoint'
import { Leagues } from '../services/Leagues'

type ClaimixParams = ParamsOf<typeof Leagues.teamClaimixLineup>

/** Makes a load of a Claimix list. The list goes to the caller, not to the store. */
const listOf =
  (endpoint: (request: ServiceRequest<ClaimixParams>) => Promise<unknown>) =>
  async (params: ClaimixParams): Promise<readonly unknown[]> => {
    const userToken = await QORAPIConfig.getAuthToken()
    const data = valueAt(await endpoint({ params, userToken }), 'data')
    return Array.isArray(data) ? data : []
  }

export const getClaimixLineup = listOf(Leagues.teamClaimixLineup)
export const getClaimixPlayers = listOf(Leagues.teamClaimixPlayers)

const playersPerPosition = listOf(Leagues.teamClaimixPlayersPerPosition)

export const getClaimixPlayersPerPosition = (params: ClaimixParams) =>
  playersPerPosition({ ...params, cacheBuster: Date.now() })
