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

/** What all leagues' rules are made of, which hardly changes within a season. */
export const loadGameRules = () =>
  createApiThunk({
    key: gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_SUCCESS,
    thunk: getGameRosterSlotsAndStats(),
    ttl: HOUR,
  })

/**
 * By what rules a league plays: the game's slots and statistics, and its own settings. They seldom
 * change, so those that were held before serve as well.
 */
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
 * Runs a load that depends on a league's rules, and says whether both have come. Settings that are
 * held serve until the newer ones are there; only if these are others does it run anew.
 */
export const loadByRules =
  (leagueId: string, load: () => Promise<boolean>): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const settings = () => getLeagueSettings({ ...getState(), leagueId })
    const held = settings()
    // What is seen first is asked for first.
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
