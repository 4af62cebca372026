import { getPlayerVideos } from '@/api/vuzazad/actions/player'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_MATCHUP_HIGHLIGHTS } from '@/config/features/features'
import { getCurrentSeason } from '@/domain/game/selectors'
import { isLeaguePostDraft } from '@/domain/league/roles'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import {
  determineDefaultWeek,
  getSelectedLeagueId,
  type SelectedId,
} from '@/domain/selected/selectors'
import { whenIdle } from '@/platform/system/idle'
import type { AppThunk, RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { loadTeamWeek } from './teamWeekLoads'

/**
 * The user's team in the league that was open last, if that league has drafted. Otherwise, their
 * team in the first league that has.
 */
export const likelyTeam = (state: RootState): SelectedId | undefined => {
  const { gameState, leagueState, selectedState, userState } = state
  const userId = getUserId(userState)
  const own = getLeagueTeamsByUserId({ leagueState, userId }).filter(isLeaguePostDraft)
  const last = getSelectedLeagueId(selectedState)
  const { league, team } = own.find((entry) => entry.league.id === last) ?? own[0] ?? {}
  if (!league || !team) return undefined
  const leagueId = league.id
  const week = determineDefaultWeek({ gameState, leagueId, leagueState })
  return { leagueId, season: getCurrentSeason(gameState), teamId: team.id, userId, week }
}

/**
 * Loads the team that the user will probably open next from the home screen, while the device is
 * idle. This also loads the league's matchups, its rules and the week's points.
 */
export const loadTeamAhead = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  await whenIdle()
  const id = likelyTeam(getState())
  const rosters = id && getState().teamRosterState.teamRosters?.[id.leagueId]?.[id.teamId]
  if (!id || rosters?.[id.week]) return true
  const hasTeam = await dispatch(loadTeamWeek({ id, opponentView: false }, { quietly: true }))
  if (FeatureService.shared.isKeyEnabled(FEATURE_MATCHUP_HIGHLIGHTS)) {
    const { season, week } = id
    await dispatch(getPlayerVideos({ clipType: 'In Game Highlight', limit: 100, season, week }))
  }
  return hasTeam
}
