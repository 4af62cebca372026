import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { getCurrentWeek, isPregame } from '@/domain/game/selectors'
import { getLeagueSettings } from '@/domain/league/selectors'
import { getPlayoffsOtherWeek } from '@/domain/league/weeks'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { doesExist } from '@/util/values'

interface Held
  extends Pick<
    RootState,
    'gameState' | 'leagueState' | 'playerStatsState' | 'qorState' | 'teamRosterState'
  > {
  readonly id: Pick<SelectedId, 'leagueId' | 'season' | 'week'>
  /** Undefined for a missing opponent. */
  readonly teamIds: readonly (string | undefined)[]
}

/** Without the week's games and statistics, all players would show no points. */
const hasFigures = (held: Held, week: number) => {
  const { gameState, id, playerStatsState, qorState } = held
  const { projectedStats, stats } = playerStatsState.wholeWeeks ?? {}
  const hasWeek = (weeks: object | undefined) => Boolean(weeks && week in weeks)
  return (
    hasWeek(qorState.qorSchedule?.[id.season]) &&
    hasWeek(projectedStats?.[id.season]) &&
    (isPregame({ gameState, week }) || hasWeek(stats?.[id.season]))
  )
}

/**
 * Whether the store has all data to show these teams in a week: lineups, games and statistics. In a
 * two-week matchup, it also needs those of the other week, unless that is in the future.
 */
export const isWeekKnown = (held: Held): boolean => {
  const { gameState, id, leagueState, teamIds, teamRosterState } = held
  const { leagueId, week } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  // With this flag on, the server counts the points, and the loaded ones may be another league's.
  const isCounted = FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)
  if (!leagueSettings || !gameState.vuzazadConfig || isCounted) return false

  const currentWeek = getCurrentWeek(gameState)
  const otherWeek = getPlayoffsOtherWeek({ currentWeek, leagueSettings, week })
  const rosters = teamRosterState.teamRosters?.[leagueId]
  return [week, otherWeek]
    .filter(doesExist)
    .every(
      (ofWeek) =>
        hasFigures(held, ofWeek) &&
        teamIds.filter(doesExist).every((teamId) => rosters?.[teamId]?.[ofWeek]),
    )
}
