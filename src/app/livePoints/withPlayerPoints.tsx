/*
 * Polls the server for a week's points and projections beside the wrapped component, without
 * drawing anything itself. The connector takes league, season and week from the store, and two
 * separate polls request the data. Each load answers with the pause until the next one, or with
 * null when no repetition is needed.
 */
import { type ConnectedProps, connect } from 'react-redux'
import { getLeaguePoints, getPlayerProjectedPoints } from '@/api/vuzazad/actions/league'
import { getPlayerWeekStats } from '@/api/vuzazad/actions/playerStats'
import { getPointsInterval } from '@/config/bootstrap/selectors'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getCurrentSeason, getCurrentWeek, hasWeekGamesRunning } from '@/domain/game/selectors'
import { getSelectedLeagueId, getSelectedWeek } from '@/domain/selected/selectors'
import { usePolling } from '@/loading/useRepeatedLoad'
import type { RootState } from '@/store/types'
import { MINUTE } from '@/util/durations'
import { withCompanion } from '../withCompanion'

const connector = connect(
  ({ configState, gameState, playerStatsState, selectedState }: RootState) => {
    // The week that the user has selected comes first, and the current one is used only if there
    // is none.
    const week = getSelectedWeek(selectedState) ?? getCurrentWeek(gameState)
    return {
      isLive: hasWeekGamesRunning({ gameState, week }),
      leagueId: getSelectedLeagueId(selectedState),
      pointsInterval: getPointsInterval(configState),
      season: getCurrentSeason(gameState),
      statUpdateId: playerStatsState.statUpdateId,
      week,
    }
  },
  { getLeaguePoints, getPlayerProjectedPoints, getPlayerWeekStats },
)

const PROJECTIONS_INTERVAL = 5 * MINUTE

const LivePoints = (props: ConnectedProps<typeof connector>) => {
  const { isLive, leagueId, pointsInterval, season, statUpdateId, week } = props
  const isCounted = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)
  // Null if the feature is off or the league, season or week is missing. Both loads then end
  // without a request.
  const ofWeek = isCounted && leagueId && season && week ? { season, week } : null
  // A change in one of these starts both polls anew. `statUpdateId` isn't among them, so a new id
  // alone causes no load.
  const subject = [leagueId, week, isLive]

  const loadPoints = async () => {
    if (!ofWeek) return null
    await props.getLeaguePoints({ leagueId, ...ofWeek })
    // Waits for the points, so the pause begins only after both requests are done.
    await props.getPlayerWeekStats({ ...ofWeek, positionCategories: [], statUpdateId })
    // Before and after the week's games one load is enough. Once they start, `isLive` changes the
    // subject and the repetition begins.
    return isLive ? pointsInterval : null
  }
  usePolling(true, loadPoints, subject)

  const loadProjections = async () => {
    if (!ofWeek) return null
    await props.getPlayerProjectedPoints({ leagueId, ...ofWeek })
    return isLive ? PROJECTIONS_INTERVAL : null
  }
  usePolling(true, loadProjections, subject)
  return null
}

/** Keeps the selected week's points current while the wrapped component is mounted. */
export const withPlayerPoints = withCompanion(connector(LivePoints))
