import { getLeagueTeams } from '@/api/vuzazad/actions/league'
import { getGameMatchup } from '@/api/vuzazad/actions/matchup'
import { getComingRosters } from '@/api/vuzazad/actions/teamRoster'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_IN_GAME_LIVE_PROJECTED_POINTS_FROM_BACKEND } from '@/config/features/features'
import type { SelectedId } from '@/domain/selected/selectors'
import { allWorked } from '@/store/allWorked'
import { sectionLoad } from '@/store/sectionLoad'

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
    return allWorked([
      dispatch(getLeagueTeams({ leagueId })),
      dispatch(getGameMatchup({ leagueId, options, season, week }, 'quietly')),
      // A team that is out of the playoffs plays nobody, but the size of its roster still counts.
      dispatch(getComingRosters(id)),
    ])
  })
