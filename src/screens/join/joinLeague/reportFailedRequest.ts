import type { AppThunk } from '@/store/types'
import { reportFailure } from '../reports'

/** Reports a failed request to the crash service, with the server's errors. */
export const reportFailedRequest =
  (failure: string): AppThunk =>
  (_dispatch, getState) => {
    const { errors } = getState().leagueState
    reportFailure(
      `join league | failure::${failure}${errors ? `::${JSON.stringify(errors)}` : ''}`,
      'joinleague.failure',
    )
  }
