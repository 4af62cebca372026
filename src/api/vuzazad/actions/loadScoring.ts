/*
 * Works out the scoring from the game's configuration and the selected league's settings, and
 * requests both again if no statistics come out.
 */
import { getLeagueSettings } from '@/domain/league/selectors'
import { getScoringConfig } from '@/domain/points/scoringConfig'
import { getSelectedLeagueId } from '@/domain/selected/selectors'
import type { AppThunk } from '@/store/types'
import { getLeagueStandings } from './league'
import { loadGameRules } from './leagueWeek'

/** Loads the selected league's scoring if it is missing, such as after a reload of the page. */
export const loadScoring = (): AppThunk<Promise<unknown>> => async (dispatch, getState) => {
  const { gameState, leagueState, selectedState } = getState()
  const leagueId = getSelectedLeagueId(selectedState)
  const leagueSettings = getLeagueSettings({ leagueId, leagueState })
  const { stats } = getScoringConfig({ gameConfig: gameState.vuzazadConfig, leagueSettings })
  if (Object.keys(stats).length > 0) return
  // An empty result doesn't tell which source is missing, so both load. The standings bring the
  // league's settings along by default.
  await Promise.all([
    dispatch(loadGameRules()),
    dispatch(getLeagueStandings({ leagueId }, { quietly: true })),
  ])
}
