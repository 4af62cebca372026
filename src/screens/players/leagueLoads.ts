import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import { getTeamWatchlist } from '@/api/vuzazad/actions/playerWatchlist'
import { getTeamWaiverRequests } from '@/api/vuzazad/actions/waivers'
import type { SelectedId } from '@/domain/selected/selectors'
import type { AppThunk } from '@/store/types'

/** What the search knows of its league; resolves with whether its teams and rules have come. */
export const loadLeagueOfPlayers =
  ({ leagueId, teamId }: SelectedId): AppThunk<Promise<boolean>> =>
  (dispatch) => {
    dispatch(getGameRosterSlotsAndStats(undefined, 'quietly'))
    // Whoever has no team watches nobody, and claims nobody.
    if (teamId) {
      dispatch(getTeamWatchlist({ idOnly: true, leagueId, teamId }))
      dispatch(getTeamWaiverRequests({ leagueId, teamId }))
    }
    return dispatch(getLeagueStandings({ leagueId }, 'quietly'))
  }
