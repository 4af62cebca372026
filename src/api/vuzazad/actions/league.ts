/*
 * Builds the thunks that load leagues, settings, teams, standings and player points into the
 * store. `asyncAction` runs each operation, and the helpers here throw if a reply lacks the member
 * that matters, so that a hollow reply counts as a failure. Loading the user's leagues is a chain:
 * first the leagues, then the settings of those that the store now holds, then the settings of the
 * teams. `createApiThunk` wraps the steps that shouldn't repeat too soon, and its keys decide what
 * counts as the same load.
 */
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import {
  getCurrentSeasonOrFirstGame,
  getFirstGame,
  withLeague,
} from '@/domain/replies/gamesEnvelope'
import { leagueActions } from '@/store/actionTypes/league'
import { allWorked } from '@/store/allWorked'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction, type Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { valueAt } from '@/util/shapeRecord'
import type { OfLeague, ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { Leagues } from '../services/Leagues'
import { User } from '../services/User'
import { leagueOperation, replyAlone, send, withMember } from './operation'
import { getTeamSettingsV3 } from './team'

// Loads leagues. commissioner.ts changes them, registration.ts joins them.

export const purgeAll = () => ({ type: leagueActions.PURGE_ALL })
export const purgeErrors = () => ({ type: leagueActions.PURGE_ERRORS })

/**
 * Looks in the reply's first game, not the current one, so it also works for standings of a past
 * season. An empty object counts as present, because it is truthy.
 */
const leagueHas = (reply: unknown, leagueId: string, member: string) =>
  Boolean(valueAt(getFirstGame(reply), 'leagues', leagueId, member))

/**
 * Rejects if the settings are missing. Inside a `Promise.all`, that fails the whole load, so
 * standings or teams that came without their settings aren't passed on either.
 */
const loadSettings = async (request: Parameters<typeof League.settings>[0]) => {
  const reply = await League.settings(request)
  if (leagueHas(reply, request.params.leagueId, 'settings')) return reply
  throw new Error('leagueSettings missing settings')
}

interface CacheBuster {
  /** From the league slice. With a new value, the leagues load again even if they are cached. */
  readonly userLeaguesCacheBuster?: number | undefined
}

interface OwnLeagues extends CacheBuster {
  /** How long the settings aren't loaded again, in ms. Default: 0. */
  readonly settingsTtl?: number | undefined
}

/**
 * Without `withToken`, the operation needs a token and fails before its request if there is none.
 */
export const getUserLeagues = asyncAction({
  types: leagueOperation('GET_USER_LEAGUES'),
  call: async (
    { resetCache, userLeaguesCacheBuster }: CacheBuster & { readonly resetCache?: boolean },
    { userToken },
  ) => {
    // A cache buster of 0 is sent as undefined, the same as having none.
    const reply = await User.leagues({
      params: { cb: userLeaguesCacheBuster || undefined, previousGame: 1 },
      resetCache,
      userToken,
    })
    // Without this season's game, the user would seem to have left all leagues.
    if (getCurrentSeasonOrFirstGame(reply)) return reply
    throw new Error('userLeagues missing current game')
  },
  toPayload: (leaguesResponse) => ({ leaguesResponse }),
  failure: 'report',
})

interface SettingsParams extends OfLeague {
  readonly withAuthToken?: boolean | undefined
}

export const getLeagueSettings = asyncAction<SettingsParams, unknown>({
  types: leagueOperation('GET_LEAGUE_SETTINGS'),
  // The token is opt-in here, whereas `getLeagueStandings` asks for one by default because it also
  // loads settings.
  withToken: ({ withAuthToken = false }) => withAuthToken,
  call: ({ leagueId }, { userToken }) => loadSettings({ params: { leagueId }, userToken }),
  toPayload: (settingsResponse) => ({ settingsResponse }),
  ofLeague: 'load',
})

/**
 * Loads the settings of the user's leagues. The settings of the teams follow in the background;
 * screens that need them load them as well.
 */
const loadOwnSettings =
  ({ settingsTtl = 0, userLeaguesCacheBuster }: OwnLeagues): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    // Read when the thunk runs, not when it is created, so that it sees the leagues that
    // `getUserLeagues` has just stored.
    const { leagueState, userState } = getState()
    // For a user without teams this is empty: `areKnown` is then true, and no settings are
    // requested.
    const teams = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    const own = teams.map(({ league, team }) => ({ leagueId: league.id, teamId: team.id }))
    // A league that the user has left and joined again has lost its settings.
    const areKnown = teams.every(({ league }) => league.settings)
    const leagueIds = own.map(({ leagueId }) => leagueId)
    // The ids are part of the key, joined by commas: leagues 7 and 9 with cache buster 3 give a
    // key ending in `-3-7,9`. After the user joins another league the key differs, so an earlier
    // load can't stand in for the new one.
    return dispatch(
      createApiThunk({
        key: `${leagueActions.GET_LEAGUE_SETTINGS_SUCCESS}-${userLeaguesCacheBuster}-${leagueIds}`,
        thunk: async () => {
          const hasAll = await allWorked(
            leagueIds.map((leagueId) =>
              dispatch(getLeagueSettings({ leagueId, withAuthToken: false })),
            ),
          )
          // Not awaited, so a failure here doesn't change `hasAll`. The loop starts once the
          // settings of the leagues have finished loading, whether or not they worked.
          for (const team of own) dispatch(getTeamSettingsV3(team))
          return hasAll
        },
        ttl: areKnown ? settingsTtl : 0,
      }),
    )
  }

