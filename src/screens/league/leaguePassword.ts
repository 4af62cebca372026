import { getLeaguePassword } from '@/api/vuzazad/actions/commissioner'
import type { AppThunk } from '@/store/types'
import { textOrEmpty } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'

/** What a league asks of those who join it; nothing when it can't be had. */
export const loadLeaguePassword =
  (leagueId: string): AppThunk<Promise<string | undefined>> =>
  (dispatch) =>
    dispatch(getLeaguePassword(leagueId)).then(
      (reply) => textOrEmpty(valueAt(reply, 'data', 'attributes', 'password')),
      () => undefined,
    )
