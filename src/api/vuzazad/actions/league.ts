import { getUserId } from '@/auth/userSelectors'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { leagueActions } from '@/store/actionTypes/league'
import { allWorked } from '@/store/allWorked'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction, type Manner } from '@/store/asyncAction'
import { valueAt } from '@/util/shapeRecord'
import { getFirstGame } from '../gamesEnvelope'
import type { OfLeague } from '../services/endpoint'
import { League } from '../services/League'
import { Leagues } from '../services/Leagues'
import { User } from '../services/User'
import { leagueOperation, replyAlone, send } from './operation'
import { getTeamSettingsV3 } from './team'

// Loads of leagues. What changes them stands in commissioner.ts, joining them in registration.ts.

export const purgeAll = () => ({ type: leagueActions.PURGE_ALL })
export const purgeErrors = () => ({ type: leagueActions.PURGE_ERRORS })

const leagueHas = (reply: unknown, leagueId: string, member: string) =>
  Boolean(valueAt(getFirstGame(reply), 'leagues', leagueId, member))

const loadSettings = async (request: Parameters<typeof League.settings>[0]) => {
  const reply = await League.settings(request)
  if (leagueHas(reply, request.params.leagueId, 'settings')) return reply
  throw new Error('leagueSettings missing settings')
}

interface CacheBuster {
  /** The league slice's own; a new one makes the next load pass every cache. */
  readonly userLeaguesCacheBuster?: number | undefined
}

export const getUserLeagues = asyncAction({
  types: leagueOperation('GET_USER_LEAGUES'),
  call: async (
    { resetCache, userLeaguesCacheBuster }: CacheBuster & { readonly resetCache?: boolean },
    { userToken },
  ) => {
    const reply = await User.leagues({
      params: { cb: userLeaguesCacheBuster || undefined, previousGame: 1 },
      resetCache,
      userToken,
    })
    // Without its games the reply would read as that of a user who has left every league.
    if (valueAt(reply, 'games')) return reply
    throw new Error('userLeagues missing games')
  },
  toPayload: (leaguesResponse) => ({ leaguesResponse }),
  failure: 'report',
})

interface SettingsParams extends OfLeague {
  readonly withAuthToken?: boolean | undefined
}

export const getLeagueSettings = asyncAction<SettingsParams, unknown>({
  types: leagueOperation('GET_LEAGUE_SETTINGS'),
  withToken: ({ withAuthToken = false }) => withAuthToken,
  call: ({ leagueId }, { userToken }) => loadSettings({ params: { leagueId }, userToken }),
  toPayload: (settingsResponse) => ({ settingsResponse }),
})

const loadUserLeaguesAndSettings = asyncAction({
  types: leagueOperation('GET_USER_LEAGUES_AND_SETTINGS'),
  withToken: false,
  call: async (params: CacheBuster, { dispatch, getState }, manner) => {
    const hasLeagues = await dispatch(getUserLeagues(params, manner))
    const { leagueState, userState } = getState()
    const own = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) }).map(
      ({ league, team }) => ({ leagueId: league.id, teamId: team.id }),
    )
    const hasSettings = await allWorked([
      ...own.map(({ leagueId }) => dispatch(getLeagueSettings({ leagueId, withAuthToken: false }))),
      ...own.map((team) => dispatch(getTeamSettingsV3(team))),
    ])
    return hasLeagues && hasSettings
  },
  toPayload: () => undefined,
  failure: 'report',
})

/** The user's leagues with all their settings; asked for again at most every ten seconds. */
export const getUserLeaguesAndSettings = (
  { userLeaguesCacheBuster }: CacheBuster,
  manner?: Manner,
) =>
  createApiThunk({
    key: `${leagueActions.GET_USER_LEAGUES_AND_SETTINGS_SUCCESS}-${userLeaguesCacheBuster}`,
    manner,
    thunk: loadUserLeaguesAndSettings({ userLeaguesCacheBuster }, manner),
  })

interface StandingsParams extends OfLeague {
  readonly bustCache?: boolean | undefined
  /** A past season's game. */
  readonly gameId?: string | undefined
  readonly shouldFetchSettings?: boolean | undefined
}

interface StandingsReplies {
  readonly standingsResponse: unknown
  readonly settingsResponse: unknown
}

export const getLeagueStandings = asyncAction<StandingsParams, StandingsReplies>({
  types: leagueOperation('GET_LEAGUE_STANDINGS'),
  withToken: ({ shouldFetchSettings = true }) => shouldFetchSettings,
  call: async ({ bustCache, gameId, leagueId, shouldFetchSettings = true }, { userToken }) => {
    const cacheBuster = bustCache ? Date.now() : undefined
    const [standingsResponse, settingsResponse] = await Promise.all([
      League.standings({ params: { cacheBuster, gameId, leagueId } }),
      shouldFetchSettings
        ? loadSettings({ params: { cacheBuster, leagueId }, userToken })
        : undefined,
    ])
    if (!leagueHas(standingsResponse, leagueId, 'teams')) {
      throw new Error('leagueStandings missing teams')
    }
    return { standingsResponse, settingsResponse }
  },
  toPayload: (replies, params) => ({ params, ...replies }),
  failure: 'report',
})

export const getLeagueTeams = asyncAction({
  types: leagueOperation('GET_LEAGUE_TEAMS'),
  call: send(League.teams),
  toPayload: (leagueTeamsResponse) => ({ leagueTeamsResponse }),
})

export const getLeagueTeamsAndSettings = asyncAction({
  types: leagueOperation('GET_LEAGUE_TEAMS_AND_SETTINGS'),
  call: async (params: OfLeague, { userToken }) => {
    const [leagueTeamsResponse, settingsResponse] = await Promise.all([
      League.teams({ params, userToken }),
      loadSettings({ params, userToken }),
    ])
    return { leagueTeamsResponse, settingsResponse }
  },
  toPayload: replyAlone,
})

export const getLeagueAlmanac = asyncAction({
  types: leagueOperation('GET_LEAGUE_ALMANAC'),
  withToken: false,
  call: League.almanac,
})

export const getTopFreeAgents = asyncAction({
  types: leagueOperation('GET_TOP_FREE_AGENTS'),
  withToken: false,
  call: send(League.topFreeAgents),
})

export const getLeaguePoints = asyncAction({
  types: leagueOperation('GET_LEAGUE_POINTS'),
  call: send(Leagues.playerPoints),
  failure: 'silent',
})

export const getPlayerProjectedPoints = asyncAction({
  types: leagueOperation('GET_PLAYER_PROJECTED_POINTS'),
  call: send(Leagues.playerProjectedPoints),
  failure: 'silent',
})

export const getTeamAutoSwapPlayers = asyncAction({
  types: leagueOperation('GET_TEAM_AUTO_SWAP_PLAYERS'),
  call: send(Leagues.teamAutoSwapPlayers),
  failure: 'silent',
})

export const editTeamAutoSwapPlayers = asyncAction({
  types: leagueOperation('EDIT_TEAM_AUTO_SWAP_PLAYERS'),
  call: send(Leagues.editTeamAutoSwapPlayers),
  failure: 'silent',
})
