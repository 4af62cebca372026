/*
 * Loads a team's lineup for one or several weeks and changes it. `getTeamRoster` wraps the inner
 * load in `createApiThunk`, whose key decides which calls count as repeats, and normally loads the
 * week's points too. `getComingRosters` calls it for each week that matters and may need a second
 * round. Both kinds of change check the reply for the league and then dispatch `loadShownWeek`.
 * The slice's `changeCount` is part of the key, so a new count makes the next load a new one.
 */
import { getLeagueSettingsEndWeek } from '@/domain/league/weekSelectors'
import { getCurrentSeasonOrFirstGame, withLeague } from '@/domain/replies/gamesEnvelope'
import { getDecidingWeeks } from '@/domain/roster/decidingWeeks'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { allWorked } from '@/store/allWorked'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction, type Manner } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import type { AppThunk } from '@/store/types'
import { valueAt } from '@/util/shapeRecord'
import type { OfTeam } from '../services/endpoint'
import { League } from '../services/League'
import { loadByRules, loadLeagueWeekPoints } from './leagueWeek'
import { loadShownWeek } from './loadShownWeek'

/**
 * Sent as one text parameter:
 * `[{"type":"ranks"},{"type":"advanced"},{"type":"qorTeamOpponents"}]`.
 */
const GAME_CENTER_STATS = JSON.stringify(
  ['ranks', 'advanced', 'qorTeamOpponents'].map((type) => ({ type })),
)

export const purgeAll = () => ({ type: teamRosterActions.PURGE_ALL })
export const purgeErrors = () => ({ type: teamRosterActions.PURGE_ERRORS })

const rosterOperation = (operation: OperationOf<typeof teamRosterActions>) =>
  operationTypes(teamRosterActions, operation)

interface RosterParams extends OfTeam {
  readonly season: string
  /** Default: the league's current week. */
  readonly week?: number | null | undefined
  readonly options?: { readonly includePlayerLiveProjectedStats?: boolean | undefined } | undefined
  /** How long a successful load isn't repeated, in ms. Default: 10 seconds. */
  readonly ttl?: number | undefined
  /** Marks the players that have moved, to animate them. */
  readonly animate?: boolean | undefined
  /** Loads only the players, without points, for a week that isn't shown yet. */
  readonly isAhead?: boolean | undefined
}

const loadRoster = asyncAction({
  types: rosterOperation('GET_TEAM_ROSTER'),
  // The week has to be known by now, because `String(undefined)` would send the text `undefined`.
  // `getTeamRoster` fills in a missing week only for loads with points, so a load with `isAhead`
  // must name its week.
  call: async ({ leagueId, teamId, week }: RosterParams, { userToken }) => {
    if (!userToken) throw new Error('Invalid auth token')
    const response = await League.teamGameCenter({
      params: { leagueId, teamId, week: String(week), stats: GAME_CENTER_STATS },
      userToken,
    })
    // Checks the reply for the league; without it, the load fails with an error that starts with
    // `leagueTeamGameCenter`.
    return withLeague('leagueTeamGameCenter', leagueId, response)
  },
  failure: 'report',
  ofLeague: 'load',
})

/**
 * Loads a team's lineup of one week with its points, by default at most every ten seconds. After
 * any change to a lineup, the next call always loads, since the change can affect later weeks.
 */
export const getTeamRoster =
  (params: RosterParams, manner?: Manner): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { isAhead, leagueId, options, season, teamId, ttl, week: selectedWeek } = params
    // Reads the state only when it runs, not when `getTeamRoster` is called. Settings that arrive
    // in between can then supply the default week.
    const loadWithPoints = () => {
      const { gameState, leagueState } = getState()
      const week = determineDefaultWeek({ gameState, leagueId, leagueState, selectedWeek })
      // Both loads start together and use the same week. If only the points fail, the roster is
      // still stored, but the result is false.
      return allWorked([
        dispatch(loadRoster({ ...params, week }, manner)),
        dispatch(loadLeagueWeekPoints({ leagueId, options, season, week })),
      ])
    }
    // The key for week 5 of team 1 in league 7 is, for example,
    // `TEAM_ROSTER_GET_TEAM_ROSTER_SUCCESS-7-1-2025-5-points-0`. It has the week as passed in, so
    // a call without a week has a different key from one that names the current week.
    const type = teamRosterActions.GET_TEAM_ROSTER_SUCCESS
    // Keeps the two kinds of load apart. Otherwise a week loaded ahead would count as loaded when
    // it is opened, and its points would be missing.
    const extent = isAhead ? 'players' : 'points'
    const changes = getState().teamRosterState.changeCount ?? 0
    return dispatch(
      createApiThunk({
        key: [type, leagueId, teamId, season, selectedWeek, extent, changes].join('-'),
        manner,
        ttl,
        thunk: isAhead ? loadRoster(params, manner) : loadByRules(leagueId, loadWithPoints),
      }),
    )
  }

