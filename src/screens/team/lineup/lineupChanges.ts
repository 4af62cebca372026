/*
 * Sends lineup changes for a team to the server and tells the user and the logs how they went. The
 * two thunks learn of a failure in different ways: `editTeamRoster` rejects with a body that can
 * hold the server's reason, while `optimizeLineup` resolves to a falsy value and leaves its errors
 * in `teamRosterState`. Each falls back to a fixed text from `FAILURES` when no reason is found.
 */
import { editTeamRoster, optimizeLineup } from '@/api/vuzazad/actions/teamRoster'
import { Analytics } from '@/config/analytics/Analytics'
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isBenchSlotId } from '@/domain/roster/slots'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { rememberPlace } from '@/navigation/rememberPlace'
import { getErrors, serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { reloadScreens } from '@/store/reloadScreens'
import { tellFailure, warnOnce } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import type { LineupMove, LineupMoves } from './lineupMoves'
import { reportLineupFailure, reportLineupSet } from './lineupReports'

const FAILURES = {
  move: 'Edit Roster failed, please try again.',
  optimize: 'Optimize Lineup failed, please try again.',
}

type Move = Pick<LineupMove, 'edits' | 'slots'>

/** "A. Reed moved to W/R", with one line for each player. */
const describe = ({ edits, slots }: Move, playerState: PlayerState) => {
  // Bench places are named without a lookup. The other names come from the two slots of the move,
  // so `slots` has to cover the slots that the edits mention.
  const nameOf = (slotId: string) =>
    isBenchSlotId(slotId)
      ? 'Bench'
      : slots.find(({ rosterSlotId }) => rosterSlotId === slotId)?.abbr
  return edits
    .map(({ playerId, rosterSlotId }) => {
      // A player whose details aren't in the store gives no line, and the filter below drops the
      // gap.
      const player = getPlayerDetail({ playerId, playerState })
      return player && `${player.shortName} moved to ${nameOf(rosterSlotId)}`
    })
    .filter(Boolean)
    .join('\n')
}

/** Saves a move and shows a message with the result, even if the user has left the screen. */
export const moveInLineup =
  (id: LineupMoves['id'], move: Move): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    Analytics.shared.trackAction(trackingValues.action.editTeamRoster)
    // Built before the request, so the text describes the players as the store knew them when the
    // move was made.
    const message = describe(move, getState().playerState)
    try {
      await dispatch(editTeamRoster({ ...id, edits: move.edits }))
    } catch (body) {
      reportLineupFailure('edit team roster')
      // A reply of only spaces is trimmed to an empty string and counts as no reason: the user
      // gets the standard text and the screens aren't reloaded.
      const reason = serverText({ data: body }, '').trim()
      dispatch(warnOnce({ message: reason || FAILURES.move }))
      // A refusal can mean that the lineup on the screen is out of date.
      if (reason) dispatch(reloadScreens())
      // Without this return, a failed move would go on to the success report and alert below. The
      // promise resolves either way, so callers can't tell the outcome from it.
      return
    }
    reportLineupSet()
    dispatch(showAlert({ message, type: 'success' }))
  }

/** Sets a week's best lineup. Resolves with whether it worked. */
export const optimizeOwnLineup =
  (week: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    // Has to come before the await, because the user may be on another screen by the time the
    // request ends.
    const isHere = rememberPlace()
    if (await dispatch(optimizeLineup({ leagueId, teamId, week }))) return true
    reportLineupFailure('optimize lineup')
    // The state is read afresh here, since the errors of this request weren't in it when the thunk
    // began. With no errors the join gives an empty string, so the subject is left out and the
    // standard text becomes the title.
    const reasons = getErrors({ state: getState().teamRosterState }).join('\n')
    const subject = reasons ? 'Optimize Lineup Failed' : undefined
    dispatch(tellFailure({ isHere, subject, title: reasons || FAILURES.optimize }))
    return false
  }
