/*
 * Derives one league's data from the game and league slices and returns it in a single object with
 * the slices themselves; the settings are read before the scoring, which depends on them.
 */
import { hidesPlayerRank } from '@/domain/game/selectors'
import { getLeague, getLeagueSettings } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import type { SelectedId } from '@/domain/selected/selectors'
import type { RootState } from '@/store/types'

/** Adds the league, its settings and scoring to the slices, as needed for players' cards. */
export const withLeagueOf = <Slices extends Pick<RootState, 'gameState' | 'leagueState'>>(
  id: SelectedId,
  slices: Slices,
) => {
  const { gameState, leagueState } = slices
  const { leagueId } = id
  const gameConfig = gameState.vuzazadConfig
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  // The slices are spread first, so a derived field wins over a passed member of the same name.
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
