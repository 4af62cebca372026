import type { FastifyInstance } from 'fastify'
import { createServer } from '../../server/createServer'
import { createLeagues } from '../../server/leagues/leagues'
import { createSeason } from '../../server/season/season'
import type { Settings } from '../../server/settings'

type FaultKind = 'broken' | 'cut' | 'dropped' | 'refused' | 'silent' | 'slow'

const HOST = '127.0.0.1'

/**
 * The season's clock, which tests can put forward. The browser and the accounts keep the real time,
 * so that sign-ins don't expire.
 */
const createClock = () => {
  let ahead = 0
  const now = () => Date.now() + ahead
  return {
    now,
    putForward: (ms: number) => {
      ahead += ms
    },
    /** Moves the clock to a time in the future, such as a kickoff. */
    putForwardTo: (moment: number) => {
      ahead += Math.max(0, moment - now())
    },
  }
}

/** Starts a local league, at the point of the season that `seasonStart` names. */
export const openLeague = async (changes: Partial<Settings> = {}) => {
  const { seasonStart: start } = changes
  const clock = createClock()
  const season = createSeason({ clock: clock.now, ...(start && { start }) })
  const leagues = createLeagues(season)
  const settings = { signingKey: 'end-to-end', ...changes }
  let server: FastifyInstance

  const listen = async (port: number) => {
    server = await createServer({ season, leagues, settings, clock: Date.now })
    return server.listen({ host: HOST, port })
  }
  const close = () => {
    // Browsers keep connections open, and the server would wait for them.
    server.server.closeAllConnections()
    return server.close()
  }
  const origin = await listen(0)
  const reopen = () => listen(Number(new URL(origin).port))

  const send = (method: string, path: string, body?: object) =>
    fetch(`${origin}${path}`, {
      method,
      ...(body && { body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
    })

  return {
    origin,
    clock,
    season,
    leagues,
    close,
    /** Opens the server again at the same address, with the same season and leagues. */
    reopen,
    fault: (path: string, kind: FaultKind, more: { times?: number; ms?: number } = {}) =>
      send('POST', '/faults', { path, kind, ...more }),
    /** Ends all faults, and opens the server if it is closed. */
    mend: async () => {
      if (!server.server.listening) await reopen()
      await send('DELETE', '/faults')
    },
    configure: (values: Readonly<Record<string, string>>) => send('POST', '/v1/config', values),
    resetConfiguration: () => send('DELETE', '/v1/config'),
    writeInAppMessage: (message: object) => send('POST', '/push/messages', message),
  }
}

export type OpenLeague = Awaited<ReturnType<typeof openLeague>>