const loadUserLeaguesAndSettings = asyncAction({
  types: leagueOperation('GET_USER_LEAGUES_AND_SETTINGS'),
  withToken: false,
  // Needs no token of its own, since `getUserLeagues` gets one for itself.
  call: async (params: OwnLeagues, { dispatch }, manner) => {
    // The order matters: the next step takes its list of leagues from the store. It also runs if
    // this one fails, and then refreshes the leagues held from before.
    const hasLeagues = await dispatch(getUserLeagues(params, manner))
    const hasSettings = await dispatch(loadOwnSettings(params))
    return hasLeagues && hasSettings
  },
  // The inner loads have already put their replies in the store, so there is nothing left to hand
  // over.
  toPayload: () => undefined,
  // If a part failed, the thunk resolves with false, although nothing was thrown.
  isWhole: (hasAll) => hasAll,
  failure: 'report',
})

/** Loads the user's leagues with their settings, at most every ten seconds. */
export const getUserLeaguesAndSettings = (params: OwnLeagues, manner?: Manner) =>
  createApiThunk({
    key: `${leagueActions.GET_USER_LEAGUES_AND_SETTINGS_SUCCESS}-${params.userLeaguesCacheBuster}`,
    manner,
    thunk: loadUserLeaguesAndSettings(params, manner),
  })

interface StandingsParams extends OfLeague {
  readonly bustCache?: boolean | undefined
  /** Game id of a past season. */
  readonly gameId?: string | undefined
  readonly shouldFetchSettings?: boolean | undefined
}

interface StandingsReplies {
  readonly standingsResponse: unknown
  readonly settingsResponse: unknown
}

export const getLeagueStandings = asyncAction<StandingsParams, StandingsReplies>({
  types: leagueOperation('GET_LEAGUE_STANDINGS'),
  // The token serves the settings request alone; the standings are requested without it. A caller
  // that skips the settings therefore needs no token.
  withToken: ({ shouldFetchSettings = true }) => shouldFetchSettings,
  call: async ({ bustCache, gameId, leagueId, shouldFetchSettings = true }, { userToken }) => {
    // One time stamp for both requests, so that neither is answered from a cached reply to an
    // earlier one.
    const cacheBuster = bustCache ? Date.now() : undefined
    // Without settings, the second entry is a plain undefined, which `Promise.all` passes through
    // as it is.
    const [standingsResponse, settingsResponse] = await Promise.all([
      League.standings({ params: { cacheBuster, gameId, leagueId } }),
      shouldFetchSettings
        ? loadSettings({ params: { cacheBuster, leagueId }, userToken })
        : undefined,
    ])
    // Reached once both replies are in. A league with an empty `teams` object passes; a missing
    // one fails the load, even if the settings were fine.
    if (!leagueHas(standingsResponse, leagueId, 'teams')) {
      throw new Error('leagueStandings missing teams')
    }
    return { standingsResponse, settingsResponse }
  },
  toPayload: (replies, params) => ({ params, ...replies }),
  failure: 'report',
  // The slice has space for only one past season.
  newestOf: ({ gameId }) => gameId && 'the past season',
  ofLeague: 'load',
})

