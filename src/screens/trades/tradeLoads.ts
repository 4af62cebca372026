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
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk, RootState } from '@/store/types'

/** The trades of a team and of its league; resolves with whether they have come. */
export const loadTrades = ({ leagueId, teamId }: SelectedId): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    const lists = allWorked([
      dispatch(getTeamProposedTrades({ leagueId, teamId })),
      dispatch(getLeagueAcceptedTrades({ leagueId })),
    ])
    // Its suggestion may come later, or never.
    dispatch(getTeamTradeCoach({ leagueId, teamId }))
    return lists
  })

/** The team's players of the coming weeks: without them nobody knows whether it has room. */
export const loadRosters = (
  id: SelectedId,
  /** Asks the league even if they were loaded a moment ago. */
  isFresh = false,
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => dispatch(getComingRosters({ ...id, ...(isFresh && { ttl: 0 }) })))

/** Whether the store has a team's players of the week. */
export const hasRoster = (
  { leagueId, teamId, week }: SelectedId,
  { teamRosterState }: Pick<RootState, 'teamRosterState'>,
) => Boolean(teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week])

interface Options {
  /** Asks the league even if the roster was loaded a moment ago. */
  readonly isFresh?: boolean
  readonly withPicks?: boolean
}

/** Whom a team has to trade, and which picks; resolves with whether they have come. */
export const loadTeamOfTrade = (
  id: SelectedId,
  { isFresh = false, withPicks = false }: Options = {},
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch) => {
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) dispatch(getStoryVideos())
    // Whom others wait for; without them the league has the last word.
    dispatch(getLeagueAcceptedTrades({ leagueId: id.leagueId }))
    return allWorked([
      dispatch(getComingRosters({ ...id, ...(isFresh && { ttl: 0 }) })),
      !withPicks || dispatch(getDraftPicks(id.leagueId)),
    ])
  })

/** The same for the user's team, with the one that the step before has loaded. */
export const loadTradingTeams = (
  id: SelectedId,
  otherTeamId: string,
  options: Options,
): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch, getState) => {
    const other = { ...id, teamId: otherTeamId }
    return allWorked([
      dispatch(loadTeamOfTrade(id, options)),
      // A page that was loaded anew in a browser has lost it.
      hasRoster(other, getState()) || dispatch(getComingRosters(other)),
    ])
  })

/** The user's team, and the trade that it has no room for. */
export const loadOffer = (id: SelectedId, tradeId: string): AppThunk<Promise<boolean>> =>
  sectionLoad((dispatch, getState) => {
    const { leagueId, teamId } = id
    const { tradeState } = getState()
    return allWorked([
      dispatch(loadTeamOfTrade(id, { isFresh: true })),
      // A page that was loaded anew in a browser has lost it.
      Boolean(getProposedTrade({ leagueId, tradeId, tradeState })) ||
        dispatch(getTeamProposedTrades({ leagueId, teamId })),
    ])
  })

/** The teams of a league with their players of the week, who come along with its matchups. */
export const loadTradeWeek = (id: SelectedId) =>
  sectionLoad((dispatch) => {
    const { leagueId, season, week } = id
    const options = {
      includePlayerLiveProjectedStats: FeatureService.shared.isKeyEnabled(
        FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
      ),
      includePlayerVideos: false,
    }
    // Whom others wait for; without them the league has the last word.
    dispatch(getLeagueAcceptedTrades({ leagueId }))
    return allWorked([
      dispatch(getLeagueTeams({ leagueId })),
      dispatch(getGameMatchup({ leagueId, options, season, week }, 'quietly')),
      // A team that is out of the playoffs plays nobody, but the size of its roster still counts.
      dispatch(getComingRosters(id)),
    ])
  })
