/*
 * Turns server replies into new states of the league slice. A reply first goes through a reducer
 * that picks out its leagues, users or autopicks, and the result is then merged over what the
 * slice holds. `mergeIn` is the shared path for replies that add to the held records, while
 * updates that remove leagues, drop teams or write to the history build the state themselves. The
 * old state is never changed in place. Updates that end with `renewBuster` call it last, on the
 * merged state.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { amount, orElse, text, textsOrNone, UNREADABLE } from '@/util/conversions'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { always, recordsOf, shapeMap, shapeRecord, valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { mergeAutopicks, mergeLeagues, mergeTopFreeAgents, mergeUsers } from './merge'
import { reduceToLeagueType, USER } from './records'
import {
  reduceGetLeagueAlmanac,
  reduceGetLeagueSettings,
  reduceGetLeagueStandings,
  reduceGetLeagueTeams,
  reduceTopFreeAgents,
  reduceUserLeagues,
  reduceUserLeaguesOrder,
  reduceUserPreviousLeagues,
} from './replies'
import { reduceToTeamType } from './teamRecords'
import type { Autopicks, LeagueState, Leagues, LeagueUsers, VuzazadTeam } from './types'

// How replies change the slice. `sliceReducer` sets the status.

const id = orElse(text, '')

export const clearErrors = (state: LeagueState): LeagueState => ({ ...state, errors: null })

/**
 * Makes a new object on each call, so an update wrapped in this counts as a change even if the
 * merge inside it found nothing new.
 */
export const renewBuster = (state: LeagueState): LeagueState => ({
  ...state,
  userLeaguesCacheBuster: Date.now(),
})

/** Merges a reply's records into the slice. Returns the same object if nothing changed. */
export const mergeIn = (
  state: LeagueState,
  reply: { leagues?: Leagues; users?: LeagueUsers; autopicks?: Autopicks },
): LeagueState =>
  keepUnchanged(state, {
    ...state,
    ...(reply.leagues && {
      leagues: mergeLeagues({ prevLeagues: state.leagues, nextLeagues: reply.leagues }),
    }),
    ...(reply.users && { users: mergeUsers(state.users, reply.users) }),
    ...(reply.autopicks && { autopicks: mergeAutopicks(state.autopicks, reply.autopicks) }),
  })

/** Takes the list of the user's leagues. Leagues that the reply lacks are removed. */
export const takeUserLeagues = (
  state: LeagueState,
  { leaguesResponse }: { leaguesResponse: unknown },
): LeagueState => {
  // The autopicks from here replace the held ones and are undefined if the reply has no record of
  // them, whereas `mergeIn` would keep the old entries. Leagues that stay in the list still keep
  // held fields that the reply lacks.
  const { autopicks, leagues, users } = reduceUserLeagues(leaguesResponse)
  return keepUnchanged(state, {
    ...state,
    autopicks,
    leagues: mergeLeagues({ prevLeagues: state.leagues, nextLeagues: leagues, replace: true }),
    previousLeagues: reduceUserPreviousLeagues(leaguesResponse),
    users: mergeUsers(state.users, users),
  })
}

/** Takes the leagues in a reply for another slice. */
export const takeCarriedLeagues = (
  state: LeagueState,
  { response }: { readonly response: unknown },
) => {
  // Leaves out the autopicks that the reducer may also return. The merge runs without `replace`,
  // so a reply that has only some of the leagues doesn't remove the others.
  const { leagues, users } = reduceUserLeagues(response)
  return mergeIn(state, { leagues, users })
}

/**
 * The order is the `leagueIds` list in the user's record, so merging the users is enough and the
 * leagues stay as they are.
 */
export const takeLeaguesOrder = (
  state: LeagueState,
  { leaguesResponse }: { readonly leaguesResponse: unknown },
) => renewBuster(mergeIn(state, { users: reduceUserLeaguesOrder(leaguesResponse) }))

export const takeSettings = (
  state: LeagueState,
  { settingsResponse }: { readonly settingsResponse: unknown },
) => mergeIn(state, reduceGetLeagueSettings(settingsResponse))

export const takeEditedSettings = (
  state: LeagueState,
  { editSettingsResponse }: { readonly editSettingsResponse: unknown },
) => renewBuster(mergeIn(state, reduceGetLeagueSettings(editSettingsResponse)))

interface TeamsPayload {
  readonly leagueTeamsResponse: unknown
}

export const takeTeams = (state: LeagueState, { leagueTeamsResponse }: TeamsPayload) =>
  mergeIn(state, reduceGetLeagueTeams(leagueTeamsResponse))

/**
 * The settings reply is merged over the result of the teams reply, so it wins where both have a
 * field.
 */
export const takeTeamsAndSettings = (
  state: LeagueState,
  payload: TeamsPayload & { readonly settingsResponse: unknown },
) => takeSettings(takeTeams(state, payload), payload)

export const takeAlmanac = (
  state: LeagueState,
  { response }: { readonly response: unknown },
): LeagueState => {
  const { gameSeasonMap, leagues } = reduceGetLeagueAlmanac(response)
  // `mergeIn` can return the old state, but the spread around it makes a new object each time.
  // Seasons of games that this reply lacks stay in the map.
  return {
    ...mergeIn(state, { leagues }),
    gameSeasonMap: { ...state.gameSeasonMap, ...gameSeasonMap },
  }
}

interface StandingsPayload {
  readonly params: {
    readonly gameId?: string | undefined
    readonly bustCache?: boolean | undefined
  }
  readonly standingsResponse: unknown
  readonly settingsResponse?: unknown
}

