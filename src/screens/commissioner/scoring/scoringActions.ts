import { editScoringV3 } from '@/api/vuzazad/actions/commissioner'
import { getGameRosterSlotsAndStats } from '@/api/vuzazad/actions/game'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { getLeague } from '@/domain/league/selectors'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'
import { saveEdit } from '../frame/saveSettings'
import type { Changes } from '../frame/useEditor'
import { type ScoringValues, scoringValues, toScoring, withEdits } from './scoringForm'

/** Loads the league's scoring and the names of the statistics. */
export const loadScoring =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(getGameRosterSlotsAndStats()),
      dispatch(getLeagueSettings({ leagueId, withAuthToken: true })),
    ])

/**
 * Loads the scoring again and saves it with the user's changes. The server replaces all of it, so
 * another commissioner's changes would otherwise be lost.
 */
const editScoring =
  (leagueId: string, edits: Changes<ScoringValues>): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isLoaded = await dispatch(
      getLeagueSettings({ leagueId, withAuthToken: true }, { quietly: true }),
    )
    const settings = getLeague({ leagueId, leagueState: getState().leagueState })?.settings
    if (!isLoaded || !settings) throw new Error('The league’s scoring couldn’t be loaded')
    const scoring = toScoring(withEdits(scoringValues(settings), edits))
    return dispatch(editScoringV3({ leagueId, ...scoring }))
  }

/** Resolves with true if the scoring is saved. */
export const saveScoring =
  (leagueId: string, edits: Changes<ScoringValues>): AppThunk<Promise<boolean>> =>
  async (dispatch) =>
    (await dispatch(saveEdit({ edit: editScoring(leagueId, edits), leagueId }))) === null
