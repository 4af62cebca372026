/*
 * Joins the route lists of the game's backend into two versions and registers each version under
 * its own prefix. A request to either one first has its app key checked, then lets the leagues
 * settle whatever has fallen due, and only then reaches its handler. Both versions build their
 * calls from the same world, so a change made through one is visible through the other.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { LOCAL_LEAGUE } from '@/config/environment/localLeague'
import { fieldsOf } from '../http/fields'
import { RequestError } from '../http/RequestError'
import { serveRoutes } from '../http/routes'
import { AUTOPICK_ROUTES } from './autopickRoutes'
import { type GameRoute, type GameWorld, toGameCall } from './call'
import { CLAIMIX_V3_ROUTES } from './claimixV3Routes'
import { COMMISSIONER_ROUTES } from './commissionerRoutes'
import { COMMISSIONER_V3_ROUTES } from './commissionerV3Routes'
import { DRAFT_PICK_ROUTES } from './draftPickRoutes'
import { DRAFT_PLAYERS_ROUTES } from './draftPlayersRoutes'
import { DRAFT_ROUTES, DRAFT_V3_ROUTES } from './draftRoutes'
import { FEED_ROUTES } from './feedRoutes'
import { GAME_ROUTES } from './gameRoutes'
import { LEADERBOARD_ROUTES } from './leaderboardRoutes'
import { LEAGUE_PLAYERS_V3_ROUTES } from './leaguePlayersV3Routes'
import { LEAGUE_ROUTES } from './leagueRoutes'
import { LEAGUES_V3_ROUTES } from './leaguesV3Routes'
import { LINEUP_ASSISTANT_V3_ROUTES } from './lineupAssistantV3Routes'
import { OPEN_DRAFT_ROUTES } from './openDraftRoutes'
import { PLAYER_ROUTES } from './playerRoutes'
import { PLAYERS_V3_ROUTES } from './playersV3Routes'
import { RECAP_ROUTES } from './recapRoutes'
import { REGISTRATION_ROUTES } from './registrationRoutes'
import { ROSTER_ROUTES } from './rosterRoutes'
import { SCHEDULE_ROUTES } from './scheduleRoutes'
import { STATS_ROUTES } from './statsRoutes'
import { TEAM_ROUTES } from './teamRoutes'
import { TRADE_COACH_V3_ROUTES } from './tradeCoachV3Routes'
import { TRADE_ROUTES } from './tradeRoutes'
import { USER_ROUTES } from './userRoutes'
import { WAIVER_ROUTES } from './waiverRoutes'

/**
 * The paths in these lists have no version; the prefix adds it at registration. '/user/leagues' is
 * therefore served as '/v2/user/leagues'.
 */
const VERSION_2: readonly GameRoute[] = [
  ...USER_ROUTES,
  ...LEAGUE_ROUTES,
  ...COMMISSIONER_ROUTES,
  ...TEAM_ROUTES,
  ...ROSTER_ROUTES,
  ...PLAYER_ROUTES,
  ...WAIVER_ROUTES,
  ...TRADE_ROUTES,
  ...DRAFT_PICK_ROUTES,
  ...DRAFT_ROUTES,
  ...DRAFT_PLAYERS_ROUTES,
  ...OPEN_DRAFT_ROUTES,
  ...RECAP_ROUTES,
  ...LEADERBOARD_ROUTES,
  ...STATS_ROUTES,
  ...FEED_ROUTES,
  ...REGISTRATION_ROUTES,
  ...AUTOPICK_ROUTES,
  ...GAME_ROUTES,
  ...SCHEDULE_ROUTES,
]

const VERSION_3: readonly GameRoute[] = [
  ...LEAGUES_V3_ROUTES,
  ...LINEUP_ASSISTANT_V3_ROUTES,
  ...COMMISSIONER_V3_ROUTES,
  ...LEAGUE_PLAYERS_V3_ROUTES,
  ...PLAYERS_V3_ROUTES,
  ...TRADE_COACH_V3_ROUTES,
  ...CLAIMIX_V3_ROUTES,
  ...DRAFT_V3_ROUTES,
]

const APP_KEYS: readonly (string | undefined)[] = [LOCAL_LEAGUE.appKey, LOCAL_LEAGUE.testAppKey]

/**
 * Returning lets the request continue, and throwing ends it with 403. The hook runs before Fastify
 * has parsed the body, so the key can't be sent there.
 */
const checkAppKey = async (request: FastifyRequest) => {
  if (APP_KEYS.includes(fieldsOf(request).maybe('appKey'))) return
  throw new RequestError(403, 'appKey', 'This app is not known to the game.', 'appKey')
}

/** The game's own backend, in versions 2 and 3. */
export const serveVuzazad = async (server: FastifyInstance, world: GameWorld) => {
  const serve = (version: string, routes: readonly GameRoute[]) =>
    server.register(
      async (backend) => {
        // Hooks added inside this plugin apply to its own routes only, not to the rest of the
        // server. They run in the order in which they are added: a request with an unknown key is
        // refused before it can make the leagues settle.
        backend.addHook('onRequest', checkAppKey)
        // Waiver periods and trade reviews can end between two requests.
        backend.addHook('onRequest', async () => world.leagues.settle())
        serveRoutes(backend, routes, toGameCall(world))
      },
      { prefix: version },
    )
  await serve('/v2', VERSION_2)
  await serve('/v3', VERSION_3)
}
