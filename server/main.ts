/*
 * Starts the league's server: reads the settings, builds the season and the leagues on top of it,
 * then listens. Last season's games are computed after the server is open, so early requests can
 * arrive while that still runs.
 */
import { setTimeout } from 'node:timers/promises'
import { range } from '@/util/values'
import { createEndings } from './accounts/endings'
import { createServer } from './createServer'
import { keptSigningKey } from './identity/signingKey'
import { createLeagues } from './leagues/leagues'
import { LAST_WEEK } from './season/calendar'
import { createSeason } from './season/season'
import type { Season } from './season/types'
import { readSettings } from './settings'

/** Computes last season's games at the start, week by week, so that the first users don't wait. */
const readSeasonBefore = async (season: Season) => {
  for (const week of range(1, LAST_WEEK)) {
    // The pause between weeks lets the server answer requests. With `ref: false`, the timer
    // doesn't keep the process alive after the server has closed.
    await setTimeout(100, undefined, { ref: false })
    season.before().weekStats(week)
  }
}

const start = async () => {
  const settings = readSettings()
  const { seasonStart: start, seasonStartedAt: startedAt } = settings
  const season = createSeason({ startedAt, ...(start && { start }) })
  const signingKey = settings.signingKey || keptSigningKey(settings.signingKeyFile)
  const server = await createServer({
    season,
    leagues: createLeagues(season),
    endings: createEndings({
      file: `${settings.signingKeyFile}-endings`,
      onFailure: (error) =>
        console.error(`The league can't save who has signed out. A restart undoes it: ${error}`),
    }),
    settings: { signingKey },
  })
  const address = await server.listen({ host: settings.host, port: settings.port })
  console.log(`The league is open at ${address}`)

  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    // `once` removes the handler after the first signal, so a second one of the same kind ends the
    // process at once.
    process.once(signal, () => server.close())
  }
  await readSeasonBefore(season)
}

start().catch((error: Error) => {
  console.error(`The league can't open: ${error.message}`)
  // Unlike `process.exit`, this lets pending output finish.
  process.exitCode = 1
})
