import {
  getLeaguePositionCategories,
  getLeagueSettings,
  hasLeagueSettings,
} from '@/domain/league/selectors'
import { gameActions } from '@/store/actionTypes/game'
import { createApiThunk } from '@/store/apiThunk'
import type { AppThunk } from '@/store/types'
import { HOUR } from '@/util/durations'
import { getGameRosterSlotsAndStats } from './game'
import * as leagueLoads from './league'
import { getPlayerWeekPoints } from './playerStats'

/** Loads the game's roster slots and kinds of statistics, which hardly change within a season. */
export const loadGameRules = () =>
  createApiThunk({
    key: gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_SUCCESS,
    thunk: getGameRosterSlotsAndStats(),
    ttl: HOUR,
  })

/** Loads the game's rules and the league's settings. Resolves with whether the store has them. */
const loadLeagueRules =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    await Promise.all([
      dispatch(loadGameRules()),
      dispatch(leagueLoads.getLeagueSettings({ leagueId })),
    ])
    const { gameState, leagueState } = getState()
    return Boolean(gameState.vuzazadConfig) && hasLeagueSettings({ leagueId, leagueState })
  }

/**
 * Runs a load that depends on a league's rules. Known rules are used at first; if the newly loaded
 * ones differ, the load runs again. Resolves with whether the rules are known and the load worked.
 */
export const loadByRules =
  (leagueId: string, load: () => Promise<boolean>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const settings = () => getLeagueSettings({ ...getState(), leagueId })
    const held = settings()
    // Starts before the rules load, so that the user sees the data sooner.
    const early = held && load()
    const hasRules = await dispatch(loadLeagueRules(leagueId))
    const hasLoaded = await (early && settings() === held ? early : load())
    return hasRules && hasLoaded
  }

interface LeagueWeek {
  readonly leagueId: string
  readonly season: string
  readonly week: number
  readonly options?: { readonly includePlayerLiveProjectedStats?: boolean | undefined } | undefined
}

/** Loads a week's points for the league's positions. */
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
