/*
 * Builds the services around one season and one set of leagues, then attaches them to a single
 * HTTP server and returns it. Accounts and callers share one signer, and the same `callers`
 * identify users for the HTTP backends and for casting. The services come first because the routes
 * and sockets receive them as arguments.
 */
import { randomBytes } from 'node:crypto'
import { createAccounts } from './accounts/accounts'
import { createEndings, type Endings } from './accounts/endings'
import { serveBackends } from './backends'
import { createCastingSocket } from './casting/castingSocket'
import { createTelevisions } from './casting/televisions'
import { createDraftSocket } from './draft/draftSocket'
import { createFaults } from './faults/faults'
import { rememberChanges } from './http/changeMemory'
import { createHttpServer } from './http/httpServer'
import { createCallers } from './identity/callers'
import { createSigner } from './identity/signer'
import type { Leagues } from './leagues/contract'
import { createPastSeasons } from './leagues/pastSeasons'
import { createUploads } from './pictures/uploads'
import type { Season } from './season/types'
import { readSettings, type Settings } from './settings'
import { createChoices } from './vuzazad/choices'
import { createDemand } from './vuzazad/demand'
import { createLastSeason } from './vuzazad/lastSeason'
import { createSeasonBefore } from './vuzazad/seasonBooks'
import { serveVuzazad } from './vuzazad/vuzazad'
import { serveApp } from './web/app'

interface ServerOptions {
  readonly season: Season
  readonly leagues: Leagues
  /**
   * Defaults to the season's clock. Another one reaches the signer, the accounts and the backends,
   * but the draft socket keeps to `season.now`.
   */
  readonly clock?: () => number
  /** The sessions that have ended. Default: none. */
  readonly endings?: Endings
  readonly webRoot?: string
  readonly settings?: Partial<Settings>
}

/** All backends of the app, and the app itself, in one process on one port. */
export const createServer = async ({
  season,
  leagues,
  clock = season.now,
  endings = createEndings(),
  webRoot,
  settings: changes,
}: ServerOptions) => {
  // Later entries win: `changes` override the settings read, and `webRoot` overrides both, but
  // only if it is given.
  const settings = { ...readSettings(), ...changes, ...(webRoot && { webRoot }) }
  leagues.drafts.setPace(settings.draftPace)
  // Without a configured key, each start makes a random one of 32 bytes, so nothing signed before
  // a restart can be verified after it.
  const signer = createSigner(settings.signingKey || randomBytes(32).toString('hex'), clock)
  const accounts = createAccounts({ endings, leagues, signer, clock, settings })
  const callers = createCallers(signer, accounts, leagues.people)
  const uploads = createUploads()
  const faults = createFaults()
  const lastSeason = createLastSeason(season, leagues.people)
  // Leagues that haven't drafted are left out; last season's are added.
  const pastSeasons = createPastSeasons(season, leagues.people, [
    ...leagues.all.filter(({ isDrafted }) => isDrafted),
    ...lastSeason.leagues.values(),
  ])
  leagues.winners.remember(pastSeasons.winnerIds)

  const server = await createHttpServer(settings.logLevel)
  // Runs before a request's body is parsed and before its handler, so a refused request changes
  // nothing there.
  server.addHook('onRequest', faults.apply)
  rememberChanges(server, callers.senderOf)
  await serveVuzazad(server, {
    season,
    leagues,
    callers,
    uploads,
    choices: createChoices(),
    demand: createDemand(season, leagues),
    lastSeason,
    pastSeasons,
    seasonBefore: createSeasonBefore(season),
  })
  await serveBackends(server, {
    ...{ accounts, callers, clock, faults, leagues, season, settings, signer, uploads },
    reminders: lastSeason.reminders,
  })
  // The televisions are created once per server, so all casting connections see the same ones.
  await serveApp(server, settings.webRoot, {
    casting: createCastingSocket(createTelevisions(callers.signInBehind), faults.sockets),
    draft: createDraftSocket(leagues, season.now, faults.sockets),
  })
  return server
}
