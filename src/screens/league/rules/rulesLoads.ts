import { draftTimes } from '@/api/vuzazad/actions/draftTimes'
import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'

/** Loads a league's rules and the possible choices. Resolves with whether everything has loaded. */
export const loadRules =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(draftTimes()),
      dispatch(getGameSettings()),
      dispatch(getLeagueSettings({ leagueId })),
    ])
