import { draftTimes } from '@/api/vuzazad/actions/draftTimes'
import { getGameSettings } from '@/api/vuzazad/actions/game'
import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { allWorked } from '@/store/allWorked'
import type { AppThunk } from '@/store/types'

/** A league's rules with what there is to choose from; resolves with whether all of it has come. */
export const loadRules =
  (leagueId: string): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    allWorked([
      dispatch(draftTimes()),
      dispatch(getGameSettings()),
      dispatch(getLeagueSettings({ leagueId })),
    ])
