/*
 * Fetches Claimix lists with the user's token and hands them straight to the caller; a reply whose
 * `data` isn't an array gives an empty list, while a failed request rejects.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { valueAt } from '@/util/shapeRecord'
import type { ParamsOf, ServiceRequest } from '../services/endpoint'
import { Leagues } from '../services/Leagues'

type ClaimixParams = ParamsOf<typeof Leagues.teamClaimixLineup>

/** Makes a function that loads and returns a Claimix list. The store doesn't keep the list. */
const listOf =
  (endpoint: (request: ServiceRequest<ClaimixParams>) => Promise<unknown>) =>
  async (params: ClaimixParams): Promise<readonly unknown[]> => {
    const userToken = await QORAPIConfig.getAuthToken()
    const data = valueAt(await endpoint({ params, userToken }), 'data')
    return Array.isArray(data) ? data : []
  }

export const getClaimixLineup = listOf(Leagues.teamClaimixLineup)
export const getClaimixPlayers = listOf(Leagues.teamClaimixPlayers)

/**
 * Not exported: callers go through the wrapper below, which adds the current time to the params,
 * so that a later request differs from an earlier one.
 */
const playersPerPosition = listOf(Leagues.teamClaimixPlayersPerPosition)

export const getClaimixPlayersPerPosition = (params: ClaimixParams) =>
  playersPerPosition({ ...params, cacheBuster: Date.now() })