/** Standings of past seasons are stored in `leagueHistory`. */
export const takeStandings = (
  state: LeagueState,
  { params, ...replies }: StandingsPayload,
): LeagueState => {
  const { leagues, users } = reduceGetLeagueStandings(replies)
  // The new history has just this game, so the standings of a past season that was held before are
  // dropped. The current leagues and users aren't touched, which keeps old records from being
  // merged into them.
  if (params.gameId) return { ...state, leagueHistory: { [params.gameId]: { leagues, users } } }
  // With `bustCache`, a held team stays only if the reply has it with the same manager. If team 3
  // was held with manager A and comes back with manager B, the old record is dropped first, and
  // none of A's stats are merged into B's team.
  return keepUnchanged(state, {
    ...state,
    leagues: mergeLeagues({
      prevLeagues: state.leagues,
      nextLeagues: leagues,
      replaceTeams: Boolean(params.bustCache),
    }),
    users: mergeUsers(state.users, users),
  })
}

interface PointsPayload {
  readonly params: { readonly leagueId: string; readonly season: string; readonly week: number }
  readonly response: unknown
}

/** Takes the live points of a week. Adds the league or team if it isn't loaded yet. */
export const takeLeaguePoints = (
  state: LeagueState,
  { params, response }: PointsPayload,
): LeagueState => {
  const { leagueId, season, week } = params
  // Starts from a league with little more than its id if none is held, so that points can arrive
  // before the league does.
  const league = state.leagues?.[leagueId] ?? reduceToLeagueType({}, leagueId, {})
  const teams = recordsOf(valueAt(response, 'data')).flatMap(([, resource]) => {
    const teamId = id(valueAt(resource, 'relationships', 'team', 'data', 'id'))
    const pts = amount(valueAt(resource, 'attributes', 'activePoints'))
    // Skips an entry without a team or with unreadable points, so the held points stay. The test
    // is against `UNREADABLE` and not for a falsy value, because 0 is a real score.
    if (!teamId || pts === UNREADABLE) return []
    const team = league.teams[teamId] ?? reduceToTeamType({}, teamId)
    // For season "2020", week 5 and 87.5 points this is `{ season: {}, week: { 2020: { 5: { pts:
    // 87.5 } } } }`. The deep merge then changes that one week and keeps the others, and the empty
    // `season` adds nothing to the held season stats.
    const points = { season: {}, week: { [season]: { [week]: { pts } } } }
    return [[teamId, { ...team, stats: mergeDeep(team.stats, points) }] as const]
  })
  // Leaves before the league is stored, so a reply without usable points doesn't add an empty
  // league.
  if (!teams.length) return state
  const updated = { ...league, teams: { ...league.teams, ...Object.fromEntries(teams) } }
  return keepUnchanged(state, { ...state, leagues: { ...state.leagues, [leagueId]: updated } })
}

/** Returns null if the slice doesn't have the team. */
const updateTeam = (
  state: LeagueState,
  { leagueId, teamId }: { readonly leagueId: string; readonly teamId: string },
  changes: Partial<VuzazadTeam>,
): LeagueState | null => {
  const league = state.leagues?.[leagueId]
  const team = league?.teams[teamId]
  if (!league || !team) return null
  // The changes are spread over the team and not merged deeply, so a list in `changes` replaces
  // the old list as a whole.
  const teams = { ...league.teams, [teamId]: { ...team, ...changes } }
  return keepUnchanged(state, {
    ...state,
    leagues: { ...state.leagues, [leagueId]: { ...league, teams } },
  })
}

/**
 * Null means that the team isn't held and nothing was stored, so the caller has to handle it.
 */
export const takeAutoSwapPlayers = (
  state: LeagueState,
  {
    params,
    response,
  }: {
    readonly params: { readonly leagueId: string; readonly teamId: string }
    readonly response: unknown
  },
): LeagueState | null => {
  const playerIds = recordsOf(valueAt(response, 'data')).map(([, player]) => player.id)
  return updateTeam(state, params, { autoSwapPlayerIds: textsOrNone(playerIds) })
}

/**
 * The pictures fall back to an empty string, so one that can't be read clears the held picture.
 * The name has no such fallback.
 */
const TEAM_LOOKS = {
  name: always(text),
  imageUrl: always(id),
  imageUrlLarge: always(id),
}

/** Takes a team's new name and picture, and its managers' new names. */
export const takeTeamSettings = (
  state: LeagueState,
  payload: {
    readonly leagueId: string
    readonly teamId: string
    readonly teamSettingsResponse: unknown
  },
): LeagueState => {
  const { leagueId, teamId, teamSettingsResponse: reply } = payload
  // Without a game the reply is ignored as a whole: no names are taken and the cache buster stays.
  const game = getCurrentSeasonOrFirstGame(reply)
  if (!game) return state
  const team = valueAt(game, 'leagues', leagueId, 'teams', teamId)
  // False if the reply lacks the team and null if the slice does. Both lead to `state` below, so
  // the managers' names are still stored.
  const updated = isRecord(team) && updateTeam(state, payload, shapeRecord(TEAM_LOOKS, team))
  // These records have just an id and a name, so the merge leaves the users' lists of leagues and
  // autopicks alone.
  const names = shapeMap(valueAt(reply, 'users'), (user, userId) => ({
    id: userId,
    ...shapeRecord(USER, user),
  }))
  return renewBuster({ ...(updated || state), users: mergeUsers(state.users, names) })
}

/**
 * Replaces the list of the league named in `params` and keeps those of other leagues. Without a
 * league id the held lists stay as they are.
 */
export const takeTopFreeAgents = (
  state: LeagueState,
  payload: { readonly params: unknown; readonly response: unknown },
): LeagueState => ({
  ...state,
  topFreeAgents: mergeTopFreeAgents(state.topFreeAgents, reduceTopFreeAgents(payload)),
})
