import { getLeagueTeams } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND } from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'
import { hasRoster } from '../loadTeamOfTrade'

/** The teams of a league with their players of the week, who come along with its matchups. */
export const loadTradeWeek = (id: SelectedId) =>
  sectionLoad(async (dispatch, getState) => {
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
    return hasWorked && (hasRoster(id, getState()) || dispatch(getTeamRoster(id, 'quietly')))
  })
