import { getLeagueTeams } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND } from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import type { AppThunk } from '@/store/types'

/** Whether the store has a team's players of the week. */
const hasRoster =
  ({ leagueId, teamId, week }: SelectedId): AppThunk<boolean> =>
  (_dispatch, getState) =>
    Boolean(getState().teamRosterState.teamRosters?.[leagueId]?.[teamId]?.[week])

/** The teams of a league with their players of the week, who come along with its matchups. */
export const loadTradeWeek = (id: SelectedId) =>
  sectionLoad(async (dispatch) => {
    const { leagueId, season, week } = id
    const options = {
      includePlayerLiveProjectedStats: FeatureService.shared.isKeyEnabled(
        FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND,
      ),
      includePlayerVideos: false,
    }
    const hasWorked = await allWorked([
      dispatch(getLeagueTeams({ leagueId })),
      dispatch(getGameMatchup({ leagueId, options, season, week }, 'quietly')),
    ])
    // A team that is out of the playoffs plays nobody, but the size of its roster still counts.
    return hasWorked && (dispatch(hasRoster(id)) || dispatch(getTeamRoster(id, 'quietly')))
  })
