import { editLeagueTeamSettings } from '@/api/vuzazad/actions/team'
import { Analytics } from '@/config/analytics/Analytics'
import { serverMessages, serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'

type TeamChanges = Parameters<typeof editLeagueTeamSettings>[0]

/** The server's reasons for a refusal. The `id` is a field's name if the reason concerns one. */
export type Objections = ReturnType<typeof serverMessages>

interface Outcome {
  readonly isSaved: boolean
  readonly objections: Objections
}

/** Saves changes to the user's team and shows a message with the result. */
export const saveTeam =
  (changes: TeamChanges, failure: string): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    if (await dispatch(editLeagueTeamSettings(changes))) {
      Analytics.shared.trackAction(trackingValues.action.editTeamInfo)
      dispatch(showAlert({ message: 'Team settings updated', type: 'success' }))
      return { isSaved: true, objections: [] }
    }
    const refusal = { data: getState().teamState }
    dispatch(warnOnce({ message: serverText(refusal, failure) }))
    return { isSaved: false, objections: serverMessages(refusal) }
  }
