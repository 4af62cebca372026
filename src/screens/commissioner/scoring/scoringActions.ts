import { editScoringV3 } from '@/api/vuzazad/actions/commissioner'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'
import { saveEdit } from '../frame/saveSettings'
import { type ScoringValues, toScoring } from './scoringForm'

/** The league's scoring and the names of its statistics. */
export const loadScoring =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(getLeagueSettings({ leagueId, withAuthToken: true })),
    ])

/** Resolves with whether the league has taken it. */
export const saveScoring =
  (leagueId: string, values: ScoringValues): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const edit = editScoringV3({ leagueId, ...toScoring(values) })
    return (await dispatch(saveEdit({ edit, leagueId }))) === null
  }
