/*
 * Gathers what a matchup card needs for both of its teams: who they are and how they score. The
 * league settings and scoring config are worked out once and shared, so both sides are scored by
 * the same rules.
 */
import { getLeagueSettings, type HeldLeagues } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getTeamStats } from '@/domain/roster/teamStats'
import type { SelectedId } from '@/domain/selected/selectors'
import { getScoreboardTeamProps } from './scoreboardTeam'
import type { VuzazadMatchup } from './types'

/**
 * The omitted inputs are the ones that `getCardSides` fills in itself; callers supply the rest,
 * which travels through `slices`.
 */
type OfStats = Omit<Parameters<typeof getTeamStats>[0], 'id' | 'leagueSettings' | 'scoringConfig'>

interface Sources extends OfStats {
  /** Which week of which league to show, and to which user. */
  readonly id: SelectedId
  readonly leagueState: HeldLeagues
  readonly matchup: Pick<VuzazadMatchup, 'awayTeamId' | 'homeTeamId'> | null | undefined
}

/** The two sides of a matchup's card. In a bye week, one side has no team. */
export const getCardSides = ({ id, leagueState, matchup, ...slices }: Sources) => {
  const { leagueId, season, userId } = id
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const gameConfig = slices.gameState.vuzazadConfig
  const scoringConfig = getScoringConfig({ gameConfig, leagueSettings })
  const teamOf = (teamId: string | undefined) =>
    getScoreboardTeamProps({ leagueId, leagueState, season, teamId, userId })
  // A missing team id becomes an empty string for the stats, while `teamOf` receives it as
  // undefined.
  const statsOf = (teamId = '') =>
    getTeamStats({ ...slices, id: { ...id, teamId }, leagueSettings, scoringConfig })
  return {
    awayTeam: teamOf(matchup?.awayTeamId),
    awayTeamStats: statsOf(matchup?.awayTeamId),
    homeTeam: teamOf(matchup?.homeTeamId),
    homeTeamStats: statsOf(matchup?.homeTeamId),
  }
}
