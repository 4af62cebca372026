import { optimizeLineup } from '@/api/vuzazad/actions/teamRoster'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { getErrors } from '@/store/errors'
import type { AppThunk } from '@/store/types'

const FAILURE = 'Optimize Lineup failed, please try again.'

/** Resolves with what the league says against it, or with nothing once the lineup is set. */
export const optimizeOwnLineup =
  (week: number): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    const isSet = await dispatch(optimizeLineup({ leagueId, teamId, week }))
    if (isSet) return ''
    return getErrors({ state: getState().teamRosterState }).join('\n') || FAILURE
  }
