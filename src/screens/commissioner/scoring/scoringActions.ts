import { editScoringV3 } from '@/api/vuzazad/actions/commissioner'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { getLeague } from '@/domain/league/selectors'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'
import { saveEdit } from '../frame/saveSettings'
import type { Changes } from '../frame/useEditor'
import { type ScoringValues, scoringValues, toScoring, withEdits } from './scoringForm'

/** The league's scoring and the names of its statistics. */
export const loadScoring =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(getLeagueSettings({ leagueId, withAuthToken: true })),
    ])

/**
 * The league takes its scoring as a whole, and another commissioner may have changed other parts of
 * it since it was loaded.
 */
const editScoring =
  (leagueId: string, edits: Changes<ScoringValues>): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isLoaded = await dispatch(getLeagueSettings({ leagueId, withAuthToken: true }, 'quietly'))
    const settings = getLeague({ leagueId, leagueState: getState().leagueState })?.settings
    if (!isLoaded || !settings) throw new Error('The scoring to change could not be loaded')
    const scoring = toScoring(withEdits(scoringValues(settings), edits))
    return dispatch(editScoringV3({ leagueId, ...scoring }))
  }

/** Resolves with whether the league has taken it. */
export const saveScoring =
  (leagueId: string, edits: Changes<ScoringValues>): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(saveEdit({ edit: editScoring(leagueId, edits), leagueId }))) === null
