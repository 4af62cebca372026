/*
 * Builds the display text for a playoff matchup from its bracket title, its teams and the current
 * week, and picks the trophy that its title stands for. The checks for a title run in a fixed
 * order: bye week first, then projection, then the part of a two-week round.
 */
import { getCurrentWeek, type SeasonState } from '@/domain/game/selectors'
import { getLeagueSettings, type HeldLeagues } from '@/domain/league/selectors'
import { getLeagueSettingsPlayoffsStartWeek } from '@/domain/league/weekSelectors'
import { getPlayoffsSegmentWeek } from '@/domain/league/weeks'
import type { VuzazadMatchup } from './types'

const TROPHIES: Readonly<Record<string, 'first' | 'third'>> = {
  'Razedod Solstar': 'first',
  '3rd Place Game': 'third',
}

/** Title of a playoff matchup. Before the playoffs, the teams are a projection. */
export const getBracketTitle = ({
  gameState,
  leagueId,
  leagueState,
  matchup,
}: {
  readonly gameState: SeasonState
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly matchup: Pick<VuzazadMatchup, 'awayTeamId' | 'bracketTitle' | 'homeTeamId' | 'id'>
}) => {
  const { awayTeamId, bracketTitle, homeTeamId, id } = matchup
  const week = getCurrentWeek(gameState)
  // One team alone isn't enough for a bye: a matchup that has a bracket title keeps that title.
  if (!bracketTitle && !(awayTeamId && homeTeamId)) return 'Bye Week'
  // A current week of 0 or null makes this falsy, so the title then has no "Projected" mark.
  const isProjected = week && week < getLeagueSettingsPlayoffsStartWeek({ leagueId, leagueState })
  if (bracketTitle && isProjected) return `* Projected ${bracketTitle}`
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  // With part 1, "Final" becomes "Final, week 1 of 2"; a falsy part leaves the bare title.
  const part = getPlayoffsSegmentWeek({ leagueSettings, week: id.week })
  const title = bracketTitle || 'Consolation Game'
  return part ? `${title}, week ${part} of 2` : title
}

/** The place that a matchup decides, if there is a trophy for it. */
export const getBracketTrophy = (
  matchup: Pick<VuzazadMatchup, 'bracketTitle'> | null | undefined,
) => TROPHIES[matchup?.bracketTitle ?? ''] ?? ''
