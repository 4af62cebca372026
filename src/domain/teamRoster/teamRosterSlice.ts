/*
 * Keeps the rosters that the app has loaded, by league, team and week, and counts the changes made
 * to them. A reply goes through `takeLoad` or `takeChange`, and both end in `takeRosters`, which
 * merges it into the rosters already held. Changes also raise `changeCount`; accepted and approved
 * trades do only that, since their replies bring no rosters.
 */
import type { RosterUpdate } from '@/domain/roster/types'
import { matchupActions } from '@/store/actionTypes/matchup'
import { playerActions } from '@/store/actionTypes/player'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { tradeActions } from '@/store/actionTypes/trade'
import { withErrors, withoutErrors } from '@/store/errors'
import { needing, operations, sliceReducer } from '@/store/sliceReducer'
import { mergeTeamRosters } from './rosterReplies'
import type { TeamRosterState } from './types'

export const getInitialTeamRosterState = (): TeamRosterState => ({
  status: teamRosterActions.START,
})

interface RosterPayload {
  readonly params: {
    readonly leagueId: string
    readonly teamId: string
    readonly week?: number | string | null
    /** The week that the app shows after an add or a drop. */
    readonly returnWeek?: number | string | null
    readonly animate?: boolean
  }
  readonly response: unknown
}

/**
 * The success handlers read both parts of the payload without a check of their own, so each entry
 * that uses them has to name these keys.
 */
const NEEDS = ['params', 'response']

/**
 * `returnWeek` only counts if `week` is null or undefined. A `week` of 0 is kept, and
 * `takeRosters` then merges nothing.
 */
const weekOf = ({ returnWeek, week }: RosterPayload['params']) => week ?? returnWeek

const noteChange = (state: TeamRosterState): TeamRosterState => ({
  ...state,
  changeCount: (state.changeCount ?? 0) + 1,
})

/** Takes a reply's rosters, and marks moved players with `updateType`. */
const takeRosters = (
  state: TeamRosterState,
  { params, response }: RosterPayload,
  updateType: RosterUpdate | null,
): TeamRosterState => {
  const week = weekOf(params)
  // Rosters are stored by week, so a reply without one can't be placed. Earlier errors are still
  // cleared, and a change has already been counted by then.
  if (!week) return withoutErrors(state)
  const { leagueId, teamId } = params
  return {
    ...withoutErrors(state),
    teamRosters: mergeTeamRosters({
      held: state.teamRosters,
      marking: updateType && { leagueId, teamId, updateType },
      rosterResponse: response,
      week,
    }),
  }
}

const takeLoad = (state: TeamRosterState, payload: RosterPayload) =>
  takeRosters(state, payload, payload.params.animate ? 'optimized' : null)

/**
 * The count goes up before the rosters are read, so a change counts even if its reply has no
 * usable week.
 */
const takeChange = (updateType: RosterUpdate) => (state: TeamRosterState, payload: RosterPayload) =>
  takeRosters(noteChange(state), payload, updateType)

const load = { needs: NEEDS, pending: withoutErrors, success: takeLoad, failure: withErrors }

export const teamRosterReducer = sliceReducer<TeamRosterState>({
  initial: getInitialTeamRosterState,
  operations: operations(teamRosterActions, {
    GET_TEAM_ROSTER: load,
    EDIT_TEAM_ROSTER: { ...load, success: takeChange('swapped') },
    OPTIMIZE_LINEUP: { ...load, success: takeChange('optimized'), onReturn: null },
  }),
  on: {
    [matchupActions.GET_GAME_MATCHUP_SUCCESS]: needing(NEEDS, takeLoad),
    [playerActions.ADD_PLAYER_SUCCESS]: needing(NEEDS, takeChange('added')),
    [playerActions.DROP_PLAYER_SUCCESS]: needing(NEEDS, takeChange('added')),
    // The replies to trades don't have the new rosters.
    [tradeActions.ACCEPT_TRADE_SUCCESS]: noteChange,
    [tradeActions.APPROVE_TRADE_SUCCESS]: noteChange,
    [teamRosterActions.PURGE_ALL]: getInitialTeamRosterState,
    [teamRosterActions.PURGE_ERRORS]: withoutErrors,
  },
  becomes: {
    [tradeActions.ACCEPT_TRADE_SUCCESS]: null,
    [tradeActions.APPROVE_TRADE_SUCCESS]: null,
  },
})
