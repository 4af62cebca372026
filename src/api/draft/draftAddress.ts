import { QORAPIConfig } from '@/config/QORAPIConfig'
import { serverOrigin } from '@/platform/network/server'
import type { AppThunk } from '@/store/types'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { Leagues } from '../vuzazad/services/Leagues'

/** The address of a draft server. Only the local league's may be unencrypted. */
export const getWebsocketHost = (server: {
  readonly draftServerHost?: unknown
  readonly draftServerWebSocketSSLPort?: unknown
}) => {
  const port = textOrEmpty(server.draftServerWebSocketSSLPort)
  const host = `//${textOrEmpty(server.draftServerHost)}${port && `:${port}`}`
  return new URL(`http:${host}`).origin === serverOrigin() ? `ws:${host}` : `wss:${host}`
}

/** Loads the current address of a league's draft, since the server can move during a draft. */
export const getDraftClientHost =
  (leagueId: string): AppThunk<Promise<string>> =>
  async (_dispatch, getState) => {
    const { debugState, draftState } = getState()
    const known = draftState.info ?? {}
    if (debugState.environment === 'localhost' || draftState.mockDraft) {
      return getWebsocketHost(known)
    }
    try {
      const userToken = await QORAPIConfig.getAuthToken()
      const reply = await Leagues.draftConnection({ params: { leagueId }, userToken })
      return getWebsocketHost(recordAt(reply, 'data', 'attributes'))
    } catch {
      return getWebsocketHost(known)
    }
  }
