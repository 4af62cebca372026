import {
  getLeaguePositionCategories,
  getLeagueSettings,
  hasLeagueSettings,
} from '@/domain/league/selectors'
import type { AppThunk } from '@/store/types'
import { getGameRosterSlotsAndStats } from './game'
import * as leagueLoads from './league'
import { getPlayerWeekPoints } from './playerStats'

/**
 * By what rules a league plays: the game's slots and statistics, and its own settings. They seldom
 * change, so those that were held before serve as well.
 */
export const loadLeagueRules =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await Promise.all([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(leagueLoads.getLeagueSettings({ leagueId })),
    ])
    const { gameState, leagueState } = getState()
    return Boolean(gameState.vuzazadConfig) && hasLeagueSettings({ leagueId, leagueState })
  }

interface LeagueWeek {
  readonly leagueId: string
  readonly season: string
  readonly week: number
  readonly options?: { readonly includePlayerLiveProjectedStats?: boolean | undefined } | undefined
}

/** The points of a week, for the positions that the league plays with. */
export const loadLeagueWeekPoints =
  ({ leagueId, options, season, week }: LeagueWeek): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const settings = getLeagueSettings({ ...getState(), leagueId })
    return dispatch(
      getPlayerWeekPoints({
        includeLiveProjectedStats: options?.includePlayerLiveProjectedStats,
        leagueId,
        positionCategories: getLeaguePositionCategories({ settings }),
        season,
        week,
      }),
    )
  }
