import { lookAnew } from '@/api/vuzazad/actions/lookAnew'
import { editTeamRoster } from '@/api/vuzazad/actions/teamRoster'
import { Analytics } from '@/config/analytics/Analytics'
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isBenchSlotId } from '@/domain/roster/slots'
import { serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import type { LineupMove, LineupMoves } from './lineupMoves'
import { reportLineupFailure, reportLineupSet } from './lineupReports'

type Move = Pick<LineupMove, 'edits' | 'slots'>

const FAILURE = 'Edit Roster failed, please try again.'

/** "A. Reed moved to W/R", with a line for each player. */
const describe = ({ edits, slots }: Move, playerState: PlayerState) => {
  const nameOf = (slotId: string) =>
    isBenchSlotId(slotId)
      ? 'Bench'
      : slots.find(({ rosterSlotId }) => rosterSlotId === slotId)?.abbr
  return edits
    .map(({ playerId, rosterSlotId }) => {
      const player = getPlayerDetail({ playerId, playerState })
      return player && `${player.shortName} moved to ${nameOf(rosterSlotId)}`
    })
    .filter(Boolean)
    .join('\n')
}

/** Asks the league for a move, and tells how that went wherever the user is by then. */
export const moveInLineup =
  (id: LineupMoves['id'], move: Move): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    Analytics.shared.trackAction(trackingValues.action.editTeamRoster)
    const message = describe(move, getState().playerState)
    try {
      await dispatch(editTeamRoster({ ...id, edits: move.edits }))
    } catch (body) {
      reportLineupFailure('edit team roster')
      const reason = serverText({ data: body }, '').trim()
      dispatch(showAlert({ message: reason || FAILURE, type: 'warning' }))
      // Who is refused has gone by something that no longer holds.
      if (reason) dispatch(lookAnew())
      return
    }
    reportLineupSet()
    dispatch(showAlert({ message, type: 'success' }))
  }
