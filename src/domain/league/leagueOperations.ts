/*
 * Describes, as a table, how the outcomes of league requests change the league state. An entry
 * covers one or more operations that behave alike and states how errors are treated, which payload
 * members a success must carry and how the next state is computed. The success functions take the
 * held state and the payload and return the next state, mostly by passing a raw reply through a
 * reducer from `replies` and merging the result in. Entries for joining share two helpers, one
 * built on the other. An entry without a success function adds no data to the state.
 */
import type { leagueActions } from '@/store/actionTypes/league'
import type { OperationOf } from '@/util/actionTypes'
import { orElse, text } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import {
  reduceLeagueDirectory,
  reduceLeagueDirectoryDraftDates,
  reduceLeagueDirectorySearchResults,
} from './directory'
import {
  clearErrors,
  mergeIn,
  renewBuster,
  takeStandings,
  takeTopFreeAgents,
  takeUserLeagues,
} from './leagueUpdates'
import {
  reduceGetLeagueAlmanac,
  reduceGetLeagueSettings,
  reduceGetLeagueTeams,
  reduceJoinLeague,
  reduceUserAutopicks,
  reduceUserLeagues,
  reduceUserLeaguesOrder,
} from './replies'
import type { LeagueState } from './types'

interface LeagueOperation {
  /**
   * Typed from the action definitions, so a misspelt operation name fails to compile.
   */
  readonly operations: readonly OperationOf<typeof leagueActions>[]
  /** Whether the request's start clears the errors of the one before. */
  readonly clearsErrors?: boolean
  /** How a failure is remembered: by error id, as the version-3 backend's list, or not at all. */
  readonly errors?: 'byId' | 'list'
  /** Members without which a success tells nothing and changes nothing. */
  readonly needs?: readonly string[]
  /**
   * `never` lets each entry declare the payload type it expects, since `never` is assignable to
   * all of them. The compiler therefore doesn't check that a payload really has that shape;
   * `needs` covers just the presence of members.
   */
  readonly success?: (state: LeagueState, payload: never) => LeagueState
}

/**
 * Reads the same reply twice, once for the leagues and once for the joined id. The id is set after
 * the spread so that it replaces the one held before.
 */
const joinLeague = (state: LeagueState, reply: unknown) => ({
  ...mergeIn(state, reduceUserLeagues(reply)),
  joinedLeagueId: reduceJoinLeague(reply),
})

/**
 * Adds a renewed buster to the plain join. The live draft lobby's entry uses the plain join
 * without it.
 */
const joinNewLeague = (state: LeagueState, reply: unknown) => renewBuster(joinLeague(state, reply))

