import { showDialog } from '@/platform/views/dialog'
import { getError, getErrors } from '@/store/errors'
import type { AppThunk } from '@/store/types'

/** Shows a dialog if the errors in the form don't say enough about a failed request. */
export const tellJoinFailure = (): AppThunk => (_dispatch, getState) => {
  const state = getState().leagueState
  if (getError({ key: 'USER_OVER_MAX_TEAMS', state })) {
    showDialog({ title: 'Error', message: 'You are over the max teams allowed.' })
  } else if (!getErrors({ state }).length) {
    showDialog({ title: 'Error', message: 'Please check your connection and try again.' })
  }
}
