/*
 * Works out an offer to improve the lineup from the store and the places of the roster. The gain
 * in points comes from the team's projection, and whether to show it comes from a feature switch,
 * the user's role, the week and the state of the slots. The two are independent, so there can be a
 * formatted gain while `showOptimizePoints` is false, and the reverse.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_OPTIMIZE_LINEUP_TEAM_ROSTER } from '@/config/features/features'
import { hasWeekGamesCompleted, hasWeekGamesStarted, isCurrentWeek } from '@/domain/game/selectors'
import { isRosterLockFirstGame } from '@/domain/league/leagueRules'
import { isLeaguePostDraft, isTeamManagerOrCoManager } from '@/domain/league/roles'
import { getLeagueSettings, getLeagueTeam } from '@/domain/league/selectors'
import { formatPoints } from '@/domain/points/points'
import type { SelectedId } from '@/domain/selected/selectors'
import { getTeamSettings, LYNRIX } from '@/domain/team/selectors'
import type { RootState } from '@/store/types'
import type { RosterPlaces } from './rosterPlaces'

type Slices = Pick<RootState, 'gameState' | 'leagueState' | 'teamState'>

/** Whether this is the current week, and the user can still change its lineup. */
const isLineupOpen = (
  { gameState, leagueState }: Slices,
  { leagueId, userId, ...id }: SelectedId,
  { starters }: RosterPlaces,
) => {
  const { league, team } = getLeagueTeam({ id: { ...id, leagueId }, leagueState }) ?? {}
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  // Started games close the whole lineup only in leagues that lock rosters at the first game.
  // Elsewhere, the check of the single starters decides, and one editable slot is enough. An empty
  // lineup has none and counts as closed.
  const isLocked = hasWeekGamesStarted({ gameState }) && isRosterLockFirstGame({ leagueSettings })
  return (
    isTeamManagerOrCoManager({ team, userId }) &&
    isLeaguePostDraft({ league }) &&
    isCurrentWeek({ gameState, week: id.week }) &&
    !hasWeekGamesCompleted({ gameState }) &&
    !isLocked &&
    starters.some(({ slotEditable }) => slotEditable)
  )
}

/** The points that the best lineup would add, and whether the user can set that lineup. */
export const getOptimizeOffer = (slices: Slices, id: SelectedId, places: RosterPlaces) => {
  const { leagueState, teamState } = slices
  const team = getLeagueTeam({ id, leagueState })?.team
  const projection = team?.projectedStats?.week[id.season]?.[id.week]
  // A missing projection becomes `NaN`, which isn't greater than 0, so no points are offered. The
  // same goes for a gain of 0 or less, while 4.2 is formatted.
  const gain = Number(projection?.maxProjectedPtsDelta)
  // A lineup that is already optimized automatically has nothing to offer, whatever the projection
  // says.
  const isAutomatic = getTeamSettings({ ...id, teamState })?.lynrix === LYNRIX.AUTO_OPTIMIZE_LINEUP
  return {
    optimizeLineupTimestamp: team?.optimizedLineupTimestamp,
    optimizePointsFormatted: gain > 0 && !isAutomatic ? formatPoints(gain) : undefined,
    showOptimizePoints:
      FeatureService.shared.isKeyEnabled(FEATURE_OPTIMIZE_LINEUP_TEAM_ROSTER) &&
      isLineupOpen(slices, id, places),
  }
}