interface ComingRosters extends Pick<RosterParams, 'leagueId' | 'season' | 'teamId'> {
  readonly week: number
}

/** Loads the rosters of all weeks that decide whether the team has free places. */
export const getComingRosters =
  (team: ComingRosters, manner?: Manner): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, week } = team
    // A function, because it runs twice and has to see the rosters that were stored in between.
    const decidingWeeks = () => {
      const { leagueState, teamRosterState } = getState()
      // The last week is never before the first: with an end week of 17, week 5 gives 5 to 17, and
      // week 18 gives only 18.
      const lastWeek = Math.max(getLeagueSettingsEndWeek({ leagueId, leagueState }), week)
      return getDecidingWeeks({ ...team, teamRosterState }, { firstWeek: week, lastWeek })
    }
    // Only the team's own `week` loads with points; later weeks load just the players. `quietly`
    // comes after the spread, so it overrides the caller's choice.
    const load = (weeks: readonly number[]) =>
      allWorked(
        weeks.map((one) =>
          dispatch(
            getTeamRoster(
              { ...team, isAhead: one > week, week: one },
              { ...manner, quietly: true },
            ),
          ),
        ),
      )
    // Kept for comparison after the first round. If weeks 5 and 6 become 5, 6 and 7, only 7 is
    // loaded next.
    const known = decidingWeeks()
    const hasKnown = await load(known)
    // The loaded rosters can show that further weeks are needed.
    const hasOthers = await load(decidingWeeks().filter((one) => !known.includes(one)))
    // The second round also runs if the first has failed, but the result is true only if both
    // worked.
    return hasKnown && hasOthers
  }

interface OfWeek extends OfTeam {
  readonly week: number | string
}

/** Rejects if the reply to a lineup change lacks the league. */
const editReply = async (name: string, leagueId: string, request: Promise<unknown>) => {
  const reply = await request
  // Only the league's presence is checked, and the caller gets the whole reply.
  if (valueAt(getCurrentSeasonOrFirstGame(reply), 'leagues', leagueId)) return reply
  throw new Error(`${name} missing league`)
}

interface LineupEdit extends OfWeek {
  readonly edits: readonly { readonly playerId: string; readonly rosterSlotId: string }[]
  readonly season?: string | undefined
}

export const editTeamRoster = asyncAction({
  types: rosterOperation('EDIT_TEAM_ROSTER'),
  call: ({ edits, leagueId, teamId, week }: LineupEdit, { userToken }) => {
    // Each player id becomes a parameter with the slot as its value. A later move of the same
    // player overwrites the earlier one: 123 to slot 5 and then to slot 2 sends `123=2`.
    const moves = Object.fromEntries(edits.map((edit) => [edit.playerId, edit.rosterSlotId]))
    // The ids and the week come after the moves, so no move can replace them.
    const params = { ...moves, leagueId, teamId, week: String(week) }
    return editReply('leagueTeamEditRoster', leagueId, League.teamEditRoster({ params, userToken }))
  },
  afterwards: ({ week }, { dispatch }) => dispatch(loadShownWeek(week)),
  rejectsWith: 'body',
  ofLeague: 'change',
})

/**
 * Unlike `editTeamRoster`, this sets no `rejectsWith`: after a failure its promise resolves, so
 * callers need no catch but have to look at the result.
 */
export const optimizeLineup = asyncAction({
  types: rosterOperation('OPTIMIZE_LINEUP'),
  call: ({ week, ...ofTeam }: OfWeek, { userToken }) => {
    const params = { ...ofTeam, week: String(week) }
    const request = League.teamOptimizeLineup({ params, userToken })
    return editReply('leagueTeamOptimizeLineup', ofTeam.leagueId, request)
  },
  afterwards: ({ week }, { dispatch }) => dispatch(loadShownWeek(week)),
  ofLeague: 'change',
})