const loadTeams = async (request: Parameters<typeof League.teams>[0]) => {
  const reply = await League.teams(request)
  if (leagueHas(reply, request.params.leagueId, 'teams')) return reply
  throw new Error('leagueTeams missing teams')
}

export const getLeagueTeams = asyncAction({
  types: leagueOperation('GET_LEAGUE_TEAMS'),
  call: (params: OfLeague, { userToken }) => loadTeams({ params, userToken }),
  toPayload: (leagueTeamsResponse) => ({ leagueTeamsResponse }),
  ofLeague: 'load',
})

export const getLeagueTeamsAndSettings = asyncAction({
  types: leagueOperation('GET_LEAGUE_TEAMS_AND_SETTINGS'),
  call: async (params: OfLeague, { userToken }) => {
    // Both are required: if one request fails or lacks its member, the other's reply is dropped as
    // well.
    const [leagueTeamsResponse, settingsResponse] = await Promise.all([
      loadTeams({ params, userToken }),
      loadSettings({ params, userToken }),
    ])
    return { leagueTeamsResponse, settingsResponse }
  },
  toPayload: replyAlone,
  ofLeague: 'load',
})

export const getLeagueAlmanac = asyncAction({
  types: leagueOperation('GET_LEAGUE_ALMANAC'),
  withToken: false,
  // Checks just that the reply has `games`, not that the league is among them. The endpoint takes
  // the params directly, without a request object around them.
  call: async (params: OfLeague) => withMember('games', await League.almanac(params)),
})

export const getTopFreeAgents = asyncAction({
  types: leagueOperation('GET_TOP_FREE_AGENTS'),
  withToken: false,
  // A reply about another league fails, so its free agents can't be stored under this league.
  call: async (params: ParamsOf<typeof League.topFreeAgents>) =>
    withLeague('leagueTopFreeAgents', params.leagueId, await League.topFreeAgents({ params })),
  newestOf: ({ leagueId }) => leagueId,
  ofLeague: 'load',
})

/**
 * `send` passes the dispatched argument and the token to the endpoint, and throws if the reply
 * lacks `data`. An empty list is still a success, because an empty array is truthy.
 */
export const getLeaguePoints = asyncAction({
  types: leagueOperation('GET_LEAGUE_POINTS'),
  call: send(Leagues.playerPoints, 'data'),
  failure: 'silent',
})

export const getPlayerProjectedPoints = asyncAction({
  types: leagueOperation('GET_PLAYER_PROJECTED_POINTS'),
  call: send(Leagues.playerProjectedPoints, 'data'),
  failure: 'silent',
})

export const getTeamAutoSwapPlayers = asyncAction({
  types: leagueOperation('GET_TEAM_AUTO_SWAP_PLAYERS'),
  call: send(Leagues.teamAutoSwapPlayers, 'data'),
  failure: 'silent',
  ofLeague: 'load',
})

/**
 * Writes instead of loading, hence `change`, where the loads of a league say `load`. A reply
 * without `data` counts as a failure here too.
 */
export const editTeamAutoSwapPlayers = asyncAction({
  types: leagueOperation('EDIT_TEAM_AUTO_SWAP_PLAYERS'),
  call: send(Leagues.editTeamAutoSwapPlayers, 'data'),
  failure: 'silent',
  ofLeague: 'change',
})
