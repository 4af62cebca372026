import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getPlayers } from '@/api/vuzazad/actions/playerLists'
import { getStoryVideos } from '@/api/vuzazad/actions/playerStories'
import { getTeamWatchlist } from '@/api/vuzazad/actions/playerWatchlist'
import { getTeamWaiverRequests } from '@/api/vuzazad/actions/waivers'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_STORIES } from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { loadInLeague } from '@/screens/league/leaveLeague'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'
import { FIRST_SORT } from './playerColumns'
import { getInitialFilters } from './playerFilters'
import { ownerOfList, playerRequest } from './playerRequest'
import { createSearchSources } from './searchSources'

/** Loads the team's watch list and claims, which are marked in the list of players. */
export const loadWatchListAndClaims =
  ({ leagueId, teamId }: SelectedId): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    // Users without a team have no watch list and no claims.
    !teamId ||
    allWorked([
      dispatch(getTeamWatchlist({ idOnly: true, leagueId, teamId })),
      dispatch(getTeamWaiverRequests({ leagueId, teamId })),
    ])

/** Loads the list for the default filters, unless the store already has a list for this team. */
export const loadFirstPlayers = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const state = getState()
  const sources = createSearchSources()(state)
  const { id } = sources
  if (state.playerState.filterPlayersKey?.startsWith(ownerOfList(id))) return
  const filters = getInitialFilters(sources)
  await dispatch(getPlayers(playerRequest(id, { filters, sortStatId: FIRST_SORT })))
}

/** Loads the league for the search. Resolves with whether its teams and settings have loaded. */
export const loadLeagueOfPlayers =
  ({ leagueId }: SelectedId): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    dispatch(getGameRosterSlotsAndStats(undefined, { quietly: true }))
    if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_STORIES)) dispatch(getStoryVideos())
    return dispatch(loadInLeague(leagueId, getLeagueStandings({ leagueId }, { quietly: true })))
  }
