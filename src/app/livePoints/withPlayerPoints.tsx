import { type ConnectedProps, connect } from 'react-redux'
import { getLeaguePoints, getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { getBootstrapByKey } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getCurrentSeason, getCurrentWeek, hasWeekGamesRunning } from '@/domain/game/selectors'
import { getSelectedLeagueId, getSelectedWeek } from '@/domain/selected/selectors'
import { usePolling } from '@/navigation/useRepeatedLoad'
import type { RootState } from '@/store/types'
import { withCompanion } from '../withCompanion'

const connector = connect(
  ({ configState, gameState, playerStatsState, selectedState }: RootState) => {
    const week = getSelectedWeek(selectedState) ?? getCurrentWeek(gameState)
    return {
      isLive: hasWeekGamesRunning({ gameState, week }),
      leagueId: getSelectedLeagueId(selectedState),
      pollingInterval: Number(
        getBootstrapByKey({ configState, key: 'player.stats.polling.interval' }),
      ),
      season: getCurrentSeason(gameState),
      statUpdateId: playerStatsState.statUpdateId,
      week,
    }
  },
  { getLeaguePoints, getPlayerProjectedPoints, getPlayerWeekStats },
)

const SECOND = 1000
const POINTS_INTERVAL = 30
const PROJECTIONS_INTERVAL = 300

const LivePoints = (props: ConnectedProps<typeof connector>) => {
  const { isLive, leagueId, pollingInterval, season, statUpdateId, week } = props
  const isCounted = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)
  const ofWeek = isCounted && leagueId && season && week ? { season, week } : null
  const subject = [leagueId, week, isLive]

  const loadPoints = async () => {
    if (!ofWeek) return null
    await props.getLeaguePoints({ leagueId, ...ofWeek })
    await props.getPlayerWeekStats({ ...ofWeek, positionCategories: [], statUpdateId })
    // What is no number above zero would ask without a pause.
    return isLive ? (pollingInterval > 0 ? pollingInterval : POINTS_INTERVAL) * SECOND : null
  }
  usePolling(true, loadPoints, subject)

  const loadProjections = async () => {
    if (!ofWeek) return null
    await props.getPlayerProjectedPoints({ leagueId, ...ofWeek })
    return isLive ? PROJECTIONS_INTERVAL * SECOND : null
  }
  usePolling(true, loadProjections, subject)
  return null
}

/** Keeps the points of the selected week fresh, for whatever is drawn inside, while games are on. */
export const withPlayerPoints = withCompanion(connector(LivePoints))
