import { getCurrentWeek } from '@/domain/game/selectors'
import { getLeagueSettings } from '@/domain/league/selectors'
import { isWeekInPlayoffs } from '@/domain/league/weekSelectors'
import { getBracketTitle, getBracketTrophy } from '@/domain/matchup/bracketTitles'
import { getScoreboardTeamProps } from '@/domain/matchup/scoreboardTeam'
import type { VuzazadMatchup } from '@/domain/matchup/types'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getTeamStats } from '@/domain/roster/teamStats'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'
import { keepUnchanged } from '@/util/deepMerge'
import { memoize } from '@/util/memoize'

type Slices = Pick<
  RootState,
  'gameState' | 'leagueState' | 'playerState' | 'playerStatsState' | 'qorState' | 'teamRosterState'
>

const viewOf = (id: SelectedId, matchup: VuzazadMatchup, slices: Slices) => {
  const { gameState, leagueState } = slices
  const { leagueId, season, userId, week } = id
  const { awayTeamId, homeTeamId } = matchup
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const gameConfig = gameState.vuzazadConfig
  const scoringConfig = getScoringConfig({ gameConfig, leagueSettings })
  const teamOf = (teamId: string | undefined) =>
    getScoreboardTeamProps({ leagueId, leagueState, season, teamId, userId })
  const statsOf = (teamId = '') =>
    getTeamStats({ ...slices, id: { ...id, teamId }, leagueSettings, scoringConfig })
  const isInPlayoffs = isWeekInPlayoffs({ leagueId, leagueState, week })
  return {
    awayTeam: teamOf(awayTeamId),
    awayTeamStats: statsOf(awayTeamId),
    currentWeek: getCurrentWeek(gameState),
    headerIcon: isInPlayoffs ? getBracketTrophy(matchup) : '',
    headerTitle: isInPlayoffs ? getBracketTitle({ gameState, leagueId, leagueState, matchup }) : '',
    homeTeam: teamOf(homeTeamId),
    homeTeamStats: statsOf(homeTeamId),
  }
}

/** For one card: it is drawn anew only when a figure or a name of its own has changed. */
export const createMatchupCardView = () => {
  let latest: ReturnType<typeof viewOf> | undefined
  const getView = memoize((id: SelectedId, matchup: VuzazadMatchup, slices: Slices) => {
    latest = keepUnchanged(latest, viewOf(id, matchup, slices))
    return latest
  })
  return (id: SelectedId, matchup: VuzazadMatchup, state: RootState) => {
    const { gameState, leagueState, playerState, playerStatsState, qorState } = state
    const { teamRosterState } = state
    return getView(id, matchup, {
      gameState,
      leagueState,
      playerState,
      playerStatsState,
      qorState,
      teamRosterState,
    })
  }
}
