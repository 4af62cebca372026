import { randomBytes } from 'node:crypto'
import { constants } from 'node:zlib'
import compress from '@fastify/compress'
import cors from '@fastify/cors'
import fastify, { type FastifyReply, type FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { ACCOUNT_ROUTES, toAccountCall } from './accounts/accountRoutes'
import { createAccounts } from './accounts/accounts'
import { createAdReportRoutes } from './ads/adReports'
import { createAdRoutes, toAdCall } from './ads/adRoutes'
import { createBootstrapRoutes, GEO_HEADERS } from './bootstrap/bootstrapRoutes'
import { CASTING_ROUTES } from './casting/castingRoutes'
import { createCastingSocket } from './casting/castingSocket'
import { createTelevisions } from './casting/televisions'
import { createCelebrationRoutes } from './celebrations/celebrationRoutes'
import { createDraftSocket } from './draft/draftSocket'
import { createFaults } from './faults/faults'
import { createInjuryRoutes } from './faults/injuries'
import { CONTENT_ROUTES, toContentCall } from './gateway/contentRoutes'
import { FOOTBALL_ROUTES, toFootballCall } from './gateway/footballRoutes'
import { LIVE_ROUTES, toLiveCall } from './gateway/liveRoutes'
import { createPress } from './gateway/press'
import { ADDRESS_ROUTES } from './http/addressEcho'
import { readForms } from './http/forms'
import { sendFailure } from './http/problems'
import { serveRoutes } from './http/routes'
import { fromThisMachine } from './http/thisMachine'
import { createCallers } from './identity/callers'
import { IDENTITY_ROUTES, toTokenCall } from './identity/identityRoutes'
import { createSigner } from './identity/signer'
import { serveTokenService } from './identity/tokenService'
import type { Leagues } from './leagues/contract'
import { createPastSeasons } from './leagues/pastSeasons'
import { createCollectors } from './measurements/collectors'
import { EXPERIENCE_ROUTES } from './measurements/experienceRoutes'
import { createMeasurementPages } from './measurements/measurementPages'
import { createMeasurementRoutes } from './measurements/measurementRoutes'
import { createPictureRoutes, toPictureCall } from './pictures/pictureRoutes'
import { createUploads } from './pictures/uploads'
import { createMessageRoutes } from './push/messageRoutes'
import type { Season } from './season/types'
import { readSettings, type Settings } from './settings'
import { eventLettersOf } from './site/eventLetters'
import { lettersOf } from './site/letters'
import { createMailRoutes } from './site/mailRoutes'
import { createOtherGames } from './site/otherGames'
import { createPrivacyChoices } from './site/privacyChoices'
import { createSiteRoutes } from './site/siteRoutes'
import { createBridgeRoutes } from './television/bridgeRoutes'
import { DIRECTORY_ROUTES } from './television/directoryRoutes'
import { createPassRoutes } from './television/passRoutes'
import { createViewers } from './television/viewers'
import { PLAY_ROUTES, toPlayCall } from './videos/playRoutes'
import { createAdSessions } from './videos/stitching/adSessions'
import { serveSessions } from './videos/stitching/sessionRoutes'
import { STREAM_ROUTES, toStreamCall } from './videos/streams/streamRoutes'
import { toVideoCall, VIDEO_ROUTES } from './videos/videoRoutes'
import { createWatchHistory } from './videos/watchHistory'
import { createChoices } from './vuzazad/choices'
import { createDemand } from './vuzazad/demand'
import { createLastSeason } from './vuzazad/lastSeason'
import { createSeasonBefore } from './vuzazad/seasonBooks'
import { serveVuzazad } from './vuzazad/vuzazad'
import { serveApp } from './web/app'

interface ServerOptions {
  readonly season: Season
  readonly leagues: Leagues
  readonly clock?: () => number
  readonly webRoot?: string
  readonly settings?: Partial<Settings>
}

const withoutStaging = (url = '/') =>
  url.startsWith(`${LOCAL_LEAGUE.stagingPath}/`) ? url.slice(LOCAL_LEAGUE.stagingPath.length) : url

/** All backends of the app, and the app itself, in one process on one port. */
export const createServer = async ({
  season,
  leagues,
  clock = season.now,
  webRoot,
  settings: changes,
}: ServerOptions) => {
  const settings = { ...readSettings(), ...changes, ...(webRoot && { webRoot }) }
  const signer = createSigner(settings.signingKey || randomBytes(32).toString('hex'), clock)
  const accounts = createAccounts({ leagues, signer, clock, settings })
  const callers = createCallers(signer, accounts, leagues.people)
  const viewers = createViewers(signer, clock)
  const adSessions = createAdSessions()
  const faults = createFaults()
  leagues.drafts.setPace(settings.draftPace)
  const uploads = createUploads()
  const press = createPress(season)
  const lastSeason = createLastSeason(season, leagues.people)

  const server = fastify({
    rewriteUrl: ({ url }) => withoutStaging(url),
    // Handles addresses that can't be decoded, such as "/%zz".
    frameworkErrors: sendFailure,
    routerOptions: { ignoreTrailingSlash: true },
    logger: {
      level: settings.logLevel,
      // Paths are logged without their query, which can hold a league's password or an account's
      // signature.
      serializers: { req: ({ method, url }) => ({ method, path: url.split('?')[0] }) },
    },
  })
  await server.register(cors, {
    origin: '*',
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposedHeaders: [...GEO_HEADERS],
    maxAge: 600,
  })
  await server.register(compress, {
    // Compresses quickly rather than well, since most clients are on the same machine.
    brotliOptions: { params: { [constants.BROTLI_PARAM_QUALITY]: 1 } },
    globalDecompression: false,
  })
  readForms(server)
  server.addHook('onRequest', faults.strike)
  // A refused web socket request would otherwise stay open and keep the server from closing.
  server.addHook('onResponse', async ({ raw }) => {
    if (raw.headers.upgrade) raw.socket.destroy()
  })
  server.setErrorHandler(sendFailure)

  await serveVuzazad(server, {
    season,
    leagues,
    callers,
    uploads,
    choices: createChoices(),
    demand: createDemand(season, leagues),
    lastSeason,
    pastSeasons: createPastSeasons(season, leagues.people, [
      ...leagues.all.filter(({ isDrafted }) => isDrafted),
      ...lastSeason.leagues.values(),
    ]),
    seasonBefore: createSeasonBefore(season),
  })
  await server.register(
    async (identity) =>
      serveRoutes(identity, IDENTITY_ROUTES, toTokenCall({ accounts, signer, settings, viewers })),
    { prefix: '/identity/v3' },
  )
  await server.register(serveTokenService, { accounts, settings, signer })
  await server.register(
    async (account) => serveRoutes(account, ACCOUNT_ROUTES, toAccountCall(accounts, signer)),
    { prefix: '/accounts' },
  )
  await server.register(async (gateway) => {
    gateway.addHook('onRequest', async (request) => callers.requireToken(request))
    serveRoutes(gateway, FOOTBALL_ROUTES, toFootballCall(season))
    serveRoutes(gateway, CONTENT_ROUTES, toContentCall(season, press))
    serveRoutes(gateway, LIVE_ROUTES, toLiveCall(season, settings.dma))
    serveRoutes(gateway, DIRECTORY_ROUTES, (request) => request)
    const isCustomer = (request: FastifyRequest) => viewers.isCustomer(callers.viewerId(request))
    serveRoutes(gateway, PLAY_ROUTES, toPlayCall({ isCustomer, season, sessions: adSessions }))
  })
  await server.register(serveSessions, { season, sessions: adSessions })
  serveRoutes(server, ADDRESS_ROUTES, (request) => request)
  const whole = (request: FastifyRequest, reply: FastifyReply) => ({ request, reply })
  serveRoutes(server, createBootstrapRoutes(settings), whole)
  const isPassword = (password: string) => password === settings.demoPassword
  const television = { clock, isPassword, viewers }
  serveRoutes(server, [...createPassRoutes(television), ...createBridgeRoutes(television)], whole)
  serveRoutes(server, createCelebrationRoutes(season, leagues, callers), whole)
  serveRoutes(server, createMessageRoutes(), (request) => request)
  const privacyChoices = createPrivacyChoices()
  serveRoutes(server, privacyChoices.routes, whole)
  serveRoutes(server, createSiteRoutes(season, press, settings), whole)
  serveRoutes(server, createOtherGames(season, accounts), whole)
  const letters = () => {
    // Waivers and trades may have been decided since the last request.
    leagues.settle()
    return [
      ...privacyChoices.letters(),
      ...lettersOf(leagues, lastSeason.reminders),
      ...eventLettersOf(season, leagues),
    ]
  }
  serveRoutes(server, createMailRoutes(letters), whole)
  serveRoutes(server, createPictureRoutes(season, uploads), toPictureCall)
  serveRoutes(server, VIDEO_ROUTES, toVideoCall)
  serveRoutes(server, STREAM_ROUTES, toStreamCall(season))
  serveRoutes(server, createWatchHistory(callers), (request) => request)
  serveRoutes(server, createAdReportRoutes(), whole)
  serveRoutes(server, createAdRoutes(), toAdCall)
  const collectors = createCollectors()
  serveRoutes(server, createMeasurementRoutes(collectors), (request) => request)
  serveRoutes(server, createMeasurementPages(collectors), whole)
  serveRoutes(server, EXPERIENCE_ROUTES, (request) => request)
  serveRoutes(server, [...faults.routes, ...createInjuryRoutes(season)], fromThisMachine)
  serveRoutes(server, CASTING_ROUTES, whole)
  const televisions = createTelevisions(callers.userIdBehind)
  await serveApp(server, settings.webRoot, {
    casting: createCastingSocket(televisions, faults.lines),
    draft: createDraftSocket(leagues, season.now, faults.lines),
  })
  return server
}
