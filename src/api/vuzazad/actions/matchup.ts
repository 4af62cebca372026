import { getLeagueSettings } from '@/domain/league/selectors'
import { getPlayoffsOtherWeek } from '@/domain/league/weeks'
import { matchupActions } from '@/store/actionTypes/matchup'
import { allWorked } from '@/store/allWorked'
import { asyncAction, type Manner } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { operationTypes } from '@/util/actionTypes'
import { withLeague } from '../gamesEnvelope'
import { League } from '../services/League'
import { loadLeagueRules, loadLeagueWeekPoints } from './leagueWeek'
import { replyAlone } from './operation'
import { getPlayerVideos } from './player'
import { watchRosterChanges } from './rosterChanges'

export const purgeAll = () => ({ type: matchupActions.PURGE_ALL })

interface MatchupParams {
  readonly leagueId: string
  readonly season: string
  readonly week: number
  /** Without it the other week of a two-week playoff matchup isn't loaded. */
  readonly currentWeek?: number | null | undefined
  readonly userId?: string | undefined
  readonly options?:
    | {
        readonly includePlayerLiveProjectedStats?: boolean | undefined
        /** Loaded unless this says no: for whoever only asks who plays whom. */
        readonly includePlayerPoints?: boolean | undefined
        readonly includePlayerVideos?: boolean | undefined
      }
    | undefined
}

const loadWeek = asyncAction({
  types: operationTypes(matchupActions, 'GET_GAME_MATCHUP'),
  call: async (params: MatchupParams, { getState, userToken }) => {
    const { leagueId, week } = params
    const changedMeanwhile = watchRosterChanges(getState)
    const reply = await League.matchups({
      params: { forcePlayoffs: 1, includeRosters: 1, leagueId, week: String(week) },
      userToken,
    })
    const response = withLeague('leagueMatchups', leagueId, reply)
    return { params, response, changedMeanwhile: changedMeanwhile() }
  },
  toPayload: replyAlone,
  failure: 'report',
})

/** A week's matchups with all lineups and points, and the other week of those that take two. */
export const getGameMatchup =
  (params: MatchupParams, manner?: Manner): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { currentWeek, leagueId, options, season, week } = params
    dispatch({ type: matchupActions.GET_GAME_MATCHUP_PENDING })
    const hasPoints = options?.includePlayerPoints ?? true
    const hasRules = !hasPoints || (await dispatch(loadLeagueRules(leagueId)))
    const settings = getLeagueSettings({ ...getState(), leagueId })
    const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings: settings, week })
    const weeks = otherWeek ? [week, otherWeek] : [week]
    const hasWeeks = await allWorked([
      ...weeks.flatMap((ofWeek) => [
        dispatch(loadWeek({ ...params, week: ofWeek }, manner)),
        !hasPoints || dispatch(loadLeagueWeekPoints({ leagueId, options, season, week: ofWeek })),
      ]),
      !options?.includePlayerVideos ||
        dispatch(getPlayerVideos({ clipType: 'In Game Highlight', limit: 100, season, week })),
    ])
    return hasRules && hasWeeks
  }