/** What each operation's actions do to the slice, beside becoming its status. */
export const LEAGUE_OPERATIONS: readonly LeagueOperation[] = [
  {
    operations: ['ACTIVATE_LEAGUE', 'REMINDER_ACTIVATE_LEAGUE'],
    errors: 'byId',
    needs: ['results'],
    success: renewBuster,
  },
  { operations: ['APPLY_JOIN_LEAGUE'], errors: 'byId', needs: ['results'] },
  {
    operations: ['CREATE_AUTOPICK_TEAM'],
    errors: 'byId',
    needs: ['results'],
    // An autopick team has no league yet to point to, so the id set by the shared helper is
    // overwritten with the autopick's id, or '' if the reply has none. The spread has to come
    // first.
    success: (state, reply) => ({
      ...joinNewLeague(state, reply),
      joinedLeagueId: orElse(text, '')(valueAt(reply, 'results', 'data', 'autopickId')),
    }),
  },
  { operations: ['CREATE_LEAGUE'], errors: 'byId', needs: [], success: joinNewLeague },
  { operations: ['JOIN_LEAGUE'], errors: 'byId', needs: ['results'], success: joinNewLeague },
  {
    operations: ['JOIN_LIVE_DRAFT_LOBBY_LEAGUE'],
    errors: 'byId',
    needs: ['results'],
    success: joinLeague,
  },
  {
    operations: ['DELETE_LEAGUE'],
    success: (state, { leagueId }: { leagueId: string }) => {
      // An unknown id, or a state with no leagues loaded, gives back the same object, so
      // comparisons by reference see no change.
      if (!state.leagues?.[leagueId]) return state
      // Copies the remaining leagues instead of deleting in place, which leaves the old state
      // intact.
      const { [leagueId]: _deleted, ...leagues } = state.leagues
      return { ...state, leagues }
    },
  },
  {
    operations: ['DELETE_TEAMS', 'EDIT_DIVISIONS', 'EDIT_SCORING_V3', 'EDIT_SETTINGS_V3'],
    clearsErrors: true,
    errors: 'list',
    success: clearErrors,
  },
  {
    operations: ['EDIT_DRAFT_STATUS'],
    clearsErrors: true,
    needs: ['autopicksResponse'],
    success: (state, { autopicksResponse }: { autopicksResponse: unknown }) =>
      mergeIn(state, { autopicks: reduceUserAutopicks(autopicksResponse) }),
  },
  {
    operations: ['EDIT_LEAGUES_ORDER'],
    errors: 'byId',
    needs: ['leaguesResponse'],
    // The order belongs to the user, so it is merged under `users` and the leagues themselves
    // aren't touched.
    success: (state, { leaguesResponse }: { leaguesResponse: unknown }) =>
      renewBuster(mergeIn(state, { users: reduceUserLeaguesOrder(leaguesResponse) })),
  },
  {
    operations: ['EDIT_PUBLISH_SETTINGS'],
    clearsErrors: true,
    errors: 'byId',
    success: clearErrors,
  },
  {
    operations: ['EDIT_SETTINGS'],
    clearsErrors: true,
    errors: 'byId',
    needs: ['editSettingsResponse'],
    success: (state, { editSettingsResponse }: { editSettingsResponse: unknown }) =>
      renewBuster(mergeIn(state, reduceGetLeagueSettings(editSettingsResponse))),
  },
  {
    operations: ['GET_LEAGUE_ALMANAC'],
    errors: 'byId',
    needs: ['response'],
    success: (state, { response }: { response: unknown }) => {
      // The map is merged one level deep: new entries replace held ones with the same key, and the
      // others stay.
      const { gameSeasonMap, leagues } = reduceGetLeagueAlmanac(response)
      return {
        ...mergeIn(state, { leagues }),
        gameSeasonMap: { ...state.gameSeasonMap, ...gameSeasonMap },
      }
    },
  },
  {
    operations: ['GET_LEAGUE_DIRECTORY'],
    clearsErrors: true,
    errors: 'byId',
    needs: ['games'],
    success: (state, reply) => {
      const results = reduceLeagueDirectorySearchResults(reply)
      // A missing offset counts as 0, the first page, which replaces the list. If league 5 is held
      // and a page with offset 1 brings 4 and 6, the list becomes 5, 4, 6.
      const isNextPage = (results.searchParams.offset ?? 0) > 0
      // Falls back to an empty list both for a first page and for a next page when nothing is
      // held.
      const held = (isNextPage && state.joinableLeagues) || []
      return { ...state, ...results, joinableLeagues: [...held, ...reduceLeagueDirectory(reply)] }
    },
  },
  {
    operations: ['GET_LEAGUE_DIRECTORY_DRAFT_DATES'],
    clearsErrors: true,
    errors: 'byId',
    needs: ['games'],
    // Replaces the held dates as a whole, unlike the directory's list, which can grow by pages.
    success: (state, reply) => ({
      ...state,
      joinableLeagueDraftDates: reduceLeagueDirectoryDraftDates(reply),
    }),
  },
  {
    operations: ['GET_LEAGUE_JOIN_LEAGUE_URL'],
    success: (state, { leagueId, url }: { leagueId: string; url: string }) => ({
      ...state,
      joinLeagueUrls: { ...state.joinLeagueUrls, [leagueId]: url },
    }),
  },
  {
    operations: ['GET_LEAGUE_SETTINGS'],
    errors: 'byId',
    needs: ['settingsResponse'],
    success: (state, { settingsResponse }: { settingsResponse: unknown }) =>
      mergeIn(state, reduceGetLeagueSettings(settingsResponse)),
  },
  { operations: ['GET_LEAGUE_STANDINGS'], needs: ['standingsResponse'], success: takeStandings },
  {
    operations: ['GET_LEAGUE_TEAMS'],
    clearsErrors: true,
    errors: 'byId',
    needs: ['leagueTeamsResponse'],
    success: (state, { leagueTeamsResponse }: { leagueTeamsResponse: unknown }) =>
      mergeIn(state, reduceGetLeagueTeams(leagueTeamsResponse)),
  },
  {
    operations: ['GET_LEAGUE_TEAMS_AND_SETTINGS'],
    clearsErrors: true,
    errors: 'byId',
    needs: ['leagueTeamsResponse', 'settingsResponse'],
    success: (state, replies: { leagueTeamsResponse: unknown; settingsResponse: unknown }) => {
      // The settings must be merged into this result and not into `state`, or the teams just taken
      // would be lost.
      const withTeams = mergeIn(state, reduceGetLeagueTeams(replies.leagueTeamsResponse))
      return mergeIn(withTeams, reduceGetLeagueSettings(replies.settingsResponse))
    },
  },
  { operations: ['GET_TOP_FREE_AGENTS'], errors: 'byId', success: takeTopFreeAgents },
  { operations: ['GET_USER_LEAGUES'], needs: ['leaguesResponse'], success: takeUserLeagues },
  { operations: ['GET_USER_LEAGUES_AND_SETTINGS'] },
]
