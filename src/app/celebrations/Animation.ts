/*
 * Sends a league's celebration requests to the Pavix API: one asks for a celebration, the other
 * confirms it. Both go through one helper, which rejects when there is no token but turns a failed
 * request into undefined. A caller can therefore tell a missing sign-in from a failed request,
 * while the failed request looks like an answer with nothing in it.
 */
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { PavixConfig } from '@/config/pavixConfig'
import { asyncUnifiedResponse } from '@/config/pavixResponse'

interface Caller {
  readonly leagueId: string
  readonly userToken: AuthToken | null
}

interface Call extends Caller {
  readonly operation: string
  readonly endpoint: string
  readonly method: 'GET' | 'POST'
  readonly query: Readonly<Record<string, string>>
}

const call = async ({ endpoint, leagueId, method, operation, query, userToken }: Call) => {
  if (!userToken) throw new Error(`[Pavix] Method ${operation}() requires a userToken object.`)
  // leagueId follows the spread, so it wins over a query entry of the same name. URLSearchParams
  // encodes the values.
  const url = `${PavixConfig.getApiPath()}/v1/${endpoint}?${new URLSearchParams({ ...query, leagueId })}`
  try {
    // The outer await keeps a rejected answer inside the try. Without it, the error would reach
    // the caller instead of the log.
    return await asyncUnifiedResponse(await authorizedRequest(userToken, url, { method }))
  } catch (error) {
    // biome-ignore lint/suspicious/noConsole: users needn't know about a missing celebration
    console.log(`${operation}: ${error}`)
    return undefined
  }
}

/** The celebration service. */
export const Animation = {
  getAnimation: ({
    forceAnimation,
    ...caller
  }: Caller & { readonly forceAnimation: boolean }): Promise<unknown> =>
    call({
      ...caller,
      endpoint: 'animation',
      method: 'GET',
      operation: 'getAnimation',
      query: { forceAnimation: String(forceAnimation) },
    }),

  /** Confirms that the celebration was seen. Otherwise the service offers it again. */
  animationConfirm: ({
    celebrationId,
    ...caller
  }: Caller & { readonly celebrationId: string }): Promise<unknown> =>
    call({
      ...caller,
      endpoint: 'animationConfirm',
      method: 'POST',
      operation: 'animationConfirm',
      query: { celebration: celebrationId },
    }),
}
