import { getLeaguePassword } from '@/api/vuzazad/actions/commissioner'
import type { AppThunk } from '@/store/types'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

/** Resolves with the password for joining the league, or `undefined` if the load failed. */
export const loadLeaguePassword =
  (leagueId: string): AppThunk<Promise<string | undefined>> =>
  (dispatch) =>
    dispatch(getLeaguePassword(leagueId)).then(
      (reply) => textOrEmpty(valueAt(reply, 'data', 'attributes', 'password')),
      () => undefined,
    )
