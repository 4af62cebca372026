import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'

/** Loads the league's settings and the options of each setting. */
export const loadSettings =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(getGameSettings()),
      dispatch(getLeagueSettings({ leagueId, withAuthToken: true })),
    ])
