import { lookAnew } from '@/api/vuzazad/actions/lookAnew'
import { editTeamRoster, optimizeLineup } from '@/api/vuzazad/actions/teamRoster'
import { Analytics } from '@/config/analytics/Analytics'
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isBenchSlotId } from '@/domain/roster/slots'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { getErrors, serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import type { LineupMove, LineupMoves } from './lineupMoves'
import { reportLineupFailure, reportLineupSet } from './lineupReports'

const FAILURES = {
  move: 'Edit Roster failed, please try again.',
  optimize: 'Optimize Lineup failed, please try again.',
}

type Move = Pick<LineupMove, 'edits' | 'slots'>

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
      dispatch(showAlert({ message: reason || FAILURES.move, type: 'warning' }))
      // Who is refused has gone by something that no longer holds.
      if (reason) dispatch(lookAnew())
      return
    }
    reportLineupSet()
    dispatch(showAlert({ message, type: 'success' }))
  }

/** Sets a week's best lineup; resolves with what the league says against it, if anything. */
export const optimizeOwnLineup =
  (week: number): AppThunk<Promise<string>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    const isSet = await dispatch(optimizeLineup({ leagueId, teamId, week }))
    if (isSet) return ''
    return getErrors({ state: getState().teamRosterState }).join('\n') || FAILURES.optimize
  }
