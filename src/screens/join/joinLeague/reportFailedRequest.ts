import type { AppThunk } from '@/store/types'
import { reportFailure } from '../reports'

/** Which of the flow's requests has failed, and what the league said. */
export const reportFailedRequest =
  (failure: string): AppThunk =>
  (_dispatch, getState) => {
    const { errors } = getState().leagueState
    reportFailure(
      `join league | failure::${failure}${errors ? `::${JSON.stringify(errors)}` : ''}`,
      'joinleague.failure',
    )
  }
