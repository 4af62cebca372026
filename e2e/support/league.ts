import type { FastifyInstance } from 'fastify'
import { createServer } from '../../server/createServer'
import { createLeagues } from '../../server/leagues/leagues'
import { createSeason } from '../../server/season/season'
import type { Settings } from '../../server/settings'

type FaultKind = 'broken' | 'cut' | 'dropped' | 'refused' | 'silent' | 'slow'

const HOST = '127.0.0.1'

/**
 * The season's clock, which runs like any other and can be put forward. The browser's stays as it
 * is, and so do the accounts: nobody's sign-in ends because a game has begun.
 */
const createClock = () => {
  let ahead = 0
  const now = () => Date.now() + ahead
  return {
    now,
    putForward: (ms: number) => {
      ahead += ms
    },
    /** To a moment that is still to come, such as a game's kickoff. */
    putForwardTo: (moment: number) => {
      ahead += Math.max(0, moment - now())
    },
  }
}

/**
 * A league of the test's own, with faults to switch on and a door to shut. `seasonStart` says where
 * the season stands when it opens.
 */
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
    // A browser keeps its connections open, and a server waits for them.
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
    /** Opens again at the same address, with all that happened before. */
    reopen,
    fault: (path: string, kind: FaultKind, more: { times?: number; ms?: number } = {}) =>
      send('POST', '/faults', { path, kind, ...more }),
    /** Whatever a test has broken, and left so. */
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
