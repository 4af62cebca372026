import { getLeaguePositionCategories, getLeagueSettings } from '@/domain/league/selectors'
import { getPlayoffsOtherWeek } from '@/domain/league/weeks'
import { matchupActions } from '@/store/actionTypes/matchup'
import { asyncAction } from '@/store/asyncAction'
import type { AppThunk } from '@/store/types'
import { operationTypes } from '@/util/actionTypes'
import { valueAt } from '@/util/shapeRecord'
import { getCurrentSeasonOrFirstGame } from '../gamesEnvelope'
import { League } from '../services/League'
import { getGameRosterSlotsAndStats } from './game'
import * as leagueLoads from './league'
import { getPlayerVideos } from './player'
import { getPlayerWeekPoints } from './playerStats'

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
        readonly includePlayerVideos?: boolean | undefined
      }
    | undefined
}

const loadWeek = asyncAction({
  types: operationTypes(matchupActions, 'GET_GAME_MATCHUP'),
  call: async ({ leagueId, week }: MatchupParams, { userToken }) => {
    const reply = await League.matchups({
      params: { forcePlayoffs: 1, includeRosters: 1, leagueId, week: String(week) },
      userToken,
    })
    const game = getCurrentSeasonOrFirstGame(reply)
    if (!game) throw new Error('leagueMatchups missing current game')
    if (!valueAt(game, 'leagues', leagueId)) throw new Error('leagueMatchups missing league')
    return reply
  },
  failure: 'report',
})

/** A week's matchups with all lineups and points, and the other week of those that take two. */
export const getGameMatchup =
  (params: MatchupParams): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { currentWeek, leagueId, options, season, week } = params
    dispatch({ type: matchupActions.GET_GAME_MATCHUP_PENDING })
    await Promise.all([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(leagueLoads.getLeagueSettings({ leagueId })),
    ])
    const settings = getLeagueSettings({ ...getState(), leagueId })
    const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings: settings, week })
    const weeks = otherWeek ? [week, otherWeek] : [week]
    await Promise.all([
      ...weeks.flatMap((ofWeek) => [
        dispatch(loadWeek({ ...params, week: ofWeek })),
        dispatch(
          getPlayerWeekPoints({
            includeLiveProjectedStats: options?.includePlayerLiveProjectedStats,
            leagueId,
            positionCategories: getLeaguePositionCategories({ settings }),
            season,
            week: ofWeek,
          }),
        ),
      ]),
      options?.includePlayerVideos &&
        dispatch(getPlayerVideos({ clipType: 'In Game Highlight', limit: 100, season, week })),
    ])
  }
