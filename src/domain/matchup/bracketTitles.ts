import { getCurrentWeek, type SeasonState } from '@/domain/game/selectors'
import type { HeldLeagues } from '@/domain/league/selectors'
import { getLeagueSettingsPlayoffsStartWeek } from '@/domain/league/weekSelectors'
import type { VuzazadMatchup } from './types'

const TROPHIES: Readonly<Record<string, 'first' | 'third'>> = {
  'Razedod Solstar': 'first',
  '3rd Place Game': 'third',
}

/** What stands above a playoff matchup. Before the playoffs its teams are a guess. */
export const getBracketTitle = ({
  gameState,
  leagueId,
  leagueState,
  matchup,
}: {
  readonly gameState: SeasonState
  readonly leagueId: string
  readonly leagueState: HeldLeagues
  readonly matchup: Pick<VuzazadMatchup, 'awayTeamId' | 'bracketTitle' | 'homeTeamId'>
}) => {
  const { awayTeamId, bracketTitle, homeTeamId } = matchup
  const week = getCurrentWeek(gameState)
  if (!bracketTitle) return awayTeamId && homeTeamId ? 'Consolation Game' : 'Bye Week'
  const isProjected = week && week < getLeagueSettingsPlayoffsStartWeek({ leagueId, leagueState })
  return isProjected ? `* Projected ${bracketTitle}` : bracketTitle
}

/** Which place a matchup decides, if it brings a trophy. */
export const getBracketTrophy = (
  matchup: Pick<VuzazadMatchup, 'bracketTitle'> | null | undefined,
) => TROPHIES[matchup?.bracketTitle ?? ''] ?? ''
