/*
 * Loads a week's player statistics, projections or points into the store. `weekLoad` makes the
 * statistics and projection actions from a small description: it sends the request, checks that
 * the reply's game has the required member, and puts the reply in the payload under a key of its
 * own. `getPlayerWeekPoints` sits on top and picks, by feature flag, between the league's points
 * and the loads of statistics. It gives one boolean for the whole group.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getLeagues } from '@/domain/league/selectors'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { allWorked } from '@/store/allWorked'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import type { AppThunk, RootState } from '@/store/types'
import { Players } from '../services/Players'
import { getLeaguePoints, getPlayerProjectedPoints } from './league'

export const purgeAll = () => ({ type: playerStatsActions.PURGE_ALL })

interface WeekParams {
  readonly positionCategories: readonly string[]
  readonly season: string
  readonly week: number | string
}

interface StatsParams extends WeekParams {
  /** Loads only changes since this update; null loads everything. */
  readonly statUpdateId?: number | string | null | undefined
}

/**
 * Adds the positions of the user's other leagues. Players missing from a projection count as 0, so
 * without these positions, players of the other leagues would lose their projected points.
 */
const withOtherLeagues = (own: readonly string[], { leagueState }: RootState) => {
  // Leagues without settings add nothing. With own positions O and K and another league using K
  // and D, the result is O, K, D.
  const others = getLeagues(leagueState).flatMap(
    ({ settings }) => settings?.positionCategories ?? [],
  )
  // An empty list means all positions.
  return own.length ? [...new Set([...own, ...others])] : own
}

interface WeekLoad {
  readonly operation: OperationOf<typeof playerStatsActions>
  readonly endpoint: typeof Players.weekStats
  /** Required member of the reply's game. `missing` is the error if it isn't there. */
  readonly member: 'players' | 'state'
  readonly missing: string
  readonly payloadKey: string
}

const weekLoad = <Params extends StatsParams>(load: WeekLoad) =>
  asyncAction({
    types: operationTypes(playerStatsActions, load.operation),
    withToken: false,
    call: async (params: Params, { getState }) => {
      const { positionCategories: own, week } = params
      // The required member also tells the two kinds of load apart: projections need `players` and
      // get the wider positions, statistics need `state` and keep the caller's.
      const isProjection = load.member === 'players'
      const positionCategories = isProjection ? withOtherLeagues(own, getState()) : own
      const reply = await load.endpoint({
        params: { ...params, positionCategories, week: String(week) },
      })
      // An empty object passes, so a projection without a single player is a success; only a
      // missing member or game fails.
      if (getCurrentSeasonOrFirstGame(reply)?.[load.member]) return reply
      throw new Error(load.missing)
    },
    // `params` are the caller's own, without the added positions or the week turned into text.
    toPayload: (reply, params) => ({ params, [load.payloadKey]: reply }),
  })

export const getPlayerWeekStats = weekLoad<StatsParams>({
  operation: 'GET_PLAYER_STATS_WEEK_STATS',
  endpoint: Players.weekStats,
  member: 'state',
  missing: 'playersWeekStats missing game state',
  payloadKey: 'statsResponse',
})

export const getPlayerWeekProjectedStats = weekLoad<WeekParams>({
  operation: 'GET_PLAYER_STATS_WEEK_PROJECTED_STATS',
  endpoint: Players.weekProjectedStats,
  member: 'players',
  missing: 'playersWeekProjectedStats missing projected stats',
  payloadKey: 'projectedStatsResponse',
})

/** Loads projections that are updated during games. */
export const getPlayerWeekLiveProjectedStats = weekLoad<WeekParams>({
  operation: 'GET_PLAYER_STATS_WEEK_LIVE_PROJECTED_STATS',
  endpoint: Players.weekLiveProjectedStats,
  member: 'players',
  missing: 'playersWeekLiveProjectedStats missing projected stats',
  payloadKey: 'liveProjectedStatsResponse',
})

interface PointsParams extends WeekParams {
  readonly includeLiveProjectedStats?: boolean | undefined
  readonly leagueId: string
}

/** Loads a week's points, or the statistics from which the app computes them. */
export const getPlayerWeekPoints =
  ({ includeLiveProjectedStats, leagueId, ...ofWeek }: PointsParams): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    // The flag is read at each dispatch. In this branch, `positionCategories` and
    // `includeLiveProjectedStats` have no effect.
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)) {
      const { season, week } = ofWeek
      return allWorked([
        dispatch(getPlayerProjectedPoints({ leagueId, season, week })),
        dispatch(getLeaguePoints({ leagueId, season, week })),
      ])
    }
    // A null `statUpdateId` asks for the full week instead of changes. Live projections that
    // aren't wanted give true, so they don't count as a failed load.
    return allWorked([
      dispatch(getPlayerWeekProjectedStats(ofWeek)),
      dispatch(getPlayerWeekStats({ ...ofWeek, statUpdateId: null })),
      !includeLiveProjectedStats || dispatch(getPlayerWeekLiveProjectedStats(ofWeek)),
    ])
  }
