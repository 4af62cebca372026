import { getDraftPicks } from '@/api/vuzazad/actions/draftPicks'
import { getLeagueTeams } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { getComingRosters } from '@/api/vuzazad/actions/teamRoster'
import {
  getLeagueAcceptedTrades,
  getTeamProposedTrades,
  getTeamTradeCoach,
} from '@/api/vuzazad/actions/trades'
import { FeatureService } from '@/config/features/FeatureService'
import {
  FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
  FEATURE_PLAYER_STORIES,
} from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { getProposedTrade } from '@/domain/trade/selectors'
import { allWorked } from '@/store/allWorked'
import type { Manner } from '@/store/asyncAction'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk, RootState } from '@/store/types'

/** Loads the trades of a team and its league. Resolves with whether they have loaded. */
export const loadTrades = ({ leagueId, teamId }: SelectedId): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    const lists = allWorked([
      dispatch(getTeamProposedTrades({ leagueId, teamId })),
      dispatch(getLeagueAcceptedTrades({ leagueId })),
    ])
    // Not awaited, because the screen can be shown without Velora's suggestion.
    dispatch(getTeamTradeCoach({ leagueId, teamId }))
    return lists
  })

/** Loads the team's rosters of the coming weeks, which tell whether it has room for a trade. */
export const loadRosters = (id: SelectedId, manner?: Manner): AppThunk<Promise<boolean>> =>
  sectionLoad(getComingRosters(id, manner))

/** Whether the store has a team's players of the week. */
export const hasRoster = (
  { leagueId, teamId, week }: SelectedId,
  { teamRosterState }: Pick<RootState, 'teamRosterState'>,
) => Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week])

interface Options extends Manner {
  readonly withPicks?: boolean
}

/**
 * Loads a team's players for a trade, and with `withPicks` the league's draft picks. Resolves with
 * whether they have loaded.
 */
export const loadTeamOfTrade = (
  id: SelectedId,
  { withPicks = false, ...manner }: Options = {},
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) dispatch(getStoryVideos())
    // Shows which players are in other trades. Not awaited, because the server checks that, too.
    dispatch(getLeagueAcceptedTrades({ leagueId: id.leagueId }))
    return allWorked([
      dispatch(getComingRosters(id, manner)),
      !withPicks || dispatch(getDraftPicks(id.leagueId)),
    ])
  })

/** Loads the user's team, and the other team if the store doesn't have it. */
export const loadTradingTeams = (
  id: SelectedId,
  otherTeamId: string,
  options: Options,
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch, getState) => {
    const other = { ...id, teamId: otherTeamId }
    return allWorked([
      dispatch(loadTeamOfTrade(id, options)),
      // After a reload in a browser, the store doesn't have the other team.
      hasRoster(other, getState()) || dispatch(getComingRosters(other)),
    ])
  })

/** Loads the user's team, and the offer if the store doesn't have it. */
export const loadOffer = (id: SelectedId, tradeId: string): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch, getState) => {
    const { leagueId, teamId } = id
    const { tradeState } = getState()
    return allWorked([
      dispatch(loadTeamOfTrade(id, { fresh: true })),
      // After a reload in a browser, the store doesn't have the offer.
      Boolean(getProposedTrade({ leagueId, tradeId, tradeState })) ||
        dispatch(getTeamProposedTrades({ leagueId, teamId })),
    ])
  })

/** Loads all teams of the league. Their players are part of the week's matchups. */
export const loadTradeWeek = (id: SelectedId) =>
  sectionLoad((dispatch) => {
    const { leagueId, season, week } = id
    const options = {
      includePlayerLiveProjectedStats: FeatureService.shared.isKeyEnabled(
        FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
      ),
      includePlayerVideos: false,
    }
    // Shows which players are in other trades. Not awaited, because the server checks that, too.
    dispatch(getLeagueAcceptedTrades({ leagueId }))
    return allWorked([
      dispatch(getLeagueTeams({ leagueId })),
      dispatch(getGameMatchup({ leagueId, options, season, week }, { quietly: true })),
      // A team that is out of the playoffs has no matchup, so the user's roster loads separately.
      dispatch(getComingRosters(id)),
    ])
  })
