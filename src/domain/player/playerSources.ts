import { hidesPlayerRank } from '@/domain/game/selectors'
import { getLeague, getLeagueSettings } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'

/** What the cards of a league's players are drawn from, besides the slices that hold them. */
export const withLeagueOf = <Slices extends Pick<RootState, 'gameState' | 'leagueState'>>(
  id: SelectedId,
  slices: Slices,
) => {
  const { gameState, leagueState } = slices
  const { leagueId } = id
  const gameConfig = gameState.vuzazadConfig
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  return {
    ...slices,
    gameConfig,
    hidePlayerRank: hidesPlayerRank(gameState),
    id,
    league: getLeague({ leagueId, leagueState }),
    leagueSettings,
    scoringConfig: getScoringConfig({ gameConfig, leagueSettings }),
  }
}
