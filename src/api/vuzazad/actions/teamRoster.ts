import { getLeagueSettingsEndWeek } from '@/domain/league/weekSelectors'
import { determineDefaultWeek } from '@/domain/selected/selectors'
import { teamRosterActions } from '@/store/actionTypes/teamRoster'
import { allWorked } from '@/store/allWorked'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction, type Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { type OperationOf, operationTypes } from '@/util/actionTypes'
import { valueAt } from '@/util/shapeRecord'
import { getCurrentSeasonOrFirstGame, withLeague } from '../gamesEnvelope'
import type { OfTeam } from '../services/endpoint'
import { League } from '../services/League'
import { loadByRules, loadLeagueWeekPoints } from './leagueWeek'
import { replyAlone } from './operation'
import { watchRosterChanges } from './rosterChanges'

const GAME_CENTER_STATS = JSON.stringify(
  ['ranks', 'advanced', 'qorTeamOpponents'].map((type) => ({ type })),
)

export const purgeAll = () => ({ type: teamRosterActions.PURGE_ALL })
export const purgeErrors = () => ({ type: teamRosterActions.PURGE_ERRORS })

const rosterOperation = (operation: OperationOf<typeof teamRosterActions>) =>
  operationTypes(teamRosterActions, operation)

interface RosterParams extends OfTeam {
  readonly season: string
  /** The week that the user picked. */
  readonly week?: number | null | undefined
  readonly options?: { readonly includePlayerLiveProjectedStats?: boolean | undefined } | undefined
  /** How long the load counts, in milliseconds; 0 loads in any case. */
  readonly ttl?: number | undefined
  /** For the slice, which marks the players that have moved. */
  readonly animate?: boolean | undefined
  /** For a week that may not be on show yet: who is on the team counts, and no points. */
  readonly isAhead?: boolean | undefined
}

const loadRoster = asyncAction({
  types: rosterOperation('GET_TEAM_ROSTER'),
  call: async (params: RosterParams, { getState, userToken }) => {
    const { leagueId, teamId, week } = params
    if (!userToken) throw new Error('Invalid auth token')
    const changedMeanwhile = watchRosterChanges(getState)
    const response = await League.teamGameCenter({
      params: { leagueId, teamId, week: String(week), stats: GAME_CENTER_STATS },
      userToken,
    })
    withLeague('leagueTeamGameCenter', leagueId, response)
    return { params, response, changedMeanwhile: changedMeanwhile() }
  },
  toPayload: replyAlone,
  failure: 'report',
})

const loadRosterWithPoints =
  (params: RosterParams, manner: Manner): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { isAhead, leagueId, options, season, week: selectedWeek } = params
    const load = () => {
      const { gameState, leagueState } = getState()
      const week =
        (isAhead && selectedWeek) ||
        determineDefaultWeek({ gameState, leagueId, leagueState, selectedWeek })
      return allWorked([
        dispatch(loadRoster({ ...params, week }, manner)),
        isAhead || dispatch(loadLeagueWeekPoints({ leagueId, options, season, week })),
      ])
    }
    return dispatch(loadByRules(leagueId, load))
  }

/** A team's lineup of one week with its points; asked for again at most every ten seconds. */
export const getTeamRoster = (params: RosterParams, manner?: Manner) => {
  const { leagueId, season, teamId, ttl, week } = params
  return createApiThunk({
    key: `${teamRosterActions.GET_TEAM_ROSTER_SUCCESS}-${leagueId}-${teamId}-${season}-${week}`,
    manner,
    ttl,
    thunk: loadRosterWithPoints(params, manner),
  })
}

interface ComingRosters extends Pick<RosterParams, 'leagueId' | 'season' | 'teamId' | 'ttl'> {
  readonly week: number
}

/**
 * A team's players of this week, of the next, with which a trade that is agreed on may begin, and of
 * the last: a return from the reserve that is planned for any week in between still counts then.
 */
export const getComingRosters =
  (team: ComingRosters): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const { leagueId, week } = team
    const endWeek = getLeagueSettingsEndWeek({ leagueId, leagueState: getState().leagueState })
    const ahead = [...new Set([week + 1, endWeek])].filter(
      (later) => week < later && later <= endWeek,
    )
    return allWorked([
      dispatch(getTeamRoster(team, 'quietly')),
      ...ahead.map((later) =>
        dispatch(getTeamRoster({ ...team, isAhead: true, week: later }, 'quietly')),
      ),
    ])
  }

interface OfWeek extends OfTeam {
  readonly week: number | string
}

/** The reply to a change of the lineup, once it is sure to tell of the league. */
const editReply = async (name: string, leagueId: string, request: Promise<unknown>) => {
  const reply = await request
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
    const moves = Object.fromEntries(edits.map((edit) => [edit.playerId, edit.rosterSlotId]))
    const params = { ...moves, leagueId, teamId, week: String(week) }
    return editReply('leagueTeamEditRoster', leagueId, League.teamEditRoster({ params, userToken }))
  },
  rejectsWith: 'body',
})

export const optimizeLineup = asyncAction({
  types: rosterOperation('OPTIMIZE_LINEUP'),
  call: ({ week, ...ofTeam }: OfWeek, { userToken }) => {
    const params = { ...ofTeam, week: String(week) }
    const request = League.teamOptimizeLineup({ params, userToken })
    return editReply('leagueTeamOptimizeLineup', ofTeam.leagueId, request)
  },
})
