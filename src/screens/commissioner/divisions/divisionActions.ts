import { editLeagueDivisions } from '@/api/vuzazad/actions/commissioner'
import { getLeagueStandings } from '@/api/vuzazad/actions/league'
import type { AppThunk } from '@/store/types'
import type { Reason } from '../frame/refusal'
import { saveEdit } from '../frame/saveSettings'
import { type DivisionValues, refusalText, toDivisions } from './divisionRules'

/** Loads the league's divisions and all of its teams. */
export const loadDivisions =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    dispatch(getLeagueStandings({ leagueId }, { quietly: true }))

/** Resolves with null if the divisions are saved, otherwise with the server's reasons. */
export const saveDivisions = (
  leagueId: string,
  values: DivisionValues,
): AppThunk<Promise<Reason[] | null>> =>
  saveEdit({
    edit: editLeagueDivisions({
      divisions: toDivisions(values).map(({ name, teamIds }) => ({ name, teamIds })),
      leagueId,
    }),
    leagueId,
    success: 'League divisions updated',
    toMessage: refusalText,
  })
