/*
 * Puts together the backends around the game and connects their routes to one Fastify server.
 * First it makes the objects that several backends share, then it registers tables of routes,
 * grouped by what their handlers take. The last argument of `serveRoutes` turns a request into
 * that form. Routes that need a token are registered in a context of their own, behind a hook.
 * Fastify refuses a second route with the same method and path, so the tables must not overlap.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { ACCOUNT_ROUTES, toAccountCall } from './accounts/accountRoutes'
import type { Accounts } from './accounts/accounts'
import { createPasswordLinks } from './accounts/passwordLinks'
import { createAdReportRoutes } from './ads/adReports'
import { createAdRoutes, toAdCall } from './ads/adRoutes'
import { createBootstrapRoutes } from './bootstrap/bootstrapRoutes'
import { CASTING_ROUTES } from './casting/castingRoutes'
import { createCelebrationRoutes } from './celebrations/celebrationRoutes'
import type { createFaults } from './faults/faults'
import { createInjuryRoutes } from './faults/injuries'
import { CONTENT_ROUTES, toContentCall } from './gateway/contentRoutes'
import { FOOTBALL_ROUTES, toFootballCall } from './gateway/footballRoutes'
import { LIVE_ROUTES, toLiveCall } from './gateway/liveRoutes'
import { createPress } from './gateway/press'
import { ADDRESS_ROUTES } from './http/addressEcho'
import { serveRoutes } from './http/routes'
import { fromThisMachine } from './http/thisMachine'
import type { Callers } from './identity/callers'
import { IDENTITY_ROUTES, toTokenCall } from './identity/identityRoutes'
import type { Signer } from './identity/signer'
import { serveTokenService } from './identity/tokenService'
import type { Leagues } from './leagues/contract'
import { createCollectors } from './measurements/collectors'
import { EXPERIENCE_ROUTES } from './measurements/experienceRoutes'
import { createMeasurementPages } from './measurements/measurementPages'
import { createMeasurementRoutes } from './measurements/measurementRoutes'
import { createPictureRoutes, toPictureCall } from './pictures/pictureRoutes'
import type { Uploads } from './pictures/uploads'
import { createMessageRoutes } from './push/messageRoutes'
import type { Season } from './season/types'
import type { Settings } from './settings'
import { allLetters } from './site/allLetters'
import { createKeeperPage } from './site/keeperPage'
import { createLeaguePages } from './site/leaguePages'
import { createMailRoutes } from './site/mailRoutes'
import { createOfflineDraftPage } from './site/offlineDraftPage'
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
import type { Reminder } from './vuzazad/lastSeason'

/**
 * What the caller makes and hands in. Objects that only the backends here share are made in
 * `serveBackends` instead.
 */
interface Services {
  readonly accounts: Accounts
  readonly callers: Callers
  /**
   * Password links and television viewers both get this clock, so a test that sets it moves both.
   */
  readonly clock: () => number
  readonly faults: ReturnType<typeof createFaults>
  readonly leagues: Leagues
  readonly reminders: readonly Reminder[]
  readonly season: Season
  readonly settings: Settings
  readonly signer: Signer
  readonly uploads: Uploads
}

/** All backends except the game's own, as tables of routes. */
export const serveBackends = async (server: FastifyInstance, services: Services) => {
  const { accounts, callers, clock, faults, leagues, season, settings, signer } = services
  // The play routes and `serveSessions` must get the same object: a session kept in one store
  // can't be found in another.
  const adSessions = createAdSessions()
  // Shared by the routes that take in measurements and the pages that show them.
  const collectors = createCollectors()
  const press = createPress(season)
  // Goes to the account routes and, through its letters, to the mail pages. With two separate
  // objects, a link asked for in the app would not turn up in the mail.
  const passwordLinks = createPasswordLinks(accounts, clock)
  const privacyChoices = createPrivacyChoices()
  const letters = allLetters({
    leagues,
    // A function and not a list, so that letters written after the start are included whenever it
    // is called.
    personalLetters: () => [...privacyChoices.letters(), ...passwordLinks.letters()],
    reminders: services.reminders,
    season,
  })
  // Used by the television routes, by the identity routes and by `isCustomer`, which must all know
  // the same viewers.
  const viewers = createViewers(signer, clock)
  // Takes two steps: `callers` tells which viewer sent the request, and `viewers` tells whether
  // that one is a customer. The play routes get just this function and need to know neither.
  const isCustomer = (request: FastifyRequest) => viewers.isCustomer(callers.viewerId(request))
  // The television routes get a check instead of the password itself.
  const isPassword = (password: string) => password === settings.demoPassword
  const television = { clock, isPassword, viewers }

  // Handlers in these tables also get the reply, for example to set headers or a content type.
  const routesWithReply = [
    ...createBootstrapRoutes(settings),
    ...createPassRoutes(television),
    ...createBridgeRoutes(television),
    ...createCelebrationRoutes(season, leagues, callers),
    ...privacyChoices.routes,
    ...createSiteRoutes(season, press, settings),
    ...createOtherGames(season, accounts),
    ...createOfflineDraftPage(season, leagues, accounts),
    ...createMailRoutes(letters),
    ...createAdReportRoutes(),
    ...createMeasurementPages(collectors),
    ...createLeaguePages(season, leagues),
    ...createKeeperPage(season, leagues, accounts),
    ...CASTING_ROUTES,
  ]
  serveRoutes(server, routesWithReply, (request, reply) => ({ request, reply }))

  // These handlers get the bare request; what they return is the answer.
  const routesWithRequest = [
    ...ADDRESS_ROUTES,
    ...createMessageRoutes(),
    ...createWatchHistory(callers),
    ...createMeasurementRoutes(collectors),
    ...EXPERIENCE_ROUTES,
  ]
  serveRoutes(server, routesWithRequest, (request) => request)

  // `fromThisMachine` makes the argument of these handlers, so it runs before each of them and
  // none can be reached around it.
  serveRoutes(server, [...faults.routes, ...createInjuryRoutes(season)], fromThisMachine)
  // `toTokenCall` is called once, here, with the shared services, and returns the function that is
  // then used for each request. `toPictureCall`, `toVideoCall` and `toAdCall` need no services and
  // are passed on as they are.
  serveRoutes(server, IDENTITY_ROUTES, toTokenCall({ accounts, settings, signer, viewers }))
  serveRoutes(server, ACCOUNT_ROUTES, toAccountCall({ accounts, passwordLinks, signer }))
  serveRoutes(server, createPictureRoutes(season, services.uploads), toPictureCall)
  serveRoutes(server, VIDEO_ROUTES, toVideoCall)
  serveRoutes(server, STREAM_ROUTES, toStreamCall(season))
  serveRoutes(server, createAdRoutes(), toAdCall)

  // `register` opens a context of its own, so the hook holds only for the routes inside. On
  // `server` itself it would also ask for a token where users sign in to get one.
  await server.register(async (gateway) => {
    // Runs before the body is read. If `requireToken` throws, the promise is rejected and no
    // handler runs.
    gateway.addHook('onRequest', async (request) => callers.requireToken(request))
    serveRoutes(gateway, FOOTBALL_ROUTES, toFootballCall(season))
    serveRoutes(gateway, CONTENT_ROUTES, toContentCall(season, press))
    serveRoutes(gateway, LIVE_ROUTES, toLiveCall(season, settings.dma))
    serveRoutes(gateway, DIRECTORY_ROUTES, (request) => request)
    serveRoutes(gateway, PLAY_ROUTES, toPlayCall({ isCustomer, season, sessions: adSessions }))
  })
  // The token service and the ad sessions read the bodies of requests in their own way.
  await server.register(serveTokenService, { accounts, settings, signer })
  await server.register(serveSessions, { season, sessions: adSessions })
}
